/*
 * Runs the patient banner against the real app store, with the transport, telephone, back button
 * and navigation replaced. A test sets its flags, shows a patient, then presses texts and answers
 * or refuses the held requests one by one. What the user would see is read back as a flat list of
 * texts, which makes order part of most expectations. The store, the flags and the mocks are
 * shared by the tests, so the setup before each one puts them back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type * as ReactModule from 'react';
import { Provider } from 'react-redux';

import {
  getPatientCareTeamPayload,
  getPatientInsurancesPayload,
  getPatientOBHistoryPayload,
  getPatientPharmaciesPayload,
  getPatientPortalStatusPayload,
} from '../../../api/builders/patient';
import { getProvidersPayload } from '../../../api/builders/session';
import type { PatientDetailsRecord } from '../../../api/types/patient';
import { EVENT_TYPES } from '../../../foundation/event_names';
import { featureTogglesInUse } from '../../../foundation/feature_toggles';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { placeCall } from '../../../platform/phone_call';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { registerAlertHost } from '../../../session/alerts';
import { load } from '../../../session/ask';
import { dispatchBannerAPIs, dispatchResetBannerAPIs } from '../../../session/banner_requests';
import { dispatchAction } from '../../../session/dispatch';
import { providers } from '../../../session/requests/session';
import { patientDetailsSlice, photoSlice } from '../../../store/clinical/patient';
import { LOGOUT } from '../../../store/core/action_types';
import { answer, holdRequests, refuse, success } from '../../../store/testing/transport';
import appStore from '../../../store/whole_store';
import { EventService } from '../../../telemetry/event_service';
import { ExpandedPatientBanner, type ExpandedPatientBannerProps } from './ExpandedPatientBanner';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outside variables only
 * if the names begin with "mock". Both are read inside functions that run later, once these
 * constants are set.
 */
const mockBackHandlers: (() => void)[] = [];
const mockLeave = jest.fn();

jest.mock('../../../api/transport', () => ({ apiManager: jest.fn() }));
jest.mock('../../../platform/phone_call', () => ({ placeCall: jest.fn() }));
jest.mock('../../../platform/back_button', () => ({
  onBackButton: (handler: () => void) => {
    mockBackHandlers.push(handler);
    // Unsubscribing takes out the latest entry of this handler, so the end of the array is the
    // newest handler still in place.
    return () => void mockBackHandlers.splice(mockBackHandlers.lastIndexOf(handler), 1);
  },
}));
// Focus effects run as ordinary effects, so the banner needs no navigator around it, and leaving
// the page shows as a call of mockLeave.
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ goBack: mockLeave, getParent: jest.fn() }),
  useFocusEffect: jest.requireActual<typeof ReactModule>('react').useEffect,
}));

const alert = jest.fn();
/**
 * Events are recorded here instead of being sent.
 */
const event = jest.spyOn(EventService.prototype, 'triggerAmplitude').mockReturnValue();
/** What the user did; the times of requests go out as events, too. */
const taps = () =>
  event.mock.calls.map(([type]) => type).filter((type) => type !== EVENT_TYPES.FIREBASE_EVENT);

const everyFlag = Object.fromEntries(Object.values(featureTogglesInUse).map((key) => [key, true]));
/**
 * Overrides are spread last: a test names only the flags that differ from "everything on".
 */
const setFlags = (flags: object = {}) =>
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { ...everyFlag, ...flags });

/**
 * The two first names differ on purpose of the expectations: the banner's title uses "Mia", the
 * initials "AS" come from "Amelia".
 */
const mia: PatientDetailsRecord = {
  patientId: 7,
  firstName: 'Amelia',
  alternateFirstName: 'Mia',
  lastName: 'Stone',
  age: '40yo',
  dateOfBirth: '03-05-1986',
  mrn: 70,
  gender: { value: 'F' },
  homePhoneNumber: '5552013344',
};

/**
 * The store is filled before the render, so the banner finds its patient at once. The section
 * requests are started but not awaited, as they stay open until a test answers or refuses them.
 */
const show = async (patient = mia, props: Partial<ExpandedPatientBannerProps> = {}) => {
  const details = success([patient]);
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, patient.patientId);
  dispatchAction(patientDetailsSlice.set(details));
  dispatchResetBannerAPIs(details);
  void dispatchBannerAPIs(details);
  render(
    <Provider store={appStore}>
      <ExpandedPatientBanner parentViewHeight={700} {...props} />
    </Provider>,
  );
  // Lets promises and effects that the render started settle before the test looks at the screen.
  await act(async () => undefined);
};
const pressText = (text: string | RegExp) => act(async () => void fireEvent.press(screen.getByText(text)));
const pressId = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
/**
 * The newest handler goes first, as on a device; with no handler nothing happens.
 */
