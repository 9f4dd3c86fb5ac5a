import Constants from 'expo-constants';

/** Settings that a build is given through its environment; see .env.example. */
export interface BuildSettings {
  ENVIRONMENT: string;
  API_URL: string;
  /** The demo account's own back end, which holds no patient data. */
  DEMO_API_URL: string;
  DEMO_HELP_CENTER_URL: string;
  /** The practice that the practice list shows first. */
  DEMO_PRACTICE_NAME: string;
  IS_SUPPORT_LOGIN: string;
  CONTACT_SUPPORT_URL: string;
  DUMMY_TEST_USER_ID: string;
  DUMMY_TEST_USER_NAME: string;
  DUMMY_TEST_USER_PASSWORD: string;
  RSA_PRIVATE_KEY_FOR_LD: string;
  PROD_RSA_PRIVATE_KEY_FOR_LD: string;
  INTERNAL_USER_EMAIL_DOMAIN: string;
  FLAGS_BASE_URI: string;
  FLAGS_STREAM_URI: string;
  FLAGS_EVENTS_URI: string;
}

declare global {
  /** The local server writes these into the page it serves, so that one browser build runs on any port. */
  var __BUILD_SETTINGS__: Partial<BuildSettings> | undefined;
}

const built = Constants.expoConfig?.extra?.settings as Partial<BuildSettings> | undefined;

/** The value of one build setting; an unset one is the empty text. Read at each call, so tests can change it. */
export const buildSetting = (name: keyof BuildSettings): string =>
  globalThis.__BUILD_SETTINGS__?.[name] ?? built?.[name] ?? '';
