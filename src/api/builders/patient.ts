import { getAPIURL } from '../endpoints';
import { getApiObject } from '../request';
import type { PatientPrivacyRequest } from '../types/patient';
import {
  getLabLocationsUrl,
  getPatientCareTeamUrl,
  getPatientImagingUrl,
  getPatientInsurancesUrl,
  getPatientOBHistoryUrl,
  getPatientPharmaciesUrl,
  getPatientPortalStatusUrl,
  getPatientPrivacyAPIUrl,
  getPatientUrl,
  getPhotoUrl,
  getUserPermissionUrl,
} from '../urls';
import { department, get, getForPatient, type Id } from './get';

// Access

export const userPermissionPayload = (personId: Id, locationId?: Id) =>
  get(getUserPermissionUrl(personId, locationId || department()));

export const getPatientPrivacyAPIPayload = (data: PatientPrivacyRequest) =>
  getApiObject({ method: 'POST', url: getPatientPrivacyAPIUrl(), data });

// Banner and chart landing

export const patientPayload = getForPatient(getPatientUrl);
export const photoPayload = (patientId: Id, photoId: Id) => get(getPhotoUrl(patientId, photoId));
export const chartOptionsPayload = () => get(getAPIURL('GET_CHART_OPTIONS'));
export const getLabLocationsPayload = getForPatient(getLabLocationsUrl);
export const getPatientImagingPayload = getForPatient(getPatientImagingUrl);
export const getPatientOBHistoryPayload = getForPatient(getPatientOBHistoryUrl);
export const getPatientPharmaciesPayload = getForPatient(getPatientPharmaciesUrl);
export const getPatientCareTeamPayload = getForPatient(getPatientCareTeamUrl);
export const getPatientInsurancesPayload = getForPatient(getPatientInsurancesUrl);
export const getPatientPortalStatusPayload = getForPatient(getPatientPortalStatusUrl);
