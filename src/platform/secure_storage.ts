import * as SecureStore from 'expo-secure-store';

import type { TextStore } from './plain_storage';

/** The device's keystore encrypts these texts. It can't list its keys, so whoever clears it names them. */
export const secureStorage = (keys: readonly string[]): TextStore => ({
  get: (key) => SecureStore.getItemAsync(key),
  set: (key, text) => SecureStore.setItemAsync(key, text),
  remove: (key) => SecureStore.deleteItemAsync(key),
  clear: async () => {
    await Promise.all(keys.map((key) => SecureStore.deleteItemAsync(key)));
  },
});
