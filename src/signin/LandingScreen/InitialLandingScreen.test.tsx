/*
 * Tests the landing screen with startUp replaced by a promise that the test resolves by hand
 * through end, so the screen can be examined both during a start and after it. Before each test
 * the device is connected, the flags are cleared and a user name is stored; open then renders the
 * screen and types another name. Several tests finish by checking that the typed name is still
 * there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore as write,
} from '../../foundation/session_store';
import { Storage } from '../../foundation/storage';
import { fakeDevice } from '../../platform/testing/fake_device';
import { startUp, type StartUp } from '../start_up';
import { InitialLandingScreen } from './InitialLandingScreen';

jest.mock('../start_up');
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
/**
 * Jest lifts jest.mock above this line and lets its factory refer to outside variables only if
 * their names begin with "mock". The object is read when useNavigation is called, by which time it
 * has been assigned.
 */
const mockNavigation = { isFocused: () => true, navigate: jest.fn() };

const failed: StartUp = {
  isUpgradeNeeded: false,
  error: { title: 'Error', message: 'Down', errorType: true, actualMessage: '' },
};
const ready: StartUp = { isUpgradeNeeded: false };

/** Ends the start that is under way. */
let end: (outcome: StartUp) => Promise<void>;
const field = () => screen.getByPlaceholderText('Lumora username');
/**
 * The loader is recognised by what is missing: neither the name field nor Try Again is on screen.
 */
const isLoading = () => !screen.queryByPlaceholderText('Lumora username') && !screen.queryByText('Try Again');

beforeEach(async () => {
  fakeDevice.setConnected(true);
  write(KEYS.LD_CONFIGS_GLOBAL, null);
  await Storage.storeData('userId', 'stored');
  jest.mocked(startUp).mockImplementation(
    () =>
      new Promise((resolve) => {
        // Replaced at each call of startUp, so end resolves the latest start. The act wrapper lets
        // React apply the updates before the test looks.
        end = (outcome) => act(async () => resolve(outcome));
      }),
  );
});

const open = async () => {
  render(<InitialLandingScreen />);
  fireEvent.changeText(field(), 'typed');
  // Gives the stored name time to be read, so that a late read which replaced the typed name would
  // be noticed.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 20)));
};

test('a name can be typed while the app starts, and stays what was typed', async () => {
  await open();
  expect(field().props.value).toBe('typed');
  await end(ready);
  expect(field().props.value).toBe('typed');
});

test.each([
  ["What's my username?", 'Find it here'],
  ['Are you a patient?', 'For staff only'],
])('%s is answered as soon as the flags word it', async (question, words) => {
  await open();
  await act(async () => fireEvent.press(screen.getByText(question)));
  // The wording comes with the flags, which are still null here, so a loader shows and there is no
  // OK button yet.
  expect(isLoading()).toBe(true);
  expect(screen.queryByText(/ok/i)).toBeNull();
  write(KEYS.LD_CONFIGS_GLOBAL, {
    MESSAGE_CONSTANTS: { STEPS_TO_FIND_USERNAME: 'Find it here', PATIENTS_MODAL_TEXT: 'For staff only' },
  });
  await end(ready);
  expect(screen.getByText(words)).toBeTruthy();
  fireEvent.press(screen.getByText(/^ok$/i));
  expect(field().props.value).toBe('typed');
});

test('a start that failed is told of, and a second one shows its loader', async () => {
  await open();
  await end(failed);
  expect(screen.getByText('Down')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  expect(isLoading()).toBe(true);
  await end(ready);
  expect(field().props.value).toBe('typed');
});

test('with the flags there, a lost connection at Next shows its loader on return too', async () => {
  await open();
  write(KEYS.LD_CONFIGS_GLOBAL, { A: 1 });
  await end(ready);
  // The connection goes only after the start has succeeded, so it is the press on Next that meets
  // the loss.
  act(() => fakeDevice.setConnected(false));
  await act(async () => fireEvent.press(screen.getByText('Next')));
  expect(await screen.findByText('No network connection')).toBeTruthy();
  // Nothing is pressed here: the return of the connection alone must begin a new start, which end
  // then resolves.
  await act(async () => fakeDevice.setConnected(true));
  expect(isLoading()).toBe(true);
  await end(ready);
  expect(field().props.value).toBe('typed');
});

test('an outdated app shows the way to the store only', async () => {
  await open();
  await end({ isUpgradeNeeded: true });
  expect(screen.getByText('Go To Play Store')).toBeTruthy();
  expect(screen.queryByText('Next')).toBeNull();
});
