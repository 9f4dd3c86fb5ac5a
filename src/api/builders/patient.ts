import { getAPIURL } from '../endpoints';
import { getApiObject } from '../request';
import type {
  BannerCenterRecord,
  CareTeamReply,
  ChartOptionsReply,
  InsurancesReply,
  OBHistoryReply,
  PatientDetailsRecord,
  PatientPrivacyRequest,
  PharmacyRecord,
  PortalStatusReply,
  UserPermissionReply,
} from '../types/patient';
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
  get<UserPermissionReply>(getUserPermissionUrl(personId, locationId || department()));

export const getPatientPrivacyAPIPayload = (data: PatientPrivacyRequest) =>
  getApiObject({ method: 'POST', url: getPatientPrivacyAPIUrl(), data });

// Banner and chart landing

export const patientPayload = getForPatient<PatientDetailsRecord[]>(getPatientUrl);
export const photoPayload = (patientId: Id, photoId: Id) => get(getPhotoUrl(patientId, photoId));
export const chartOptionsPayload = () => get<ChartOptionsReply>(getAPIURL('GET_CHART_OPTIONS'));
export const getLabLocationsPayload = getForPatient<BannerCenterRecord>(getLabLocationsUrl);
export const getPatientImagingPayload = getForPatient<BannerCenterRecord[]>(getPatientImagingUrl);
export const getPatientOBHistoryPayload = getForPatient<OBHistoryReply>(getPatientOBHistoryUrl);
export const getPatientPharmaciesPayload = getForPatient<PharmacyRecord[]>(getPatientPharmaciesUrl);
export const getPatientCareTeamPayload = getForPatient<CareTeamReply>(getPatientCareTeamUrl);
export const getPatientInsurancesPayload = getForPatient<InsurancesReply>(getPatientInsurancesUrl);
export const getPatientPortalStatusPayload = getForPatient<PortalStatusReply>(getPatientPortalStatusUrl);
