import { APIMETHODS } from '../foundation/api_methods';
import { logError } from '../foundation/crash_log';
import { CommonDataStoreData, setValuesInCommonDataStore } from '../foundation/session_store';
import { EncryptedStorage, Storage } from '../foundation/storage';
import {
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_DEPARTMENTS,
  RESET_INTERFACE_TOKEN,
  RESET_POSTLOGIN_CONFIG,
  RESET_PRACTITIONERS,
  RESET_PROVIDERS,
  RESET_USER_CONFIG,
} from '../store/core/action_types';
import { PerformanceManager } from '../telemetry/traces';
import { dispatchAction } from './dispatch';
import { drafts } from './drafts';
import { resetSelectedPatientsInCurrentSession } from './patient_access_cache';
import { resetTimeoutHandler } from './token_renewal';

/** What sign-in does at a logout. It stands in a room above, so it puts its own functions here when it loads. */
export const onLogout = {
  closeFlagClient: async (): Promise<void> => {},
  /**
   * Reads what ending the Okta session needs, while the session store and the secure store still hold it, and answers
   * the call that ends it; nothing when there is no session to end.
   */
  prepareEndSession: async (): Promise<(() => Promise<void>) | undefined> => undefined,
};

/** No outside service may hold up a logout for longer. */
const PATIENCE = 10_000;

/** Runs a step that may fail or hang. The failure is recorded by name only: the client's own may hold tokens. */
async function attempt<T>(step: () => Promise<T>, apiMethod: string, what: string): Promise<T | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const impatience = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Timeout')), PATIENCE);
  });
  try {
    return await Promise.race([step(), impatience]);
  } catch (failure) {
    const reason = failure instanceof Error ? failure.name : typeof failure;
    logError(new Error(`Logout went on without ${what} (${reason})`), '', apiMethod);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

let endedSessions = 0;
/** Advances as a logout begins: an alert for a 401 that was raised before it has no session left to end. */
export const getEndedSessions = (): number => endedSessions;

let completed = 0;
const listeners = new Set<() => void>();

/**
 * How many partial logouts have completed, for `useSyncExternalStore`. The login state can't tell: it stays as it is
 * when one partial logout follows another, and yet each must open a fresh practice list.
 */
export const partialLogouts = {
  getCount: (): number => completed,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

let underWay: { isFull: boolean; done: Promise<void> } | undefined;

/** A logout joins the one under way, but for a full logout, which follows a partial one. */
function run(isFull: boolean, sequence: () => Promise<void>): Promise<void> {
  if (underWay && (underWay.isFull || !isFull)) return underWay.done;
  const done = underWay ? underWay.done.catch(() => undefined).then(sequence) : sequence();
  const mine = { isFull, done };
  underWay = mine;
  const leave = () => {
    if (underWay === mine) underWay = undefined;
  };
  done.then(leave, leave);
  return done;
}

export const resetCommonDataStore = (): void =>
  CommonDataStoreData.forEach((key) => setValuesInCommonDataStore(key, null));

export async function resetAsyncStorageData(): Promise<void> {
  // What stays would open this user's practice list at the next start.
  if (!(await Storage.clearAsyncStorage())) await Storage.deleteOneByOne();
  if (!(await EncryptedStorage.clearSecureAsyncStorage())) await EncryptedStorage.deleteOneByOne();
}

/** Forgets the session in memory, and stops a renewal that would bring it back. */
const forgetSession = () => {
  resetTimeoutHandler();
  resetSelectedPatientsInCurrentSession();
  resetCommonDataStore();
};

const beginLogout = () => {
  endedSessions += 1;
  resetTimeoutHandler();
  resetSelectedPatientsInCurrentSession();
};

/** Empties what a sign-in has loaded. */
export const resetSignInSections = (): void =>
  [
    RESET_USER_CONFIG,
    RESET_PRACTITIONERS,
    RESET_DEPARTMENTS,
    RESET_PROVIDERS,
    RESET_POSTLOGIN_CONFIG,
    RESET_INTERFACE_TOKEN,
  ].forEach((type) => dispatchAction({ type }));

const closeFlagClient = () =>
  attempt(() => onLogout.closeFlagClient(), APIMETHODS.FETCH_LD_CONFIGS, 'closing the flag client');

/** Ends the session but keeps all that is persisted: the user returns to the practice list. */
export const triggerPartialLogoutActions = (): Promise<void> =>
  run(false, async () => {
    beginLogout();
    resetSignInSections();
    resetCommonDataStore();
    await closeFlagClient();
    // Once more, for what the wait let in.
    forgetSession();
    dispatchAction({ type: PARTIAL_LOGOUT, payload: { payload: [] } });
    completed += 1;
    listeners.forEach((listener) => listener());
  });

/** Ends the Okta session too and erases all that is persisted: the next start opens the landing screen. */
export const triggerFullLogoutActions = (): Promise<void> =>
  run(true, async () => {
    beginLogout();
    await closeFlagClient();
    const endSession = await attempt(() => onLogout.prepareEndSession(), APIMETHODS.OKTA, 'the Okta session');
    forgetSession();
    await resetAsyncStorageData();
    if (endSession) {
      await attempt(endSession, APIMETHODS.OKTA, 'ending the Okta session');
      await resetAsyncStorageData();
    }
    forgetSession();
    drafts.clear();
    dispatchAction({ type: LOGOUT, payload: { payload: [] } });
    PerformanceManager.getInstance().resetPreLoginTraces();
  });
