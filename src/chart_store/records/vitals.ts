/*
 * Keeps four sets of vitals in one section and fetches them through two workflows. An action heard
 * by a workflow leads, through onChartRequest, to the field of the slice named beside it, so that
 * name has to match a key of the list descriptions. Each set has its own loading flag; `vitals`
 * names none and uses `loading`.
 */
import type { VitalsReply } from '../../api/types/chart';
import { workflow } from '../../store/core/workflow';
import {
  GET_PATIENT_VITALS,
  GET_VITALS,
  GET_VITALS_POST_PROCEDURE,
  GET_VITALS_PREPROCEDURE,
} from '../action_types';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

/** No logout empties the vitals: their screen does when it closes. */
export const vitalsSlice = chartSection(
  'vitals',
  {
    vitals: nothing<VitalsReply>(),
    patientVitals: nothing<VitalsReply>(),
    preprocedure: nothing<VitalsReply>(),
    loading: false,
    vitalLoading: false,
    preprocedureLoading: false,
    postprocedure: nothing<VitalsReply>(),
    postprocedureLoading: false,
    isApiComplete: false,
  },
  {
    vitals: {
      request: 'getVitalsList',
      failure: 'getVitalsFailure',
      reset: 'resetVitals',
      completeFlag: 'isApiComplete',
      keyedReset: 'deletes',
    },
    patientVitals: {
      request: 'getPatientVitalsList',
      failure: 'getPatientVitalsFailure',
      flag: 'vitalLoading',
    },
    preprocedure: { request: 'getVitalsPreProcedure', flag: 'preprocedureLoading' },
    postprocedure: { request: 'getVitalsPostProcedure', flag: 'postprocedureLoading' },
  },
);

/**
 * Watches the plain list alone. The other three sets belong to watchPatientVitals, so both
 * workflows have to run for all four to load.
 */
export const watchVitals = workflow(
  'watchVitals',
  onChartRequest(vitalsSlice, 'vitals', { on: GET_VITALS, worker: 'fetchVitalsList' }),
);

/**
 * GET_VITALS_PREPROCEDURE, for instance, ends in `preprocedure` and `preprocedureLoading`, and
 * leaves `loading` as it is.
 */
export const watchPatientVitals = workflow(
  'watchPatientVitals',
  onChartRequest(vitalsSlice, 'patientVitals', { on: GET_PATIENT_VITALS, worker: 'fetchPatientVitalsList' }),
  onChartRequest(vitalsSlice, 'preprocedure', {
    on: GET_VITALS_PREPROCEDURE,
    worker: 'fetchPatientVitalsPreProcedure',
  }),
  onChartRequest(vitalsSlice, 'postprocedure', {
    on: GET_VITALS_POST_PROCEDURE,
    worker: 'fetchPatientVitalsPostProcedure',
  }),
);
