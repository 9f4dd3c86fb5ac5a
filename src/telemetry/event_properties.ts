import { getUTCDate } from '../foundation/dates';
import { EVENT_LABELS, EVENT_TYPES, LUMORA_ANDROID, SECTIONS } from '../foundation/event_names';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as stored,
  type ContextRecord,
  type SessionKey,
} from '../foundation/session_store';
import type { ErrorDetails } from './error_details';

export type EventProperties = Record<string, unknown>;

/** What the sender of an event says about it, besides what the screens noted in the session store. */
export interface EventCall {
  eventType: string;
  parentSection: string;
  section: string;
  error?: Partial<ErrorDetails>;
  /** Milliseconds, as text. */
  duration?: string;
}

/** The named fields of a record that a screen stored, under their own names. */
const fields = (key: SessionKey<ContextRecord>, ...names: string[]): EventProperties => {
  const record = stored(key);
  return Object.fromEntries(names.map((name) => [name, record?.[name]]));
};
const field = (key: SessionKey<ContextRecord>, name: string) => stored(key)?.[name];

const inboxItem = () => ({
  ...fields(
    KEYS.INBOX_SELECTED_DOCUMENT,
    'Documentclass',
    'Documentsubclass',
    'DocumentName',
    'DocumentCount',
    'Documentid',
  ),
  Inboxcategory: field(KEYS.INBOX_SELECTED_DOCUMENT, 'inbox selected section heading'),
  Inboxtype: SECTIONS.INBOX2,
  ...fields(KEYS.INBOX_SELECTED_DOCUMENT, 'IsConsolidatedDocument', 'ConsolidatedDocuments'),
});

const chartItem = () => ({
  ...fields(KEYS.CHART_SELECTED_DOCUMENT, 'Documentclass', 'DocumentName', 'Documentid'),
  View: stored(KEYS.CHART_LIST_VIEW_TYPE),
});

const scheduleSelection = () => {
  const card = stored(KEYS.APPOINTMENT_CARD_DETAILS);
  return {
    InvokedFrom: stored(KEYS.INVOKED_FROM),
    Appointmentselectionview: card?.appointmentselectionview,
    Appointmentselectionday: card?.appointmentselectionday,
    Appointmentduration: card?.appointmentduration,
    Appointmentcheckouttime: card?.appointmentcheckouttime,
    Appointmentcheckintime: card?.appointmentcheckintime,
    AppointmentDate: card?.AppointmentDate,
    Appointmenttype: card?.appointmenttype,
    PatientStatus: card?.patientStatus,
    EncounterId: card?.encounterid,
    Encounterstatus: card?.encounterdtatus,
    EncounterType: card?.encountertype,
    Practiceid: card?.practiceId,
    IsPatientBlocked: card?.IsPatientBlocked,
    DepartmentId: card?.departmentIds,
  };
};

const visitsFilter = () => {
  const filter = stored(KEYS.VISITS_FILTER_DETAILS);
  return {
    Filtertabs: filter?.Filtertabs,
    Inencounterprep: filter?.Inencounterprep,
    Isdefault: filter?.IsDefault,
    IsEncounterPrepAvailable: filter?.IsEncounterPrepAvailable,
    IsPremium: filter?.IsPremium,
    DictationUserPreference: filter?.[' DictationUserPreference'],
    EncounterType: filter?.EncounterType,
    Environment: filter?.Environment,
    DepartmentId: filter?.DepartmentId,
    Value: 'Null',
  };
};

const firstStatus = () => {
  const selected = field(KEYS.SCHEDULE_FILTERS_COUNT, 'schedule selected status');
  const [first] = Array.isArray(selected) ? (selected as { value?: unknown }[]) : [];
  return first ? first.value : null;
};

/** The filters applied, by the parent section that names the list. */
const filters: Record<string, () => EventProperties> = {
  [SECTIONS.INBOX2]: () => ({
    Department: field(KEYS.INBOX_FILTERS_COUNT, 'inbox selected departments count'),
    Provider: field(KEYS.INBOX_FILTERS_COUNT, 'inbox selected user and roles count'),
  }),
  [SECTIONS.SUMMARY]: visitsFilter,
  [SECTIONS.OP_APPOINTMENT_FILTER_APPLIED]: () => ({
    Department: field(KEYS.SCHEDULE_FILTERS_COUNT, 'schedule selected departments count'),
    Provider: field(KEYS.SCHEDULE_FILTERS_COUNT, 'schedule selected providers count'),
    Status: firstStatus(),
  }),
};

