/*
 * Turns a chosen department into the two forms in which it is kept: the body saved as the user's
 * default, and the values in the common data store. In the body only the name, the id and
 * ehrSource come from the record; the other fields are fixed. ContextDepartmentScreen writes the
 * store values only after its save or connection check has succeeded.
 */
import type { DepartmentRecord } from '../../api/types/schedule';
import type { GlobalDepartmentDefaultFilter } from '../../api/types/session';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';

/** The department as the service keeps the user's default. */
export const getPostBody = ({
  locationName = '',
  locationId,
  ehrSource,
}: DepartmentRecord): GlobalDepartmentDefaultFilter => ({
  locationName,
  isSelected: false,
  isDefaultLocation: false,
  isSelectedInInbox: false,
  isObserveDst: false,
  isCustomLocation: false,
  isUserPracticed: false,
  isHospital: false,
  locationId,
  useAddressOnPrescription: false,
  userLocations: [],
  ehrSource,
  isServiceFacility: false,
  useNpiOnForm: false,
  isServiceLocation: false,
  isMedicationHistoryConsent: false,
  isPrimary: false,
  activeIndicator: false,
  shouldAddAPIRequestIdInResponse: false,
});

/** From now on the user works in this department. */
export const setDataInCommonDataStore = ({ locationName, locationId, timeZone }: DepartmentRecord): void => {
  setValuesInCommonDataStore(KEYS.CONTEXT_DEPARTMENT, locationName ?? '');
  // ContextDepartmentScreen reads this id back to mark the current row and to keep Apply disabled
  // for it.
  setValuesInCommonDataStore(KEYS.MLOVID, locationId);
  setValuesInCommonDataStore(KEYS.TIMEZONE, timeZone);
  setValuesInCommonDataStore(KEYS.CONTEXT_DEPARTMENT_SUBMITTED, 'submitted');
};
