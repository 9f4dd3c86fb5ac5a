import {
  getLabLocationsPayload,
  getPatientCareTeamPayload,
  getPatientImagingPayload,
  getPatientInsurancesPayload,
  getPatientOBHistoryPayload,
  getPatientPharmaciesPayload,
  getPatientPortalStatusPayload,
} from '../api/builders/patient';
import type { ApiObject } from '../api/request';
import {
  GET_CARE_TEAM_MEMBERS,
  GET_PATIENT_IMAGING,
  GET_PATIENT_LABS,
  GET_PHARAMCY,
  RESET_CARE_TEAM_MEMBERS,
  RESET_PATIENT_IMAGING,
  RESET_PATIENT_LABS,
  RESET_PHARMACY,
} from '../chart_store/action_types';
import { isFemalePatient } from '../foundation/patient_context';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../foundation/session_store';
import {
  GET_PATIENT_INSURANCES,
  GET_PATIENT_OBHISTORY,
  GET_PATIENT_PORTAL_STATUS,
  RESET_PATIENT_INSURANCES,
  RESET_PATIENT_OBHISTORY,
  RESET_PATIENT_PORTAL_STATUS,
} from '../store/core/action_types';
import { TraceNames } from '../telemetry/trace_names';
import type { PerformanceManager } from '../telemetry/traces';

type Dispatch = (action: { type: string; payload?: unknown }) => unknown;
type Traces = Pick<PerformanceManager, 'startTrace'>;
type PatientDetails = Parameters<typeof isFemalePatient>[0];

const TRACES = TraceNames.BANNER_WORKFLOW;

/** Requests one section of the banner. Without an open patient there is nobody to ask for. */
const bannerRequest =
  (getPayload: () => ApiObject, trace: string, type: string) =>
  (dispatch: Dispatch, traces: Traces): void => {
    if (!getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY)) return;
    const payload = getPayload();
    void traces.startTrace(trace);
    dispatch({ type, payload });
  };

export const dispatchLabLocations = bannerRequest(
  getLabLocationsPayload,
  TRACES.LAB_LOCATIONS,
  GET_PATIENT_LABS,
);
export const dispatchPatientImaging = bannerRequest(
  getPatientImagingPayload,
  TRACES.IMAGING,
  GET_PATIENT_IMAGING,
);
export const dispatchPatientOBHistory = bannerRequest(
  getPatientOBHistoryPayload,
  TRACES.OBHISTORY,
  GET_PATIENT_OBHISTORY,
);
export const dispatchPatientPharmacies = bannerRequest(
  getPatientPharmaciesPayload,
  TRACES.PHARMACIES,
  GET_PHARAMCY,
);
export const dispatchPatientInsurances = bannerRequest(
  getPatientInsurancesPayload,
  TRACES.INSURANCE,
  GET_PATIENT_INSURANCES,
);
export const dispatchPatientPortalStatus = bannerRequest(
  getPatientPortalStatusPayload,
  TRACES.PATIENT_PORTAL,
  GET_PATIENT_PORTAL_STATUS,
);
export const dispatchPatientCareTeam = bannerRequest(
  getPatientCareTeamPayload,
  TRACES.CARETEAM,
  GET_CARE_TEAM_MEMBERS,
);

/** Fills the banner of the open patient. */
export function dispatchBannerAPIs(dispatch: Dispatch, traces: Traces, patientDetails: PatientDetails): void {
  void traces.startTrace(TRACES.PATIENT_BANNER_LOAD);
  const requests = [
    dispatchLabLocations,
    dispatchPatientImaging,
    ...(isFemalePatient(patientDetails) ? [dispatchPatientOBHistory] : []),
    dispatchPatientPharmacies,
    dispatchPatientInsurances,
    dispatchPatientPortalStatus,
    dispatchPatientCareTeam,
  ];
  requests.forEach((request) => request(dispatch, traces));
}

/** Empties the banner, before another patient fills it. */
export function dispatchResetBannerAPIs(dispatch: Dispatch, patientDetails: PatientDetails): void {
  const types = [
    RESET_PATIENT_IMAGING,
    RESET_PHARMACY,
    RESET_PATIENT_PORTAL_STATUS,
    RESET_PATIENT_LABS,
    RESET_PATIENT_INSURANCES,
    RESET_CARE_TEAM_MEMBERS,
    ...(isFemalePatient(patientDetails) ? [RESET_PATIENT_OBHISTORY] : []),
  ];
  types.forEach((type) => dispatch({ type }));
}
