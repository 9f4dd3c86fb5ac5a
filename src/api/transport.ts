import axios, { AxiosError, type AxiosResponse } from 'axios';

import { fetchFile } from '../platform/file_fetch';
import { eventPayload } from './builders/session';
import { encodeValue } from './encoding';
import { describeStatus } from './replies';
import type { ApiObject } from './request';
import type { ApiErrorObject, Base64ImageResult, TransportReply } from './types/envelope';

const TIMEOUT = 120_000;
const LOAD_BALANCER = 'awselb';

const client = axios.create({
  timeout: TIMEOUT,
  paramsSerializer: { encode: encodeValue },
  // A text body goes out unchanged even under a JSON content type, where the client would quote it.
  transformRequest: (data, headers) => {
    if (data === undefined || typeof data === 'string') return data;
    headers.setContentType('application/json', false);
    return JSON.stringify(data);
  },
});

const plainReply = <Body>({ status, headers, data }: AxiosResponse<Body>): TransportReply<Body> => ({
  status,
  headers: Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]),
  ),
  data,
});

/** The client's own failure holds the whole request; its tokens must not travel on into the store or a log. */
const withoutRequest = (failure: unknown) => {
  if (failure instanceof AxiosError) {
    delete failure.config;
    delete failure.request;
    delete failure.response;
  }
  return failure;
};

const toApiError = (failure: unknown, request: ApiObject, knowsLoadBalancer: boolean): unknown => {
  if (!(failure instanceof AxiosError)) return failure;
  if (!failure.response) {
    return failure.code === AxiosError.ERR_NETWORK
      ? ({ statusCode: 0, message: 'Network Error', data: {}, requestId: '' } satisfies ApiErrorObject)
      : withoutRequest(failure);
  }
  const { status, headers, data } = plainReply(failure.response);
  const refused = knowsLoadBalancer && headers.server?.includes(LOAD_BALANCER);
  return {
    statusCode: status,
    message: refused ? LOAD_BALANCER : describeStatus(status),
    data,
    requestId: headers['x-request-id'],
    requestType: request.method,
  } satisfies ApiErrorObject;
};

const send = async <Body>(request: ApiObject, knowsLoadBalancer: boolean): Promise<TransportReply<Body>> => {
  try {
    return plainReply(await client.request<Body>(request));
  } catch (failure) {
    throw toApiError(failure, request, knowsLoadBalancer);
  }
};

/** Sends a request; fails with an `ApiErrorObject`, or with the client's failure when it timed out. */
export const apiManager = <Body = unknown>(request: ApiObject) => send<Body>(request, true);

/** What a download fails with that was answered with any status but 200. */
export interface DownloadFailure {
  status: number;
  headers: Record<string, string>;
  /** The body, read as JSON where it is JSON. */
  data: unknown;
}

const parsed = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** The requests that run outside the store's workflows. */
export const APIManager = {
  get: <Body = unknown>(request: ApiObject) => send<Body>(request, false),

  /** Downloads an image, without a time-out. The prefix names PNG whatever the body holds. */
  getBase64String: async <Id>(request: ApiObject, id: Id): Promise<Base64ImageResult<Id>> => {
    const file = await fetchFile(request);
    if (file.status === 200) return { id, image: `data:image/png;base64,${await file.base64()}` };
    const failure: DownloadFailure = {
      status: file.status,
      headers: file.headers,
      data: parsed(await file.text()),
    };
    throw failure;
  },

  /** Posts one analytics event, without a time-out; a lost event is not sent again. */
  callEventsAPI: async (event: object): Promise<unknown> => {
    try {
      return (await client.request({ ...eventPayload(event), timeout: 0 })).data;
    } catch (failure) {
      throw (failure instanceof AxiosError && failure.response?.data) || withoutRequest(failure);
    }
  },
};

/** The failure of a download as the alerts take it; one without a readable body gives no server text. */
export const getDownloadError = (failure: unknown): Partial<ApiErrorObject> => {
  const body =
    typeof failure === 'object' && failure !== null && 'data' in failure ? failure.data : undefined;
  return typeof body === 'object' && body !== null ? { ...body, data: body } : {};
};