const pressBackButton = () => act(async () => mockBackHandlers.at(-1)?.());
const answers = (request: { url: string }, reply: unknown) => act(() => answer(request.url, success(reply)));
const fails = (request: { url: string }) =>
  act(() => refuse(request.url, { statusCode: 500, message: 'Broken', data: {} }));
/** What the texts under this one say, in their order. */
const textsAfter = (title: string) => {
  // Only a text's own strings are joined, so a nested text is listed by itself and not repeated
  // within its parent. If the title is missing, indexOf gives -1 and the whole list comes back.
  const texts = screen
    .getAllByText(/./)
    .map(({ children }) => children.filter((part) => typeof part === 'string').join(''));
  return texts.slice(texts.indexOf(title) + 1);
};

beforeEach(() => {
  // The app store is one instance for the whole module, so records of one test would otherwise
  // meet the next.
  dispatchAction({ type: LOGOUT });
  holdRequests();
  setFlags();
  registerAlertHost({ show: alert });
  fakeDevice.setConnected(true);
  // Stands last so that calls made by the setup do not count. It clears the recorded calls but
  // keeps implementations, such as the silenced event spy.
  jest.clearAllMocks();
});

const identity = { genderMarker: 'X', assignedSexAtBirthCode: 'F', pronoun: 'they/them' };
// Hiding the sex at birth turns "X(F)" into "X", while hiding the gender marker takes the pronouns
// away, too. Without a marker the recorded gender "F" is used, and an empty age or a missing birth
// date leaves no gap.
test.each<[string, object, Partial<PatientDetailsRecord>, string[]]>([
  ['everything', {}, identity, ['40yo', 'X(F)', 'they/them', '03-05-1986', '#70']],
  [
    'no sex at birth',
    { 'PATIENT_BANNER.SHOW_GACI': false },
    identity,
    ['40yo', 'X', 'they/them', '03-05-1986', '#70'],
  ],
  ['no gender', { 'PATIENT_BANNER.SHOW_GENDER_MARKER': false }, identity, ['40yo', '03-05-1986', '#70']],
  ['a short record', {}, { age: '', dateOfBirth: undefined }, ['F', '#70']],
])('the banner shows who the patient is: %s', async (_, flags, record, facts) => {
  setFlags(flags);
  await show({ ...mia, ...record });
  expect(textsAfter('Mia Stone')).toEqual(facts);
});

test('a photo that was fetched for another patient never shows', async () => {
  dispatchAction(photoSlice.set({ id: 8, image: 'data:image/png;base64,AA' }));
  await show();
  expect(screen.getByText('AS')).toBeVisible();
  // The photo's id is the string '7' and the patient's the number 7: they have to match in spite
  // of their types.
  act(() => dispatchAction(photoSlice.set({ id: '7', image: 'data:image/png;base64,AA' })));
  expect(screen.queryByText('AS')).toBeNull();
});

test('each way back closes what is open before it leaves the page', async () => {
  await show();
  await pressId('Banner Container');
  await pressText('(555) 201-3344');
  // The contact sheet lies over the drawer, so the first step back closes the sheet alone.
  // "Pharmacy", a section title, shows that the drawer is still open.
  await pressBackButton();
  expect(screen.queryByText('Contact Patient')).toBeNull();
  expect(screen.getByText('Pharmacy')).toBeVisible();
  await pressBackButton();
  expect(screen.queryByText('Pharmacy')).toBeNull();

  await pressId('Banner Container');
  await pressId('Go Back');
  expect(screen.queryByText('Pharmacy')).toBeNull();
  expect(getValuesFromCommonDataStore(KEYS.PATIENT_BANNER_TAP_ACTION)).toBe('Collapse');
  // Two openings and two closings of the drawer make four events; closing the contact sheet adds
  // none.
  expect(taps()).toEqual(Array(4).fill(EVENT_TYPES.PATIENT_BANNER_TAP_EVENT));
  expect(mockLeave).not.toHaveBeenCalled();
  await pressId('Go Back');
  expect(mockLeave).toHaveBeenCalledTimes(1);
});

test('without a connection a tap closes the drawer and says why it stays closed', async () => {
  await show();
  await pressId('Banner Container');
  await act(async () => fakeDevice.setConnected(false));
  await pressId('Banner Container');
  await pressId('Banner Container');
  expect(screen.queryByText('Pharmacy')).toBeNull();
  // The two taps after the connection is lost leave two alerts in all, and only the opening before
  // it is recorded as an event.
  expect(alert).toHaveBeenCalledTimes(2);
  expect(taps()).toEqual([EVENT_TYPES.PATIENT_BANNER_TAP_EVENT]);
});

