import { APIManager } from '../../api/transport';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { LOGOUT, PARTIAL_LOGOUT } from '../../store/core/action_types';
import { storeOf } from '../../store/testing/store';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../../store/testing/transport';
import { reducer, rootSaga } from '..';
import * as types from '../action_types';

jest.mock('../../api/transport', () => ({
  apiManager: jest.fn(),
  APIManager: { getBase64String: jest.fn() },
}));

const newStore = () => storeOf(reducer, rootSaga);
const initial = newStore().getState();
const get = (type: string, url: string, more = {}) => ({ type, payload: { ...requestTo(url), ...more } });
const openPatient = (id: string) => setValuesInCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY, id);

type Key = keyof typeof reducer;
interface Member {
  type: string;
  key: Key;
  field: string;
  /** The mark that the request raises. */
  flag?: string;
  /** What empties the list besides the full logout. */
  reset?: string;
  /** The full logout leaves it. */
  stays?: boolean;
}

const members: Member[] = [
  { type: types.GET_ALLERGIES, key: 'allergy', field: 'allergies', flag: 'loading' },
  {
    type: types.GET_PROBLEMS,
    key: 'problems',
    field: 'problems',
    flag: 'loading',
    reset: types.RESET_PROBLEMS,
  },
  {
    type: types.GET_PREGNANCY_PROBLEMS,
    key: 'problems',
    field: 'pregnancyProblems',
    flag: 'pregnancyloading',
    reset: types.RESET_PREGNANCY_PROBLEMS,
  },
  ...(
    [
      [types.GET_MEDICATIONS, 'medications', types.RESET_MEDICATIONS],
      [types.GET_HISTORICAL_MEDICATIONS, 'historicalMedications', types.RESET_HISTORICAL_MEDICATIONS],
      [types.GET_DENIED_MEDICATIONS, 'deniedMedications', types.RESET_DENIED_MEDICATIONS],
      [types.GET_DRUG_WARNINGS, 'drugWarnings', types.RESET_DRUG_WARNINGS],
      [types.GET_DRUG_LOAD_WARNINGS, 'drugLoadWarnings', types.RESET_DRUG_LOAD_WARNINGS],
      [types.GET_DOSAGE_RANGE_WARNINGS, 'dosageRangeWarnings', types.RESET_DOSAGE_RANGE_WARNINGS],
    ] as const
  ).map(([type, field, reset]) => ({ type, key: 'medications' as const, field, flag: 'loading', reset })),
  {
    type: types.GET_MEDICATION_HISTORY_EVENTS,
    key: 'medications',
    field: 'medicationHistoryEvents',
    flag: 'medicationHistoryEventLoading',
  },
  { type: types.GET_VACCINES, key: 'vaccines', field: 'vaccines', flag: 'loading' },
  { type: types.GET_VISITS, key: 'visits', field: 'visits', flag: 'loading' },
  {
    type: types.GET_VITALS,
    key: 'vitals',
    field: 'vitals',
    flag: 'loading',
    reset: types.RESET_VITALS,
    stays: true,
  },
  {
    type: types.GET_PATIENT_VITALS,
    key: 'vitals',
    field: 'patientVitals',
    flag: 'vitalLoading',
    stays: true,
  },
  {
    type: types.GET_VITALS_PREPROCEDURE,
    key: 'vitals',
    field: 'preprocedure',
    flag: 'preprocedureLoading',
    stays: true,
  },
  {
    type: types.GET_VITALS_POST_PROCEDURE,
    key: 'vitals',
    field: 'postprocedure',
    flag: 'postprocedureLoading',
    stays: true,
  },
  {
    type: types.GET_CARE_TEAM_MEMBERS,
    key: 'careTeam',
    field: 'careTeamMembers',
    flag: 'loading',
    reset: types.RESET_CARE_TEAM_MEMBERS,
  },
  { type: types.GET_PATIENT_CARETEAM, key: 'careTeam', field: 'careTeamMembers' },
  {
    type: types.GET_PATIENT_LABS,
    key: 'lab',
    field: 'lab',
    flag: 'loading',
    reset: types.RESET_PATIENT_LABS,
  },
  {
    type: types.GET_PHARAMCY,
    key: 'pharmacy',
    field: 'pharmacy',
    flag: 'loading',
    reset: types.RESET_PHARMACY,
  },
  {
    type: types.GET_PATIENT_IMAGING,
    key: 'patientImaging',
    field: 'patientImaging',
    reset: types.RESET_PATIENT_IMAGING,
  },
  {
    type: types.GET_DOCUMENTS,
    key: 'documents',
    field: 'documents',
    flag: 'loading',
    reset: types.RESET_DOCUMENTS,
  },
  {
    type: types.GET_DOCUMENT_DETAILS,
    key: 'documents',
    field: 'documentDetails',
    flag: 'documentDetailsLoading',
    reset: types.RESET_DOCUMENT_DETAILS,
  },
  {
    type: types.GET_DOCUMENTS_SEARCH_RESULTS,
    key: 'documents',
    field: 'documentsSearchResults',
    reset: types.RESET_DOCUMENTS,
  },
  {
    type: types.GET_DOCUMENT_LETTER_ATTACHMENT_DETAILS,
    key: 'documents',
    field: 'documentLetterAttachments',
    flag: 'documentLetterAttachmentsLoading',
    reset: types.RESET_DOCUMENT_LETTER_ATTACHMENT_DETAILS,
  },
];

