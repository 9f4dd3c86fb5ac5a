/*
 * Plays the sheet against a held transport: the first press is refused, the second is answered
 * with success. The same sheet serves both, which also shows that a failure leaves the button
 * usable.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { getDeleteUserPayload } from '../../api/builders/session';
import { registerAlertHost } from '../../session/alerts';
import { answer, holdRequests, refuse } from '../../store/testing/transport';
import { ClearUserSheet } from './ClearUserSheet';

jest.mock('../../api/transport', () => ({ apiManager: jest.fn() }));
jest.mock('../../components/hooks/use_back_button', () => ({ useBackButton: () => {} }));
jest.mock('../../components/hooks/use_layer', () => ({ useLayer: () => undefined }));

test('the user is cleared once the service says so, whatever else it answers', async () => {
  holdRequests();
  const alert = jest.fn();
  registerAlertHost({ show: alert });
  const onCleared = jest.fn();
  render(<ClearUserSheet height={800} onDismiss={() => {}} onCleared={onCleared} />);
  const { url } = getDeleteUserPayload();

  fireEvent.press(screen.getByText('Clear User'));
  // A refusal raises one alert and must not report the user as cleared.
  await act(() => refuse(url, { statusCode: 500 }));
  expect([alert.mock.calls.length, onCleared.mock.calls.length]).toEqual([1, 0]);

  fireEvent.press(screen.getByText('Clear User'));
  await act(() => answer(url, { statusCode: 'SCS' }));
  // The counts run on from the first press, so an alert count still at 1 means that success raised
  // none.
  expect([alert.mock.calls.length, onCleared.mock.calls.length]).toEqual([1, 1]);
});
