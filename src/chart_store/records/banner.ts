import type { BannerCenterRecord, CareTeamReply, PharmacyRecord } from '../../api/types/patient';
import {
  GET_CARE_TEAM_MEMBERS,
  GET_PATIENT_IMAGING,
  GET_PATIENT_LABS,
  GET_PHARAMCY,
  RESET_CARE_TEAM_MEMBERS,
  RESET_PATIENT_IMAGING,
  RESET_PATIENT_LABS,
  RESET_PHARMACY,
} from '../action_types';
import { chartRecord } from '../shapes/chart_record';

/*
 * What the patient banner shows beside the patient. It is emptied before another patient fills it; the types that
 * empty it are not those of the sections' own resets.
 */

export const [careTeamSlice, watchCareTeamSaga] = chartRecord<CareTeamReply, 'careTeamMembers'>({
  name: 'careTeam',
  field: 'careTeamMembers',
  request: 'getPatientCareTeam',
  reset: 'resetPatientCareTeam',
  keyedReset: 'keepsOthers',
  saga: 'watchCareTeamSaga',
  on: GET_CARE_TEAM_MEMBERS,
  worker: 'fetchCareTeamMembersList',
  resetWorker: 'resetCareTeamMembersList',
  resetOn: RESET_CARE_TEAM_MEMBERS,
});

export const [labSlice, watchLabSaga] = chartRecord<BannerCenterRecord, 'lab'>({
  name: 'lab',
  field: 'lab',
  request: 'getPatientLabDetail',
  reset: 'resetPatientLab',
  keyedReset: 'keepsOthers',
  saga: 'watchLabSaga',
  on: GET_PATIENT_LABS,
  worker: 'fetchLabsList',
  resetWorker: 'resetLabList',
  resetOn: RESET_PATIENT_LABS,
});

export const [pharmacySlice, watchPharmacySaga] = chartRecord<PharmacyRecord[], 'pharmacy'>({
  name: 'pharmacy',
  field: 'pharmacy',
  request: 'getPatientPharmacyDetails',
  reset: 'resetPatientPharmacy',
  keyedReset: 'dropsOthers',
  saga: 'watchPharmacySaga',
  on: GET_PHARAMCY,
  worker: 'fetchPharmacyList',
  resetWorker: 'resetPharmacyList',
  resetOn: RESET_PHARMACY,
});

/** The type that asks for the imaging centres is not the section's own: it leaves the loading mark down. */
export const [patientImagingSlice, watchPatientImaging] = chartRecord<BannerCenterRecord[], 'patientImaging'>(
  {
    name: 'patientImaging',
    field: 'patientImaging',
    request: 'getPatientImagingDetails',
    reset: 'resetPatientImaging',
    keyedReset: 'keepsOthers',
    saga: 'watchPatientImaging',
    on: GET_PATIENT_IMAGING,
    worker: 'fetchPatientImagingList',
    resetWorker: 'resetPatientImagingList',
    resetOn: RESET_PATIENT_IMAGING,
  },
);