test('the patient information tells the legal name, and what is not recorded', async () => {
  const identified = { ...identity, genderIdentityDescription: 'Identifies as neither', mrn: undefined };
  // Midnight in UTC is still March 4 in zones to the west, yet the date expected below is Mar 05.
  await show({ ...mia, ...identified, dateOfBirthUTC: '1986-03-05T00:00:00.000Z' });
  // The status arrives with markup; the text looked for on the screen has no tags.
  await answers(getPatientPortalStatusPayload(), { status: 'Signed up as <b>mia@mail.example</b>' });
  await pressId('Banner Container');
  await pressText('Patient Information');
  expect(screen.getByText(/Signed up as mia@mail.example/)).toBeVisible();
  const rows = textsAfter('Patient Information');
  // The list is cut at the next section's title. The asterisk behind "X (F)" points to the
  // description in the line after it, and the missing MRN keeps its "#" before "None recorded".
  expect(rows.slice(0, rows.indexOf('Contact information'))).toEqual([
    ...['Portal Status: ', 'First Name Used:', 'Mia'],
    ...['Legal First Name:', 'Amelia', 'Legal Last Name:', 'Stone', 'Age and DOB:', '40yo • Mar 05, 1986'],
    ...['Gender:', 'X (F)*', '*Identifies as neither', 'Pronouns:', 'they/them'],
    ...['Patient ID:', '#7', 'MRN:', '#None recorded'],
  ]);
});

test('insurances that still hold stand in the order in which they pay', async () => {
  await show();
  await pressId('Banner Container');
  await pressText('Insurance');
  // Sequence numbers are strings but must sort as numbers: as text, '10' would come before '2'.
  // The cancelled plan shares number '1' with "First" and must not take its place.
  await answers(getPatientInsurancesPayload(), {
    objects: [
      { insurancePlanName: 'Tenth', sequenceNumber: '10' },
      { insurancePlanName: 'Unnumbered' },
      { insurancePlanName: 'Second', sequenceNumber: '2', policyNumber: 'G2' },
      { insurancePlanName: 'Cancelled', sequenceNumber: '1', cancelledDate: '2024-12-31' },
      { insurancePlanName: 'First', sequenceNumber: '1', policyNumber: 'G1', insuranceIdNumber: 'I1' },
    ],
  });
  const none = 'None recorded';
  const rows = (group: string, id: string) => ['Group #:', group, 'Ins #:', id];
  // The leading '4' is the badge: five plans less the cancelled one. Only numbers 1 and 2 earn a
  // "Med" label, and the plan without a number comes last.
  expect(textsAfter('Insurance')).toEqual([
    ...['4', 'First', 'Med Primary', ...rows('G1', 'I1')],
    ...['Second', 'Med Secondary', ...rows('G2', none)],
    ...['Tenth', ...rows(none, none), 'Unnumbered', ...rows(none, none)],
  ]);
});

test('what the service knows nothing of, or writes wrongly, costs its own line or section alone', async () => {
  // The record type does not admit these nulls, hence the cast through unknown below.
  const unknown = { email: null, contactMobilePhone: null, guarantorPhone: null, workPhoneNumber: null };
  await show({ ...mia, ...unknown, contactName: 'Bo' } as unknown as PatientDetailsRecord);
  await answers(getPatientCareTeamPayload(), { careTeamMembers: null });
  await answers(getPatientInsurancesPayload(), { objects: null });
  // A null inside the list, unlike a null list, makes the pharmacy section fail while it is drawn.
  await answers(getPatientPharmaciesPayload(), [null]);
  await pressId('Banner Container');
  // Silences a single error report, the one expected from the pharmacy section; later ones are
  // printed again.
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  for (const title of ['Care Team', 'Pharmacy', 'Insurance']) await pressText(title);
  expect(textsAfter('Care Team')[0]).toBe('None recorded');
  expect(textsAfter('Pharmacy')[1]).toBe('Try Again');
  // Insurance stands below the broken section and is still drawn, with no count beside its title.
  expect(textsAfter('Insurance')).toEqual(['None recorded']);
});

test("the patient's own pharmacy comes first", async () => {
  await show();
  await pressId('Banner Container');
  await pressText('Pharmacy');
  await answers(getPatientPharmaciesPayload(), [
    { pharmacyName: 'Corner', cityName: 'Fairhaven', zipcodeName: '02719' },
    { pharmacyName: 'Harbor', isDefaultPharmacy: true, phoneNumber: '5550000001' },
  ]);
  // The default pharmacy is second in the reply but expected first. The slice skips the text right
  // behind the title, where the badge stands.
  const shown = textsAfter('Pharmacy');
  expect(shown.slice(1, 5)).toEqual(['Harbor', 'Primary', 'Ph:', '(555) 000-0001']);
  expect(shown).toContain('Fairhaven, 02719');
});

