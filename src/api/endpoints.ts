/*
 * Turns an endpoint's name into a full URL. A table pairs each name with a context and a path, and
 * getAPIURL joins the root from getEnvironment, the context's current value and that path with
 * slashes. Contexts come from configuration flags with built-in fallbacks, and the demo account
 * changes both the root and the interface context. Root and contexts are therefore held as
 * functions and read at each call, while the paths are fixed when the module loads.
 */
import { APIMETHODS } from '../foundation/api_methods';
import { LD_CONFIGS, readConfigValue } from '../foundation/config_flags';
import { buildSetting } from '../platform/build_config';
import { isPlayStoreTestUserCredentials } from './demo_account';

const { API_CONTEXTS } = LD_CONFIGS.GLOBAL_CONFIGS;

/**
 * Binds a flag to its fallback and returns a reader, so the flag is looked up when a URL is built
 * and not at import. A flag that is unset or empty gives the fallback: without a value for
 * PLATFORM_CONTEXT the result is "mwapi/v2".
 */
const contextReader = (flag: string, fallback: string) => () =>
  String(readConfigValue(flag, true) || fallback);

const getConfiguredInterfaceContext = contextReader(API_CONTEXTS.INTERFACE_CONTEXT, 'mwinterface/v2');

/**
 * The demo account bypasses the flag altogether, so a configured interface context has no effect
 * on it. The other three contexts make no such distinction.
 */
export const getInterfaceContext = () =>
  isPlayStoreTestUserCredentials() ? 'mwinterface_release-cache/v2' : getConfiguredInterfaceContext();
export const getPlatformContext = contextReader(API_CONTEXTS.PLATFORM_CONTEXT, 'mwapi/v2');
export const getSalesforceContext = contextReader(API_CONTEXTS.SALESFORCE_CONTEXT, 'sfinterface');
export const getEventServiceContext = contextReader(API_CONTEXTS.EVENT_SERVICE_CONTEXT, 'eventservice');

/** The root of all URLs. The demo account has a back end of its own, which holds no patient data. */
export const getEnvironment = () =>
  buildSetting(isPlayStoreTestUserCredentials() ? 'DEMO_API_URL' : 'API_URL');

/**
 * Holds the readers themselves, not their results; calling them here would freeze the contexts at
 * the values they had on import.
 */
const contexts = {
  interface: getInterfaceContext,
  platform: getPlatformContext,
  support: getSalesforceContext,
  events: getEventServiceContext,
};

/**
 * The first member must be a key of contexts, so a misspelt context in the table below fails to
 * compile.
 */
type Endpoint = readonly [context: keyof typeof contexts, path: string];

/**
 * The result already contains a "?", so anything appended to such a URL has to start with "&".
 */
const recentEncounters = (type: 'encounter' | 'patient') =>
  `${APIMETHODS.RECENT_ENCOUNTERS}?includeRecentPatient=true&excludeEncounterRelations=true&type=${type}&userId=-1&action=recent`;

/**
 * The satisfies clause checks each pair against Endpoint, while as const keeps the exact keys from
 * which ApiUrlKey is derived. Paths have no leading slash, because getAPIURL adds it; the empty
 * path of GET_EVENTAPI_URL thus gives a URL that ends in "/". The fallback of the support context
 * has no version, unlike those of interface and platform, and three of the support paths begin
 * with v1/ themselves.
 */
