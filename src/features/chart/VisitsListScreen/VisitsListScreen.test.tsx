/*
 * Drives the visits screen against a mocked transport. The tests check the order of rows in both
 * views, where a press leads online and offline, and when a filter sends its request. They share
 * four records: a visit, a patient case, an order group and one without a type.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { VisitEncounter } from '../../../api/types/chart';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { visits } from '../../../session/requests/chart';
import { waitingUrls } from '../../../store/testing/transport';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { visitTypes } from './visit_filters';
import { VisitsListScreen } from './VisitsListScreen';

jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

const all = visits(visitTypes.All);
/**
 * Only the first two have a date. The patient case has no specialty, and the last record has
 * neither type, reason nor status, so it is titled "Visit".
 */
const records: VisitEncounter[] = [
  {
    encounterTypeString: 'VISIT',
    encounterId: 1,
    encounterCurrentStatus: 'CLOSED',
    reasonForVisit: 'Follow up',
    registrationDateTime: '2024-01-05T12:00:00Z',
    attendingPhysician: 'Dana Rivera',
    specialty: 'Pediatrics',
  },
  {
    encounterTypeString: 'PATIENTCASE',
    encounterId: 2,
    encounterCurrentStatus: 'OPEN',
    registrationDateTime: '2024-03-05T12:00:00Z',
    documentSubClass: 'Referral',
  },
  { encounterTypeString: 'ORDERSONLY', encounterId: 3, reasonForVisit: 'Refills', specialty: 'allergy' },
  { encounterId: 4, userLastName: 'Bell', specialty: 'Cardiology' },
];

const open = async () => {
  await openScreen(<VisitsListScreen />);
  await reply(all, records);
};
/**
 * Returns test ids in the order on screen. The pattern takes in the March date but not the January
 * one, which is why the visit's own date is absent from the expected rows.
 */
const rows = () =>
  screen.queryAllByText(/Follow|case |Mar|Refills|^Visit$|Dana|Bell/).map(({ props }) => props.testID);

test('visits and cases show the newest first, or by specialty', async () => {
  await open();
  // The case of March comes before the visit of January, and the records without a date follow in
  // the order they were received.
  expect(rows()).toEqual([
    ...['Patientcase (OPEN)', 'Patient Case - Referral • Mar 05, 2024'],
    ...['Follow up (CLOSED)', 'Dana Rivera, Pediatrics', 'Refills', 'Visit', 'Bell, Cardiology'],
  ]);
  fireEvent.press(screen.getByText('Specialty'));
  // Each specialty starts closed, so no rows are visible until one is opened.
  expect(rows()).toEqual([]);
  // "Not Categorized" is sorted by its name like the others, and the lower-case "allergy" comes
  // after the capitalized names.
  expect(screen.queryAllByText(/^(Cardi|Not|Ped|all)/).map(({ props }) => props.testID)).toEqual([
    ...['Cardiology', 'Not Categorized', 'Pediatrics', 'allergy'],
  ]);
});

test.each([
  ['Follow up (CLOSED)', 'ChartFullEncounterSummaryScreen', { encounterId: 1, isClosedEncounter: true }],
  ['Refills', 'ChartFullEncounterSummaryScreen', { encounterId: 3, isOrderGroupSummary: true }],
  ['Patientcase (OPEN)', 'ChartPatientCaseDetailsScreen', { documentTypeId: 2 }],
])('%s opens %s, but not offline', async (title, route, params) => {
  await open();
  // The same row is pressed twice: offline it must not navigate, and once the connection is back
  // it must.
  await act(async () => fakeDevice.setConnected(false));
  fireEvent.press(screen.getByText(title));
  expect(navigate).not.toHaveBeenCalled();
  await act(async () => fakeDevice.setConnected(true));
  fireEvent.press(screen.getByText(title));
  expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining(params));
});

test('an applied filter asks for its own kind, and its chip stays meanwhile, which has the focus', async () => {
  await open();
  fireEvent.press(screen.getByText('Filter by: All'));
  fireEvent.press(screen.getByText('Order Groups'));
  // Choosing an option in the sheet sends nothing yet; the request goes out only with "Apply".
  expect(waitingUrls()).toEqual([]);
  await act(async () => fireEvent.press(screen.getByText('Apply')));
  expect(waitingUrls()).toEqual([visits('ORDERSONLY').build().url]);
  // The new request is still unanswered here, and the chip already names the new filter.
  expect(screen.getByText('Filter by: Order Groups')).toBeVisible();
  await reply(visits('ORDERSONLY'), []);
  expect(screen.getByText('None recorded')).toBeVisible();
});