test('a section that failed is asked for again alone, and an incomplete record does no harm', async () => {
  await show();
  await pressId('Banner Container');
  await pressText('Care Team');
  await fails(getPatientCareTeamPayload());
  await fails(getPatientOBHistoryPayload());
  expect(alert).not.toHaveBeenCalled();
  // Gpal is drawn above the other sections, so the first button belongs to the failed history and
  // the second to the care team.
  const [, retryCareTeam] = screen.getAllByText('Try Again');
  await act(async () => void fireEvent.press(retryCareTeam!));
  // The button that remains is that of the history, which was not asked for again.
  expect(screen.getAllByText('Try Again')).toHaveLength(1);
  await answers(getPatientCareTeamPayload(), { careTeamMembers: [{ fullName: 'Ana Ruiz' }] });
  // A member without a telephone number still has the "Ph:" heading.
  expect(textsAfter('Care Team').slice(0, 3)).toEqual(['1', 'Ana Ruiz', 'Ph:']);
});

test('a failed list of providers is no missing provider', async () => {
  // The provider's id is a string here and a number in the list below, and the two must still
  // match.
  await show({ ...mia, primaryProviderId: '5' });
  await pressId('Banner Container');
  await pressText('Usual Provider');
  expect(textsAfter('Usual Provider')[0]).toBe('None recorded');

  // Until this request fails the section says "None recorded"; the failure replaces that with a
  // button. It has to be pressed before the second answer, since the refused request is over.
  void load(providers, '');
  await fails(getProvidersPayload());
  await pressText('Try Again');
  await answers(getProvidersPayload(), [
    { userId: 4, fullName: 'Other' },
    { userId: 5, fullName: 'Okafor, Grace', lastName: 'Okafor', role: { value: 'MD' }, schedulingName: 'GO' },
  ]);
  // The name is put together from last name, role and scheduling name; fullName is not used.
  expect(textsAfter('Usual Provider')[0]).toBe('Okafor, MD (GO)');
});

test('a call hides the number unless told otherwise, and is recorded only once it was placed', async () => {
  await show();
  await pressId('Banner Container');
  // Forgets the event of opening the drawer, so that the counts below concern calls alone.
  event.mockClear();
  await pressText('(555) 201-3344');
  // Only the next call fails. It leaves no event, and its message is closed with "OK" before the
  // second try.
  jest.mocked(placeCall).mockRejectedValueOnce(new Error('No telephone'));
  await pressText('H (555) 201-3344');
  expect(taps()).toEqual([]);
  await pressText('OK');

  await pressText('H (555) 201-3344');
  await pressText('Hide my number (*67)');
  await pressId('Action_Close');
  await pressText('(555) 201-3344');
  await pressText('H (555) 201-3344');
  // The first two calls carry the *67 prefix, the failed one included. The third does not: the
  // choice to show the number outlasts closing and reopening the sheet.
  expect(jest.mocked(placeCall).mock.calls).toEqual([['*675552013344'], ['*675552013344'], ['5552013344']]);
  // Three calls were tried, but the failed one is not counted.
  expect(taps()).toEqual(Array(2).fill(EVENT_TYPES.CALL_PATIENT_EVENT));
  expect(getValuesFromCommonDataStore(KEYS.CALL_PULL_OVER_ACTION)).toBe('Disclose my number');
});

test("another patient's banner never offers the number that was tapped before", async () => {
  await show();
  await pressId('Banner Container');
  await pressText('(555) 201-3344');
  // The new patient has the same telephone number and differs only by id, so the change of patient
  // alone must close the sheet.
  act(() => dispatchAction(patientDetailsSlice.set(success([{ ...mia, patientId: 8 }]))));
  expect(screen.queryByText('Contact Patient')).toBeNull();
});

test('numbers can be called only where the practice allows it', async () => {
  setFlags({ ENABLE_PATIENT_CALL: false });
  await show();
  await pressId('Banner Container');
  // The number is still shown, or this press would fail; it just opens nothing.
  await pressText('(555) 201-3344');
  expect(screen.queryByText('Contact Patient')).toBeNull();
});

test('without its flag the banner is a plain header that leads back', async () => {
  setFlags({ PATIENT_BANNER: false });
  await show();
  expect(screen.queryByText('Mia Stone')).toBeNull();
  // There is no drawer to close first, so a single press leaves the page.
  await pressId('Go Back');
  expect(mockLeave).toHaveBeenCalledTimes(1);
});
