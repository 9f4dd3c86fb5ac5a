/*
 * Holds results, their interpretations, attachments and point-of-care tests, with the workflows
 * that fetch them. Imaging, labs and patient supplied results come from one factory that builds
 * slice and watches from a few names; the first two are then nested in a joint `results` section.
 * A GET action starts a worker, and the slice given to onChartRequest says where its outcome goes,
 * so names have to agree between state, lists and watches. An attachment is the special case, as
 * two separate requests write into one entry.
 */
import { initially, section } from '../../store/core/section';
import type { Stored } from '../../store/core/stored';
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
import { chartSection, handlersWithin, nothing, type ChartLists } from '../shapes/chart_section';

type ById<Entry = unknown> = Record<string, Entry>;

/**
 * Derives the field names from the two stems, so callers see them as literal keys. 'labsResult'
 * and 'labsHistoricalResults' give `labsResultData`, `labsResultHistoryData`,
 * `labsHistoricalResultsData`, three loading flags and `isLabsResultDataAPIComplete`.
 */
type ResultsState<Results extends string, Earlier extends string> = { [K in `${Results}Data`]: Stored } & {
  [K in `${Results}HistoryData` | `${Earlier}Data`]: ById;
} & {
  [
    K in
      | `${Results | Earlier}DataLoading`
      | `${Results}HistoryDataLoading`
      | `is${Capitalize<Results>}DataAPIComplete`
  ]: boolean;
};

/**
 * Does at run time what `Capitalize` does in ResultsState, and has to agree with it: 'labsResult'
 * becomes 'LabsResult', with the rest of the name untouched.
 */
const capitalized = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/**
 * Results come as a list and, for one result of it, as its earlier results and as the history of its changes. One
 * reset empties all three. Fields, handlers and workers are named after the results and the earlier results.
 */
function resultLists<Results extends string, Earlier extends string>(
  name: string,
  results: Results,
  earlier: Earlier,
  reset: string,
  [onList, onEarlier, onHistory]: readonly [list: string, earlier: string, history: string],
) {
  type State = ResultsState<Results, Earlier>;
  const [Results, Earlier] = [capitalized(results), capitalized(earlier)];
  // Makes a new object on each call, for the start and for each reset. Computed keys lose their
  // literal names in the type checker, hence the cast; a field added to ResultsState has to be
  // added here by hand.
  const empty = () =>
    ({
      [`${results}Data`]: {},
      [`${results}HistoryData`]: {},
      [`${earlier}Data`]: {},
      [`${earlier}DataLoading`]: false,
      [`${results}DataLoading`]: false,
      [`${results}HistoryDataLoading`]: false,
      [`is${Results}DataAPIComplete`]: false,
    }) as State;
  // The full list has its completion flag in the section, while the two lists filed by `resultId`
  // record completion inside each entry.
  const lists = {
    [`${results}Data`]: {
      request: `get${Results}List`,
      reset,
      flag: `${results}DataLoading`,
      completeFlag: `is${Results}DataAPIComplete`,
    },
    [`${earlier}Data`]: {
      request: `get${Earlier}List`,
      reset,
      flag: `${earlier}DataLoading`,
      byId: 'resultId',
      entry: { data: 'historicalResultsData' },
    },
    [`${results}HistoryData`]: {
      request: `get${Results}History`,
      reset,
      byId: 'resultId',
      entry: { data: 'historyData' },
    },
  } as ChartLists<State>;
  // Given as a handler of its own, `empty` answers the shared reset with the complete start state
  // instead of clearing list by list.
  const slice = chartSection(name, empty(), lists, { [reset]: empty });

  // 'latest' counts per watch and not per result: asking for the earlier results of 8 ends the
  // same request for 7.
  const watch = (field: string, on: string, worker: string, failureKeeps?: 'nothing') =>
    onChartRequest(slice, field as keyof State & string, { on, worker, takes: 'latest', failureKeeps });
  // The two watches for a single result keep nothing of a failure, so its entry closes with empty
  // data. The full list leaves the choice to the default.
  const watches = [
    watch(`${results}Data`, onList, `fetch${Results}List`),
    watch(`${earlier}Data`, onEarlier, `fetch${Earlier}List`, 'nothing'),
    watch(`${results}HistoryData`, onHistory, `fetch${Results}History`, 'nothing'),
  ];
  return [slice, watches] as const;
}

