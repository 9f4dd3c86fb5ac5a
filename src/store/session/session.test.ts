/*
 * Drives the session state through the store's own reducer and root saga, with only the transport
 * to the API replaced. A test dispatches an action carrying a request, settles that request by its
 * url with answer or refuse, and compares the state. Requests are held until then, so a test
 * decides the order of the answers and can let a late one arrive after a logout or a newer
 * request. The urls still waiting show what has been sent and what has not.
 */
import type { FilterListItem } from '../../api/types/schedule';
import * as types from '../core/action_types';
import { lumorareducer, lumoraRootSaga } from '../registry';
import { storeOf } from '../testing/store';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../testing/transport';

// Jest hoists this call above the imports, so the registry already loads with the replaced
// transport.
jest.mock('../../api/transport', () => ({ apiManager: jest.fn() }));

const { LOGOUT, PARTIAL_LOGOUT } = types;
const sessionStore = () => storeOf(lumorareducer, lumoraRootSaga);
type Store = ReturnType<typeof sessionStore>;

/**
 * Stands for a failure the service reports; refuse hands it over, and the state is expected to
 * hold it unchanged.
 */
const DOWN = { statusCode: 500, message: 'Down', data: {}, requestId: '' };
/**
 * What the state holds when an answer arrives without any body, null or undefined.
 */
const LOST = { statusCode: 0, message: 'Network Error', data: {}, requestId: '' };

/**
 * Leaves isSelected out altogether unless it is given, because a saved item carries no mark of its
 * own.
 */
const item = (code: string, isSelected?: boolean): FilterListItem => ({
  value: code,
  code,
  mlovId: 7,
  mlovTypeId: -100,
  encoding: 0,
  shouldAddAPIRequestIdInResponse: false,
  isDeletedData: false,
  isEmptyPostBody: false,
  showFailureAlertMessage: false,
  ...(isSelected !== undefined && { isSelected }),
});

// Every test starts with its requests held, so none is settled before the test says so.
beforeEach(holdRequests);

it('goes through sign-in, partial logout and logout', () => {
  const store = sessionStore();
  const login = { type: types.LOGIN, payload: {} };
  // Reads the state right after each dispatch; signing in and out needs no answer to wait for.
  const states = [login, { type: PARTIAL_LOGOUT }, login, { type: LOGOUT }].map((action) => {
    store.dispatch(action);
    return store.getState().login;
  });
  const out = { tokenDetails: [], isLoggedIn: false, isPartialLoggedOut: false, isLoading: false };
  // The section keeps the whole login action as its token details, not just the payload.
  const signedIn = { ...out, tokenDetails: login, isLoggedIn: true };
  expect(states).toEqual([signedIn, { ...out, isPartialLoggedOut: true }, signedIn, out]);
});

it('never signs anyone in with answers that a logout overtook', async () => {
  const store = sessionStore();
  // Three requests are under way at once, each in the member that its own workflow reads.
  store.dispatch({ type: types.FETCH_INTERFACE_TOKEN, tokenPayload: requestTo('token') });
  store.dispatch({ type: types.GET_PRACTITIONERS, practitionerPayload: requestTo('practitioner') });
  store.dispatch({ type: types.GET_USER_CONFIG, payload: requestTo('config'), userDetails: item('me') });
  store.dispatch({ type: PARTIAL_LOGOUT });
  // Taken after the logout, which changes the state itself; from here on nothing may move.
  const before = store.getState();
  // Each url is answered with a body that would count as a success, so only the logout can be what
  // holds it back.
  for (const url of ['token', 'practitioner', 'config']) await answer(url, success({ OP: {} }));
  expect(store.getState()).toEqual(before);
});

it('keeps the version check without flags, and its failure in the same place', async () => {
  const store = sessionStore();
  const check = () =>
    store.dispatch({ type: types.GET_APP_VERSION_CHECK, versionCheckPayload: requestTo('v') });
  check();
  await answer('v', { isVersionUpgradeNeeded: true });
  // The body itself is the data, with no isLoading or isError beside it.
  expect(store.getState().appVersionCheckData).toEqual({ data: { isVersionUpgradeNeeded: true } });
  check();
  await refuse('v', DOWN);
  // The failure replaces the earlier answer in data, so a reader has to look at its shape.
  expect(store.getState().appVersionCheckData).toEqual({ data: DOWN });
});

