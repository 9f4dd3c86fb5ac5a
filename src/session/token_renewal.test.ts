import { APIManager } from '../api/transport';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../foundation/session_store';
import { recorded } from '../platform/recorder';
import { dispatchAction } from './dispatch';
import { mwInterfaceTokenTimeoutHandler, resetTimeoutHandler } from './token_renewal';

jest.mock('./dispatch', () => ({ dispatchAction: jest.fn() }));
const get = jest.spyOn(APIManager, 'get');

const MINUTE = 60_000;
const reply = (mwToken: string, expiresIn?: unknown) => ({
  status: 200,
  headers: {},
  data: {
    statusCode: 'SCS',
    statusMessage: 'Success',
    reply: {
      headers: { mwToken, iamToken: 'i', idToken: 'd', Authorization: 'a', userName: 'pat' },
      data: { expiresIn },
    },
  },
});
const mwToken = () => getValuesFromCommonDataStore(KEYS.MWTOKEN);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  recorded.length = 0;
  get.mockReset();
});
afterEach(resetTimeoutHandler);

test('the token is renewed at 70 % of its lifetime, again and again', async () => {
  get.mockResolvedValueOnce(reply('second', '600')).mockResolvedValueOnce(reply('third'));
  mwInterfaceTokenTimeoutHandler(10);
  mwInterfaceTokenTimeoutHandler();
  await jest.advanceTimersByTimeAsync(42 * MINUTE - 1);
  expect(get).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(mwToken()).toBe('second');
  expect(dispatchAction).toHaveBeenCalledWith({
    type: 'interfacetoken/setInterfaceTokenDetails',
    payload: reply('second', '600').data,
  });
  await jest.advanceTimersByTimeAsync(7 * MINUTE);
  expect(mwToken()).toBe('third');
  expect(jest.getTimerCount()).toBe(1);
});

test('a renewal without a usable lifetime does not start the next one at once', async () => {
  get.mockResolvedValue(reply('next', 0));
  mwInterfaceTokenTimeoutHandler(Number.NaN);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(get).toHaveBeenCalledTimes(1);
});

test('a logout leaves a renewal under way without effect', async () => {
  let answer = (_: unknown) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  mwInterfaceTokenTimeoutHandler(1);
  await jest.advanceTimersByTimeAsync(MINUTE);
  const before = mwToken();
  resetTimeoutHandler();
  answer(reply('late'));
  await jest.advanceTimersByTimeAsync(0);
  expect(mwToken()).toBe(before);
  expect(dispatchAction).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});

test('five failures in a row end the renewal; the next session gets one attempt until one succeeds', async () => {
  get.mockResolvedValueOnce(reply('good', 1)).mockRejectedValue({ statusCode: 0 });
  mwInterfaceTokenTimeoutHandler(1);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(get).toHaveBeenCalledTimes(1 + 5);
  expect(recorded.filter(({ kind }) => kind === 'breadcrumb')).toHaveLength(5);
  expect(jest.getTimerCount()).toBe(0);

  get.mockClear();
  mwInterfaceTokenTimeoutHandler(1);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(get).toHaveBeenCalledTimes(1);

  // A reply that reports an error is a failed attempt, too.
  get.mockClear().mockResolvedValue({ ...reply('x'), data: { statusCode: 'ERR' } });
  mwInterfaceTokenTimeoutHandler(1);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(get).toHaveBeenCalledTimes(1);
  expect(mwToken()).not.toBe('x');
});
