/** Ids, ages and counts travel as the service sends them: as text or as a number. */
export type Scalar = string | number;

/** All flags of one scope, as the flag client answers them; structured settings are JSON texts. */
export type LDConfigMap = Record<string, unknown>;

/** What a screen notes about a selection for the analytics events that follow; fields are named in labels. */
export type ContextRecord = Record<string, unknown>;

/**
 * One named text. Lists of these are kept under the two document class detail keys; unlike an
 * object, a list keeps its order and may hold the same key twice. Numbers have to be turned into
 * text first.
 */
export interface QueryPair {
  key: string;
  value: string;
}

/** The inbox document being opened, as the request builders need it. */
export type PatientCommonDetailsRecord = {
  /**
   * The mapped form gives each field the same type, optional and nullable, so a reader has to
   * expect a missing field, null, text or a number. The id 7 may also arrive as '7', and a strict
   * comparison would tell the two apart.
   */
  [
    field in
      | 'documentTypeId'
      | 'personId'
      | 'personLocationId'
      | 'clinicalOrderTypeGroupName'
      | 'chartId'
      | 'documentCount'
      | 'documentClass'
      | 'documentsubclass'
      | 'status'
      | 'assignedTo'
      | 'encounterId'
  ]?: Scalar | null;
};

/**
 * Exists for the type checker alone. No key carries such a property at run time, so reading it
 * would give undefined.
 */
declare const held: unique symbol;

/** A key's text, which also knows the type of the value kept under it. */
export type SessionKey<Value> = string & { readonly [held]: Value };

/**
 * A bare cast: at run time the key is just its text, and nothing checks that the stored value has
 * the named type. Without a type argument the value is text.
 */
const key = <Value = string>(text: string) => text as SessionKey<Value>;

/**
 * The text of a key is its address in the store, so two entries with the same text would overwrite
 * each other and share their watchers. Names and texts often differ, as with DOCUMENT_STATUS and
 * 'status', so go through the constant. Some flags are booleans and others are texts: 'false' and
 * '0' are both truthy and have to be compared as text.
 */
