/*
 * Checks the URL builders against literal URLs in three settings: configured build roots with
 * default contexts, contexts moved by flags, and the demo account. Endpoint tests look up their
 * URL while running, after the setup hook has filled the build settings and emptied the common
 * data store. The large table calls its builders while the tests are still being collected, so its
 * URLs have no host. Comparison is by exact text, which makes parameter order and encoding part of
 * what is checked.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  CommonDataStoreData,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import { APIURL_KEYS, getAPIURL } from './endpoints';
import * as urls from './urls';

const interfaceRoot = 'https://api.test/mwinterface/v2';

beforeEach(() => {
  // The two roots differ so that an expected URL shows which of them was picked.
  globalThis.__BUILD_SETTINGS__ = { API_URL: 'https://api.test', DEMO_API_URL: 'https://demo.test' };
  // The store is shared by the whole module, so flags or a demo sign-in set by one test would
  // otherwise move the URLs of the next.
  CommonDataStoreData.forEach((key) => setValuesInCommonDataStore(key, null));
});

afterAll(() => {
  delete globalThis.__BUILD_SETTINGS__;
});

describe('endpoints', () => {
  test.each([
    ['GET_VERSION_CHECK', `${interfaceRoot}/public/versionCheck`],
    ['GET_EVENTAPI_URL', 'https://api.test/eventservice/'],
    ['USER', 'https://api.test/mwapi/v2/users/me'],
    ['SALESFORCE_CASES', 'https://api.test/sfinterface/v1/Case'],
    [
      'GET_CHART_OPTIONS',
      'https://api.test/mwapi/v2/sections/ANDROID_PATIENT_TAB_BAR/subsections?vendor=CORVIA',
    ],
  ] as const)('%s', (key, expected) => expect(getAPIURL(key)).toBe(expected));

  test('a key without an endpoint is an error', () => {
    // Adding or removing an endpoint key means changing this count too.
    expect(Object.keys(APIURL_KEYS)).toHaveLength(60);
    // The cast gets an unknown key past the compiler, so that the run-time check is reached.
    expect(() => getAPIURL('NOWHERE' as 'USER')).toThrow('NOWHERE');
  });

  // The practice flag "practice" shows up in neither URL. The empty platform flag counts as not
  // set, so USERS stays under mwapi/v2 instead of losing its context.
  test('the global flags move a context; an empty flag and the practice flags do not', () => {
    setValuesInCommonDataStore(KEYS.LD_CONFIGS, { INTERFACE_CONTEXT: 'practice' });
    setValuesInCommonDataStore(KEYS.LD_CONFIGS_GLOBAL, {
      INTERFACE_CONTEXT: 'moved/v3',
      PLATFORM_CONTEXT: '',
    });
    expect(getAPIURL('ALLERGIES')).toBe('https://api.test/moved/v3/Allergies');
    expect(getAPIURL('USERS')).toBe('https://api.test/mwapi/v2/users');
  });

  // The demo account ignores the "moved" interface flag but still follows the platform flag "p".
  // The internal-user mark stays stored throughout, yet the same builder turns from true to false
  // once the demo mark is set.
  test('the demo account has its own root and interface context', () => {
    setValuesInCommonDataStore(KEYS.LD_CONFIGS_GLOBAL, { INTERFACE_CONTEXT: 'moved', PLATFORM_CONTEXT: 'p' });
    setValuesInCommonDataStore(KEYS.IS_INTERNAL_USER, true);
    expect(urls.getPractitionerUrl('ann')).toContain('isInternalUser=true');
    setValuesInCommonDataStore(KEYS.IS_PLAY_STORE_APP_USER, true);
    expect(getAPIURL('USERS')).toBe('https://demo.test/p/users');
    expect(urls.getPractitionerUrl('ann')).toBe(
      'https://demo.test/mwinterface_release-cache/v2/Practitioners/ann?type=userName&isInternalUser=false',
    );
  });
});

/**
 * Kept apart from the next constant because the user names stand between the two in the inbox URL.
 */
const page = 'sortOrder=DESC&pageSize=30&pageNumber=2';
const inbox = 'isDadezaR=true&getConsolidated=true&allowUserFilter=true';

