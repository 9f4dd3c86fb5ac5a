import { APIManager } from '../../api/transport';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { LOGOUT, PARTIAL_LOGOUT } from '../../store/core/action_types';
import { storeOf } from '../../store/testing/store';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../../store/testing/transport';
import { reducer, rootSaga } from '..';
import * as types from '../action_types';

jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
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
  /** It is not the patient's, but the practice's. */
  ofPractice?: boolean;
  /** What is left after a request without a connection; the whole failure unless given. */
  afterFailure?: unknown;
}

/** Most records are only ever replaced, never emptied. */
const kept = (type: string, key: Key, field: string = key, flag = 'loading', more = {}): Member => ({
  type,
  key,
  field,
  flag,
  stays: true,
  ...more,
});
const answered = success(['a']);
const keepsBody = { afterFailure: {} };
const keepsAnswer = { afterFailure: answered };
const ofPractice = { ...keepsAnswer, ofPractice: true };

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
  kept(types.GET_FAMILY_HISTORY, 'familyHistory'),
  kept(types.GET_SOCIAL_HISTORY, 'socialHistory'),
  kept(
    types.GET_GENDER_IDENTITY_SOCIAL_HISTORY,
    'socialHistory',
    'genderIdentityHistory',
    'genderIdentityLodaing',
  ),
  kept(types.GET_SURGICAL_HISTORY, 'surgicalHistory'),
  kept(types.GET_PAST_MEDICAL_HISTORY, 'pastMedicalHistory'),
  kept(types.GET_IMPLANT_HISTORY, 'implantHistory'),
  kept(types.GET_GYN_HISTORY, 'gynHistory'),
  kept(types.GET_OB_HISTORY, 'obHistory'),
  kept(types.GET_PAST_PREGNANCY, 'pastPregnancy', 'pastPregnancyData'),
  kept(types.GET_PROCEDURE_TIMES, 'procedureTimes'),
  kept(types.GET_PROCEDURE_CHECKLIST, 'procedureChecklist'),
  kept(types.GET_SEDATION_ASSESSMENT, 'sedationAssessment'),
  kept(types.GET_PROCEDURE_DOCUMENTATION, 'procedureDocumentation'),
  kept(types.GET_PROCEDURE_DOCUMENT, 'procedureDocument'),
  kept(types.GET_PROCEDURE_OUTCOMES, 'procedureOutcomes'),
  kept(types.GET_MEDICATIONS_PREPROCEDURE, 'procedureMedication', 'preprocedure', 'preprocedureLoading'),
  kept(
    types.GET_ASSESSMENT_AND_PLAN,
    'encounterSummary',
    'assessmentAndPlan',
    'loadingAssessmentAndPlan',
    keepsBody,
  ),
  kept(types.GET_ORDERS_AND_DIAGNOSIS, 'encounterSummary', 'ordersAndDiagnosis', 'loadingOrdersAndDiagnosis'),
  kept('encounterSummary/getOrderMetaData', 'encounterSummary', 'orderMetaData', 'loadingOrderMetaData'),
  kept(types.GET_PATIENT_GOALS, 'encounterSummary', 'patientGoals', 'loadingPatientGoals', keepsBody),
  kept(types.GET_FOLLOW_UP, 'encounterSummary', 'followUp', 'loadingFollowUp'),
  kept(types.GET_ENCOUNTERS, 'encounterSummary', 'encounters', 'loadingEncounters'),
  kept(types.GET_TOPIC_OF_DISCUSSIONS, 'encounterSummary', 'topicOfDiscussions', 'loadingTopicOfDiscussions'),
  kept(types.GET_PATIENT_INFO, 'encounterSummary', 'patientInfo', 'patientInfoLoading'),
  kept(types.GET_ENCOUNTER_HTML_SUMMARY, 'encounterHtmlSummary', 'encounterHtmlSummaryData'),
  kept('auditHistory/getAuditHistoryList', 'auditHistory', 'auditHistoryData'),
  kept(types.GET_PATIENT_CHIEFCOMPLAINT, 'chiefComplaint'),
  kept(types.GET_HPI, 'hpi'),
  kept(types.GET_PE, 'pe'),
  kept(types.GET_ROS, 'ros'),
  kept(types.GET_SCREENING, 'screenings'),
  kept(types.GET_SCREENING_BACKGROUND, 'screenings', 'background'),
  kept(types.GET_SCREENING_DOCUMENT, 'screeningsDocument'),
  kept(types.GET_PLAN_OF_CARE, 'planOfCare'),
  kept(types.GET_MEASUREMENTS, 'measurements', 'measurements', 'loading', keepsBody),
  kept(types.GET_PATIENT_MEASUREMENTS, 'measurements', 'patientMeasurements', 'measurementLoading'),
  kept(types.GET_LAB_ORDERS, 'labOrders', 'orderResults', 'orderResultsLoader'),
  kept(types.GET_IMAGING_ORDERS, 'imaging', 'imagingOrderData', 'imagingOrderDataLoading'),
  kept(types.GET_POCT_RESULTS, 'poct', 'poctResults', 'poctResultsLoading', keepsBody),
  kept(
    types.GET_POCT_INTERPRETATIONS,
    'poct',
    'poctInterpretations',
    'poctInterpretationsLoading',
    keepsBody,
  ),
  kept(types.GET_CAPTURE_IMAGES, 'captureImages'),
  kept(types.GET_INSURANCE_DATA, 'insurances', 'insuranceData'),
  kept(
    types.GET_PATIENT_INSURANCE_DETAILS,
    'PatientInsurance',
    'PatientInsuranceData',
    'loading',
    keepsAnswer,
  ),
  kept(types.GET_PRACTITIONER_DATA, 'practitioner', 'practitionerData', 'loading', ofPractice),
  kept(types.GET_LOCATIONS_DATA, 'locations', 'locationsData', 'loading', ofPractice),
];

