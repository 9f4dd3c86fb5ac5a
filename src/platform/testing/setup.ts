import type * as FakeDevice from './fake_device';

// Runs before each test file: the devices' own modules have no counterpart in Node.
/* eslint-disable @typescript-eslint/no-require-imports -- a mock's factory runs before any import */
const mockModules = () => (require('./fake_device') as typeof FakeDevice).fakeModules;

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => mockModules().netinfo);
jest.mock('expo-secure-store', () => mockModules().secureStore);
jest.mock('expo-local-authentication', () => mockModules().localAuthentication);
jest.mock('expo-crypto', () => mockModules().crypto);
jest.mock('expo-clipboard', () => mockModules().clipboard);
jest.mock('expo-intent-launcher', () => mockModules().intentLauncher);
jest.mock('expo-application', () => mockModules().application);
jest.mock('expo-device', () => mockModules().device);
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-pdf', () => 'Pdf');
