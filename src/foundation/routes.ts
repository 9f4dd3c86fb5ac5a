/** Names of the screens in the navigators. They also travel with every request and crash breadcrumb. */
export const ERROR_BOUNDARY = 'ErrorBoundaryScreen';
/**
 * Route names are compared as exact text, so a changed value has to change wherever that text is
 * kept or matched outside this module as well.
 */
export const ONBOARDING_SCREEN = 'OnboardingScreen';
export const INITIAL_LANDING = 'InitialLandingScreen';
export const PRACTICE = 'PracticeScreen';
export const PRE_LOGIN = 'PreloginScreen';
export const EULA = 'EulaScreen';
export const CONTEXT_DEPARTMENT = 'ContextDepartmentScreen';
export const TEST_USER = 'TestUserScreen';
/**
 * The tabs are routes of their own beside the screens: HOME_TAB is 'Home' while HOME is
 * 'HomeScreen', and the same holds for the inbox, schedule and settings. One can't stand in for
 * the other.
 */
export const HOME_TAB = 'Home';
export const INBOX_TAB = 'Inbox';
export const SCHEDULE_TAB = 'Schedule';
export const SETTINGS_TAB = 'Settings';
export const HOME = 'HomeScreen';
export const WEB_VIEW = 'WebViewScreen';
export const PATIENT_SEARCH = 'PatientSearchScreen';
export const PATIENT_CHART = 'PatientChartScreen';
export const ALLERGY_LIST = 'AllergyListScreen';
export const PROBLEM_LIST = 'ProblemListScreen';
export const VACCINE_LIST = 'VaccineListScreen';
export const VACCINE_DETAILS = 'VaccineDetailsScreen';
export const ALLERGY_DETAILS = 'AllergyDetailsScreen';
export const MEDICATION_LIST = 'MedicationListScreen';
export const MEDICATION_DETAILS = 'MedicationDetailsScreen';
export const PROBLEM_DETAILS = 'ProblemDetailsScreen';
export const VISITS_LIST = 'VisitsListScreen';
export const DOCUMENTS_LIST = 'DocumentsListScreen';
export const DOCUMENTS_DETAILS = 'DocumentsDetailsScreen';
export const CHART_ORDER_DETAILS = 'ChartOrderDetailsScreen';
export const LETTER_ATTACHMENT_DETAILS = 'LetterAttachmentDetailsScreen';
export const INBOX = 'InboxScreen';
/**
 * Listed below among the inbox lists but not among the attachment parents, so by that rule an
 * attachment opened from here belongs to the chart.
 */
export const PATIENT_CASES_LIST = 'PatientCasesListScreen';
/**
 * Has no Screen suffix, as with ScheduleFilters, so a value can't be derived by adding a suffix to
 * a name.
 */
export const INBOX_FILTERS = 'InboxFilters';
/**
 * Counts as an inbox list although its value has no Inbox prefix. Membership comes from the lists
 * below and not from the text of the name.
 */
export const ENCOUNTERS_LIST = 'EncountersListScreen';
export const INBOX_LABS_AND_IMAGING = 'InboxLabsAndImagingListScreen';
export const INBOX_ORDERS_LIST_SCREEN = 'InboxOrdersListScreen';
export const INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN = 'InboxAdminPhoneMessagesListScreen';
/**
 * The inbox's route for a case, where the user can step between items. CHART_PATIENT_CASE_DETAILS
 * is a separate route without stepping.
 */
export const PATIENT_CASE_DETAILS = 'PatientCaseDetailsScreen';
export const INBOX_LABS_AND_IMAGING_DETAILS = 'InboxLabsAndImagingDetailsScreen';
export const INBOX_LABS_AND_IMAGING_GROUPING_DETAILS = 'InboxLabsAndImagingGroupingDetailsScreen';
export const INBOX_ORDER_DETAILS = 'InboxOrderDetailsScreen';
export const INBOX_ORDERS_GROUPING_DETAILS = 'InboxOrdersGroupingDetailsScreen';
/**
 * An attachment parent for the inbox, but absent from the details routes, so it offers no step to
 * the previous or next item.
 */
