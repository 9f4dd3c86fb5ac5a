/*
 * Answers the schedule's request for the appointments of a time span. The query's text is first
 * turned into dates and lists, then one filter applies the conditions, where a missing location,
 * user or status restricts nothing.
 */
import type { AppointmentRecord } from '../../src/api/types/schedule';
import { appointmentsBetween, isCheckedIn } from '../data/appointments';
import { Refusal } from '../service/router';
import type { Routes } from '../service/router';

const instant = (text: string | null, otherwise: number) => {
  // Null and '' take the fallback; other text that Date.parse cannot read becomes NaN and is
  // refused.
  const time = text ? Date.parse(text) : otherwise;
  if (Number.isNaN(time)) throw new Refusal(400, 'The request holds an unreadable date.');
  return new Date(time);
};

/**
 * '102,,103' gives ['102', '103']; null and '' give an empty list.
 */
const listed = (text: string | null) => text?.split(',').filter(Boolean) ?? [];

/** What each status of the schedule filter lets through. */
const statuses: Record<string, (appointment: AppointmentRecord) => boolean> = {
  '2': isCheckedIn,
  '3': ({ encounterStatus }) => encounterStatus === 'Checked out',
  '4': ({ encounterStatus }) => encounterStatus === 'Check-out',
  f: ({ patientId }) => patientId !== undefined,
};

export const schedule: Routes = {
  'GET interface/Appointments': ({ query }) => {
    // setUTCHours returns milliseconds, so the default span is the current day in UTC.
    const midnight = new Date().setUTCHours(0, 0, 0, 0);
    const from = instant(query.get('fromDate'), midnight);
    const to = instant(query.get('toDate'), midnight + 24 * 60 * 60 * 1000);
    const locations = listed(query.get('locationId'));
    const users = listed(query.get('userId'));
    const status = query.get('status');
    // A status without an entry in statuses matches no appointment, since undefined is not true.
    return appointmentsBetween(from, to).filter(
      (appointment) =>
        (query.get('includeOpenAppointment') === 'true' || appointment.patientId) &&
        (!locations.length || locations.includes(appointment.locationCode)) &&
        (!users.length || users.includes(String(appointment.userId))) &&
        (!status || statuses[status]?.(appointment) === true),
    );
  },
};