beforeEach(() => {
  holdRequests();
  openPatient('1');
});

describe.each(members)('$type', ({ type, key, field, flag, reset, stays, ...member }) => {
  const sectionOf = (store: ReturnType<typeof newStore>) => store.getState()[key] as Record<string, unknown>;

  it('keeps the last answer, good or bad, until it is emptied', async () => {
    const store = newStore();
    store.dispatch(get(type, 'a'));
    expect(sectionOf(store)).toEqual({ ...initial[key], ...(flag && { [flag]: true }) });

    await answer('a', answered);
    const done = sectionOf(store);
    expect(done[field]).toBe(answered);
    expect(flag && done[flag]).toBeFalsy();

    store.dispatch(get(type, 'a'));
    await refuse('a', new Error('timeout of 120000ms exceeded'));
    const noConnection = expect.objectContaining({ statusCode: 0, message: 'Network Error' });
    expect(sectionOf(store)[field]).toEqual(member.afterFailure ?? noConnection);
    expect(flag && sectionOf(store)[flag]).toBeFalsy();

    const before = store.getState();
    store.dispatch({ type: PARTIAL_LOGOUT });
    expect(store.getState()).toBe(before);
    store.dispatch({ type: LOGOUT, payload: [] });
    expect(sectionOf(store)).toEqual(stays ? before[key] : initial[key]);

    if (!reset) return;
    store.dispatch(get(type, 'a'));
    await answer('a', answered);
    store.dispatch({ type: reset });
    expect(sectionOf(store)).toEqual(initial[key]);
  });

  const ends = [LOGOUT, PARTIAL_LOGOUT, ...(reset ? [reset] : [])];
  if (!member.ofPractice) ends.push('another patient');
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

describe('an entry of a list', () => {
  const [yes, no] = [true, false];
  const complete = { standard: [no, yes, yes], never: [no, no, no] };

  it.each([
    [types.GET_SURGICAL_HISTORY, 'surgicalHistory', 'surgicalHistory', complete.standard],
    [types.GET_FAMILY_HISTORY, 'familyHistory', 'familyHistory', [no, yes, no]],
    [types.GET_GYN_HISTORY, 'gynHistory', 'gynHistory', complete.never],
    [types.GET_HPI, 'hpi', 'hpi', complete.never],
    [types.GET_ASSESSMENT_AND_PLAN, 'encounterSummary', 'assessmentAndPlan', complete.standard],
    ['encounterSummary/getOrderMetaData', 'encounterSummary', 'orderMetaData', complete.never],
    [types.GET_PATIENT_INFO, 'encounterSummary', 'patientInfo', [yes, yes, yes]],
    [types.GET_PROCEDURE_OUTCOMES, 'procedureOutcomes', 'procedureOutcomes', complete.never],
    [types.GET_LAB_ORDERS, 'labOrders', 'orderResults', complete.never],
    [types.GET_IMAGING_ORDERS, 'imaging', 'imagingOrderData', [yes, yes, no]],
  ] as const)('is marked for %s as its readers know it', async (type, key, field, [asked, done, failed]) => {
    const store = newStore();
    const entry = () => (store.getState()[key] as Record<string, unknown>)[field];
    const failure = { statusCode: 500, data: 'body' };
    store.dispatch(get(type, 'a', { key: 'k' }));
    expect(entry()).toEqual({ k: { data: {}, loading: true, isApiComplete: asked } });
    await answer('a', 'body');
    expect(entry()).toEqual({ k: { data: 'body', loading: false, isApiComplete: done } });
    store.dispatch(get(type, 'a', { key: 'k' }));
    await refuse('a', failure);
    expect(entry()).toEqual({ k: { data: failure, loading: false, isApiComplete: failed } });
  });

  it.each([
    [types.GET_PE, 'pe'],
    [types.GET_PROCEDURE_CHECKLIST, 'procedureChecklist'],
    [types.GET_PLAN_OF_CARE, 'planOfCare'],
  ] as const)('starts for %s with what was sent', (type, key) => {
    const store = newStore();
    store.dispatch(get(type, 'a', { key: 'k', data: 'sent' }));
    expect(store.getState()[key]).toMatchObject({ [key]: { k: { data: 'sent', loading: true } } });
  });

  it.each([
    [types.GET_DATA, 'key', 'dataList', 'data', 'loading'],
    [types.GET_PLAN_OF_CARE_GOALS_HISTORY, 'type', 'planOfCare', 'goalHistopry', 'historyloading'],
  ] as const)('has its loading mark beside it for %s', async (type, id, key, field, marks) => {
    const store = newStore();
    store.dispatch(get(type, 'a', { [id]: 'A' }));
    store.dispatch(get(type, 'b', { [id]: 'B' }));
    store.dispatch(get(type, 'none'));
    await answer('a', 'body');
    await answer('none', 'of none');
    expect(store.getState()[key]).toMatchObject({
      [field]: { A: 'body', undefined: 'of none' },
      [marks]: { A: false, B: true, undefined: false },
    });
  });

  it('stands under the type of the screening document, and nothing goes on loading', async () => {
    const store = newStore();
    store.dispatch(get(types.GET_SCREENING_DOCUMENT, 'a', { type: 'PHQ' }));
    await answer('a', 'body');
    expect(store.getState().screeningsDocument).toEqual({
      screeningsDocument: { PHQ: { data: 'body', loading: false, isApiComplete: true } },
      loading: false,
    });
  });
});

describe('drawings and photos', () => {
  it('stand under their type, without which nothing is kept', async () => {
    const store = newStore();
    store.dispatch(get(types.GET_JOTTER_IMAGES, 'none'));
    await answer('none', 'body');
    expect(store.getState().jotterImages).toEqual(initial.jotterImages);
    store.dispatch(get(types.GET_JOTTER_IMAGES, 'a', { type: 'HPI' }));
    await refuse('a', { statusCode: 404 });
    expect(store.getState().jotterImages.jotterImages).toEqual({
      HPI: { data: { statusCode: 404 }, loading: false, isApiComplete: true },
    });
  });

  it.each([
    [types.GET_JOTTER_IMAGE, 'jotterImages'],
    [types.GET_CAPTURE_IMAGE, 'captureImages'],
  ] as const)('are read as data for %s', async (type, key) => {
    const store = newStore();
    (APIManager.getBase64String as jest.Mock).mockResolvedValueOnce({ image: 'data:image/png;base64,AA' });
    store.dispatch(get(type, 'a'));
    expect(store.getState()[key]).toEqual({ ...initial[key], isImageLoading: true });
    await new Promise((resolve) => setImmediate(resolve));
    expect(store.getState()[key]).toEqual({ ...initial[key], image: 'data:image/png;base64,AA' });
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
