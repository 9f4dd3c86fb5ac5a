import { section } from '../../store/core/section';
import { workflow } from '../../store/core/workflow';
import {
  GET_ATTACHMENT,
  GET_ATTACHMENT_DETAILS,
  GET_IMAGING_HISTORICAL_RESULTS,
  GET_IMAGING_RESULT_HISTORY,
  GET_IMAGING_RESULTS,
  GET_LABS_HISTORICAL_RESULTS,
  GET_LABS_RESULT_HISTORY,
  GET_LABS_RESULTS,
  GET_PATIENT_SUPPLIED_HISTORICAL_RESULTS,
  GET_PATIENT_SUPPLIED_RESULTS,
  GET_PATIENT_SUPPLIED_RESULTS_HISTORY,
  GET_POCT_INTERPRETATIONS,
  GET_POCT_RESULTS,
  GET_RESULT_INTERPRETATIONS,
} from '../action_types';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, handlersWithin, nothing, type ChartSection } from '../shapes/chart_section';

type ById<Entry = unknown> = Record<string, Entry>;

/*
 * Results come as a list and, for one result of it, as its earlier results and as the history of its changes. One
 * reset empties all three.
 */

const history = { byId: 'resultId', entry: { data: 'historyData' } } as const;
const historicalResults = { byId: 'resultId', entry: { data: 'historicalResultsData' } } as const;

const noImagingResults = () => ({
  imagingResultData: nothing(),
  imagingResultHistoryData: {} as ById,
  imagingHistoricalResultsData: {} as ById,
  imagingHistoricalResultsDataLoading: false,
  imagingResultDataLoading: false,
  imagingResultHistoryDataLoading: false,
  isImagingResultDataAPIComplete: false,
});
const imagingResults = chartSection(
  'results',
  noImagingResults(),
  {
    imagingResultData: {
      request: 'getImagingResultList',
      reset: 'resetImagingState',
      flag: 'imagingResultDataLoading',
      completeFlag: 'isImagingResultDataAPIComplete',
    },
    imagingHistoricalResultsData: {
      request: 'getImagingHistoricalResultsList',
      reset: 'resetImagingState',
      flag: 'imagingHistoricalResultsDataLoading',
      ...historicalResults,
    },
    imagingResultHistoryData: {
      request: 'getImagingResultHistory',
      reset: 'resetImagingState',
      ...history,
    },
  },
  { resetImagingState: noImagingResults },
);

const noLabsResults = () => ({
  labsResultData: nothing(),
  labsResultHistoryData: {} as ById,
  labsHistoricalResultsData: {} as ById,
  labsHistoricalResultsDataLoading: false,
  labsResultDataLoading: false,
  labsResultHistoryDataLoading: false,
  isLabsResultDataAPIComplete: false,
});
const labsResults = chartSection(
  'results',
  noLabsResults(),
  {
    labsResultData: {
      request: 'getLabsResultList',
      reset: 'resetLabsState',
      flag: 'labsResultDataLoading',
      completeFlag: 'isLabsResultDataAPIComplete',
    },
    labsHistoricalResultsData: {
      request: 'getLabsHistoricalResultsList',
      reset: 'resetLabsState',
      flag: 'labsHistoricalResultsDataLoading',
      ...historicalResults,
    },
    labsResultHistoryData: { request: 'getLabsResultHistory', reset: 'resetLabsState', ...history },
  },
  { resetLabsState: noLabsResults },
);

const noPatientSuppliedResults = () => ({
  patientSuppliedResultsData: nothing(),
  patientSuppliedResultsHistoryData: {} as ById,
  patientSuppliedHistoricalResultsData: {} as ById,
  patientSuppliedHistoricalResultsDataLoading: false,
  patientSuppliedResultsDataLoading: false,
  patientSuppliedResultsHistoryDataLoading: false,
  isPatientSuppliedResultsDataAPIComplete: false,
});
export const patientSuppliedResultsSlice = chartSection(
  'patientSuppliedResults',
  noPatientSuppliedResults(),
  {
    patientSuppliedResultsData: {
      request: 'getPatientSuppliedResultsList',
      reset: 'resetPatientSuppliedResultsState',
      flag: 'patientSuppliedResultsDataLoading',
      completeFlag: 'isPatientSuppliedResultsDataAPIComplete',
    },
    patientSuppliedHistoricalResultsData: {
      request: 'getPatientSuppliedHistoricalResultsList',
      reset: 'resetPatientSuppliedResultsState',
      flag: 'patientSuppliedHistoricalResultsDataLoading',
      ...historicalResults,
    },
    patientSuppliedResultsHistoryData: {
      request: 'getPatientSuppliedResultsHistory',
      reset: 'resetPatientSuppliedResultsState',
      ...history,
    },
  },
  { resetPatientSuppliedResultsState: noPatientSuppliedResults },
);

const results = { imaging: imagingResults.initialState, labs: labsResults.initialState };
type Results = typeof results;

export const resultsSlice = section('results', results, {
  ...handlersWithin(imagingResults, (state: Results, handle) => ({
    ...state,
    imaging: handle(state.imaging),
  })),
  ...handlersWithin(labsResults, (state: Results, handle) => ({ ...state, labs: handle(state.labs) })),
});

const onResults = <S>(of: ChartSection<S>, field: keyof S & string, on: string, worker: string) =>
  onChartRequest(of, field, {
    on,
    worker,
    takes: 'latest',
    failureKeeps: 'byId' in (of.lists[field] ?? {}) ? 'nothing' : undefined,
  });

