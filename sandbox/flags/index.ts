/*
 * Puts together the settings that the app reads, one set for before sign-in and one for the staff
 * of a practice. Both take the origin of the running sandbox, from which they build their links
 * and sign-in addresses. A practice's set begins with one of two feature sets, the small one for
 * the plain practice and the full one for the others, and later spreads add to it or replace its
 * values, so their order matters. Values are flat: whatever has a structure is turned into JSON
 * text first.
 */
import { HELP_CENTER_URL_KEYS } from '../../src/foundation/config_flags';
import { featureTogglesInUse } from '../../src/foundation/feature_toggles';
import { practiceIds } from '../data/practices';
import { maskingText } from '../data/patients';
import { clientId, endpoints, redirectUrl } from '../service/identity';
import { messages } from './messages';

type Flags = Record<string, boolean | number | string>;

/** Structured settings travel as JSON texts. */
const json = (value: unknown) => JSON.stringify(value);

/**
 * Both sets of flags include these addresses, so that sign-in before and after the choice of a
 * practice goes to the same origin.
 */
const identity = (origin: string): Flags => {
  const { authorization, token, endSession } = endpoints(origin);
  return {
    OKTA_ISSUER: origin,
    UIAM_BASE_URL: authorization,
    OKTA_TOKEN_URL: token,
    END_SESSION_ENDPOINT: endSession,
  };
};

/** What everyone gets before sign-in. */
export const globalFlags = (origin: string): Flags => ({
  ...identity(origin),
  // "0" puts no list in force.
  ENABLED_PRACTICES_FOR_ANDROID: '0',
  DISABLED_PRACTICES_FOR_ANDROID: practiceIds.notEnabled,
  ENABLE_AMPLITUDE_LOGGING: true,
  ENABLE_CUSTOM_INFO_BAR: true,
  CUSTOM_INFO_BAR_CONFIG: json({ infoText: 'Invented patients only', tagText: 'Sandbox' }),
  EULA_URLS: `${origin}/sandbox/documents/licence`,
  PRIVACY_POLICY_URL: `${origin}/sandbox/documents/privacy`,
  LICENSE_URL: `${origin}/sandbox/about`,
  CONTACT_SUPPORT_URL: `${origin}/sandbox/help/contact-support`,
  LUMORA_PLAYSTORE_LINK: `${origin}/sandbox/help/store`,
  MESSAGE_CONSTANTS: json(messages),
});

const homeItem = (itemCode: string, title: string, sequence: number) => ({
  title,
  subTitle: '',
  itemCode,
  sequence,
  canShow: true,
  iconName: '',
});

/**
 * Stands apart from the home screen because the practice with few features shows it as the only
 * tile of its list section.
 */
const scheduleTile = homeItem('todaysSchedule', 'Today’s Schedule', 1);

const homeScreen = {
  listSection: [scheduleTile, homeItem('inboxUpdates', 'Inbox', 2)],
  gridSection: [],
  bottomListSection: [
    homeItem('helpCenter', 'Help Center', 1),
    homeItem('giveFeedback', 'Give Feedback', 2),
    homeItem('reportIssue', 'Report Issue', 3),
  ],
};

/**
 * The values, not the property names, are the keys under which the flags are sent, so a toggle
 * added to featureTogglesInUse is on in the full set without a change here.
 */
const toggles = Object.values(featureTogglesInUse);

/** Everything on, but for what takes a choice from the user or shows only once. */
const everyFeature: Flags = {
  ...Object.fromEntries(toggles.map((key) => [key, true])),
  [featureTogglesInUse.APP_SETTING_DISABLE_APP_TIMEOUT]: false,
  [featureTogglesInUse.HOME_SCREEN_USER_SENTIMENT_RATING]: true,
  ANDROID_HOME_SCREEN_CONFIGURATION: json(homeScreen),
};

/**
 * Starts from the full set and switches features off, so a new toggle is on here too unless it is
 * listed below the spread. The inbox loses both its toggle and its tile on the home screen.
 */
const fewFeatures: Flags = {
  ...everyFeature,
  ANDROID_HOME_SCREEN_CONFIGURATION: json({ ...homeScreen, listSection: [scheduleTile] }),
  [featureTogglesInUse.HOME_SCREEN_TIP_CARD]: false,
  [featureTogglesInUse.APPOINTMENTS_SHOW_WEEKVIEW_SELECTION]: false,
  [featureTogglesInUse.INBOX]: false,
  [featureTogglesInUse.PATIENT_BANNER_GPAL]: false,
  [featureTogglesInUse.ENABLE_PATIENT_CALL]: false,
  [featureTogglesInUse.ENABLE_MEDICATION_TIMELINE]: false,
};

