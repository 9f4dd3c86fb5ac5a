/*
 * Runs request workflows through a real store while the transport is held back: a test dispatches
 * an action with a request object, answers or refuses it by URL in an order of its choosing, and
 * compares the section's state. Three small workflows cover a plain record, a type that is request
 * and reset at once, and a watch that lets requests run side by side. Where the state alone can't
 * show the outcome, `whenEnded` tells how the request ended. The ticket counts and the open
 * patient live in modules and outlast a single test, which does no harm because a ticket compares
 * only with the values at its own start.
 */
import { GET_VACCINES } from '../../chart_store/action_types';
import { vaccinesSaga, vaccinesSlice } from '../../chart_store/records/vaccines';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { storeOf } from '../testing/store';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../testing/transport';
import { DepartmentsSlice, departmentsSaga } from '../session/schedule';
import { GET_DEPARTMENTS, LOGOUT, PARTIAL_LOGOUT } from './action_types';
import { sparing } from './freshness';
import { record } from './record';
import { onRequest } from './request';
import { whenEnded } from './request_end';
import { initially, section } from './section';
import { workflow, type Workflow } from './workflow';

// Only `apiManager` is replaced; the rest of the transport stays real. Jest hoists this call above
// the imports, so the workflows already import the mock.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

const [Letters, lettersSaga] = record<string[], 'letters'>({
  name: 'Letters',
  field: 'letters',
  set: 'setLetters',
  reset: 'resetLetters',
  saga: 'lettersSaga',
  on: 'letters/get',
  worker: 'fetchLetters',
  resetWorker: 'resetLettersData',
  resets: [LOGOUT, 'letters/reset', PARTIAL_LOGOUT],
});

/**
 * `on` also stands among the resets, which makes `record` use `onOwnRequest` for it.
 */
const [Cases, casesSaga] = record<string>({
  name: 'Cases',
  set: 'setCases',
  reset: 'resetCases',
  saga: 'casesSaga',
  on: 'cases/getAndReset',
  worker: 'fetchCases',
  resetWorker: 'resetCasesData',
  resets: [LOGOUT, 'cases/getAndReset'],
});

/**
 * Has no loading mark and stores whatever it is given, a bare reply or a failure.
 */
const Notes = section(
  'Notes',
  { notes: initially<unknown>({}) },
  { set: (_, notes: unknown) => ({ notes }) },
);
/**
 * With `every`, an older request is not cancelled by a newer one, so the ticket alone decides
 * whether its answer is stored.
 */
const notesSaga = workflow(
  'notesSaga',
  onRequest({
    on: 'notes/get',
    worker: 'fetchNotes',
    takes: 'every',
    ofPatient: true,
    done: (body) => Notes.actions.set(body.reply),
    failed: (failure) => Notes.actions.set(failure),
  }),
);

const letters = (...extra: Workflow[]) =>
  storeOf({ letters: Letters, cases: Cases, notes: Notes }, [...extra, lettersSaga, casesSaga, notesSaga]);

const get = (type: string, url: string) => ({ type, payload: requestTo(url) });
const openPatient = (id: string) => setValuesInCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY, id);

beforeEach(holdRequests);

it('keeps the whole reply, then the failure that follows it', async () => {
  const store = letters();
  store.dispatch(get('letters/get', 'a'));
  await answer('a', success(['one']));
  expect(store.getState().letters).toEqual({ isLoading: false, letters: success(['one']), isError: false });

  store.dispatch(get('letters/get', 'b'));
  await refuse('b', { statusCode: 500, message: 'Down' });
  expect(store.getState().letters).toEqual({
    isLoading: false,
    letters: { statusCode: 500, message: 'Down' },
    isError: true,
  });
});

it('keeps a time-out as a lost connection, which every screen recognises', async () => {
  const store = letters();
  store.dispatch(get('letters/get', 'a'));
  await refuse('a', new Error('timeout of 120000ms exceeded'));
  expect(store.getState().letters.letters).toEqual({
    statusCode: 0,
    message: 'Network Error',
    data: {},
    requestId: '',
  });
});

// The body has no `reply`, so the guard refuses it, and without `settles` no action follows.
// `toBe` checks that even the reference is unchanged.
it('leaves the section alone when the reply is missing, but tells who asked', async () => {
  const store = letters();
  const before = store.getState().letters;
  const action = get('letters/get', 'a');
  // Must be registered before the answer: `reportEnd` calls and forgets its listeners, so a later
  // one would wait forever.
  const ended = whenEnded(action.payload);
  store.dispatch(action);
  await answer('a', { statusCode: 'ERR' });
  expect(store.getState().letters).toBe(before);
  await expect(ended).resolves.toBe('unanswered');
});

it('takes only the latest answer, in whatever order they come', async () => {
  const store = letters();
  store.dispatch(get('letters/get', 'a'));
  store.dispatch(get('letters/get', 'b'));
  await answer('b', success(['new']));
  await answer('a', success(['old']));
  expect(store.getState().letters.letters.reply).toEqual(['new']);
});

