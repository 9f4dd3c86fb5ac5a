/*
 * Checks what the builders return for a given session: headers, location, query text, method and
 * body, and how the demo account is recognised. Nothing is sent. A test writes values into the
 * common data store or the build settings, calls a builder and compares the object it gets. Both
 * places are shared by the tests and are set back before each one. The order matters, since a
 * request takes its headers from the store while it is being built.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  CommonDataStoreData,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import * as chart from './builders/chart';
import * as documents from './builders/documents';
import * as inbox from './builders/inbox';
import * as patient from './builders/patient';
import * as schedule from './builders/schedule';
import * as session from './builders/session';
import { isPlayStoreTestUser, isValidTestUsernameAndPassword } from './demo_account';
import { getApiObject } from './request';

// The sweep over the keys has to come before the two defaults, or it would wipe them. With the
// patient's location null, `getValidLocationId` falls back to the department, 101.
beforeEach(() => {
  globalThis.__BUILD_SETTINGS__ = {};
  CommonDataStoreData.forEach((key) => setValuesInCommonDataStore(key, null));
  setValuesInCommonDataStore(KEYS.MLOVID, '101');
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
});

afterAll(() => {
  delete globalThis.__BUILD_SETTINGS__;
});

/**
 * Leaves a URL without this prefix as it is, so a wrong base shows up in the comparison.
 */
const path = ({ url }: { url: string }) => url.replace('/mwinterface/v2/', '');

describe('headers', () => {
  test('are those of the session at the time of building', () => {
    setValuesInCommonDataStore(KEYS.DEVICE_ID, 'd1');
    setValuesInCommonDataStore(KEYS.DEVICE_OS, 'Android 15');
    // The ™ lies outside the printable ASCII range that `withoutUnset` keeps, and becomes a single
    // question mark.
    setValuesInCommonDataStore(KEYS.DEVICE_NAME, 'Maker™ One');
    setValuesInCommonDataStore(KEYS.MWTOKEN, 'old');
    const first = patient.patientPayload();
    setValuesInCommonDataStore(KEYS.MWTOKEN, 'new');
    // `toEqual` covers the whole set, so headers whose store value is null, such as the session
    // id, must be missing. The object was built before the token changed and keeps the old one.
    expect(first.headers).toEqual({
      platform: 'lumora_android',
      'X-DV-Device-Info': 'd1,Android 15,Maker? One',
      mwToken: 'old',
      locationId: '101',
    });
    expect(patient.patientPayload().headers.mwToken).toBe('new');
  });

  test('the request overrides the common ones, and the demo account both', () => {
    setValuesInCommonDataStore(KEYS.TENANT_CODE, 'practice');
    // The null is filtered out before the headers are merged. It adds no header, and it could not
    // remove a common one of the same name either.
    const headers = { platform: 'own', unset: null };
    const built = getApiObject({ method: 'GET', url: '', headers }).headers;
    expect(built.platform).toBe('own');
    expect(built).not.toHaveProperty('unset');
    expect(session.tokenRequestPayload('a', 'b')).toMatchObject({
      headers: { accountId: 'practice' },
      data: { token_type: 'Bearer', access_token: 'a', id_token: 'b' },
    });
    setValuesInCommonDataStore(KEYS.IS_PLAY_STORE_APP_USER, true);
    // The demo headers are spread last, so their account id replaces the practice's, which the
    // same call gave before the flag was set.
    expect(session.tokenRequestPayload('a', 'b').headers.accountId).toBe('dqavp_sansae_pldyf_txeeie');
    expect(session.eventPayload({}).headers['Content-Type']).toBe('application/json');
  });
});

