import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { countOutdating } from '../core/freshness';
import { combineSections, type SectionMap } from '../core/section';
import { runWorkflows, tableOf, type Workflow } from '../core/workflow';

const unhurried = { immutableCheck: { warnAfter: Infinity }, serializableCheck: { warnAfter: Infinity } };

/** A store as the app's, of chosen members. */
export function storeOf<M extends SectionMap>(sections: M, workflows: readonly Workflow[]) {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineSections(sections),
    // On a busy machine the checks take longer than they should, which says nothing about the store.
    middleware: (standard) => standard(unhurried).concat(countOutdating, saga),
  });
  const watches = tableOf(workflows);
  saga.run(() => runWorkflows(() => watches));
  return store;
}
