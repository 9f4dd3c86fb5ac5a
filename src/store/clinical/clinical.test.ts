/*
 * Runs the registered sections and their sagas together on a real store, with only the transport
 * replaced. A test dispatches the request action a screen would send, then answers or refuses the
 * held request by its url, which lets it choose the order of answers and place a reset before a
 * late one. Most expectations compare whole sections, so a flag left behind fails as well as wrong
 * content. Each test makes its own store with `start`.
 */
import type { InboxBucketItem } from '../../api/types/inbox';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import * as types from '../core/action_types';
import { whenEnded } from '../core/request_end';
import { lumorareducer, lumoraRootSaga } from '../registry';
import { storeOf } from '../testing/store';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../testing/transport';

// Jest moves this call above the imports, so the sagas load with the mock in place of the real
// transport.
jest.mock('../../api/transport', () => ({ apiManager: jest.fn() }));

const { LOGOUT, PARTIAL_LOGOUT } = types;
type Key = keyof typeof lumorareducer;

const DOWN = { statusCode: 500, message: 'Down', data: {}, requestId: '' };
/**
 * What many sections store when an answer comes without a reply, as { statusCode: 'ERR' } does in
 * the tests below.
 */
const LOST = { statusCode: 0, message: 'Network Error', data: {}, requestId: '' };

const start = () => storeOf(lumorareducer, lumoraRootSaga);
/**
 * The id stands beside the request, as sections with entries by id expect. Two requests under one
 * id need urls of their own, or the test could not answer them separately.
 */
const keyed = (type: string, id: string | number, url = `of ${id}`) => ({
  type,
  payload: { id, data: requestTo(url) },
});

beforeEach(holdRequests);

