/*
 * Runs the schedule's filter screen against the real store, with only the transport's apiManager
 * replaced, and checks what is ticked, what the store holds and which requests went out. Every
 * test starts signed in, with Ann and the department Zeta selected, unless it seeds something else
 * or signs in again. Replies come only when a test calls answer or refuse, so the order of these
 * calls decides which state the screen is in.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { getUserConfigUrl } from '../../../api/urls';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { AlertModal } from '../../../components/AlertModal/AlertModal';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { dispatchAction } from '../../../session/dispatch';
import appStore from '../../../store/app_store';
import { LOGOUT } from '../../../store/core/action_types';
import { scheduleFilterSlice } from '../../../store/session/filter_selection';
import { defaultStatusFilterItem } from '../../../store/session/user_config';
import { refuse, answer, success } from '../../../store/testing/transport';
import {
  chosen,
  close,
  isTicked,
  open,
  press,
  savedDefaults,
  sent,
  shownScreen,
  signedIn,
} from '../../filters/testing/filter_test';
import { ScheduleFilters } from './ScheduleFilters';

// Jest lifts this call above the imports, so the modules under test already receive the fake. The
// rest of the transport stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

const ann = chosen('Ann Ray', 11);
/**
 * An id that the offered providers do not contain: a provider still selected, but without a row.
 */
const gone = chosen('Gone', 99);
/**
 * Sets the selection directly, as if it had been loaded. The status starts on the default item,
 * which leaves no status in the request.
 */
const seed = (providers = [ann], departments = [chosen('Zeta', 1)]) =>
  dispatchAction(
    scheduleFilterSlice.seed({ departments, physicians: providers, status: [defaultStatusFilterItem] }),
  );
const selection = () => appStore.getState().scheduleFilterState.data;
const providers = () => selection().selectedProviders?.map(({ mlovId }) => mlovId);
/**
 * Keeps the schedule requests and, of each, only what follows the first five parts between "&":
 * the filter parameters, such as "locationId=1" and "userId=11". An empty list means that no
 * appointments were asked for.
 */
const appointments = () =>
  sent().flatMap(({ url }) => (url.includes('Appointments') ? [url.split('&').slice(5)] : []));

// The seed comes after the sign-in, so that its selection is the one the tests find.
beforeEach(async () => {
  await signedIn();
  seed();
});

test('"Select All" is on when every row is selected, and counts no one who has left', async () => {
  seed([gone, ann]);
  await open(ScheduleFilters);
  await press('Bob Ray');
  // With 99, 11 and 12 selected there are as many selected ids as rows, yet Cid is missing.
  // Comparing the two counts would wrongly tick "Select All" here.
  expect(isTicked('Cid Ray')).toBe(false);
  expect(isTicked('Select All')).toBe(false);
  await press('Cid Ray');
  expect(isTicked('Select All')).toBe(true);
  expect(providers()).toEqual([99, 11, 12, 13]);
  await press('Ann Ray');
  expect([isTicked('Select All'), isTicked('Bob Ray')]).toEqual([false, true]);
  // Ann's row is off at this point, so the first press selects everyone and the second clears. The
  // clearing takes 99 along, though it has no row.
  await act(async () => fireEvent.press(screen.getByLabelText('Select All')));
  await act(async () => fireEvent.press(screen.getByLabelText('Select All')));
  expect(providers()).toEqual([]);
});

test('what is found by name is selected in the whole list, too', async () => {
  await open(ScheduleFilters);
  // Capitals find "Bob Ray", so the search ignores case.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'BOB');
  expect(screen.queryByText('Ann Ray')).toBeNull();
  await press('Bob Ray');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'nobody');
  expect(screen.getByText('No Result Found')).toBeOnTheScreen();
  await press('Department');
  // Expects an order that ignores case, since plain string order would put "alpha" last. The
  // children are flattened and joined because a label's text may come in several pieces.
  expect(screen.getAllByText(/alpha|Beta|Zeta/).map(({ props }) => props.children.flat().join(''))).toEqual([
    'alpha',
    'Beta',
    'Zeta',
  ]);
  await press('Provider');
  await press('Selected');
  // The name may stand more than once on the screen, hence the first match. Taking Ann away leaves
  // Bob's 12, which was chosen while the list was narrowed by the search.
  await act(async () => fireEvent.press(screen.getAllByText('Ann Ray')[0]!));
  expect(providers()).toEqual([12]);
});

