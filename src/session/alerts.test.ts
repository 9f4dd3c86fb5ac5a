/*
 * Sends failures of many shapes through the alert functions and watches three places: the host
 * that shows an alert, the analytics event and the recorder's list. The session store links the
 * tests to the code, as it holds both the practice's texts and the flag that an alert is open. All
 * of these are put back before each test, since they outlive a single one.
 */
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { recorded } from '../platform/recorder';
import { EventService } from '../telemetry/event_service';
import {
  registerAlertHost,
  tellFailure,
  tokenExpiryDetails,
  triggerAlert,
  triggerOfflineAlert,
} from './alerts';

/**
 * The empty implementation keeps events from going out while their calls are still counted.
 */
const sent = jest.spyOn(EventService.getInstance(), 'triggerAmplitude').mockImplementation(() => undefined);
/**
 * Like a real host, it marks the alert as open. Without that the test of one alert at a time would
 * see every alert shown.
 */
const show = jest.fn(() => setValuesInCommonDataStore(KEYS.IS_ALERT_MODAL_VISIBLE, true));

const texts = {
  NETWORK_ERROR: 'No network',
  API_ERROR: 'It failed',
  INVALID_SESSION_TOKEN: 'Signed out',
  TOKEN_EXPIRY: 'Expired',
};

beforeEach(() => {
  // Clears the calls but keeps the implementations, so both mocks go on working as set up above.
  jest.clearAllMocks();
  // Emptied in place, because the recorder pushes to this very array.
  recorded.length = 0;
  registerAlertHost({ show });
  // An alert left open by the test before would keep the next one from being shown.
  setValuesInCommonDataStore(KEYS.IS_ALERT_MODAL_VISIBLE, null);
  // The texts are stored as JSON inside the configuration, not as an object.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { MESSAGE_CONSTANTS: JSON.stringify(texts) });
});

const server = (errorType: string, message?: string) => ({ errorDetails: { errorType, message } });

// Each row gives a failure, the message expected and whether it is shown. HIDE silences a 500,
// whose own message x is dropped too, but not a 401, which still says Signed out. The status 401
// counts as a number or as a text.
test.each([
  ['the network', { statusCode: 0 }, 'No network', true],
  ['the network, in its own words', { statusCode: 0, message: 'Network Error' }, 'Network Error', true],
  ['nothing known', undefined, 'It failed', true],
  [
    'a text of the server',
    { statusCode: 500, message: 'x', data: server('SHOW', 'Closed today') },
    'Closed today',
    true,
  ],
  [
    'a text that the server keeps back',
    { statusCode: 500, message: 'x', data: server('HIDE', 'y') },
    '',
    false,
  ],
  ['an unreadable error part', { statusCode: 500, data: { errorDetails: 'broken' } }, '', false],
  [
    'the session, whatever the server says',
    { statusCode: 401, data: server('SHOW', 'y') },
    'Signed out',
    true,
  ],
  ['the session, kept back', { statusCode: 401, data: server('HIDE', 'y') }, 'Signed out', true],
  ['the session as a text', { statusCode: '401', message: 'Own' }, 'Own', true],
  [
    'the load balancer',
    { statusCode: 403, message: 'awselb' },
    expect.stringContaining('outside of US geography'),
    true,
  ],
  ['another 403', { statusCode: 403, message: 'Forbidden' }, 'Forbidden', true],
  ['an expired sign-in', tokenExpiryDetails, 'Expired', true],
])('a failure by %s', (_, failure, message, isShown) => {
  // The alert is returned even when it isn't shown, so its message can be checked in both cases.
  expect(triggerAlert(failure, 'Screen', 'Patients')).toMatchObject({
    title: 'Error',
    message,
    apiMethod: 'Patients',
  });
  expect(show).toHaveBeenCalledTimes(isShown ? 1 : 0);
  // Shown or not, a failure is reported once and leaves one breadcrumb, named after the third
  // argument.
  expect(sent).toHaveBeenCalledTimes(1);
  expect(recorded).toEqual([
    expect.objectContaining({ text: expect.stringContaining('"event":"Patients failed"') }),
  ]);
});

test('an ended session and a missing connection are named also where the practice has no words for them', () => {
  // With no texts configured, the words must come from the code itself.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, {});
  triggerAlert({ statusCode: 401 }, '', '');
  expect(show).toHaveBeenLastCalledWith(
    expect.objectContaining({ message: expect.stringContaining('session has ended') }),
  );
  triggerOfflineAlert();
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'No network connection' }));
});

test('what the user asked for never fails without a word, though the server’s own stay hidden', () => {
  // The same failure stays silent in triggerAlert. Here it is shown with an empty message, and the
  // title says what failed.
  tellFailure({ statusCode: 500, data: server('HIDE', 'y') }, '', '', 'Report Issue');
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ title: 'Error: Report Issue', message: '' }));
  expect(sent).toHaveBeenCalledTimes(1);
});

test('one alert at a time, but every failure is reported; the offline alert replaces what is open', () => {
  triggerAlert({ statusCode: 500 }, '', '');
  triggerAlert({ statusCode: 401 }, '', '');
  // The first alert has set the flag, so this one and the 401 before it are only reported: one
  // shown, three sent.
  triggerAlert({ statusCode: 500 }, '', '', true);
  expect(show).toHaveBeenCalledTimes(1);
  expect(sent).toHaveBeenCalledTimes(3);
  // The flag is still set here, yet the offline alert reaches the host.
  triggerOfflineAlert();
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ message: 'No network', statusCode: '' }));
});