export const AllowedCommonDataStoreKeys = {
  // Session and process state
  SESSION_ID: key('sessionID'),
  PREV_SESSION_ID: key('prevSessionID'),
  CURRENT_ROUTE_NAME: key('CURRENT_ROUTE_NAME'),
  IS_ALERT_MODAL_VISIBLE: key<boolean>('isAlertModalVisible'),
  APPLICATION_TIMEOUT: key<Scalar>('Application Timeout'),
  INITIAL_TIMEOUT: key<Scalar>('INITIAL_TIMEOUT'),
  TIMER_DURATION: key<number>('TIMER_DURATION'),
  DISABLE_APP_TIMEOUT: key<'true' | 'false'>('DISABLE_APP_TIMEOUT'),
  ACTIVITY_TIMESTAMP: key<number>('ACTIVITY_TIMESTAMP'),

  // Identity of the user, the practice and the context department
  USERID: key('userId'),
  HASHED_USERID: key('hashedUserId'),
  EMAIL: key('email'),
  IS_INTERNAL_USER: key<boolean>('isInternalUser'),
  FULL_NAME: key('fullName'),
  FIRST_NAME: key('FirstName'),
  LAST_NAME: key('LastName'),
  IS_PHYSICIAN: key<boolean>('isPhysician'),
  SPECIALITY: key('speciality'),
  PRACTITIONER_USER_ID: key<Scalar>('practitionerUserId'),
  PRACTICE_ID: key<Scalar>('practiceId'),
  TENANT_CODE: key('tenantCode'),
  NEW_TENANT_CODE: key('newTenantCode'),
  TENANT_NAME: key('tenantName'),
  PRACTICE_CONFIG_PROVIDER: key('PracticeConfigProvider'),
  CONTEXT_DEPARTMENT: key('Context Department'),
  MLOVID: key<Scalar>('MLOVID'),
  TIMEZONE: key('timezone'),
  IS_PLAY_STORE_APP_USER: key<boolean>('IS_PLAY_STORE_APP_USER'),

  // Tokens
  MWTOKEN: key('mwToken'),
  IAMTOKEN: key('iamToken'),
  ID_TOKEN: key('idToken'),
  AUTHORIZATION: key('Authorization'),
  PKCE_ACCESS_TOKEN: key('PKCE_ACCESS_TOKEN'),
  PKCE_ID_TOKEN: key('PKCE_ID_TOKEN'),
  REFRESH_TOKEN: key('refreshToken'),
  CLIENT_ID: key('clientId'),
  REDIRECT_URL: key('redirectUrl'),

  // Sign-in state and flags
  LD_CONFIGS: key<LDConfigMap>('LaunchDarkleyConfigs'),
  LD_CONFIGS_GLOBAL: key<LDConfigMap>('GlobalLaunchDarkleyConfigs'),
  AUTHENTICATION_MODE: key('AuthenticationMode'),
  IS_BIOMETRIC: key<'1' | '0'>('isBiometric'),
  IS_SSO_LOGGED_IN: key<'true' | 'false'>('isSSOLoggedIn'),
  EULA_SUBMITTED: key('eulaSubmitted'),
  CONTEXT_DEPARTMENT_SUBMITTED: key('contextDepartmentSubmitted'),
  ONBOARDING_SELECTION: key('OnboardingSelection'),
  ONBOARDING_WORKFLOWNAME: key('OnboardingWorkflowname'),
  PRELOGIN_STAGE: key('preLoginStage'),
  USERNAME_FIELD_ENTERED_TEXT: key('USERNAME_FIELD_ENTERED_TEXT'),
  CURRENT_SUPPORT_ENVIRONMENT: key('CURRENT_SUPPORT_ENVIRONMENT'),
  IS_ONBOARDING_HOMESCREEN_EVENT_TRIGGERRED: key<boolean>('isOnboardingHomeScreenEventTriggerred'),

  // Device facts
  DEVICE_ID: key('deviceID'),
  DEVICE_NAME: key('deviceName'),
  APP_VERSION: key('appVersion'),
  DEVICE_TYPE: key('deviceType'),
  DEVICE_MODEL: key('deviceModel'),
  DEVICE_OS: key('deviceOS'),
  PLATFORM: key('platform'),
  IS_TABLET: key<boolean>('isTablet'),
  APP_NAME: key('appName'),
  OS_VERSION: key('osVersion'),

  // Patient and document context
  PATIENT_ID_KEY: key<Scalar>('patientId'),
  PATIENT_AGE: key<Scalar>('patientAge'),
  PATIENT_GENDER: key('patientGender'),
  PATIENT_LOCATION_ID: key<Scalar>('currentPatientsLocationId'),
  PATIENT_COMMON_DETAILS: key<PatientCommonDetailsRecord>('patientCommonDetails'),
  DOCUMENT_STATUS: key('status'),
  INBOX_SELECTED_DOCUMENT: key<ContextRecord>('inboxSelectedDocument'),
  CHART_SELECTED_DOCUMENT: key<ContextRecord>('chartSelectedDocument'),
  CHART_LIST_VIEW_TYPE: key('chartListViewType'),
  NAVIGATED_FROM: key('NavigatedFrom'),
  INDIVIDUAL_SELECTED_ITEM_NAME: key('individual selected item name'),
  CHART_SORT_BY: key('chartSortBy'),
  FDB_MEDICATION_ID: key<Scalar>('fdbMedicationId'),
  FDB_MEDICATION_NAME_ID: key<Scalar>('fdbMedicationNameId'),
  SELECTED_DOCUMENT_CLASS: key('SELECTED_DOCUMENT_CLASS'),
  SELECTED_DOCUMENT_CLASS_DETAILS: key<QueryPair[]>('SELECTED_DOCUMENT_CLASS_DETAILS'),
  SELECTED_DOCUMENT_SUB_CLASS: key('SELECTED_DOCUMENT_SUB_CLASS'),
  SELECTED_DOCUMENT_SUB_CLASS_DETAILS: key<QueryPair[]>('SELECTED_DOCUMENT_SUB_CLASS_DETAILS'),
  DOCUMENT_ATTACHMENT_DETAILS: key<ContextRecord>('documentAttachmentDetails'),
  VISITS_FILTER_DETAILS: key<ContextRecord>('visitsFilterDetails'),

  // Selections reported by analytics
  INBOX_COUNT: key<Scalar>('InboxCount'),
  APPOINTMENTS_COUNT: key<Scalar>('AppointmentsCount'),
  HOMESCREEN_NAVIGATION_TILE_NAME: key('Homescreen navigation tile'),
  TIPCARD_TITLE: key('TIPCARD_TITLE'),
  SEARCH_BY: key('Search by'),
  SEARCH_RESULT_TAPPED_PATIENT_INDEX: key<number>('searchResultTappedPatientIndex'),
  HasGACI: key<boolean>('HasGACI'),
  INVOKED_FROM: key('invokedFrom'),
  APPOINTMENT_CARD_DETAILS: key<ContextRecord>('appointmentCardDetails'),
  SCHEDULE_FILTERS_COUNT: key<ContextRecord>('scheduleFiltersCount'),
  SCHEDULE_FILTERS_ALERT_MSG: key('Alertmessage'),
  SCHEDULE_FILTERS_SELECTED_DATE: key('selectedDate'),
  SCHEDULE_FILTERS_ACTION: key('Action'),
  SCHEDULE_FILTERS_VALUE: key('Value'),
  FILTER_EXIT_PATH: key('Filter exit path'),
  INBOX_SELECTED_CATEGORY: key('inbox selected category'),
  INBOX_FILTERS_COUNT: key<ContextRecord>('inboxFiltersCount'),
  PATIENT_CHART_SELECTED_SUBSECTION: key('Patient Chart Selected subsection'),
  PATIENT_BANNER_SELECTED_SUBSECTION: key('patientBannerSelectedSubSection'),
  PATIENT_BANNER_TAP_ACTION: key('patientBannerTapAction'),
  CALL_INVOCATION_SOURCE: key('callInvocationSource'),
  CALL_PULL_OVER_ACTION: key('callPullOverAction'),
  HELP_CENTER_INVOCATION_SOURCE: key('helpCenterInvocationSource'),

  // Support cases and rating
  SALESFORCE_ACCOUNT_ID: key('salesforceAccountId'),
  SALESFORCE_CONTACT_ID: key('salesforceContactId'),
  ISSUE_WITH_SALESFORCE_ACCOUNT: key<'true' | 'false'>('ISSUE_WITH_SALESFORCE_ACCOUNT'),
  SURVEY_RATING_STAR_COUNT: key<number>('SURVEY_RATING_STAR_COUNT'),

  // Cleared with the rest; nothing writes them today.
  SELECTED_TENANT_NAME: key('SelectedTenentName'),
  VIEW_NAME: key('viewName'),
  APPOINTMENT_CARD: key('appointmentCard'),
  INBOX_SELECTED_SECTION_HEADING: key('inbox selected section heading'),
  TIMER: key('timer'),
  USER_PERM_CACHE_DURATION_FOR_BLOCKED_PATIENT: key('userPermCacheDurationForBlockedPatient'),
  ALPHA_INTEREST_EVENT: key('alphaInterestEvent'),
  TIMEOUT_TIMER: key('TIMEOUT_TIMER'),
  RATING_SUBMITTED_TIMESTAMP_IN_ASYNC_STORAGE: key('RATING_SUBMITTED_TIMESTAMP_IN_ASYNC_STORAGE'),
} as const;

