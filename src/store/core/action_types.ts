/**
 * What the store can be asked to do. A type starts a workflow, changes a section, or both at once.
 * Three requests share their text with the reset of their section: they empty it while the reply is awaited.
 */

// Sign-in, login state and session configuration
export const GET_PRACTICES = 'practices/getAllPractices';
/**
 * Types are matched as whole strings: the counter in freshness looks them up in a map, and
 * redux-saga compares a string pattern with the full type. The slash and the part before it only
 * help the reader, so a type without them, like this one, works the same.
 */
export const GET_APP_VERSION_CHECK = 'appVersionCheck';
export const GET_PRELOGIN_CONFIG = 'adminConsole/getPreLoginConfigurations';
export const RESET_PRELOGIN_CONFIG = 'adminConsole/resetPreLoginConfigurations';
/**
 * Sections build their own action types in the same form, name, slash, action, as in
 * `Letters/resetLetters`. A section whose name and action spelled one of these texts would react
 * to the workflow type as well, so a new text must be unique across both kinds.
 */
export const SET_LAUNCH_DARKLY_CONFIGS = 'launchDarkly/setPracticeConfigs';
export const RESET_LAUNCH_DARKLY_CONFIGS = 'launchDarkly/resetPracticeConfigs';
export const LOGIN = 'login/authenicateUser';
/**
 * Besides emptying sections, this outdates running requests: the middleware in freshness raises
 * its count, and a ticket taken before then answers false, so a late reply is not stored. That
 * holds for posts too, whose tickets ignore everything but the two logouts.
 */
export const LOGOUT = 'logout/authenicateUser';
/**
 * Counts for tickets exactly as the full logout does, but a section is emptied only if its
 * `resets` include this type. One that lists LOGOUT alone keeps its content here, while its
 * running requests are dropped all the same.
 */
export const PARTIAL_LOGOUT = 'partialLogout/authenicateUser';
export const FETCH_INTERFACE_TOKEN = 'login/fetchInterfaceToken';
export const RESET_INTERFACE_TOKEN = 'login/resetInterfaceToken';
export const GET_POSTLOGIN_CONFIG = 'adminConsole/getPostLoginConfigurations';
export const RESET_POSTLOGIN_CONFIG = 'adminConsole/resetPostLoginConfigurations';
/**
 * The prefix has a small c, unlike `adminConsole` above. Comparison is case-sensitive, so use the
 * constant and don't retype the text.
 */
export const GET_FEATURE_CONFIG = 'adminconsole/getFeaturesConfig';
export const GET_PRACTITIONERS = 'provider/getPractitioners';
export const RESET_PRACTITIONERS = 'provider/resetPractitioners';
export const GET_USER_PERMISSIONS = 'provider/getUserPermissions';
export const RESET_USER_PERMISSIONS = 'provider/resetUserPermissions';
export const GET_USER_CONFIG = 'login/userConfig';
export const SET_USER_CONFIG = 'login/setUserConfig';
export const RESET_USER_CONFIG = 'login/resetUserConfig';
export const SET_TIMEOUT_CONFIG = 'userSettings/timeout';
export const RESET_TIMEOUT_CONFIG = 'userSettings/resetTimeout';
export const SET_DELETE_USER = 'user/setDeleteUser';
export const RESET_DELETE_USER = 'user/resetDeleteUser';

// Schedule, departments, providers, and the schedule and inbox filters
export const GET_APPOINTMENTS_LIST = 'appointments/getAllAppointments';
/**
 * Its section has a loading mark that must settle: a reply of null is stored there as a failure
 * with status code 0, as the request tests check, so that it does not go on loading.
 */
export const GET_DEPARTMENTS = 'schedule/departments';
export const RESET_DEPARTMENTS = 'schedule/resetDepartments';
export const GET_PROVIDERS = 'schedule/providers';
export const RESET_PROVIDERS = 'schedule/resetProviders';
/**
 * The schedule and the inbox each have a type ending in `selectedDepartments`. Only the prefix,
 * `localUserConfig` here and `inboxLocalUserConfig` there, keeps a choice in one from being taken
 * for a choice in the other.
 */
