/**
 * What the app says where the practice hasn't worded it. Failures of no known kind are missing, since each dialog and
 * error view has its own words for them; so are the hints under "None recorded", which can do without.
 */
export const builtInMessages = {
  VERSION_UPGRADE_NEEDED_MSG:
    'This version of the app is no longer supported. Please install the latest version.',
  PATIENTS_MODAL_TEXT:
    'This app is for clinicians and practice staff. To see your own records, please use the patient portal of your practice.',
  NEW_USER_REGISTRATION_ACCESS_REQUESTED: 'Access requested',
  NEW_USER_REGISTRATION_REQUEST_IN_PROCESS:
    'We have your request and will write to you as soon as your practice can take part.',
  LOGOUT_CONFIRMATION: 'Log out?',
  LOGOUT_MSG: 'You will have to log in again to use the app.',
  EXIT: 'Close the app?',
  EXIT_MSG: 'Do you want to close Lumora Mobile?',
  FINGERPRINT_NOT_ENABLED: 'Fingerprint not set up',
  FINGERPRINT_NOT_SET:
    'Add a fingerprint in the settings of your phone, then switch on fingerprint login here.',
  SAVE_CHANGES: 'Save changes?',
  FILTER_CANCEL_ALERT_MSG: 'You have changed your filters. Do you want to save them?',
  FILTER_SET_AS_DEFAULT_ALERT_TITLE: 'Not set as default',
  FILTER_SET_AS_DEFAULT_ALERT_MSG:
    'Your selection will be used only until you log out. Do you want to continue?',
  MISSING_INFORMATION: 'Nothing selected',
  MINIMUM_FILTER_ALERT_MSG:
    'Without a department and a provider your schedule shows the whole practice. Do you want to continue?',
  INBOX_MINIMUM_FILTER_ALERT_MSG:
    'Without a department your inbox shows no categories. Do you want to continue?',
  INBOX_PARTIAL_FILTER_ALERT_MSG: 'Please select at least one user or role.',
  NO_USERS_AND_ROLES_SELECTED: 'No users or roles selected',
  MAX_LIMIT_EXCEEDED: 'Too many selected',
  SCHEDULE_FILTER_MAX_LIMIT_EXCEEDED_MSG: 'Please select fewer departments or providers.',
  INBOX_FILTER_LIMIT_EXCEEDED: 'Please select fewer departments, users or roles.',
  INVALID_PATIENT: 'This item is not linked to a patient and cannot be opened here.',
  DENIED_MSG_TITLE: 'Access denied',
  DENIED_MSG: 'You are not allowed to open this record. ',
  DENIED_SUB_MSG: 'Please ask your administrator if you need access. ',
  NO_ACCESS_MSG_TITLE: 'No access',
  NO_ACCESS_MSG: 'Your role gives no access to this record. ',
  NO_ACCESS_SUB_MSG: 'Please ask your administrator if you need access. ',
  NEXT_ACTION_MEG: 'Do you want to go on to the next patient?',
  PREV_ACTION_MEG: 'Do you want to go back to the previous patient?',
  DOCUMENT_STATUS_UNSUPPORTED_MESSAGE:
    'Documents with this status cannot be opened here. Please use your computer.',
  TELEHEALTH_NOT_ENABLED_FOR_ANDROID_MSG:
    'Video visits cannot be started from this app yet. Please use your computer.',

  OFFLINE_TITLE: 'No network connection',
  OFFLINE_MSG: 'Please check your network connection and try again.',
  NETWORK_ERROR: 'There was a problem connecting to your network. Please check your network connection.',
  ERROR_TITLE: 'Something went wrong',
  UNABLE_TO_FETCH: 'We could not load this page. Please try again later.',
  INVALID_SESSION_TOKEN: 'Your session has ended. Please log in again.',
  TOKEN_EXPIRY: 'Your fingerprint login has expired. Please log in with your password.',

  STEPS_TO_FIND_USERNAME: 'How to find your username',
  LOGIN_INTO_LUMO_DESKTOP: 'Log in to Lumora on your computer.',
  HOW_TO_CHECK_USERNAME: 'Look at the top right corner. Your username stands beside your name.',
  ENTER_USERNAME: 'Enter that username here.',
  NEW_USER_REGISTRATION_PARTICIPATION_REQUEST_HEADER:
    'Your practice is not yet part of the beta. Would you like to take part?',
  NEW_USER_REGISTRATION_REQUEST_DESCRIPTION: 'Please let my practice take part in the beta of Lumora Mobile.',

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

  SCHEDULE_FILTERS_DEPT_ANNOTATION: 'Showing appointments of the selected departments',
  SCHEDULE_FILTERS_PROVIDER_ANNOTATION: 'Showing appointments of the selected providers',
  INBOX_FILTER_ANNOTATION: 'Showing items of the selected departments, users and roles',
  NO_DATA_TO_DISPLAY: 'No data to display',
  TRY_CHECKING_YOUR_FILTER_SELECTION: 'Try checking your filter selection',

  SEARCH_PATIENT_DESCRIPTION: 'Search by name, patient ID, date of birth, phone number or insurance number.',
  CALL_FAILURE_ALERT_MSG: 'The call could not be started. Please try again.',
  PATIENT_CONTACT_PREFERENCES_DISCLAIMER: 'Please respect how the patient wishes to be contacted.',

  WARNINGS_ALERT_MESSAGE:
    'Drug warnings could not be loaded. Please check them on your computer before you prescribe.',
  PROBLEMS_API_FAILURE_MESSAGE: 'Problems could not be loaded.',
  PREGNANCY_PROBLEMS_API_FAILURE_MESSAGE: 'Pregnancy problems could not be loaded.',
  NO_TABLE_VIEW: 'No table view',
  NO_TABLE_VIEW_HELP_TEXT_FOR_LAB_RESULT: 'This result has no values that can be shown in a table.',
  PATIENT_ACCESS_TO_RESULTS_TEXT: 'This result is confidential.',

  EMAIL_PLACEHOLDER: 'This email will be used by the Lumora mobile team for communication purposes.',
  EMAIL_NOT_REGISTERED: 'Email not registered',
  SALESFORCE_ACCOUNT_FAILURE:
    'Your email address is not registered with our support desk. Register in the Success Community first.',
  GO_TO_SUCCESS_COMMUNITY: 'Go to Success Community',
  CHARACTER_LIMIT_EXCEEDED: 'You have reached the limit of 255 characters.',
};