describe('inbox lists', () => {
  const at = (time: string): InboxBucketItem => ({ createdDateTime: `2026-03-01T${time}:00Z` });
  // These actions carry `combinedPayload`: the request, and under the list's own name the items
  // already shown, to which the reply is added.
  const page = (type: string, list: string, previous: InboxBucketItem[] = []) => ({
    type,
    combinedPayload: { payload: requestTo('page'), [list]: { previous } },
  });

  // Each row gives the section, its request type, the list's name in the action, and the resets it
  // obeys besides the two logouts.
  it.each<[Key, string, string, string[]]>([
    ['patientEncounters', types.GET_PATIENT_ENCOUNTER_DETAILS, 'encounters', []],
    ['labsAndImaging', types.GET_LABS_AND_IMAGING, 'labsAndImaging', []],
    ['patientCases', types.GET_PATIENT_CASES, 'patientCases', []],
    ['orderRXAuth', types.GET_ORDER_RX_AUTH_LIST, 'orderRXAuth', [types.RESET_ORDER_RX_AUTH_LIST]],
    [
      'adminPhoneMessages',
      types.GET_ADMIN_PHONE_MESSAGES_LIST,
      'adminPhoneMessages',
      [types.RESET_ADMIN_PHONE_MESSAGES_LIST],
    ],
    [
      'clinicalDocuments',
      types.GET_CLINICAL_DOCUMENTS_LIST,
      'clinicalDocuments',
      [types.RESET_CLINICAL_DOCUMENTS_LIST],
    ],
    ['needFollowUp', types.GET_NEED_FOLLOW_UP, 'needFollowUp', [types.RESET_NEED_FOLLOW_UP]],
  ])('%s grows page by page, until it is reset', async (key, type, list, resets) => {
    const store = start();
    const emptied = store.getState()[key];
    // Finds the member that holds the content by leaving out the flags: of `isLoading`,
    // `isApiComplete`, `needFollowUp` and `isError`, only `needFollowUp` remains.
    const [field = ''] = Object.keys(emptied).filter((name) => !/^is[A-Z]/.test(name));
    const stored = () => (store.getState()[key] as unknown as Record<string, unknown>)[field];

    // All rounds use the same store, so each also shows that the list can be filled again after
    // the reset before it.
    for (const reset of [LOGOUT, PARTIAL_LOGOUT, ...resets]) {
      store.dispatch(page(type, list));
      await answer('page', success([at('10:00'), at('12:00'), at('11:00')]));
      const shown = [at('12:00'), at('11:00'), at('10:00')];
      expect(stored()).toEqual(success(shown));

      store.dispatch(page(type, list, shown));
      await refuse('page', DOWN);
      // A failed page takes the place of the whole stored list, not just of the new part.
      expect(stored()).toEqual(DOWN);

      // The list recovers from the failure because the earlier items come with the action, not
      // from the state.
      store.dispatch(page(type, list, shown));
      await answer('page', success([at('09:00'), at('13:00')]));
      // Only the new page is sorted. 13:00 is the newest of all, yet it follows 10:00, so the
      // items already on the screen do not move.
      expect(stored()).toEqual(success([...shown, at('13:00'), at('09:00')]));

      store.dispatch({ type: reset });
      expect(store.getState()[key]).toEqual(emptied);
    }
  });

  it('orders undated items last, without touching the order of equals', async () => {
    const store = start();
    store.dispatch(page(types.GET_PATIENT_CASES, 'patientCases'));
    // Items 3 and 5 share a time and must keep their order. Item 2 has no date and item 4 has one
    // that cannot be parsed; both count as undated and go last in the order they came.
    const items = [
      { ...at('10:00'), eventId: 1 },
      { eventId: 2 },
      { ...at('11:00'), eventId: 3 },
      { createdDateTime: 'soon', eventId: 4 },
      { ...at('11:00'), eventId: 5 },
    ];
    await answer('page', success(items));
    const stored = store.getState().patientCases.patientCases.reply;
    expect(stored?.map((item: InboxBucketItem) => item.eventId)).toEqual([3, 5, 1, 2, 4]);
  });

  it('marks the list of follow-ups as loading, and settles it when the reply holds none', async () => {
    const store = start();
    store.dispatch(page(types.GET_NEED_FOLLOW_UP, 'needFollowUp'));
    expect(store.getState().needFollowUp).toMatchObject({ isLoading: true, isApiComplete: false });
    // An answer without a reply must still end the loading state, here as an error with `LOST` as
    // content.
    await answer('page', { statusCode: 'ERR' });
    expect(store.getState().needFollowUp).toEqual({
      isLoading: false,
      isApiComplete: true,
      needFollowUp: LOST,
      isError: true,
    });
  });
});

describe('records that start their request and their reset by one type', () => {
  it('gives up the request for the case before', async () => {
    const store = start();
    store.dispatch({ type: types.GET_PATIENT_CASE_DETAILS, payload: requestTo('first case') });
    store.dispatch({ type: types.RESET_PATIENT_CASE_DETAILS });
    // The reset does not take back the request, which is still waiting at the transport; only its
    // answer is ignored.
    expect(waitingUrls()).toEqual(['first case']);
    await answer('first case', success(['late']));
    expect(store.getState().PatientCaseDetails.patientCaseDetails).toEqual({});
  });

  it('keeps the action histories of several documents, and of each only the newest asked for', async () => {
    const store = start();
    const histories = () => store.getState().DocumentActionHistory.documentActionHistoryDetails;
    store.dispatch(keyed(types.GET_DOCUMENT_ACTION_HISTORY, 'a'));
    // The id 0 is falsy and must still count as an id of its own.
    store.dispatch(keyed(types.GET_DOCUMENT_ACTION_HISTORY, 0, 'earlier case'));
    store.dispatch(keyed(types.GET_DOCUMENT_ACTION_HISTORY, 0, 'later case'));
    await answer('later case', success(['later']));
    // The older of the two requests for id 0 is answered last and must not overwrite the newer
    // history.
    await answer('earlier case', success(['earlier']));
    await refuse('of a', DOWN);
    // The request for a was sent first and still counts, although the requests for 0 emptied the
    // entries after it.
    expect(histories()).toEqual({ 0: success(['later']), a: DOWN });
    expect(store.getState().DocumentActionHistory.isError).toBe(true);

    store.dispatch(keyed(types.GET_DOCUMENT_ACTION_HISTORY, 'b'));
    // Emptied as soon as b is asked for, before any answer.
    expect(histories()).toEqual({});
    store.dispatch({ type: types.RESET_DOCUMENT_ACTION_HISTORY_DATA });
    await answer('of b', success(['left']));
    expect(histories()).toEqual({});
  });
});

