import { configureStore } from '@reduxjs/toolkit';

import { reducer, rootSaga } from '../chart_store';
import appStore, { growStore, type RootState } from './app_store';
import { combineSections } from './core/section';
import { lumorareducer, lumoraRootSaga } from './registry';

const sections = { ...lumorareducer, ...reducer };

/** A store for tests of sections alone: it checks for mutations and runs no workflow. */
export const setupStore = (preloadedState?: RootState) =>
  configureStore({ reducer: combineSections(sections), preloadedState });

/** The chart's workflows come first: a shared action, above all the logout, reaches them in this order. */
growStore(sections, [...rootSaga, ...lumoraRootSaga]);

/** The application's store, with both halves of its sections and workflows. */
export default appStore;
