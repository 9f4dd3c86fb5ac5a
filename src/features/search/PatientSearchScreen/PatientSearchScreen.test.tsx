/*
 * Checks what becomes of a search whose screen is closed before the answer comes. The screen runs
 * in a real navigator with the app's own store, which outlives each unmount, while requests are
 * held until the test answers or refuses them. Closing and opening the screen thus resets its
 * local state but not the results in the store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { PATIENT_CHART } from '../../../foundation/routes';
import { registerAlertHost } from '../../../session/alerts';
import { patientSearch } from '../../../session/requests/patient';
import { answer, holdRequests, refuse, success } from '../../../store/testing/transport';
import appStore from '../../../store/whole_store';
import { PatientSearchScreen } from './PatientSearchScreen';

// Replaces only the function that sends requests; the rest of the transport module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

const Stack = createNativeStackNavigator();
const open = async () => {
  render(
    <Provider store={appStore}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Search" component={PatientSearchScreen} />
          <Stack.Screen name={PATIENT_CHART} component={View} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets promises that are already settled do their work before the test goes on.
  await act(async () => undefined);
};
/**
 * Submits with the keyboard's search key, which starts a search only when the text is taken for a
 * name.
 */
const search = async (name: string) => {
  const field = screen.getByPlaceholderText('Enter at least 3 characters');
  fireEvent.changeText(field, name);
  await act(async () => void fireEvent(field, 'submitEditing'));
};
/**
 * The held request is found by its address, so the name and the field have to be the same as those
 * of the search. The one patient in the answer bears the searched name, which makes it easy to
 * look for.
 */
const find = (firstName: string) =>
  act(() =>
    answer(
      patientSearch(firstName, 'searchTerm').build().url,
      success([{ patientId: firstName, firstName }]),
    ),
  );

// The clock stands still until a test moves it, but `setImmediate` stays real, so that work queued
// with it can still run.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('a search that outlives its screen covers the earlier results when the screen opens again', async () => {
  holdRequests();
  await open();
  await search('Sofia');
  await find('Sofia');
  expect(screen.getByText('Sofia')).toBeVisible();

  await search('Garza');
  screen.unmount();
  await open();
  // With the clock faked, whatever is timed on the way to the loading text needs this push.
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText('Loading...')).toBeVisible();
  // The earlier result may still be in the tree under the cover, so only elements that aren't
  // hidden are looked for.
  expect(screen.queryByText('Sofia', { includeHiddenElements: false })).toBeNull();

  await find('Garza');
  expect(screen.queryByText('Loading...')).toBeNull();
  expect(screen.getByText('Garza', { includeHiddenElements: false })).toBeVisible();
});

test('a search that fails after its screen was left is told of when the screen has opened again', async () => {
  const show = jest.fn();
  registerAlertHost({ show });
  holdRequests();
  await open();
  await search('Garza');
  screen.unmount();
  await open();
  await act(() => refuse(patientSearch('Garza', 'searchTerm').build().url, { statusCode: 500 }));
  // Exactly once: the failure must neither be lost with the closed screen nor be told twice.
  expect(show).toHaveBeenCalledTimes(1);
});
