/*
 * Declares sections for insurance, practitioners, locations and answers of a general kind, each
 * with the workflow that serves its GET action. The first four hold one record each and come from
 * chartRecord, which returns slice and saga as a pair. The last keeps many answers side by side
 * and is assembled from chartSection, workflow and onChartRequest.
 */
import { initially } from '../../store/core/section';
import { workflow } from '../../store/core/workflow';
import {
  GET_DATA,
  GET_INSURANCE_DATA,
  GET_LOCATIONS_DATA,
  GET_PATIENT_INSURANCE_DETAILS,
  GET_PRACTITIONER_DATA,
} from '../action_types';
import { chartRecord } from '../shapes/chart_record';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection } from '../shapes/chart_section';

/**
 * A second GET_INSURANCE_DATA ends the fetch still running, so a slow older reply can't replace
 * the newer one.
 */
export const [insurancesSlice, watchInsurance] = chartRecord({
  name: 'insurances',
  field: 'insuranceData',
  request: 'getInsuranceData',
  wholeOnly: true,
  reset: 'resetInsuranceData',
  saga: 'watchInsurance',
  on: GET_INSURANCE_DATA,
  worker: 'fetchInsuranceData',
  takes: 'latest',
});

/**
 * Success and failure are spelled out because their stem, `getPatientsInsurance`, is not that of
 * the request, `getPatientInsuranceData`.
 */
export const [patientInsuranceSlice, watchPatientInsurance] = chartRecord({
  name: 'PatientInsurance',
  field: 'PatientInsuranceData',
  request: 'getPatientInsuranceData',
  success: 'getPatientsInsuranceSuccess',
  failure: 'getPatientsInsuranceFailure',
  wholeOnly: true,
  keepsAnswer: true,
  saga: 'watchPatientInsurance',
  on: GET_PATIENT_INSURANCE_DETAILS,
  worker: 'fetchPatientInsuranceData',
});

/**
 * Marked as not belonging to a patient, unlike the two insurance records.
 */
export const [practitionerSlice, watchPractitioner] = chartRecord({
  name: 'practitioner',
  field: 'practitionerData',
  request: 'getPractitionerData',
  completeFlag: 'isAPIComplete',
  wholeOnly: true,
  keepsAnswer: true,
  saga: 'watchPractitioner',
  on: GET_PRACTITIONER_DATA,
  worker: 'fetchPractitionerData',
  takes: 'latest',
  failureKeeps: 'nothing',
  ofPatient: false,
});

/**
 * Takes the same options as practitionerSlice and differs in names alone.
 */
export const [locationsSlice, watchLocations] = chartRecord({
  name: 'locations',
  field: 'locationsData',
  request: 'getLocationsData',
  completeFlag: 'isAPIComplete',
  wholeOnly: true,
  keepsAnswer: true,
  saga: 'watchLocations',
  on: GET_LOCATIONS_DATA,
  worker: 'fetchLocationsData',
  takes: 'latest',
  failureKeeps: 'nothing',
  ofPatient: false,
});

/** Answers to anything else, each under the `key` of its request. */
export const dataListSlice = chartSection(
  'dataList',
  { data: initially<Record<string, unknown>>({}), loading: initially<Record<string, boolean>>({}) },
  { data: { request: 'getDataList', byId: 'key', marks: 'loading' } },
);

/**
 * A request with the key 'a' fills `data.a` and marks `loading.a`; entries under other keys stay
 * as they are.
 */
export const watchData = workflow(
  'watchData',
  onChartRequest(dataListSlice, 'data', { on: GET_DATA, worker: 'fetchDataList', failureKeeps: 'data' }),
);
