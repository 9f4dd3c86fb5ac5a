import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { EventService } from '../../../telemetry/event_service';

/** Reports that an item of the inbox was opened. The event reads the item back from the session store. */
export const noteInboxItemOpened = (heading: string): void =>
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT,
    SECTIONS.INBOX2,
    heading,
  );
