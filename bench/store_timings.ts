import { configureStore, createSlice, type Middleware } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, put, takeLatest } from 'redux-saga/effects';
import appStore from '../src/store/whole_store';
import { LOGOUT } from '../src/store/core/action_types';
import { DepartmentsSlice } from '../src/store/session/schedule';

// Runs as one bundle, built like the app's.

const reply = { statusCode: 'SCS', statusMessage: 'Success', reply: [{ locationId: '1' }] };
const action = DepartmentsSlice.set(reply);
const logout = { type: LOGOUT, payload: { payload: [] } };

/** What the toolkit's own guide begins with: one slice, and the standard middleware. */
const bareStore = (...more: Middleware[]) => {
  const departments = createSlice({
    name: DepartmentsSlice.name,
    initialState: DepartmentsSlice.initialState,
    reducers: {
      setDepartments: (state, { payload }) => {
        state.data = payload;
        state.isLoading = false;
        state.isError = false;
      },
    },
  });
  return configureStore({
    reducer: { departments: departments.reducer },
    middleware: (standard) => standard().concat(more),
  });
};

/** How many actions one action brings about, itself included. */
const actionsUpon = (type: typeof logout) => {
  let actions = 0;
  const stop = appStore.subscribe(() => (actions += 1));
  appStore.dispatch(type);
  stop();
  return actions;
};

/** The plainest way to as many actions: one waiting saga for each, and a store with one section. */
const plainSagas = (count: number) => {
  const sagas = createSagaMiddleware();
  const store = bareStore(sagas);
  const reset = function* () {
    yield put(action);
  };
  sagas.run(function* () {
    yield all(Array.from({ length: count }, () => takeLatest(LOGOUT, reset)));
  });
  return store;
};

/** Microseconds that one dispatch takes, at best: what other programs take away doesn't count. */
const timeOf = (store: { dispatch: (one: typeof action) => unknown }, one: typeof action, runs: number) => {
  let best = Infinity;
  for (let round = 0; round < 30; round++) {
    const began = performance.now();
    for (let run = 0; run < runs; run++) store.dispatch(one);
    best = Math.min(best, performance.now() - began);
  }
  return (best * 1000) / runs;
};

const logoutActions = actionsUpon(logout);

export const timings = {
  whole: timeOf(appStore, action, 10_000),
  bare: timeOf(bareStore(), action, 10_000),
  logout: timeOf(appStore, logout, 100),
  plainLogout: timeOf(plainSagas(logoutActions - 1), logout, 100),
  logoutActions,
};