test("each request names the location that the service expects: the patient's, the department's or the document's", () => {
  // The three sources hold different numbers, so a builder that reads the wrong one fails: 202 for
  // the patient, 303 for the document, and 101 for the department from `beforeEach`.
  setValuesInCommonDataStore(KEYS.PATIENT_LOCATION_ID, '202');
  setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, {
    personId: 9,
    personLocationId: 303,
    documentClass: 'ORDER',
  });
  // No group below expects 404, so a builder that took the filter's location instead of the
  // session's would fail.
  const filter = { locationId: '404', userNames: '' };
  const locations = {
    '202': [
      chart.getPatientAllergiesPayload(),
      chart.getPatientActiveMedicationsPayload(),
      documents.getPatientCaseDetailsPayload(),
      documents.getPatientDocumentActionHistoryPayload(1),
      inbox.getPatientCasesPayload(1, filter),
      inbox.getInboxListPayload(1, filter, 'FOLLOWUP'),
    ],
    '101': [
      chart.getPatientDeniedMedicationsPayload(),
      chart.getPatientVisitsPayload('VISIT'),
      chart.getChartVitalsPayload(),
      documents.getPatientDocumentsPayload(),
      documents.getDocumentsInterpretationsPayload(1),
      inbox.getOrdersRxAuthPayload(1, filter),
      inbox.getAdminPhoneMessagesPayload(1, filter),
      patient.userPermissionPayload(7, ''),
    ],
    '303': [
      documents.getLabsAndImagingDetailsPayload(1),
      inbox.getLabsAndImagingGroupingDetailsPayload(),
      chart.getChartTabularViewPayload(1, 2),
    ],
  };
  for (const [location, requests] of Object.entries(locations)) {
    // The delimiters on both sides keep 2021 from passing for 202, and a longer name ending in
    // `locationId` from passing for this one.
    for (const { url } of requests) expect(url).toMatch(new RegExp(`[?&]locationId=${location}(&|$)`));
  }
});

test('the table of visit types holds an encoded text, which is sent encoded once', () => {
  // Encoding the text again would turn `%2C` into `%252C`.
  const { url } = chart.getPatientVisitsPayload('VISIT%2CPATIENTCASE%2CORDERSONLY');
  expect(url).toContain('visitTypes=VISIT%2CPATIENTCASE%2CORDERSONLY&');
});

test('the appointments of a day are asked for in the time zone of the department', () => {
  const start = 'Appointments?includeOpenAppointment=false&isDadezaR=true&content-type=application%2Fjson';
  setValuesInCommonDataStore(KEYS.TIMEZONE, 'America/New_York');
  // Without a day there is no range, even though the time zone is set.
  expect(path(schedule.appointmentsRequestPayload(false))).toBe(start);
  // New York is five hours behind UTC in January, so the day runs from 05:00 to 04:59 on the next
  // date, which is 23:59 local time. The empty user id adds no parameter.
  expect(
    path(schedule.appointmentsRequestPayload(false, '2025-01-15', { locationId: '1,2', userId: '' })),
  ).toBe(`${start}&fromDate=2025-01-15T05:00:00.000Z&toDate=2025-01-16T04:59:00.000Z&locationId=1,2`);
});

test('the user configuration is read without a body and saved with one', () => {
  const body = { OP: { EulaStatus: { isAccepted: true } } };
  expect(session.getUserConfigPayload()).toMatchObject({ method: 'GET', data: undefined });
  expect(session.getUserConfigPayload('POST', body)).toMatchObject({ method: 'POST', data: body });
});

test('support builds check their version under impersonation', () => {
  expect(path(session.getVersionCheckPayload())).toBe('public/versionCheck');
  globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT: 'INTEGRATION', IS_SUPPORT_LOGIN: 'TRUE' };
  expect(path(session.getVersionCheckPayload())).toBe('public/versionCheck?isPracticeImpersonate=true');
});

describe('demo account', () => {
  test('a build without one recognises nobody', () => {
    expect(isPlayStoreTestUser('')).toBe(false);
    // Blank input must not count as equal to settings that are missing.
    expect(isValidTestUsernameAndPassword('', ' ')).toBe(false);
    expect(session.getCachedDummyUserPayload().data).toBeUndefined();
  });

  test('is known by its name or id, and signs in with its id and password', () => {
    const account = {
      DUMMY_TEST_USER_NAME: 'demo',
      DUMMY_TEST_USER_ID: 'demo1',
      DUMMY_TEST_USER_PASSWORD: 'Pw',
    };
    globalThis.__BUILD_SETTINGS__ = account;
    // Letter case does not matter here, and null is simply nobody.
    expect(['Demo', 'DEMO1', 'other', null].map(isPlayStoreTestUser)).toEqual([true, true, false, false]);
    // Spaces around both values are ignored. The next two lines show that the name cannot stand in
    // for the id, and that the password's letter case counts.
    expect(isValidTestUsernameAndPassword(' demo1 ', ' Pw')).toBe(true);
    expect(isValidTestUsernameAndPassword('demo', 'Pw')).toBe(false);
    expect(isValidTestUsernameAndPassword('demo1', 'pw')).toBe(false);
    // The account settings alone give no login body; `getCachedDummyUserData` also needs the
    // session to count as the demo account's.
    setValuesInCommonDataStore(KEYS.IS_PLAY_STORE_APP_USER, true);
    expect(session.getCachedDummyUserPayload().data).toEqual({ username: 'demo1', password: 'Pw' });
  });
});
