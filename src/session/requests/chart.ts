/*
 * Describes the requests that fill a patient's chart as plain data; loading this module sends
 * nothing. A definition ties the function that builds the payload to the action that carries it
 * and to the selector that finds the answer in the store, with a method name and a trace beside
 * them. Action and selector have to agree on the place in the store: if one were changed alone,
 * the answer would be kept in one place and looked for in another. Requests that need no argument
 * are constants, while the visits need their types and so come from a function.
 */
import {
  getChartVitalsPayload,
  getOrderMetaDataPayload,
  getPatientActiveMedicationsPayload,
  getPatientAllergiesPayload,
  getPatientDeniedMedicationsPayload,
  getPatientDosageRangeWarningsPayload,
  getPatientDrugLoadWarningsPayload,
  getPatientDrugWarningsPayload,
  getPatientHistoricalMedicationsPayload,
  getPatientMedicationHistoryEventsPayload,
  getPatientPregnancyProblemsPayload,
  getPatientProblemsPayload,
  getPatientVaccinesPayload,
  getPatientVisitsPayload,
} from '../../api/builders/chart';
import { chartOptionsPayload } from '../../api/builders/patient';
import type {
  AllergiesReply,
  MedicationHistoryEvent,
  MedicationListReply,
  MedicationWarning,
  OrderMetaDataReply,
  ProblemsReply,
  VaccinesReply,
  VisitEncounter,
  VitalsReply,
} from '../../api/types/chart';
import type { ChartOptionsReply } from '../../api/types/patient';
import {
  GET_ALLERGIES,
  GET_DENIED_MEDICATIONS,
  GET_DOSAGE_RANGE_WARNINGS,
  GET_DRUG_LOAD_WARNINGS,
  GET_DRUG_WARNINGS,
  GET_HISTORICAL_MEDICATIONS,
  GET_MEDICATION_HISTORY_EVENTS,
  GET_MEDICATIONS,
  GET_PREGNANCY_PROBLEMS,
  GET_PROBLEMS,
  GET_VACCINES,
  GET_VISITS,
  GET_VITALS,
} from '../../chart_store/action_types';
import { APIMETHODS } from '../../foundation/api_methods';
import { GET_CHART_OPTIONS, GET_ORDER_META_DATA } from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import { withoutEnvelope } from './sections';

const TRACES = TraceNames.CHARTS_WORKFLOW;

/**
 * The content of the reply's OP member with null and undefined ruled out, so that readers of the
 * chart options get the sections themselves and not the reply around them.
 */
type ChartSections = NonNullable<ChartOptionsReply['OP']>;

/** The sections that the practice's charts have, whoever the patient is. */
export const chartOptions: RequestDefinition<ChartSections, ChartOptionsReply> = {
  build: chartOptionsPayload,
  action: GET_CHART_OPTIONS,
  select: withoutEnvelope((state) => state.chartOptions.data),
  method: APIMETHODS.CHART_OPTIONS,
  trace: TRACES.CHART_SECTION_API,
};

/**
 * The builder is handed over uncalled, so the payload is put together when the request is made and
 * not when this module loads. No patient id is passed here; ofPatient marks the request as one
 * about a patient.
 */
export const allergies: RequestDefinition<AllergiesReply> = {
  build: getPatientAllergiesPayload,
  action: GET_ALLERGIES,
  select: (state) => state.allergy.allergies,
  method: APIMETHODS.ALLERGIES,
  trace: TRACES.ALLERGIES_SECTION_API_LOAD,
  ofPatient: true,
};

export const problems: RequestDefinition<ProblemsReply> = {
  build: getPatientProblemsPayload,
  action: GET_PROBLEMS,
  // The pregnancy problems below share this section and the method name, but have a member of
  // their own, so the two lists can be held side by side.
  select: (state) => state.problems.problems,
  method: APIMETHODS.PROBLEMS,
  trace: TRACES.PROBLEMS_SECTION_API_LOAD,
  ofPatient: true,
};

/** Asked for female patients only. */
export const pregnancyProblems: RequestDefinition<ProblemsReply> = {
  build: getPatientPregnancyProblemsPayload,
  action: GET_PREGNANCY_PROBLEMS,
  select: (state) => state.problems.pregnancyProblems,
  method: APIMETHODS.PROBLEMS,
  trace: TRACES.PREGNANCY_PROBLEMS_SECTION_API_LOAD,
  ofPatient: true,
};

export const vaccines: RequestDefinition<VaccinesReply> = {
  build: getPatientVaccinesPayload,
  action: GET_VACCINES,
  select: (state) => state.vaccines.vaccines,
  method: APIMETHODS.VACCINES,
  trace: TRACES.VACCINES_SECTION.VACCINES_SECTION_API_LOAD,
  ofPatient: true,
};

