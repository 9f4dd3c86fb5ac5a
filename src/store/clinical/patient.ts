import type { Base64ImageResult } from '../../api/types/envelope';
import type {
  InsurancesReply,
  OBHistoryReply,
  PatientDetailsRecord,
  PortalStatusReply,
} from '../../api/types/patient';
import {
  GET_PATIENT,
  GET_PATIENT_INSURANCES,
  GET_PATIENT_OBHISTORY,
  GET_PATIENT_PORTAL_STATUS,
  GET_PHOTO,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_PATIENT,
  RESET_PATIENT_INSURANCES,
  RESET_PATIENT_OBHISTORY,
  RESET_PATIENT_PORTAL_STATUS,
  RESET_PATIENT_PRIVACY_ACCESS,
  RESET_PHOTO,
  SET_PATIENT_PRIVACY_ACCESS,
} from '../core/action_types';
import { record } from '../core/record';
import { requestSection } from '../core/request_section';
import { onAction, onReset, workflow } from '../core/workflow';

/** Whoever was opening a patient has gone elsewhere: the record must not come any more. */
export const PATIENT_OPENING_ENDED = 'patient/openingEnded';

/** The record of the patient who is open. A section of the chart has the same name and is emptied with this one. */
export const [patientDetailsSlice, patientSaga] = record<PatientDetailsRecord[]>({
  name: 'patientDetails',
  set: 'setPatientDetails',
  reset: 'resetPatientDetails',
  resetTo: {},
  saga: 'patientSaga',
  on: GET_PATIENT,
  worker: 'fetchPatient',
  outdatedBy: [PATIENT_OPENING_ENDED],
  ofPatient: true,
  resetWorker: 'resetPatient',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_PATIENT],
});

/** May hold the picture of the patient before: it counts only while its id is that of the patient shown. */
export const photoSlice = requestSection<Partial<Base64ImageResult<string | number>>, 'photoDetails'>({
  name: 'photo',
  field: 'photoDetails',
  initial: { isError: true },
  set: 'setPhoto',
  reset: 'resetPhoto',
  resetTo: {},
  hidesLoading: false,
});

export const photoSaga = workflow(
  'photoSaga',
  // The action brings the finished picture.
  onAction('fetchPhoto', GET_PHOTO, ({ payload }) => [photoSlice.set(payload)]),
  onReset('resetPhotoData', [LOGOUT, PARTIAL_LOGOUT, RESET_PHOTO], () => photoSlice.reset({})),
);

/* Facts of the patient banner, which opening another patient resets. */

export const [PatientInsurancesSlice, insuranceSaga] = record<InsurancesReply>({
  name: 'PatientInsurances',
  set: 'setPatientInsurances',
  reset: 'resetPatientInsurances',
  resetTo: {},
  saga: 'insuranceSaga',
  on: GET_PATIENT_INSURANCES,
  worker: 'fetchPatientInsurances',
  guard: 'body',
  settles: true,
  ofPatient: true,
  resetWorker: 'resetInsurance',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_PATIENT_INSURANCES],
});

export const [PatientPortalStatusSlice, portalStatusSaga] = record<PortalStatusReply>({
  name: 'PatientPortalStatus',
  set: 'setPatientPortalStatus',
  reset: 'resetPatientPortalStatus',
  saga: 'portalStatusSaga',
  on: GET_PATIENT_PORTAL_STATUS,
  worker: 'fetchPatientPortalStatus',
  guard: 'body',
  settles: true,
  ofPatient: true,
  resetWorker: 'resetPortalStatus',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_PATIENT_PORTAL_STATUS],
});

/** Reset and requested for female patients only, so it may hold that of the last one. */
export const [patientOBHistorySlice, obHistorySaga] = record<OBHistoryReply>({
  name: 'patientOBHistory',
  set: 'setPatientOBHistory',
  reset: 'resetPatientOBHistory',
  resetTo: {},
  saga: 'obHistorySaga',
  on: GET_PATIENT_OBHISTORY,
  worker: 'fetchPatientOBHistory',
  guard: 'body',
  settles: true,
  ofPatient: true,
  resetWorker: 'resetOBHistory',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_PATIENT_OBHISTORY],
});

/** The answer to the last note that the user opened a patient with restricted access. */
export const [patientPrivacyAccessSlice, patientPrivacyAccessSaga] = record<unknown>({
  name: 'patientPrivacyAccess',
  set: 'setPatientPrivacyAccess',
  reset: 'resetPatientPrivacyAccess',
  resetTo: {},
  saga: 'patientPrivacyAccessSaga',
  on: SET_PATIENT_PRIVACY_ACCESS,
  worker: 'fetchPatientPrivacyAccess',
  request: 'patientPrivacyAccessPayload',
  guard: 'none',
  isPost: true,
  resetWorker: 'resetPatientPrivacyAccessConfig',
  resets: [LOGOUT, RESET_PATIENT_PRIVACY_ACCESS, PARTIAL_LOGOUT],
});
