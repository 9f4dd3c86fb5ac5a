/*
 * Runs the browser and fingerprint sign-in of okta.ts with the OAuth calls and the token exchange
 * mocked, while the stores and the failure classes are imported as they are. What the fake device
 * reports decides how a finger or a lost connection turns out. Each test starts an attempt and
 * then looks at what reached authorize, refresh, the alert host or the secure store. The stores
 * and the device are shared, so beforeEach sets them up again.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { EncryptedStorage } from '../foundation/storage';
import { authorize, endSession, refresh } from '../platform/oauth';
import { ReadableFailure, REFRESH_TOKEN_REFUSED, USER_CANCELLED } from '../platform/oauth_failures';
import { fakeDevice } from '../platform/testing/fake_device';
import { registerAlertHost } from '../session/alerts';
import { signInWithTokens, type Attempt } from './flow';
import { checkBiometric, loginWithSSO, prepareEndSession, redirectToOkta } from './okta';

// okta.ts loads this module with a dynamic import, which the mock covers as well.
jest.mock('../platform/oauth', () => ({ authorize: jest.fn(), refresh: jest.fn(), endSession: jest.fn() }));
jest.mock('./flow', () => ({ signInWithTokens: jest.fn() }));

const tokens = { accessToken: 'access', idToken: 'id', refreshToken: 'fresh' };
const alert = jest.fn();
const setLoading = jest.fn();
/**
 * Holds just the fields that okta.ts reads, hence the cast. With false the attempt is already over
 * when the tokens arrive.
 */
const attempt = (isCurrent = true) =>
  ({ host: { screen: 'PRACTICE_SCREEN', setLoading }, isCurrent: () => isCurrent }) as unknown as Attempt;

/**
 * The first option has the provider "0", which the search for a provider skips, so an option
 * without one of its own ends at "one".
 */
const options = [
  { name: 'Lumora', idp: '0', isEnabled: true },
  { name: 'First', idp: 'one' },
  { name: 'Second', idp: 'two' },
];

beforeEach(async () => {
  // Drops the implementations along with the calls, so the resolved tokens have to be set again
  // after it.
  jest.resetAllMocks();
  jest.mocked(authorize).mockResolvedValue(tokens);
  jest.mocked(refresh).mockResolvedValue(tokens);
  registerAlertHost({ show: alert });
  await EncryptedStorage.clearSecureAsyncStorage();
  fakeDevice.finger = { success: true };
  fakeDevice.biometricLevel = 3;
  write(KEYS.USERID, 'pat');
  write(KEYS.CURRENT_SUPPORT_ENVIRONMENT, null);
  write(KEYS.LD_CONFIGS_GLOBAL, {
    UIAM_BASE_URL: 'https://id/authorize',
    OKTA_TOKEN_URL: 'https://id/token',
    END_SESSION_ENDPOINT: 'https://id/logout',
  });
  // UIAM_IDP differs from every option's provider, which shows whether the options or the
  // practice-wide setting was used.
  write(KEYS.LD_CONFIGS, {
    PKCE_CLIENT_ID: 'client',
    OKTA_REDIRECT_URL: 'app://back',
    UIAM_IDP: 'practice',
    USER_IMPERSONATION_UIAM_IDP: 'support',
    SSO_LOGIN_ARRAY_STRING: JSON.stringify(options),
  });
  // In this environment oauthClient insists on https for both endpoints.
  globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT: 'PRODUCTION' };
});
afterAll(() => void (globalThis.__BUILD_SETTINGS__ = undefined));

test.each([
  ['', ''],
  ['0', ''],
  ['two', 'two'],
  [undefined, 'one'],
])('an option with the provider %j signs in with %j', async (idp, sent) => {
  await redirectToOkta(attempt(), { name: 'x', idp });
  // The user name goes along as a hint only when no provider is sent; an extra login_hint beside a
  // provider would fail the match.
  expect(authorize).toHaveBeenCalledWith(
    expect.objectContaining({ clientId: 'client', redirectUrl: 'app://back' }),
    sent ? { idp: sent } : { idp: '', login_hint: 'pat' },
  );
  expect(read(KEYS.AUTHENTICATION_MODE)).toBe(sent ? 'SSO' : 'Okta');
});

test('support staff always sign in with their own provider', async () => {
  globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT: 'PROD-SUPPORT' };
  write(KEYS.CURRENT_SUPPORT_ENVIRONMENT, 'PROD-SUPPORT');
  // This option has the provider "two", yet the support provider wins because it is chosen before
  // the options are looked at.
  await redirectToOkta(attempt(), options[2]!);
  await loginWithSSO(attempt());
  expect(jest.mocked(authorize).mock.calls.map(([, params]) => params)).toEqual([
    { idp: 'support' },
    { idp: 'support' },
  ]);
});

