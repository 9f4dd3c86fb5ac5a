/*
 * Sets up two records, each with a slice and the saga that fills it. The chart options are wired
 * step by step, because a reply is checked and unwrapped before it is stored; for the order
 * metadata, `record` makes both parts from one description. Both logouts set the options back to
 * an empty list.
 */
import type { OrderMetaDataReply } from '../../api/types/chart';
import type { ApiErrorObject } from '../../api/types/envelope';
import type { ChartOptionsReply } from '../../api/types/patient';
import { GET_CHART_OPTIONS, GET_ORDER_META_DATA, LOGOUT, PARTIAL_LOGOUT } from '../core/action_types';
import { record } from '../core/record';
import { onRequest, type Body } from '../core/request';
import { requestSection } from '../core/request_section';
import { isPresent } from '../core/stored';
import { onReset, workflow } from '../core/workflow';

/* What the practice sets for its charts, whoever the patient is. */

type ChartSections = NonNullable<ChartOptionsReply['OP']>;

/** The sections that the chart offers, without the envelope they came in. */
export const ChartOptionsSlice = requestSection<ChartSections | ApiErrorObject>({
  name: 'chartOptions',
  initial: { data: [] },
  set: 'setChartOptions',
  reset: 'resetChartOptions',
  resetTo: [],
});

/**
 * A reply of { OP: [{ code: 'A' }], IP: [] } gives [{ code: 'A' }]; a body without a reply gives
 * undefined instead of throwing.
 */
const sectionsOf = ({ reply }: Body) => (reply as ChartOptionsReply | undefined)?.OP;

export const chartsSaga = workflow(
  'chartsSaga',
  onRequest({
    on: GET_CHART_OPTIONS,
    worker: 'fetchChartOptions',
    // A reply without `OP` is not stored, so the sections from an earlier reply stay.
    guard: (body) => isPresent(sectionsOf(body)),
    // Runs only for a body that passed the guard, so there are sections to store.
    done: (body) => ChartOptionsSlice.set(sectionsOf(body)),
    failed: ChartOptionsSlice.fail,
    outdatedBy: ['chartOptions/resetChartOptions'],
  }),
  onReset('resetCharts', [LOGOUT, PARTIAL_LOGOUT], () => ChartOptionsSlice.reset([])),
);

/** The reasons for which an order may not be carried out. */
export const [OrderMetaDataDetailsSlice, OrderMetaDataDetailsSaga] = record<
  OrderMetaDataReply,
  'orderMetaDataDetails'
>({
  name: 'orderMetaData',
  field: 'orderMetaDataDetails',
  set: 'setOrderMetaDataDetails',
  error: 'setOrderMetaDataError',
  reset: 'resetOrderMetaDataDetails',
  resetTo: {},
  saga: 'OrderMetaDataDetailsSaga',
  on: GET_ORDER_META_DATA,
  worker: 'fetchOrderMetaData',
  resetWorker: 'resetOrderMetaData',
});
