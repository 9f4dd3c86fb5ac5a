export const signinLabels = {
  LD_CONNECTION_CONFIGS: {
    CONFIG_SOURCE: 'ConfigSource',
    LD_CONNECTION_FAILURE_TITLE: 'Error',
    LD_CONNECTION_FAILURE_MSG:
      "Unfortunately, we're unable to fulfil your request. Please try after sometime. Should the issue persist, please contact support.",
    KIND: { CONTEXT: 'context' },
    EHR: { CORVIA: 'corvia' },
  },

  PRACTICE_CONFIG_PROVIDER_TYPE: {
    LAUNCH_DARKLEY: 'LaunchDarkly',
  },

  RSA_CRYPTO: {
    PRIVATE_KEY_HEADER: '-----BEGIN RSA PRIVATE KEY-----\n',
    PRIVATE_KEY_FOOTER: '\n-----END RSA PRIVATE KEY-----',
  },

  NEW_USER_REGISTRATION: {
    REQUESTED_PRACTICES_LIST: 'REQUESTED_PRACTICES_LIST',
    SUBJECT: 'Subject',
    DESCRIPTION: 'Description',
    REQUESTED: 'Requested',
  },

  ALERT_LABLES: {
    REQUEST_SUBMITED: 'Request Submitted',
    YES: 'Yes',
    CANCEL: 'Cancel',
  },
} as const;
