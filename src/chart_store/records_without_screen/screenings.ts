/*
 * Holds the chart's screenings, their background and documents, and the plan of care with its goal
 * history, and ties each list to the request that fills it. A watched action sends the request,
 * and its outcome returns to the section as an action typed by section name and handler name.
 */
import { initially } from '../../store/core/section';
import { workflow } from '../../store/core/workflow';
import {
  GET_PLAN_OF_CARE,
  GET_PLAN_OF_CARE_GOALS_HISTORY,
  GET_SCREENING,
  GET_SCREENING_BACKGROUND,
  GET_SCREENING_DOCUMENT,
} from '../action_types';
import { chartRecord } from '../shapes/chart_record';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

export const screeningsSlice = chartSection(
  'screenings',
  { screenings: nothing(), background: nothing(), loading: false, loadingBackground: {} },
  {
    screenings: { request: 'getScreeningsList', failure: 'getScreeningsFailure' },
    background: { request: 'getScreeningsBackground' },
  },
);

export const watchScreenings = workflow(
  'watchScreenings',
  onChartRequest(screeningsSlice, 'screenings', { on: GET_SCREENING, worker: 'fetchScreeningsList' }),
  onChartRequest(screeningsSlice, 'background', {
    on: GET_SCREENING_BACKGROUND,
    worker: 'fetchScreeningsBackground',
  }),
);

/**
 * The section name repeats that of `screeningsSlice`, so the action types differ only by handler
 * name. A request with type 'a' opens entry `a`, and its outcome comes back with `key: 'a'`.
 */
export const [screeningsDocumentSlice, watchScreeningDocument] = chartRecord({
  name: 'screenings',
  field: 'screeningsDocument',
  request: 'getScreeningsDocument',
  keyedBy: 'type',
  saga: 'watchScreeningDocument',
  on: GET_SCREENING_DOCUMENT,
  worker: 'fetchScreeningDocument',
});

/**
 * A keyed plan of care opens with the request's own `data`, and its entries never read as
 * complete. Goal history keeps bare answers by `type`: asking again only raises that type's mark
 * in `historyloading`, so the earlier answer stays until the outcome, even a failure, replaces it.
 */
export const planOfCareSlice = chartSection(
  'planOfCare',
  {
    planOfCare: nothing(),
    goalHistopry: initially<Record<string, unknown>>({}),
    loading: false,
    historyloading: initially<Record<string, boolean>>({}),
  },
  {
    planOfCare: { request: 'getPlanOfCareList', complete: [false, false, false], startsWithData: true },
    goalHistopry: { request: 'getGoalsHistory', byId: 'type', marks: 'historyloading' },
  },
);

export const watchPlanOfCare = workflow(
  'watchPlanOfCare',
  onChartRequest(planOfCareSlice, 'planOfCare', { on: GET_PLAN_OF_CARE, worker: 'fetchPlanOfCareDetails' }),
  onChartRequest(planOfCareSlice, 'goalHistopry', {
    on: GET_PLAN_OF_CARE_GOALS_HISTORY,
    worker: 'fetchPlanOfCareGoalHistory',
  }),
);
