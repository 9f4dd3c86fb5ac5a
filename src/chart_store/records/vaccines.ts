/*
 * Builds the state section for vaccine replies and the saga that fetches them on GET_VACCINES,
 * both from one chartRecord description.
 */
import type { VaccinesReply } from '../../api/types/chart';
import { GET_VACCINES } from '../action_types';
import { chartRecord } from '../shapes/chart_record';

export const [vaccinesSlice, vaccinesSaga] = chartRecord<VaccinesReply, 'vaccines'>({
  name: 'vaccines',
  field: 'vaccines',
  request: 'getVaccinesList',
  failure: 'getVaccinesFailure',
  reset: 'resetVaccines',
  saga: 'vaccinesSaga',
  on: GET_VACCINES,
  worker: 'fetchVaccinesList',
  resetWorker: 'resetVaccinesData',
});
