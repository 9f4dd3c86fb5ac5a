/*
 * Exercises the small helpers together with the real session store and a faked device. Most
 * settings reach the helpers as flags in the session store, the build settings through a global.
 * Flags are cleared before each test, and the clock and build settings are put back after it.
 */
import { fakeDevice } from '../platform/testing/fake_device';
import { CheckIfBiometricAvailable, startBiometricCheck } from './biometrics';
import { ifDocumentStatusIsSupported, isSupportedDocumentType } from './documents';
import { isInternalProductionUser } from './environment';
import { capitalize, changeNameCase, getStringWithoutHTMLTags } from './formatting';
import { checkIfUrlLengthIsWithinLimit, getHelpCenterUrl } from './links';
import { getGreetings, getMessageFromLD } from './messages';
import { getFormatedContactNo, initiatePhoneCall } from './phone';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from './session_store';
import { setCommonUserData, storeOktaCredentials } from './signin_facts';
import {
  sortListOfObjectsByDateTimeDescendingUsingKeys,
  sortObjectsByDateTimeAndKeyDescending,
} from './sorting';
import { EncryptedStorage } from './storage';
import { getNumericMajorVersionOfApp, isValidUsername } from './utilities';

/**
 * Replaces the whole set of flags, so those of an earlier call are gone and not merged.
 */
const setFlags = (flags: Record<string, unknown> | null) =>
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, flags);

beforeEach(() => setFlags(null));
afterEach(() => {
  jest.useRealTimers();
  globalThis.__BUILD_SETTINGS__ = undefined;
});

test('names and texts', () => {
  expect(capitalize('FOLLOW-UP')).toBe('Follow up');
  expect(capitalize(undefined)).toBe('');
  // A letter after an apostrophe stays small, one after a bracket is raised, and accented letters
  // take part.
  expect(changeNameCase("o'NEIL mcDONALD (ÉLODIE)")).toBe("O'neil Mcdonald (Élodie)");
  // A '<' before a blank or a digit is text and no tag, so '2 < 3' and '<30' survive while the
  // tags and the comment go.
  expect(getStringWithoutHTMLTags('<b>2 < 3</b><br/>, <30: <!-- -->avoid')).toBe('2 < 3, <30: avoid');
  // The dot is what fails 'dr.smith'; underscore, hyphen, digits and colon pass.
  expect(['', 'dr.smith', 'dr_smith-01:a'].map(isValidUsername)).toEqual([false, false, true]);
  expect(getNumericMajorVersionOfApp()).toBe(231);
});

// Each later time is the first minute of its greeting, and 04:59 is the last minute before
// morning.
test.each([
  ['04:59', 'WELCOME'],
  ['05:00', 'GOOD_MORNING'],
  ['12:00', 'GOOD_AFTERNOON'],
  ['17:00', 'GOOD_EVENING'],
])('at %s in the department the greeting is %s', (time, key) => {
  // The offset matters: 04:59 here is 09:59 in UTC, which would already be greeted as morning if
  // the department's zone were ignored.
  jest.useFakeTimers({ now: Date.parse(`2024-01-05T${time}:00-05:00`) });
  // Only the expected greeting is worded, so choosing another one would not answer 'Hello'. The
  // setting is JSON text here and a plain object in the next test; both are accepted.
  setFlags({ MESSAGE_CONSTANTS: JSON.stringify({ [key]: 'Hello' }) });
  expect(getGreetings()).toBe('Hello');
});

test('a question has its text, whatever the practice has worded', () => {
  expect(getMessageFromLD('LOGOUT_CONFIRMATION')).toBe('Log out?');
  setFlags({ MESSAGE_CONSTANTS: { LOGOUT_CONFIRMATION: 'Leave?' } });
  expect(getMessageFromLD('LOGOUT_CONFIRMATION')).toBe('Leave?');
});

test('settings answer neutrally when they are absent or not what they should be', () => {
  const read = () => [getMessageFromLD('X'), getHelpCenterUrl('X'), isSupportedDocumentType('X')];
  expect(read()).toEqual(['', '', false]);
  // The first two settings are unusable and answer with empty text, while an object holding 'X'
  // still counts as supporting it.
  setFlags({ MESSAGE_CONSTANTS: 'garbage', HELP_CENTER_URLS: true, SUPPORTED_DOCUMENT_TYPES: '{"a":"X"}' });
  expect(read()).toEqual(['', '', true]);
});

