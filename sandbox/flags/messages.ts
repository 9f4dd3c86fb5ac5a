import { builtInMessages } from '../../src/foundation/built_in_messages';
import type { MESSAGE_CONSTANTS_KEYS } from '../../src/foundation/config_flags';

type Table = typeof MESSAGE_CONSTANTS_KEYS;
type KeysOf<Group> = Group extends string ? never : keyof Group;
type MessageKey =
  | { [Key in keyof Table]: Table[Key] extends string ? Key : never }[keyof Table]
  | { [Key in keyof Table]: KeysOf<Table[Key]> }[keyof Table];

/** The texts that the flag service words for the app; the type asks for every one. */
export const messages: Record<MessageKey, string> = {
  ...builtInMessages,

  OFFLINE_TITLE: 'No network connection',
  OFFLINE_MSG: 'Please check your network connection and try again.',
  NETWORK_ERROR: 'There was a problem connecting to your network. Please check your network connection.',
  API_ERROR: 'Something went wrong on our side. Please try again.',
  ERROR_TITLE: 'Something went wrong',
  ERROR_MSG: 'We could not complete your request. Please try again.',
  TRY_AGAIN: 'Try Again',
  UNABLE_TO_FETCH: 'We could not load this page. Please try again later.',
  UNAUTHORIZED_ERROR: 'You are not allowed to see this information.',
  INVALID_SESSION_TOKEN: 'Your session has ended. Please log in again.',
  TOKEN_EXPIRY: 'Your fingerprint login has expired. Please log in with your password.',

  STEPS_TO_FIND_USERNAME: 'How to find your username',
  LOGIN_INTO_LUMO_DESKTOP: 'Log in to Lumora on your computer.',
  HOW_TO_CHECK_USERNAME: 'Look at the top right corner. Your username stands beside your name.',
  ENTER_USERNAME: 'Enter that username here.',
  NEW_USER_REGISTRATION_PARTICIPATION_REQUEST_HEADER:
    'Your practice is not yet part of the beta. Would you like to take part?',
  NEW_USER_REGISTRATION_REQUEST_DESCRIPTION: 'Please let my practice take part in the beta of Lumora Mobile.',

  BIOMETRIC_NOT_SET: 'No fingerprint is set up on this phone.',
  CONTEXT_DEPARTMENT_CHANGED: 'Your department has been changed.',

  GOOD_MORNING: 'Good morning',
  GOOD_AFTERNOON: 'Good afternoon',
  GOOD_EVENING: 'Good evening',
  WELCOME: 'Welcome',

  HELP_SCREEN_TITLE: 'Help is close',
  HELP_SCREEN_MSG: 'Tap the question mark on any page to read how it works.',
  SCHEDULE_SCREEN_TITLE: 'Your day at a glance',
  SCHEDULE_SCREEN_MSG: 'See who is coming, who has arrived and who is ready for you.',
  SEARCH_SCREEN_TITLE: 'Find any patient',
  SEARCH_SCREEN_MSG: 'Search by name, date of birth or phone number.',
  INBOX_SCREEN_TITLE: 'Keep up with your inbox',
  INBOX_SCREEN_MSG: 'Read results, orders and patient cases between two visits.',
  PATIENT_CHART_SCREEN_TITLE: 'The chart in your pocket',
  PATIENT_CHART_SCREEN_MSG: 'Allergies, medications, results and visits are one tap away.',

  APPLY_CHANGES: 'Apply changes?',
  SCHEDULE_FILTERS_DEPT_ANNOTATION: 'Showing appointments of the selected departments',
  SCHEDULE_FILTERS_PROVIDER_ANNOTATION: 'Showing appointments of the selected providers',
  INBOX_FILTER_ANNOTATION: 'Showing items of the selected departments, users and roles',
  SHOWING_FROM_SELECTED_DEPTS: 'Showing users of the selected departments',
  SET_INBOX_FILTERS: 'Choose whose items you want to see.',
  NO_DATA_TO_DISPLAY: 'Nothing to show',
  TRY_CHECKING_YOUR_FILTER_SELECTION: 'Try checking your filter selection',
  EMPTY_APPOINTMENT_SLOT_ALERT: 'Nobody is booked for this time.',

  SEARCH_PATIENT_DESCRIPTION: 'Search by name, patient ID, date of birth, phone number or insurance number.',
  SEARCH_DESC: 'Enter a name to find a patient.',
  MIN_CHARACTER_TEXT: 'Enter at least 3 characters',
  BLOCKED_PATIENT_ALERT_MSG: 'You do not have access to this patient.',
  CALL_FAILURE_ALERT_MSG: 'The call could not be started. Please try again.',
  PATIENT_CONTACT_PREFERENCES_DISCLAIMER: 'Please respect how the patient wishes to be contacted.',

  WARNINGS_ALERT_MESSAGE:
    'Drug warnings could not be loaded. Please check them on your computer before you prescribe.',
  PROBLEMS_API_FAILURE_MESSAGE: 'Problems could not be loaded.',
  PREGNANCY_PROBLEMS_API_FAILURE_MESSAGE: 'Pregnancy problems could not be loaded.',
  NONE_RECORDED_PROBLEM_HELP_TEXT: 'No problems have been recorded for this patient.',
  NONE_RECORDED_MEDICATION_HELP_TEXT: 'No medications have been recorded for this patient.',
  NO_TABLE_VIEW: 'No table view',
  NO_TABLE_VIEW_HELP_TEXT_FOR_LAB_RESULT:
    'This result has no values that can be shown in a table. Please see its attachments.',
  PATIENT_ACCESS_TO_RESULTS_TEXT: 'This result is confidential and is not shown in the patient portal.',

  EMAIL_PLACEHOLDER: 'This email will be used by the Lumora mobile team for communication purposes.',
  EMAIL_NOT_REGISTERED: 'Email not registered',
  SALESFORCE_ACCOUNT_FAILURE:
    'Your email address is not registered with our support desk. Register in the Success Community first.',
  GO_TO_SUCCESS_COMMUNITY: 'Go to Success Community',
  CASE_SUBJECT_MISSING_ERROR: 'Please enter a subject.',
  CASE_DESCRIPTION_MISSING_ERROR: 'Please describe the problem.',
  CHARACTER_LIMIT_EXCEEDED: 'You have reached the limit of 255 characters.',
};