export const FULL_ENCOUNTER_SUMMARY = 'FullEncounterSummaryScreen';
export const INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN = 'InboxAdminPhoneMessagesDetailsScreen';
export const SCHEDULE = 'ScheduleScreen';
export const SCHEDULE_FILTERS = 'ScheduleFilters';
export const SETTINGS = 'SettingsScreen';
export const CONFIGURE = 'ConfigureScreen';
export const CONTACT_SUPPORT = 'ContactSupportScreen';
export const REPORT_ISSUE = 'ReportIssueScreen';
export const GIVE_FEEDBACK = 'GiveFeedbackScreen';
export const REPLY_TO_CASE = 'ReplyToCaseScreen';
export const CONTACT_SUPPORT_DETAILS_SCREEN = 'ContactSupportDetailsScreen';
/**
 * Left out of the attachment parents on purpose of the rule below: from this grid an attachment
 * belongs to the chart, from INBOX_ATTACHMENT_GRID_SCREEN to the inbox.
 */
export const CHART_ATTACHMENT_GRID_SCREEN = 'ChartAttachmentGridScreen';
export const INBOX_ATTACHMENT_GRID_SCREEN = 'InboxAttachmentGridScreen';
export const INBOX_IMAGE_LIST_SCREEN = 'InboxImageListScreen';
export const CHART_IMAGE_LIST_SCREEN = 'ChartImageListScreen';
export const CHART_LAB_RESULTS_LIST_SCREEN = 'ChartLabResultsListScreen';
export const CHART_LAB_RESULTS_DETAILS_SCREEN = 'ChartLabResultsDetailsScreen';
export const CHART_IMAGING_RESULTS_LIST_SCREEN = 'ChartImagingResultsListScreen';
export const CHART_IMAGING_RESULTS_DETAILS_SCREEN = 'ChartImagingResultsDetailsScreen';
export const CHART_VITALS_LIST_SCREEN = 'ChartVitalsListScreen';
export const CHART_VITALS_DETAILS_LIST_SCREEN = 'ChartVitalsDetailsListScreen';
export const CHART_PATIENT_CASE_DETAILS = 'ChartPatientCaseDetailsScreen';
/**
 * Kept apart from FULL_ENCOUNTER_SUMMARY because the route name alone decides the owner of an
 * attachment: opened here it belongs to the chart, opened there to the inbox.
 */
export const CHART_FULL_ENCOUNTER_SUMMARY = 'ChartFullEncounterSummaryScreen';
/**
 * None of the three lists below names this route, so the rules tied to them don't apply here
 * despite the Inbox prefix.
 */
export const INBOX_NEED_FOLLOW_UP_LIST_SCREEN = 'InboxNeedFollowUpListScreen';

/** Attachments opened from one of these belong to the inbox, all others to the chart. */
export const INBOX_ATTACHMENT_PARENT_ROUTES: readonly string[] = [
  INBOX_LABS_AND_IMAGING,
  INBOX_LABS_AND_IMAGING_DETAILS,
  INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  ENCOUNTERS_LIST,
  FULL_ENCOUNTER_SUMMARY,
  INBOX_ATTACHMENT_GRID_SCREEN,
  INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
  INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
  INBOX_ORDER_DETAILS,
  INBOX_ORDERS_LIST_SCREEN,
  INBOX_ORDERS_GROUPING_DETAILS,
];

/** An item opened here has its document's status checked first. */
export const INBOX_LIST_SCREEN_ROUTES: readonly string[] = [
  ENCOUNTERS_LIST,
  PATIENT_CASES_LIST,
  INBOX_LABS_AND_IMAGING,
  INBOX_ORDERS_LIST_SCREEN,
  INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
];

/** Here the user steps to the previous or next inbox item. */
export const INBOX_DETAILS_SCREEN_ROUTES: readonly string[] = [
  PATIENT_CASE_DETAILS,
  INBOX_LABS_AND_IMAGING_DETAILS,
  INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  INBOX_ORDER_DETAILS,
  INBOX_ORDERS_GROUPING_DETAILS,
  INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
];
