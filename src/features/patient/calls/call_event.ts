/*
 * Records a call to a patient in two steps: the choice about the number and the source go into the
 * session store, then the event is triggered.
 */
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';

const { HIDE_MY_NUMBER, DISCLOSE_MY_NUMBER } = LabelConstants.CALL_PULL_OVER_ACTIONS;

/** Tells from where a patient is called, and whether with the caller's number. */
export const triggerCallPatientAmplitudeEvent = (
  parentSection: string,
  isNumberHidden: boolean,
  source?: string,
): void => {
  // Stored before the trigger, which is itself handed neither this choice nor the source.
  setValuesInCommonDataStore(
    KEYS.CALL_PULL_OVER_ACTION,
    isNumberHidden ? HIDE_MY_NUMBER : DISCLOSE_MY_NUMBER,
  );
  // Not skipped when source is left out; the store is then given undefined.
  setValuesInCommonDataStore(KEYS.CALL_INVOCATION_SOURCE, source);
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.CALL_PATIENT_EVENT,
    parentSection,
    SECTIONS.CALL_TO_PATIENT,
  );
};
