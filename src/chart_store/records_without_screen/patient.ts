/*
 * Keeps a patient's details and photo in one section, and fetches both, along with the care team,
 * in one workflow. The care team's answer goes to careTeamSlice from the banner records, not to
 * the field of the same name in this section. Details and photo share `loading`, as neither names
 * a flag.
 */
import type { PatientDetailsRecord } from '../../api/types/patient';
import { initially } from '../../store/core/section';
import { workflow } from '../../store/core/workflow';
import { GET_PATIENT_CARETEAM, GET_PATIENT_DETAILS, GET_PATIENT_PHOTO } from '../action_types';
import { onChartRequest, onChartReset } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';
import { careTeamSlice } from '../records/banner';

/** Its reset is also that of the other section of patient details, so that each logout empties both. */
export const patientSlice = chartSection(
  'patientDetails',
  {
    details: nothing<PatientDetailsRecord[]>(),
    photo: initially<{ data?: unknown; key?: string }>({}),
    careTeamMembers: {},
    careTeamMembersLoading: false,
    lab: {},
    pharmacy: {},
    imaging: {},
    loading: false,
  },
  {
    details: { request: 'getPatientDetails', reset: 'resetPatientDetails', keyedReset: 'keepsOthers' },
    photo: { request: 'getPatientPhoto', wholeOnly: true },
  },
  {
    // A photo is stored with its key, a failure without.
    getPatientPhotoFailure: (state, payload) => ({
      ...state,
      photo: (payload as { data?: object } | undefined)?.data ?? {},
      loading: false,
    }),
  },
);

/**
 * The photo's `key` is carried from request to outcome, so that the stored photo shows which
 * request it answers. Details and photo set `keepsLateReply`; the care team doesn't. onChartReset
 * takes pairs of slice and handler, so another section to be emptied on `resetPatientData` is
 * added to that list.
 */
export const watchPatient = workflow(
  'watchPatient',
  onChartRequest(patientSlice, 'details', {
    on: GET_PATIENT_DETAILS,
    worker: 'fetchPatientDetails',
    keepsLateReply: true,
  }),
  onChartRequest(patientSlice, 'photo', {
    on: GET_PATIENT_PHOTO,
    worker: 'fetchPatientPhoto',
    takes: 'latest',
    carries: ['key'],
    isImage: true,
    keepsLateReply: true,
  }),
  onChartRequest(careTeamSlice, 'careTeamMembers', {
    on: GET_PATIENT_CARETEAM,
    worker: 'fetchCareTeamDetails',
  }),
  onChartReset('resetPatientData', [[patientSlice, 'resetPatientDetails']]),
);
