/*
 * Checks the result sections through a whole store, with the chart's reducer and root saga and a
 * mocked transport. A test dispatches a GET action, settles the open request by its URL with
 * `answer` or `refuse`, and compares the state. Each test makes its own store, while `initial` is
 * shared and only read.
 */
import { APIManager } from '../../api/transport';
import { storeOf } from '../../store/testing/store';
import { answer, holdRequests, refuse, requestTo } from '../../store/testing/transport';
import { reducer, rootSaga } from '..';
import * as types from '../action_types';

// Jest lifts this call above the imports, so the sagas load with the two mocks in place; the rest
// of the transport stays real.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
  APIManager: { getBase64String: jest.fn() },
}));

const newStore = () => storeOf(reducer, rootSaga);
/**
 * Gives the type of the state as well as the value expected after a reset.
 */
const initial = newStore().getState();
const get = (type: string, url: string, more = {}) => ({ type, payload: { ...requestTo(url), ...more } });
/**
 * Uses the result id as the URL too, so `answer('7', …)` settles the request about result 7.
 */
const ofResult = (type: string, resultId: string) => get(type, resultId, { resultId });

// Requests stay open until a test settles them, which lets it look at the loading state in
// between.
beforeEach(holdRequests);

// The cases differ in action types, place in the state and names. Field names are built from the
// stems in `names`: 'imagingResult' gives `imagingResultDataLoading`, and the capitalized
// 'ImagingResult' gives `isImagingResultDataAPIComplete`.
describe.each([
  {
    list: types.GET_IMAGING_RESULTS,
    earlier: types.GET_IMAGING_HISTORICAL_RESULTS,
    changes: types.GET_IMAGING_RESULT_HISTORY,
    reset: 'results/resetImagingState',
    stateOf: (state: typeof initial): object => state.results.imaging,
    names: ['imagingResult', 'imagingHistoricalResults', 'ImagingResult'],
  },
  {
    list: types.GET_LABS_RESULTS,
    earlier: types.GET_LABS_HISTORICAL_RESULTS,
    changes: types.GET_LABS_RESULT_HISTORY,
    reset: 'results/resetLabsState',
    stateOf: (state: typeof initial): object => state.results.labs,
    names: ['labsResult', 'labsHistoricalResults', 'LabsResult'],
  },
  {
    list: types.GET_PATIENT_SUPPLIED_RESULTS,
    earlier: types.GET_PATIENT_SUPPLIED_HISTORICAL_RESULTS,
    changes: types.GET_PATIENT_SUPPLIED_RESULTS_HISTORY,
    reset: 'patientSuppliedResults/resetPatientSuppliedResultsState',
    // Stands at the top of the state, not inside `results` like the other two.
    stateOf: (state: typeof initial): object => state.patientSuppliedResults,
    names: ['patientSuppliedResults', 'patientSuppliedHistoricalResults', 'PatientSuppliedResults'],
  },
])('$list', ({ list, earlier, changes, reset, stateOf, names: [results, historical, title] }) => {
  it('fills the list, and one reset empties everything about it', async () => {
    const store = newStore();
    const empty = stateOf(initial);
    store.dispatch(get(list, 'a'));
    expect(stateOf(store.getState())).toEqual({ ...empty, [`${results}DataLoading`]: true });
    await answer('a', 'body');
    const filled = { ...empty, [`${results}Data`]: 'body', [`is${title}DataAPIComplete`]: true };
    expect(stateOf(store.getState())).toEqual(filled);

    // The history request is still open when the reset comes. Its late answer must bring nothing
    // back, so the entire state has to equal the initial one.
    store.dispatch(ofResult(changes, '7'));
    store.dispatch({ type: reset });
    await answer('7', 'late');
    expect(store.getState()).toEqual(initial);
  });

  it('keeps what belongs to one result under its id; a newer request ends the one before', async () => {
    const store = newStore();
    const [running, done] = [
      { loading: true, isApiComplete: false },
      { loading: false, isApiComplete: true },
    ];
    store.dispatch(ofResult(earlier, '7'));
    store.dispatch(ofResult(earlier, '8'));
    expect(stateOf(store.getState())).toMatchObject({ [`${historical}DataLoading`]: true });
    // The request for 8 has already ended this one, so the answer is ignored and entry 7 stays as
    // it was when opened. The flag of the section falls with the answer for 8.
    await answer('7', 'late');
    await answer('8', 'body');
    store.dispatch(ofResult(changes, '9'));
    // A refused history is closed as complete with an empty object; the error itself isn't stored.
    await refuse('9', { statusCode: 500 });
    expect(stateOf(store.getState())).toMatchObject({
      [`${historical}Data`]: {
        7: { historicalResultsData: {}, ...running },
        8: { historicalResultsData: 'body', ...done },
      },
      [`${historical}DataLoading`]: false,
      [`${results}HistoryData`]: { 9: { historyData: {}, ...done } },
    });
  });
});

it('closes the interpretation of a result as empty when it fails', async () => {
  const store = newStore();
  store.dispatch(ofResult(types.GET_RESULT_INTERPRETATIONS, '7'));
  await refuse('7', { statusCode: 500 });
  expect(store.getState().interpretation.resultInterpretationData).toEqual({
    7: { resultInterpretationDataLoading: false, data: {}, isResultInterpretationDataAPIComplete: true },
  });
  // Clearing removes the whole map, entry 7 included.
  store.dispatch({ type: 'interpretation/clearResultInterpretationData' });
  expect(store.getState()).toEqual(initial);
});

it('joins the pages of an attachment with its details, in whichever order they come', async () => {
  const store = newStore();
  const entry = () => store.getState().attachment.resultAttachmentData['7'];
  const page = async (pageId: string) => {
    // Pages come through getBase64String and not through the held requests, so each call needs a
    // mocked image of its own.
    (APIManager.getBase64String as jest.Mock).mockResolvedValueOnce({ image: `image ${pageId}` });
    store.dispatch(get(types.GET_ATTACHMENT, pageId, { resultId: '7', pageId }));
    // Lets the waiting promise callbacks run first, so that the page is stored before the state is
    // read.
    await new Promise((resolve) => setImmediate(resolve));
    return { getAttachmentLoading: false, data: `image ${pageId}`, getAttachmentAPIComplete: true };
  };
  const first = await page('1');
  // No details have been asked for yet, so the entry consists of `pages` alone.
  expect(entry()).toEqual({ pages: { 1: first } });

  // Opening the details starts `pages` afresh. Page 1 is therefore gone, and the final entry holds
  // just page 2, which came while the details were loading.
  store.dispatch(ofResult(types.GET_ATTACHMENT_DETAILS, '7'));
  expect(entry()).toMatchObject({ getAttachmentDetailsLoading: true, pages: {} });
  const second = await page('2');
  await answer('7', 'details');
  expect(entry()).toEqual({
    getAttachmentDetailsLoading: false,
    data: 'details',
    getAttachmentDetailsAPIComplete: true,
    pages: { 2: second },
  });
});