describe('details by document or result', () => {
  // Builds the entry expected of an inbox section, whose flags carry the section's name: inbox
  // gives `inboxDetailsLoading` and `inboxDetailsApiComplete`. These entries have no error flag,
  // so a failure shows only in the data.
  const inboxEntry = (kind: string) => (data: unknown, loading: boolean) => ({
    data,
    [`${kind}DetailsLoading`]: loading,
    [`${kind}DetailsApiComplete`]: !loading,
  });
  const resultEntry = (field: string) => (data: unknown, isLoading: boolean, isError: boolean) => ({
    [field]: data,
    isLoading,
    isError,
    isApiComplete: !isLoading,
  });
  // TypeScript accepts a function with fewer parameters here, which is why `inboxEntry` fits
  // without taking the error flag.
  type Entry = (data: unknown, isLoading: boolean, isError: boolean) => unknown;

  // Each row gives the section, the member that maps ids to entries, the request and reset types,
  // and the builder of the expected entry.
  it.each<[Key, string, string, string, Entry]>([
    [
      'labsAndImagingDetails',
      'labsAndImagingDetails',
      types.GET_LABS_AND_IMAGING_DETAILS,
      types.RESET_LABS_AND_IMAGING_DETAILS,
      inboxEntry('labsAndImaging'),
    ],
    [
      'orderRxAuthDetails',
      'orderRxAuthDetails',
      types.GET_ORDER_RX_AUTH_DETAILS,
      types.RESET_ORDER_RX_AUTH_DETAILS,
      inboxEntry('orderRxAuth'),
    ],
    ['inboxDetails', 'inboxDetails', types.GET_INBOX_DETAILS, types.RESET_INBOX_DETAILS, inboxEntry('inbox')],
    [
      'interpretations',
      'resultInterpretationData',
      types.GET_INTERPRETATIONS,
      types.RESET_INTERPRETATIONS,
      resultEntry('interpretations'),
    ],
    [
      'chartTabularView',
      'tabularViewData',
      types.GET_CHART_TABULAR_VIEW_DATA,
      types.RESET_CHART_TABULAR_VIEW_DATA,
      resultEntry('data'),
    ],
  ])('%s keeps an entry for each, whatever the order of the answers', async (key, map, get, reset, entry) => {
    const store = start();
    const initial = store.getState()[key];
    const entries = () => (store.getState()[key] as unknown as Record<string, unknown>)[map];

    // String and numeric ids are mixed, since a numeric one becomes a string key in the map. The
    // answers then come in reverse order, c before 7 before a.
    for (const id of ['a', 7, 'c']) store.dispatch(keyed(get, id));
    await answer('of c', success(['c']));
    await refuse('of 7', DOWN);
    // While a is awaited, its entry already exists with an empty object as data, so a screen can
    // tell waiting from not asked.
    expect(entries()).toEqual({
      a: entry({}, true, false),
      7: entry(DOWN, false, true),
      c: entry(success(['c']), false, false),
    });
    await answer('of a', { statusCode: 'ERR' });
    // An answer without a reply settles the entry as an error instead of leaving it loading.
    expect(entries()).toMatchObject({ a: entry(LOST, false, true) });

    // The late answer must not bring an entry back, whichever of the three actions emptied the
    // section.
    for (const ending of [reset, LOGOUT, PARTIAL_LOGOUT]) {
      store.dispatch(keyed(get, 'a'));
      store.dispatch({ type: ending });
      await answer('of a', success(['late']));
      expect(store.getState()[key]).toEqual(initial);
    }
  });

  it('awaits only the newest request for attachments', async () => {
    const store = start();
    store.dispatch(keyed(types.GET_ATTACHMENTS, 'a'));
    store.dispatch(keyed(types.GET_ATTACHMENTS, 'b'));
    await answer('of a', success([]));
    await answer('of b', success([]));
    const { resultAttachmentData } = store.getState().documentAttachments;
    // The request for b replaced the one for a, so the answer for a is ignored and its entry stays
    // as the request left it.
    expect(resultAttachmentData).toMatchObject({ a: { isLoading: true }, b: { isApiComplete: true } });
  });

  // Each row names two resets: the first empties only the entries by document, the second the
  // whole section with its group.
  it.each([
    [
      'labsAndImagingDetails',
      'labsAndImagingGroupingDetails',
      types.GET_GROUPED_LABS_AND_IMAGING_DETAILS,
      types.RESET_LABS_AND_IMAGING_DETAILS,
      types.RESET_LABS_AND_IMAGING_DETAILS_WITH_GROUPING,
    ],
    [
      'orderRxAuthDetails',
      'orderRxAuthGroupingDetails',
      types.GET_GROUPED_ORDER_RX_AUTH_DETAILS,
      types.RESET_ORDER_RX_AUTH_DETAILS,
      types.RESET_ORDER_RX_AUTH_DETAILS_WITH_GROUPING,
    ],
    [
      'inboxDetails',
      'inboxGroupingDetails',
      types.GET_INBOX_GROUPING_DETAILS,
      types.RESET_INBOX_DETAILS,
      types.RESET_INBOX_GROUPING_DETAILS,
    ],
  ] as const)('%s keeps its group beside the documents', async (key, group, get, resetEntries, reset) => {
    const store = start();
    const initial = store.getState()[key];
    // A group request is the payload itself, with no id, because a section holds only one group.
    const ask = () => store.dispatch({ type: get, payload: requestTo('group') });
    const state = (content: unknown, loading: boolean) => ({
      [group]: content,
      [`${group}Loading`]: loading,
      [`${group}APIComplete`]: !loading,
    });

    ask();
    await answer('group', success({ documentIds: [1] }));
    store.dispatch({ type: resetEntries });
    ask();
    // The group survives the reset of the entries, and its old content stays in place while the
    // new request is loading.
    expect(store.getState()[key]).toMatchObject(state(success({ documentIds: [1] }), true));
    await refuse('group', DOWN);
    expect(store.getState()[key]).toMatchObject(state(DOWN, false));

    ask();
    store.dispatch({ type: reset });
    // The second reset outdates the request under way, so the new group is dropped on arrival.
    await answer('group', success({ documentIds: [2] }));
    expect(store.getState()[key]).toEqual(initial);
  });
});

