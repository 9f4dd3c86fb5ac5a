import { EVENT_TYPES, SECTIONS } from '../../foundation/event_names';
import { storeChartDocumentDetailsInCommonData } from '../../foundation/patient_context';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { EventService } from '../../telemetry/event_service';

interface Opening {
  /** What the list showed of its section, as "Active". */
  view?: string;
  /** Where the item is a document or a result. */
  document?: Parameters<typeof storeChartDocumentDetailsInCommonData>[0];
  parentSection?: string;
}

/** Reports that an item of a chart list was opened. The event reads the item back from the session store. */
export function noteItemOpened(
  section: string,
  itemName: string | undefined | null,
  { view, document = {}, parentSection = '' }: Opening = {},
): void {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.INDIVIDUAL_SELECTED_ITEM_NAME, itemName);
  storeChartDocumentDetailsInCommonData(document, view);
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT,
    parentSection,
    section,
  );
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
