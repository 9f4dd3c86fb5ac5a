/*
 * Holds the allergies and the workflow that fetches them. GET_ALLERGIES is also the section's own
 * request, so it raises the loading mark and starts the worker.
 */
import type { AllergiesReply } from '../../api/types/chart';
import { GET_ALLERGIES } from '../action_types';
import { chartRecord } from '../shapes/chart_record';

export const [allergySlice, allergiesSaga] = chartRecord<AllergiesReply, 'allergies'>({
  name: 'allergies',
  field: 'allergies',
  request: 'getAllergiesList',
  failure: 'getAllergiesFailure',
  reset: 'resetAllergies',
  complete: [false, false, true],
  saga: 'allergiesSaga',
  on: GET_ALLERGIES,
  worker: 'fetchAllergiesList',
  resetWorker: 'resetAllergiesData',
});