export const watchResults = workflow(
  'watchResults',
  onResults(imagingResults, 'imagingResultData', GET_IMAGING_RESULTS, 'fetchImagingResultList'),
  onResults(
    imagingResults,
    'imagingHistoricalResultsData',
    GET_IMAGING_HISTORICAL_RESULTS,
    'fetchImagingHistoricalResultsList',
  ),
  onResults(
    imagingResults,
    'imagingResultHistoryData',
    GET_IMAGING_RESULT_HISTORY,
    'fetchImagingResultHistory',
  ),
  onResults(labsResults, 'labsResultData', GET_LABS_RESULTS, 'fetchLabsResultList'),
  onResults(
    labsResults,
    'labsHistoricalResultsData',
    GET_LABS_HISTORICAL_RESULTS,
    'fetchLabsHistoricalResultsList',
  ),
  onResults(labsResults, 'labsResultHistoryData', GET_LABS_RESULT_HISTORY, 'fetchLabsResultHistory'),
);

export const watchPatientSuppliedResults = workflow(
  'watchPatientSuppliedResults',
  onResults(
    patientSuppliedResultsSlice,
    'patientSuppliedResultsData',
    GET_PATIENT_SUPPLIED_RESULTS,
    'fetchPatientSuppliedResultsList',
  ),
  onResults(
    patientSuppliedResultsSlice,
    'patientSuppliedHistoricalResultsData',
    GET_PATIENT_SUPPLIED_HISTORICAL_RESULTS,
    'fetchPatientSuppliedHistoricalResultsList',
  ),
  onResults(
    patientSuppliedResultsSlice,
    'patientSuppliedResultsHistoryData',
    GET_PATIENT_SUPPLIED_RESULTS_HISTORY,
    'fetchPatientSuppliedResultsHistory',
  ),
);

export const interpretationSlice = chartSection(
  'interpretation',
  { resultInterpretationData: {} as ById },
  {
    resultInterpretationData: {
      request: 'getResultInterpretationData',
      reset: 'clearResultInterpretationData',
      byId: 'resultId',
      entry: {
        loading: 'resultInterpretationDataLoading',
        complete: 'isResultInterpretationDataAPIComplete',
      },
    },
  },
);

export const watchInterpretation = workflow(
  'watchInterpretation',
  onChartRequest(interpretationSlice, 'resultInterpretationData', {
    on: GET_RESULT_INTERPRETATIONS,
    worker: 'fetchResultInterpretationData',
    failureKeeps: 'nothing',
  }),
);

/** The pages of one result's attachment; they stand beside its details, and may come before them. */
const pages = chartSection(
  'attachment',
  { pages: {} as ById },
  {
    pages: {
      request: 'getAttachment',
      byId: 'pageId',
      entry: { loading: 'getAttachmentLoading', complete: 'getAttachmentAPIComplete' },
    },
  },
);

const attachments = { resultAttachmentData: {} as ById<{ pages?: ById }> };
type Attachments = typeof attachments;

export const attachmentSlice = chartSection(
  'attachment',
  attachments,
  {
    resultAttachmentData: {
      request: 'getAttachmentDetails',
      byId: 'resultId',
      entry: {
        loading: 'getAttachmentDetailsLoading',
        complete: 'getAttachmentDetailsAPIComplete',
        opensWith: { pages: {} },
      },
    },
  },
  handlersWithin(pages, (state: Attachments, handle, payload) => {
    const { resultId } = (payload ?? {}) as { resultId?: string };
    if (!resultId) return state;
    const entry = state.resultAttachmentData[resultId];
    const next = { ...entry, ...handle({ pages: entry?.pages ?? {} }) };
    return { resultAttachmentData: { ...state.resultAttachmentData, [resultId]: next } };
  }),
);

export const watchAttachment = workflow(
  'watchAttachment',
  onChartRequest(attachmentSlice, 'resultAttachmentData', {
    on: GET_ATTACHMENT_DETAILS,
    worker: 'fetchAttachmentDetails',
  }),
  onChartRequest(pages, 'pages', {
    on: GET_ATTACHMENT,
    worker: 'fetchAttachment',
    carries: ['resultId', 'pageId'],
    isImage: true,
  }),
);

/** Tests done at the point of care. */
export const poctSlice = chartSection(
  'poct',
  {
    poctResults: nothing(),
    poctResultsLoading: false,
    poctInterpretations: nothing(),
    poctInterpretationsLoading: false,
  },
  {
    poctResults: {
      request: 'getPOCTResultsDetails',
      success: 'getPOCTResultsSuccess',
      failure: 'getPOCTResultsFailure',
      flag: 'poctResultsLoading',
      wholeOnly: true,
    },
    poctInterpretations: {
      request: 'getPOCTInterpretationsDetails',
      success: 'getPOCTInterpretationsSuccess',
      failure: 'getPOCTInterpretationsFailure',
      flag: 'poctInterpretationsLoading',
      wholeOnly: true,
    },
  },
);

export const watchPOCT = workflow(
  'watchPOCT',
  onChartRequest(poctSlice, 'poctResults', {
    on: GET_POCT_RESULTS,
    worker: 'fetchPOCTResultsList',
    takes: 'latest',
    failureKeeps: 'data',
  }),
  onChartRequest(poctSlice, 'poctInterpretations', {
    on: GET_POCT_INTERPRETATIONS,
    worker: 'fetchPOCTInterpretationsList',
    takes: 'latest',
    failureKeeps: 'data',
  }),
);
