import * as actionHistory from './clinical/action_history';
import * as chartResults from './clinical/chart_results';
import * as chartSettings from './clinical/chart_settings';
import * as encounterSummary from './clinical/encounter_summary';
import * as inboxCounts from './clinical/inbox_counts';
import * as inboxDocuments from './clinical/inbox_documents';
import * as inboxItems from './clinical/inbox_items';
import * as inboxLists from './clinical/inbox_lists';
import * as patient from './clinical/patient';
import * as resultDetails from './clinical/result_details';
import * as supportCases from './clinical/support_cases';
import type { SectionMap } from './core/section';
import type { Workflow } from './core/workflow';
import { sessionSagas, sessionSections } from './session';

/** Screens select by these keys; some differ from the names of their sections, and some are spelt as they stand. */
export const lumorareducer = {
  ...sessionSections,
  inboxCount: inboxCounts.inboxSlice,
  patientPrivacyAccess: patient.patientPrivacyAccessSlice,
  photo: patient.photoSlice,
  patientDetails: patient.patientDetailsSlice,
  chartOptions: chartSettings.ChartOptionsSlice,
  patientOBHistory: patient.patientOBHistorySlice,
  patientInsurances: patient.PatientInsurancesSlice,
  patientPortalStatus: patient.PatientPortalStatusSlice,
  patientEncounters: inboxLists.EncountersSlice,
  labsAndImaging: inboxLists.labsAndImagingSlice,
  patientCases: inboxLists.patientCasesSlice,
  inboxCountDetails: inboxCounts.inboxCountSlice,
  AssociatedPatientCases: inboxItems.AssociatedPatientCasesSlice,
  DocumentActionHistory: actionHistory.DocumentActionHistorySlice,
  PatientCaseDetails: inboxItems.PatientCaseDetailsSlice,
  fullEncounterSummaryDetails: encounterSummary.FullEncounterSummarySlice,
  labsAndImagingDetails: inboxDocuments.labsAndImagingDetailsSlice,
  jotterImagesFullEncounterSummaryDetails: encounterSummary.JotterImagesFullEncounterSummarySlice,
  encounterDocumentsDetails: encounterSummary.EncounterDocumentsSlice,
  interpretations: resultDetails.interpretationsSlice,
  salesforceAccountDetails: supportCases.SalesforceAccountDetailsSlice,
  salesforceCase: supportCases.SalesforceCaseSlice,
  users: supportCases.UsersSlice,
  OrderMetaDataDetails: chartSettings.OrderMetaDataDetailsSlice,
  salesforceCaseCommentsDetails: supportCases.SalesforceCaseCommentsSlice,
  salesforceCaseDetails: supportCases.SalesforceCaseDetailsSlice,
  salesforceCaseStatus: supportCases.SalesforceCaseStatusSlice,
  chartLabResults: chartResults.chartLabResultsSlice,
  documentAttachments: resultDetails.attachmentsSlice,
  chartTabularView: resultDetails.chartTabularViewSlice,
  chartImagingResults: chartResults.chartImagingResultsSlice,
  orderRxAuthDetails: inboxDocuments.ordersRxAuthDetailsSlice,
  orderRXAuth: inboxLists.OrderRXAuthSlice,
  AuditHistory: encounterSummary.AuditHistorySlice,
  clinicalDocuments: inboxLists.clinicalDocumentsSlice,
  clinicalDocumentDetails: inboxItems.clinicalDocumentDetailsSlice,
  prescription: inboxItems.PrescriptionSlice,
  adminPhoneMessages: inboxLists.AdminPhoneMessagesSlice,
  adminPhoneMessagesDetails: inboxItems.AdminPhoneMessagesDetailsSlice,
  needFollowUp: inboxLists.needFollowUpSlice,
  inboxDetails: inboxDocuments.inboxDetailsSlice,
} satisfies SectionMap;

/** In this order the workers of a shared action start. */
export const lumoraRootSaga: readonly Workflow[] = [
  ...sessionSagas,
  inboxCounts.inboxSaga,
  patient.patientPrivacyAccessSaga,
  patient.photoSaga,
  patient.patientSaga,
  chartSettings.chartsSaga,
  patient.obHistorySaga,
  patient.insuranceSaga,
  patient.portalStatusSaga,
  inboxLists.EncountersSaga,
  encounterSummary.FullEncounterSummarySaga,
  inboxLists.labsAndImagingSaga,
  inboxLists.patientCasesSaga,
  inboxCounts.inboxCountSaga,
  inboxItems.AssociatedPatientCasesSaga,
  actionHistory.DocumentActionHistorySaga,
  inboxItems.PatientCaseDetailsSaga,
  inboxDocuments.LabsAndImagingDetailsSaga,
  encounterSummary.JotterImagesFullEncounterSummarySaga,
  encounterSummary.EncounterDocumentsSaga,
  resultDetails.interpretationsSaga,
  supportCases.SalesforceAccountDetailsSaga,
  supportCases.SalesforceCaseSaga,
  supportCases.PostSalesforceCaseSaga,
  supportCases.UsersSaga,
  chartSettings.OrderMetaDataDetailsSaga,
  supportCases.SalesforceCaseCommentsSaga,
  supportCases.PostSalesforceCaseCommentsSaga,
  supportCases.SalesforceCaseStatusSaga,
  supportCases.SalesforceCaseDetailsSaga,
  chartResults.chartLabResultsSaga,
  resultDetails.attachmentsSaga,
  resultDetails.chartTabularViewSaga,
  chartResults.chartImagingResultsSaga,
  inboxDocuments.OrderRxAuthDetailsSaga,
  inboxLists.OrderRXAuthSaga,
  encounterSummary.AuditHistorySaga,
  inboxItems.PrescriptionDetailSaga,
  inboxLists.AdminPhoneMessagesSaga,
  inboxItems.AdminPhoneMessagesDetailsSaga,
  inboxLists.ClinicalDocumentsSaga,
  inboxItems.ClinicalDocumentDetailsSaga,
  inboxLists.needFollowUpSaga,
  inboxDocuments.inboxDetailsSaga,
];
