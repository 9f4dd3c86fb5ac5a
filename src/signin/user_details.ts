import type { FilterListItem } from '../api/types/schedule';
import type { PractitionerRecord } from '../api/types/session';

/** The signed-in user as an item of the provider filters. */
export const getUserDetails = (practitioner?: PractitionerRecord): FilterListItem => {
  const name = practitioner?.fullName || '';
  return {
    encoding: 0,
    value: name,
    code: name,
    mlovId: Number(practitioner?.userId) || -1,
    shouldAddAPIRequestIdInResponse: false,
    isDeletedData: false,
    isEmptyPostBody: false,
    showFailureAlertMessage: false,
    mlovTypeId: -100,
    isSelected: practitioner?.isPhysician ?? false,
  };
};
