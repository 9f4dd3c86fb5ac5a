/** @jest-environment node */
import type { AxiosStatic } from 'axios';
import * as chart from '../src/api/builders/chart';
import * as documents from '../src/api/builders/documents';
import * as inbox from '../src/api/builders/inbox';
import * as patient from '../src/api/builders/patient';
import * as schedule from '../src/api/builders/schedule';
import * as session from '../src/api/builders/session';
import * as support from '../src/api/builders/support';
import type { ApiObject } from '../src/api/request';
import type { FilterListItem } from '../src/api/types/schedule';
import * as chartTypes from '../src/chart_store/action_types';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore as setValue,
} from '../src/foundation/session_store';
import type { RootState } from '../src/store/app_store';
import * as types from '../src/store/core/action_types';
import { whenEnded } from '../src/store/core/request_end';
import type { AppAction } from '../src/store/core/section';
import { defaultStatusFilterItem as allStatuses } from '../src/store/session/user_config';
import appStore from '../src/store/whole_store';
import { caseFiles } from './data/chart/correspondence';
import { resultItems } from './data/chart/results';
import { patients } from './data/patients';
import { staff } from './data/staff';
import type { Fault } from './service/faults';
import { addFault, clearFaults, startSandboxProcess, stopSandboxProcess } from './testing/sandbox_process';

// Downloads go through the device's own client, which Node has not.
jest.mock('../src/platform/file_fetch', () => ({
  fetchFile: async (request: object) => {
    const { default: client } = jest.requireActual<{ default: AxiosStatic }>('axios');
    const { status, headers, data } = await client.request<Buffer>({
      ...request,
      responseType: 'arraybuffer',
      // Axios rejects on an error status by default. Here each status resolves, so the caller gets
      // to read `status` itself.
      validateStatus: () => true,
    });
    return {
      status,
      headers,
      // The bytes arrive as one buffer, and the caller picks the encoding afterwards: base64 for a
      // picture, plain text for the rest.
      base64: async () => data.toString('base64'),
      text: async () => data.toString(),
    };
  },
}));

/**
 * The shapes below need all three conditions: a record that is open, a photo for 'an image', and
 * at least one lab result to take `resultId` from. If no patient met them, the next line would
 * already fail on undefined.
 */
const someone = patients.find(
  (one) => one.access === 'open' && one.hasPhoto && resultItems(one, 'LABRESULT').length,
)!;
const result = resultItems(someone, 'LABRESULT')[0]!;
/**
 * Serves both as an argument of requests and as the key under which sections file their answers,
 * so it has to be a string.
 */
const resultId = String(result.resultId);
const users = { userNames: 'drivera', locationId: '101' };

/** One section of each shape: how it is asked, and where the answer comes to stand. */
interface Shape {
  /**
   * Called anew for each test, so that no two tests share a request object.
   */
  request: () => ApiObject;
  /**
   * Wraps the request in the action that its section listens to. It has to pass on the very object
   * it was given, as `ask` waits for the end of that object.
   */
  action: (request: ApiObject) => AppAction;
  /**
   * Picks the place in the state that holds the reply, or the error after a failure.
   */
  outcome: (state: RootState) => unknown;
  /**
   * Left out where no loading mark is checked; the tests then read it as false.
   */
  isLoading?: (state: RootState) => unknown;
  /** What an answer looks like where the section does not keep the whole reply. */
  answer?: unknown;
}

/**
 * The commonest form of action: the request itself is the payload.
 */
const asPayload = (type: string) => (payload: ApiObject) => ({ type, payload });
/**
 * Paged sections take the request together with the items already shown. The empty `previous`
 * makes this a first page.
 */
const asPage = (type: string, list: string) => (payload: ApiObject) => ({
  type,
  combinedPayload: { payload, [list]: { previous: [] } },
});
/**
 * Sections that keep several answers side by side need to know which one this is, so the id
 * travels next to the request.
 */
