import {
  getPatientPrivacyAPIPayload,
  patientPayload,
  userPermissionPayload,
} from '../../api/builders/patient';
import { patientSearchPayload } from '../../api/builders/schedule';
import type {
  PatientDetailsRecord,
  PatientPrivacyRequest,
  PatientSearchResult,
  UserPermissionReply,
} from '../../api/types/patient';
import { APIMETHODS } from '../../foundation/api_methods';
import {
  GET_PATIENT,
  GET_PATIENT_RESULTS,
  GET_USER_PERMISSIONS,
  SET_PATIENT_PRIVACY_ACCESS,
} from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import { withoutEnvelope } from './sections';

// From the search for a patient to the open record.

const searchResults = withoutEnvelope((state) => state.patientSearchResults.data);

/** `field` is what the text is compared with, by its name in the query. */
export const patientSearch = (text: string, field: string): RequestDefinition<PatientSearchResult[]> => ({
  build: () => patientSearchPayload(text, field),
  action: GET_PATIENT_RESULTS,
  select: searchResults,
  method: APIMETHODS.PATIENTS,
  trace: TraceNames.PATIENT_SEARCH_WORKFLOW.BASIC_SEARCH,
});

/** Whether the user may open the patient. */
export const userPermission = (
  ...patient: Parameters<typeof userPermissionPayload>
): RequestDefinition<UserPermissionReply> => ({
  build: () => userPermissionPayload(...patient),
  action: GET_USER_PERMISSIONS,
  carry: (userPermissionsPayload) => ({ userPermissionsPayload }),
  select: (state) => state.userPermissions.data,
  method: APIMETHODS.USER_PERMISSIONS,
  trace: TraceNames.USER_PERMISSION_WORKFLOW.CHECK_USER_PERMISSIONS,
});

/** Notes at the service that the user was about to open a blocked patient. */
export const privacyAccess = (note: PatientPrivacyRequest): RequestDefinition<unknown> => ({
  build: () => getPatientPrivacyAPIPayload(note),
  action: SET_PATIENT_PRIVACY_ACCESS,
  carry: (patientPrivacyAccessPayload) => ({ patientPrivacyAccessPayload }),
  select: (state) => state.patientPrivacyAccess.data,
  method: APIMETHODS.PATIENT_PRIVACY_API,
});

/** Only what opens a patient asks for the record: the session names no patient before it has come. */
export const patientDetails: RequestDefinition<PatientDetailsRecord[]> = {
  build: patientPayload,
  action: GET_PATIENT,
  select: (state) => state.patientDetails.data,
  method: APIMETHODS.PATIENTS,
  trace: TraceNames.CHARTS_WORKFLOW.PATIENTS_DATA_LOAD,
};