test('tokens go to the secure store, and nowhere when the user has left', async () => {
  // authorize still runs and resolves here; login checks the attempt afterwards and skips storing
  // and exchanging the tokens.
  await loginWithSSO(attempt(false));
  expect(signInWithTokens).not.toHaveBeenCalled();
  expect(fakeDevice.secureTexts.size).toBe(0);
  await loginWithSSO(attempt());
  expect(signInWithTokens).toHaveBeenCalledTimes(1);
  expect(await EncryptedStorage.getData('refreshToken')).toBe('fresh');
  // Defined only if an id token was kept, since that is read from the encrypted store alone.
  expect(await prepareEndSession()).toBeDefined();
});

test('a refused end of the last session fails one sign-in, not the next', async () => {
  await EncryptedStorage.storeData('idToken', 'old');
  jest.mocked(endSession).mockRejectedValueOnce(new Error('Refused'));
  await loginWithSSO(attempt());
  expect(alert).toHaveBeenCalledTimes(1);
  expect(setLoading).toHaveBeenLastCalledWith(false);
  expect(authorize).not.toHaveBeenCalled();
  // The refusal still had the old id token deleted, so this attempt finds no session to end and
  // gets as far as authorize.
  await loginWithSSO(attempt());
  expect(authorize).toHaveBeenCalledTimes(1);
});

test.each([
  [
    'the provider’s own sentence',
    new ReadableFailure('Ask your administrator.'),
    true,
    'Ask your administrator.',
  ],
  ['a page in place of tokens', new SyntaxError("Unexpected token '<'"), true, 'General'],
  ['a lost connection', new TypeError('Failed to fetch'), false, 'No network'],
])('%s is told in words for the user', async (_, failure, isConnected, message) => {
  // These settings have no client id, but authorize is still reached: oauthClient checks only the
  // endpoints, which are in the global settings.
  write(KEYS.LD_CONFIGS, { MESSAGE_CONSTANTS: { API_ERROR: 'General', NETWORK_ERROR: 'No network' } });
  fakeDevice.connected = isConnected;
  jest.mocked(authorize).mockRejectedValueOnce(failure);
  await loginWithSSO(attempt());
  // Restored before the assertion, because beforeEach doesn't do it and a failed expectation would
  // leave later tests offline.
  fakeDevice.connected = true;
  expect(alert).toHaveBeenCalledWith(expect.objectContaining({ message }));
});

test('who closes the window sees no alert; an address without TLS is refused in production', async () => {
  jest.mocked(authorize).mockRejectedValueOnce(new Error(USER_CANCELLED));
  await loginWithSSO(attempt());
  expect(alert).not.toHaveBeenCalled();
  write(KEYS.LD_CONFIGS_GLOBAL, { UIAM_BASE_URL: 'http://id/authorize', OKTA_TOKEN_URL: 'https://id/token' });
  await loginWithSSO(attempt());
  expect(alert).toHaveBeenCalledTimes(1);
  // The one call is the cancelled one: the http address makes oauthClient throw before the browser
  // would open.
  expect(authorize).toHaveBeenCalledTimes(1);
});

// The first four rows are decided by the finger check. In the last one the finger is accepted, but
// the refused refresh token makes login answer false.
test.each([
  ['recognised', () => {}, true, 1],
  ['declined', () => void (fakeDevice.finger = { success: false, error: 'user_cancel' }), false, 0],
  ['unreadable', () => void (fakeDevice.finger = { success: false, error: 'lockout' }), false, 0],
  ['without a sensor', () => void (fakeDevice.biometricLevel = 0), false, 0],
  [
    'of an expired sign-in',
    () => void jest.mocked(refresh).mockRejectedValue(new Error(REFRESH_TOKEN_REFUSED)),
    false,
    0,
  ],
])('a finger %s', async (_, set, isOfUse, signIns) => {
  set();
  await EncryptedStorage.storeData('refreshToken', 'kept');
  expect(await checkBiometric(attempt())).toBe(isOfUse);
  expect(signInWithTokens).toHaveBeenCalledTimes(signIns);
  if (isOfUse) expect(refresh).toHaveBeenCalledWith(expect.anything(), 'kept');
  else expect(setLoading).toHaveBeenLastCalledWith(false);
});
