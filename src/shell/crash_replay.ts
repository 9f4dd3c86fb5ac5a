import { logError } from '../foundation/crash_log';
import { LabelConstants } from '../foundation/labels';
import { Storage } from '../foundation/storage';
import { crashReporter } from '../platform/crash_reporter';
import { EventService } from '../telemetry/event_service';

/** Sends the event that the last run kept in case it crashed, or forgets it if it didn't. */
export const triggerCrashEvent = async (): Promise<void> => {
  try {
    const hasCrashed = await crashReporter.didCrashOnPreviousRun();
    if (hasCrashed) await EventService.getInstance().triggerAmplitudeCrashEvent();
    else await Storage.deleteData(LabelConstants.CRASH_EVENT_DETAILS);
  } catch (error) {
    logError(error, '', LabelConstants.CRASH_EVENT_DETAILS);
  }
};
