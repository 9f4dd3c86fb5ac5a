/*
 * Gives each kind of patient history its own section and workflow, so that one can load or fail
 * without touching the others. A GET action wakes the matching workflow, whose worker fetches the
 * list and leaves the outcome in the slice through the handlers named beside it. Social history
 * holds two lists in one section and is therefore assembled from chartSection, workflow and
 * onChartRequest instead of chartRecord.
 */
import { workflow } from '../../store/core/workflow';
import {
  GET_FAMILY_HISTORY,
  GET_GENDER_IDENTITY_SOCIAL_HISTORY,
  GET_GYN_HISTORY,
  GET_IMPLANT_HISTORY,
  GET_OB_HISTORY,
  GET_PAST_MEDICAL_HISTORY,
  GET_PAST_PREGNANCY,
  GET_SOCIAL_HISTORY,
  GET_SURGICAL_HISTORY,
} from '../action_types';
import { chartRecord } from '../shapes/chart_record';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

/**
 * The `complete` triple has true in the middle, where that of gynHistory is false throughout; the
 * other records here leave it out. Copying one record to make another means choosing the triple
 * anew.
 */
export const [familyHistorySlice, watchFamilyHistory] = chartRecord({
  name: 'familyHistory',
  field: 'familyHistory',
  request: 'getFamilyHistoryList',
  failure: 'getFamilyHistoryFailure',
  complete: [false, true, false],
  saga: 'watchFamilyHistory',
  on: GET_FAMILY_HISTORY,
  worker: 'fetchFamilyHistoryList',
});

/**
 * A flag's name stands both in the state and in the list description, and the two have to agree
 * letter for letter, `genderIdentityLodaing` included, or the request would set a field that the
 * state doesn't declare.
 */
export const socialHistorySlice = chartSection(
  'socialHistory',
  {
    socialHistory: nothing(),
    genderIdentityHistory: nothing(),
    loading: false,
    genderIdentityLodaing: false,
  },
  {
    socialHistory: { request: 'getSocialHistoryList', failure: 'getSocialHistoryFailure' },
    genderIdentityHistory: {
      request: 'getGenderIdentitySocialHistoryList',
      success: 'getGenderIdentityListSuccess',
      failure: 'getGenderIdentityFailure',
      flag: 'genderIdentityLodaing',
    },
  },
);

/**
 * Each request has its own field and flag, so the two lists can load side by side.
 */
export const watchSocialHistory = workflow(
  'watchSocialHistory',
  onChartRequest(socialHistorySlice, 'socialHistory', {
    on: GET_SOCIAL_HISTORY,
    worker: 'fetchSocialHistoryList',
  }),
  onChartRequest(socialHistorySlice, 'genderIdentityHistory', {
    on: GET_GENDER_IDENTITY_SOCIAL_HISTORY,
    worker: 'fetchGenderIdentitySocialHistoryList',
  }),
);

/**
 * Leaves `complete`, `success` and `takes` to the defaults of chartRecord, as do the past medical,
 * implant and OB histories.
 */
export const [surgicalHistorySlice, watchSurgicalHistory] = chartRecord({
  name: 'surgicalHistory',
  field: 'surgicalHistory',
  request: 'getSurgicalHistoryList',
  failure: 'getSurgicalHistoryFailure',
  saga: 'watchSurgicalHistory',
  on: GET_SURGICAL_HISTORY,
  worker: 'fetchSurgicalHistoryList',
});

export const [pastMedicalHistorySlice, watchPastMedicalHistory] = chartRecord({
  name: 'pastMedicalHistory',
  field: 'pastMedicalHistory',
  request: 'getPastMedicalHistoryList',
  failure: 'getPastMedicalHistoryFailure',
  saga: 'watchPastMedicalHistory',
  on: GET_PAST_MEDICAL_HISTORY,
  worker: 'fetchPastMedicalHistoryList',
});

export const [implantHistorySlice, watchImplantHistory] = chartRecord({
  name: 'implantHistory',
  field: 'implantHistory',
  request: 'getImplantHistoryList',
  failure: 'getImplantHistoryFailure',
  saga: 'watchImplantHistory',
  on: GET_IMPLANT_HISTORY,
  worker: 'fetchImplantHistoryList',
});

export const [gynHistorySlice, watchGynHistory] = chartRecord({
  name: 'gynHistory',
  field: 'gynHistory',
  request: 'getGynHistoryList',
  failure: 'getGynHistoryFailure',
  complete: [false, false, false],
  saga: 'watchGynHistory',
  on: GET_GYN_HISTORY,
  worker: 'fetchGynHistoryList',
});

export const [obHistorySlice, watchOBHistory] = chartRecord({
  name: 'obHistory',
  field: 'obHistory',
  request: 'getOBHistoryList',
  failure: 'getOBHistoryFailure',
  saga: 'watchOBHistory',
  on: GET_OB_HISTORY,
  worker: 'fetchOBHistoryList',
});

/**
 * The one history here that takes only the latest request: if GET_PAST_PREGNANCY comes twice, the
 * first fetch is dropped and the reply to the second is stored. Its field, `pastPregnancyData`,
 * also differs from the section's name.
 */
export const [pastPregnancySlice, watchPastPregnancy] = chartRecord({
  name: 'pastPregnancy',
  field: 'pastPregnancyData',
  request: 'getPastPregnancyList',
  saga: 'watchPastPregnancy',
  on: GET_PAST_PREGNANCY,
  worker: 'fetchPastPregnancyList',
  takes: 'latest',
});
