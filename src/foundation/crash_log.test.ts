/*
 * Checks what logError leaves in the shared recorder: an error and then a breadcrumb, and how a
 * thrown value that is no Error is cut down to a short message.
 */
import { recorded } from '../platform/recorder';
import { CRASHLYTICS_EVENT_TYPES, logError } from './crash_log';
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from './session_store';

beforeEach(() => {
  // Emptied in place, as an imported binding can't be reassigned; recorded[0] below is then the
  // first entry of its own test.
  recorded.length = 0;
});

test('an error leaves its record and a breadcrumb that names the session by digest', () => {
  setValuesInCommonDataStore(KEYS.USERID, 'ann');
  setValuesInCommonDataStore(KEYS.HASHED_USERID, 'd1ge57');
  setValuesInCommonDataStore(KEYS.SESSION_ID, null);
  const error = new Error('Broken');
  logError(error, 'VITALS', CRASHLYTICS_EVENT_TYPES.VITALS_LIST);
  const query = 'userId=-1&excludeDuplicateAttribute=true&isFromGrowthChart=false';
  // Device and route have no value here, and JSON.stringify leaves out undefined ones, while the
  // null session stays in the text.
  expect(recorded).toEqual([
    expect.objectContaining({ kind: 'error', error }),
    expect.objectContaining({
      kind: 'breadcrumb',
      text: `{"screenName":"VITALS","event":"Vitals?${query} - List data parsing failed","sessionId":null,"userId":"d1ge57"}`,
    }),
  ]);
});

test.each([
  [{ statusCode: 500, message: 'Down', config: { headers: { Authorization: 'secret' } } }, '500 Down'],
  [{ reply: [{ patientName: 'Doe' }] }, 'An object without a message'],
  ['plain text', 'plain text'],
  [undefined, 'undefined'],
])('of a thrown %j only the facts of the failure are recorded', (thrown, message) => {
  logError(thrown, '', '');
  expect(recorded[0]).toMatchObject({ kind: 'error', error: { message } });
});
