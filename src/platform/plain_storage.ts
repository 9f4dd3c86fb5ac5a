import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that outlive the process, readable by whoever can read the app's files. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}

export const listPlainKeys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys();

export const plainStorage: TextStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
  clear: () => AsyncStorage.clear(),
};
