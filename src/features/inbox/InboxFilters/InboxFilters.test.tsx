/*
 * Drives the inbox filter through the real store with a mocked transport, and checks what is asked
 * of the service, what stays selected and when the filter may be applied. A test seeds the store,
 * opens the screen for a route, answers the waiting request for users and then presses texts as a
 * user would. Seeding has to come before opening, since the screen builds its first request from
 * the stored departments.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { dispatchAction } from '../../../session/dispatch';
import appStore from '../../../store/app_store';
import { inboxFilterSlice } from '../../../store/session/filter_selection';
import { answer, success, waitingUrls } from '../../../store/testing/transport';
import {
  chosen,
  isTicked,
  open,
  press,
  savedDefaults,
  sent,
  shownScreen,
  signedIn,
} from '../../filters/testing/filter_test';
import { InboxFilters } from './InboxFilters';

// Only apiManager is replaced; the rest of the transport module stays real, so requests are built
// as usual but wait for the test to answer them.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

const zeta = chosen('Zeta', 1);
const kim = chosen('Kim', 21, 'kim');
const gone = chosen('Gone', 22, 'gone');

const seed = (departments = [zeta], physicians = [kim, gone]) =>
  dispatchAction(inboxFilterSlice.seed({ departments, physicians }));
/**
 * Reads the store and not the screen, so that selected users whom the tab leaves out can be
 * checked too.
 */
const selection = () => {
  const { selectedDepartments, selectedUsersAndRoles } = appStore.getState().inboxFilterState.data;
  return [selectedDepartments?.map(({ value }) => value), selectedUsersAndRoles?.map(({ code }) => code)];
};
const openFor = (invocationRoute: string) => open(InboxFilters, { invocationRoute });
/**
 * Answers the request that has waited last, so one must be waiting. The user name serves as full
 * name as well, which lets a test find the row by it.
 */
const answerUsers = (...userNames: string[]) =>
  act(() =>
    answer(waitingUrls().at(-1)!, success(userNames.map((userName) => ({ userName, fullName: userName })))),
  );
/**
 * Keeps the locationId of the requests marked isDadezaR, in the order of sending; for the others
 * the empty list makes flatMap drop them.
 */
const askedUsersOf = () => sent().flatMap(({ params }) => (params?.isDadezaR ? [params.locationId] : []));

beforeEach(signedIn);

test('users are asked for anew after the departments have changed', async () => {
  seed();
  await openFor('Inbox');
  await answerUsers('kim');
  await press('alpha');
  await press('Users and Roles');
  // Opening the tab after a change loads again, so the groups stay away until the second answer.
  expect(screen.queryByText('Users')).toBeNull();
  await answerUsers('kim', 'lee', 'nightstaff');
  // Zeta has the id 1 and alpha adds 2. Two requests in all means that ticking alpha and opening
  // the tab cost one request together.
  expect(askedUsersOf()).toEqual(['1', '1,2']);
  await press('Staff');
  expect(screen.getByText('nightstaff')).toBeOnTheScreen();
});

test('who works there no more stays selected until the user changes the selection', async () => {
  seed();
  await openFor('Inbox');
  await answerUsers('kim', 'lee');
  await press('Users and Roles');
  await press('Users');
  expect(isTicked('kim')).toBe(true);
  // The answer did not name gone, yet the store still holds it.
  expect(selection()[1]).toEqual(['kim', 'gone']);
  await press('lee');
  // The tab builds the new selection from the users it shows, here kim, so adding lee drops gone.
  expect(selection()[1]).toEqual(['kim', 'lee']);
});

test('without a department nobody is selected', async () => {
  seed();
  await openFor('Inbox');
  await answerUsers('kim');
  await act(async () => fireEvent.press(screen.getAllByText('Zeta').at(-1)!));
  // Zeta was the sole department, and unticking it clears the users as well.
  expect(selection()).toEqual([[], []]);
  await press('Users and Roles');
  await answerUsers('kim');
  expect(screen.getByText('Select at least one Department to view Users and Roles')).toBeOnTheScreen();
});

/**
 * Counts from 0, so many(26) runs from D0 to D25 and is one above the limit.
 */
const many = (count: number) => Array.from({ length: count }, (_, at) => chosen(`D${at}`, at, `u${at}`));

// Each row gives the departments, the users, the answers pressed in turn and the screen shown at
// the end. In the last row 26 users pass, because the question about missing departments comes
// before the check of the limit.
test.each([
  ['25 of each are applied', many(25), many(25), [], 'List'],
  ['of 26 users none is', [zeta], many(26), ['OK'], 'Filters'],
  ['nor a department without users', [zeta], [], ['OK'], 'Filters'],
  ['users without a department are, if the user wants it', [], many(26), ['Yes'], 'List'],
])('%s', async (_, departments, users, answers, shown) => {
  seed(departments, users);
  await openFor('Inbox');
  await press('Apply');
  for (const text of answers) await press(text);
  expect(shownScreen()).toBe(shown);
});

test.each([
  ['Inbox', { action: 'count' }],
  ['Labs/Imaging', { messageType: 'RESULTS', pageNumber: '1' }],
  ['Need Followup', { messageType: 'FOLLOWUP', pageNumber: '1' }],
])('%s is fetched anew, then the selection is saved', async (route, query) => {
  seed([zeta], [kim]);
  await openFor(route);
  await press('Apply');
  const { url, params } = sent().at(-1)!;
  // Some values travel in the query of the url and others in params, so both are merged before
  // comparing. The base merely lets a relative url be parsed.
  const asked = Object.fromEntries(new URL(url, 'https://service').searchParams);
  expect({ ...asked, ...params }).toMatchObject({ ...query, userName: 'kim' });
  // The saved defaults are looked at after the fetch has been answered, as saving follows it.
  await act(() => answer(url, success([])));
  expect(savedDefaults()).toMatchObject([
    {
      OP: {
        notificationDefaultFilter: {
          sectionTag: 4206,
          sectionDataWithCodes: { physicians: [{ code: 'kim' }] },
        },
      },
    },
  ]);
});
