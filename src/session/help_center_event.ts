import { EVENT_TYPES } from '../foundation/event_names';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../foundation/session_store';
import { EventService } from '../telemetry/event_service';

/** Reports a tap on a help icon. The event reads the source back, so that is stored first. */
export function triggerHelpCenterAmplitudeEvent(
  parentSection: string,
  section: string,
  source: string,
): void {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.HELP_CENTER_INVOCATION_SOURCE, source);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.HELP_ICON_TAP, parentSection, section);
}
