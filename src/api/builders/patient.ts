/*
 * Describes the requests that fill a patient's chart. Most come from getForPatient, which is
 * handed a URL builder and the form expected of the reply; the URL builder is passed uncalled,
 * because no patient is known while the module loads. The others use get, getAsItIs or
 * getApiObject directly, since their URLs need other arguments or none. A permission request
 * without a location falls back to department().
 */
import { getAPIURL } from '../endpoints';
import { aList, aRecord } from '../reply_form';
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
import { department, get, getAsItIs, getForPatient, type Id } from './get';

// Access

export const userPermissionPayload = (personId: Id, locationId?: Id) =>
  get(getUserPermissionUrl(personId, locationId || department()), aRecord<UserPermissionReply>());

/**
 * Names no form, so send hands on the body of a successful answer in whatever shape it comes.
 */
export const getPatientPrivacyAPIPayload = (data: PatientPrivacyRequest) =>
  getApiObject({ method: 'POST', url: getPatientPrivacyAPIUrl(), data });

// Banner and chart landing

export const patientPayload = getForPatient(getPatientUrl, aList<PatientDetailsRecord>());
export const photoPayload = (patientId: Id, photoId: Id) => getAsItIs(getPhotoUrl(patientId, photoId));
/**
 * Takes no patient id: both the path and the query of GET_CHART_OPTIONS are fixed.
 */
export const chartOptionsPayload = () =>
  get(getAPIURL('GET_CHART_OPTIONS'), aRecord<ChartOptionsReply>('OP'));
export const getLabLocationsPayload = getForPatient(getLabLocationsUrl, aRecord<BannerCenterRecord>());
export const getPatientImagingPayload = getForPatient(getPatientImagingUrl, aList<BannerCenterRecord>());
export const getPatientOBHistoryPayload = getForPatient(getPatientOBHistoryUrl, aRecord<OBHistoryReply>());
export const getPatientPharmaciesPayload = getForPatient(getPatientPharmaciesUrl, aList<PharmacyRecord>());
export const getPatientCareTeamPayload = getForPatient(
  getPatientCareTeamUrl,
  aRecord<CareTeamReply>('careTeamMembers'),
);
export const getPatientInsurancesPayload = getForPatient(
  getPatientInsurancesUrl,
  aRecord<InsurancesReply>('objects'),
);
export const getPatientPortalStatusPayload = getForPatient(
  getPatientPortalStatusUrl,
  aRecord<PortalStatusReply>(),
);