// A limit that is absent, zero or no number lets the address pass. The limit is inclusive: ten
// characters fail against 9 but pass against 10.
test.each([
  [undefined, true],
  ['0', true],
  ['many', true],
  ['9', false],
  [10, true],
])('with the limit %j an address of ten characters passes: %s', (limit, passes) => {
  setFlags({ MAXIMUM_QUERY_LENGTH: limit });
  expect(checkIfUrlLengthIsWithinLimit('0123456789')).toBe(passes);
});

// 'Hold' stops a lab result but not an order, and a clinical document without a status stays shut.
test.each([
  ['LABRESULT', 'Hold', false],
  ['CLINICALDOCUMENT', undefined, false],
  ['LABRESULT', 'CLOSED', true],
  ['ORDER', 'Hold', true],
])('a document of class %s with status %s opens: %s', (code, status, opens) => {
  expect(ifDocumentStatusIsSupported(status, { code })).toBe(opens);
});

test('only the maker’s own staff in production count as internal', () => {
  const given = (ENVIRONMENT: string, INTERNAL_USER_EMAIL_DOMAIN: string, email: string | null) => {
    globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT, INTERNAL_USER_EMAIL_DOMAIN };
    setValuesInCommonDataStore(KEYS.EMAIL, email);
    return isInternalProductionUser();
  };
  expect(given('PRODUCTION', 'maker.test', 'Ann@Maker.test')).toBe(true);
  // The whole domain after the @ has to match; ending in the same letters is not enough.
  expect(given('PRODUCTION', 'maker.test', 'ann@notmaker.test')).toBe(false);
  expect(given('PRODUCTION', '', 'ann@')).toBe(false);
  expect(given('SANDBOX', 'maker.test', 'ann@maker.test')).toBe(false);
  expect(given('PRODUCTION', 'maker.test', null)).toBe(false);
});

test('orders and groups', () => {
  const items = [
    { id: 2, at: '2024-01-01', made: '' },
    { id: 10, at: '2024-01-01', made: '' },
    { id: 3, at: 'never', made: '2024-02-01' },
  ];
  sortObjectsByDateTimeAndKeyDescending(items, 'at', 'id');
  // The ids 10 and 2 share a date and are compared as numbers, so 10 leads; as text, '2' would.
  // The unreadable 'never' counts as time 0 and comes last.
  expect(items.map(({ id }) => id)).toEqual([10, 2, 3]);
  sortListOfObjectsByDateTimeDescendingUsingKeys(items, 'at', 'made');
  // With 'never' unreadable, item 3 is ranked by its February date in 'made' and moves ahead of
  // the January items.
  expect(items[0]?.id).toBe(3);
});

test('a call is placed at once, with the caller’s number hidden on demand', async () => {
  const request = jest.spyOn(jest.requireActual('react-native').PermissionsAndroid, 'request');
  expect(getFormatedContactNo('5551234567')).toBe('(555) 123-4567');
  // The answer to the permission request picks the intent: granted calls directly, denied opens
  // the dialler with the number filled in.
  request.mockResolvedValueOnce('granted');
  await initiatePhoneCall('(555) 123-4567', true);
  request.mockResolvedValueOnce('denied');
  await initiatePhoneCall('555', false);
  // Refused before any intent is sent, so the list below holds just the two earlier calls.
  await expect(initiatePhoneCall('unlisted', true)).rejects.toThrow('no digits');
  expect(fakeDevice.intents).toEqual([
    { action: 'android.intent.action.CALL', data: 'tel:*675551234567' },
    { action: 'android.intent.action.DIAL', data: 'tel:555' },
  ]);
});

test('a finger is recognised, declined, or cannot be asked for', async () => {
  expect([await CheckIfBiometricAvailable(), await startBiometricCheck()]).toEqual([true, true]);
  // Cancelling is an ordinary answer, false, whereas a lockout is thrown for the caller to handle.
  fakeDevice.finger = { success: false, error: 'user_cancel' };
  expect(await startBiometricCheck()).toBe(false);
  fakeDevice.finger = { success: false, error: 'lockout' };
  await expect(startBiometricCheck()).rejects.toThrow('lockout');
  fakeDevice.biometricLevel = 0;
  expect(await CheckIfBiometricAvailable()).toBe(false);
});

test('who signs in is known by name here and by digest elsewhere', async () => {
  await setCommonUserData('ann');
  // Clearing the user leaves the digest of 'ann' in the session, as the next line expects.
  await setCommonUserData(null);
  expect(getValuesFromCommonDataStore(KEYS.HASHED_USERID)).toBe('744cb9a9fb3d5583744ea3ece9b4d819d90bdee2');
  await storeOktaCredentials('token');
  // A missing token doesn't overwrite the one stored just before.
  await storeOktaCredentials(undefined);
  expect(await EncryptedStorage.getData('refreshToken')).toBe('token');
});