/** Tells, among others, the reasons for which vaccines are refused. */
export const orderMetaData: RequestDefinition<OrderMetaDataReply> = {
  build: getOrderMetaDataPayload,
  action: GET_ORDER_META_DATA,
  // This slot lies in a section of its own, apart from that of the vaccines, and the definition
  // does not set ofPatient as theirs does.
  select: (state) => state.OrderMetaDataDetails.orderMetaDataDetails,
  method: APIMETHODS.ORDER_META_DATA,
  trace: TRACES.VACCINES_SECTION.ORDER_META_DATA_API_LOAD,
};

/**
 * The types go into the payload but not into the selector: visits('VISIT') and a call with other
 * types both read state.visits.visits, so the slot alone does not tell which types its reply was
 * for.
 */
export const visits = (visitTypes: string): RequestDefinition<VisitEncounter[]> => ({
  build: () => getPatientVisitsPayload(visitTypes),
  action: GET_VISITS,
  select: (state) => state.visits.visits,
  method: APIMETHODS.RECENT_ENCOUNTERS,
  trace: TRACES.VISITS_SECTION.VISITS_LIST_API_LOAD,
  ofPatient: true,
});

export const vitals: RequestDefinition<VitalsReply> = {
  // The arrow calls the builder without arguments, so nothing that a caller hands to build can
  // reach it.
  build: () => getChartVitalsPayload(),
  action: GET_VITALS,
  select: (state) => state.vitals.vitals,
  method: APIMETHODS.VITALS,
  trace: TRACES.VITALS_SECTION.VITALS_LIST_API_LOAD,
  ofPatient: true,
};

// Medications

export const activeMedications: RequestDefinition<MedicationListReply> = {
  build: getPatientActiveMedicationsPayload,
  action: GET_MEDICATIONS,
  // The active, historical and denied lists share a method name and a reply type; builder, action,
  // slot and trace are what keep them apart.
  select: (state) => state.medications.medications,
  method: APIMETHODS.MEDICATIONS,
  trace: TRACES.MEDICATIONS_SECTION.ACTIVE_LOAD,
  ofPatient: true,
};

export const historicalMedications: RequestDefinition<MedicationListReply> = {
  build: getPatientHistoricalMedicationsPayload,
  action: GET_HISTORICAL_MEDICATIONS,
  select: (state) => state.medications.historicalMedications,
  method: APIMETHODS.MEDICATIONS,
  trace: TRACES.MEDICATIONS_SECTION.HISTORICAL_LOAD,
  ofPatient: true,
};

export const deniedMedications: RequestDefinition<MedicationListReply> = {
  build: getPatientDeniedMedicationsPayload,
  action: GET_DENIED_MEDICATIONS,
  select: (state) => state.medications.deniedMedications,
  method: APIMETHODS.MEDICATIONS,
  trace: TRACES.MEDICATIONS_SECTION.DENIED_LOAD,
  ofPatient: true,
};

/**
 * The three kinds of warnings have the same reply type, so the compiler would not notice a
 * selector that reads the slot of another kind.
 */
export const drugWarnings: RequestDefinition<MedicationWarning[]> = {
  build: getPatientDrugWarningsPayload,
  action: GET_DRUG_WARNINGS,
  select: (state) => state.medications.drugWarnings,
  method: APIMETHODS.DRUG_WARNINGS,
  trace: TRACES.MEDICATIONS_SECTION.DRUG_WARNINGS_LOAD,
  ofPatient: true,
};

export const drugLoadWarnings: RequestDefinition<MedicationWarning[]> = {
  build: getPatientDrugLoadWarningsPayload,
  action: GET_DRUG_LOAD_WARNINGS,
  select: (state) => state.medications.drugLoadWarnings,
  method: APIMETHODS.DRUG_LOAD_WARNINGS,
  trace: TRACES.MEDICATIONS_SECTION.DRUG_LOAD_WARNINGS,
  ofPatient: true,
};

export const dosageRangeWarnings: RequestDefinition<MedicationWarning[]> = {
  build: getPatientDosageRangeWarningsPayload,
  action: GET_DOSAGE_RANGE_WARNINGS,
  select: (state) => state.medications.dosageRangeWarnings,
  method: APIMETHODS.DOSAGE_WARNINGS,
  trace: TRACES.MEDICATIONS_SECTION.DOSAGE_RANGE_WARNINGS_LOAD,
  ofPatient: true,
};

/** Of the medication whose ids the session store holds. */
export const medicationHistory: RequestDefinition<MedicationHistoryEvent[]> = {
  build: getPatientMedicationHistoryEventsPayload,
  action: GET_MEDICATION_HISTORY_EVENTS,
  // The events are not keyed by medication, so a reader cannot tell from the slot which medication
  // they belong to.
  select: (state) => state.medications.medicationHistoryEvents,
  method: APIMETHODS.MEDICATION_HISTORY_EVENTS,
  trace: TRACES.MEDICATIONS_SECTION.MEDICATION_TIMELINE_HISTORY_LOAD,
  ofPatient: true,
};
