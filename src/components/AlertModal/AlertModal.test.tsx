/*
 * Drives the mounted alert through its static calls and the session's alert functions, and checks
 * what is on screen, the visibility mark in the session store and whether a partial logout starts.
 * The logout module is mocked, so each test sets the number of ended sessions itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../../foundation/session_store';
import { showModal, triggerOfflineAlert, type ErrorDetails } from '../../session/alerts';
import { getEndedSessions, triggerPartialLogoutActions } from '../../session/logout';
import { AlertModal } from './AlertModal';

jest.mock('../../session/logout', () => ({
  getEndedSessions: jest.fn(() => 0),
  triggerPartialLogoutActions: jest.fn(async () => undefined),
}));

const failure = (statusCode: number | string, message = 'Not now'): ErrorDetails => ({
  title: 'Error',
  message,
  errorType: true,
  actualMessage: '',
  statusCode,
});
const isMarkedVisible = () => getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.IS_ALERT_MODAL_VISIBLE);
const show = (details?: ErrorDetails) => act(() => AlertModal.show(details));
const pressOk = () => fireEvent.press(screen.getByText('Ok'));

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing mocks forgets their calls but not their return values, so the 1 set by a later test
  // has to be put back to 0.
  jest.mocked(getEndedSessions).mockReturnValue(0);
});

// The status is compared as a number: '401' logs out just as 401 does, while '' becomes 0 and only
// closes.
test.each([
  [401, 1],
  ['401', 1],
  [403, 0],
  [0, 0],
  ['', 0],
])('OK on an alert of status %p starts %i partial logouts', (statusCode, logouts) => {
  render(<AlertModal />);
  show(failure(statusCode));
  expect(isMarkedVisible()).toBe(true);
  pressOk();
  expect(screen.queryByText('Not now')).toBeNull();
  expect(isMarkedVisible()).toBe(false);
  expect(triggerPartialLogoutActions).toHaveBeenCalledTimes(logouts);
});

test('two presses on OK before the redraw log out once', () => {
  render(<AlertModal />);
  show(failure(401));
  // Both calls run in one `act`, before any redraw. The first empties the ref at once, so the
  // second finds no status to act on.
  act(() => {
    AlertModal.hide();
    AlertModal.hide();
  });
  expect(triggerPartialLogoutActions).toHaveBeenCalledTimes(1);
});

test('an alert that outlived its session only closes', () => {
  render(<AlertModal />);
  show(failure(401));
  // The alert was opened with a count of 0. A count of 1 at closing means its session is already
  // over, so the logout is skipped despite the 401.
  jest.mocked(getEndedSessions).mockReturnValue(1);
  pressOk();
  expect(triggerPartialLogoutActions).not.toHaveBeenCalled();
});

test('a second failure waits its turn, but an offline alert takes the place of the one that is up', () => {
  render(<AlertModal />);
  act(() => showModal(failure(401, 'First')));
  act(() => showModal(failure(500, 'Second')));
  expect(screen.getByText('First')).toBeTruthy();
  act(() => triggerOfflineAlert());
  expect(screen.queryByText('First')).toBeNull();
  // OK now closes the offline alert. The replaced 401 went without its own OK, so it must not log
  // anyone out.
  pressOk();
  expect(triggerPartialLogoutActions).not.toHaveBeenCalled();
});

test('an alert without a record has a message, and one that goes with its host blocks no later one', () => {
  const { unmount } = render(<AlertModal />);
  show();
  expect(screen.getByText('Something went wrong, please try again later.')).toBeTruthy();
  unmount();
  expect(isMarkedVisible()).toBe(false);
});
