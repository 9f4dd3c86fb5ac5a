import type { VisitEncounter } from '../../api/types/chart';
import { GET_VISITS } from '../action_types';
import { chartRecord } from '../shapes/chart_record';

export const [visitsSlice, visitsSaga] = chartRecord<VisitEncounter[], 'visits'>({
  name: 'visits',
  field: 'visits',
  request: 'getVisitsList',
  failure: 'getVisitsFailure',
  reset: 'resetVisits',
  saga: 'visitsSaga',
  on: GET_VISITS,
  worker: 'fetchVisitsList',
  // The request's `type` names the entry, which the section files under `key`.
  keyedBy: 'type',
  resetWorker: 'resetVisitsData',
});
