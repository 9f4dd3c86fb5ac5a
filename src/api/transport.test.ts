/** @jest-environment jsdom */
import '../platform/testing/browser';

import { createServer, type IncomingMessage, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { describeStatus } from './replies';
import { aList, aRecord, type ReplyForm } from './reply_form';
import type { ApiObject } from './request';
import { apiManager, APIManager, getDownloadError } from './transport';
import type { AllergiesReply } from './types/chart';
import type { LetterAttachmentRecord as Letter } from './types/documents';

let server: Server;
/**
 * Answers the requests of the current test. A test replaces it before sending; `beforeEach` puts
 * the plain success back.
 */
let answer: RequestListener;
/**
 * Requests in the order in which their bodies were complete, without the preflights.
 */
let received: { request: IncomingMessage; body: string }[];

/**
 * Must be called inside a test, since the port is known only after `beforeAll`. The merge is
 * shallow: `headers` in `more` replaces the token header too.
 */
const request = (more: Partial<ApiObject> = {}): ApiObject => ({
  method: 'GET',
  url: `${globalThis.__BUILD_SETTINGS__?.API_URL}/path`,
  headers: { mwToken: 'secret-token' },
  ...more,
});

beforeAll((done) => {
  server = createServer((incoming, reply) => {
    reply.setHeader('Connection', 'close');
    reply.setHeader('Access-Control-Allow-Origin', '*');
    // The wildcard does not cover `Authorization` in CORS, so it is named as well.
    reply.setHeader('Access-Control-Allow-Headers', '*, Authorization');
    reply.setHeader('Access-Control-Allow-Methods', '*');
    // The page and the server have different origins, so a script may read only the headers
    // exposed here. Without them the tests on the load balancer and the request ids would find
    // neither value.
    reply.setHeader('Access-Control-Expose-Headers', 'server, x-request-id');
    // The custom token header makes the browser ask first. Such a question is answered here and
    // not recorded, which keeps `received[0]` the request itself.
    if (incoming.method === 'OPTIONS') return reply.end();
    let body = '';
    incoming.on('data', (chunk) => (body += chunk));
    incoming.on('end', () => {
      received.push({ request: incoming, body });
      answer(incoming, reply);
    });
  }).listen(0, '127.0.0.1', () => {
    // Port 0 lets the system choose a free one, which can be read only once the server listens.
    const { port } = server.address() as AddressInfo;
    globalThis.__BUILD_SETTINGS__ = { API_URL: `http://127.0.0.1:${port}` };
    done();
  });
});

afterAll((done) => {
  delete globalThis.__BUILD_SETTINGS__;
  // The callback of `close` waits for open connections, so these are ended first.
  server.closeAllConnections();
  server.close(done);
});

beforeEach(() => {
  received = [];
  answer = (_, reply) => reply.end('{"statusCode":"SCS","reply":[1]}');
});

// Gives `XMLHttpRequest` its real `send` back after `endWith`; otherwise later requests would
// never reach the server.
afterEach(() => jest.restoreAllMocks());

/** Ends requests without a reply, as the browser does. */
const endWith = (event: 'error' | 'timeout') =>
  jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest) {
    // Nothing is sent. The event fires while `send` is still running, so the client must have
    // attached its handlers by then.
    this.dispatchEvent(new ProgressEvent(event));
  });

const refuse =
  (status: number, headers: Record<string, string>): RequestListener =>
  (_, reply) =>
    reply.writeHead(status, headers).end('{"errorDetails":{"errorType":"SHOW"}}');

test('a request carries its parts unchanged and resolves with the plain reply', async () => {
  const reply = await apiManager(request({ method: 'POST', data: { a: 1 }, params: { b: 'x, y', c: true } }));
  // `toEqual` allows no further member with a value, so the reply cannot carry the request and its
  // token along.
  expect(reply).toEqual({
    status: 200,
    headers: expect.any(Object),
    data: { statusCode: 'SCS', reply: [1] },
  });
  // Node gives header names in lower case, hence `mwtoken`.
  expect(received[0]).toMatchObject({
    request: {
      method: 'POST',
      url: '/path?b=x%2C%20y&c=true',
      headers: { mwtoken: 'secret-token', 'content-type': 'application/json' },
    },
    body: '{"a":1}',
  });
});

test('what the service wrote as null is as absent as what it left out; lists keep their places', async () => {
  const body = { reply: { name: null, unit: { value: null }, options: ['a', null, { id: null }], count: 0 } };
  answer = (_, reply) => reply.end(JSON.stringify(body));
  const { data } = await apiManager(request());
  // `emptyUnknown` sets members to undefined instead of deleting them, and `toEqual` treats the
  // two alike. The null at index 1 stays, and so does the count of 0.
  expect(data).toEqual({ reply: { unit: {}, options: ['a', null, {}], count: 0 } });
});

