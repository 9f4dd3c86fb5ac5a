import type { SectionMap } from '../store/core/section';
import type { Workflow } from '../store/core/workflow';

export const reducer = {} satisfies SectionMap;

export const rootSaga: readonly Workflow[] = [];