/**
 * Lists the keys themselves, not what is stored under them, in the order of declaration. A key
 * added above is included without further work.
 */
export const getCommonDataStoreData = (): readonly SessionKey<unknown>[] =>
  Object.values(AllowedCommonDataStoreKeys);

/**
 * Built once when the module loads, which is enough because the table of keys is fixed by then.
 */
export const CommonDataStoreData = getCommonDataStoreData();

/**
 * Held outside the class and keyed by the text of the key. A set stays here after its last watcher
 * has gone, so the map grows at most to one set for each key ever watched.
 */
const watchers = new Map<string, Set<() => void>>();

/** Tells of each write to one key, until the returned function is called. */
export const watchSessionValue = (name: SessionKey<unknown>, onWrite: () => void): (() => void) => {
  // The first watcher of a key creates its set; later ones join it.
  const watching = watchers.get(name) ?? new Set();
  // Adding returns the set itself, so this both registers the function and stores the set. The
  // same function given twice for one key is held once, and either returned function then removes
  // it.
  watchers.set(name, watching.add(onWrite));
  // Removes this one function and leaves other watchers of the key alone. Calling it again does
  // nothing.
  return () => void watching.delete(onWrite);
};

/** The facts of the running session, in memory only: nothing here outlives the process. */
export class CommonDataStore {
  /**
   * Empty until the first getInstance call, then kept as long as the process runs.
   */
  private static instance: CommonDataStore | undefined;

  /**
   * Holds values of all types side by side; only the key used for reading gives the type back.
   */
  private readonly commonData = new Map<string, unknown>();

  /**
   * Creates the store on first use and answers the same one afterwards. It relies on being called
   * on the class, since `this` is where the instance is kept.
   */
  static getInstance(): CommonDataStore {
    return (this.instance ??= new CommonDataStore());
  }

  /** Answers the stored object itself. Undefined: never written; null: cleared. */
  getCommonDataFromKey<Value>(name: SessionKey<Value>): Value | null | undefined {
    // The cast is right as long as the value was written through the same key. Changing a returned
    // object in place alters the stored one but tells no watcher; write a new object to have the
    // change noticed.
    return this.commonData.get(name) as Value | null | undefined;
  }

  /**
   * NoInfer lets the key alone decide the type. Writing '5' under TIMER_DURATION, a number key, is
   * therefore a compile error instead of widening the type to fit both.
   */
  setCommonData<Value>(name: SessionKey<Value>, value: NoInfer<Value> | null | undefined): void {
    // Stored before the watchers run, because they are given no value and read it back from here.
    // In the other order they would see the old one.
    this.commonData.set(name, value);
    // Runs the watchers at once, before the write returns and in the order they joined. A write of
    // an equal value tells them too, so a watcher that cares has to compare for itself.
    watchers.get(name)?.forEach((onWrite) => onWrite());
  }
}

/**
 * Shorthand for reading from the one shared store; the type of the answer follows from the key.
 */
export const getValuesFromCommonDataStore = <Value>(name: SessionKey<Value>) =>
  CommonDataStore.getInstance().getCommonDataFromKey(name);

/**
 * Null marks the key as cleared, while undefined makes it read as if never written. Both still
 * tell the watchers.
 */
export const setValuesInCommonDataStore = <Value>(
  name: SessionKey<Value>,
  value: NoInfer<Value> | null | undefined,
): void => CommonDataStore.getInstance().setCommonData(name, value);
