/*
 * Runs partial and full logouts against the session store and both storages, with the dispatcher
 * mocked so that the actions can be read in order. Before each test a user is put into the places
 * a logout has to empty. The tests swap members of the shared `onLogout` object, which is why the
 * originals are put back each time.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  CommonDataStoreData,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import { EncryptedStorage, Storage } from '../foundation/storage';
import { plainStorage } from '../platform/plain_storage';
import { recorded } from '../platform/recorder';
import { dispatchAction } from './dispatch';
import {
  getEndedSessions,
  onLogout,
  partialLogouts,
  triggerFullLogoutActions,
  triggerPartialLogoutActions,
} from './logout';
import { patientAccessCache } from './patient_access_cache';

jest.mock('./dispatch', () => ({ dispatchAction: jest.fn() }));
const dispatched = () => jest.mocked(dispatchAction).mock.calls.map(([{ type }]) => type);
/**
 * Null is what `resetCommonDataStore` writes under each key.
 */
const sessionIsEmpty = () => CommonDataStoreData.every((key) => getValuesFromCommonDataStore(key) === null);

/**
 * A copy taken before any test swaps a member; assigning it back changes the very object that the
 * logout reads.
 */
const untouched = { ...onLogout };
beforeEach(async () => {
  jest.clearAllMocks();
  recorded.length = 0;
  Object.assign(onLogout, untouched);
  setValuesInCommonDataStore(KEYS.USERID, 'pat');
  patientAccessCache.set('1', { isAccessible: true, decidedAt: new Date() });
  await Storage.storeData('userId', 'pat');
  await EncryptedStorage.storeData('refreshToken', 'secret');
});
afterEach(() => jest.useRealTimers());

test('a partial logout forgets the session, keeps what is persisted, and is told each time it completes', async () => {
  const heard = jest.fn();
  const unsubscribe = partialLogouts.subscribe(heard);
  const before = partialLogouts.getCount();
  // The error's message holds the word looked for in the records below: `attempt` may record the
  // name of an error, never its message.
  onLogout.closeFlagClient = async () => {
    throw new Error('secret');
  };
  // The second call joins the first and gets its promise, so the actions below come once, not
  // twice.
  await Promise.all([triggerPartialLogoutActions(), triggerPartialLogoutActions()]);
  expect(dispatched()).toEqual([
    'login/resetUserConfig',
    'provider/resetPractitioners',
    'schedule/resetDepartments',
    'schedule/resetProviders',
    'adminConsole/resetPostLoginConfigurations',
    'login/resetInterfaceToken',
    'partialLogout/authenicateUser',
  ]);
  expect(sessionIsEmpty()).toBe(true);
  expect(patientAccessCache.size).toBe(0);
  expect(await EncryptedStorage.getData('refreshToken')).toBe('secret');
  expect(JSON.stringify(recorded)).not.toContain('secret');

  await triggerPartialLogoutActions();
  // One for the joined pair and one for the later call, which starts a run of its own.
  expect(partialLogouts.getCount()).toBe(before + 2);
  expect(heard).toHaveBeenCalledTimes(2);
  unsubscribe();
});

test('a full logout reads the Okta session first, erases everything and ends even if Okta does not answer', async () => {
  // These three stay real, so that code waiting on them goes on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const ended = getEndedSessions();
  let known: unknown;
  onLogout.prepareEndSession = async () => {
    known = [getValuesFromCommonDataStore(KEYS.USERID), await EncryptedStorage.getData('refreshToken')];
    return () => {
      // A sign-in that was still under way.
      setValuesInCommonDataStore(KEYS.MWTOKEN, 'late');
      // Never settles, so only the time limit in `attempt` lets the logout go on.
      return new Promise(() => {});
    };
  };
  const logout = triggerFullLogoutActions();
  // Well past the limit of 10,000 ms; the async form also lets promise callbacks run between the
  // timers.
  await jest.advanceTimersByTimeAsync(60_000);
  await logout;
  expect(known).toEqual(['pat', 'secret']);
  expect(dispatched()).toEqual(['logout/authenicateUser']);
  // The late token was written after the session had first been forgotten, so this holds only
  // because the logout forgets it again at the end.
  expect(sessionIsEmpty()).toBe(true);
  expect(await Storage.getData('userId')).toBeUndefined();
  expect(await EncryptedStorage.getData('refreshToken')).toBeUndefined();
  expect(recorded).toContainEqual(expect.objectContaining({ kind: 'error' }));
  expect(getEndedSessions()).toBe(ended + 1);
});

test('a full logout deletes what is stored one by one when the storage can’t be cleared', async () => {
  // With clearing refused, the two stored keys can go only through `deleteOneByOne`.
  const clear = jest.spyOn(plainStorage, 'clear').mockRejectedValue(new Error('locked'));
  await Storage.storeData('Practices List Fetch', 'true');
  await triggerFullLogoutActions();
  clear.mockRestore();
  expect(await Storage.getData('userId')).toBeUndefined();
  expect(await Storage.getData('Practices List Fetch')).toBeUndefined();
  expect(dispatched()).toEqual(['logout/authenicateUser']);
});