// The laboratory and imaging sections differ only in their names, so one suite runs for both.
describe.each([
  [
    'chartLabResults',
    'labsResultData',
    'labsHistoricalResultsData',
    types.GET_CHART_LAB_RESULTS,
    types.GET_CHART_LAB_HISTORICAL_RESULTS,
    types.RESET_CHART_LAB_RESULTS,
  ],
  [
    'chartImagingResults',
    'imagingResultData',
    'imagingHistoricalResultsData',
    types.GET_CHART_IMAGING_RESULTS,
    types.GET_CHART_IMAGING_HISTORICAL_RESULTS,
    types.RESET_CHART_IMAGING_RESULTS,
  ],
] as const)('%s', (key, list, histories, getList, getHistory, reset) => {
  // Here the payload is the request object with `resultId` added to it, unlike `keyed`, which
  // wraps the request in `data`.
  const askHistory = (resultId: string) => ({
    type: getHistory,
    payload: { ...requestTo(`of ${resultId}`), resultId },
  });

  it('holds the newest result first, and the histories of several', async () => {
    const store = start();
    store.dispatch({ type: getList, payload: requestTo('list') });
    store.dispatch(askHistory('a'));
    store.dispatch(askHistory('b'));
    const [older, newer] = [{ createdDateTime: '2026-01-01' }, { createdDateTime: '2026-02-01' }];
    // The undated result is sent first and has to end last, after the newer and the older one.
    await answer('list', success([{}, older, newer]));
    await refuse('of b', DOWN);
    // A history is kept as it comes, even without a reply.
    await answer('of a', { statusCode: 'ERR' });
    // Success and failure leave the same flags on a history; only the stored content tells them
    // apart.
    const settled = { loading: false, isApiComplete: true };
    expect(store.getState()[key]).toMatchObject({
      [list]: success([newer, older, {}]),
      [`${list}Loading`]: false,
      [histories]: {
        a: { historicalResultsData: { statusCode: 'ERR' }, ...settled },
        b: { historicalResultsData: DOWN, ...settled },
      },
      [`${histories}Loading`]: false,
    });

    store.dispatch({ type: getList, payload: requestTo('list') });
    // Asking again marks the list as loading; the failure that follows then replaces the earlier
    // results.
    expect(store.getState()[key]).toMatchObject({ [`${list}Loading`]: true });
    await refuse('list', DOWN);
    expect(store.getState()[key]).toMatchObject({ [list]: DOWN, [`${list}Loading`]: false });
  });

  it('never shows the results of a patient who was left', async () => {
    const store = start();
    const initial = store.getState()[key];
    for (const ending of [reset, LOGOUT, PARTIAL_LOGOUT]) {
      store.dispatch({ type: getList, payload: requestTo('list') });
      store.dispatch(askHistory('a'));
      store.dispatch({ type: ending });
      // One late success and one late failure, since either could write to the section after the
      // patient was left.
      await answer('list', success([{}]));
      await refuse('of a', DOWN);
      expect(store.getState()[key]).toEqual(initial);
    }
  });
});

