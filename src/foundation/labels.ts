import { chartLabels } from './labels/chart';
import { codes } from './labels/codes';
import { documentsLabels } from './labels/documents';
import { inboxLabels } from './labels/inbox';
import { patientLabels } from './labels/patient';
import { scheduleLabels } from './labels/schedule';
import { signinLabels } from './labels/signin';
import { supportLabels } from './labels/support';
import { texts } from './labels/texts';

/** The vocabulary that the whole app shares: built-in texts, storage keys, field names and codes. */
export const LabelConstants = {
  ...codes,
  ...texts,
  ...chartLabels,
  ...patientLabels,
  ...scheduleLabels,
  ...documentsLabels,
  ...inboxLabels,
  ...supportLabels,
  ...signinLabels,
} as const;

export const ErrorCodes = {
  UNAUTHORISED_ACCESS: 401,
  ACCESS_FORBIDDEN: 403,
  /** How the load balancer words its refusal of callers from abroad. */
  OUTSIDE_GEOGRAPHY: 'awselb',
} as const;

/** Messages of a failed sign-in or token refresh, as the identity service words them. */
export const ErrorLabels = {
  USER_CANCELLED: 'User cancelled flow',
  TOKEN_EXPIRY: 'The refresh token is invalid or expired.',
} as const;

export const DocumentClass = {
  INTERPRETATION: 'INTERPRETATION',
  LABRESULT: 'LABRESULT',
  IMAGINGRESULT: 'IMAGINGRESULT',
  CLINICALDOCUMENT: 'CLINICALDOCUMENT',
  ORDER: 'ORDER',
  VACCINE: 'VACCINE',
  SURGERY: 'SURGERY',
  PRESCRIPTION: 'PRESCRIPTION',
  PATIENTINFO: 'PATIENTINFO',
  DME: 'DME',
  PHYSICIANAUTH: 'PHYSICIANAUTH',
  ADMIN: 'ADMIN',
  PHONE_MESSAGE: 'PHONEMESSAGE',
  CORRECTIVELENS: 'CORRECTIVELENS',
  PATIENTCASE: 'PATIENTCASE',
} as const;

/** What can happen to a medication's order. */
export const OrderEventType = {
  FILL: 'FILL',
  ENTER: 'ENTER',
  END: 'END',
  START: 'START',
  HIDE: 'HIDE',
  DENIED: 'DENIED',
  PRESCRIBE: 'PRESCRIBE',
  ADMINISTER: 'ADMINISTER',
  DISPENSE: 'DISPENSE',
} as const;

export const UnicodeConstants = { BULLET_POINT: '\u2022', TRADEMARK: '\u2122' } as const;

export const ExpandedPatientBannerVariants = { NOTES: 'notes', CHART: 'chart', NONE: 'none' } as const;

export const TimelineCardVariant = { INBOX: 'Inbox', CHART: 'Chart' } as const;

export const LoginButtonsVariant = {
  ENABLED: 'Enabled',
  DISABLED: 'Disabled',
  REQUESTED: 'Requested',
  EXISTING: 'Existing',
} as const;

/** The onboarding pages, in their order. */
export const OnboardingWorkflownames = {
  SCHEDULES: 'Schedules',
  INBOX: 'Inbox',
  PATIENT_SEARCH: 'PatientSearch',
  CHART: 'Chart',
  HELP: 'Help',
} as const;

export const ScheduleFiltersTabTitles = { DEPARTMENT: 'Department', PROVIDER: 'Provider' } as const;

export const InboxFiltersTabTitles = {
  DEPARTMENTS: 'Departments',
  USER_AND_ROLES: 'Users and Roles',
} as const;

export const ContactSupportTabTitles = {
  OPEN_ISSUES: 'Open Issues',
  CLOSED_ISSUES: 'Closed Issues',
} as const;
