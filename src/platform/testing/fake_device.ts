/*
 * Keeps one changeable phone in memory and builds on it the modules that the test setup puts in
 * place of the native ones. Their functions look at the phone on each call, so a test can change
 * an answer at any moment before it is asked for. Texts, clipboard and intents that the app writes
 * land in the same object. Nothing here resets it between the tests of a file.
 */
import { createHash, randomUUID } from 'node:crypto';

import type { LocalAuthenticationResult } from 'expo-local-authentication';

type Listener<Value> = (value: Value) => void;

/** The phone that unit tests run on: they set what it answers and read what it was asked to do. */
export const fakeDevice = {
  connected: true as boolean | null,
  networkListeners: new Set<Listener<{ isConnected: boolean | null }>>(),
  /** Changes the connection and tells whoever watches it. */
  setConnected(connected: boolean | null) {
    // Set before the listeners run, so that one which fetches the state in answer gets the new
    // value. Assigning connected directly tells nobody.
    this.connected = connected;
    this.networkListeners.forEach((report) => report({ isConnected: connected }));
  },
  /** A sensor level as the system names it: 3 is strong, 0 none. */
  biometricLevel: 3,
  finger: { success: true } as LocalAuthenticationResult,
  secureTexts: new Map<string, string>(),
  clipboard: '',
  /** System pages and calls that the app asked for. */
  intents: [] as { action: string; data?: string }[],
};

export const fakeModules = {
  netinfo: {
    __esModule: true,
    default: {
      configure: () => {},
      fetch: async () => ({ isConnected: fakeDevice.connected }),
      // A new listener isn't told the present state, only later changes through setConnected. The
      // function returned takes it off again.
      addEventListener: (report: Listener<{ isConnected: boolean | null }>) => {
        fakeDevice.networkListeners.add(report);
        return () => fakeDevice.networkListeners.delete(report);
      },
    },
  },
  secureStore: {
    // Null stands for a missing key only; an empty text comes back as it is.
    getItemAsync: async (key: string) => fakeDevice.secureTexts.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void fakeDevice.secureTexts.set(key, text),
    deleteItemAsync: async (key: string) => void fakeDevice.secureTexts.delete(key),
  },
  localAuthentication: {
    SecurityLevel: { NONE: 0, SECRET: 1, BIOMETRIC_WEAK: 2, BIOMETRIC_STRONG: 3 },
    getEnrolledLevelAsync: async () => fakeDevice.biometricLevel,
    authenticateAsync: async () => fakeDevice.finger,
  },
  crypto: {
    CryptoDigestAlgorithm: { SHA1: 'sha1', SHA256: 'sha256' },
    // A real digest in hex: the values of CryptoDigestAlgorithm above are the names that Node's
    // createHash takes.
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm).update(text).digest('hex'),
    randomUUID,
  },
  clipboard: {
    setStringAsync: async (text: string) => {
      fakeDevice.clipboard = text;
      return true;
    },
    // Listeners are accepted but never called, even when setStringAsync changes the text.
    addClipboardListener: () => ({ remove: () => {} }),
  },
  intentLauncher: {
    // Notes each request in order and fulfils without opening anything.
    startActivityAsync: async (action: string, { data }: { data?: string } = {}) => {
      fakeDevice.intents.push({ action, data });
      return { resultCode: 0 };
    },
  },
  application: {
    nativeApplicationVersion: '2.3.1',
    nativeBuildVersion: '77',
    applicationName: 'Lumora Mobile',
  },
  device: {
    osName: 'Android',
    osVersion: '15',
    manufacturer: 'Acme',
    modelName: 'One',
    deviceType: 1,
    isRootedExperimentalAsync: async () => false,
  },
};
