/*
 * Sets up one section and one saga for each of four parts of an encounter's notes. Each saga waits
 * for its own GET action and fills its own slice, so the parts load and fail independently.
 */
import { GET_HPI, GET_PATIENT_CHIEFCOMPLAINT, GET_PE, GET_ROS } from '../action_types';
import { chartRecord } from '../shapes/chart_record';

/** Shares its name, but no action type, with the sections of patient details. */
export const [chiefComplaintSlice, watchChiefComplaint] = chartRecord({
  name: 'patientDetails',
  field: 'chiefComplaint',
  request: 'getChiefComplaintDetails',
  saga: 'watchChiefComplaint',
  on: GET_PATIENT_CHIEFCOMPLAINT,
  worker: 'fetchChiefComplaintDetails',
});

export const [hpiSlice, watchHPI] = chartRecord({
  name: 'hpi',
  field: 'hpi',
  request: 'getHPIDetails',
  complete: [false, false, false],
  saga: 'watchHPI',
  on: GET_HPI,
  worker: 'fetchHPIDetails',
});

/**
 * Alone of the four it sets `startsWithData`. Its `complete` triple equals that of hpi, while
 * chief complaint and ros leave theirs to the default.
 */
export const [peSlice, watchPE] = chartRecord({
  name: 'pe',
  field: 'pe',
  request: 'getPEDetails',
  complete: [false, false, false],
  startsWithData: true,
  saga: 'watchPE',
  on: GET_PE,
  worker: 'fetchPEDetails',
});

export const [rosSlice, watchROS] = chartRecord({
  name: 'ros',
  field: 'ros',
  request: 'getROSDetails',
  saga: 'watchROS',
  on: GET_ROS,
  worker: 'fetchROSDetails',
});
