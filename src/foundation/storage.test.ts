/*
 * Runs the plain and the secure store through the same round trip, then makes reading, writing and
 * clearing fail in turn. Each failure has to end in a neutral answer and one breadcrumb instead of
 * an error for the caller.
 */
import { plainStorage } from '../platform/plain_storage';
import { fakeDevice } from '../platform/testing/fake_device';
import { recorded } from '../platform/recorder';
import { EncryptedStorage, Storage } from './storage';

beforeEach(async () => {
  await Storage.clearAsyncStorage();
  await EncryptedStorage.clearSecureAsyncStorage();
  // Emptied last, so that nothing recorded during the clearing counts in a test.
  recorded.length = 0;
});

const breadcrumbs = () =>
  recorded.flatMap((entry) =>
    entry.kind === 'breadcrumb' ? [(JSON.parse(entry.text) as { event: string }).event] : [],
  );

test.each([
  ['plain', Storage],
  ['secure', EncryptedStorage],
])('the %s store gives back what it was given', async (_, store) => {
  expect(await store.getData('refreshToken')).toBeUndefined();
  // Stored as JSON, the text keeps its quotes and comes back as the text 'false', not as a
  // boolean.
  await store.storeData('refreshToken', 'false');
  expect(await store.getData('refreshToken')).toBe('false');
  // Null is stored as a value of its own, whereas undefined removes the entry.
  await store.storeData('refreshToken', null);
  expect(await store.getData('refreshToken')).toBeNull();
  await store.storeData('refreshToken', undefined);
  expect(await store.getData('refreshToken')).toBeUndefined();
  await store.storeData('refreshToken', 'text');
  expect(await store.deleteData('refreshToken')).toBe(true);
  expect(await store.getData('refreshToken')).toBeUndefined();
  expect(recorded).toEqual([]);
});

test('a broken text is recorded without being quoted, and counts as missing', async () => {
  // Put in without JSON quotes, past the store's own writing, so that parsing fails.
  fakeDevice.secureTexts.set('refreshToken', 'secret-token');
  expect(await EncryptedStorage.getData('refreshToken')).toBeUndefined();
  expect(breadcrumbs()).toEqual(['SecureStorage get failure data parsing failed']);
  const errors = recorded.flatMap((entry) => (entry.kind === 'error' ? [entry.error.message] : []));
  expect(errors.join()).not.toContain('secret');
});

test('a full disk never reaches the caller', async () => {
  const full = jest.spyOn(plainStorage, 'set').mockRejectedValue(new Error('No space left'));
  await expect(Storage.storeData('userId', 'ann')).resolves.toBeUndefined();
  full.mockRestore();
  expect(breadcrumbs()).toEqual(['Storage store failure data parsing failed']);
});

test('a callback that fails spoils the answer, not the clearing', async () => {
  await Storage.storeData('userId', 'ann');
  // Runs after the store has been emptied but within the same guarded step, hence false although
  // the data is gone.
  const fail = () => {
    throw new Error('no');
  };
  expect(await Storage.clearAsyncStorage(fail)).toBe(false);
  expect(await Storage.getData('userId')).toBeUndefined();
  expect(breadcrumbs()).toEqual(['Storage clear all failure data parsing failed']);
});
