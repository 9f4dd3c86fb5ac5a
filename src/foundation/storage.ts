import { listPlainKeys, plainStorage, type TextStore } from '../platform/plain_storage';
import { secureStorage } from '../platform/secure_storage';
import { APIMETHODS } from './api_methods';
import { logError } from './crash_log';
import { LabelConstants } from './labels';

type Stored = string | null | undefined;

const { REFRESH_TOKEN, ID_TOKEN, CLIENT_ID, APP_REDIRECT_URL } = LabelConstants;

const secureKeys = [REFRESH_TOKEN, ID_TOKEN, CLIENT_ID, APP_REDIRECT_URL] as const;

/** The engine's own message would quote the text, which may be a token. */
const decode = (text: string): Stored => {
  try {
    return JSON.parse(text) as Stored;
  } catch {
    throw new SyntaxError('A stored value is not valid JSON');
  }
};

/** Keeps texts as JSON. A failure is recorded and answered with a neutral result, never thrown. */
const guarded = <Key extends string>(
  store: TextStore,
  name: 'STORAGE' | 'SECURE_STORAGE',
  listKeys: () => Promise<readonly Key[]>,
) => {
  const attempt = async <Result>(
    operation: 'STORE' | 'GET' | 'CLEAR_SINGLE' | 'CLEAR_ALL',
    run: () => Promise<Result>,
    neutral: Result,
  ): Promise<Result> => {
    try {
      return await run();
    } catch (error) {
      logError(error, '', APIMETHODS[`${name}_${operation}_FAILURE`]);
      return neutral;
    }
  };

  const deleteData = (key: Key): Promise<boolean> =>
    attempt(
      'CLEAR_SINGLE',
      async () => {
        await store.remove(key);
        return true;
      },
      false,
    );

  return {
    /** An absent value leaves no older one behind. */
    storeData: (key: Key, value: Stored): Promise<void> =>
      attempt(
        'STORE',
        () => (value === undefined ? store.remove(key) : store.set(key, JSON.stringify(value))),
        undefined,
      ),
    /** Undefined when nothing is stored, or nothing readable. */
    getData: (key: Key): Promise<Stored> =>
      attempt<Stored>(
        'GET',
        async () => {
          const text = await store.get(key);
          return text === null ? undefined : decode(text);
        },
        undefined,
      ),
    deleteData,
    /** For a store that can't be cleared at once. */
    deleteOneByOne: async (): Promise<void> => {
      const keys = await attempt<readonly Key[]>('GET', listKeys, []);
      await Promise.all(keys.map(deleteData));
    },
    clear: (onCleared?: () => void): Promise<boolean> =>
      attempt(
        'CLEAR_ALL',
        async () => {
          await store.clear();
          onCleared?.();
          return true;
        },
        false,
      ),
  };
};

const { clear: clearAsyncStorage, ...plain } = guarded<string>(plainStorage, 'STORAGE', listPlainKeys);
const { clear: clearSecureAsyncStorage, ...secure } = guarded<(typeof secureKeys)[number]>(
  secureStorage(secureKeys),
  'SECURE_STORAGE',
  async () => secureKeys,
);

/** Session and sign-in facts that outlive the process. */
export const Storage = { ...plain, clearAsyncStorage };

/** The tokens and client data of the last sign-in. */
export const EncryptedStorage = { ...secure, clearSecureAsyncStorage };
