/*
 * Ties the label of each filter to the type sent with the request, and records the use of a
 * filter. The labels serve as keys, so they must differ from one another.
 */
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';

const { VISITS_LIST: LABELS, VISITS_FILTERS: FIELDS } = LabelConstants;

/** What the list can be narrowed to, and how the request says so. */
export const visitTypes = {
  [LABELS.ALL_EVENTS]: LABELS.VISIT_TYPE_ALL,
  [LABELS.VISITS]: LABELS.VISIT_TYPE_VISIT,
  [LABELS.PATIENT_CASES]: LABELS.VISIT_TYPE_PATIENT_CASE,
  [LABELS.ORDER_GROUPS]: LABELS.VISIT_TYPE_ORDER_ONLY,
} as const;

export type VisitsFilter = keyof typeof visitTypes;
/**
 * Keys keep the order in which they are written above, so that is also the order of the options.
 */
export const visitsFilters = Object.keys(visitTypes) as VisitsFilter[];

/**
 * The details are stored before the event is triggered, so they are in place when the event
 * service runs. The filter for all events is stored under a value of its own, the others under
 * their label.
 */
export function noteFilterApplied(filter: VisitsFilter): void {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.VISITS_FILTER_DETAILS, {
    [FIELDS.FILTER_TABS]: filter === LABELS.ALL_EVENTS ? LABELS.VISIT_TYPE_APPLY_ALL : filter,
    [FIELDS.IS_DEFAULT]: '0',
    [FIELDS.IN_ENCOUNTER_PREP]: 'inencounter',
    [FIELDS.IS_ENCOUNTER_PREP_AVAILABLE]: '0',
    [FIELDS.IS_PREMIUM]: '0',
    [FIELDS.DICTATION_USER_PREFERENCE]: 'None',
    [FIELDS.ENCOUNTER_TYPE]: 'OP',
    [FIELDS.ENVIRONMENT]: 'N/A',
    [FIELDS.DEPARTMENT_ID]: '',
  });
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.FILTER_APPLY_EVENT,
    SECTIONS.SUMMARY,
    SECTIONS.VISITS,
  );
}
