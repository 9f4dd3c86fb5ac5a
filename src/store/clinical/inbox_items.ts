import type { AssociatedPatientCase, DocumentRecord, PrescriptionReply } from '../../api/types/documents';
import {
  GET_ADMIN_PHONE_MESSAGES_DETAILS,
  GET_ASSOCIATED_PATIENT_CASE_DETAILS,
  GET_CLINICAL_DOCUMENTS_DETAILS,
  GET_PATIENT_CASE_DETAILS,
  GET_PRESCRIPTION_DATA,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_ADMIN_PHONE_MESSAGES_DETAILS,
  RESET_ASSOCIATED_PATIENT_CASE_DETAILS,
  RESET_CLINICAL_DOCUMENTS_DETAILS,
  RESET_PATIENT_CASE_DETAILS,
} from '../core/action_types';
import { record } from '../core/record';

/* The one item that a details page shows. Pages reset the section when they move or close. */

export const [AdminPhoneMessagesDetailsSlice, AdminPhoneMessagesDetailsSaga] = record<
  DocumentRecord[],
  'adminPhoneMessagesDetails'
>({
  name: 'AdminPhoneMessagesDetails',
  field: 'adminPhoneMessagesDetails',
  set: 'setAdminPhoneMessagesDetails',
  error: 'setAdminPhoneMessagesDetailsError',
  reset: 'resetAdminPhoneMessagesDetails',
  saga: 'AdminPhoneMessagesDetailsSaga',
  on: GET_ADMIN_PHONE_MESSAGES_DETAILS,
  worker: 'fetchAdminPhoneMessagesDetails',
  ofPatient: true,
  resetWorker: 'resetAdminPhoneMessagesDetailsDetails',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_ADMIN_PHONE_MESSAGES_DETAILS],
});

/** Its request empties the section too; without a request object the same type is a mere reset. */
export const [PatientCaseDetailsSlice, PatientCaseDetailsSaga] = record<
  DocumentRecord[],
  'patientCaseDetails'
>({
  name: 'PatientCaseDetails',
  field: 'patientCaseDetails',
  set: 'setPatientCaseDetails',
  reset: 'resetPatientCaseDetails',
  resetTo: {},
  saga: 'PatientCaseDetailsSaga',
  on: GET_PATIENT_CASE_DETAILS,
  worker: 'fetchPatientCaseDetails',
  ofPatient: true,
  resetWorker: 'resetPatientCasesDetails',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_PATIENT_CASE_DETAILS],
});

/** The other open cases of the patient whose case is shown; requested and emptied by one type as well. */
export const [AssociatedPatientCasesSlice, AssociatedPatientCasesSaga] = record<
  AssociatedPatientCase[],
  'associatedPatientCaseDetails'
>({
  name: 'associatedPatientCase',
  field: 'associatedPatientCaseDetails',
  set: 'setAssociatedPatientCaseDetails',
  reset: 'resetAssociatedPatientCaseDetails',
  resetTo: {},
  saga: 'AssociatedPatientCasesSaga',
  on: GET_ASSOCIATED_PATIENT_CASE_DETAILS,
  worker: 'fetchAssociatedPatientCaseDetails',
  ofPatient: true,
  resetWorker: 'resetAssociatedPatientCase',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_ASSOCIATED_PATIENT_CASE_DETAILS],
});

/** Doesn't say whose prescription it holds: a page may only take the outcome of its own request. */
export const [PrescriptionSlice, PrescriptionDetailSaga] = record<PrescriptionReply, 'prescriptionData'>({
  name: 'Prescriptions',
  field: 'prescriptionData',
  set: 'setPrescriptionData',
  error: 'prescriptionError',
  reset: 'resetPrescriptionData',
  saga: 'PrescriptionDetailSaga',
  on: GET_PRESCRIPTION_DATA,
  worker: 'fetchPrescription',
  ofPatient: true,
  resetWorker: 'resetPrescriptionState',
});

/** No screen asks for these yet. */
export const [clinicalDocumentDetailsSlice, ClinicalDocumentDetailsSaga] = record<
  DocumentRecord[],
  'clinicalDocumentDetails'
>({
  name: 'ClinicalDocumentDetails',
  field: 'clinicalDocumentDetails',
  set: 'setClinicalDocumentDetails',
  error: 'setClinicalDocumentDetailsError',
  reset: 'resetClinicalDocumentDetails',
  saga: 'ClinicalDocumentDetailsSaga',
  on: GET_CLINICAL_DOCUMENTS_DETAILS,
  worker: 'fetchClinicalDocumentDetails',
  ofPatient: true,
  resetWorker: 'resetClinicalDocumentDetailsData',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_CLINICAL_DOCUMENTS_DETAILS],
});
