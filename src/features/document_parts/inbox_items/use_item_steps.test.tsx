/*
 * Mounts the hook in a real native stack and checks what a step to another item does to the stack
 * and to the common data store. `open` starts the navigator with the list and the given pages
 * above it, and every screen draws `Page`, which puts the hook's result into `steps`. A test then
 * calls `steps.showItem` inside `act` and reads the outcome through `places` or the store. `steps`
 * and `navigation` are shared by the tests, so each one has to call `open` first.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import {
  INBOX_ORDER_DETAILS,
  INBOX_ORDERS_GROUPING_DETAILS,
  INBOX_ORDERS_LIST_SCREEN,
} from '../../../foundation/routes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../../foundation/session_store';
import type { UserPermissionProps } from '../../patient/access/with_user_permissions';
import type { ItemSteps } from '../DetailFrame/InboxHeader';
import { getItemPage } from './item_pages';
import { useItemSteps } from './use_item_steps';

/**
 * Counts of 3 and '2' lead to the grouping page, and a count of 1 to the order details; the text
 * count shows that a string has to work as well.
 */
const items = [
  { eventId: 1, documentCount: 3 },
  { eventId: 2, documentCount: 1, encounterId: 20, eventClass: { code: 'PRESCRIPTION', value: 'Rx' } },
  { eventId: 3, documentCount: '2' },
];
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
let steps: ItemSteps | undefined;
/**
 * Draws nothing. With several screens mounted, `steps` holds what the last one rendered was given.
 */
const Page = () => {
  steps = useItemSteps(INBOX_ORDERS_LIST_SCREEN, {} as UserPermissionProps);
  return null;
};
/**
 * Reduces each route to its name and item index, from the bottom of the stack upwards.
 */
const places = () =>
  navigation.getRootState()?.routes.map(({ name, params }) => [name, (params as never)?.['itemIndex']]);

/** The list, and on top of it the pages of one item. */
const open = async (itemIndex: number, ...pages: string[]) => {
  // Each page gets the params that the list itself would have passed for this item.
  const { params } = getItemPage(INBOX_ORDERS_LIST_SCREEN, items, itemIndex);
  const routes = [{ name: INBOX_ORDERS_LIST_SCREEN }, ...pages.map((name) => ({ name, params }))];
  render(
    <NavigationContainer ref={navigation} initialState={{ index: pages.length, routes }}>
      <Stack.Navigator>
        {[INBOX_ORDERS_LIST_SCREEN, INBOX_ORDERS_GROUPING_DETAILS, INBOX_ORDER_DETAILS].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Lets pending updates of the navigator settle before the test goes on.
  await act(async () => undefined);
};

// In the last case a stack of three, list, group and document, has to shrink to two: the group of
// item 2 must not stay beneath item 1.
test.each([
  ['an item of one document', 1, [INBOX_ORDER_DETAILS], 2, INBOX_ORDERS_GROUPING_DETAILS],
  ['a group', 0, [INBOX_ORDERS_GROUPING_DETAILS], 1, INBOX_ORDER_DETAILS],
  ['a document of a group', 2, [INBOX_ORDERS_GROUPING_DETAILS, INBOX_ORDER_DETAILS], 1, INBOX_ORDER_DETAILS],
])('the next item takes the place of %s, right above the list', async (_, from, pages, to, page) => {
  await open(from, ...pages);
  act(() => steps?.showItem(to));
  expect(places()).toEqual([
    [INBOX_ORDERS_LIST_SCREEN, undefined],
    [page, to],
  ]);
});

test('the page of the next item finds that item named, as if it had been opened from the list', async () => {
  await open(0, INBOX_ORDERS_GROUPING_DETAILS);
  act(() => steps?.showItem(1));
  expect(getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS)).toMatchObject({
    documentTypeId: 2,
    documentClass: 'PRESCRIPTION',
    encounterId: 20,
  });
  expect(getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT)).toMatchObject({ NavigatedFrom: 'Next' });
});

test('a page that was opened from no list has no arrows', async () => {
  // Without pages the list is on top, and its route carries no params and so no items.
  await open(0);
  expect(steps).toBeUndefined();
});
