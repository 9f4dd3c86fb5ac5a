import { EVENT_TYPES, SECTIONS } from '../../foundation/event_names';
import { storeChartDocumentDetailsInCommonData } from '../../foundation/patient_context';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { EventService } from '../../telemetry/event_service';

/** Reports that an item of a chart list was opened, and from which view of the list. */
export function noteItemOpened(section: string, itemName: string | undefined | null, view?: string): void {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.INDIVIDUAL_SELECTED_ITEM_NAME, itemName);
  storeChartDocumentDetailsInCommonData({}, view);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT, '', section);
}

/** Reports the order that the user has put a list into. */
export function noteSortApplied(section: string, option: string): void {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.CHART_SORT_BY, option);
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.FILTER_APPLY_EVENT,
    SECTIONS.HEALTH_PROFILE,
    section,
  );
}