describe('practices', () => {
  // The build settings are global and would otherwise carry the demo name into the tests that
  // follow.
  afterEach(() => {
    globalThis.__BUILD_SETTINGS__ = undefined;
  });

  const practices = (...names: (string | undefined)[]) => names.map((tenantName) => ({ tenantName }));
  const load = async (store: Store, ...enterprises: (string | undefined)[][]) => {
    store.dispatch({ type: types.GET_PRACTICES, practicesPayload: requestTo('practices') });
    // Codes follow the position: the first list of names belongs to E1, the second to E2.
    const enterpriseList = enterprises.map((names, at) => ({
      enterpriseCode: `E${at + 1}`,
      tenantDetails: practices(...names),
    }));
    await answer('practices', success({ enterpriseList, userMessage: 'Hello' }));
    const { data } = store.getState().enterpriseData;
    // After a failure data is no list; it is returned as it is, so that a broken load shows up in
    // the comparison.
    return Array.isArray(data) ? data.map((one) => `${one.organizationCode} ${one.tenantName}`) : data;
  };

  it('lists the demo practice first and the others by name, and outlives a partial logout', async () => {
    const store = sessionStore();
    // No demo name is set yet. The order ignores which enterprise a practice belongs to, so alpha2
    // of E2 stands between the two of E1.
    expect(await load(store, ['Beta', 'Alpha'], ['alpha2'])).toEqual(['E1 Alpha', 'E2 alpha2', 'E1 Beta']);
    globalThis.__BUILD_SETTINGS__ = { DEMO_PRACTICE_NAME: 'Demo' };
    // Demo comes first although Alpha sorts before it.
    expect(await load(store, ['Beta', 'Demo', 'Alpha'])).toEqual(['E1 Demo', 'E1 Alpha', 'E1 Beta']);

    const listed = store.getState().enterpriseData;
    expect(listed).toMatchObject({ isLoading: false, isError: false, userMessage: 'Hello' });
    store.dispatch({ type: PARTIAL_LOGOUT });
    // Compares identity: the partial logout must not even rebuild the section, since the user goes
    // back to this list.
    expect(store.getState().enterpriseData).toBe(listed);
    store.dispatch({ type: LOGOUT });
    // A full logout clears the message and the keys along with the list, and does not go back to
    // loading.
    expect(store.getState().enterpriseData).toEqual({
      isLoading: false,
      data: [],
      userMessage: '',
      ldApiKeys: null,
      isError: false,
    });
  });

  it('ends its loading with a failure when the reply holds nothing', async () => {
    const store = sessionStore();
    store.dispatch({ type: types.GET_PRACTICES, practicesPayload: requestTo('practices') });
    expect(store.getState().enterpriseData).toMatchObject({ isLoading: true, data: [] });
    // An empty answer must still end the loading, or the practice screen would wait without end.
    await answer('practices', null);
    expect(store.getState().enterpriseData).toMatchObject({ isLoading: false, data: LOST, isError: true });
  });
});

it('keeps the matches of a search alone, and the earlier ones when a reply has none', async () => {
  const store = sessionStore();
  const search = (url: string) =>
    store.dispatch({ type: types.GET_PATIENT_RESULTS, payload: requestTo(url) });
  search('ann');
  // The null entry is dropped, and the list is stored without its envelope.
  await answer('ann', success([null, { patientId: 1 }]));
  search('bob');
  // A reply of null is neither stored nor allowed to empty the matches of ann.
  await answer('bob', { statusCode: 'ERR', reply: null });
  expect(store.getState().patientSearchResults.data).toEqual([{ patientId: 1 }]);
  store.dispatch({ type: LOGOUT });
  expect(store.getState().patientSearchResults).toEqual({ isLoading: false, data: [], isError: false });
});

it('holds the chosen timeout until a logout leaves the next sign-in to work it out', () => {
  const store = sessionStore();
  const timer = () => store.getState().userSetting.data.timer;
  expect(timer()).toBe(10);
  store.dispatch({ type: types.SET_TIMEOUT_CONFIG, payload: { timer: 15 } });
  // Without a payload the chosen value stays at 15 and does not fall back to the 10 of the start.
  store.dispatch({ type: types.SET_TIMEOUT_CONFIG });
  expect(timer()).toBe(15);
  store.dispatch({ type: PARTIAL_LOGOUT });
  // Undefined rather than 10, so the next sign-in can see that nothing has been worked out yet.
  expect(timer()).toBeUndefined();
});