test('a double tap on Apply applies once and closes one screen', async () => {
  setValuesInCommonDataStore(KEYS.SCHEDULE_FILTERS_SELECTED_DATE, '2026-03-05');
  await open(ScheduleFilters);
  await press('Status');
  await press('Checked in');
  const apply = screen.getByText('Apply');
  // Both presses happen within one act, on an element fetched beforehand, so the second arrives
  // before the screen has been drawn anew. Disabling the button in a later render would not be
  // enough to pass.
  await act(async () => {
    fireEvent.press(apply);
    fireEvent.press(apply);
  });
  expect(shownScreen()).toBe('List');
  // One inner list means one request: location 1 from Zeta, user 11 from Ann and status 2 from
  // "Checked in".
  expect(appointments()).toEqual([['locationId=1', 'userId=11', 'status=2']]);
});

test('leaving asks what becomes of the changes', async () => {
  await open(ScheduleFilters);
  await press('Bob Ray');
  await close();
  expect(screen.getByText('Save?')).toBeOnTheScreen();
  await press('No');
  // "No" takes Bob's 12 out again and sends nothing; the changed flag has to fall as well, or the
  // next closing would ask again.
  expect([shownScreen(), providers(), appointments()]).toEqual(['List', [11], []]);
  expect(selection().isFilterModified).toBe(false);
});

test('a default that could not be saved is told of, and the selection stays for the session', async () => {
  const alert = jest.spyOn(AlertModal, 'show').mockReturnValue();
  await open(ScheduleFilters);
  await press('Bob Ray');
  await press('Apply');
  // The list is answered first, so that the refusal after it concerns the default alone.
  await act(() => answer(sent().at(-1)!.url, success([])));
  await act(() => refuse(getUserConfigUrl(), { statusCode: 0, message: 'No network' }));
  expect(alert.mock.calls).toMatchObject([
    [{ title: 'Default not saved', message: expect.stringMatching(/your default. No network$/) }],
  ]);
  // An answer without any saved filters must not undo what was chosen: 12 stays beside 11.
  await act(() => answer(getUserConfigUrl(), success({ OP: {} })));
  expect(providers()).toEqual([11, 12]);
});

// The first Apply stores 11 and 12, and its request is left unanswered. Adding 13 and discarding
// must lead back to these two, not to the seeded 11.
test('discarding a change returns to the filter applied last, though its list is still awaited', async () => {
  await open(ScheduleFilters);
  await press('Bob Ray');
  await press('Apply');
  await open(ScheduleFilters);
  await press('Cid Ray');
  await close();
  await press('No');
  expect(providers()).toEqual([11, 12]);
});

test('without a change, the cross closes at once', async () => {
  // Department 77 is not among those offered, so opening the screen removes it. That removal is
  // not the user's change and must not raise the question on closing.
  seed([ann], [chosen('Closed', 77)]);
  await open(ScheduleFilters);
  expect(selection().selectedDepartments).toEqual([]);
  await close();
  expect(shownScreen()).toBe('List');
});

test('too long a query is not sent, and offline nothing is', async () => {
  // Ten characters are fewer than any appointments address has, so the first Apply meets the
  // length limit. Clearing the setting lets the second one get as far as the missing connection.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { MAXIMUM_QUERY_LENGTH: '10' });
  await open(ScheduleFilters);
  await press('Apply');
  await press('OK');
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, {});
  await act(async () => fakeDevice.setConnected(false));
  await press('Apply');
  expect([shownScreen(), appointments()]).toEqual(['Filters', []]);
});

test('a selection that the sign-in could not load never replaces the saved one', async () => {
  // Signing in again without a seed leaves the selection to the user's config, which is then
  // refused.
  await signedIn();
  await open(ScheduleFilters);
  await act(() => refuse(getUserConfigUrl(), { statusCode: 500 }));
  await press('Bob Ray');
  await press('Apply');
  await press('Accept');
  expect(shownScreen()).toBe('List');
  await act(() => answer(sent().at(-1)!.url, success([])));
  // Only Bob, who was picked by hand, is in the request; no department or status was ever loaded.
  // The empty second list shows that this partial selection was not saved as the default.
  expect([appointments(), savedDefaults()]).toEqual([[['userId=12']], []]);
});

test('a logout, which empties the store beneath the open filter, makes it ask for nothing', async () => {
  await open(ScheduleFilters);
  const before = sent().length;
  // The store is emptied while the screen is still mounted, so its effects run again with nothing
  // selected or offered.
  await act(async () => dispatchAction({ type: LOGOUT }));
  expect(sent()).toHaveLength(before);
});
