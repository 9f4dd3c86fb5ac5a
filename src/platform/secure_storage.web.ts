import type { TextStore } from './plain_storage';

// A browser has no keystore, but it can hold a key that no script can read out: the texts are kept encrypted
// with it, so a copy of the profile's storage doesn't show them. Scripts of this page can still decrypt them.

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The secure store did not answer'));
  });

const open = () => {
  const request = indexedDB.open('lumora.secure', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('texts');
  };
  return settled(request);
};

let database: Promise<IDBDatabase> | undefined;

const table = async (name: 'keys' | 'texts', mode: IDBTransactionMode = 'readonly') => {
  database ??= open().catch((error: unknown) => {
    database = undefined;
    throw error;
  });
  return (await database).transaction(name, mode).objectStore(name);
};

const keptKey = async () => settled<CryptoKey | undefined>((await table('keys')).get('aes'));

const encryptionKey = async (): Promise<CryptoKey> => {
  const kept = await keptKey();
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  try {
    await settled((await table('keys', 'readwrite')).add(made, 'aes'));
    return made;
  } catch (error) {
    // Another call or another tab was first.
    const theirs = await keptKey();
    if (theirs) return theirs;
    throw error;
  }
};

const encrypted: TextStore = {
  get: async (key) => {
    const sealed = await settled<Sealed | undefined>((await table('texts')).get(key));
    if (!sealed) return null;
    const text = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.iv },
      await encryptionKey(),
      sealed.data,
    );
    return new TextDecoder().decode(text);
  },
  set: async (key, text) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await encryptionKey(),
      new TextEncoder().encode(text),
    );
    await settled((await table('texts', 'readwrite')).put({ iv, data } satisfies Sealed, key));
  },
  remove: async (key) => {
    await settled((await table('texts', 'readwrite')).delete(key));
  },
  clear: async () => {
    await settled((await table('texts', 'readwrite')).clear());
  },
};

const inMemory = (texts = new Map<string, string>()): TextStore => ({
  get: async (key) => texts.get(key) ?? null,
  set: async (key, text) => void texts.set(key, text),
  remove: async (key) => void texts.delete(key),
  clear: async () => texts.clear(),
});

/** Pages that came over an unsafe connection get no cryptography: theirs is forgotten on reload. */
export const secureStorage = (_keys: readonly string[]): TextStore =>
  globalThis.crypto?.subtle ? encrypted : inMemory();