/**
 * A function and not a constant, as the links need the origin, which is known only when the flags
 * are asked for.
 */
const tipCards = (origin: string) => [
  {
    title: 'See your week',
    content: 'Swipe the days above your schedule to look ahead.',
    linkTitle: 'Read more',
    linkToResource: `${origin}/sandbox/help/APPOINTMENTS`,
    showLaterMessage: 'Not now',
    shouldShowCross: true,
    isShown: true,
  },
  {
    title: 'Log in with your finger',
    content: 'Switch on fingerprint login in the settings.',
    linkTitle: 'Read more',
    linkToResource: `${origin}/sandbox/help/fingerprint`,
    showLaterMessage: '',
    shouldShowCross: true,
    isShown: true,
  },
];

/**
 * The wide range of dates keeps the card from depending on the day on which the sandbox runs.
 */
const ratingCard = {
  startDate: '2024, January, 1',
  endDate: '2099, December, 31',
  title: 'How do you like Lumora Mobile?',
  commentBoxTitle: 'What could be better?',
  rateOnPlaystoreAlert: {
    title: 'Thank you!',
    alertMessage: 'Would you also like to rate the app in the store?',
    submitBtnText: 'Rate',
    cancelBtnText: 'Not now',
  },
};

/**
 * Sent as an object that maps each type to itself, as in { LETTER: 'LETTER' }, so a type listed
 * twice would appear once.
 */
const documentTypes = [
  ...[
    'INTERPRETATION',
    'LABRESULT',
    'IMAGINGRESULT',
    'CLINICALDOCUMENT',
    'ORDER',
    'VACCINE',
    'SURGERY',
    'PRESCRIPTION',
  ],
  ...[
    'PATIENTINFO',
    'DME',
    'PHYSICIANAUTH',
    'ADMIN',
    'PHONEMESSAGE',
    'CORRECTIVELENS',
    'ENCOUNTERDOCUMENT',
    'LETTER',
    'PATIENTCASE',
  ],
];

/**
 * The idp of the first entry has to match a key of identityProviders in the practices data and the
 * impersonation flag in practiceFlags. Change all three together.
 */
const signInOptions = [
  { name: 'Lakeshore Health ID', idp: '0oalakeshore', isEnabled: true },
  { name: 'Lumora account', idp: '0', isEnabled: true },
];

/** What the staff of one practice get. */
export const practiceFlags = (origin: string, practiceId: string): Flags => ({
  ...(practiceId === practiceIds.plain ? fewFeatures : everyFeature),
  ...identity(origin),
  OKTA_REDIRECT_URL: redirectUrl(origin),
  PKCE_CLIENT_ID: clientId,
  UIAM_IDP: '',
  USER_IMPERSONATION_UIAM_IDP: '0oalakeshore',
  ...(practiceId === practiceIds.singleSignOn
    ? { SSO_LOGIN_ARRAY_STRING: json(signInOptions), DISABLE_SCREEN_CAPTURE: true }
    : {}),
  HOMESCREEN_TIPCARD_CONFIGURATION: json(tipCards(origin)),
  HOMESCREEN_USER_SENTIMENT_RATING_CONFIG: json(ratingCard),
  HELP_CENTER_CONTENT_URL: `${origin}/sandbox/help/center`,
  HELP_CENTER_URLS: json(
    Object.fromEntries(
      Object.keys(HELP_CENTER_URL_KEYS).map((key) => [key, `${origin}/sandbox/help/${key}`]),
    ),
  ),
  APP_TIMEOUT: '10',
  USER_PERM_CACHE_DURATION_FOR_BLOCKED_PATIENT: '300',
  MEDICATION_DISCLAIMER:
    'This list includes medications reported by pharmacies. Please confirm it with the patient.',
  NON_CONSENT_DISCLAIMER:
    'The patient has not agreed to the download of pharmacy records, so this list may be incomplete.',
  MAXIMUM_QUERY_LENGTH: 6000,
  PATIENT_LASTNAME_MASKINGTEXT: maskingText,
  SUPPORTED_DOCUMENT_TYPES: json(Object.fromEntries(documentTypes.map((type) => [type, type]))),
  MESSAGE_CONSTANTS: json(messages),
});
