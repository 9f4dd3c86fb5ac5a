import type { SectionMap } from './core/section';
import type { Workflow } from './core/workflow';
import {
  appointmentsSaga,
  appointmentsSlice,
  departmentsSaga,
  DepartmentsSlice,
  providersSaga,
  ProvidersSlice,
} from './session/schedule';

/** Screens select by these keys; some differ from the names of their sections, and some are spelt as they stand. */
export const lumorareducer = {
  appointments: appointmentsSlice,
  departments: DepartmentsSlice,
  providers: ProvidersSlice,
} satisfies SectionMap;

/** In this order the workers of a shared action start. */
export const lumoraRootSaga: readonly Workflow[] = [appointmentsSaga, departmentsSaga, providersSaga];
