/** What the app asks and refuses, where the practice hasn't worded it. */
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
};
