import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import type { ReplyForm } from '../reply_form';
import { type ApiObject, getApiObject, getValidLocationId } from '../request';

export type Id = string | number | null | undefined;

export const get = <Reply>(url: string, form: ReplyForm<Reply>, params?: ApiObject['params']) =>
  getApiObject({ method: 'GET', url, form, params });

/** For files, and for replies that no screen reads. */
export const getAsItIs = (url: string) => getApiObject({ method: 'GET', url });

/** The person whose chart is open. */
export const patient = () => getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY);

/** The context department, which some requests name even while a patient of another location is open. */
export const department = () => getValuesFromCommonDataStore(KEYS.MLOVID);

/** A request that names the open patient and a location: the patient's, unless the service wants another. */
export const getForPatient =
  <Reply>(
    urlOf: (patientId: Id, locationId: Id) => string,
    form: ReplyForm<Reply>,
    location: () => Id = getValidLocationId,
  ) =>
  () =>
    get(urlOf(patient(), location()), form);

/** The inbox document being opened. */
export const selectedDocument = () => getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS) ?? {};
