import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { type ApiObject, getApiObject, getValidLocationId } from '../request';

export type Id = string | number | null | undefined;

export const get = <Reply = unknown>(url: string, params?: ApiObject['params']) =>
  getApiObject<Reply>({ method: 'GET', url, params });

/** The person whose chart is open. */
export const patient = () => getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY);

/** The context department, which some requests name even while a patient of another location is open. */
export const department = () => getValuesFromCommonDataStore(KEYS.MLOVID);

/** A request that names the open patient and a location: the patient's, unless the service wants another. */
export const getForPatient =
  <Reply = unknown>(
    urlOf: (patientId: Id, locationId: Id) => string,
    location: () => Id = getValidLocationId,
  ) =>
  () =>
    get<Reply>(urlOf(patient(), location()));

/** The inbox document being opened. */
export const selectedDocument = () => getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS) ?? {};
