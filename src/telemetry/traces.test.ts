/*
 * Checks which durations the trace manager sends, on a clock that moves only when a test calls
 * `after`. The event service is silenced by a spy, and `durations` reads the trace name and time
 * back from its calls. Each test makes its own manager, so no running trace carries over.
 */
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { recorded } from '../platform/recorder';
import { EventService } from './event_service';
import { TraceNames } from './trace_names';
import { PerformanceManager } from './traces';

const { LOGIN_WORKFLOW_TIME, OKTA_LOGIN } = TraceNames.PRELOGIN_WORKFLOW;
const { EULA_SCREEN_TIME } = TraceNames.ONBOARDING_WORKFLOW;

const sent = jest.spyOn(EventService.getInstance(), 'triggerAmplitude').mockImplementation(() => undefined);
const durations = () => sent.mock.calls.map(([, name, , , duration]) => [name, duration]);

/**
 * Never set back between tests, since only differences count.
 */
let now = 0;
beforeEach(() => {
  sent.mockClear();
  // Emptied in place, because the recorder module holds this same array.
  recorded.length = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});
const after = (milliseconds: number) => void (now += milliseconds);

test('a trace sends its time once, however often it is stopped, and names the session', async () => {
  const traces = new PerformanceManager();
  setValuesInCommonDataStore(KEYS.SESSION_ID, '42');
  await traces.startTrace('Load');
  // The attributes are set in the background after a storage read, which `startTrace` doesn't wait
  // for.
  await new Promise(setImmediate);
  after(120);
  // The first stop removes the entry before it waits for the platform, so the second finds none.
  await Promise.all([traces.stopTrace('Load'), traces.stopTrace('Load')]);
  expect(durations()).toEqual([['Load', '120']]);
  expect(recorded).toEqual([
    expect.objectContaining({ kind: 'trace', name: 'Load', attributes: { AmplitudeSessionID: '42' } }),
  ]);
});

test('the login time leaves out the onboarding screens', async () => {
  const traces = new PerformanceManager();
  await traces.startTrace(LOGIN_WORKFLOW_TIME);
  after(300);
  await traces.startTrace(EULA_SCREEN_TIME);
  after(200);
  await traces.stopTrace(EULA_SCREEN_TIME);
  expect(durations()).toEqual([]);
  after(400);
  await traces.stopTrace(LOGIN_WORKFLOW_TIME);
  // 300 + 200 + 400 = 900 ms in all, less the 200 ms spent on the onboarding screen.
  expect(durations()).toEqual([[LOGIN_WORKFLOW_TIME, '700']]);

  // The next sign-in starts afresh, also after one that was given up.
  await traces.startTrace(EULA_SCREEN_TIME);
  after(5000);
  await traces.stopTrace(EULA_SCREEN_TIME);
  // Starting the login forgets the 5000 ms kept above; otherwise the result would be 50 - 5000 =
  // -4950.
  await traces.startTrace(LOGIN_WORKFLOW_TIME);
  after(50);
  await traces.stopTrace(LOGIN_WORKFLOW_TIME);
  expect(durations()).toContainEqual([LOGIN_WORKFLOW_TIME, '50']);
});

test('sign-in steps are sent together, the finished ones only', async () => {
  const traces = new PerformanceManager();
  await traces.startPreLoginTrace(OKTA_LOGIN);
  await traces.startPreLoginTrace('Unfinished');
  after(80);
  await traces.stopPreLoginTrace(OKTA_LOGIN);
  expect(durations()).toEqual([]);
  await traces.flushPreLoginTrace();
  expect(durations()).toEqual([[OKTA_LOGIN, '80']]);
  // Flushing leaves the entries in place, so without this reset the next flush would send the 80
  // ms again.
  traces.resetPreLoginTraces();
  await traces.flushPreLoginTrace();
  expect(sent).toHaveBeenCalledTimes(1);
});
