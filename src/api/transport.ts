import { fetchFile } from '../platform/file_fetch';
import { eventPayload } from './builders/session';
import { describeStatus } from './replies';
import type { ApiObject } from './request';
import type { ApiErrorObject, Base64ImageResult, TransportReply } from './types/envelope';

/** The first screen is drawn before its script is there. */
const loadClient = () => import('./http_client');

/** Who wants to know that the service answers. The renewal of tokens stands in a room above, and so enters itself. */
export const onSuccess = { renewTokens: (): void => {} };

const send = async <Body>(request: ApiObject, knowsLoadBalancer: boolean): Promise<TransportReply<Body>> => {
  const reply = await (await loadClient()).send<Body>(request, knowsLoadBalancer);
  onSuccess.renewTokens();
  return reply;
};

/** Sends a request; fails with an `ApiErrorObject`, or with the client's failure when it timed out. */
export const apiManager = <Body = unknown>(request: ApiObject) => send<Body>(request, true);

/** What a download fails with that was answered without a picture. */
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

/** A picture has control characters among its first bytes; a text or a web page has none. */
const isText = (base64: string): boolean => !/[\0-\x08\x0e-\x1f]/.test(atob(base64.slice(0, 400)));

/** The requests that run outside the store's workflows. */
export const APIManager = {
  get: <Body = unknown>(request: ApiObject) => send<Body>(request, false),

  /** Downloads an image, without a time-out. The prefix names PNG whatever the body holds. */
  getBase64String: async <Id>(
    request: ApiObject,
    id: Id,
    onData?: () => void,
  ): Promise<Base64ImageResult<Id>> => {
    const file = await fetchFile(request, onData);
    const image = file.status === 200 ? await file.base64() : '';
    if (!isText(image)) return { id, image: `data:image/png;base64,${image}` };
    const failure: DownloadFailure = {
      status: file.status,
      headers: file.headers,
      data: parsed(await file.text()),
    };
    throw failure;
  },

  /** Posts one analytics event, without a time-out; a lost event is not sent again. */
  callEventsAPI: async (event: object): Promise<unknown> => {
    // Built at once, for a logout may take the session's headers away before the client is there.
    const request = eventPayload(event);
    return (await loadClient()).postEvent(request);
  },
};

/** The failure of a download, as any other request fails. */
export const getDownloadError = (failure: unknown): ApiErrorObject => {
  const { status, headers, data } = failure as Partial<DownloadFailure>;
  if (typeof status !== 'number') return { statusCode: 0, message: 'Network Error', data: {}, requestId: '' };
  return {
    statusCode: status,
    message: describeStatus(status),
    data,
    requestId: headers?.['x-request-id'],
    requestType: 'GET',
  };
};