beforeEach(() => {
  holdRequests();
  openPatient('1');
});

describe.each(members)('$type', ({ type, key, field, flag, reset, stays }) => {
  const sectionOf = (store: ReturnType<typeof newStore>) => store.getState()[key] as Record<string, unknown>;

  it('keeps the last answer, good or bad, until it is emptied', async () => {
    const store = newStore();
    store.dispatch(get(type, 'a'));
    expect(sectionOf(store)).toEqual({ ...initial[key], ...(flag && { [flag]: true }) });

    const body = success(['a']);
    await answer('a', body);
    const done = sectionOf(store);
    expect(done[field]).toBe(body);
    expect(flag && done[flag]).toBeFalsy();

    store.dispatch(get(type, 'a'));
    await refuse('a', new Error('timeout of 120000ms exceeded'));
    expect(sectionOf(store)[field]).toMatchObject({ statusCode: 0, message: 'Network Error' });

    const before = store.getState();
    store.dispatch({ type: PARTIAL_LOGOUT });
    expect(store.getState()).toBe(before);
    store.dispatch({ type: LOGOUT, payload: [] });
    expect(sectionOf(store)).toEqual(stays ? before[key] : initial[key]);

    if (!reset) return;
    store.dispatch(get(type, 'a'));
    await answer('a', body);
    store.dispatch({ type: reset });
    expect(sectionOf(store)).toEqual(initial[key]);
  });

  const ends = [LOGOUT, PARTIAL_LOGOUT, ...(reset ? [reset] : []), 'another patient'];
  it.each(ends)('never shows an answer that comes after %s', async (end) => {
    const store = newStore();
    store.dispatch(get(type, 'late'));
    if (end === 'another patient') openPatient('2');
    else store.dispatch({ type: end });
    const before = store.getState();
    await answer('late', success(['late']));
    expect(store.getState()).toBe(before);
  });
});

it('shows the banner of the open patient, whichever answer is slower', async () => {
  const store = newStore();
  store.dispatch(get(types.GET_PHARAMCY, 'of 1'));
  openPatient('2');
  store.dispatch({ type: types.RESET_PHARMACY });
  store.dispatch(get(types.GET_PHARAMCY, 'of 2'));
  await answer('of 2', success(['second']));
  await answer('of 1', success(['first']));
  expect(store.getState().pharmacy.pharmacy.reply).toEqual(['second']);
});

it('shows the answer for the chosen filter, not for the one before', async () => {
  const store = newStore();
  store.dispatch(get(types.GET_VISITS, 'all'));
  store.dispatch(get(types.GET_VISITS, 'orders'));
  await answer('orders', success(['orders']));
  await answer('all', success(['all']));
  expect(store.getState().visits.visits.reply).toEqual(['orders']);
});

it('joins warnings that arrive in any order', async () => {
  const store = newStore();
  const requests = [
    types.GET_MEDICATIONS,
    types.GET_DRUG_WARNINGS,
    types.GET_DRUG_LOAD_WARNINGS,
    types.GET_DOSAGE_RANGE_WARNINGS,
  ];
  requests.forEach((type) => store.dispatch(get(type, type)));
  for (const type of [...requests].reverse()) await answer(type, success([type]));
  expect(store.getState().medications).toMatchObject({
    medications: { reply: [types.GET_MEDICATIONS] },
    drugWarnings: { reply: [types.GET_DRUG_WARNINGS] },
    drugLoadWarnings: { reply: [types.GET_DRUG_LOAD_WARNINGS] },
    dosageRangeWarnings: { reply: [types.GET_DOSAGE_RANGE_WARNINGS] },
  });
});

