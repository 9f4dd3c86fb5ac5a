/*
 * Defines two sections of the same shape, laboratory and imaging, by handing one description each
 * to `detailsById`, which returns the slice with its saga. Asking for the list only turns its
 * flags, so the earlier list stays until an answer replaces it. Asking for a history puts a
 * loading entry under its `resultId`, beside those of other results. The section's reset and both
 * logouts bring back the initial state.
 */
import type { ChartResultItem } from '../../api/types/results';
import type { Body } from '../core/request';
import { initially } from '../core/section';
import type { Stored } from '../core/stored';
import { detailsById } from './details_by_id';
import { getSortedListData } from './sorting';

/*
 * The chart's laboratory and imaging results, newest first, and for each result that the user expands the others of
 * its order type.
 */

type Results = Stored<ChartResultItem[]>;

/**
 * One expanded result. `loading` and `isApiComplete` are opposites; a result that was not asked
 * for since the last reset has no entry at all.
 */
interface History {
  historicalResultsData: Results;
  loading: boolean;
  isApiComplete: boolean;
}

/** A reply that is no list stays as it is: its screen must not read it as an empty one. */
const newestFirst = (body: Body) =>
  Array.isArray(body.reply) ? { ...body, reply: getSortedListData<ChartResultItem>(body.reply) } : body;

/**
 * `detailsById` also passes an error flag, which is left out here: a failed history shows only in
 * its stored content. The entry of a new request is made from {} and true, which gives `loading`
 * true and `isApiComplete` false.
 */
const historyEntry = (historicalResultsData: unknown, loading: boolean) => ({
  historicalResultsData,
  loading,
  isApiComplete: !loading,
});

/** Every history is awaited: a row whose request was given up would stay in its loading state. */
const history = {
  entry: historyEntry,
  key: 'resultId',
  isRequest: true,
  guard: 'none',
  ofPatient: true,
} as const;

/**
 * `keeps` is applied to replies only; an error is stored as it came.
 */
const list = { keeps: newestFirst, ofPatient: true };

/**
 * The names in `handlers` count by position: request, success, failure. The action of the first
 * one also starts the saga's request.
 */
export const [chartLabResultsSlice, chartLabResultsSaga] = detailsById({
  name: 'chartLabResults',
  // Called again for each reset. Before the first request both list flags are false; after an
  // answer only the complete flag is true.
  initial: () => ({
    labsResultData: initially<Results>({}),
    labsHistoricalResultsData: initially<Record<string, History>>({}),
    labsHistoricalResultsDataLoading: false,
    labsResultDataLoading: false,
    isLabsResultDataAPIComplete: false,
  }),
  single: {
    ...list,
    field: 'labsResultData',
    loading: 'labsResultDataLoading',
    complete: 'isLabsResultDataAPIComplete',
    handlers: ['getChartLabResults', 'getChartLabResultsSuccess', 'getChartLabsResultsFailure'],
    worker: 'fetchChartLabResults',
  },
  entries: {
    ...history,
    field: 'labsHistoricalResultsData',
    flag: 'labsHistoricalResultsDataLoading',
    handlers: [
      'getChartLabHistoricalResults',
      'getChartLabHistoricalResultsSuccess',
      'getChartLabHistoricalResultsFailure',
    ],
    worker: 'fetchChartLabHistoricalResults',
  },
  reset: 'resetChartLabResults',
  saga: 'chartLabResultsSaga',
  resetWorker: 'watchChartResetLabResults',
});

/**
 * Its own name gives its actions their own types, so a reset here leaves the laboratory results
 * alone, while a logout empties both.
 */
export const [chartImagingResultsSlice, chartImagingResultsSaga] = detailsById({
  name: 'chartImagingResults',
  initial: () => ({
    imagingResultData: initially<Results>({}),
    imagingHistoricalResultsData: initially<Record<string, History>>({}),
    imagingHistoricalResultsDataLoading: false,
    imagingResultDataLoading: false,
    isImagingResultDataAPIComplete: false,
  }),
  single: {
    ...list,
    field: 'imagingResultData',
    loading: 'imagingResultDataLoading',
    complete: 'isImagingResultDataAPIComplete',
    handlers: ['getChartImagingResults', 'getChartImagingResultsSuccess', 'getChartImagingResultsFailure'],
    worker: 'fetchChartImagingResults',
  },
  entries: {
    ...history,
    field: 'imagingHistoricalResultsData',
    flag: 'imagingHistoricalResultsDataLoading',
    handlers: [
      'getChartImagingHistoricalResults',
      'getChartImagingHistoricalResultsSuccess',
      'getChartImagingHistoricalResultsFailure',
    ],
    worker: 'fetchChartImagingHistoricalResults',
  },
  reset: 'resetChartImagingResults',
  saga: 'chartImagingResultsSaga',
  resetWorker: 'watchChartResetImagingResults',
});
