import { AppState } from 'react-native';

import { tokenRequestPayload } from '../api/builders/session';
import { getDataFromAPIResponse } from '../api/replies';
import { APIManager, onSuccess } from '../api/transport';
import type { ReplyEnvelope } from '../api/types/envelope';
import type { InterfaceTokenReply } from '../api/types/session';
import { APIMETHODS } from '../foundation/api_methods';
import { logCrashlytics } from '../foundation/crash_log';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { watchConnection } from '../platform/network';
import { dispatchAction } from './dispatch';

const DEFAULT_LIFETIME = 3600;
const SHARE_OF_LIFETIME = 0.7;
const MAX_ATTEMPTS = 5;
/** A longer delay would overflow the timer and fire at once. */
const MAX_DELAY = 2 ** 31 - 1;

let timer: ReturnType<typeof setTimeout> | undefined;
let attempts = 0;
/** Advances with each logout, and so tells an attempt under way that its session is over. */
let session = 0;
let expiresAt = 0;
/** All attempts have failed, and only a better moment starts the next ones. */
let hasGivenUp = false;
let stopWaiting: (() => void) | undefined;

const tryAgain = (attempt = 1) => {
  if (!hasGivenUp || Date.now() >= expiresAt) return;
  hasGivenUp = false;
  attempts = attempt;
  void refreshmwInterfaceToken();
};

// Once only: while just the renewal fails, every request would otherwise bring five more.
onSuccess.renewTokens = () => tryAgain(MAX_ATTEMPTS);

/** Without a timer, which a phone would hold back in the background. */
const waitForBetterMoment = () => {
  let wasConnected: boolean | null = true;
  const stopWatching = watchConnection((isConnected) => {
    if (isConnected && !wasConnected) tryAgain();
    wasConnected = isConnected;
  });
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'active') tryAgain();
  });
  return () => {
    stopWatching();
    appState.remove();
  };
};

/** Whose tokens these are. Some replies name the user in one of the two places only. */
export const getUserId = ({ headers, data }: InterfaceTokenReply): string | undefined =>
  data?.userName || headers?.userName;

/** Renews the interface token when 70 % of its lifetime (seconds) have passed; anything but a number renews at once. */
export function mwInterfaceTokenTimeoutHandler(lifetime: number | string = DEFAULT_LIFETIME): void {
  clearTimeout(timer);
  stopWaiting ??= waitForBetterMoment();
  expiresAt = Date.now() + (Number(lifetime) || DEFAULT_LIFETIME) * 1000;
  const delay = Number(lifetime) * 1000 * SHARE_OF_LIFETIME;
  timer = setTimeout(
    () => {
      attempts += 1;
      void refreshmwInterfaceToken();
    },
    Math.min(delay || 0, MAX_DELAY),
  );
}

/** Ends the renewal with its session: the attempt under way stores nothing, retries nothing and arms no timer. */
export function resetTimeoutHandler(): void {
  clearTimeout(timer);
  stopWaiting?.();
  stopWaiting = undefined;
  hasGivenUp = false;
  session += 1;
}

/** The token set that all requests carry from now on; a sign-in and each renewal bring one. */
export function keepInterfaceTokens({ headers, data }: InterfaceTokenReply): void {
  attempts = 0;
  write(KEYS.MWTOKEN, headers?.mwToken);
  write(KEYS.IAMTOKEN, headers?.iamToken);
  write(KEYS.ID_TOKEN, headers?.idToken);
  write(KEYS.AUTHORIZATION, headers?.Authorization);
  const userId = getUserId({ headers, data });
  if (userId) write(KEYS.USERID, userId);
  // Without a usable lifetime each renewal would start the next at once, for as long as the app runs.
  const lifetime = Number(data?.expiresIn);
  mwInterfaceTokenTimeoutHandler(lifetime > 0 ? lifetime : undefined);
}

/** The new token set; nothing when the request failed or brought none. */
const requestTokens = async () => {
  try {
    const request = tokenRequestPayload(read(KEYS.PKCE_ACCESS_TOKEN), read(KEYS.PKCE_ID_TOKEN));
    const { data: body } = await APIManager.get<ReplyEnvelope<InterfaceTokenReply>>(request);
    const { data: reply, isApiError } = getDataFromAPIResponse<InterfaceTokenReply>(body);
    return !isApiError && reply.headers?.mwToken ? { body, reply } : undefined;
  } catch {
    return undefined;
  }
};

/** One renewal, with its retries. The user is never told of it. */
export async function refreshmwInterfaceToken(): Promise<void> {
  const startedIn = session;
  for (;;) {
    const renewed = await requestTokens();
    if (session !== startedIn) return;
    if (renewed) {
      keepInterfaceTokens(renewed.reply);
      dispatchAction({ type: 'interfacetoken/setInterfaceTokenDetails', payload: renewed.body });
      return;
    }
    logCrashlytics('', APIMETHODS.MWTOKEN);
    if (attempts >= MAX_ATTEMPTS) return void (hasGivenUp = true);
    attempts += 1;
  }
}
