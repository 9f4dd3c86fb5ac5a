/*
 * Declares the departments, the providers and the appointments of the schedule as records, each a
 * slice with its workflow. All three pass replies through withoutNulls, so readers meet no null
 * entries in the lists.
 */
import type { AppointmentRecord, DepartmentRecord, ProviderRecord } from '../../api/types/schedule';
import {
  GET_APPOINTMENTS_LIST,
  GET_DEPARTMENTS,
  GET_PROVIDERS,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_DEPARTMENTS,
  RESET_PROVIDERS,
} from '../core/action_types';
import { record } from '../core/record';
import { withoutNulls } from '../core/request';

/**
 * Has a reset action of its own besides the two logouts, so the departments can be dropped while
 * the user stays signed in.
 */
export const [DepartmentsSlice, departmentsSaga] = record<DepartmentRecord[]>({
  name: 'Departments',
  set: 'setDepartments',
  reset: 'resetDepartments',
  saga: 'departmentsSaga',
  on: GET_DEPARTMENTS,
  worker: 'fetchDepartments',
  keeps: withoutNulls,
  guard: 'body',
  settles: true,
  resetWorker: 'resetDepts',
  resets: [LOGOUT, RESET_DEPARTMENTS, PARTIAL_LOGOUT],
});

export const [ProvidersSlice, providersSaga] = record<ProviderRecord[]>({
  name: 'Providers',
  set: 'setProviders',
  reset: 'resetProviders',
  saga: 'providersSaga',
  on: GET_PROVIDERS,
  worker: 'fetchProviders',
  keeps: withoutNulls,
  guard: 'body',
  settles: true,
  resetWorker: 'resetProvidersState',
  resets: [LOGOUT, RESET_PROVIDERS, PARTIAL_LOGOUT],
});

/**
 * Stores the body under appointmentDetails, so the visits are found in its reply. Opens with
 * isError set, before anything has been requested.
 */
export const [appointmentsSlice, appointmentsSaga] = record<AppointmentRecord[], 'appointmentDetails'>({
  name: 'appointments',
  field: 'appointmentDetails',
  set: 'setAppointments',
  reset: 'resetAppointments',
  error: 'setAppointmentsError',
  initial: { isError: true },
  hidesLoading: false,
  saga: 'appointmentsSaga',
  on: GET_APPOINTMENTS_LIST,
  worker: 'fetchAppointments',
  keeps: withoutNulls,
  request: 'appointmentsPayload',
  guard: 'none',
  resetWorker: 'resetAppointmentsData',
});
