import type { FilterListItem } from '../api/types/schedule';
import type { PractitionerRecord } from '../api/types/session';
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { getFilterListItem } from '../store/session/filter_item';

/** The signed-in user as an item of the provider filters. */
export const getUserDetails = (practitioner?: PractitionerRecord): FilterListItem =>
  getFilterListItem(
    practitioner?.fullName || '',
    Number(practitioner?.userId) || -1,
    practitioner?.isPhysician ?? false,
  );

/** What the schedule, the home screen and the events read of the signed-in user. */
export const storePractitioner = ({ userId, fullName, isPhysician }: PractitionerRecord): void => {
  setValuesInCommonDataStore(KEYS.PRACTITIONER_USER_ID, userId);
  setValuesInCommonDataStore(KEYS.FULL_NAME, fullName);
  setValuesInCommonDataStore(KEYS.IS_PHYSICIAN, isPhysician);
};
