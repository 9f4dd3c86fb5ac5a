/*
 * Keeps two lists of measurements in one section, each with its own flag, and gives each its own
 * workflow. Both workflows have to run for both lists to fill.
 */
import { workflow } from '../../store/core/workflow';
import { GET_MEASUREMENTS, GET_PATIENT_MEASUREMENTS } from '../action_types';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

export const measurementsSlice = chartSection(
  'measurements',
  { measurements: nothing(), patientMeasurements: nothing(), loading: false, measurementLoading: false },
  {
    measurements: { request: 'getMeasurementsList', failure: 'getMeasurementsFailure' },
    patientMeasurements: {
      request: 'getPatientMeasurementsList',
      failure: 'getPatientMeasurementsFailure',
      flag: 'measurementLoading',
    },
  },
);

/**
 * Asks to keep `data` on failure, which the request for patient measurements does not. `wholeOnly`
 * is set on the two requests, not on the list descriptions.
 */
export const watchMeasurements = workflow(
  'watchMeasurements',
  onChartRequest(measurementsSlice, 'measurements', {
    on: GET_MEASUREMENTS,
    worker: 'fetchMeasurementsList',
    wholeOnly: true,
    failureKeeps: 'data',
  }),
);

export const watchPatientMeasurements = workflow(
  'watchPatientMeasurements',
  onChartRequest(measurementsSlice, 'patientMeasurements', {
    on: GET_PATIENT_MEASUREMENTS,
    worker: 'fetchPatientMeasurementsList',
    wholeOnly: true,
  }),
);