describe('user configuration', () => {
  // The settings come as OP inside the reply. Without userDetails it is a plain reading, with them
  // it belongs to a sign-in.
  const read = async (store: Store, OP: object | undefined, userDetails?: FilterListItem) => {
    store.dispatch({ type: types.GET_USER_CONFIG, payload: requestTo('config'), userDetails });
    await answer('config', success({ OP }));
    return store.getState();
  };
  const saved = (selection: object) => ({ sectionDataWithCodes: selection });
  // The mark on the user's own item tells the workflow whether this user is a physician.
  const me = item('me', true);

  it('seeds both filters from the saved defaults, only when the user signs in', async () => {
    const OP = {
      AppointmentDefaultFilter: saved({
        departments: [item('North')],
        physicians: [item('Dr A')],
        status: [],
      }),
      notificationDefaultFilter: saved({ departments: [item('South')], physicians: [item('Staff')] }),
    };
    const store = sessionStore();
    // Stores the settings but must leave both filters alone, as the user may be in the middle of
    // choosing.
    const plain = await read(store, OP);
    // The reply is rebuilt: the schedule default stands beside the complete settings, while the
    // inbox default is found only within them.
    expect(plain.userConfig.data).toEqual({
      statusCode: 'SCS',
      statusMessage: 'Success',
      reply: { AppointmentDefaultFilter: OP.AppointmentDefaultFilter, UserConfigResponse: OP },
    });
    expect([plain.scheduleFilterState, plain.inboxFilterState]).toEqual([{ data: {} }, { data: {} }]);

    const { userConfig, scheduleFilterState, inboxFilterState } = await read(store, OP, me);
    expect(userConfig.data.errorDetails).toBeNull();
    // The saved items have no mark; seeding sets isSelected on each of them.
    const [north, doctor, south, staff] = ['North', 'Dr A', 'South', 'Staff'].map((code) => [
      item(code, true),
    ]);
    // The empty list of saved statuses turns into the single choice All, so the schedule is not
    // filtered down to nothing.
    const all = [expect.objectContaining({ value: 'All', mlovId: 617800383, isSelected: true })];
    expect(scheduleFilterState.data).toEqual({
      selectedDepartments: north,
      selectedDepartmentsCopy: north,
      selectedProviders: doctor,
      selectedProvidersCopy: doctor,
      selectedStatus: all,
      selectedStatusCopy: all,
      isFilterModified: false,
    });
    // The inbox takes its lists from notificationDefaultFilter, and it has no status.
    expect(inboxFilterState.data).toEqual({
      selectedDepartments: south,
      selectedDepartmentsCopy: south,
      selectedUsersAndRoles: staff,
      selectedUsersAndRolesCopy: staff,
      isFilterModified: false,
    });

    // Resetting the configuration takes the two filters seeded from it along.
    store.dispatch({ type: types.RESET_USER_CONFIG });
    const after = store.getState();
    expect([after.userConfig.data, after.scheduleFilterState.data, after.inboxFilterState.data]).toEqual([
      {},
      {},
      {},
    ]);
  });

  // Both users sign in with settings that hold no filter at all; only the mark on their item
  // differs.
  it.each([
    ['a physician sees their own appointments', me, [me]],
    ['nobody else is given a provider', item('me', false), []],
  ])('without saved providers %s', async (_, user, providers) => {
    const { scheduleFilterState } = await read(sessionStore(), {}, user);
    expect(scheduleFilterState.data.selectedProviders).toEqual(providers);
  });

  it('takes a reply without settings as a failure of the service, not of the network', async () => {
    const { userConfig, scheduleFilterState } = await read(sessionStore(), undefined, me);
    // The status is 200 and not the 0 of a lost connection: an answer came, but had no settings in
    // it.
    expect(userConfig).toMatchObject({ data: { statusCode: 200 }, isError: true });
    expect(scheduleFilterState.data).toEqual({});
  });

  it('keeps the answer to a save beside the settings', async () => {
    const store = sessionStore();
    await read(store, { EulaStatus: { isShow: true } });
    store.dispatch({ type: types.SET_USER_CONFIG, payload: requestTo('save') });
    await answer('save', success('saved'));
    const { data, isFilterModified } = store.getState().userConfig;
    // The answer to the save is kept whole, under a member of its own, so it cannot overwrite the
    // settings read before.
    expect(data.postUserConfigResponse).toEqual(success('saved'));
    expect(data.reply?.UserConfigResponse).toEqual({ EulaStatus: { isShow: true } });
    // This is the mark of the user configuration, which a save raises; the filter sections have
    // their own.
    expect(isFilterModified).toBe(true);
  });
});