export const SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG = 'localUserConfig/selectedDepartments';
export const SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG = 'localUserConfig/selectedProviders';
export const SET_SELECTED_STATUS_LOCAL_USER_CONFIG = 'localUserConfig/selectedStatus';
export const SET_IS_SCHEDULE_FILTER_MODIFIED = 'localUserConfig/scheduleFilters';
export const SET_FILTERED_SCHEDULE_DEPTS = 'scheduleFilter/setFilteredScheduleDepts';
export const SCHEDULE_FILTER_APPLY = 'scheduleFilter/apply';
export const SCHEDULE_FILTER_CANCEL = 'scheduleFilter/cancel';
export const GET_USERS_AND_ROLES = 'inbox/usersAndRoles';
export const GET_INBOX_USER_CATEGORIES = 'inbox/userCategories';
export const GET_INBOX_CATEGORISED_USERS = 'inbox/categorisedUsers';
export const SET_SELECTED_DEPARTMENTS_INBOX_LOCAL_USER_CONFIG = 'inboxLocalUserConfig/selectedDepartments';
export const SET_USERS_AND_ROLES_INBOX_LOCAL_USER_CONFIG = 'inboxLocalUserConfig/usersAndRoles';
/**
 * This type and the next belong to the inbox although their prefix is the one the schedule types
 * use. Selecting types by `localUserConfig/` would therefore catch both filters.
 */
export const SET_IS_INBOX_FILTER_MODIFIED = 'localUserConfig/inboxFilters';
export const SET_FILTERED_INBOX_DEPTS = 'localUserConfig/setFilteredInboxDepts';
export const INBOX_FILTER_APPLY = 'inboxFilter/apply';
export const INBOX_FILTER_CANCEL = 'inboxFilter/cancel';

// Patient search, patient, banner and chart options
export const GET_RECENT_SUGGESTIONS = 'patientSearch/getRecentSuggestions';
export const GET_RECENT_ENCOUNTERS = 'patientSearch/getRecentEncounters';
export const GET_RECENT_PATIENT_ENCOUNTERS = 'patientSearch/getRecentPatientEncounters';
export const GET_PATIENT_RESULTS = 'patientSearch/getPatientResults';
export const SET_PATIENT_PRIVACY_ACCESS = 'patient/setPatientPrivacyAccess';
export const RESET_PATIENT_PRIVACY_ACCESS = 'patient/resetPatientPrivacyAccess';
export const GET_PATIENT = 'patient/getPatientDetails';
export const RESET_PATIENT = 'patient/resetPatientDetails';
export const GET_PHOTO = 'patient/getPhoto';
export const RESET_PHOTO = 'patient/resetPhoto';
export const GET_CHART_OPTIONS = 'chart/getChartOptions';
export const GET_ORDER_META_DATA = 'chart/orderMetaDataDetails';
export const GET_PATIENT_OBHISTORY = 'banner/getOBHistory';
export const RESET_PATIENT_OBHISTORY = 'banner/resetOBHistory';
export const GET_PATIENT_INSURANCES = 'banner/getPatientInsurances';
export const RESET_PATIENT_INSURANCES = 'banner/resetPatientInsurances';
export const GET_PATIENT_PORTAL_STATUS = 'banner/getPatientPortalStatus';
export const RESET_PATIENT_PORTAL_STATUS = 'banner/resetPatientPortalStatus';

// Inbox lists and counts
export const GET_INBOX = 'notifications/getInbox';
export const GET_INBOX_COUNT = 'inbox/inboxCount';
export const GET_PATIENT_ENCOUNTER_DETAILS = 'inbox/patientEncounterDetails';
export const GET_LABS_AND_IMAGING = 'inbox/LabsAndImaging';
export const GET_PATIENT_CASES = 'inbox/patientCases';
/**
 * Spelled RX in the list types, but Rx in the detail types further down. A search for one spelling
 * has to ignore case to find both.
 */
