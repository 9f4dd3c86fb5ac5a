import type { ApiObject } from '../../api/request';
import { apiManager } from '../../api/transport';

/*
 * The transport of the workflow tests: requests wait until the test answers them, in any order. A test file begins
 * with `jest.mock("../../api/transport", () => ({ apiManager: jest.fn() }))`.
 */

interface Pending {
  request: ApiObject;
  resolve: (response: { data: unknown } | undefined) => void;
  reject: (failure: unknown) => void;
}

const pending: Pending[] = [];

export const requestTo = <Reply = unknown>(url: string, more: object = {}): ApiObject<Reply> => ({
  method: 'GET',
  url,
  headers: {},
  ...more,
});

export function holdRequests() {
  pending.length = 0;
  (apiManager as jest.Mock).mockImplementation(
    (request: ApiObject) => new Promise((resolve, reject) => pending.push({ request, resolve, reject })),
  );
}

const next = (url: string) => {
  const at = pending.findIndex(({ request }) => request.url === url);
  const [found] = at < 0 ? [] : pending.splice(at, 1);
  if (!found) throw new Error(`No request to ${url} is waiting; there are: ${waitingUrls().join(', ')}`);
  return found;
};

/** Answers the oldest waiting request to this URL, and lets its worker run on. */
export async function answer(url: string, body: unknown) {
  next(url).resolve({ data: body });
  await settled();
}

export async function refuse(url: string, failure: unknown) {
  next(url).reject(failure);
  await settled();
}

export const waitingUrls = () => pending.map(({ request }) => request.url);

const settled = () => new Promise((resolve) => setImmediate(resolve));

export const success = <Reply>(reply: Reply) => ({ statusCode: 'SCS', statusMessage: 'Success', reply });
