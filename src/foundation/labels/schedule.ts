export const scheduleLabels = {
  APPOINTMENT_CARD: {
    APPOINTMENT_SELECTION_VIEW: 'appointmentselectionview',
    APPOINTMENT_SELECTION_DAY: 'appointmentselectionday',
    APPOINTMENT_DATE: 'AppointmentDate',
    APPOINTMENT_DURATION: 'appointmentduration',
    APPOINTMENT_CHECKOUT_TIME: 'appointmentcheckouttime',
    APPOINTMENT_CHECKIN_TIME: 'appointmentcheckintime',
    APPOINTMENT_TYPE: 'appointmenttype',
    ENCOUNTER_ID: 'encounterid',
    ENCOUNTER_STATUS: 'encounterdtatus',
    ENCOUNTER_TYPE: 'encountertype',
    PATIENT_STATUS: 'patientStatus',
    PRACTICE_ID: 'practiceId',
    IS_PATIENT_BLOCKED: 'IsPatientBlocked',
    DEPARTMENT_IDS: 'departmentIds',
    NOTES: 'Notes',
  },

  APPOINTMENT_SCHEDULE: {
    BEGIN_DATE_TIME: 'beginDateTime',
    SECTION_NAME: 'sectionName',
    PREPPED: 'Prepped',
    URGENT: 'Urgent',
  },

  CALENDAR: {
    SELECT_DATE: 'Select date',
    APPLY: 'Apply',
  },

  ENCOUNTER_STATUS_TYPE: {
    READY_FOR_PROVIDER: 'Ready For Provider',
    READY_FOR_STAFF: 'Ready For Staff',
    CHECK_OUT: 'Check-out',
    CHECKED_OUT: 'Checked out',
    ARRIVED: 'Arrived',
    WITH_STAFF: 'With Staff',
  },

  SCHEDULE_PREFERENCES: {
    PROVIDER: 'Provider',
    DEPARTMENT: 'Department',
  },

  SCHEDULE_FILTERS: {
    YES: 'Yes',
    NO: 'No',
    NO_RESULT_FOUND: 'No Result Found',
    STATUS: 'Status',
    ALL: 'All',
    SELECTED: 'Selected',
    SELECT_ALL: 'Select All',
    SET_AS_DEFAULT: 'Set as Default',
    DEFAULT_NOT_SAVED: 'Default not saved',
    DEFAULT_NOT_SAVED_MSG: 'Your filters apply until you log out, but could not be saved as your default.',
    SEARCH: 'Search appointments',
  },

  SCHEDULE_FILTERS_COUNT: {
    SELECTED_DEPARTMENTS_COUNT: 'schedule selected departments count',
    SELECTED_PROVIDERS_COUNT: 'schedule selected providers count',
    SELECTED_STATUS: 'schedule selected status',
  },
} as const;
