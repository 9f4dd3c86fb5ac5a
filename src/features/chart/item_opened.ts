import { EVENT_TYPES } from '../../foundation/event_names';
import { storeChartDocumentDetailsInCommonData } from '../../foundation/patient_context';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { EventService } from '../../telemetry/event_service';

/** Reports that an item of a chart list was opened, and from which view of the list. */
export function noteItemOpened(section: string, itemName: string | undefined | null, view?: string): void {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.INDIVIDUAL_SELECTED_ITEM_NAME, itemName);
  storeChartDocumentDetailsInCommonData({}, view);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT, '', section);
}