test('in the items of a list, an empty text or record is as absent; in place of a list, a record is an empty one', async () => {
  const letter = { letterText: {}, chartExportBody: '', pages: '', more: [{ comments: '', count: 0 }] };
  // The form must be checked before unknown values are emptied. In the first row `isInForm` turns
  // `pages: {}` into an empty list, which then stays, while `pages: ''` passes the check and is
  // emptied afterwards. Emptying reaches nested records too, as `more` shows. In the last row the
  // form names no lists, so the empty code is kept.
  const replies: [ReplyForm<unknown>, sent: unknown, read: unknown][] = [
    [aList<Letter>('pages'), [letter, { pages: {} }], [{ more: [{ count: 0 }] }, { pages: [] }]],
    [aList<Letter>('pages'), {}, []],
    [aRecord<AllergiesReply>('objects'), { objects: {} }, { objects: [] }],
    [aRecord(), { settings: [{ code: '' }] }, { settings: [{ code: '' }] }],
  ];
  for (const [form, sent, read] of replies) {
    answer = (_, reply) => reply.end(JSON.stringify({ reply: sent }));
    expect((await apiManager(request({ form }))).data).toEqual({ reply: read });
  }
});

test('params continue the query of the URL', async () => {
  const { url } = request();
  // The URL already has a query, so the params follow after an ampersand. Zero and the empty text
  // are values and are sent.
  await apiManager(request({ url: `${url}?action=count`, params: { locationId: 0, userName: '' } }));
  expect(received[0]?.request.url).toBe('/path?action=count&locationId=0&userName=');
});

test('a refusal by the load balancer is told apart, but not where the token is renewed', async () => {
  answer = refuse(403, { server: 'awselb/2.0', 'x-request-id': 'r1' });
  const failure = {
    statusCode: 403,
    data: { errorDetails: { errorType: 'SHOW' } },
    requestId: 'r1',
    requestType: 'GET',
  };
  // Both calls get the same answer. `apiManager` asks the client to recognise the load balancer,
  // while `APIManager.get` does not and keeps a message with the status.
  await expect(apiManager(request())).rejects.toEqual({ ...failure, message: 'awselb' });
  await expect(APIManager.get(request())).rejects.toEqual({
    ...failure,
    message: expect.stringContaining('403'),
  });
});

test('a failing service gives its status, body and request id', async () => {
  answer = refuse(500, { 'x-request-id': 'r2' });
  await expect(apiManager(request({ method: 'PUT' }))).rejects.toMatchObject({
    statusCode: 500,
    requestId: 'r2',
    requestType: 'PUT',
  });
});

// The last column tells whether the reply is accepted. A missing list is merely unknown, and so is
// a missing reply. An empty record in place of a list would pass as an empty list, but not beside
// an error message. The web page arrives as a JSON text, which is no record.
test.each<[string, ReplyForm<unknown>, body: unknown, isAnswer: boolean]>([
  ['a list', aList(), { reply: [{ id: 1 }] }, true],
  ['a text in place of a list', aList(), { reply: 'none' }, false],
  ['a record in place of a list', aList(), { reply: { id: 1 } }, false],
  ['a record without its list, which is empty', aRecord<AllergiesReply>('objects'), { reply: {} }, true],
  [
    'a record with a text for its list',
    aRecord<AllergiesReply>('objects'),
    { reply: { objects: 'a' } },
    false,
  ],
  ['a list in place of a record', aRecord(), { reply: [] }, false],
  ['a listed record with a text for its list', aList<Letter>('pages'), { reply: [{ pages: 'a' }] }, false],
  ['an empty record beside an error', aList(), { reply: {}, errorDetails: { message: 'Broken' } }, false],
  ['no reply', aList(), { statusCode: 'SCS' }, true],
  ['a web page', aRecord(), '<html>Maintenance</html>', false],
])('a reply in the wrong form is a refusal: %s', async (_, form, body, isAnswer) => {
  answer = (_incoming, reply) => reply.end(JSON.stringify(body));
  const outcome = apiManager(request({ form }));
  // A refused reply keeps its status of 200, so the status alone does not tell success from
  // failure.
  if (isAnswer) await expect(outcome).resolves.toMatchObject({ data: body });
  else await expect(outcome).rejects.toMatchObject({ statusCode: 200, message: describeStatus(200) });
});

test('a broken connection is the documented network failure', async () => {
  endWith('error');
  await expect(apiManager(request())).rejects.toEqual({
    statusCode: 0,
    message: 'Network Error',
    data: {},
    requestId: '',
  });
});