/**
 * Imaging and labs are both built under the section name 'results', so that their actions, such as
 * 'results/resetImagingState', fit the joint section.
 */
const [imaging, imagingWatches] = resultLists(
  'results',
  'imagingResult',
  'imagingHistoricalResults',
  'resetImagingState',
  [GET_IMAGING_RESULTS, GET_IMAGING_HISTORICAL_RESULTS, GET_IMAGING_RESULT_HISTORY],
);
const [labs, labsWatches] = resultLists('results', 'labsResult', 'labsHistoricalResults', 'resetLabsState', [
  GET_LABS_RESULTS,
  GET_LABS_HISTORICAL_RESULTS,
  GET_LABS_RESULT_HISTORY,
]);

const results = { imaging: imaging.initialState, labs: labs.initialState };
type Results = typeof results;

/**
 * Lifts the handlers of each part to the joint state: `handle` works on one part and the spread
 * keeps the other. Both sets land in one object, so a handler name used by both parts would leave
 * only the one from labs.
 */
export const resultsSlice = section('results', results, {
  ...handlersWithin(imaging, (state: Results, handle) => ({ ...state, imaging: handle(state.imaging) })),
  ...handlersWithin(labs, (state: Results, handle) => ({ ...state, labs: handle(state.labs) })),
});

export const watchResults = workflow('watchResults', imagingWatches, labsWatches);

/**
 * Not nested, so its slice is exported as it comes from the factory. Here the stem of the results
 * equals the section's name.
 */
const [patientSupplied, patientSuppliedWatches] = resultLists(
  'patientSuppliedResults',
  'patientSuppliedResults',
  'patientSuppliedHistoricalResults',
  'resetPatientSuppliedResultsState',
  [
    GET_PATIENT_SUPPLIED_RESULTS,
    GET_PATIENT_SUPPLIED_HISTORICAL_RESULTS,
    GET_PATIENT_SUPPLIED_RESULTS_HISTORY,
  ],
);
export const patientSuppliedResultsSlice = patientSupplied;
export const watchPatientSuppliedResults = workflow('watchPatientSuppliedResults', patientSuppliedWatches);

/**
 * An entry has its own names for loading and completion but keeps `data`. After a failure, result
 * 7 reads as not loading, complete and with empty data.
 */
export const interpretationSlice = chartSection(
  'interpretation',
  { resultInterpretationData: initially<ById>({}) },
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
  { pages: initially<ById>({}) },
  {
    pages: {
      request: 'getAttachment',
      byId: 'pageId',
      entry: { loading: 'getAttachmentLoading', complete: 'getAttachmentAPIComplete' },
    },
  },
);

/**
 * Typed with `pages` alone, the one part of an entry that the page handlers read.
 */
const attachments = { resultAttachmentData: {} as ById<{ pages?: ById }> };
type Attachments = typeof attachments;

/**
 * Details are written by the list described here, pages by the handlers lifted from `pages`. Both
 * sections are named 'attachment', so the actions for pages reach this slice. `opensWith` empties
 * the pages whenever the details are requested.
 */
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
        opensWith: { pages: initially<ById>({}) },
      },
    },
  },
  handlersWithin(pages, (state: Attachments, handle, payload) => {
    // The id says which entry a page belongs to, so the watch for pages has to list `resultId` in
    // `carries`. Without it the page is left out and the state returned as it was.
    const { resultId } = (payload ?? {}) as { resultId?: string };
    if (!resultId) return state;
    const entry = state.resultAttachmentData[resultId];
    // Keeps the details and replaces `pages`. Without an entry the spread adds nothing, so page 1
    // of result 7 creates an entry holding only `pages`.
    const next = { ...entry, ...handle({ pages: entry?.pages ?? {} }) };
    // Returns the section's entire state, which has this one field. A second field in
    // `attachments` would be lost here unless it were copied too.
    return { resultAttachmentData: { ...state.resultAttachmentData, [resultId]: next } };
  }),
);

/**
 * `pages` isn't exported: it lends its handlers and this watch, while the pages themselves are
 * kept in attachmentSlice.
 */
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

/**
 * Both requests keep `data` on failure and take only the latest call. Each has its own watch, so
 * asking for interpretations doesn't end a running request for results.
 */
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
