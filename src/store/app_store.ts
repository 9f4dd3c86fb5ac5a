import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { reducer, rootSaga } from '../chart_store';
import { countOutdating } from './core/freshness';
import { combineSections, type StateOf } from './core/section';
import { runWorkflows } from './core/workflow';
import { lumorareducer, lumoraRootSaga } from './registry';

const sections = { ...lumorareducer, ...reducer };
const rootReducer = combineSections(sections);

export type RootState = StateOf<typeof sections>;

export const sagaMiddleware = createSagaMiddleware();

/** The chart's workflows come first: a shared action, above all the logout, reaches them in this order. */
export const combineSaga = () => runWorkflows([...rootSaga, ...lumoraRootSaga]);

/** A store for tests of sections alone: it checks for mutations and runs no workflow. */
export const setupStore = (preloadedState?: RootState) =>
  configureStore({ reducer: rootReducer, preloadedState });

const appStore = configureStore({
  reducer: rootReducer,
  // The checks walk through the whole state on every action, which holds thousands of records.
  middleware: (standard) =>
    standard({ immutableCheck: false, serializableCheck: false }).concat(countOutdating, sagaMiddleware),
});

// Before any screen exists, so that no request goes unheard.
sagaMiddleware.run(combineSaga);

export default appStore;
