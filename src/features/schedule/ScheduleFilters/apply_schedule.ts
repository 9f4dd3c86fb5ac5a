/*
 * Turns the filter selection into the schedule's request and carries out an Apply: it notes the
 * exit path, starts the load traces, hands request and filters to applyFilter, then records counts
 * and an event. The request builder is also used by the screen to check the length beforehand, so
 * both see the same address.
 */
import { getDefaultDateObj } from '../../../foundation/dates';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { appointments } from '../../../session/requests/schedule';
import type { RootState } from '../../../store/app_store';
import { SCHEDULE_FILTER_APPLY } from '../../../store/core/action_types';
import { EventService } from '../../../telemetry/event_service';
import { TraceNames } from '../../../telemetry/trace_names';
import { startTrace } from '../../../telemetry/traces';
import { applyFilter } from '../../filters/saved_filters';
import { dropDefaultValueFromSelectedStatusFilter, getFilterParams } from '../../filters/selection';

type Selection = RootState['scheduleFilterState']['data'];

const { APPOINTMENTS_LIST_LOAD, APPOINTMENTS_LIST_API_LOAD } = TraceNames.APPOINTMENTS_WORKFLOW;
const COUNT = LabelConstants.SCHEDULE_FILTERS_COUNT;

export const ScheduleFilterExitPathVariants = { APPLY: 'apply', CANCEL: 'cancel' } as const;

/** The day that the schedule shows, under the selection as it stands. */
export const getAppointmentsRequest = ({
  selectedDepartments,
  selectedProviders,
  selectedStatus,
}: Selection) => {
  // The day is read from the session store at each call, not taken from the selection; an unset or
  // empty value falls back to the default date.
  const day = getValuesFromCommonDataStore(KEYS.SCHEDULE_FILTERS_SELECTED_DATE) || getDefaultDateObj();
  // The default item means "All" and is dropped, so the request then names no status.
  const status = dropDefaultValueFromSelectedStatusFilter(selectedStatus);
  return appointments(
    true,
    String(day),
    getFilterParams(selectedDepartments, selectedProviders, status),
  ).build();
};

/**
 * Expects findObstacle to have passed, as nothing is checked again here.
 */
export function applySchedule(selection: Selection, isSetAsDefault: boolean): void {
  const { selectedDepartments, selectedProviders, selectedStatus } = selection;
  setValuesInCommonDataStore(KEYS.FILTER_EXIT_PATH, ScheduleFilterExitPathVariants.APPLY);
  // The schedule stops them.
  startTrace(APPOINTMENTS_LIST_LOAD);
  // Both traces start before the request goes out, so that its whole duration falls within them.
  startTrace(APPOINTMENTS_LIST_API_LOAD);
  const applied = {
    departments: selectedDepartments,
    physicians: selectedProviders,
    status: dropDefaultValueFromSelectedStatusFilter(selectedStatus),
  };
  const action = {
    type: SCHEDULE_FILTER_APPLY,
    payload: { appointmentsPayload: getAppointmentsRequest(selection) },
  };
  // Not awaited: the lines below run without waiting for the replies, so the counts and the event
  // describe the Apply itself and not its success.
  void applyFilter('AppointmentDefaultFilter', applied, isSetAsDefault, action, SCREENS.SCHEDULE_FILTERS);

  // Stored before the event is triggered. Parts that were never loaded count as 0 or an empty
  // list, and the status is kept as selected, with the default item that the request leaves out.
  setValuesInCommonDataStore(KEYS.SCHEDULE_FILTERS_COUNT, {
    [COUNT.SELECTED_DEPARTMENTS_COUNT]: selectedDepartments?.length ?? 0,
    [COUNT.SELECTED_PROVIDERS_COUNT]: selectedProviders?.length ?? 0,
    [COUNT.SELECTED_STATUS]: selectedStatus ?? [],
  });
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.FILTER_APPLY_EVENT,
    SECTIONS.OP_APPOINTMENT_FILTER_APPLIED,
    SECTIONS.OP_APPOINTMENT,
  );
}