describe('the open patient', () => {
  // The id is set in the common data store, outside the redux store that `start` makes anew, so a
  // test that depends on it has to set it.
  const open = (id: string | null) =>
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY, id);

  it('drops the record of the patient before', async () => {
    const store = start();
    open('1');
    store.dispatch({ type: types.GET_PATIENT, payload: requestTo('patient 1') });
    // No reset is dispatched: the change of the open id alone makes the reply about patient 1
    // outdated.
    open('2');
    await answer('patient 1', success([{ patientId: '1' }]));
    expect(store.getState().patientDetails.data).toEqual({});
  });

  // Closing the patient counts as much as opening another: with no id set, the answer about
  // patient 1 must not be stored either.
  it.each([
    ['the next one is open', '2'],
    ['the patient is closed', null],
  ])('drops the answers about the patient before once %s', async (_, next) => {
    const store = start();
    open('1');
    store.dispatch({ type: types.GET_PATIENT_CASE_DETAILS, payload: requestTo('case') });
    open(next);
    await answer('case', success(['of 1']));
    expect(store.getState().PatientCaseDetails.patientCaseDetails).toEqual({});
  });

  it('takes the finished photo, until a reset', () => {
    const store = start();
    const photo = { id: '1', image: 'data:image/png;base64,AA==' };
    for (const reset of [LOGOUT, PARTIAL_LOGOUT, types.RESET_PHOTO]) {
      store.dispatch({ type: types.GET_PHOTO, payload: photo });
      // The photo comes complete in the action and is in the state at once, with nothing to await.
      expect(store.getState().photo).toEqual({ isLoading: false, photoDetails: photo, isError: false });
      store.dispatch({ type: reset });
      expect(store.getState().photo).toEqual({ isLoading: false, photoDetails: {}, isError: false });
    }
    // Despite its GET type, the action sends no request.
    expect(waitingUrls()).toEqual([]);
  });

  it('keeps only the sections of the chart, and the earlier ones when a reply has none', async () => {
    const store = start();
    const ask = () => store.dispatch({ type: types.GET_CHART_OPTIONS, payload: requestTo('options') });
    ask();
    // Only the content of `OP` is stored; `IP` and the envelope are left out.
    await answer('options', success({ OP: [{ code: 'A' }], IP: [] }));
    ask();
    await answer('options', success({ IP: [] }));
    // The second reply has no `OP`. It ends the loading without an error and leaves the first
    // sections in place.
    expect(store.getState().chartOptions).toEqual({
      isLoading: false,
      data: [{ code: 'A' }],
      isError: false,
    });
    store.dispatch({ type: PARTIAL_LOGOUT });
    expect(store.getState().chartOptions.data).toEqual([]);
  });
});

