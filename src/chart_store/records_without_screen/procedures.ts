/*
 * Pairs a section with a saga for each record around a procedure: times, checklist, sedation,
 * documentation, document, outcomes and medications. Each saga answers one GET action and fills
 * one slice, and no state is shared between them. Since chartRecord builds both halves from one
 * description, a name changed there changes for slice and saga alike.
 */
import {
  GET_MEDICATIONS_PREPROCEDURE,
  GET_PROCEDURE_CHECKLIST,
  GET_PROCEDURE_DOCUMENT,
  GET_PROCEDURE_DOCUMENTATION,
  GET_PROCEDURE_OUTCOMES,
  GET_PROCEDURE_TIMES,
  GET_SEDATION_ASSESSMENT,
} from '../action_types';
import { chartRecord } from '../shapes/chart_record';

/**
 * The outcome handlers drop the `Details` that ends the request's name, so both are spelled out.
 * The next five records do the same.
 */
export const [procedureTimesSlice, watchProcedureTimes] = chartRecord({
  name: 'procedureTimes',
  field: 'procedureTimes',
  request: 'getProcedureTimesDetails',
  success: 'getProcedureTimesSuccess',
  failure: 'getProcedureTimesFailure',
  saga: 'watchProcedureTimes',
  on: GET_PROCEDURE_TIMES,
  worker: 'fetchProcedureTimes',
});

/**
 * Has the same `complete` triple as the outcomes record, but is the only one here to set
 * `startsWithData`.
 */
export const [procedureChecklistSlice, watchProcedureChecklist] = chartRecord({
  name: 'procedureChecklist',
  field: 'procedureChecklist',
  request: 'getProcedureChecklistDetails',
  success: 'getProcedureChecklistSuccess',
  failure: 'getProcedureChecklistFailure',
  complete: [false, false, false],
  startsWithData: true,
  saga: 'watchProcedureChecklist',
  on: GET_PROCEDURE_CHECKLIST,
  worker: 'fetchProcedureChecklist',
});

export const [sedationAssessmentSlice, watchSedationAssessment] = chartRecord({
  name: 'sedationAssessment',
  field: 'sedationAssessment',
  request: 'getSedationAssessmentDetails',
  success: 'getSedationAssessmentSuccess',
  failure: 'getSedationAssessmentFailure',
  saga: 'watchSedationAssessment',
  on: GET_SEDATION_ASSESSMENT,
  worker: 'fetchSedationAssessment',
});

/**
 * Easily mixed up with procedureDocument, whose section, action and handlers differ from these by
 * the ending alone. The two have separate states.
 */
export const [procedureDocumentationSlice, watchProcedureDocumentation] = chartRecord({
  name: 'procedureDocumentation',
  field: 'procedureDocumentation',
  request: 'getProcedureDocumentationDetails',
  success: 'getProcedureDocumentationSuccess',
  failure: 'getProcedureDocumentationFailure',
  saga: 'watchProcedureDocumentation',
  on: GET_PROCEDURE_DOCUMENTATION,
  worker: 'fetchProcedureDocumentation',
});

/**
 * The one record here that takes only the latest request: asking for a second document ends the
 * fetch of the first, which then can't replace it.
 */
export const [procedureDocumentSlice, watchProcedureDocument] = chartRecord({
  name: 'procedureDocument',
  field: 'procedureDocument',
  request: 'getProcedureDocumentDetails',
  success: 'getProcedureDocumentSuccess',
  failure: 'getProcedureDocumentFailure',
  saga: 'watchProcedureDocument',
  on: GET_PROCEDURE_DOCUMENT,
  worker: 'fetchProcedureDocument',
  takes: 'latest',
});

export const [procedureOutcomesSlice, watchProcedureOutcomes] = chartRecord({
  name: 'procedureOutcomes',
  field: 'procedureOutcomes',
  request: 'getProcedureOutcomesDetails',
  success: 'getProcedureOutcomesSuccess',
  failure: 'getProcedureOutcomesFailure',
  complete: [false, false, false],
  saga: 'watchProcedureOutcomes',
  on: GET_PROCEDURE_OUTCOMES,
  worker: 'fetchProcedureOutcomes',
});

/**
 * The field is not named after the section: the list stands in `preprocedure` and its flag is
 * `preprocedureLoading`. The vitals section uses the same two names for its own data, so a reader
 * has to start from the right section.
 */
export const [procedureMedicationSlice, watchProcedureMedications] = chartRecord({
  name: 'procedureMedication',
  field: 'preprocedure',
  request: 'getPreProcedureMedicationsList',
  failure: 'getPreProcedureMedicationsFailure',
  flag: 'preprocedureLoading',
  saga: 'watchProcedureMedications',
  on: GET_MEDICATIONS_PREPROCEDURE,
  worker: 'fetchPreProcedureMedication',
});
