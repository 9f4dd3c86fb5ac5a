import { tokenRequestPayload } from '../api/builders/session';
import { APIMETHODS } from '../foundation/api_methods';
import { CheckIfBiometricAvailable, startBiometricCheck } from '../foundation/biometrics';
import { LD_CONFIGS, getFlagMap, readConfigValue } from '../foundation/config_flags';
import { logError } from '../foundation/crash_log';
import { isProdEnvEnabled } from '../foundation/environment';
import { SECTIONS } from '../foundation/event_names';
import { LabelConstants } from '../foundation/labels';
import { SCREENS } from '../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { storeOktaCredentials } from '../foundation/signin_facts';
import { EncryptedStorage } from '../foundation/storage';
import { isConnected } from '../platform/network';
import type { EndSessionRequest, OAuthClient, OAuthTokens } from '../platform/oauth';
import { ReadableFailure, REFRESH_TOKEN_REFUSED, USER_CANCELLED } from '../platform/oauth_failures';
import { tokenExpiryDetails, triggerAlert } from '../session/alerts';
import { TraceNames } from '../telemetry/trace_names';
import { startPreLoginTrace, startTrace, stopPreLoginTrace } from '../telemetry/traces';
import { signInWithTokens, type Attempt } from './flow';
import { isSupportLoginToBeEnabled, triggerPreLoginAmplitudeEvent } from './session_facts';

/** One way in that a practice offers its staff. */
export interface SSOLoginOption {
  name: string;
  /** The identity provider's id; empty or "0" for Okta itself. */
  idp?: string;
  /** Read of the first option only: whether the user is asked at all. */
  isEnabled?: boolean;
}

const { LOGIN_CONFIGS } = LD_CONFIGS;
const { REFRESH_TOKEN, ID_TOKEN, CLIENT_ID, APP_REDIRECT_URL } = LabelConstants;
const {
  BIOMETRIC_LOGIN,
  OKTA_LOGIN,
  LOGIN_WORKFLOW_TIME,
  FETCH_INTERFACE_TOKEN_RESPONSE_TIME: TOKEN_TIME,
} = TraceNames.PRELOGIN_WORKFLOW;

/** Loaded when somebody signs in: the first screen does without it. */
const loadOAuth = () => import('../platform/oauth');

const textFlag = (key: string, isGlobal = false): string => {
  const value = getFlagMap(isGlobal)?.[key];
  return typeof value === 'string' ? value : '';
};

/** What the user can choose from at this practice. */
export const getSSOLoginOptions = (): SSOLoginOption[] => {
  const options = readConfigValue<SSOLoginOption[]>(LOGIN_CONFIGS.SSO_LOGIN_ARRAY_STRING);
  if (Array.isArray(options)) return options;
  if (options) {
    const { SSO_LOGIN_ARRAY_STRING } = LOGIN_CONFIGS;
    logError(new Error('Not a list'), SCREENS.PRELOGIN_SCREEN, `${SSO_LOGIN_ARRAY_STRING} parsing error`);
  }
  return [];
};

/** The practice's identity provider; empty for Okta itself. */
const findIdentityProvider = (options: readonly SSOLoginOption[] = []): string =>
  isSupportLoginToBeEnabled()
    ? textFlag(LOGIN_CONFIGS.USER_IMPERSONATION_UIAM_IDP)
    : options.find(({ idp }) => idp && idp !== '0')?.idp || textFlag(LOGIN_CONFIGS.UIAM_IDP);

const oauthClient = (): OAuthClient => {
  const client = {
    clientId: textFlag(LOGIN_CONFIGS.PKCE_CLIENT_ID),
    redirectUrl: textFlag(LOGIN_CONFIGS.OKTA_REDIRECT_URL),
    authorizationEndpoint: textFlag(LOGIN_CONFIGS.UIAM_BASE_URL, true),
    tokenEndpoint: textFlag(LOGIN_CONFIGS.OKTA_TOKEN_URL, true),
  };
  const isSecure = [client.authorizationEndpoint, client.tokenEndpoint].every((url) => /^https:/i.test(url));
  if (isProdEnvEnabled() && !isSecure) throw new Error('The sign-in page has no secure connection.');
  return client;
};

const forgetEndedSession = () =>
  Promise.all([ID_TOKEN, CLIENT_ID, APP_REDIRECT_URL].map((key) => EncryptedStorage.deleteData(key)));

/** What ending the session of the last sign-in needs; nothing when there is none to end. */
const findSession = async (): Promise<EndSessionRequest | undefined> => {
  const endpoint = textFlag(LOGIN_CONFIGS.END_SESSION_ENDPOINT, true);
  const clientId = read(KEYS.CLIENT_ID) || (await EncryptedStorage.getData(CLIENT_ID));
  const redirectUrl = read(KEYS.REDIRECT_URL) || (await EncryptedStorage.getData(APP_REDIRECT_URL));
  const idToken = await EncryptedStorage.getData(ID_TOKEN);
  return endpoint && clientId && redirectUrl && idToken ? { endpoint, idToken, redirectUrl } : undefined;
};