const enteredUserName = () => ({
  EnteredLoginText: stored(KEYS.USERNAME_FIELD_ENTERED_TEXT),
  TenantCode: stored(KEYS.NEW_TENANT_CODE),
  Contextid: stored(KEYS.PRACTICE_ID),
  ConfigSource: stored(KEYS.PRACTICE_CONFIG_PROVIDER),
});

/**
 * What each type of event says besides the properties that all events share. Screens store their selection first and
 * send the event then; a value that was not stored anew goes out as it was last.
 */
const propertiesOfType: Record<string, (call: EventCall) => EventProperties> = {
  [EVENT_TYPES.LOGIN_EVENT]: () => ({
    IsFaceID: '0',
    IsTouchID: stored(KEYS.IS_BIOMETRIC),
    Previoussessionid: stored(KEYS.PREV_SESSION_ID),
    UIAMwidgetUsed: stored(KEYS.IS_BIOMETRIC) === '1' ? '0' : '1',
    AuthenticationMode: stored(KEYS.AUTHENTICATION_MODE),
  }),
  [EVENT_TYPES.PATIENT_SEARCH_EVENT]: () => ({
    Searchquery: stored(KEYS.SEARCH_BY),
    Searchtype: EVENT_LABELS.BASIC_SEARCH_TYPE,
  }),
  [EVENT_TYPES.PATIENT_LIST_SELECTION]: ({ section }) =>
    section === SECTIONS.APPOINTMENT
      ? scheduleSelection()
      : {
          InvokedFrom: stored(KEYS.INVOKED_FROM),
          ...(section === SECTIONS.SEARCH && { Index: stored(KEYS.SEARCH_RESULT_TAPPED_PATIENT_INDEX) }),
          HasGACI: stored(KEYS.HasGACI),
        },
  [EVENT_TYPES.PATIENT_BANNER_SECTION_LVL_EVENT]: () => ({
    Subsectionname: stored(KEYS.PATIENT_BANNER_SELECTED_SUBSECTION),
  }),
  [EVENT_TYPES.PATIENT_BANNER_TAP_EVENT]: () => ({ Action: stored(KEYS.PATIENT_BANNER_TAP_ACTION) }),
  [EVENT_TYPES.LOGIN_STAGE]: () => ({
    Stage: stored(KEYS.PRELOGIN_STAGE),
    Value: '',
    EnteredLoginText: stored(KEYS.USERID),
    TenantCode: stored(KEYS.NEW_TENANT_CODE),
    Contextid: stored(KEYS.PRACTICE_ID),
    SelectedTenentName: stored(KEYS.TENANT_NAME),
    ConfigSource: stored(KEYS.PRACTICE_CONFIG_PROVIDER),
    AuthenticationMode: stored(KEYS.AUTHENTICATION_MODE),
  }),
  [EVENT_TYPES.ONBOARDING_USERNAME_FORGOT]: enteredUserName,
  [EVENT_TYPES.ONBOARDING_USERNAME_PATIENT]: enteredUserName,
  [EVENT_TYPES.ONBOARDING_EVENT]: () => ({
    Workflowname: stored(KEYS.ONBOARDING_WORKFLOWNAME),
    Selection: stored(KEYS.ONBOARDING_SELECTION),
  }),
  [EVENT_TYPES.ONBOARDING_HOMESCREEN_LOAD]: () => ({
    Appointments: stored(KEYS.APPOINTMENTS_COUNT),
    Documents: stored(KEYS.INBOX_COUNT),
  }),
  [EVENT_TYPES.ERROR_EVENT]: ({ error }) => ({
    Alertmessage: error?.message || stored(KEYS.SCHEDULE_FILTERS_ALERT_MSG),
    Action: stored(KEYS.SCHEDULE_FILTERS_ACTION),
    Value: stored(KEYS.SCHEDULE_FILTERS_VALUE),
    Apimethod: error?.apiMethod,
    APIXRequestId: error?.requestId,
    Errorcode: error?.statusCode,
    IS_POPUP: error?.errorType,
    RequestType: error?.requestType,
  }),
  [EVENT_TYPES.INBOX_CATEGORY_TAP_EVENT]: () => ({
    Inboxcategory: stored(KEYS.INBOX_SELECTED_CATEGORY),
    Inboxtype: SECTIONS.INBOX2,
  }),
  [EVENT_TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT]: ({ parentSection }) => {
    if (parentSection === SECTIONS.INBOX2) {
      return { ...inboxItem(), ...fields(KEYS.INBOX_SELECTED_DOCUMENT, 'NavigatedFrom') };
    }
    const item: EventProperties = chartItem();
    return { ...item, DocumentName: item.DocumentName || stored(KEYS.INDIVIDUAL_SELECTED_ITEM_NAME) };
  },
  [EVENT_TYPES.CHART_DETAILS_TOGGLE_TAP_EVENT]: chartItem,
  [EVENT_TYPES.ANALYTE_TABLE_TAP_EVENT]: () => ({
    ...inboxItem(),
    ...fields(KEYS.INBOX_SELECTED_DOCUMENT, 'Analyte View'),
  }),
  [EVENT_TYPES.FILTER_APPLY_EVENT]: ({ parentSection }) =>
    filters[parentSection]?.() ?? { Filtertabs: stored(KEYS.CHART_SORT_BY) },
  [EVENT_TYPES.NAVIGATION_EVENT_SIDE_BAR]: () => ({
    Subsectionname: stored(KEYS.PATIENT_CHART_SELECTED_SUBSECTION),
  }),
  [EVENT_TYPES.NAVIGATION_EVENT_BOTTOM_BAR]: () => ({
    Tilename: stored(KEYS.HOMESCREEN_NAVIGATION_TILE_NAME),
  }),
  [EVENT_TYPES.FIREBASE_EVENT]: ({ parentSection, duration }) =>
    duration ? { EventType: parentSection, Duration: duration, Platform: LUMORA_ANDROID } : {},
  [EVENT_TYPES.CALL_PATIENT_EVENT]: () => ({
    Pulloveraction: stored(KEYS.CALL_PULL_OVER_ACTION),
    InvokedFrom: stored(KEYS.CALL_INVOCATION_SOURCE),
  }),
  [EVENT_TYPES.SALESFORCE_CREATE_CASE_SUBMIT]: () => ({
    SalesforceAccountID: stored(KEYS.SALESFORCE_ACCOUNT_ID),
    SalesforceContactID: stored(KEYS.SALESFORCE_CONTACT_ID),
    Status: EVENT_LABELS.CREATE_CASE_SUCCESS,
  }),
  [EVENT_TYPES.MAIN_CRASH_EVENT_CRASH_LOG]: () => ({
    CrashDate: getUTCDate(),
    EnteredLoginText: stored(KEYS.USERID),
  }),
  [EVENT_TYPES.HELP_ICON_TAP]: () => ({ Screen: stored(KEYS.HELP_CENTER_INVOCATION_SOURCE) }),
  [EVENT_TYPES.PATIENT_LIST_DEPARTMENT_SELECTION]: () => ({ DepartmentId: stored(KEYS.MLOVID) }),
  [EVENT_TYPES.DOCUMENT_ATTACHMENT_OPEN_EVENT]: () =>
    fields(KEYS.DOCUMENT_ATTACHMENT_DETAILS, 'DocumentName', 'Subsectionname'),
  [EVENT_TYPES.DOCUMENTS_CATEGORY_VIEW_TAP]: () => ({
    Documentclass: stored(KEYS.SELECTED_DOCUMENT_CLASS),
    Documentsubclass: stored(KEYS.SELECTED_DOCUMENT_SUB_CLASS),
  }),
  [EVENT_TYPES.ONBOARDING_TIPCARD_TAP_EVENT]: () => ({
    Tipcard: stored(KEYS.TIPCARD_TITLE),
    Action: EVENT_LABELS.TIPCARD_LINK_TAP,
  }),
  [EVENT_TYPES.SURVEY_RATING_TAP]: () => ({
    Rating: stored(KEYS.SURVEY_RATING_STAR_COUNT),
    Action: EVENT_LABELS.SUBMIT,
  }),
};

export const getPropertiesOfType = (call: EventCall): EventProperties =>
  propertiesOfType[call.eventType]?.(call) ?? {};
