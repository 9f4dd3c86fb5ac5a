import axios, { AxiosError, type AxiosResponse } from 'axios';

import { encodeValue } from './encoding';
import { describeStatus } from './replies';
import { emptyUnknown, isInForm } from './reply_form';
import type { ApiObject } from './request';
import type { ApiErrorObject, TransportReply } from './types/envelope';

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

const plainReply = <Body>(
  { status, headers, data }: AxiosResponse<Body>,
  form?: ApiObject['form'],
): TransportReply<Body> => {
  emptyUnknown(data, form);
  return {
    status,
    headers: Object.fromEntries(
      Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]),
    ),
    data,
  };
};

/** The client's own failure holds the whole request; its tokens must not travel on into the store or a log. */
const withoutRequest = (failure: unknown) => {
  if (failure instanceof AxiosError) {
    delete failure.config;
    delete failure.request;
    delete failure.response;
  }
  return failure;
};

/** Also of an answer that arrived in the wrong form. */
const refusal = ({ status, headers, data }: TransportReply, { method }: ApiObject): ApiErrorObject => ({
  statusCode: status,
  message: describeStatus(status),
  data,
  requestId: headers['x-request-id'],
  requestType: method,
});

const toApiError = (failure: unknown, request: ApiObject, knowsLoadBalancer: boolean): unknown => {
  if (!(failure instanceof AxiosError)) return failure;
  if (!failure.response) {
    return failure.code === AxiosError.ERR_NETWORK
      ? ({ statusCode: 0, message: 'Network Error', data: {}, requestId: '' } satisfies ApiErrorObject)
      : withoutRequest(failure);
  }
  const answer = plainReply(failure.response);
  const isByLoadBalancer = knowsLoadBalancer && answer.headers.server?.includes(LOAD_BALANCER);
  return { ...refusal(answer, request), ...(isByLoadBalancer && { message: LOAD_BALANCER }) };
};

export const send = async <Body>(
  request: ApiObject,
  knowsLoadBalancer: boolean,
): Promise<TransportReply<Body>> => {
  const answer = await client.request<Body>(request).catch((failure: unknown) => {
    throw toApiError(failure, request, knowsLoadBalancer);
  });
  const { form } = request;
  // First, since an empty record is a list here and nothing elsewhere.
  const isAnswer = !form || isInForm(answer.data, form);
  const reply = plainReply(answer, form);
  if (!isAnswer) throw refusal(reply, request);
  return reply;
};

/** Without a time-out; a refusal fails with the body of the answer. */
export const postEvent = async (request: ApiObject): Promise<unknown> => {
  try {
    return (await client.request({ ...request, timeout: 0 })).data;
  } catch (failure) {
    throw (failure instanceof AxiosError && failure.response?.data) || withoutRequest(failure);
  }
};
