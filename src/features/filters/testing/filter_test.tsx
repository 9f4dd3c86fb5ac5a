/*
 * Brings a test to a signed-in session with a filter screen open, then lets it press, look and
 * read what was sent. `signedIn` has to run first, since it resets the shared store and the mocked
 * transport before loading departments and providers. `open` then renders the given screen on that
 * same store. The pressing and looking helpers work on the rendered `screen`, so they need `open`
 * before them.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { apiManager } from '../../../api/transport';
import { getDepartmentsUrl, getProvidersUrl, getUserConfigUrl } from '../../../api/urls';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { dispatchAction } from '../../../session/dispatch';
import { departments, providers } from '../../../session/requests/session';
import { askFor } from '../../../session/ask';
import { LOGOUT } from '../../../store/core/action_types';
import { filterItem } from '../../../store/session/filter_item';
import { answer, holdRequests, success } from '../../../store/testing/transport';
import appStore from '../../../store/whole_store';

/*
 * What the tests of the filter screens share. Their files begin with
 * `jest.mock('../../../api/transport', () => ({ ...jest.requireActual('../../../api/transport'), apiManager: jest.fn() }))`.
 */

const Stack = createNativeStackNavigator<ParamListBase>();
const Nothing = () => null;
const navigation = createNavigationContainerRef<ParamListBase>();

export const chosen = (value: string, mlovId: number, code?: string) => ({
  ...filterItem(value, mlovId, code),
  isSelected: true,
});

/** Signed in, with what the sign-in loads: the departments 1 to 3 and the providers 11 to 13. */
export async function signedIn() {
  // Lists go on drawing rows after a while, which no test waits for.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  holdRequests();
  // Without this, `sent` would also return the calls of earlier tests.
  jest.mocked(apiManager).mockClear();
  fakeDevice.setConnected(true);
  // The store is one instance for all tests in a file, so the logout clears what the last one
  // left. It must come before the requests below, or it would drop their replies.
  dispatchAction({ type: LOGOUT });
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, {
    MESSAGE_CONSTANTS: {
      SAVE_CHANGES: 'Save?',
      MAX_LIMIT_EXCEEDED: 'Too many',
      MISSING_INFORMATION: 'Nothing',
    },
  });
  // Not awaited, because the replies are only given by the `answer` calls further down; waiting
  // here would hold up the test.
  void askFor(departments);
  void askFor(providers);
  const named = (names: string[], toRecord: (name: string, at: number) => object) =>
    success(names.map(toRecord));
  // The names are out of alphabetical order and in mixed case, so a screen that shows them sorted
  // must have sorted them. Department ids are text, from '1' to '3', while the provider ids below
  // are the numbers 11 to 13.
  await answer(
    getDepartmentsUrl(),
    named(['Zeta', 'alpha', 'Beta'], (locationName, at) => ({ locationName, locationId: `${at + 1}` })),
  );
  await answer(
    getProvidersUrl(),
    named(['Ann', 'Bob', 'Cid'], (firstName, at) => ({ firstName, lastName: 'Ray', userId: at + 11 })),
  );
}

/** Opens the filter over two other screens. */
export async function open(Screen: ComponentType<never>, params: object = {}) {
  // No index is given, so the stack starts on its last route, the filter, and going back leads to
  // 'List'.
  const routes = [{ name: 'Home' }, { name: 'List' }, { name: 'Filters', params }];
  render(
    <Provider store={appStore}>
      <NavigationContainer ref={navigation} initialState={{ routes }}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Nothing} />
          <Stack.Screen name="List" component={Nothing} />
          <Stack.Screen name="Filters" component={Screen as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // An empty async `act` lets effects and settled promises run before the test goes on.
  await act(async () => undefined);
}

export const shownScreen = () => navigation.getCurrentRoute()?.name;
/**
 * Takes the last match, as an item can show under the selected group and again under its own
 * further down. `getAllByText` throws when nothing matches, so `at(-1)` has an element to return.
 */
export const press = (text: string) => act(async () => fireEvent.press(screen.getAllByText(text).at(-1)!));
export const close = () => act(async () => fireEvent.press(screen.getByTestId('Action_Close')));
/**
 * Gives undefined, not false, where the element carries no checked state.
 */
export const isTicked = (label: string) =>
  screen.getAllByLabelText(label).at(-1)!.props['accessibilityState']?.checked as boolean | undefined;

/**
 * Returns the requests recorded since `signedIn` cleared the mock, in the order of the calls.
 */
export const sent = (method = 'GET') =>
  jest
    .mocked(apiManager)
    .mock.calls.map(([request]) => request)
    .filter((request) => request.method === method);
/**
 * The bodies sent to save the user's configuration; an empty array means that no default was
 * saved.
 */
export const savedDefaults = () =>
  sent('POST')
    .filter(({ url }) => url === getUserConfigUrl())
    .map(({ data }) => data);
