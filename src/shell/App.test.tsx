/*
 * Renders the whole app with its screens mocked as plain labels, and checks which label appears as
 * a user starts, logs out, signs in or meets a failure. The tests steer it through stored values,
 * logout calls and dispatched actions, and through callbacks that the mocks catch: one for copies,
 * a set for changes of the app's state. Store and storage are shared by the tests, so a full
 * logout runs before each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { crashReporter } from '../platform/crash_reporter';
import { fakeDevice } from '../platform/testing/fake_device';
import { dispatchAction } from '../session/dispatch';
import { triggerFullLogoutActions, triggerPartialLogoutActions } from '../session/logout';
import { LOGIN } from '../store/core/action_types';
import { EventService } from '../telemetry/event_service';
import { App } from './App';

/**
 * Read when the list is drawn, not when the mock is made, so a test can set and clear it between
 * renders. Jest lets a hoisted factory use outer variables whose names begin with `mock`, and
 * refuses others.
 */
let mockFailure: Error | undefined;
let mockCopied = () => {};
/* eslint-disable @typescript-eslint/no-require-imports -- a mock's factory runs before any import */
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('./sign_in_stacks', () => {
  const { CustomLabel } = require('../components/CustomLabel/CustomLabel');
  const { useState } = require('react');
  // Runs on through all tests here, so they can compare numbers but not expect a certain one.
  let opened = 0;
  const Practices = () => {
    // The initialiser runs once for each mount: a redraw keeps its number, and a higher one proves
    // that the list was built anew.
    const [number] = useState(() => (opened += 1));
    if (mockFailure) throw mockFailure;
    return <CustomLabel text={`practices ${number}`} />;
  };
  // The router chains `catch` to this call, so it must return a promise.
  const preload = async () => {};
  return {
    AuthStack: () => <CustomLabel text="landing" />,
    AuthStackPartial: Practices,
    PracticeScreen: { preload },
  };
});
jest.mock('./tabs/MainTabs', () => {
  const { CustomLabel } = require('../components/CustomLabel/CustomLabel');
  return {
    HomeTab: () => <CustomLabel text="tabs" />,
    TestUserHomeTab: () => <CustomLabel text="demo tabs" />,
  };
});
/* eslint-enable @typescript-eslint/no-require-imports */
jest.mock('../platform/fonts', () => ({ useFontFaces: () => true }));
jest.mock('../platform/clipboard', () => ({
  ...jest.requireActual('../platform/clipboard'),
  // Keeps the app's own callback, so that a test reports a copy by calling it.
  watchClipboard: (report: () => void) => {
    mockCopied = report;
    return () => {};
  },
}));

const appStateListeners = new Set<(state: 'active' | 'background') => void>();
const reportAppState = (state: 'active' | 'background') =>
  appStateListeners.forEach((report) => report(state));

/**
 * The router needs both values: without a name, or with any text but `true`, it finds no known
 * user.
 */
const knownUser = async () => {
  await Storage.storeData('userId', 'drivera');
  await Storage.storeData('Practices List Fetch', 'true');
};
/**
 * Skips the ten characters of `practices ` with its space, so `practices 12` gives 12.
 */
const number = async () => Number((await screen.findByText(/^practices/)).props.children.join('').slice(10));

beforeEach(async () => {
  mockFailure = undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appStateListeners.add(listener);
    return { remove: () => appStateListeners.delete(listener) };
  });
  await triggerFullLogoutActions();
});

test('a new user starts on the landing screen, and one whose practices never came', async () => {
  await Storage.storeData('userId', 'drivera');
  await Storage.storeData('Practices List Fetch', 'false');
  render(<App />);
  expect(await screen.findByText('landing')).toBeVisible();
});

test('each partial logout opens a fresh practice list for the known user', async () => {
  await knownUser();
  render(<App />);
  // This list already follows a partial logout, which the router itself starts when it finds a
  // known user.
  const first = await number();
  expect(getValuesFromCommonDataStore(KEYS.USERID)).toBe('drivera');

  await act(triggerPartialLogoutActions);
  const second = await number();
  expect(second).toBeGreaterThan(first);
  expect(getValuesFromCommonDataStore(KEYS.USERID)).toBe('drivera');
  expect(getValuesFromCommonDataStore(KEYS.SESSION_ID)).toBeTruthy();

  // Another user may sign in from the list, under a name that the service spells.
  setValuesInCommonDataStore(KEYS.USERID, 'MChen');
  await act(async () => dispatchAction({ type: LOGIN, payload: [] }));
  expect(await screen.findByText('tabs')).toBeVisible();
  // Storage still holds the first name. The router copies it into the session after a partial
  // logout, not at a sign-in, so the new name stands.
  expect(getValuesFromCommonDataStore(KEYS.USERID)).toBe('MChen');
  await act(triggerPartialLogoutActions);
  expect(await number()).toBeGreaterThan(second);

  // Nobody is left who could sign in from the list.
  await Storage.deleteData('userId');
  // The count of logouts rises, but the user read for it is empty, which leads away from the list.
  await act(triggerPartialLogoutActions);
  expect(await screen.findByText('landing')).toBeVisible();
});

test('a failure shows the crash screen, and reloading ends on the practice list', async () => {
  await knownUser();
  mockFailure = new Error('broken');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(<App />);
  expect(await screen.findByText('Oops! Something went wrong.')).toBeVisible();
  // Must come before the press: reloading mounts the router anew, and the list would throw again.
  mockFailure = undefined;
  fireEvent.press(screen.getByText('Reload'));
  expect(await number()).toBeGreaterThan(0);
});

test.each([
  [true, 1],
  [false, 0],
])('an event kept for a crash (%p) is sent %i times, and forgotten', async (hasCrashed, times) => {
  await Storage.storeData('CrashEventDetails', '{"event_type":"crash"}');
  jest.spyOn(crashReporter, 'didCrashOnPreviousRun').mockResolvedValue(hasCrashed);
  const send = jest.spyOn(EventService.getInstance(), 'triggerAmplitudeCrashEvent');
  // Spying again on the shared service may give back the spy of the row before, with its calls
  // still counted.
  send.mockClear();
  render(<App />);
  await screen.findByText('landing');
  expect(send).toHaveBeenCalledTimes(times);
  expect(await Storage.getData('CrashEventDetails')).toBeUndefined();
});

test('leaving the app empties the clipboard after a copy, and only then', async () => {
  render(<App />);
  await screen.findByText('landing');
  // The change reported in the background is like one made by another app, and must not count as a
  // copy.
  const leave = () => {
    reportAppState('background');
    mockCopied();
    reportAppState('active');
  };
  fakeDevice.clipboard = 'from another app';
  leave();
  // Had the first round noted that change, this one would empty the clipboard.
  leave();
  expect(fakeDevice.clipboard).toBe('from another app');

  mockCopied();
  leave();
  expect(fakeDevice.clipboard).toBe('');
  fakeDevice.clipboard = 'from another app';
  leave();
  expect(fakeDevice.clipboard).toBe('from another app');
});