const byId = (type: string) => (data: ApiObject) => ({ type, payload: { data, id: resultId } });

/**
 * The key of each entry becomes the title of its group of tests. The entries differ in the
 * action's form, in the place of the answer and in whether there is a loading mark, while the same
 * tests run over all of them.
 */
const shapes: Record<string, Shape> = {
  'a plain record': {
    request: session.getDepartmentsPayload,
    action: asPayload(types.GET_DEPARTMENTS),
    outcome: ({ departments }) => departments.data,
    isLoading: ({ departments }) => departments.isLoading,
  },
  'a record of the open patient': {
    request: patient.patientPayload,
    action: asPayload(types.GET_PATIENT),
    outcome: ({ patientDetails }) => patientDetails.data,
  },
  'a request under a name of its own': {
    request: () => schedule.appointmentsRequestPayload(true),
    action: (appointmentsPayload) => ({ type: types.GET_APPOINTMENTS_LIST, appointmentsPayload }),
    outcome: ({ appointments }) => appointments.appointmentDetails,
    isLoading: ({ appointments }) => appointments.isLoading,
  },
  'a list without its envelope': {
    // Searching by the patient's own last name guarantees a known hit, which `answer` then looks
    // for among whatever else is found.
    request: () => schedule.patientSearchPayload(someone.lastName, 'searchTerm'),
    action: asPayload(types.GET_PATIENT_RESULTS),
    outcome: ({ patientSearchResults }) => patientSearchResults.data,
    answer: expect.arrayContaining([expect.objectContaining({ patientId: someone.patientId })]),
  },
  'a list made of the reply': {
    request: () => session.getPracticesPayload('drivera'),
    action: (practicesPayload) => ({ type: types.GET_PRACTICES, practicesPayload }),
    outcome: ({ enterpriseData }) => enterpriseData.data,
    isLoading: ({ enterpriseData }) => enterpriseData.isLoading,
    answer: expect.arrayContaining([expect.objectContaining({ organizationCode: 'riverbend' })]),
  },
  'the settings': {
    request: session.getUserConfigPayload,
    action: asPayload(types.GET_USER_CONFIG),
    outcome: ({ userConfig }) => userConfig.data,
    isLoading: ({ userConfig }) => userConfig.isLoading,
  },
  'a paged list': {
    request: () => inbox.getPatientLabsAnsImagingPayload(1, users),
    action: asPage(types.GET_LABS_AND_IMAGING, 'labsAndImaging'),
    outcome: ({ labsAndImaging }) => labsAndImaging.labsAndImaging,
  },
  'a paged list with a loading mark': {
    request: () => inbox.getInboxListPayload(1, users, 'FOLLOWUP'),
    action: asPage(types.GET_NEED_FOLLOW_UP, 'needFollowUp'),
    outcome: ({ needFollowUp }) => needFollowUp.needFollowUp,
    isLoading: ({ needFollowUp }) => needFollowUp.isLoading,
  },
  'a request that also empties its section': {
    request: documents.getPatientCaseDetailsPayload,
    action: asPayload(types.GET_PATIENT_CASE_DETAILS),
    outcome: ({ PatientCaseDetails }) => PatientCaseDetails.patientCaseDetails,
  },
  'histories by document': {
    request: () => documents.getPatientDocumentActionHistoryPayload(resultId),
    action: byId(types.GET_DOCUMENT_ACTION_HISTORY),
    // Histories are filed by document, so the answer stands under the id that `byId` sent along.
    outcome: ({ DocumentActionHistory }) => DocumentActionHistory.documentActionHistoryDetails[resultId],
  },
  'details by result': {
    request: () => chart.getLabsAndImagingInterpretationsPayload(resultId, '101'),
    action: byId(types.GET_INTERPRETATIONS),
    // There is no entry for this id until the section makes one, hence the optional access.
    outcome: ({ interpretations }) => interpretations.resultInterpretationData[resultId]?.interpretations,
    isLoading: ({ interpretations }) => interpretations.resultInterpretationData[resultId]?.isLoading,
  },
  'a list beside such details': {
    request: chart.getChartLabResultsPayload,
    action: asPayload(types.GET_CHART_LAB_RESULTS),
    outcome: ({ chartLabResults }) => chartLabResults.labsResultData,
    isLoading: ({ chartLabResults }) => chartLabResults.labsResultDataLoading,
  },
  'a post to a list': {
    request: () =>
      support.getPostSalesforceCasesPayload({
        subject: 'Question',
        caseDescription: 'How?',
        priority: 'Normal',
        origin: 'Test',
      }),
    action: asPayload(types.SET_SALESFORCE_CASE),
    outcome: ({ salesforceCase }) => salesforceCase.data.postSalesforceCase,
    isLoading: ({ salesforceCase }) => salesforceCase.isLoading,
  },
  'a record of the chart': {
    request: chart.getPatientAllergiesPayload,
    action: asPayload(chartTypes.GET_ALLERGIES),
    outcome: ({ allergy }) => allergy.allergies,
    isLoading: ({ allergy }) => allergy.loading,
  },
  'one of several lists of the chart': {
    request: chart.getPatientDrugWarningsPayload,
    action: asPayload(chartTypes.GET_DRUG_WARNINGS),
    outcome: ({ medications }) => medications.drugWarnings,
    isLoading: ({ medications }) => medications.loading,
  },
  'entries of a chart list': {
    request: documents.getPatientDocumentSubClassPayload,
    // `Object.assign` adds `docType` to the request in place and returns the same object. A copy
    // made by spreading would not be the object that `ask` is waiting for.
    action: (request) => ({
      type: chartTypes.GET_SUBCLASS_DOCUMENTS,
      payload: Object.assign(request, { docType: 'LABRESULT' }),
    }),
    outcome: ({ documents: { documentSubClass } }) => documentSubClass.LABRESULT,
    isLoading: ({ documents: { documentSubClassLoading } }) => documentSubClassLoading.LABRESULT,
  },
  'an image': {
    // The second argument is the photo's name, made from the patient's id.
    request: () => patient.photoPayload(someone.patientId, `photo-${someone.patientId}`),
    action: asPayload(chartTypes.GET_CAPTURE_IMAGE),
    outcome: ({ captureImages }) => captureImages.image,
    answer: expect.stringMatching(/^data:image\/png;base64,iVBOR/),
  },
};

