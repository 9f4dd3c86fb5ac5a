import { combineReducers, legacy_createStore, type Store } from 'redux';
import appStore from '../src/store/app_store';
import { LOGOUT } from '../src/store/core/action_types';
import { DepartmentsSlice } from '../src/store/session/schedule';

// Runs as one bundle, built like the app's.

const reply = { statusCode: 'SCS', statusMessage: 'Success', reply: [{ locationId: '1' }] };
const action = DepartmentsSlice.set(reply);

const bareStore = () =>
  legacy_createStore(
    combineReducers({
      departments: (state: unknown = DepartmentsSlice.initialState, { type, payload }: typeof action) =>
        type === action.type ? { isLoading: false, data: payload, isError: false } : state,
    }),
  );

/** Microseconds that one run of a task takes, at best: what other programs take away doesn't count. */
const microseconds = (task: () => void, runs: number) => {
  let best = Infinity;
  for (let round = 0; round < 30; round++) {
    const began = performance.now();
    for (let run = 0; run < runs; run++) task();
    best = Math.min(best, performance.now() - began);
  }
  return (best * 1000) / runs;
};

const dispatching = (store: Pick<Store, 'dispatch'>, type: { type: string }, runs: number) =>
  microseconds(() => store.dispatch(type), runs);

/** How many states the store passes through for one action. */
const changesBy = (type: string) => {
  let changes = 0;
  const stop = appStore.subscribe(() => (changes += 1));
  appStore.dispatch({ type });
  stop();
  return changes;
};

export const timings = {
  bare: dispatching(bareStore(), action, 20_000),
  whole: dispatching(appStore, action, 20_000),
  logout: dispatching(appStore, { type: LOGOUT }, 200),
  logoutActions: changesBy(LOGOUT),
};
