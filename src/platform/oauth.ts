/*
 * Signs users in and out through the system's browser and renews their tokens without it.
 * `authorize` builds one request, opens the window, checks the address that comes back, and only
 * then trades the code for tokens. Failures that callers must tell apart carry fixed messages from
 * `oauth_failures`; the provider's own sentence travels in a `ReadableFailure`.
 */
import {
  AuthRequest,
  exchangeCodeAsync,
  Prompt,
  refreshAsync,
  TokenError,
  type AuthSessionResult,
  type TokenResponse,
} from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';

import { visitEndSession } from './end_session';
import { ReadableFailure, REFRESH_TOKEN_REFUSED, USER_CANCELLED } from './oauth_failures';
import { openSignInWindow } from './sign_in_window';

export interface OAuthClient {
  clientId: string;
  redirectUrl: string;
  authorizationEndpoint: string;
  tokenEndpoint: string;
}

export type OAuthTokens = Pick<TokenResponse, 'accessToken' | 'idToken' | 'refreshToken'>;

const scopes = ['openid', 'profile', 'email', 'offline_access'];

/**
 * Reads the middle one of the token's three dot-separated parts. It is base64url, whose `-` and
 * `_` `atob` doesn't take. A missing token gives undefined, which never equals the nonce sent, so
 * the sign-in fails.
 */
const nonceOf = (idToken = ''): unknown => {
  const payload = (idToken.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
  return payload ? (JSON.parse(atob(payload)) as { nonce?: unknown }).nonce : undefined;
};

/**
 * Makes return addresses comparable: `/done/?code=1` and `/done` both become `/done`.
 */
const withoutQuery = (url: string) => url.replace(/[?#].*$/, '').replace(/\/$/, '');

/** Only the provider's own sentence is for the user, and only if it answers this request. */
const asRefusal = (result: AuthSessionResult): Error => {
  const error = 'error' in result ? result.error : undefined;
  const sentence = error?.code === 'state_mismatch' ? undefined : error?.params.error_description;
  return sentence ? new ReadableFailure(sentence) : new Error(error?.code);
};

/** Lets the user sign in in the system's browser: authorization code with PKCE, its state and nonce checked. */
export async function authorize(client: OAuthClient, params: Record<string, string>): Promise<OAuthTokens> {
  const { clientId, redirectUrl: redirectUri } = client;
  const nonce = randomUUID();
  const request = new AuthRequest({
    clientId,
    redirectUri,
    scopes,
    prompt: Prompt.Login,
    extraParams: { ...params, nonce },
  });
  // Building the address also creates the request's code verifier, so this must come before the
  // exchange below, which sends it.
  const closed = await openSignInWindow(await request.makeAuthUrlAsync(client), redirectUri);
  if (closed.type !== 'success') throw new Error(USER_CANCELLED);
  if (withoutQuery(closed.url) !== withoutQuery(redirectUri))
    throw new Error('The sign-in returned to an unknown address.');
  const result = request.parseReturnUrl(closed.url);
  if (result.type !== 'success') throw asRefusal(result);

  const tokens = await exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: result.params.code ?? '',
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    client,
  );
  // The provider copies the nonce into the ID token, which ties the tokens to this very request.
  if (nonceOf(tokens.idToken) !== nonce) throw new Error('The sign-in answered another request.');
  return tokens;
}

/** Signs in without the user, with the refresh token of an earlier sign-in. */
export async function refresh(client: OAuthClient, refreshToken: string): Promise<OAuthTokens> {
  try {
    return await refreshAsync({ clientId: client.clientId, refreshToken, scopes }, client);
  } catch (error) {
    // Only this code says that the refresh token itself no longer counts. Other failures, such as
    // a lost connection, pass through unchanged, so that callers don't take them for a refusal.
    if (error instanceof TokenError && error.code === 'invalid_grant') throw new Error(REFRESH_TOKEN_REFUSED);
    throw error;
  }
}

export interface EndSessionRequest {
  endpoint: string;
  idToken: string;
  redirectUrl: string;
}

/** Ends the session that the browser keeps with the identity provider. */
export async function endSession({ endpoint, idToken, redirectUrl }: EndSessionRequest): Promise<void> {
  const query = new URLSearchParams({ id_token_hint: idToken, post_logout_redirect_uri: redirectUrl });
  const isEnded = await visitEndSession(`${endpoint}?${query}`, redirectUrl);
  if (!isEnded) throw new Error(USER_CANCELLED);
}
