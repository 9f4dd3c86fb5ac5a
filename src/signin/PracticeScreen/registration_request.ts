/*
 * Words a beta request, marks the practice in a given list and sends the request as an event.
 * requestRegistration puts the id and the stage into the common data store before it triggers the
 * event, and adds the id to a list in device storage.
 */
import { EVENT_TYPES, SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { Storage } from '../../foundation/storage';
import { EventService } from '../../telemetry/event_service';
import type { PracticeListEntry } from './practice_list';

const { REQUESTED_PRACTICES_LIST } = LabelConstants.NEW_USER_REGISTRATION;

export const getRegistrationSubject = (practiceName: string): string =>
  practiceName ? `Beta Registration Request - (${practiceName})` : 'Beta Registration Request';

/**
 * Only the matching entry is copied and the others stay the same objects. Ids are compared without
 * conversion, so '3' and 3 don't match.
 */
export const updateRequetedStatusForPractices = (
  practices: readonly PracticeListEntry[],
  { practiceId }: PracticeListEntry,
): PracticeListEntry[] =>
  practices.map((practice) =>
    practice.practiceId === practiceId ? { ...practice, isRegistrationRequestRaised: true } : practice,
  );

/** Remembers the request on this device. */
const keepRequest = async (practiceId: string) => {
  const requested = await Storage.getData(REQUESTED_PRACTICES_LIST);
  // With '1' stored, asking for 3 gives '1,3', the comma-separated form that
  // filterEnabledPracticesForAndroid splits again.
  await Storage.storeData(REQUESTED_PRACTICES_LIST, requested ? `${requested},${practiceId}` : practiceId);
};

/** Asks for a practice to be taken into the beta: one event, which names the practice by its id. */
export function requestRegistration({ practiceId }: PracticeListEntry): void {
  // Not awaited, so the event doesn't wait for storage.
  void keepRequest(String(practiceId));
  setValuesInCommonDataStore(KEYS.PRACTICE_ID, practiceId);
  setValuesInCommonDataStore(KEYS.PRELOGIN_STAGE, SECTIONS.PRELOGIN_STAGES.ALPHA_INTEREST_REGISTERED);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.LOGIN_STAGE);
}
