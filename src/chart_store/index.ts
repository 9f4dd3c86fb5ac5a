import type { SectionMap } from '../store/core/section';
import type { Workflow } from '../store/core/workflow';
import * as allergies from './records/allergies';
import * as banner from './records/banner';
import * as documents from './records/documents';
import * as medications from './records/medications';
import * as problems from './records/problems';
import * as vaccines from './records/vaccines';
import * as visits from './records/visits';
import * as vitals from './records/vitals';
import * as administrative from './records_without_screen/administrative';
import * as encounterNotes from './records_without_screen/encounter_notes';
import * as encounterSummary from './records_without_screen/encounter_summary';
import * as history from './records_without_screen/history';
import * as images from './records_without_screen/images';
import * as measurements from './records_without_screen/measurements';
import * as orders from './records_without_screen/orders';
import * as patient from './records_without_screen/patient';
import * as procedures from './records_without_screen/procedures';
import * as results from './records_without_screen/results';
import * as screenings from './records_without_screen/screenings';

/** Screens select by these keys; some differ from the names of their sections. */
export const reducer = {
  allergy: allergies.allergySlice,
  patient: patient.patientSlice,
  problems: problems.problemsSlice,
  medications: medications.medicationsSlice,
  vaccines: vaccines.vaccinesSlice,
  visits: visits.visitsSlice,
  encounterSummary: encounterSummary.encounterSummarySlice,
  chiefComplaint: encounterNotes.chiefComplaintSlice,
  hpi: encounterNotes.hpiSlice,
  ros: encounterNotes.rosSlice,
  pe: encounterNotes.peSlice,
  jotterImages: images.jotterImagesSlice,
  vitals: vitals.vitalsSlice,
  captureImages: images.captureImagesSlice,
  screenings: screenings.screeningsSlice,
  screeningsDocument: screenings.screeningsDocumentSlice,
  familyHistory: history.familyHistorySlice,
  socialHistory: history.socialHistorySlice,
  gynHistory: history.gynHistorySlice,
  surgicalHistory: history.surgicalHistorySlice,
  pastMedicalHistory: history.pastMedicalHistorySlice,
  measurements: measurements.measurementsSlice,
  imaging: orders.imagingSlice,
  labOrders: orders.labOrdersSlice,
  planOfCare: screenings.planOfCareSlice,
  interpretation: results.interpretationSlice,
  obHistory: history.obHistorySlice,
  attachment: results.attachmentSlice,
  implantHistory: history.implantHistorySlice,
  results: results.resultsSlice,
  procedureTimes: procedures.procedureTimesSlice,
  procedureChecklist: procedures.procedureChecklistSlice,
  sedationAssessment: procedures.sedationAssessmentSlice,
  procedureDocumentation: procedures.procedureDocumentationSlice,
  procedureDocument: procedures.procedureDocumentSlice,
  procedureOutcomes: procedures.procedureOutcomesSlice,
  dataList: administrative.dataListSlice,
  careTeam: banner.careTeamSlice,
  pharmacy: banner.pharmacySlice,
  lab: banner.labSlice,
  patientImaging: banner.patientImagingSlice,
  practitioner: administrative.practitionerSlice,
  patientSuppliedResults: results.patientSuppliedResultsSlice,
  insurances: administrative.insurancesSlice,
  locations: administrative.locationsSlice,
  pastPregnancy: history.pastPregnancySlice,
  documents: documents.documentsSlice,
  auditHistory: encounterSummary.auditHistorySlice,
  poct: results.poctSlice,
  encounterHtmlSummary: encounterSummary.encounterHtmlSummarySlice,
  procedureMedication: procedures.procedureMedicationSlice,
  PatientInsurance: administrative.patientInsuranceSlice,
} satisfies SectionMap;

/** In this order the workers of a shared action start. */
export const rootSaga: readonly Workflow[] = [
  allergies.allergiesSaga,
  patient.watchPatient,
  problems.problemsSaga,
  medications.watchMedications,
  vaccines.vaccinesSaga,
  visits.visitsSaga,
  encounterSummary.watchEncounterSummary,
  encounterNotes.watchChiefComplaint,
  encounterNotes.watchHPI,
  encounterNotes.watchPE,
  images.watchJotterImages,
  encounterNotes.watchROS,
  vitals.watchVitals,
  vitals.watchPatientVitals,
  images.watchCaptureImages,
  screenings.watchScreenings,
  screenings.watchScreeningDocument,
  history.watchFamilyHistory,
  history.watchSocialHistory,
  history.watchSurgicalHistory,
  history.watchPastMedicalHistory,
  measurements.watchMeasurements,
  measurements.watchPatientMeasurements,
  orders.watchImaging,
  orders.watchLabOrders,
  screenings.watchPlanOfCare,
  history.watchGynHistory,
  results.watchInterpretation,
  history.watchOBHistory,
  results.watchAttachment,
  history.watchImplantHistory,
  results.watchResults,
  procedures.watchProcedureTimes,
  procedures.watchProcedureChecklist,
  procedures.watchSedationAssessment,
  procedures.watchProcedureDocumentation,
  procedures.watchProcedureDocument,
  procedures.watchProcedureOutcomes,
  administrative.watchData,
  administrative.watchPractitioner,
  results.watchPatientSuppliedResults,
  administrative.watchInsurance,
  administrative.watchPatientInsurance,
  administrative.watchLocations,
  history.watchPastPregnancy,
  documents.watchDocuments,
  encounterSummary.watchAuditHistory,
  results.watchPOCT,
  encounterSummary.watchEncounterHtmlSummary,
  procedures.watchProcedureMedications,
  banner.watchPharmacySaga,
  banner.watchPatientImaging,
  banner.watchLabSaga,
  banner.watchCareTeamSaga,
];