export const GET_ORDER_RX_AUTH_LIST = 'inbox/orderRXAuthList';
export const RESET_ORDER_RX_AUTH_LIST = 'inbox/resetOrderRXAuthList';
export const GET_ADMIN_PHONE_MESSAGES_LIST = 'inbox/adminPhoneMessagesList';
export const RESET_ADMIN_PHONE_MESSAGES_LIST = 'inbox/resetAdminPhoneMessagesList';
export const GET_CLINICAL_DOCUMENTS_LIST = 'inbox/ClinicalDocumentsList';
export const RESET_CLINICAL_DOCUMENTS_LIST = 'inbox/resetClinicalDocumentsList';
export const GET_NEED_FOLLOW_UP = 'needFollowUp/getNeedFollowUp';
export const RESET_NEED_FOLLOW_UP = 'needFollowUp/resetNeedFollowUp';

// Patient cases, document history and encounter summaries
export const GET_PATIENT_CASE_DETAILS = 'inbox/patientCaseDetails';
/**
 * The same string as the request above, so a watch cannot tell which name was dispatched; only the
 * action's content differs. In a section built by `record` with such a type, an action that
 * carries a request object empties the section and sends, while one without it empties the section
 * and sends nothing.
 */
export const RESET_PATIENT_CASE_DETAILS = 'inbox/patientCaseDetails';
export const GET_ASSOCIATED_PATIENT_CASE_DETAILS = 'inbox/associatedPatientCase';
/**
 * Never list both names side by side in a switch or a handler map: being one string, the first
 * case would win in the switch, and the last entry would replace the other in the map.
 */
export const RESET_ASSOCIATED_PATIENT_CASE_DETAILS = 'inbox/associatedPatientCase';
export const GET_DOCUMENT_ACTION_HISTORY = 'inbox/documentActionHistory';
/**
 * `record` leaves a type that is its own request out of what outdates the ticket. An older request
 * is then stopped by the watch taking the latest, not by the count, so such a pair depends on
 * `takes` staying at `latest`.
 */
export const RESET_DOCUMENT_ACTION_HISTORY = 'inbox/documentActionHistory';
/**
 * Unlike the name above, this has a text of its own. Dispatching it cannot start the history
 * request, which makes the two resets no substitutes for each other.
 */
export const RESET_DOCUMENT_ACTION_HISTORY_DATA = 'inbox/resetDocumentActionHistory';
export const FETCH_FULL_ENCOUNTER_SUMMARY = 'inbox/fullEncounterSummary';
export const RESET_FULL_ENCOUNTER_SUMMARY = 'inbox/resetFullEncounterSummary';
export const GET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY = 'inbox/jotterImagesFullEncounterSummary';
export const RESET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY = 'inbox/resetJotterImagesFullEncounterSummary';
export const GET_ENCOUNTER_DOCUMENTS = 'inbox/encounterDocuments';
export const RESET_ENCOUNTER_DOCUMENTS = 'inbox/resetEncounterDocuments';
export const GET_AUDIT_HISTORY = 'auditHistory/getAuditHistory';
export const RESET_AUDIT_HISTORY = 'auditHistory/resetAuditHistory';

// Inbox item details
export const GET_LABS_AND_IMAGING_DETAILS = 'inboxLabsAndImaging/getLabsAndImagingDetails';
export const GET_GROUPED_LABS_AND_IMAGING_DETAILS = 'inboxLabsAndImaging/getLabsAndImagingGroupingDetails';
export const RESET_LABS_AND_IMAGING_DETAILS = 'inboxLabsAndImaging/resetLabsAndImagingDetails';
/**
 * Begins with the full text of the reset above. Equality keeps the two apart, but a test with
 * `startsWith` for the shorter one would match both.
 */
export const RESET_LABS_AND_IMAGING_DETAILS_WITH_GROUPING =
  'inboxLabsAndImaging/resetLabsAndImagingDetailsWithGrouping';
export const GET_ORDER_RX_AUTH_DETAILS = 'inboxOrderRxAuth/getOrderRxAuthDetails';
export const GET_GROUPED_ORDER_RX_AUTH_DETAILS = 'inboxOrderRxAuth/getOrderRxAuthGroupingDetails';
export const RESET_ORDER_RX_AUTH_DETAILS = 'inboxOrderRxAuth/resetOrderRxAuthDetails';
export const RESET_ORDER_RX_AUTH_DETAILS_WITH_GROUPING =
  'inboxOrderRxAuth/resetOrderRxAuthDetailsWithGrouping';
