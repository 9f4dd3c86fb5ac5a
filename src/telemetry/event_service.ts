import { APIManager } from '../api/transport';
import { EVENT_TYPES } from '../foundation/event_names';
import { isParentFeatureEnabled } from '../foundation/feature_toggles';
import { LabelConstants } from '../foundation/labels';
import { Storage } from '../foundation/storage';
import { whenIdle } from '../platform/idle';
import type { ErrorDetails } from './error_details';
import { getEventRequestObjTemplate } from './event_record';

const { CRASH_EVENT_DETAILS: CRASH_EVENT } = LabelConstants;

/** Sent on the way to a screen that the user waits for, which comes first. */
const unhurried: ReadonlySet<string> = new Set([
  EVENT_TYPES.FIREBASE_EVENT,
  EVENT_TYPES.PATIENT_LIST_SELECTION,
  EVENT_TYPES.NAVIGATION_CHART_SCREEN,
]);
/** The least time, in milliseconds, that they leave for the screen to appear. */
const COURTESY = 500;

/** Posts one event and forgets it: a lost event is never sent again, and nobody waits for it. */
const post = (event: object): void => {
  APIManager.callEventsAPI(event).catch(() => undefined);
};

/** The one door through which the app emits analytics events. */
export class EventService {
  private static instance: EventService | undefined;

  static getInstance(): EventService {
    return (this.instance ??= new EventService());
  }

  /** Sends an event, or drops it while the service's switch is off. */
  triggerAmplitude(
    eventType: string,
    parentSection = '',
    section = '',
    error?: Partial<ErrorDetails>,
    duration?: string,
  ): void {
    if (!isParentFeatureEnabled('ENABLE_AMPLITUDE_LOGGING', true)) return;
    const event = getEventRequestObjTemplate({ eventType, parentSection, section, error, duration });
    // Any other may be the last thing of the session.
    if (unhurried.has(eventType)) setTimeout(() => whenIdle(() => post(event)), COURTESY);
    else post(event);
  }

  /** Keeps an event in reserve, which the next start sends if this run ends in a crash. */
  storeAmplitudeCrashEvent(eventType: string = EVENT_TYPES.MAIN_CRASH_EVENT_CRASH_LOG): void {
    const event = getEventRequestObjTemplate({ eventType, parentSection: '', section: '' });
    void Storage.storeData(CRASH_EVENT, JSON.stringify(event));
  }

  /** After a crash: sends the event that the crashed run kept in reserve, as it was stored. */
  async triggerAmplitudeCrashEvent(): Promise<void> {
    const event = parseEvent(await Storage.getData(CRASH_EVENT));
    if (!event) return;
    post(event);
    void Storage.deleteData(CRASH_EVENT);
  }
}

const parseEvent = (text: unknown): object | undefined => {
  try {
    const event: unknown = typeof text === 'string' ? JSON.parse(text) : undefined;
    return typeof event === 'object' && event && Object.keys(event).length ? event : undefined;
  } catch {
    return undefined;
  }
};