const logout = () => appStore.dispatch({ type: types.LOGOUT, payload: { payload: [] } });

/**
 * Sends one request through the store and resolves with how it ended; the tests meet 'stored',
 * 'failed' and 'dropped'. `whenEnded` is asked before the dispatch, so that even an end that comes
 * at once is not missed.
 */
const ask = ({ request, action }: Shape) => {
  const asked = request();
  const ended = whenEnded(asked);
  appStore.dispatch(action(asked));
  return ended;
};

// The sandbox comes first, since starting it also signs in. The values set after that name the
// open patient, the document class and the document that request builders without arguments have
// to find for themselves. Starting a process takes time, so the limit is raised to 60 seconds.
beforeAll(async () => {
  await startSandboxProcess();
  setValue(KEYS.PATIENT_ID_KEY, someone.patientId);
  setValue(KEYS.SELECTED_DOCUMENT_CLASS_DETAILS, [{ key: 'documentclass', value: 'LABRESULT' }]);
  setValue(KEYS.PATIENT_COMMON_DETAILS, {
    documentTypeId: caseFiles(someone)[0]!.id,
    personId: someone.patientId,
  });
}, 60_000);
afterAll(stopSandboxProcess);

// The store is one object shared by all tests in here, so each begins by emptying it.
beforeEach(logout);
// Faults live in the sandbox process and outlast a logout; one left over could spoil the next
// test's requests.
afterEach(clearFaults);

