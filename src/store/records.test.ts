/*
 * Runs one scenario over many request-backed sections, in a store built from the whole registry,
 * so the wiring of keys, action types and workflows is tested along with the sections. A request
 * is answered, a second one is refused, and a reset then empties the section; this repeats for
 * each action that must reset it. The transport is mocked, and the test settles each request
 * itself through `answer` and `refuse`.
 */
import * as types from './core/action_types';
import { lumorareducer, lumoraRootSaga } from './registry';
import { storeOf } from './testing/store';
import { answer, holdRequests, refuse, requestTo, success } from './testing/transport';

// Jest hoists this call above the imports, so the registry already loads with the mocked
// `apiManager`.
jest.mock('../api/transport', () => ({ apiManager: jest.fn() }));

const { LOGOUT, PARTIAL_LOGOUT } = types;
/**
 * Ties the first column to the registry: a key that is renamed there no longer compiles here.
 */
type Key = keyof typeof lumorareducer;

/**
 * The numeric `statusCode` matters: `asStoredFailure` returns such an object as it is, but turns
 * one without it into status 0 and "Network Error".
 */
const DOWN = { statusCode: 500, message: 'Down', data: {}, requestId: '' };

beforeEach(holdRequests);

// Each row gives the state key, the action type that asks, the member of that action which carries
// the request, the resets beyond the two logouts, and the value a reset leaves. `toEqual` tells
// `{}` from `[]`, so the last column must match the section's own empty value.
it.each<[Key, string, string, string[], unknown]>([
  ['departments', types.GET_DEPARTMENTS, 'payload', [types.RESET_DEPARTMENTS], {}],
  ['providers', types.GET_PROVIDERS, 'payload', [types.RESET_PROVIDERS], {}],
  ['appointments', types.GET_APPOINTMENTS_LIST, 'appointmentsPayload', [], {}],
  ['interfacetoken', types.FETCH_INTERFACE_TOKEN, 'tokenPayload', [types.RESET_INTERFACE_TOKEN], []],
  [
    'practitionerConfigurations',
    types.GET_PRACTITIONERS,
    'practitionerPayload',
    [types.RESET_PRACTITIONERS],
    {},
  ],
  [
    'userPermissions',
    types.GET_USER_PERMISSIONS,
    'userPermissionsPayload',
    [types.RESET_USER_PERMISSIONS],
    {},
  ],
  ['adminConfigurations', types.GET_PRELOGIN_CONFIG, 'adminConfigPayload', [types.RESET_PRELOGIN_CONFIG], {}],
  [
    'postLoginAdminConfigurations',
    types.GET_POSTLOGIN_CONFIG,
    'postLoginPayloads',
    [types.RESET_POSTLOGIN_CONFIG],
    {},
  ],
  ['featureConfigurations', types.GET_FEATURE_CONFIG, 'payload', [], {}],
  ['userDetails', types.SET_DELETE_USER, 'payload', [types.RESET_DELETE_USER], {}],
  ['usersAndRolesState', types.GET_USERS_AND_ROLES, 'payload', [], {}],
  ['recentSuggestions', types.GET_RECENT_SUGGESTIONS, 'payload', [], []],
  ['recentEncounters', types.GET_RECENT_ENCOUNTERS, 'payload', [], []],
  ['recentEncountersByPatientType', types.GET_RECENT_PATIENT_ENCOUNTERS, 'payload', [], []],
  ['inboxCount', types.GET_INBOX, 'inboxPayload', [], []],
  ['inboxCountDetails', types.GET_INBOX_COUNT, 'payload', [], {}],
  [
    'adminPhoneMessagesDetails',
    types.GET_ADMIN_PHONE_MESSAGES_DETAILS,
    'payload',
    [types.RESET_ADMIN_PHONE_MESSAGES_DETAILS],
    {},
  ],
  ['PatientCaseDetails', types.GET_PATIENT_CASE_DETAILS, 'payload', [types.RESET_PATIENT_CASE_DETAILS], {}],
  [
    'AssociatedPatientCases',
    types.GET_ASSOCIATED_PATIENT_CASE_DETAILS,
    'payload',
    [types.RESET_ASSOCIATED_PATIENT_CASE_DETAILS],
    {},
  ],
  ['prescription', types.GET_PRESCRIPTION_DATA, 'payload', [], {}],
  [
    'clinicalDocumentDetails',
    types.GET_CLINICAL_DOCUMENTS_DETAILS,
    'payload',
    [types.RESET_CLINICAL_DOCUMENTS_DETAILS],
    {},
  ],
  ['OrderMetaDataDetails', types.GET_ORDER_META_DATA, 'payload', [], {}],
  ['patientDetails', types.GET_PATIENT, 'payload', [types.RESET_PATIENT], {}],
  ['patientInsurances', types.GET_PATIENT_INSURANCES, 'payload', [types.RESET_PATIENT_INSURANCES], {}],
  [
    'patientPortalStatus',
    types.GET_PATIENT_PORTAL_STATUS,
    'payload',
    [types.RESET_PATIENT_PORTAL_STATUS],
    {},
  ],
  ['patientOBHistory', types.GET_PATIENT_OBHISTORY, 'payload', [types.RESET_PATIENT_OBHISTORY], {}],
  [
    'fullEncounterSummaryDetails',
    types.FETCH_FULL_ENCOUNTER_SUMMARY,
    'payload',
    [types.RESET_FULL_ENCOUNTER_SUMMARY],
    {},
  ],
  [
    'jotterImagesFullEncounterSummaryDetails',
    types.GET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
    'payload',
    [types.RESET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY],
    {},
  ],
  [
    'encounterDocumentsDetails',
    types.GET_ENCOUNTER_DOCUMENTS,
    'payload',
    [types.RESET_ENCOUNTER_DOCUMENTS],
    {},
  ],
  ['AuditHistory', types.GET_AUDIT_HISTORY, 'payload', [types.RESET_AUDIT_HISTORY], {}],
  [
    'salesforceAccountDetails',
    types.GET_SALESFORCE_ACCOUNT_DETAILS,
    'payload',
    [types.RESET_SALESFORCE_ACCOUNT_DETAILS],
    {},
  ],
  ['users', types.SET_USERS, 'payload', [types.RESET_USERS], {}],
  ['salesforceCase', types.GET_SALESFORCE_CASE, 'payload', [types.RESET_SALESFORCE_CASE], {}],
  [
    'salesforceCaseDetails',
    types.GET_SALESFORCE_CASE_DETAILS,
    'payload',
    [types.RESET_SALESFORCE_CASE_DETAILS],
    {},
  ],
  [
    'salesforceCaseCommentsDetails',
    types.GET_SALESFORCE_CASE_COMMENTS,
    'payload',
    [types.RESET_SALESFORCE_CASE_COMMENTS],
    {},
  ],
  [
    'salesforceCaseStatus',
    types.SET_SALESFORCE_CASE_STATUS,
    'payload',
    [types.RESET_SALESFORCE_CASE_STATUS],
    {},
  ],
  [
    'patientPrivacyAccess',
    types.SET_PATIENT_PRIVACY_ACCESS,
    'patientPrivacyAccessPayload',
    [types.RESET_PATIENT_PRIVACY_ACCESS],
    {},
  ],
])('%s keeps a reply, then a failure, until it is reset', async (key, type, member, resets, emptied) => {
  const store = storeOf(lumorareducer, lumoraRootSaga);
  // The name of the data member differs between sections, so it is taken as the first key that is
  // not a flag: of `isLoading`, `data` and `isError` it finds `data`.
  const [field = ''] = Object.keys(store.getState()[key]).filter((name) => !/^is[A-Z]/.test(name));
  const ask = () => store.dispatch({ type, [member]: requestTo('it') });
  // All rounds share one store, so each starts from what the previous reset left. The departments
  // row runs three rounds, with `LOGOUT`, `PARTIAL_LOGOUT` and `RESET_DEPARTMENTS`; a row with an
  // empty list still runs two.
  for (const reset of [LOGOUT, PARTIAL_LOGOUT, ...resets]) {
    ask();
    await answer('it', success(['one']));
    expect(store.getState()[key]).toEqual({ isLoading: false, [field]: success(['one']), isError: false });
    // Asks again while the reply is still stored: the failure has to take its place entirely and
    // raise `isError`.
    ask();
    await refuse('it', DOWN);
    expect(store.getState()[key]).toEqual({ isLoading: false, [field]: DOWN, isError: true });
    // Nothing is awaited after this dispatch, since a reset sends no request: its worker puts the
    // emptying action before the dispatch returns. A reset that became asynchronous would fail
    // here.
    store.dispatch({ type: reset });
    expect(store.getState()[key]).toEqual({ isLoading: false, [field]: emptied, isError: false });
  }
});
