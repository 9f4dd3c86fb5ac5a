import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withAppBuildGradle, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Build settings come from the environment; .env.example describes each. None has a secret as its default:
 * an unset setting is the empty text, which the app treats as "not configured".
 */
const settings = [
  'ENVIRONMENT',
  'API_URL',
  'DEMO_API_URL',
  'DEMO_HELP_CENTER_URL',
  'DEMO_PRACTICE_NAME',
  'IS_SUPPORT_LOGIN',
  'CONTACT_SUPPORT_URL',
  'DUMMY_TEST_USER_ID',
  'DUMMY_TEST_USER_NAME',
  'DUMMY_TEST_USER_PASSWORD',
  'RSA_PRIVATE_KEY_FOR_LD',
  'PROD_RSA_PRIVATE_KEY_FOR_LD',
  'INTERNAL_USER_EMAIL_DOMAIN',
  'FLAGS_BASE_URI',
  'FLAGS_STREAM_URI',
  'FLAGS_EVENTS_URI',
] as const;

/** Asking to place calls would otherwise keep the store from offering the app to tablets. */
const withOptionalPhone: ConfigPlugin = (config) =>
  withAndroidManifest(config, (file) => {
    file.modResults.manifest['uses-feature'] = [
      { $: { 'android:name': 'android.hardware.telephony', 'android:required': 'false' } },
    ];
    return file;
  });

const withReleaseKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (file) => {
    file.modResults.contents += '\napply from: "$projectRoot/scripts/release_key.gradle"\n';
    return file;
  });

const config: ExpoConfig = {
  name: 'Lumora Mobile',
  slug: 'lumora-mobile',
  scheme: process.env.APP_SCHEME ?? 'lumora',
  version: process.env.APP_VERSION ?? '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  android: {
    package: process.env.ANDROID_PACKAGE ?? 'mobile.lumora',
    versionCode: Number(process.env.APP_BUILD ?? 1),
    allowBackup: false,
    // The app draws behind the system's bars, and such a window is no longer resized for the keyboard.
    softwareKeyboardLayoutMode: 'pan',
    adaptiveIcon: {
      foregroundImage: './assets/icon_foreground.png',
      monochromeImage: './assets/icon_monochrome.png',
      backgroundColor: '#4E2D82',
    },
    permissions: ['android.permission.CALL_PHONE', 'android.permission.USE_BIOMETRIC'],
    // What libraries and the project's template ask for, but no screen needs
    blockedPermissions: [
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.VIBRATE',
      'android.permission.WAKE_LOCK',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    ...(process.env.GOOGLE_SERVICES_FILE ? { googleServicesFile: process.env.GOOGLE_SERVICES_FILE } : {}),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-font',
    'expo-secure-store',
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' }],
    ['expo-build-properties', { android: { usesCleartextTraffic: false } }],
    // Without the plug-in for timings, which would report the address of every request, and with it patients' ids
    ...(process.env.GOOGLE_SERVICES_FILE
      ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics']
      : []),
  ],
  extra: {
    firebase: Boolean(process.env.GOOGLE_SERVICES_FILE),
    settings: Object.fromEntries(settings.map((name) => [name, process.env[name] ?? ''])),
  },
};

export default withReleaseKey(withOptionalPhone(config));