describe('filter selection', () => {
  // Each array is created once, so that toBe below can tell whether the very same list is still in
  // the state.
  const [a, b] = [[item('a', true)], [item('b', true)]];
  it.each([
    {
      key: 'scheduleFilterState' as const,
      lists: {
        selectedDepartments: types.SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG,
        selectedProviders: types.SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG,
        selectedStatus: types.SET_SELECTED_STATUS_LOCAL_USER_CONFIG,
      },
      modified: types.SET_IS_SCHEDULE_FILTER_MODIFIED,
      narrowed: types.SET_FILTERED_SCHEDULE_DEPTS,
      cancel: types.SCHEDULE_FILTER_CANCEL,
    },
    {
      key: 'inboxFilterState' as const,
      lists: {
        selectedDepartments: types.SET_SELECTED_DEPARTMENTS_INBOX_LOCAL_USER_CONFIG,
        selectedUsersAndRoles: types.SET_USERS_AND_ROLES_INBOX_LOCAL_USER_CONFIG,
      },
      modified: types.SET_IS_INBOX_FILTER_MODIFIED,
      narrowed: types.SET_FILTERED_INBOX_DEPTS,
      cancel: types.INBOX_FILTER_CANCEL,
    },
  ])('of $key follows the screen and returns on cancel', ({ key, lists, modified, narrowed, cancel }) => {
    const store = sessionStore();
    const data = () => store.getState()[key].data as Record<string, unknown>;
    const names = Object.keys(lists);
    // Runs through the three cases of each list: a payload is stored, a missing payload keeps it,
    // and an empty array clears it.
    for (const [name, type] of Object.entries(lists)) {
      store.dispatch({ type, payload: a });
      store.dispatch({ type });
      expect(data()[name]).toBe(a);
      store.dispatch({ type, payload: [] });
      expect(data()[name]).toEqual([]);
    }
    store.dispatch({ type: modified, payload: true });
    store.dispatch({ type: narrowed, payload: { areDeptsFiltered: true } });
    // The payload of the cancel carries the lists to return to; the section does not look them up
    // in its copies.
    store.dispatch({ type: cancel, payload: Object.fromEntries(names.map((name) => [name, b])) });
    // No copies appear, since choosing and cancelling write the plain names only, and both marks
    // survive the cancel.
    expect(data()).toEqual({
      ...Object.fromEntries(names.map((name) => [name, b])),
      isFilterModified: true,
      areSelectedDeptsFiltered: true,
    });
    // False has to arrive as a value and must not be taken for a missing payload.
    store.dispatch({ type: modified, payload: false });
    expect(data().isFilterModified).toBe(false);
  });
});

