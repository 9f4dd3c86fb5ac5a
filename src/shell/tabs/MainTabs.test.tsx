/*
 * Renders the real tabs with the real store and checks which screen shows, whether the bar is
 * there and what a press on a tab clears. The home stack's screens are replaced by plain buttons
 * that each lead to the next, so the tests walk through the routes by pressing text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import appStore from '../../store/app_store';
import { HomeTab } from './MainTabs';
import { homeStack, inboxStack, scheduleStack, settingsStack } from './tab_stacks';
import { getTabs } from './tabs';

/* eslint-disable @typescript-eslint/no-require-imports -- a mock's factory runs before any import */
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Only the screens of the home stack are swapped. Route names, their order and `withoutTabBar`
// stay real, so the tests check the actual lists.
jest.mock('./tab_stacks', () => {
  const { useEffect } = require('react');
  const { CustomButton } = require('../../components/CustomButton/CustomButton');
  const { showBottomBar } = require('../../components/tab_bar');
  const actual = jest.requireActual('./tab_stacks');
  const leadingTo = (next: string) => () => {
    const { useNavigation } = require('@react-navigation/native');
    const navigation = useNavigation();
    // As a sheet does that closes.
    useEffect(() => showBottomBar(navigation), [navigation]);
    return <CustomButton title={`to ${next}`} onSubmit={() => navigation.navigate(next)} />;
  };
  // A ring of three: home, chart, allergy list, and home again.
  const screens: Record<string, () => React.ReactNode> = {
    HomeScreen: leadingTo('PatientChartScreen'),
    PatientChartScreen: leadingTo('AllergyListScreen'),
    AllergyListScreen: leadingTo('HomeScreen'),
  };
  const routes = actual.homeStack.routes.map((route: { name: string }) => ({
    ...route,
    // A route without an entry draws nothing.
    getScreen: () => screens[route.name] ?? (() => null),
  }));
  return { ...actual, homeStack: { ...actual.homeStack, routes } };
});
/* eslint-enable @typescript-eslint/no-require-imports */

const current = () => getValuesFromCommonDataStore(KEYS.CURRENT_ROUTE_NAME);
/**
 * `queryAllByRole` gives an empty list where `getAllByRole` would throw, so a hidden bar reads as
 * false.
 */
const isBarShown = () => screen.queryAllByRole('tab').length > 0;
/** A stack answers the press on its own tab one frame later. */
const settled = (step: () => void) =>
  act(async () => {
    step();
    // Real time, well beyond a frame of about 16 ms, and inside `act` so that updates made
    // meanwhile are applied.
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
const open = () => {
  render(
    <Provider store={appStore}>
      <HomeTab />
    </Provider>,
  );
  return settled(() => {});
};
const press = (text: string) => settled(() => void fireEvent.press(screen.getByText(text)));

test('a tab names the screen that shows, gives the chart its room, and starts anew each time', async () => {
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { HOME_SCREEN: true, APP_SETTING: true, INBOX: false });
  await open();
  expect([current(), isBarShown()]).toEqual(['HomeScreen', true]);
  expect(screen.queryByText('Inbox')).toBeNull();

  await press('to PatientChartScreen');
  expect([current(), isBarShown()]).toEqual(['PatientChartScreen', false]);
  await press('to AllergyListScreen');
  expect([current(), isBarShown()]).toEqual(['AllergyListScreen', true]);

  // A patient left in the store, to show that a press on a tab removes them.
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
  // Home is already selected, so no tab changes: the stack itself must go back to its first
  // screen.
  await press('Home');
  expect(current()).toBe('HomeScreen');
  expect(getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY)).toBeNull();

  // Leaves the home tab two screens deep. Coming back from the settings must show its first
  // screen, not the allergy list.
  await press('to PatientChartScreen');
  await press('to AllergyListScreen');
  await press('Settings');
  expect(current()).toBe('SettingsScreen');
  await press('Home');
  expect(current()).toBe('HomeScreen');
});

test('without the home screen the settings remain: the user must be able to log out', async () => {
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { INBOX: true });
  expect(getTabs().map(({ name }) => name)).toEqual(['Inbox', 'Settings']);
  // With no flags at all the settings are what the app opens on.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, {});
  await open();
  expect(current()).toBe('SettingsScreen');
});

test.each([
  ['HomeScreen', homeStack],
  ['ScheduleScreen', scheduleStack],
  ['InboxScreen', inboxStack],
  ['SettingsScreen', settingsStack],
])('a tab opens on %s, and hides the tab bar on screens of its own', (first, { routes, withoutTabBar }) => {
  const names = routes.map(({ name }) => name);
  expect(names[0]).toBe(first);
  // A hidden-bar name that the stack doesn't hold could never match, so the list of such names
  // must be empty.
  expect(withoutTabBar.filter((name) => !names.includes(name))).toEqual([]);
});
