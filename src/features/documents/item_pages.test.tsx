/*
 * Tests the order and patient case screens while their requests are late, refused or not sent at
 * all. The transport is mocked, so each test opens a screen and then answers or refuses requests
 * one at a time, finding each by the url that its definition builds. In between it checks what is
 * visible and which urls are waiting. The document's identity goes into the common data store
 * before the screen is drawn, since the route params carry nothing but the chart flag.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { AssociatedPatientCase, DocumentRecord } from '../../api/types/documents';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import {
  actionHistory,
  otherPatientCases,
  patientCase,
  prescription as prescriptionOf,
} from '../../session/requests/documents';
import { inboxDocument } from '../../session/requests/inbox';
import { refuse, waitingUrls } from '../../store/testing/transport';
import { openScreen, reply } from '../patient/testing/open_screen';
import type { InboxDetailsProps } from '../patient/routes';
import { InboxOrderDetailsScreen } from './InboxOrderDetailsScreen/InboxOrderDetailsScreen';
import { PatientCaseDetailsScreen } from './PatientCaseDetailsScreen/PatientCaseDetailsScreen';

// Only apiManager is replaced; the rest of the transport module stays real.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Focus callbacks do not run here, so nothing a screen does on focus is covered by these tests.
  useFocusEffect: () => undefined,
  useNavigation: () => ({ navigate: jest.fn() }),
  useRoute: () => ({ name: '', params: {} }),
}));

const open = async (
  Screen: ComponentType<InboxDetailsProps>,
  documentClass: string,
  isInvokedFromPatientChart = false,
) => {
  setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, { documentTypeId: 5, personId: 7, documentClass });
  await openScreen(<Screen route={{ params: { isInvokedFromPatientChart } }} />);
};
type Definition = Parameters<typeof reply>[0];
/**
 * act lets the state updates caused by the refusal finish before the next expectation runs.
 */
const fail = ({ build }: Definition) => act(() => refuse(build().url, { statusCode: 500 }));

// This silences React's own warnings too, so remove it for a while when a test fails for no
// visible reason.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));

/**
 * The id 5 must equal the documentTypeId that open stores; otherwise these definitions would build
 * urls the screen never asked for.
 */
const history = actionHistory('inbox', 5);
const prescription = prescriptionOf('inbox', 5);
const order = inboxDocument('order', 5);

test('a prescription can be read while what it prescribes is late or lost', async () => {
  const record: DocumentRecord = {
    additionalFields: [{ key: 'Type', value: 'Type: Prescription - New' }],
    noteToPharmacy: 'Generic permitted',
  };
  await open(InboxOrderDetailsScreen, 'PRESCRIPTION');
  // The order is answered while the prescription is still out: the note is readable, and the DAW
  // label is not there yet.
  await reply(order, [record]);
  expect(screen.getByText('Generic permitted')).toBeVisible();
  expect(screen.queryByText('DAW:')).toBeNull();

  await fail(prescription);
  fireEvent.press(screen.getByText('Try Again'));
  // An empty async act lets pending promises settle, so that the repeated request is waiting
  // before it is answered.
  await act(async () => undefined);
  await reply(prescription, { diagnosisOrders: [{ orders: [{ catalog: { value: 'Ibuprofen' } }] }] });
  expect(screen.getByText('Ibuprofen')).toBeVisible();
});

/**
 * Id 5 is the case on screen and 7 is closed, so 8 from February and then 6 from January should
 * remain. Case 8 has no subject and appears by its description, expected as Newer; it alone has a
 * priority, which accounts for the single Urgent.
 */
const cases: AssociatedPatientCase[] = [
  { patientCaseId: 5, subject: 'This one', status: 'REVIEW' },
  { patientCaseId: 6, subject: 'Older', status: 'OPEN', createdDate: '2024-01-05T10:00:00Z' },
  { patientCaseId: 7, subject: 'Done', status: 'Closed' },
  { patientCaseId: 8, messageDescription: 'NEWER', priority: '1', createdDate: '2024-02-05T10:00:00Z' },
];

test('a case shows the other open ones, the newest first', async () => {
  await open(PatientCaseDetailsScreen, '');
  await reply(patientCase, [{ patientCaseId: 5, subject: 'Refill' }]);
  await reply(history, []);
  await reply(otherPatientCases, cases);
  expect(screen.getByText('Refill')).toBeVisible();
  // The pattern matches all four titles, so a case that should be hidden would lengthen the
  // result. Matches come in the order of rendering, which makes this a check of the sorting as
  // well.
  expect(screen.getAllByText(/^(This one|Older|Done|Newer)$/).map(({ props }) => props.children)).toEqual([
    expect.arrayContaining(['Newer']),
    expect.arrayContaining(['Older']),
  ]);
  expect(screen.getAllByText('Urgent')).toHaveLength(1);
});

test('what has come of a case shows without the rest, and a page where nothing came asks for all', async () => {
  await open(PatientCaseDetailsScreen, '');
  await fail(patientCase);
  // The history stays unanswered. Since the case's reply is lost, the screen falls back on the
  // stored document id, 5, to keep the case itself out of the list.
  await reply(otherPatientCases, cases);
  expect(screen.getByText('Older')).toBeVisible();
  expect(screen.queryByText('This one')).toBeNull();
  expect(screen.getAllByText('Try Again')).toHaveLength(1);

  await open(PatientCaseDetailsScreen, '');
  for (const part of [patientCase, history, otherPatientCases]) await fail(part);
  fireEvent.press(screen.getByText('Try Again'));
  await act(async () => undefined);
  const asked = [patientCase, history, otherPatientCases].map(({ build }) => build().url);
  expect(waitingUrls()).toEqual(expect.arrayContaining(asked));
});

test('in the chart a case leads to no others', async () => {
  await open(PatientCaseDetailsScreen, '', true);
  // Finding the case's url first proves that requests have gone out, so the missing one below is
  // not missing merely because nothing was sent yet.
  expect(waitingUrls()).toContain(patientCase.build().url);
  expect(waitingUrls()).not.toContain(otherPatientCases.build().url);
});
