/*
 * Keeps the current, historical and denied medications, three kinds of warnings and the history
 * events in one section, and fetches each on its own action type. The seven imported types are
 * also the section's own requests: one dispatch raises the mark and starts the worker, whose
 * answer belongs to the field named beside it. Because most lists share `loading`, that mark
 * cannot tell which of them is still on its way.
 */
import type { MedicationHistoryEvent, MedicationListReply, MedicationWarning } from '../../api/types/chart';
import { workflow } from '../../store/core/workflow';
import {
  GET_DENIED_MEDICATIONS,
  GET_DOSAGE_RANGE_WARNINGS,
  GET_DRUG_LOAD_WARNINGS,
  GET_DRUG_WARNINGS,
  GET_HISTORICAL_MEDICATIONS,
  GET_MEDICATION_HISTORY_EVENTS,
  GET_MEDICATIONS,
} from '../action_types';
import { onChartRequest, onChartReset } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

/** All lists but the events share one loading mark, which the first answer takes away. */
export const medicationsSlice = chartSection(
  'medications',
  {
    medications: nothing<MedicationListReply>(),
    historicalMedications: nothing<MedicationListReply>(),
    deniedMedications: nothing<MedicationListReply>(),
    drugWarnings: nothing<MedicationWarning[]>(),
    drugLoadWarnings: nothing<MedicationWarning[]>(),
    medicationHistoryEvents: nothing<MedicationHistoryEvent[]>(),
    dosageRangeWarnings: nothing<MedicationWarning[]>(),
    loading: false,
    medicationHistoryEventLoading: false,
    preprocedure: {},
    preprocedureLoading: false,
  },
  {
    medications: {
      request: 'getMedicationsList',
      failure: 'getMedicationsFailure',
      reset: 'resetMedications',
      keyedReset: 'dropsOthers',
    },
    historicalMedications: {
      request: 'getHistoricalMedicationsList',
      failure: 'getHistoricalMedicationsFailure',
      reset: 'resetHistoricalMedications',
      wholeOnly: true,
    },
    deniedMedications: {
      request: 'getDeniedMedicationsList',
      failure: 'getDeniedMedicationsFailure',
      reset: 'resetDeniedMedications',
      wholeOnly: true,
    },
    drugWarnings: { request: 'getDrugWarnings', reset: 'resetDrugWarnings' },
    drugLoadWarnings: { request: 'getDrugLoadWarnings', reset: 'resetDrugLoadWarnings' },
    medicationHistoryEvents: {
      request: 'getMedicationHistoryEvents',
      reset: 'resetMedicationHistoryEvents',
      flag: 'medicationHistoryEventLoading',
      wholeOnly: true,
    },
    dosageRangeWarnings: { request: 'getDosageRangeWarnings', reset: 'resetDosageRangeWarnings' },
  },
);

/**
 * Binds the section, so that each line below names only field, type and worker. Unlike the helper
 * for documents, it passes no `takes` and leaves that choice to onChartRequest.
 */
const onMedications = (field: keyof typeof medicationsSlice.lists, on: string, worker: string) =>
  onChartRequest(medicationsSlice, field, { on, worker });

/**
 * The field decides which list a worker fills, so type and field have to be changed together. The
 * last step names all seven resets, the history events included, and is given no action type of
 * its own, unlike the one for documents. A new list needs a line in both parts, or it would keep
 * its old content when the others are emptied.
 */
export const watchMedications = workflow(
  'watchMedications',
  onMedications('medications', GET_MEDICATIONS, 'fetchMedicationsList'),
  onMedications('historicalMedications', GET_HISTORICAL_MEDICATIONS, 'fetchHistoricalMedicationsList'),
  onMedications('deniedMedications', GET_DENIED_MEDICATIONS, 'fetchDeniedMedicationsList'),
  onMedications('drugWarnings', GET_DRUG_WARNINGS, 'fetchDrugWarningsList'),
  onMedications('drugLoadWarnings', GET_DRUG_LOAD_WARNINGS, 'fetchDrugLoadWarningsList'),
  onMedications('medicationHistoryEvents', GET_MEDICATION_HISTORY_EVENTS, 'fetchMedicationHistoryEvents'),
  onMedications('dosageRangeWarnings', GET_DOSAGE_RANGE_WARNINGS, 'fetchDosageRangeWarningsList'),
  onChartReset('resetMedicationsData', [
    [medicationsSlice, 'resetMedications'],
    [medicationsSlice, 'resetHistoricalMedications'],
    [medicationsSlice, 'resetDeniedMedications'],
    [medicationsSlice, 'resetDrugWarnings'],
    [medicationsSlice, 'resetDrugLoadWarnings'],
    [medicationsSlice, 'resetMedicationHistoryEvents'],
    [medicationsSlice, 'resetDosageRangeWarnings'],
  ]),
);