/**
 * Has the `inbox/` prefix, whereas the grouped request it is named after starts with
 * `inboxOrderRxAuth/`. The two can be paired by constant name, not by prefix.
 */
export const RESET_GROUPED_ORDER_RX_AUTH_DETAILS = 'inbox/resetGroupedOrderRxAuthDetails';
export const GET_PRESCRIPTION_DATA = 'inbox/getPrescriptionData';
export const GET_ADMIN_PHONE_MESSAGES_DETAILS = 'inbox/adminPhoneMessagesDetails';
export const RESET_ADMIN_PHONE_MESSAGES_DETAILS = 'inbox/resetAdminPhoneMessagesDetails';
export const GET_CLINICAL_DOCUMENTS_DETAILS = 'inbox/ClinicalDocumentDetails';
export const RESET_CLINICAL_DOCUMENTS_DETAILS = 'inbox/resetClinicalDocumentDetails';
export const GET_INBOX_DETAILS = 'inboxDetails/getInboxDetails';
export const GET_INBOX_GROUPING_DETAILS = 'inboxDetails/getInboxGroupingDetails';
export const RESET_INBOX_DETAILS = 'inboxDetails/resetInboxDetails';
export const RESET_INBOX_GROUPING_DETAILS = 'inboxDetails/resetInboxGroupingDetails';

// Chart results, interpretations, attachments and tables
export const GET_CHART_LAB_RESULTS = 'chartLabResults/getChartLabResults';
/**
 * Two lab requests stand beside a single lab reset, and the imaging types repeat the pattern. A
 * section that holds only historical results finds no reset type of its own in this list.
 */
export const GET_CHART_LAB_HISTORICAL_RESULTS = 'chartLabResults/getChartLabHistoricalResults';
export const RESET_CHART_LAB_RESULTS = 'chartLabResults/resetChartLabResults';
export const GET_CHART_IMAGING_RESULTS = 'chartImagingResults/getChartImagingResults';
export const GET_CHART_IMAGING_HISTORICAL_RESULTS = 'chartImagingResults/getChartImagingHistoricalResults';
export const RESET_CHART_IMAGING_RESULTS = 'chartImagingResults/resetChartImagingResults';
export const GET_INTERPRETATIONS = 'interpretations/getInterpretations';
export const RESET_INTERPRETATIONS = 'interpretations/resetInterpretations';
export const GET_ATTACHMENTS = 'documentAttachments/getAttachments';
export const RESET_ATTACHMENTS = 'documentAttachments/resetAttachments';
export const GET_CHART_TABULAR_VIEW_DATA = 'chartTabularView/getTabularViewData';
export const RESET_CHART_TABULAR_VIEW_DATA = 'chartTabularView/resetTabularViewData';

// Support cases
export const GET_SALESFORCE_ACCOUNT_DETAILS = 'salesforce/accountDetails';
export const RESET_SALESFORCE_ACCOUNT_DETAILS = 'salesforce/resetAccountDetails';
export const GET_SALESFORCE_CASE = 'salesforce/cases';
export const SET_SALESFORCE_CASE = 'salesforce/setCases';
export const RESET_SALESFORCE_CASE = 'salesforce/resetCases';
/**
 * Differs from the earlier `user/` types by one letter in the prefix. These are separate types, so
 * neither pair triggers the other.
 */
export const SET_USERS = 'users/setUsers';
export const RESET_USERS = 'users/resetUsers';
export const GET_SALESFORCE_CASE_COMMENTS = 'salesforce/caseComments';
export const SET_SALESFORCE_CASE_COMMENTS = 'salesforce/setCaseComments';
export const RESET_SALESFORCE_CASE_COMMENTS = 'salesforce/resetCaseComments';
export const SET_SALESFORCE_CASE_STATUS = 'salesforce/setCaseStatus';
export const RESET_SALESFORCE_CASE_STATUS = 'salesforce/resetCaseStatus';
export const GET_SALESFORCE_CASE_DETAILS = 'salesforce/caseDetails';
export const RESET_SALESFORCE_CASE_DETAILS = 'salesforce/resetCaseDetails';