describe('users of the inbox filter', () => {
  // The name both is in the two categories, to show which of them comes first. The categories
  // travel in the action and are not fetched here.
  const load = async (store: Store, users: object[], selection?: FilterListItem[]) => {
    const payload = {
      usersAndRolesPayload: requestTo('users'),
      inboxUserCategories: success({ corviaUsers: ['c', 'both'], practiceRoles: ['r', 'both'] }),
      selectedUsersAndRolesFromStore: selection,
    };
    store.dispatch({ type: types.GET_INBOX_CATEGORISED_USERS, payload });
    await answer('users', success(users));
    return store.getState().inboxCategoriedUsers;
  };

  it('stand in the first group that fits, also without a name', async () => {
    // Traced by group: both and c are listed as corviaUsers, r as a role, FrontStaff ends in
    // staff, and C matches no listed name because of its case. The user without a name gets the
    // code "-".
    const names = ['both', 'r', 'FrontStaff', 'C', undefined, 'c'];
    const { data } = await load(
      sessionStore(),
      names.map((userName) => ({ userName })),
    );
    const codes = Object.entries(data).map(([group, users]) => [
      group,
      (users as FilterListItem[]).map(({ code }) => code),
    ]);
    expect(Object.fromEntries(codes)).toEqual({
      corviaUsers: ['both', 'c'],
      practiceRoles: ['r'],
      staff: ['FrontStaff'],
      users: ['C', '-'],
    });
  });

  it('become items that show the role and stay selected', async () => {
    const ann = { userName: 'ann', fullName: 'Ann Lee', userId: '12', role: { code: 'MD' } };
    // The selection holds ann without a mark, so the match rests on the code alone. The userId 0
    // of bob is not usable as an id and becomes -1, and a selection that lacks him gives false
    // instead of undefined.
    const { data } = await load(sessionStore(), [ann, { userName: 'bob', userId: '0' }], [item('ann')]);
    expect(data.users).toEqual([
      { ...item('ann', true), value: 'Ann Lee, MD', mlovId: 12 },
      { ...item('bob', false), mlovId: -1 },
    ]);
  });

  it('fail visibly, and are four empty groups after a logout', async () => {
    const store = sessionStore();
    store.dispatch({
      type: types.GET_INBOX_CATEGORISED_USERS,
      payload: { usersAndRolesPayload: requestTo('users') },
    });
    // The loading mark is raised by the dispatch itself, before any answer.
    expect(store.getState().inboxCategoriedUsers.isLoading).toBe(true);
    await refuse('users', DOWN);
    // The four groups are present but undefined, which toEqual passes over.
    expect(store.getState().inboxCategoriedUsers).toEqual({ data: { errorDetails: DOWN }, isLoading: false });
    store.dispatch({ type: PARTIAL_LOGOUT });
    // After a logout the groups are arrays, so a reader can go through them without a check.
    expect(store.getState().inboxCategoriedUsers).toEqual({
      data: { corviaUsers: [], practiceRoles: [], staff: [], users: [] },
      isLoading: false,
    });
  });

  it('have categories that are emptied while new ones are awaited', async () => {
    const store = sessionStore();
    const get = () =>
      store.dispatch({ type: types.GET_INBOX_USER_CATEGORIES, payload: requestTo('categories') });
    get();
    await answer('categories', success({ corviaUsers: [] }));
    expect(store.getState().inboxUserCategories).toEqual({
      data: success({ corviaUsers: [] }),
      isLoading: false,
    });
    get();
    // The second request clears the first answer while it waits, so old categories cannot be mixed
    // with new users.
    expect(store.getState().inboxUserCategories).toEqual({ data: {}, isLoading: true });
    await answer('categories', undefined);
    // A failure is recognised by its content; this section has no isError.
    expect(store.getState().inboxUserCategories).toEqual({ data: LOST, isLoading: false });
  });
});

