/*
 * Defines the request for a day's appointments: the arguments are kept when the definition is made
 * and handed to the payload builder at each build.
 */
import { appointmentsRequestPayload } from '../../api/builders/schedule';
import type { AppointmentRecord } from '../../api/types/schedule';
import { APIMETHODS } from '../../foundation/api_methods';
import { GET_APPOINTMENTS_LIST } from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';

/** The appointments of one day; the home screen counts those that the schedule lists. */
export const appointments = (
  ...query: Parameters<typeof appointmentsRequestPayload>
): RequestDefinition<AppointmentRecord[]> => ({
  build: () => appointmentsRequestPayload(...query),
  action: GET_APPOINTMENTS_LIST,
  carry: (appointmentsPayload) => ({ appointmentsPayload }),
  // The day is no part of the path, so definitions for different days read the same place.
  select: (state) => state.appointments.appointmentDetails,
  method: APIMETHODS.APPOINTMENTS,
  trace: TraceNames.APPOINTMENTS_WORKFLOW.APPOINTMENTS_LIST_API_LOAD,
});
