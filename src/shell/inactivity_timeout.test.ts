/*
 * Checks how the length of the inactivity timeout is chosen, and when the app locks. Fake timers
 * carry the clock, and a mocked partial logout counts the locks. Most tests open a session through
 * `open`, then pass time, touches or app states to the watcher. Saved choices are cleared before
 * each test, and the watcher is stopped after it.
 */
import { AppState } from 'react-native';

import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { triggerPartialLogoutActions } from '../session/logout';
import appStore from '../store/app_store';
import {
  changeTimeout,
  getDefaultTimeoutValue,
  getRunningTimeout,
  panResponder,
  watchInactivity,
} from './inactivity_timeout';

jest.mock('../session/logout', () => ({ triggerPartialLogoutActions: jest.fn(async () => {}) }));
const locked = jest.mocked(triggerPartialLogoutActions);

const CHOICE = 'CONFIGURED_APPLICATION_TIMEOUT';
const MINUTE = 60_000;
const setFlags = (flags: Record<string, unknown>) => setValuesInCommonDataStore(KEYS.LD_CONFIGS, flags);
/**
 * Takes effect with both flags set to the boolean `true`; the rows below show that a text in
 * either one leaves the user's choice in force.
 */
const pinned = { APP_SETTING: true, 'APP_SETTING.DISABLE_APP_TIMEOUT': true };

let reportAppState: (state: 'active' | 'background') => void = () => {};
let stop = () => {};

/** Opens the main tabs of a session with this length. */
const open = async (minutes = 10) => {
  setFlags({ APP_TIMEOUT: String(minutes) });
  stop = watchInactivity();
  // Passes no time, but lets pending promises settle, so that the watcher has its length before a
  // test goes on.
  await jest.advanceTimersByTimeAsync(0);
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    reportAppState = listener;
    return { remove: () => {} };
  });
  await Storage.clearAsyncStorage();
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

// A usable choice wins over the practice's flag unless the length is pinned. Values that aren't
// plain positive numbers are passed over as a whole: `20 min` gives the default of 10, not 20.
test.each([
  ['nothing chosen, no flag', undefined, {}, 10],
  ['the practice’s length', undefined, { APP_TIMEOUT: '20' }, 20],
  ['the user’s choice', '5', { APP_TIMEOUT: '15' }, 5],
  ['a choice of 0', '0', { APP_TIMEOUT: 20 }, 20],
  ['a pinned length', '5', { ...pinned, APP_TIMEOUT: '15' }, 15],
  ['a pin without its parent', '5', { ...pinned, APP_SETTING: 'true', APP_TIMEOUT: '15' }, 5],
  ['a pin that is a text', '5', { ...pinned, 'APP_SETTING.DISABLE_APP_TIMEOUT': 'true' }, 5],
  ['a unit behind the number', undefined, { APP_TIMEOUT: '20 min' }, 10],
  ['a comma in the number', undefined, { ...pinned, APP_TIMEOUT: '7,5' }, 10],
  ['a switch for a length', undefined, { APP_TIMEOUT: true }, 10],
  ['a length of 0', undefined, { APP_TIMEOUT: '0' }, 10],
])('the length with %s', async (_, choice, flags, minutes) => {
  await Storage.storeData(CHOICE, choice);
  setFlags(flags);
  expect(await getDefaultTimeoutValue()).toBe(minutes);
  expect(getRunningTimeout()).toBe(minutes);
});

test('the app locks after a stretch without a touch or a key, and not once it is closed', async () => {
  await open();
  await jest.advanceTimersByTimeAsync(9 * MINUTE);
  // `false` leaves the touch to the button beneath; `true` would take it away.
  expect(panResponder.onStartShouldSetResponderCapture()).toBe(false);
  for (const type of [panResponder.onChangeCapture, panResponder.onKeyDownCapture]) {
    await jest.advanceTimersByTimeAsync(9 * MINUTE);
    type();
  }
  await jest.advanceTimersByTimeAsync(9 * MINUTE);
  expect(locked).not.toHaveBeenCalled();
  // The last key came nine minutes ago, so this tenth minute completes the stretch, though 37 have
  // passed in all.
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(locked).toHaveBeenCalledTimes(1);

  await open();
  stop();
  // A touch after the stop must not start the timer again, which eleven minutes would show.
  panResponder.onStartShouldSetResponderCapture();
  await jest.advanceTimersByTimeAsync(11 * MINUTE);
  expect(locked).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void]>([
  ['on return', () => reportAppState('active')],
  ['at the next touch', () => expect(panResponder.onStartShouldSetResponderCapture()).toBe(true)],
])('it locks %s where the phone held the timer back', async (_, wake) => {
  await open();
  // Moves the clock without firing timers, as on a phone that suspends them.
  jest.setSystemTime(Date.now() + 9 * MINUTE);
  reportAppState('active');
  expect(locked).not.toHaveBeenCalled();
  // Ten minutes since opening. The return after nine didn't count as activity, or one minute
  // wouldn't be enough to lock.
  jest.setSystemTime(Date.now() + MINUTE);
  wake();
  // The logout takes a while, and a second tap presses nothing either.
  expect(panResponder.onStartShouldSetResponderCapture()).toBe(true);
  const preventDefault = jest.fn();
  panResponder.onTouchEndCapture({ preventDefault } as never);
  expect(preventDefault).toHaveBeenCalled();
  expect(locked).toHaveBeenCalledTimes(1);

  await open();
  expect(panResponder.onStartShouldSetResponderCapture()).toBe(false);
});

test('a length in milliseconds by mistake locks nobody out', async () => {
  // 600,000 minutes are 36,000,000,000 ms, beyond the 2,147,483,647 that a timer can hold; a
  // longer delay would fire almost at once.
  await open(600_000);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(locked).not.toHaveBeenCalled();
});

test('a new length holds at once, also where the store held it already', async () => {
  await open(15);
  expect(getRunningTimeout()).toBe(15);
  changeTimeout(10);
  // With the old length, the lock would come five minutes later.
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  expect(locked).toHaveBeenCalledTimes(1);
  expect(appStore.getState().userSetting.data.timer).toBe(10);
});

test.each([undefined, '10'])(
  'going back to the first length leaves the saved choice %p as it was',
  async (choice) => {
    await Storage.storeData(CHOICE, choice);
    await open();
    changeTimeout(11);
    expect(await Storage.getData(CHOICE)).toBe('11');
    changeTimeout(10);
    // The first length is 10 in both rows, yet without a saved choice none may remain: a stored
    // `10` would then outrank the practice's flag.
    expect(await Storage.getData(CHOICE)).toBe(choice);
  },
);
