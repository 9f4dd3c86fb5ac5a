import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { type ApiObject, getApiObject } from '../request';

export const get = (url: string, params?: ApiObject['params']) =>
  getApiObject({ method: 'GET', url, params });

/** The person whose chart is open. */
export const patient = () => getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY);

/** The context department, which some requests name even while a patient of another location is open. */
export const department = () => getValuesFromCommonDataStore(KEYS.MLOVID);