describe.each(Object.entries(shapes))('%s', (_name, shape) => {
  // Reads the state at each call, so the same function serves before and after a change.
  const outcome = () => shape.outcome(appStore.getState());
  // A shape without `isLoading` gives undefined, which becomes false, so the checks below hold for
  // it without saying anything.
  const isLoading = () => Boolean(shape.isLoading?.(appStore.getState()));

  test('holds the answer', async () => {
    expect(await ask(shape)).toBe('stored');
    // Sections that keep the whole envelope need only have some `reply` in it; the others bring
    // their own `answer`.
    expect(outcome()).toEqual(shape.answer ?? expect.objectContaining({ reply: expect.anything() }));
    expect(isLoading()).toBe(false);
  });

  // Each row gives the fault to set and the `statusCode` the section should hold. A dropped
  // connection has no HTTP status, and 0 stands in its place.
  const failures: [name: string, fault: Fault, statusCode: number][] = [
    ['an error of the service', { status: 500 }, 500],
    ['a broken connection', { dropped: true }, 0],
  ];
  test.each(failures)('holds %s', async (_fault, fault, statusCode) => {
    // The fault has to be in place before the request leaves, so this is awaited.
    await addFault(fault);
    expect(await ask(shape)).toBe('failed');
    expect(outcome()).toMatchObject({ statusCode });
    expect(isLoading()).toBe(false);
  });

  test('ends when the reply has no content', async () => {
    // A success by its status and code, but without `reply`. Sections may treat it as stored or as
    // failed; what counts is that the request ends and the loading mark goes out.
    await addFault({ status: 200, body: { statusCode: 'SCS', statusMessage: 'Success' } });
    expect(await ask(shape)).not.toBe('dropped');
    expect(isLoading()).toBe(false);
  });

  test('holds nothing that comes after a logout', async () => {
    // The delay keeps the answer away long enough for the logout to overtake it.
    await addFault({ delay: 60 });
    // Not awaited here: the logout must come while the request is still under way.
    const ended = ask(shape);
    logout();
    const emptied = outcome();
    expect(await ended).toBe('dropped');
    // `toBe` compares identity, so this also fails if a late answer replaces the emptied value by
    // an equal one.
    expect(outcome()).toBe(emptied);
    expect(isLoading()).toBe(false);
  });
});

test('a logout leaves nothing of the patient', async () => {
  // The image stands in a section that no screen fills.
  const { 'an image': _image, ...filled } = shapes;
  // All requests run at once, which fills the sections side by side before the one logout.
  await Promise.all(Object.values(filled).map(ask));
  // Proves that there was something to remove; without it the last check would also pass on a
  // store that had never been filled.
  expect(JSON.stringify(appStore.getState())).toContain(someone.patientId);
  logout();
  expect(JSON.stringify(appStore.getState())).not.toContain(someone.patientId);
});

test('a further page of the inbox follows the items shown', async () => {
  // Fetches one page and returns the whole list as the section then holds it, not the new items
  // alone.
  const page = async (number: number, previous: unknown[]) => {
    // The names of all staff, joined by commas, widen the inbox beyond one user so that it fills
    // more than one page.
    const everyone = { ...users, userNames: staff.map(({ userName }) => userName).join() };
    const payload = inbox.getOrdersRxAuthPayload(number, everyone);
    const ended = whenEnded(payload);
    appStore.dispatch({
      type: types.GET_ORDER_RX_AUTH_LIST,
      combinedPayload: { payload, orderRXAuth: { previous } },
    });
    await ended;
    return appStore.getState().orderRXAuth.orderRXAuth.reply ?? [];
  };
  const first = await page(1, []);
  // The first page goes in as `previous`, and the section is expected to put the new items after
  // it.
  const both = await page(2, first);
  expect(first).toHaveLength(30);
  expect(both.slice(0, 30)).toEqual(first);
  // A set drops repeated ids, so equal sizes mean that no item came twice across the two pages.
  expect(new Set(both.map(({ eventId }) => eventId)).size).toBe(both.length);
  // Without this, an empty second page would pass the checks above.
  expect(both.length).toBeGreaterThan(30);
});

