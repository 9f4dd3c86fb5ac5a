import type { FilterListItem } from '../api/types/schedule';
import type { PractitionerRecord } from '../api/types/session';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { getFilterListItem } from '../store/session/filter_item';

/** The signed-in user as an item of the provider filters. */
export const getUserDetails = (practitioner?: PractitionerRecord): FilterListItem =>
  getFilterListItem(
    practitioner?.fullName || '',
    Number(practitioner?.userId) || -1,
    practitioner?.isPhysician ?? false,
  );

export interface UserName {
  fullName: string;
  firstName: string;
  lastName: string;
}

/** Without a name, the first letters of the user name stand in for its parts. */
export function getUserName({ fullName, userName }: PractitionerRecord = {}): UserName {
  const [firstName = '', lastName = ''] = fullName ? fullName.split(' ') : [...(userName ?? '')];
  return { fullName: fullName || userName || '', firstName, lastName };
}

/** What the schedule, the home screen and the events read of the signed-in user. */
export function storePractitioner(practitioner: PractitionerRecord): void {
  const { fullName, firstName, lastName } = getUserName(practitioner);
  write(KEYS.FULL_NAME, fullName);
  write(KEYS.FIRST_NAME, firstName);
  write(KEYS.LAST_NAME, lastName.replace(',', ''));
  write(KEYS.PRACTITIONER_USER_ID, practitioner.userId);
  write(KEYS.IS_PHYSICIAN, practitioner.isPhysician);
  write(KEYS.SPECIALITY, practitioner.speciality);
}