it('files a visits request by its type', async () => {
  const store = newStore();
  store.dispatch(get(types.GET_VISITS, 'a', { type: 'VISIT' }));
  await answer('a', 'body');
  expect(store.getState().visits.visits).toEqual({
    VISIT: { data: 'body', loading: false, isApiComplete: true },
  });
});

describe('the entries below a document class', () => {
  const ofClass = (docType: string) => get(types.GET_SUBCLASS_DOCUMENTS, docType, { docType });

  it('stand side by side, a failure among them', async () => {
    const store = newStore();
    store.dispatch(ofClass('LAB'));
    await answer('LAB', 'labs');
    store.dispatch(ofClass('LETTER'));
    await refuse('LETTER', { statusCode: 500 });
    expect(store.getState().documents).toMatchObject({
      documentSubClass: { LAB: 'labs', LETTER: { statusCode: 500 } },
      documentSubClassLoading: { LAB: false, LETTER: false },
    });
    store.dispatch({ type: types.RESET_DOCUMENTS });
    expect(store.getState().documents).toEqual(initial.documents);
  });

  it('load for the class pressed last, and not into a list that was closed', async () => {
    const store = newStore();
    store.dispatch(ofClass('LAB'));
    store.dispatch(ofClass('LETTER'));
    await answer('LAB', 'labs');
    await answer('LETTER', 'letters');
    expect(store.getState().documents).toMatchObject({
      documentSubClass: { LETTER: 'letters' },
      documentSubClassLoading: { LAB: true, LETTER: false },
    });

    store.dispatch(get(types.GET_SUBCLASS_L3_DOCUMENTS, 'below', { docType: 'BLOOD' }));
    store.dispatch({ type: types.RESET_DOCUMENTS });
    await answer('below', 'late');
    expect(store.getState().documents).toEqual(initial.documents);
  });
});

describe('the patient of the chart', () => {
  it('keeps a late reply within a session, but not beyond', async () => {
    const store = newStore();
    const ask = () => store.dispatch(get(types.GET_PATIENT_DETAILS, 'a'));
    ask();
    store.dispatch({ type: 'patientDetails/resetPatientDetails', payload: {} });
    await answer('a', success(['late']));
    expect(store.getState().patient.details.reply).toEqual(['late']);

    ask();
    store.dispatch({ type: LOGOUT });
    await answer('a', success(['of the last session']));
    expect(store.getState().patient).toEqual(initial.patient);
  });

  it('has a photo, read as data and kept through a reset, or its failure', async () => {
    const read = APIManager.getBase64String as jest.Mock;
    const store = newStore();
    const photoAfter = async (settling: Promise<unknown>) => {
      read.mockReturnValueOnce(settling);
      store.dispatch(get(types.GET_PATIENT_PHOTO, 'photo', { key: '7' }));
      await new Promise((resolve) => setImmediate(resolve));
      return store.getState().patient;
    };
    const photo = { data: 'data:image/png;base64,AA', key: '7' };
    expect(await photoAfter(Promise.resolve({ image: photo.data }))).toMatchObject({ photo, loading: false });
    store.dispatch({ type: 'patientDetails/resetPatientDetails' });
    expect(store.getState().patient.photo).toEqual(photo);

    const refused = { status: 404, headers: { 'x-request-id': 'r1' }, data: 'none' };
    expect((await photoAfter(Promise.reject(refused))).photo).toMatchObject({
      statusCode: 404,
      data: 'none',
      requestId: 'r1',
    });
    expect((await photoAfter(Promise.reject(new Error('aborted')))).photo).toMatchObject({ statusCode: 0 });
  });
});

it('asks nothing for types that nobody answers', () => {
  const store = newStore();
  const before = store.getState();
  for (const type of [
    types.GET_PATIENT_LAB,
    types.GET_PATIENT_PHARMACY_DETAILS,
    types.GET_PATIENT_IMAGING_DETAILS,
  ]) {
    store.dispatch(get(type, 'a'));
  }
  expect(store.getState()).toBe(before);
  expect(waitingUrls()).toEqual([]);
});
