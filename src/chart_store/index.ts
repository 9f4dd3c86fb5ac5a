import type { SectionMap } from '../store/core/section';
import type { Workflow } from '../store/core/workflow';
import * as allergies from './records/allergies';
import * as banner from './records/banner';
import * as documents from './records/documents';
import * as medications from './records/medications';
import * as patient from './records/patient';
import * as problems from './records/problems';
import * as vaccines from './records/vaccines';
import * as visits from './records/visits';
import * as vitals from './records/vitals';

/** Screens select by these keys; some differ from the names of their sections. */
export const reducer = {
  allergy: allergies.allergySlice,
  patient: patient.patientSlice,
  problems: problems.problemsSlice,
  medications: medications.medicationsSlice,
  vaccines: vaccines.vaccinesSlice,
  visits: visits.visitsSlice,
  vitals: vitals.vitalsSlice,
  careTeam: banner.careTeamSlice,
  pharmacy: banner.pharmacySlice,
  lab: banner.labSlice,
  patientImaging: banner.patientImagingSlice,
  documents: documents.documentsSlice,
} satisfies SectionMap;

/** In this order the workers of a shared action start. */
export const rootSaga: readonly Workflow[] = [
  allergies.allergiesSaga,
  patient.watchPatient,
  problems.problemsSaga,
  medications.watchMedications,
  vaccines.vaccinesSaga,
  visits.visitsSaga,
  vitals.watchVitals,
  vitals.watchPatientVitals,
  documents.watchDocuments,
  banner.watchPharmacySaga,
  banner.watchPatientImaging,
  banner.watchLabSaga,
  banner.watchCareTeamSaga,
];
