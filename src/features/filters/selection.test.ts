/*
 * Checks how a filter selection becomes the parameters of the schedule and the inbox, the form in
 * which it is saved, and the text on the filter buttons. The tests share a few constant items and
 * call plain functions with them, so their order does not matter.
 */
import { filterItem } from '../../store/session/filter_item';
import {
  appointmentStatusFilterItems as statuses,
  dropDefaultValueFromSelectedStatusFilter as dropDefault,
  filterDepartments,
  getFilterParams,
  getInboxFilterParams,
  getSectionDataWithCodes,
} from './selection';
import { getFilterButtonLabel, getScheduleFilterLabel } from './summary';

const [all, checkedIn, checkedOut] = statuses;
/**
 * Carries the `isSelected` mark so that the saving test can show it being removed.
 */
const north = { ...filterItem('North', 12), isSelected: true };
const south = filterItem('South', 40);
const smith = filterItem('Smith, MD', 7, 'drsmith');
const nurse = filterItem('Nurse', 8, 'nurse1');

test('the schedule asks for all selected departments and providers, but one status', () => {
  expect(getFilterParams([north, south])).toEqual({ locationId: '12,40' });
  // Only the first status counts: `checkedOut` leads, so its code '3' is sent and the '2' of
  // `checkedIn` is not.
  expect(getFilterParams([], [smith], [checkedOut, checkedIn])).toEqual({ userId: '7', status: '3' });
  expect(getFilterParams([], [], dropDefault([all]))).toEqual({});
});

test('only a leading "All" means no status filter', () => {
  expect(dropDefault([all, checkedIn])).toEqual([]);
  // Here the first id is 617800384, not the default one, so the list comes back whole.
  expect(dropDefault([checkedIn, all])).toEqual([checkedIn, all]);
  expect(dropDefault(undefined)).toBeUndefined();
});

test('the inbox asks for the first department and all users', () => {
  expect(getInboxFilterParams([north, south], [smith, nurse])).toEqual({
    locationId: '12',
    userNames: 'drsmith,nurse1',
  });
  // An id of 0 is still sent as '0', because `??` replaces only null and undefined.
  expect(getInboxFilterParams([filterItem('', 0)], [])).toEqual({ locationId: '0', userNames: '' });
  expect(getInboxFilterParams()).toEqual({ locationId: '', userNames: '' });
});

test('departments that are no longer offered leave the selection', () => {
  // '0012' becomes the number 12 and matches `north`; 40 is not offered, so `south` goes. The
  // order of the selection is kept.
  expect(filterDepartments([south, north], [{ locationId: '0012' }, { locationId: '13' }])).toEqual([north]);
  expect(filterDepartments(undefined, [])).toEqual([]);
});

test('the service saves the choices without their marks, and a status only of the schedule', () => {
  const { isSelected: _, ...saved } = north;
  // Comparing the JSON text also fixes the order of the keys, which `toEqual` ignores.
  expect(JSON.stringify(getSectionDataWithCodes([north], undefined, []))).toBe(
    JSON.stringify({ departments: [saved], physicians: [], status: [] }),
  );
  // An empty status list is saved as an empty list, whereas an omitted one leaves out the key.
  expect(getSectionDataWithCodes()).toEqual({ departments: [], physicians: [] });
});

test.each([
  [getFilterButtonLabel([], undefined), 'Filters: 0 Departments + 0 Users & Roles'],
  [getFilterButtonLabel([north], [smith]), 'Filters: 1 Department + 1 User & Role'],
  [getScheduleFilterLabel([north], [], []), '0 Providers + 1 Department + All Statuses'],
  [getScheduleFilterLabel([north, south], [smith], [checkedIn]), '1 Provider + 2 Departments + 1 Status'],
])('%s', (label, expected) => expect(label).toBe(expected));
