/*
 * Passes failures and notes about calls to the crash reporter. A failure is first reduced to an
 * Error and recorded, then followed by a breadcrumb; a caller can also leave a breadcrumb alone,
 * without an error. The session facts come from the common data store at the moment of writing, so
 * callers hand over just the screen and the call. The table of names lets them tell apart uses of
 * the same back-end method.
 */
import { crashReporter } from '../platform/crash_reporter';
import { APIMETHODS } from './api_methods';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from './session_store';

/** Names for calls that share a back-end method, or need more words than it has. */
export const CRASHLYTICS_EVENT_TYPES = {
  LABS_AND_IMAGING_DETAIL: `${APIMETHODS.DOCUMENTS} - Labs and Imaging Details`,
  LABS_AND_IMAGING_GROUPING_DETAIL: `${APIMETHODS.LABS_AND_IMAGING_DETAIL} - Labs and Imaging grouping Details`,
  LABS_AND_IMAGING_LIST: `${APIMETHODS.MESSAGES} - Labs and Imaging List`,
  ORDERS_RX_AUTH_LIST: `${APIMETHODS.MESSAGES} - Orders Rx Auth List`,
  ORDERS_RX_AUTH_DETAIL: `${APIMETHODS.DOCUMENTS} - Orders Rx Auth Details`,
  ORDERS_RX_AUTH_GROUPING_DETAIL: `${APIMETHODS.ORDERS_RX_AUTH} - Orders Rx Auth grouping Details`,
  ADMIN_PHONE_MESSAGES_LIST: `${APIMETHODS.MESSAGES} - Admin Phone Messages List`,
  INTERPRETATIONS: `${APIMETHODS.DOCUMENTS} - DocumentFindings - interpretations`,
  JOTTER_IMAGE_DETAIL: 'Documents',
  ENCOUNTER_DOCUMENTS: 'EncounterDocuments',
  DOCUMENTS: 'Documents',
  DOCUMENTS_HISTORY: 'DocumentActionHistory',
  PRESCRIPTION: 'Prescription',
  ATTACHMENTS: `${APIMETHODS.DOCUMENTS} - Attachments`,
  ACTIVE_RESULTS: `${APIMETHODS.RESULTS} - Active`,
  HISTORICAL_RESULTS: `${APIMETHODS.RESULTS} - Historical`,
  DOCUMENT_ATTACHMENTS: APIMETHODS.LAB_RESULTS,
  DOCUMENT_ATTACHMENTS_ADMIN_PHONE_MESSAGES: APIMETHODS.ADMIN_PHONE_MESSAGES,
  DOCUMENT_ATTACHMENTS_ORDERS_RX_AUTH: APIMETHODS.ORDERS_RX_AUTH,
  DOCUMENT_ATTACHMENTS_FULL_ENCOUNTER_SUMMARY: APIMETHODS.DOCUMENT_ATTACHMENTS_FULL_ENCOUNTER_SUMMARY,
  TABULAR_VIEW: APIMETHODS.FLOW_SHEET,
  VITALS_LIST: `${APIMETHODS.VITALS} - List`,
  NEED_FOLLOW_UP_LIST: `${APIMETHODS.MESSAGES} - NeedFollowUp List`,
  PATIENT_DOCUMENTS_LIST: `${APIMETHODS.DOCUMENTS} - List`,
  PATIENT_DOCUMENTS_SEARCH: `${APIMETHODS.DOCUMENTS} - Search`,
  PATIENT_DOCUMENTS_SUBCLASS: `${APIMETHODS.DOCUMENTS} - Documents subclass`,
  PATIENT_DOCUMENTS_SUBCLASS_L3: `${APIMETHODS.DOCUMENTS} - Documents subclass L3`,
  LETTER_ATTACHMENT_DETAILS: `${APIMETHODS.DOCUMENTS} - Letter attachments`,
} as const;

/** Leaves a breadcrumb for the next crash report: which screen, which call, whose session. */
export const logCrashlytics = (screenName: string, event: string): void => {
  // The user goes in as the stored digest, not as the plain id. A value that is undefined vanishes
  // from the JSON text, whereas null is written out.
  const entry = {
    screenName,
    event,
    deviceId: getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.DEVICE_ID),
    sessionId: getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.SESSION_ID),
    userId: getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.HASHED_USERID),
    workflow: getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.CURRENT_ROUTE_NAME),
  };
  crashReporter.log(JSON.stringify(entry));
};

/** Replies and requests get thrown too. They hold patients and tokens, so only what names the failure goes on. */
const asError = (thrown: unknown): Error => {
  // An Error goes on as the same object and so keeps its own stack and message.
  if (thrown instanceof Error) return thrown;
  if (typeof thrown === 'object' && thrown !== null) {
    const { name, code, statusCode, message } = thrown as Record<string, unknown>;
    // Keeps strings and numbers in this fixed order, so absent fields and nested objects drop out:
    // statusCode 500 and message "Down" beside a config object give "500 Down".
    const facts = [name, code, statusCode, message].filter((fact) =>
      ['string', 'number'].includes(typeof fact),
    );
    // An array or an object with none of these facts joins to the empty text and gets the fixed
    // message instead.
    return new Error(facts.join(' ') || 'An object without a message');
  }
  // String also copes with undefined, null and symbols, where joining a symbol to a text would
  // throw.
  return new Error(String(thrown));
};

/** Records a failure that nothing else handles. Shows nothing, and never fails itself. */
export const logError = (error: unknown, screenName: string, apiMethod: string): void => {
  crashReporter.recordError(asError(error));
  // The ending is the same for every kind of failure, so the kind has to be read from the recorded
  // error.
  logCrashlytics(screenName, `${apiMethod} data parsing failed`);
};
