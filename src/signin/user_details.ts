import type { FilterListItem } from '../api/types/schedule';
import type { PractitionerRecord } from '../api/types/session';
import { getFilterListItem } from '../store/session/filter_item';

/** The signed-in user as an item of the provider filters. */
export const getUserDetails = (practitioner?: PractitionerRecord): FilterListItem =>
  getFilterListItem(
    practitioner?.fullName || '',
    Number(practitioner?.userId) || -1,
    practitioner?.isPhysician ?? false,
  );
