/*
 * Tests the renewal of the interface token on fake timers, with APIManager.get replaced so that a
 * test chooses the replies. A test arms the timer through a sign-in or the timeout handler,
 * advances the clock, then checks such things as the stored token, the number of requests and the
 * timers left. The state of the renewal lives in its module and outlasts a test, so it is reset
 * after each one.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { apiManager, APIManager } from '../api/transport';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../foundation/session_store';
import { recorded } from '../platform/recorder';
import { fakeDevice } from '../platform/testing/fake_device';
import { dispatchAction } from './dispatch';
import { keepInterfaceTokens, mwInterfaceTokenTimeoutHandler, resetTimeoutHandler } from './token_renewal';

jest.mock('./dispatch', () => ({ dispatchAction: jest.fn() }));
jest.mock('../api/http_client', () => ({ send: async () => ({}) }));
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
  // Clearing the mocks forgets their calls but keeps the prepared replies, so this one needs a
  // full reset as well.
  get.mockReset();
});
afterEach(resetTimeoutHandler);

test('the token is renewed at 70 % of its lifetime, again and again', async () => {
  get.mockResolvedValueOnce(reply('second', '600')).mockResolvedValueOnce(reply('third'));
  mwInterfaceTokenTimeoutHandler(10);
  // Replaces the timer of the first call, which would fire after 7 seconds. The default of 3600
  // seconds gives 0.7 × 3600 = 2520 seconds, or 42 minutes.
  mwInterfaceTokenTimeoutHandler();
  await jest.advanceTimersByTimeAsync(42 * MINUTE - 1);
  expect(get).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(mwToken()).toBe('second');
  expect(dispatchAction).toHaveBeenCalledWith({
    type: 'interfacetoken/setInterfaceTokenDetails',
    payload: reply('second', '600').data,
  });
  // The second token lives '600' seconds, a string that is turned into a number: 0.7 × 600 = 420
  // seconds, or 7 minutes.
  await jest.advanceTimersByTimeAsync(7 * MINUTE);
  expect(mwToken()).toBe('third');
  expect(jest.getTimerCount()).toBe(1);
});

test('a renewal without a usable lifetime does not start the next one at once', async () => {
  get.mockResolvedValue(reply('next', 0));
  // NaN gives a delay of 0, so the first renewal starts at once. The lifetime of 0 in its reply is
  // then replaced by the default, which puts the next one 42 minutes off.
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
  // Advancing by 0 lets the pending promises run, so a late reply would have had its effect by
  // now.
  await jest.advanceTimersByTimeAsync(0);
  expect(mwToken()).toBe(before);
  expect(dispatchAction).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});

/** A sign-in whose renewal has failed five times. */
const giveUp = async () => {
  keepInterfaceTokens({ headers: { mwToken: 'first', userName: 'pat' }, data: { expiresIn: '600' } });
  get.mockRejectedValue({ statusCode: 0 });
  // The retries follow one another without a delay, so all five fail at minute 7, with 3 of the
  // token's 10 minutes left.
  await jest.advanceTimersByTimeAsync(7 * MINUTE);
};

test('five failures in a row end the renewal, without a timer; the next sign-in counts anew', async () => {
  for (let signIns = 0; signIns < 2; signIns++) {
    get.mockClear();
    recorded.length = 0;
    await giveUp();
    expect(get).toHaveBeenCalledTimes(5);
    expect(recorded.filter(({ kind }) => kind === 'breadcrumb')).toHaveLength(5);
    expect(jest.getTimerCount()).toBe(0);
  }
});

describe('after the last failure', () => {
  const reportAppState = (state: AppStateStatus) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, report]) => report(state));
  const returnConnection = () => {
    // Only a change from offline to online counts, so the connection has to go first.
    fakeDevice.setConnected(false);
    fakeDevice.setConnected(true);
  };
  const succeed = () => void apiManager({ method: 'GET', url: '', headers: {} });
  beforeEach(() => {
    jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} });
  });

  test.each([
    ['the connection returns', returnConnection],
    ['the app comes to the front', () => reportAppState('active')],
    ['another request succeeds', succeed],
  ])('the token is renewed when %s', async (_, happen) => {
    await giveUp();
    get.mockClear().mockResolvedValue(reply('second', 600));
    happen();
    // The first event has already taken back hasGivenUp, so the second starts nothing.
    happen();
    await jest.advanceTimersByTimeAsync(0);
    expect(get).toHaveBeenCalledTimes(1);
    expect(mwToken()).toBe('second');
    expect(jest.getTimerCount()).toBe(1);
  });

  test('each request that succeeds brings one attempt, not five', async () => {
    await giveUp();
    // The rejection stays in place. The attempt starts with the count at 5, so a single failure
    // reaches the limit again.
    get.mockClear();
    succeed();
    await jest.advanceTimersByTimeAsync(0);
    expect(get).toHaveBeenCalledTimes(1);
  });

  // The 3 minutes bring the clock to 600 seconds, exactly the expiry, which already counts as
  // expired. After a reset the mocked remove leaves the app state listener callable, and the
  // cleared hasGivenUp is what stops it.
  test.each([
    ['an expired token', () => jest.advanceTimersByTimeAsync(3 * MINUTE)],
    ['an ended session', async () => resetTimeoutHandler()],
  ])('%s is not renewed', async (_, end) => {
    await giveUp();
    await end();
    get.mockClear();
    returnConnection();
    reportAppState('active');
    expect(get).not.toHaveBeenCalled();
  });
});

test('a reply without a token is a failed attempt, and one may name the user in its data only', async () => {
  keepInterfaceTokens({ headers: { mwToken: 'first', userName: 'pat' }, data: { expiresIn: 600 } });
  const { data } = reply('second');
  // The retries take these in turn: an error without a reply, a reply without mwToken, and one
  // that names the user in its data alone.
  get
    .mockResolvedValueOnce({ ...reply('x'), data: { statusCode: 'ERR' } })
    .mockResolvedValueOnce({ ...reply('x'), data: { ...data, reply: { headers: { iamToken: 'i' } } } })
    .mockResolvedValueOnce({
      ...reply('x'),
      data: { ...data, reply: { headers: { mwToken: 'second' }, data: { userName: 'ann' } } },
    });
  await jest.advanceTimersByTimeAsync(7 * MINUTE);
  expect(get).toHaveBeenCalledTimes(3);
  expect([mwToken(), getValuesFromCommonDataStore(KEYS.USERID)]).toEqual(['second', 'ann']);
});
