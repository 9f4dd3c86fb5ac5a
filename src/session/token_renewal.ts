import { tokenRequestPayload } from '../api/builders/session';
import { getDataFromAPIResponse } from '../api/replies';
import { APIManager } from '../api/transport';
import type { ReplyEnvelope } from '../api/types/envelope';
import type { InterfaceTokenReply } from '../api/types/session';
import { APIMETHODS } from '../foundation/api_methods';
import { logCrashlytics } from '../foundation/crash_log';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import { dispatchAction } from './dispatch';

const DEFAULT_LIFETIME = 3600;
const SHARE_OF_LIFETIME = 0.7;
const MAX_ATTEMPTS = 5;
/** A longer delay would overflow the timer and fire at once. */
const MAX_DELAY = 2 ** 31 - 1;

let timer: ReturnType<typeof setTimeout> | undefined;
/** Only a renewal that succeeds sets it back: after five failures the next session gets one attempt. */
let attempts = 0;
/** Advances with each logout, and so tells an attempt under way that its session is over. */
let session = 0;

/** Renews the interface token when 70 % of its lifetime (seconds) have passed; anything but a number renews at once. */
export function mwInterfaceTokenTimeoutHandler(lifetime: number | string = DEFAULT_LIFETIME): void {
  clearTimeout(timer);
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
  session += 1;
}

/** The new token set; nothing when the request failed or brought none. */
const requestTokens = async () => {
  try {
    const request = tokenRequestPayload(
      getValuesFromCommonDataStore(KEYS.PKCE_ACCESS_TOKEN),
      getValuesFromCommonDataStore(KEYS.PKCE_ID_TOKEN),
    );
    const { data: body } = await APIManager.get<ReplyEnvelope<InterfaceTokenReply>>(request);
    const { isApiError } = getDataFromAPIResponse(body);
    const headers = body.reply?.headers;
    return !isApiError && headers
      ? { body, headers, lifetime: Number(body.reply?.data?.expiresIn) }
      : undefined;
  } catch {
    return undefined;
  }
};

type Renewed = NonNullable<Awaited<ReturnType<typeof requestTokens>>>;

const keep = ({ body, headers, lifetime }: Renewed) => {
  attempts = 0;
  setValuesInCommonDataStore(KEYS.MWTOKEN, headers.mwToken);
  setValuesInCommonDataStore(KEYS.IAMTOKEN, headers.iamToken);
  setValuesInCommonDataStore(KEYS.ID_TOKEN, headers.idToken);
  setValuesInCommonDataStore(KEYS.USERID, headers.userName);
  setValuesInCommonDataStore(KEYS.AUTHORIZATION, headers.Authorization);
  // Without a usable lifetime each renewal would start the next at once, for as long as the app runs.
  mwInterfaceTokenTimeoutHandler(lifetime > 0 ? lifetime : DEFAULT_LIFETIME);
  dispatchAction({ type: 'interfacetoken/setInterfaceTokenDetails', payload: body });
};

/** One renewal, with its retries. The user is never told of it. */
export async function refreshmwInterfaceToken(): Promise<void> {
  const startedIn = session;
  for (;;) {
    const renewed = await requestTokens();
    if (session !== startedIn) return;
    if (renewed) return keep(renewed);
    logCrashlytics('', APIMETHODS.MWTOKEN);
    if (attempts >= MAX_ATTEMPTS) return;
    attempts += 1;
  }
}
