export const inboxLabels = {
  INBOX_COUNT: {
    ENCOUNTERS: 'Encounters',
    PATIENT_CASES: 'Patient Cases',
    LABS_IMAGING: 'Labs/Imaging',
    URGENT: 'Urgent',
    ORDERS_RXS_AUTHS: 'Orders/Rxs/Auths',
    CLINICAL_DOCUMENTS: 'Clinical Documents',
    ADMIN_PHONE_MESSAGES: 'Admin/ Phone Messages',
    UNKNOWN_DOCUMENTS: 'Unknown Documents',
    NEED_FOLLOWUP: 'Need Followup',
    CRITICAL: 'Critical',
    ABNORMAL: 'Abnormal',
    PATIENT_CASE: 'Patient Case',
  },

  INBOX_FILTERS: {
    SELECT_DEPT_MSG: 'Select at least one Department to view Users and Roles',
    YES: 'Yes',
    NO: 'No',
  },

  INBOX_FILTERS_COUNT: {
    SELECTED_DEPARTMENTS_COUNT: 'inbox selected departments count',
    SELECTED_USER_AND_ROLES_COUNT: 'inbox selected user and roles count',
  },

  UsersAndRolesFilterCategory: {
    TESKEL: 'teskel',
    PRACTICE_ROLES: 'Practice Roles',
    STAFF: 'Staff',
    USERS: 'Users',
  },

  INBOX_SELECTED_DOCUMENT: {
    DOCUMENT_CLASS: 'Documentclass',
    DOCUMENT_SUBCLASS: 'Documentsubclass',
    DOCUMENT_COUNT: 'DocumentCount',
    DOCUMENT_NAME: 'DocumentName',
    DOCUMENT_ID: 'Documentid',
    IS_CONSOLIDATED_DOCUMENT: 'IsConsolidatedDocument',
    CONSOLIDATED_DOCUMENTS: 'ConsolidatedDocuments',
    ANALYTE_VIEW: 'Analyte View',
  },

  NAVIGATED_FROM_OPTIONS: {
    NEXT: 'Next',
    PREVIOUS: 'Previous',
  },
} as const;