test('a time-out keeps its message and loses the request with its tokens', async () => {
  endWith('timeout');
  // A request that resolves is turned into a rejection, which the second handler of the same
  // `then` does not catch, so the test fails. A real failure is passed on as a value to inspect.
  const failure: Error = await apiManager(request()).then(
    () => Promise.reject(new Error('resolved')),
    (error) => error,
  );
  expect(failure.message).toContain('120000ms');
  expect(failure).not.toHaveProperty('statusCode');
  // `JSON.stringify` follows a `toJSON` method if the failure has one, and `Object.values` does
  // not, so both views are searched for the token.
  expect(JSON.stringify([failure, Object.values(failure)])).not.toContain('secret-token');
});

describe('image downloads', () => {
  // The 0x00 is one of the control characters by which `isText` tells a picture from a text. Bytes
  // such as 0x80 are not valid UTF-8 here, so reading the body as text on the way would change the
  // base64.
  const jpeg = Buffer.from([0xff, 0xd8, 0xff, 0x00, 0x80]);

  test('resolve with a PNG data URL under the key of the caller', async () => {
    answer = (_, reply) => reply.writeHead(200, { 'Content-Type': 'image/jpeg' }).end(jpeg);
    const onData = jest.fn();
    const image = APIManager.getBase64String(request({ params: { a: 1 } }), 'page-1', onData);
    await expect(image).resolves.toEqual({
      id: 'page-1',
      image: `data:image/png;base64,${jpeg.toString('base64')}`,
    });
    expect(onData).toHaveBeenCalled();
    // The params given above do not appear in the address of a download.
    expect(received[0]?.request).toMatchObject({ url: '/path', headers: { mwtoken: 'secret-token' } });
  });

  test('fail with the reply for any other status, from which an alert can be made', async () => {
    answer = refuse(404, {});
    const failure = await APIManager.getBase64String(request(), 1).catch((error) => error);
    const body = { errorDetails: { errorType: 'SHOW' } };
    // Any status but 200 leaves the image empty, which counts as text, so the body is parsed and
    // thrown. `getDownloadError` then renames `status` to `statusCode`.
    expect(failure).toMatchObject({ status: 404, data: body });
    expect(getDownloadError(failure)).toMatchObject({ statusCode: 404, data: body });

    // 204 is a success in HTTP, but it brings no picture and fails too.
    answer = (_, reply) => reply.writeHead(204).end();
    await expect(APIManager.getBase64String(request(), 1)).rejects.toMatchObject({ status: 204 });
  });

  // All three come with status 200, so only the content decides. The line break is not among the
  // control characters looked for, and the UTF-8 bytes of "ö" and "ß" lie above them, so the page
  // still counts as text.
  test.each(['', '{"reply":"ok"}', '<!DOCTYPE html>\n<p>Größe</p>'])(
    'fail with what is no picture: %j',
    async (body) => {
      answer = (_, reply) => reply.end(body);
      await expect(APIManager.getBase64String(request(), 1)).rejects.toMatchObject({ status: 200 });
    },
  );

  test('fail without a body when no reply comes', async () => {
    endWith('error');
    const failure = await APIManager.getBase64String(request(), 1).catch((error) => error);
    expect(failure).toBeInstanceOf(Error);
    // An `Error` without a numeric status becomes the fixed network failure.
    expect(getDownloadError(failure)).toMatchObject({ statusCode: 0, message: 'Network Error' });
  });
});

test('an event is posted as a form with the headers of its moment, even under the JSON content type of the demo account', async () => {
  const body = `e=${encodeURIComponent('[{"event_type":"Größe"}]')}`;
  setValuesInCommonDataStore(KEYS.MWTOKEN, 'secret-token');
  // Deliberately not awaited yet: the request is built before the first pause in `callEventsAPI`,
  // so clearing the token on the next line must not affect it.
  const posted = APIManager.callEventsAPI({ event_type: 'Größe' });
  setValuesInCommonDataStore(KEYS.MWTOKEN, null);
  await posted;
  expect(received[0]?.request.headers.mwtoken).toBe('secret-token');
  // Points the demo address at this server as well, so both posts end up in `received`.
  globalThis.__BUILD_SETTINGS__!.DEMO_API_URL = globalThis.__BUILD_SETTINGS__!.API_URL;
  setValuesInCommonDataStore(KEYS.IS_PLAY_STORE_APP_USER, true);
  await APIManager.callEventsAPI({ event_type: 'Größe' });
  // No hook in these tests clears the store, so the flag is taken back here.
  setValuesInCommonDataStore(KEYS.IS_PLAY_STORE_APP_USER, null);
  // The body is the same both times: the JSON content type must not make the client encode the
  // form text again.
  expect(received.map((one) => [one.request.url, one.request.headers['content-type'], one.body])).toEqual([
    ['/eventservice/', 'application/x-www-form-urlencoded', body],
    ['/eventservice/', 'application/json', body],
  ]);
});