describe('the schedule’s filter', () => {
  // Spreads the default status item to get the remaining fields, then overrides those that tell
  // items apart. `item(102, …)` has `mlovId` 102 and `code` '102'.
  const item = (mlovId: number, value: string): FilterListItem => ({
    ...allStatuses,
    mlovId,
    value,
    code: String(mlovId),
    isSelected: true,
  });
  const user = item(5001, 'Dana Rivera');
  const north = [item(102, 'Riverbend North Clinic')];
  const bell = [item(5005, 'Marcus Bell')];
  const filter = () => appStore.getState().scheduleFilterState.data;

  // Loads the user's settings as a sign-in does; the filter's defaults come in with them, so both
  // tests start here.
  const signedIn = async () => {
    const payload = session.getUserConfigPayload();
    const ended = whenEnded(payload);
    appStore.dispatch({ type: types.GET_USER_CONFIG, payload, userDetails: user });
    await ended;
  };
  // Changes the selection in the app alone; nothing is applied or saved yet.
  const choose = () => {
    appStore.dispatch({ type: types.SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG, payload: north });
    appStore.dispatch({ type: types.SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG, payload: bell });
  };

  test('applies, and is the default at the next sign-in', async () => {
    await signedIn();
    choose();
    const selection = { departments: north, physicians: bell, status: [] };
    // The user id 5005 is that of `bell`, so the appointments asked for match the chosen provider.
    const appointmentsPayload = schedule.appointmentsRequestPayload(false, null, { userId: '5005' });
    const fetchUserConfigPayload = session.getUserConfigPayload();
    // Waits on the renewed fetch of the settings, as the checks that follow expect the
    // appointments and the saving to be over by then.
    const ended = whenEnded(fetchUserConfigPayload);
    appStore.dispatch({
      type: types.SCHEDULE_FILTER_APPLY,
      payload: {
        appointmentsPayload,
        isSetAsDefault: true,
        userConfigPayload: session.getUserConfigPayload('POST', {
          OP: { AppointmentDefaultFilter: { sectionDataWithCodes: selection } },
        }),
        fetchUserConfigPayload,
        userDetails: user,
        sectionDataWithCodes: selection,
      },
    });
    // Checked before the wait: the applied copy is taken in the dispatch itself, and is the very
    // array that was chosen.
    expect(filter().selectedProvidersCopy).toBe(bell);
    await ended;
    const { appointments, scheduleFilterApply } = appStore.getState();
    expect(scheduleFilterApply).toMatchObject({ isLoading: false, isError: false });
    // The set reduces the list to its distinct names, so a single appointment of somebody else
    // would fail, and so would an empty or absent list.
    expect(new Set(appointments.appointmentDetails.reply?.map(({ userName }) => userName))).toEqual(
      new Set(['Marcus Bell']),
    );

    logout();
    // With the app's own copy gone, the selection found after the next sign-in can only have come
    // from the service.
    expect(filter()).toEqual({});
    await signedIn();
    expect(filter()).toMatchObject({ selectedDepartments: north, selectedProviders: bell });
  });

  test('returns to what was applied when it is cancelled', async () => {
    await signedIn();
    // Read before the change below, as these copies are what a cancel has to bring back.
    const { selectedDepartmentsCopy, selectedProvidersCopy, selectedStatusCopy } = filter();
    // A choice that is never applied, so it touches the selection but should leave the copies
    // alone.
    appStore.dispatch({ type: types.SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG, payload: [user] });
    appStore.dispatch({
      type: types.SCHEDULE_FILTER_CANCEL,
      payload: {
        selectedDepartments: selectedDepartmentsCopy,
        selectedProviders: selectedProvidersCopy,
        selectedStatus: selectedStatusCopy,
      },
    });
    // Compared with the copy read at the start, not with the current one, which could have changed
    // along with the selection.
    expect(filter().selectedProviders).toEqual(selectedProvidersCopy);
  });
});