const ENDPOINTS = {
  GET_PRACTICES: ['interface', APIMETHODS.PRACTICES],
  GET_VERSION_CHECK: ['interface', APIMETHODS.VERSION_CHECK],
  GET_VERSION_CHECK_IMPERSONATION: ['interface', `${APIMETHODS.VERSION_CHECK}?isPracticeImpersonate=true`],
  GET_MESSAGES: ['interface', APIMETHODS.MESSAGES],
  GET_TOKEN: ['interface', APIMETHODS.MWTOKEN],
  GET_OKTA_TOKENS: ['interface', APIMETHODS.OKTA_TOKENS],
  GET_REFRESH_TOKEN: ['interface', APIMETHODS.REFRESH_TOKEN],
  GET_APPOINTMENTS_URL: ['interface', APIMETHODS.APPOINTMENTS],
  GET_EVENTAPI_URL: ['events', ''],
  GET_RECENT_SUGGESTIONS: [
    'platform',
    `${APIMETHODS.RECENT_SUGGESTIONS}?eventAction=recent_searched_term&eventCategory=rf_recent_searched_term&pageSize=3&rfVersion=v2&startIndex=0`,
  ],
  GET_RECENT_ENCOUNTERS: ['interface', recentEncounters('encounter')],
  GET_RECENT_ENCOUNTERS_BY_PATIENT_TYPE: ['interface', recentEncounters('patient')],
  GET_CHART_OPTIONS: [
    'platform',
    `${APIMETHODS.CHART_OPTIONS}/ANDROID_PATIENT_TAB_BAR/subsections?vendor=CORVIA`,
  ],
  PRACTITIONER: ['interface', APIMETHODS.PRACTITIONERS],
  PRESCRIPTIONS: ['interface', APIMETHODS.PRESCRIPTIONS],
  USER_PERMISSION: ['interface', APIMETHODS.USER_PERMISSIONS],
  PATIENTS: ['interface', APIMETHODS.PATIENTS],
  ALLERGIES: ['interface', APIMETHODS.ALLERGIES],
  PROBLEMS: ['interface', APIMETHODS.PROBLEMS],
  VACCINES: ['interface', APIMETHODS.VACCINES],
  MEDICATIONS: ['interface', APIMETHODS.MEDICATIONS],
  DRUG_WARNINGS: ['interface', APIMETHODS.DRUG_WARNINGS],
  DRUG_LOAD_WARNINGS: ['interface', APIMETHODS.DRUG_LOAD_WARNINGS],
  DOSAGE_WARNINGS: ['interface', APIMETHODS.DOSAGE_WARNINGS],
  LAB_LOCATIONS: ['interface', APIMETHODS.LAB_LOCATIONS],
  IMAGING: ['interface', APIMETHODS.IMAGING],
  OBHISTORY: ['interface', APIMETHODS.OBHISTORY],
  PHARMACIES: ['interface', APIMETHODS.PHARMACIES],
  PATIENT_PORTAL: ['interface', APIMETHODS.PATIENT_PORTAL],
  CARE_TEAM: ['interface', APIMETHODS.CARE_TEAM],
  DEPARTMENTS: ['interface', APIMETHODS.DEPARTMENTS],
  INBOX_CATEGORY: ['interface', APIMETHODS.INBOX_CATEGORY],
  USER_CONFIG: ['platform', APIMETHODS.USER_CONFIG],
  PATIENT_CASE_DETAIL: ['interface', APIMETHODS.PATIENT_CASE_DETAIL],
  DOCUMENTS_HISTORY: ['interface', APIMETHODS.DOCUMENTS_HISTORY],
  PATIENT_CASES: ['interface', APIMETHODS.PATIENT_CASES],
  ENCOUNTERS: ['interface', APIMETHODS.RECENT_ENCOUNTERS],
  LABS_AND_IMAGING_DETAIL: ['interface', APIMETHODS.LABS_AND_IMAGING_DETAIL],
  JOTTER_IMAGE_DETAIL: ['interface', APIMETHODS.JOTTER_IMAGE_DETAIL],
  ENCOUNTER_DOCUMENTS: ['interface', APIMETHODS.ENCOUNTER_DOCUMENTS],
  DOCUMENTS: ['interface', APIMETHODS.DOCUMENTS],
  SALESFORCE_ACCOUNT: ['support', `v1/${APIMETHODS.ACCOUNT}`],
  USERS: ['platform', APIMETHODS.USERS],
  PATIENT_PRIVACY_API: ['interface', APIMETHODS.PATIENT_PRIVACY_API],
  SALESFORCE_CASES: ['support', `v1/${APIMETHODS.CASE}`],
  SALESFORCE_CASE_COMMENTS: ['support', `v1/${APIMETHODS.CASE_COMMENT}`],
  SALESFORCE_CASE_STATUS: ['support', APIMETHODS.CASE],
  CHART_LAB_RESULTS: ['interface', APIMETHODS.RESULTS],
  CHART_LAB_RESULTS_ATTACHMENTS: ['interface', APIMETHODS.LAB_RESULTS],
  CHART_IMAGING_RESULTS_ATTACHMENTS: ['interface', APIMETHODS.IMAGING_RESULTS],
  CHART_IMAGING_RESULTS: ['interface', APIMETHODS.RESULTS],
  ORDER_META_DATA: ['interface', APIMETHODS.ORDER_META_DATA],
  USER: ['platform', APIMETHODS.USER],
  MEDICATION_HISTORY_EVENTS: ['interface', APIMETHODS.MEDICATION_HISTORY_EVENTS],
  CHART_TABULAR_VIEW: ['interface', APIMETHODS.FLOW_SHEET],
  CHART_VITALS: ['interface', APIMETHODS.VITALS],
  VISITS: ['interface', APIMETHODS.RECENT_ENCOUNTERS],
  CACHED_DUMMY_USER_LOGIN: ['interface', APIMETHODS.LOGIN],
  PATIENT_DOCUMENTS: ['interface', APIMETHODS.PATIENT_DOCUMENTS],
  PATIENT_DOCUMENT_DETAIL: ['interface', APIMETHODS.PATIENT_DOCUMENT_DETAIL],
} as const satisfies Record<string, Endpoint>;

/**
 * Follows the table, so a new entry there is at once a valid argument of getAPIURL.
 */
export type ApiUrlKey = keyof typeof ENDPOINTS;

/** The endpoints' names; several lead to one URL, and stay distinct because their uses differ. */
export const APIURL_KEYS = Object.fromEntries(Object.keys(ENDPOINTS).map((key) => [key, key])) as {
  /**
   * The cast is needed because Object.fromEntries types its keys as plain strings and loses which
   * names exist.
   */
  readonly [Key in ApiUrlKey]: Key;
};

/** Nothing is kept: the root and the contexts may change between two calls, with the flags or the account. */
export const getAPIURL = (key: ApiUrlKey) => {
  // Undefined is admitted although ApiUrlKey rules it out, since a key that was cast or came from
  // untyped code can still miss the table.
  const endpoint: Endpoint | undefined = ENDPOINTS[key];
  // Without this check the destructuring below would fail with a TypeError that does not say which
  // key was asked for.
  if (!endpoint) throw new Error(`No endpoint is named ${key}`);
  const [context, path] = endpoint;
  // With no flag set and an ordinary account, GET_APPOINTMENTS_URL becomes the API_URL setting,
  // "/mwinterface/v2/" and the appointments path. The root must not end in a slash, or the URL
  // would have two in a row.
  return `${getEnvironment()}/${contexts[context]()}/${path}`;
};