describe('applying the schedule filter', () => {
  const selection = { departments: [item('d')], physicians: [item('p')], status: [] };
  // The names of the urls tell the steps apart: the appointments, the save of the default, and
  // reading the settings back.
  const apply = (store: Store, url: string, isSetAsDefault = false, save = 'save') =>
    store.dispatch({
      type: types.SCHEDULE_FILTER_APPLY,
      payload: {
        appointmentsPayload: requestTo(url),
        isSetAsDefault,
        userConfigPayload: requestTo(save),
        fetchUserConfigPayload: requestTo('read'),
        userDetails: item('me', true),
        sectionDataWithCodes: selection,
      },
    });
  // Reads the copy, which is the applied selection; the plain list would show only what is being
  // chosen.
  const committed = (store: Store) => store.getState().scheduleFilterState.data.selectedDepartmentsCopy;

  it('commits the selection at once, and fetches the appointments under a loading mark', async () => {
    const store = sessionStore();
    apply(store, 'today');
    // Checked before any answer is given: the commit does not wait for the appointments.
    expect(committed(store)).toBe(selection.departments);
    expect(store.getState().scheduleFilterApply.isLoading).toBe(true);
    await answer('today', success(['visit', null]));
    expect(store.getState().appointments.appointmentDetails.reply).toEqual(['visit']);
    expect(store.getState().scheduleFilterApply).toEqual({ isLoading: false, isError: false });
    // Only the copies are there, because applying commits a selection and does not seed the lists
    // on screen.
    expect(store.getState().scheduleFilterState.data).toEqual({
      selectedDepartmentsCopy: selection.departments,
      selectedProvidersCopy: selection.physicians,
      selectedStatusCopy: [],
    });
    // The selection was not made the default, so no save follows the appointments.
    expect(waitingUrls()).toEqual([]);
  });

  it('saves and reads back even though each step before failed', async () => {
    const store = sessionStore();
    // As a default, the selection goes through three requests in turn: today, save, read. Each is
    // sent only once the one before has settled.
    apply(store, 'today', true);
    await refuse('today', DOWN);
    expect(store.getState().appointments).toMatchObject({ appointmentDetails: DOWN, isError: true });
    // The schedule apply keeps the failure of its fetch, and its loading mark is down before the
    // save is through.
    expect(store.getState().scheduleFilterApply).toEqual({ data: DOWN, isLoading: false, isError: true });
    await refuse('save', DOWN);
    expect(store.getState().userConfig).toMatchObject({ data: DOWN, isError: true });
    await answer('read', success({ OP: { AppointmentDefaultFilter: { sectionDataWithCodes: {} } } }));
    // A successful read clears the error that the failed save left behind.
    expect(store.getState().userConfig).toMatchObject({ isError: false, isFilterModified: false });
    expect(store.getState().userConfig.data.errorDetails).toBeNull();
    // Seeding would have written both the plain list and its copy. The kept copy and the missing
    // plain list show that reading back after an apply does not seed, even though the action names
    // a user.
    expect(committed(store)).toBe(selection.departments);
    expect(store.getState().scheduleFilterState.data.selectedDepartments).toBeUndefined();
  });

  // The last column is the url of the one save that must be waiting at the end.
  it.each([
    ['a selection for this session leaves the default before it to be saved', false, 'first'],
    ['a newer default is saved in its place', true, 'second'],
  ])('%s', async (_, isSetAsDefault, saved) => {
    const store = sessionStore();
    apply(store, 'today', true, 'first');
    // The second apply comes while the first still waits for its appointments, before the first
    // default has been sent.
    apply(store, 'today filtered', isSetAsDefault, 'second');
    await answer('today', success(['all']));
    await answer('today filtered', success(['few']));
    expect(store.getState().appointments.appointmentDetails.reply).toEqual(['few']);
    // Exactly one save is sent. A selection for the session does not cancel the earlier wish for a
    // default, whereas a newer default replaces it.
    expect(waitingUrls()).toEqual([saved]);
  });

  it('yields to the request for another day, and the other way round', async () => {
    const store = sessionStore();
    // Fetches a day directly, past the filter, but stores into the same appointments.
    const openDay = (url: string) =>
      store.dispatch({ type: types.GET_APPOINTMENTS_LIST, appointmentsPayload: requestTo(url) });
    apply(store, 'today filtered');
    openDay('tomorrow');
    await answer('tomorrow', success(['tomorrow']));
    // The answer to the older request arrives last and must not replace the day the user has moved
    // on to.
    await answer('today filtered', success(['today']));
    expect(store.getState().appointments.appointmentDetails.reply).toEqual(['tomorrow']);
    // The mark of the apply comes down even though its appointments were discarded.
    expect(store.getState().scheduleFilterApply.isLoading).toBe(false);
    expect(committed(store)).toBe(selection.departments);

    // Now the other order: the day is requested first and the apply after it, so the filtered list
    // has to win.
    openDay('yesterday');
    apply(store, 'today filtered');
    await answer('today filtered', success(['today']));
    await answer('yesterday', success(['yesterday']));
    expect(store.getState().appointments.appointmentDetails.reply).toEqual(['today']);
  });

  it.each([LOGOUT, PARTIAL_LOGOUT])('ends with %s: nothing more is stored or sent', async (type) => {
    const store = sessionStore();
    apply(store, 'today', true);
    store.dispatch({ type });
    // Taken after the logout, so the comparison covers only what the late answer might do.
    const before = store.getState();
    await answer('today', success(['late']));
    expect(store.getState()).toEqual(before);
    // The selection was to become the default, yet its save is not sent on behalf of a user who
    // has left.
    expect(waitingUrls()).toEqual([]);
  });
});

