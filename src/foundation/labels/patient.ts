export const patientLabels = {
  GENDER_ACRONYMS: {
    F: 'F',
    M: 'M',
  },

  FULL_GENDER_STRINGS: {
    FEMALE: 'Female',
    MALE: 'Male',
  },

  PATIENT_BANNER_TAP_ACTIONS: {
    EXPAND: 'Expand',
    COLLAPSE: 'Collapse',
  },

  CALL_OPTIONS: {
    HIDE_MY_NUMBER: 'Hide my number (*67)',
  },

  CALL_PULL_OVER_ACTIONS: {
    HIDE_MY_NUMBER: 'Hide my number (*67)',
    DISCLOSE_MY_NUMBER: 'Disclose my number',
  },

  PRACTITIONER_DATA: {
    USER_ID: 'practitionerUserId',
  },
} as const;
