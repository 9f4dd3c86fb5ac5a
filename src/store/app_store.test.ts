/*
 * Checks the assembled store against the section tables it is built from: the starting state, the
 * workflows that listen from the start, and the state that survives when the clinical half is
 * added. The first two tests share one store, so the check of the initial state has to run before
 * the one that dispatches LOGOUT. The third loads its own copy of the modules and so gets a store
 * of its own.
 */
import { reducer } from '../chart_store';
import type * as AppStore from './app_store';
import { LOGOUT } from './core/action_types';
import { lumorareducer } from './registry';
import appStore from './whole_store';

it('starts with every section of both halves in its initial state', () => {
  const state = appStore.getState();
  const sections = Object.entries({ ...lumorareducer, ...reducer });
  expect(Object.keys(lumorareducer)).toHaveLength(68);
  // The spread would merge a key found in both halves, so the sum only comes out if no section
  // name is used twice.
  expect(sections).toHaveLength(68 + Object.keys(reducer).length);
  expect(state).toEqual(Object.fromEntries(sections.map(([key, { initialState }]) => [key, initialState])));

  // What sign-in and the first screens act on.
  expect(state).toMatchObject({
    login: { tokenDetails: [], isLoggedIn: false, isPartialLoggedOut: false, isLoading: true },
    enterpriseData: { isLoading: true, data: [], userMessage: '', ldApiKeys: null, isError: false },
    appointments: { isLoading: false, appointmentDetails: {}, isError: true },
    userSetting: { isLoading: false, data: { timer: 10 }, isError: false },
    inboxUserCategories: { data: {}, isLoading: true },
    inboxCategoriedUsers: { isLoading: true },
  });
  expect(state.interfacetoken).toEqual({ mwTokenDetails: [], isError: true });
  // toEqual ignores a member that is undefined, so its absence needs a check of its own.
  expect(state.interfacetoken).not.toHaveProperty('isLoading');
});

it('has every workflow waiting from the start', () => {
  appStore.dispatch({ type: LOGOUT, payload: { payload: [] } });
  const { login, appointments, enterpriseData } = appStore.getState();
  // All three flags start as true, so false right after the dispatch shows that LOGOUT was heard.
  expect([login.isLoading, appointments.isError, enterpriseData.isLoading]).toEqual([false, false, false]);
});

it('keeps what the sign-in has stored when the clinical half joins', () => {
  // A separate module registry gives a store that has not grown yet, although the imports above
  // have already grown the shared one.
  jest.isolateModules(() => {
    const { default: store } = jest.requireActual<typeof AppStore>('./app_store');
    expect(store.getState()).not.toHaveProperty('allergy');
    store.dispatch({ type: LOGOUT, payload: { payload: [] } });
    // Taken after LOGOUT has changed some flags, so a join that started again from the initial
    // state would fail the comparison below.
    const before = store.getState();
    jest.requireActual('./whole_store');
    expect(store.getState()).toMatchObject({ ...before, allergy: reducer.allergy.initialState });
  });
});