// The last type is the section's own reset action, dispatched past the workflow; `record` adds it
// to what outdates a ticket.
it.each([LOGOUT, PARTIAL_LOGOUT, 'letters/reset', 'Letters/resetLetters'])(
  'drops an answer after %s',
  async (type) => {
    const store = letters();
    const action = get('letters/get', 'a');
    const ended = whenEnded(action.payload);
    store.dispatch(action);
    // The empty payload matters for the section's own action, which stores its payload as the new
    // content.
    store.dispatch({ type, payload: {} });
    await answer('a', success(['late']));
    expect(store.getState().letters).toEqual({ isLoading: false, letters: {}, isError: false });
    await expect(ended).resolves.toBe('dropped');
  },
);

it('empties the section, and still stores an answer that the reset spares', async () => {
  const store = letters();
  store.dispatch(get('letters/get', 'a'));
  await answer('a', success(['first']));
  store.dispatch(get('letters/get', 'b'));
  store.dispatch(sparing({ type: 'letters/reset' }));
  expect(store.getState().letters.letters).toEqual({});
  await answer('b', success(['second']));
  expect(store.getState().letters.letters.reply).toEqual(['second']);
});

it('empties the section on a type that is request and reset at once, and still stores its answer', async () => {
  const store = letters();
  store.dispatch(get('cases/getAndReset', 'a'));
  await answer('a', success('first'));
  store.dispatch(get('cases/getAndReset', 'b'));
  expect(store.getState().cases.data).toEqual({});
  await answer('b', success('second'));
  expect(store.getState().cases.data.reply).toBe('second');

  // The second action carries no request object. It still cancels the running worker, empties the
  // section and then sends nothing, so the answer to c finds nobody.
  store.dispatch(get('cases/getAndReset', 'c'));
  store.dispatch({ type: 'cases/getAndReset' });
  await answer('c', success('given up'));
  expect(store.getState().cases.data).toEqual({});
});

// The ticket of the first request remembers patient 1 and finds patient 2 when its answer arrives.
// The differing URLs would outdate it as well.
it("never stores one patient's record while another is open", async () => {
  const store = letters();
  openPatient('1');
  store.dispatch(get('notes/get', 'of 1'));
  openPatient('2');
  store.dispatch(get('notes/get', 'of 2'));
  await answer('of 2', success('second patient'));
  await answer('of 1', success('first patient'));
  expect(store.getState().notes.notes).toBe('second patient');
});

it('drops the answer to an earlier question about the same list, but not to the same question', async () => {
  const store = letters();
  store.dispatch(get('notes/get', 'all'));
  store.dispatch(get('notes/get', 'new'));
  await answer('new', success('new'));
  await answer('all', success('all'));
  expect(store.getState().notes.notes).toBe('new');

  // Both requests have the same URL and `newestOnly` is not set, so the older one may store its
  // answer although its turn has passed.
  store.dispatch(get('notes/get', 'new'));
  store.dispatch(get('notes/get', 'new'));
  await answer('new', success('first of two'));
  expect(store.getState().notes.notes).toBe('first of two');
  await answer('new', success('second of two'));
  expect(store.getState().notes.notes).toBe('second of two');
});

it('survives an error that escapes a worker, there and in its neighbours', async () => {
  const broken = workflow('brokenSaga', {
    on: 'letters/get',
    takes: 'every',
    worker: 'broken',
    *run() {
      throw new Error('escaped');
    },
  });
  const store = letters(broken);
  store.dispatch(get('letters/get', 'a'));
  store.dispatch(get('letters/get', 'b'));
  // Both letters requests went out although the broken worker threw on each of the two actions.
  expect(waitingUrls()).toEqual(['a', 'b']);
  await answer('b', success(['still here']));
  expect(store.getState().letters.letters.reply).toEqual(['still here']);
});

test('a reply of null is no content: nothing is stored, and a section with a mark of its own settles', async () => {
  const store = storeOf({ vaccine: vaccinesSlice, departments: DepartmentsSlice }, [
    vaccinesSaga,
    departmentsSaga,
  ]);
  for (const type of [GET_VACCINES, GET_DEPARTMENTS]) {
    const payload = requestTo(type);
    // Two listeners on one request object check that the second is added to the first and does not
    // replace it.
    const ended = Promise.all([whenEnded(payload), whenEnded(payload)]);
    store.dispatch({ type, payload });
    await answer(type, null);
    await expect(ended).resolves.toEqual(['unanswered', 'unanswered']);
  }
  // Without `settles` a refused reply would yield no action at all, and this failure would not be
  // in the state.
  const failure = expect.objectContaining({ statusCode: 0 });
  expect(store.getState().vaccine).toMatchObject({ loading: false, vaccines: failure });
  expect(store.getState().departments.data).toEqual(failure);
});
