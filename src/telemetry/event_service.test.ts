/*
 * Checks when events are posted, with the API call replaced by a spy that rejects, so every post
 * here fails. Live events depend on the global switch; the crash event takes another path, through
 * storage, and is posted without asking the switch.
 */
import { APIManager } from '../api/transport';
import { EVENT_TYPES } from '../foundation/event_names';
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { EventService } from './event_service';

const events = EventService.getInstance();
const post = jest.spyOn(APIManager, 'callEventsAPI');

beforeEach(async () => {
  post.mockReset().mockRejectedValue(new Error('offline'));
  await Storage.clearAsyncStorage();
});

test('events go out only while the global switch is on, and a failed post disturbs nobody', async () => {
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { ENABLE_AMPLITUDE_LOGGING: true });
  setValuesInCommonDataStore(KEYS.LD_CONFIGS_GLOBAL, { ENABLE_AMPLITUDE_LOGGING: false });
  events.triggerAmplitude(EVENT_TYPES.LOGOUT);
  // The other configuration is on at this point, so it alone doesn't open the way.
  expect(post).not.toHaveBeenCalled();

  setValuesInCommonDataStore(KEYS.LD_CONFIGS_GLOBAL, { ENABLE_AMPLITUDE_LOGGING: true });
  events.triggerAmplitude(EVENT_TYPES.LOGOUT);
  // LOGOUT isn't among the delayed types, so its post has happened by the time the call returns.
  expect(post).toHaveBeenCalledTimes(1);
  await new Promise(setImmediate);
});

test('after a crash the stored event goes out once, as it was stored, whatever the switch says', async () => {
  setValuesInCommonDataStore(KEYS.LD_CONFIGS_GLOBAL, null);
  setValuesInCommonDataStore(KEYS.USERID, 'before');
  events.storeAmplitudeCrashEvent(EVENT_TYPES.MAIN_CRASH_EVENT_CRASH_LOG);
  // The record became JSON text in the call above, so this change can't reach it.
  setValuesInCommonDataStore(KEYS.USERID, 'after');
  await events.triggerAmplitudeCrashEvent();
  // The first call deleted the stored event, so this one finds nothing to post.
  await events.triggerAmplitudeCrashEvent();
  expect(post).toHaveBeenCalledTimes(1);
  expect(post).toHaveBeenCalledWith(
    expect.objectContaining({ event_type: 'MainCrashevent:Crashlog', user_id: 'before' }),
  );
});

test('a damaged stored event is not sent', async () => {
  // The key must equal the one the service reads, or the test would pass without parsing anything.
  await Storage.storeData('CrashEventDetails', '{"event_type":');
  await events.triggerAmplitudeCrashEvent();
  expect(post).not.toHaveBeenCalled();
});
