import { getDepartmentsPayload, getProvidersPayload } from '../../api/builders/session';
import type { DepartmentRecord, ProviderRecord } from '../../api/types/schedule';
import { APIMETHODS } from '../../foundation/api_methods';
import { GET_DEPARTMENTS, GET_PROVIDERS } from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';

// What the sign-in loads for the whole session.

export const departments: RequestDefinition<DepartmentRecord[]> = {
  build: getDepartmentsPayload,
  action: GET_DEPARTMENTS,
  select: (state) => state.departments.data,
  method: APIMETHODS.DEPARTMENTS,
  trace: TraceNames.PROFILE_WORKFLOW.DEPARTMENTS_LIST_LOAD,
};

export const providers: RequestDefinition<ProviderRecord[]> = {
  build: getProvidersPayload,
  action: GET_PROVIDERS,
  select: (state) => state.providers.data,
  method: APIMETHODS.PRACTITIONERS,
  trace: TraceNames.APPOINTMENTS_WORKFLOW.GET_PROVIDERS_LOAD,
};
