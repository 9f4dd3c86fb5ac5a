/*
 * Turns the raw history events of a medication into the data of the timeline cards. Hidden events
 * are dropped, the rest are ordered by date, and each one is given a readable name plus the dosage
 * and fill facts of the medication itself.
 */
import type { MedicationHistoryEvent, MedicationRecord } from '../../../api/types/chart';
import { LabelConstants, OrderEventType } from '../../../foundation/labels';
import { byCode, isCode } from '../../../foundation/service_codes';
import { sortListOfObjectsByDateTimeDescending } from '../../../foundation/sorting';
import type { MedicationTimelineEvent } from '../../document_parts/history/TimeLineCard';

const LABELS = LabelConstants.MEDICATION_TIMELINE;

const names: Partial<Record<string, string>> = {
  [OrderEventType.PRESCRIBE]: LABELS.PRESCRIBED,
  [OrderEventType.ADMINISTER]: LABELS.ADMINISTERED,
  [OrderEventType.DISPENSE]: LABELS.DISPENSED,
  [OrderEventType.ENTER]: LABELS.ENTERED,
  [OrderEventType.END]: LABELS.DISCONTINUED,
  [OrderEventType.START]: LABELS.STARTED,
  [OrderEventType.DENIED]: LABELS.DENIED,
  [OrderEventType.FILL]: LABELS.FILL,
};

/** The newest first; of events at one time the service sends the earliest first. */
export function getTimeline(
  events: readonly MedicationHistoryEvent[],
  { structuredDosage, earliestFillDate, stopReason }: MedicationRecord,
): MedicationTimelineEvent[] {
  // The filter makes a new array, so neither the reversal nor the sort in place touches the reply.
  // Reversing first settles ties: START and then ORDER sent for the same minute come out with
  // ORDER above START.
  const shown = events.filter(({ type }) => !isCode(type, OrderEventType.HIDE)).reverse();
  sortListOfObjectsByDateTimeDescending(shown, 'date');
  // A code without an entry in names keeps its own text, as ORDER does.
  return shown.map((event) => ({
    ...event,
    type: byCode(names, event.type) ?? event.type,
    durationValue: structuredDosage?.durationValue,
    durationUnit: structuredDosage?.durationUnit,
    earliestFillDate,
    stopReason: isCode(event.type, OrderEventType.END) ? stopReason : undefined,
  }));
}
