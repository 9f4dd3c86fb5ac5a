/*
 * Fills and empties the sections of the patient banner. Each loader binds a request definition to
 * `load` under the banner's screen name, and `dispatchBannerAPIs` starts them side by side. The
 * reset sends no request: it dispatches reset actions straight to the store.
 */
import {
  RESET_CARE_TEAM_MEMBERS,
  RESET_PATIENT_IMAGING,
  RESET_PATIENT_LABS,
  RESET_PHARMACY,
} from '../chart_store/action_types';
import { isFemalePatient } from '../foundation/patient_context';
import { SCREENS } from '../foundation/screens';
import {
  RESET_PATIENT_INSURANCES,
  RESET_PATIENT_OBHISTORY,
  RESET_PATIENT_PORTAL_STATUS,
} from '../store/core/action_types';
import { load, type RequestDefinition } from './ask';
import { dispatchAction } from './dispatch';
import {
  careTeam,
  insurances,
  labLocations,
  obHistory,
  patientImaging,
  pharmacies,
  portalStatus,
} from './requests/banner';

type PatientDetails = Parameters<typeof isFemalePatient>[0];

/**
 * Returns a function, so nothing is sent while the module loads and each call makes a request of
 * its own.
 */
const loading =
  <Reply>(section: RequestDefinition<Reply>) =>
  () =>
    load(section, SCREENS.PATIENT_BANNER);

export const dispatchLabLocations = loading(labLocations);
export const dispatchPatientImaging = loading(patientImaging);
export const dispatchPatientOBHistory = loading(obHistory);
export const dispatchPatientPharmacies = loading(pharmacies);
export const dispatchPatientInsurances = loading(insurances);
export const dispatchPatientPortalStatus = loading(portalStatus);
export const dispatchPatientCareTeam = loading(careTeam);

/** Fills the banner of the open patient; ends when all its sections have their answers. */
export async function dispatchBannerAPIs(patientDetails: PatientDetails): Promise<void> {
  const requests = [
    dispatchLabLocations,
    dispatchPatientImaging,
    ...(isFemalePatient(patientDetails) ? [dispatchPatientOBHistory] : []),
    dispatchPatientPharmacies,
    dispatchPatientInsurances,
    dispatchPatientPortalStatus,
    dispatchPatientCareTeam,
  ];
  // A failed section resolves with an answer of kind 'failure', so it does not cut the wait for
  // the others short. Only a throw, such as the one in `ask` when no workflow takes the action,
  // rejects here.
  await Promise.all(requests.map((request) => request()));
}

/** Empties the banner, before another patient fills it. */
export function dispatchResetBannerAPIs(patientDetails: PatientDetails): void {
  // Needs the details of the patient whose banner was filled: with those of a male patient the OB
  // history section is left as it is.
  const types = [
    RESET_PATIENT_IMAGING,
    RESET_PHARMACY,
    RESET_PATIENT_PORTAL_STATUS,
    RESET_PATIENT_LABS,
    RESET_PATIENT_INSURANCES,
    RESET_CARE_TEAM_MEMBERS,
    ...(isFemalePatient(patientDetails) ? [RESET_PATIENT_OBHISTORY] : []),
  ];
  types.forEach((type) => dispatchAction({ type }));
}
