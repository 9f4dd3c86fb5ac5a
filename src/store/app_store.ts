import { configureStore, type Reducer } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import type { reducer as chartSections } from '../chart_store';
import { countOutdating } from './core/freshness';
import { combineSections, type SectionMap, type StateOf } from './core/section';
import { runWorkflows, tableOf, type Workflow } from './core/workflow';
import type { lumorareducer } from './registry';
import { sessionSagas, sessionSections } from './session';

export type RootState = StateOf<typeof lumorareducer & typeof chartSections>;

export const sagaMiddleware = createSagaMiddleware();

let watches = tableOf(sessionSagas);
export const combineSaga = () => runWorkflows(() => watches);

/** Typed as if whole: what reads the clinical half comes with the main tabs, which bring it. */
const reducerOf = (sections: SectionMap) => combineSections(sections) as unknown as Reducer<RootState>;

const appStore = configureStore({
  reducer: reducerOf(sessionSections),
  // The checks walk through the whole state on every action, which holds thousands of records.
  middleware: (standard) =>
    standard({ immutableCheck: false, serializableCheck: false }).concat(countOutdating, sagaMiddleware),
});

// Before any screen exists, so that no request goes unheard.
sagaMiddleware.run(combineSaga);

/** Puts larger tables in the place of those that the store opened with. What it holds and what runs goes on. */
export const growStore = (sections: SectionMap, workflows: readonly Workflow[]): void => {
  watches = tableOf(workflows);
  const reducer = reducerOf(sections);
  const joined = { ...reducer(undefined, { type: '' }), ...appStore.getState() };
  // To replace the reducer runs it once, which is how the new sections come into the state.
  appStore.replaceReducer(() => joined);
  appStore.replaceReducer(reducer);
};

export default appStore;