/** For a full logout, which erases what this reads before it makes the call. */
export async function prepareEndSession(): Promise<(() => Promise<void>) | undefined> {
  const session = await findSession();
  return session && (async () => (await loadOAuth()).endSession(session));
}

const endPreviousSession = async () => {
  const end = await prepareEndSession();
  try {
    await end?.();
  } finally {
    // Also after a refusal, which would otherwise meet every later sign-in too.
    if (end) await forgetEndedSession();
  }
};

async function OktaLogin(idp: string, isFingerprint: boolean): Promise<OAuthTokens> {
  const client = oauthClient();
  write(KEYS.AUTHENTICATION_MODE, idp ? 'SSO' : 'Okta');
  triggerPreLoginAmplitudeEvent(SECTIONS.PRELOGIN_STAGES.OKTA_PAGE_LOAD_STARTED);
  write(KEYS.CLIENT_ID, client.clientId);
  write(KEYS.REDIRECT_URL, client.redirectUrl);

  const { authorize, refresh } = await loadOAuth();
  if (isFingerprint) return refresh(client, (await EncryptedStorage.getData(REFRESH_TOKEN)) ?? '');
  await endPreviousSession();
  return authorize(client, { idp, ...(!idp && { login_hint: read(KEYS.USERID) ?? '' }) });
}

/** Keeps the tokens and exchanges them for the interface token. */
async function completePKCEFlow(
  attempt: Attempt,
  { accessToken, idToken, refreshToken }: OAuthTokens,
  isFingerprint: boolean,
): Promise<void> {
  const kept = {
    [ID_TOKEN]: idToken,
    [CLIENT_ID]: read(KEYS.CLIENT_ID),
    [APP_REDIRECT_URL]: read(KEYS.REDIRECT_URL),
  };
  // Waited for: an app that is closed soon after must still be able to end this session, or to take the finger for it.
  await Promise.all([
    ...([ID_TOKEN, CLIENT_ID, APP_REDIRECT_URL] as const).map(
      (key) => kept[key] && EncryptedStorage.storeData(key, kept[key]),
    ),
    storeOktaCredentials(refreshToken),
  ]);
  if (!attempt.isCurrent()) return;
  write(KEYS.PKCE_ACCESS_TOKEN, accessToken);
  write(KEYS.PKCE_ID_TOKEN, idToken);
  startTrace(LOGIN_WORKFLOW_TIME);
  startPreLoginTrace(TOKEN_TIME);
  await signInWithTokens(attempt, tokenRequestPayload(accessToken, idToken), isFingerprint);
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** What the alert says: the general text, unless the failure has words for the user. */
const describe = async (error: unknown) => {
  if (error instanceof ReadableFailure) return { message: error.message };
  if (messageOf(error) === REFRESH_TOKEN_REFUSED) return tokenExpiryDetails;
  return (await isConnected()) === false ? { statusCode: 0 } : {};
};

async function handleOktaErrorMessage(error: unknown): Promise<void> {
  if (messageOf(error) === USER_CANCELLED) return;
  triggerPreLoginAmplitudeEvent(SECTIONS.PRELOGIN_STAGES.OKTA_AUTH_FAILED);
  triggerAlert(await describe(error), SCREENS.PRELOGIN_SCREEN, APIMETHODS.OKTA);
}

/** False when the kept refresh token is of no more use. */
async function login(attempt: Attempt, idp: string, isFingerprint = false): Promise<boolean> {
  attempt.host.setLoading(true);
  write(KEYS.IS_BIOMETRIC, isFingerprint ? '1' : '0');
  const trace = isFingerprint ? BIOMETRIC_LOGIN : OKTA_LOGIN;
  startPreLoginTrace(trace);
  let tokens: OAuthTokens;
  try {
    tokens = await OktaLogin(idp, isFingerprint);
  } catch (error) {
    if (attempt.isCurrent()) {
      attempt.host.setLoading(false);
      await handleOktaErrorMessage(error);
    }
    return messageOf(error) !== REFRESH_TOKEN_REFUSED;
  }
  stopPreLoginTrace(trace);
  if (attempt.isCurrent()) await completePKCEFlow(attempt, tokens, isFingerprint);
  return true;
}

/** Signs in with the practice's own identity provider. */
export const loginWithSSO = async (attempt: Attempt): Promise<void> => {
  await login(attempt, findIdentityProvider());
};

/** Signs in with the option that the user tapped. */
export async function redirectToOkta(attempt: Attempt, { idp }: SSOLoginOption): Promise<void> {
  const isOkta = idp === '' || idp === '0';
  const isOwn = Boolean(idp) && !isSupportLoginToBeEnabled();
  await login(attempt, isOkta ? '' : isOwn ? idp! : findIdentityProvider(getSSOLoginOptions()));
}

/**
 * Asks for the finger, which then stands for the last sign-in's password. False when there was none, or that sign-in has
 * expired: the next attempt is better made in the browser.
 */
export async function checkBiometric(attempt: Attempt): Promise<boolean> {
  const isRecognised =
    (await CheckIfBiometricAvailable()) && (await startBiometricCheck().catch(() => false));
  if (isRecognised && attempt.isCurrent()) return login(attempt, findIdentityProvider(), true);
  if (attempt.isCurrent()) attempt.host.setLoading(false);
  return false;
}
