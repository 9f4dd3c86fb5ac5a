/*
 * Holds lab and imaging orders together with their results and the history of each result. The
 * workflows fetch the orders alone, while the slices also describe handlers for results and
 * histories. Orders and results have flags in the section; a history keeps its progress in its own
 * entry.
 */
import { workflow } from '../../store/core/workflow';
import { GET_IMAGING_ORDERS, GET_LAB_ORDERS } from '../action_types';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

/**
 * Start value of both history maps. As the two sections share this one object, it must be replaced
 * and not changed in place. The type describes entries added later: the history of result '7'
 * stands under '7'.
 */
const noHistory = {} as Record<string, { historyData: unknown; loading: boolean; isApiComplete: boolean }>;

/** Only the orders are ever asked for; results and their histories answer to their action types alone. */
export const labOrdersSlice = chartSection(
  'labOrders',
  {
    orderResultsLoader: false,
    orderResults: nothing(),
    labResults: nothing(),
    labResultsLoader: false,
    labResultsHistoryData: noHistory,
  },
  {
    orderResults: {
      request: 'getLabOrdersList',
      failure: 'getLabOrdersFailure',
      flag: 'orderResultsLoader',
      complete: [false, false, false],
    },
    labResults: {
      request: 'getLabResultsList',
      failure: 'getLabResultsFailure',
      flag: 'labResultsLoader',
      complete: [false, false, false],
      storesRequest: true,
    },
    labResultsHistoryData: {
      request: 'getLabResultHistory',
      byId: 'resultId',
      entry: { data: 'historyData' },
    },
  },
);

/**
 * A newer GET_LAB_ORDERS ends the fetch before it, so an older list can't arrive last and win.
 */
export const watchLabOrders = workflow(
  'watchLabOrders',
  onChartRequest(labOrdersSlice, 'orderResults', {
    on: GET_LAB_ORDERS,
    worker: 'fetchLabOrdersList',
    takes: 'latest',
  }),
);

/**
 * `entry` renames just the data of a history entry to `historyData`; `loading` and `isApiComplete`
 * keep the names that `noHistory` declares.
 */
export const imagingSlice = chartSection(
  'imaging',
  {
    imagingResultData: nothing(),
    imagingResultHistoryData: noHistory,
    imagingOrderData: nothing(),
    imagingOrderDataLoading: false,
    imagingResultDataLoading: false,
  },
  {
    imagingOrderData: {
      request: 'getImagingOrderList',
      flag: 'imagingOrderDataLoading',
      complete: [true, true, false],
    },
    imagingResultData: {
      request: 'getImagingResultList',
      flag: 'imagingResultDataLoading',
      complete: [false, false, false],
    },
    imagingResultHistoryData: {
      request: 'getImagingResultHistory',
      byId: 'resultId',
      entry: { data: 'historyData' },
    },
  },
);

/**
 * Doesn't ask for `takes: 'latest'`, as watchLabOrders does.
 */
export const watchImaging = workflow(
  'watchImaging',
  onChartRequest(imagingSlice, 'imagingOrderData', {
    on: GET_IMAGING_ORDERS,
    worker: 'fetchImagingOrderList',
  }),
);