// The builders run as arguments of test.each, before any beforeEach hook. Rows worth noting are
// those with 0, an empty text or null: page 0 drops pageId, while an empty value in a caller's
// pair is still sent as "documentClassGroup=".
test.each<[url: string, expected: string]>([
  [urls.getPracticesUrl('ann', ''), 'public/userPractices?userName=ann'],
  [urls.getPracticesUrl('ann', 'PROD'), 'public/userPractices?userName=ann&environment=PROD'],
  [
    urls.getPatientSearchUrl("ab & c'd", 'searchTerm'),
    "Patients/?searchTerm=ab%20%26%20c'd&excludeEncounterRelations=true&showBlockedPatients=true",
  ],
  [
    urls.getPatientSearchUrl('01/02/1990 \ud83d', 'dob'),
    'Patients/?dob=01%2F02%2F1990%20%EF%BF%BD&excludeEncounterRelations=true&showBlockedPatients=true',
  ],
  [urls.getPhotoUrl(7, 8), 'Patients/7/getPhoto?isThumbnail=true&isDadezaR=true&patientPhotoId=8'],
  [urls.getPatientUrl('../x?y'), 'Patients/..%2Fx%3Fy?showBlockedPatients=true'],
  [urls.getUserPermissionUrl(7, 8), 'UserPermissions?locationId=8&personId=7'],
  [urls.getProblemsUrl(7, 8), 'Problems?returnTokens=true&personIds=7&locationId=8'],
  [
    urls.getPregnancyProblemsUrl(7, 8),
    'Problems?returnTokens=true&personId=7&locationId=8&showPregnancyProblemsOnly=true',
  ],
  [
    urls.getDeniedMedicationsUrl(7, 8),
    'PatientMedications?isDetailed=true&showPending=true&medicationType=DENIED&personId=7&locationId=8',
  ],
  [
    urls.getMedicationHistoryEventsUrl(7, 8, 'med', 'name'),
    'MedicationHistoryEvents?personId=7&locationId=8&fdbMedicationNameId=name&fdbMedicationId=med',
  ],
  [
    urls.getVisitsUrl(7, 8, 'VISIT,PATIENTCASE'),
    'Encounters?mrn=7&visitTypes=VISIT%2CPATIENTCASE&userId=-1&filterBy=PRACTICE&personId=7&locationId=8',
  ],
  [
    urls.getChartVitalsUrl('from', 'to', 7, 8),
    'Vitals?userId=-1&excludeDuplicateAttribute=true&isFromGrowthChart=false&useDadezarOrder=true&personId=7&locationId=8',
  ],
  [
    urls.getChartImagingHistoricalResultsUrl(7, 8, 9),
    'Results?personId=7&locationId=8&resultType=IMAGINGRESULT&clinicalOrderTypeId=9',
  ],
  [urls.getChartLabResultAttachmentUrl(7, 9, 8, 0), 'LabResults?personId=7&locationId=8&orderId=9'],
  [urls.getChartLabResultAttachmentUrl(7, 9, 8, 3), 'LabResults?personId=7&locationId=8&orderId=9&pageId=3'],
  [urls.getPatientDocumentSubClassUrl(7, 8, []), 'PatientDocuments/search?personId=7&locationId=8'],
  [
    urls.getPatientDocumentSubClassUrl(7, 8, [
      { key: 'documentclass', value: 'LABRESULT' },
      { key: 'documentClassGroup', value: '' },
    ]),
    'PatientDocuments/search?personId=7&locationId=8&documentclass=LABRESULT&documentClassGroup=',
  ],
  [
    urls.getGroupedOrdersRxsAuthsDetailsUrl(7, 'ORDER', 'REVIEW', '', 5, 'ann', 8, 'LAB', null),
    'Documents?documentClass=ORDER&status=REVIEW&personId=7&chartId=5&assignedTo=ann&getConsolidated=true&locationId=8&documentSubClass=LAB',
  ],
  [
    urls.getJotterImageAsPngUrl('png', 'fileStream', 'a b'),
    'Documents/-1?contentType=png&type=fileStream&pageName=a%20b',
  ],
  [
    urls.getPatientLabsAndImagingUrl(8, 'u1,u2', '0', 2),
    `Messages?userId=0&${page}&userName=u1%2Cu2&${inbox}&messageType=RESULTS&locationId=8`,
  ],
])('%s', (url, expected) => {
  // The table is built before any setting is made.
  expect(url).toBe(`/mwinterface/v2/${expected}`);
});

// The case list lives under sfinterface/v1/Case, so this URL cannot be made by adding an id to
// that endpoint.
test('one support case is found without the version of the case list', () => {
  expect(urls.getUpdateSalesforceCaseStatusUrl('5')).toBe('https://api.test/sfinterface/Case/5');
});
