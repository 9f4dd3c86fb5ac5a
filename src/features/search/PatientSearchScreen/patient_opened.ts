/*
 * Stores three facts about an opened search result and then triggers the selection event; the
 * stores must come first, or the event would find the values of an earlier tap.
 */
import type { PatientDetailsRecord } from '../../../api/types/patient';
import { EVENT_LABELS, EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';

/** Reports which of the results was opened. The event reads the facts back from the session store. */
export function reportPatientOpened(
  { assignedSexAtBirthCode, genderIdentityDescription }: PatientDetailsRecord,
  index: number,
): void {
  setValuesInCommonDataStore(KEYS.INVOKED_FROM, EVENT_LABELS.INVOKED_FROM_SEARCH);
  // Positions are stored counting from one: index 0 is stored as 1.
  setValuesInCommonDataStore(KEYS.SEARCH_RESULT_TAPPED_PATIENT_INDEX, index + 1);
  // True only when both fields are filled. Without Boolean, the && would store one of the texts
  // itself.
  setValuesInCommonDataStore(KEYS.HasGACI, Boolean(assignedSexAtBirthCode && genderIdentityDescription));
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.PATIENT_LIST_SELECTION,
    SECTIONS.PATIENT_LIST,
    SECTIONS.SEARCH,
  );
}