it('drops an audit history that arrives after its encounter was left', async () => {
  const store = start();
  store.dispatch({ type: types.GET_AUDIT_HISTORY, payload: requestTo('audit') });
  // The audit history has no reset of its own in this test; leaving the encounter summary is what
  // outdates its request.
  store.dispatch({ type: types.RESET_FULL_ENCOUNTER_SUMMARY });
  await answer('audit', success({ auditHistory: '<p>Before</p>' }));
  expect(store.getState().AuditHistory.auditHistory).toEqual({});
});

it('tells a page whether the prescription it asked for came', async () => {
  const store = start();
  const request = requestTo('prescription');
  // Taken before the dispatch and for the same request object that the action carries.
  const ended = whenEnded(request);
  store.dispatch({ type: types.GET_PRESCRIPTION_DATA, payload: request });
  store.dispatch({ type: 'Prescriptions/resetPrescriptionData', payload: {} });
  await answer('prescription', success({ diagnosisOrders: [] }));
  // The transport succeeded, but the reset came first, so the page is told that the data was
  // dropped and does not look for it in the state.
  await expect(ended).resolves.toBe('dropped');
  expect(store.getState().prescription.prescriptionData).toEqual({});
});

// Each row gives the section, the member that holds the outcome of a post, and the types for
// fetching, posting and resetting.
it.each([
  [
    'salesforceCase',
    'postSalesforceCase',
    types.GET_SALESFORCE_CASE,
    types.SET_SALESFORCE_CASE,
    types.RESET_SALESFORCE_CASE,
  ],
  [
    'salesforceCaseCommentsDetails',
    'postSalesforceCaseComments',
    types.GET_SALESFORCE_CASE_COMMENTS,
    types.SET_SALESFORCE_CASE_COMMENTS,
    types.RESET_SALESFORCE_CASE_COMMENTS,
  ],
] as const)('%s keeps the outcome of a post beside the list', async (key, member, get, post, reset) => {
  const store = start();
  const state = (data: unknown, isError = false) => ({ isLoading: false, data, isError });
  const list = success([{ id: '1' }]);
  const posted = success({ success: true });

  store.dispatch({ type: post, payload: requestTo('post') });
  // Post and list are under way together, and neither gives up the other.
  store.dispatch({ type: get, payload: requestTo('list') });
  await answer('list', list);
  await refuse('post', DOWN);
  // The failed post is added to the stored list as one more member, and its error marks the whole
  // section.
  expect(store.getState()[key]).toEqual(state({ ...list, [member]: DOWN }, true));

  store.dispatch({ type: get, payload: requestTo('list') });
  await answer('list', list);
  // A new list replaces the data as a whole, so the old outcome and its error go with it.
  expect(store.getState()[key]).toEqual(state(list));

  // The user's text is on its way whatever becomes of the list; only a logout drops its outcome.
  store.dispatch({ type: post, payload: requestTo('post') });
  store.dispatch({ type: reset });
  await answer('post', posted);
  // The reset emptied the list but not the pending post, whose outcome now stands alone in the
  // data.
  expect(store.getState()[key]).toEqual(state({ [member]: posted }));
  store.dispatch({ type: post, payload: requestTo('post') });
  store.dispatch({ type: LOGOUT });
  await answer('post', posted);
  // After a logout even the answer to the post is ignored, so nothing reaches the next session.
  expect(store.getState()[key]).toEqual(state({}));
});