describe('applying the inbox filter', () => {
  const selection = { departments: [item('d')], physicians: [item('p')] };
  // The request is spread in last, under the member that belongs to the route.
  const apply = (store: Store, invocationRoute: string, request: object) =>
    store.dispatch({
      type: types.INBOX_FILTER_APPLY,
      payload: { invocationRoute, isSetAsDefault: false, sectionDataWithCodes: selection, ...request },
    });
  const committed = (store: Store) => store.getState().inboxFilterState.data.selectedUsersAndRolesCopy;
  // The two differ in their dates alone, so that the order of a stored page can be seen.
  const older = { createdDateTime: '2024-01-01T00:00:00Z' };
  const newer = { createdDateTime: '2024-02-01T00:00:00Z' };

  // Each row gives the route, the member that carries its request, the section of the state and
  // the field in it. The last two differ for some routes, such as encounterDetails in
  // patientEncounters.
  it.each([
    ['Encounters', 'patientEncountersPayload', 'patientEncounters', 'encounterDetails'],
    ['Patient Cases', 'patientCasesPayload', 'patientCases', 'patientCases'],
    ['Labs/Imaging', 'patientLabsAndImagingPayload', 'labsAndImaging', 'labsAndImaging'],
    ['Orders/Rxs/Auths', 'patientOrdersRxAuthPayload', 'orderRXAuth', 'orderRXAuth'],
    ['Admin/ Phone Messages', 'patientAdminPhoneMessagesPayload', 'adminPhoneMessages', 'adminPhoneMessages'],
    ['Clinical Documents', 'clinicalDocumentsPayload', 'clinicalDocuments', 'clinicalDocuments'],
    ['Need Followup', 'needFollowUpPayload', 'needFollowUp', 'needFollowUp'],
  ] as const)('from %s fetches its first page anew', async (route, member, key, field) => {
    const store = sessionStore();
    const content = () => (store.getState()[key] as Record<string, unknown>)[field];
    // Both rounds use one store, so the failure has to replace the page that the first round
    // stored.
    for (const end of ['stored', 'failed']) {
      apply(store, route, { [member]: requestTo('page 1') });
      expect(store.getState().inboxFilterApply.isLoading).toBe(true);
      if (end === 'stored') await answer('page 1', success([older, newer]));
      else await refuse('page 1', DOWN);
      // The page is answered with the older entry first and stored with the newest first.
      expect(content()).toEqual(end === 'stored' ? success([newer, older]) : DOWN);
      // Here the failure stays with the content, and the apply itself ends without an error,
      // unlike that of the schedule.
      expect(store.getState().inboxFilterApply).toEqual({ isLoading: false, isError: false });
      expect(committed(store)).toBe(selection.physicians);
    }
  });

  it('from the inbox itself fetches the counts, unless nobody is chosen', async () => {
    const store = sessionStore();
    // With no user named in the parameters no counts are requested, but the selection is committed
    // all the same.
    apply(store, 'Inbox', { inboxCountPayload: requestTo('counts', { params: { userName: '' } }) });
    expect(waitingUrls()).toEqual([]);
    expect(committed(store)).toBe(selection.physicians);
    apply(store, 'Inbox', { inboxCountPayload: requestTo('counts', { params: { userName: 'ann' } }) });
    await answer('counts', success({ order: { totalCount: '2' } }));
    expect(store.getState().inboxCountDetails.countDetails.reply).toEqual({ order: { totalCount: '2' } });
  });

  it('gives way to a newer apply, which keeps the loading mark', async () => {
    const store = sessionStore();
    apply(store, 'Patient Cases', { patientCasesPayload: requestTo('first') });
    apply(store, 'Patient Cases', { patientCasesPayload: requestTo('second') });
    // The answer to the first apply changes nothing: the mark belongs to the second one by now,
    // and the list is still empty.
    await answer('first', success([older]));
    expect(store.getState().inboxFilterApply.isLoading).toBe(true);
    expect(store.getState().patientCases.patientCases).toEqual({});
    await answer('second', success([newer]));
    expect(store.getState().inboxFilterApply.isLoading).toBe(false);
    expect(store.getState().patientCases.patientCases.reply).toEqual([newer]);
  });

  it('leaves no room for a page of the earlier selection', async () => {
    const store = sessionStore();
    // A further page of the unfiltered list is on its way when the filter is applied; previous
    // holds the entries it would be added to.
    const combinedPayload = { payload: requestTo('page 2'), patientCases: { previous: [older] } };
    store.dispatch({ type: types.GET_PATIENT_CASES, combinedPayload });
    apply(store, 'Patient Cases', { patientCasesPayload: requestTo('page 1') });
    await answer('page 1', success([newer]));
    // Arriving last, page 2 would put entries of the old selection back among the filtered ones.
    await answer('page 2', success([older]));
    expect(store.getState().patientCases.patientCases.reply).toEqual([newer]);
  });
});
