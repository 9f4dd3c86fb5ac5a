/*
 * Defines one request for each section of the banner: how it is built, which action sends it,
 * where the store keeps its outcome, and the names it is reported and timed under. Nothing is sent
 * from here; `askFor` builds the request, dispatches the action and reads the outcome through
 * `select`. No definition has a `carry`, so each request travels as the action's `payload`. All
 * are bound to the open patient and answer 'dropped' without one.
 */
import {
  getLabLocationsPayload,
  getPatientCareTeamPayload,
  getPatientImagingPayload,
  getPatientInsurancesPayload,
  getPatientOBHistoryPayload,
  getPatientPharmaciesPayload,
  getPatientPortalStatusPayload,
} from '../../api/builders/patient';
import type {
  BannerCenterRecord,
  CareTeamReply,
  InsurancesReply,
  OBHistoryReply,
  PharmacyRecord,
  PortalStatusReply,
} from '../../api/types/patient';
import {
  GET_CARE_TEAM_MEMBERS,
  GET_PATIENT_IMAGING,
  GET_PATIENT_LABS,
  GET_PHARAMCY,
} from '../../chart_store/action_types';
import { APIMETHODS } from '../../foundation/api_methods';
import {
  GET_PATIENT_INSURANCES,
  GET_PATIENT_OBHISTORY,
  GET_PATIENT_PORTAL_STATUS,
} from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';

// The sections of the patient banner. Whoever opens a patient loads them, and each page of the patient shows them.

const TRACES = TraceNames.BANNER_WORKFLOW;

export const labLocations: RequestDefinition<BannerCenterRecord> = {
  build: getLabLocationsPayload,
  action: GET_PATIENT_LABS,
  // Selects the whole stored record, not its reply: `outcomeOf` looks for the reply in it, and
  // hands over the record itself as the failure when there is none.
  select: (state) => state.lab.lab,
  method: APIMETHODS.LAB_LOCATIONS,
  trace: TRACES.LAB_LOCATIONS,
  ofPatient: true,
};

export const patientImaging: RequestDefinition<BannerCenterRecord[]> = {
  build: getPatientImagingPayload,
  action: GET_PATIENT_IMAGING,
  select: (state) => state.patientImaging.patientImaging,
  method: APIMETHODS.IMAGING,
  trace: TRACES.IMAGING,
  ofPatient: true,
};

/** Asked for female patients only. */
export const obHistory: RequestDefinition<OBHistoryReply> = {
  build: getPatientOBHistoryPayload,
  action: GET_PATIENT_OBHISTORY,
  select: (state) => state.patientOBHistory.data,
  method: APIMETHODS.OBHISTORY,
  trace: TRACES.OBHISTORY,
  ofPatient: true,
};

export const pharmacies: RequestDefinition<PharmacyRecord[]> = {
  build: getPatientPharmaciesPayload,
  action: GET_PHARAMCY,
  select: (state) => state.pharmacy.pharmacy,
  method: APIMETHODS.PHARMACIES,
  trace: TRACES.PHARMACIES,
  ofPatient: true,
};

export const insurances: RequestDefinition<InsurancesReply> = {
  build: getPatientInsurancesPayload,
  action: GET_PATIENT_INSURANCES,
  // Failures of this section are reported under the more general PATIENTS method; the trace is
  // what names insurance.
  select: (state) => state.patientInsurances.data,
  method: APIMETHODS.PATIENTS,
  trace: TRACES.INSURANCE,
  ofPatient: true,
};

export const portalStatus: RequestDefinition<PortalStatusReply> = {
  build: getPatientPortalStatusPayload,
  action: GET_PATIENT_PORTAL_STATUS,
  select: (state) => state.patientPortalStatus.data,
  method: APIMETHODS.PATIENT_PORTAL,
  trace: TRACES.PATIENT_PORTAL,
  ofPatient: true,
};

/**
 * A section added here also needs a loader and a reset in `banner_requests.ts`, or the last
 * patient's data would stay in the store.
 */
export const careTeam: RequestDefinition<CareTeamReply> = {
  build: getPatientCareTeamPayload,
  action: GET_CARE_TEAM_MEMBERS,
  // Has to point at the section that this action fills, since the answer is read from there once
  // the request has ended.
  select: (state) => state.careTeam.careTeamMembers,
  method: APIMETHODS.CARE_TEAM,
  trace: TRACES.CARETEAM,
  ofPatient: true,
};
