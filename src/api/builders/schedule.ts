/*
 * Describes the requests behind the schedule, the inbox count, the patient search and the recent
 * lists. Appointments build their own query: getAppointmentParamString turns a day and a filter
 * into text, which appointmentsRequestPayload appends to the endpoint's URL, whereas the inbox
 * count hands its parameters to get as an object.
 */
import { getFromDateISOString, getToDateISOString } from '../../foundation/dates';
import { getAPIURL } from '../endpoints';
import { aList, aRecord } from '../reply_form';
import type { InboxCountReply } from '../types/inbox';
import type { PatientSearchResult } from '../types/patient';
import type { AppointmentRecord } from '../types/schedule';
import { getInboxCountUrl, getPatientSearchUrl } from '../urls';
import { get, getAsItIs } from './get';
import type { InboxFilterParams } from './inbox';

/** Ids joined by commas; a member that is missing or empty does not narrow the list. */
export interface ScheduleFilterParams {
  locationId?: string;
  userId?: string;
  status?: string;
}

/** The service expects these values as they are: digits, commas, ISO dates and fixed codes. */
export const getAppointmentParamString = (
  includeOpenAppointment: boolean,
  day?: string | null,
  filter?: ScheduleFilterParams | null,
) => {
  // One day supplies both bounds. A null, missing or empty day short-circuits at &&, so no date is
  // computed from it and neither bound is sent.
  const optional = {
    fromDate: day && getFromDateISOString(day),
    toDate: day && getToDateISOString(day),
    locationId: filter?.locationId,
    userId: filter?.userId,
    status: filter?.status,
  };
  // The first element brings the "?" and the join adds each "&" between parts. A locationId of
  // "12,15" with no day and no other filter appends just &locationId=12,15.
  return [
    `?includeOpenAppointment=${includeOpenAppointment}&isDadezaR=true&content-type=application%2Fjson`,
    ...Object.entries(optional).flatMap(([name, value]) => (value ? [`${name}=${value}`] : [])),
  ].join('&');
};

/**
 * Borrows its parameters from getAppointmentParamString, so a change to that signature reaches the
 * callers here through the type check.
 */
export const appointmentsRequestPayload = (...query: Parameters<typeof getAppointmentParamString>) =>
  get(
    getAPIURL('GET_APPOINTMENTS_URL') + getAppointmentParamString(...query),
    aList<AppointmentRecord>('appointmentNotes'),
  );

export const getInboxCountPayload = ({ userNames, locationId }: InboxFilterParams) =>
  get(getInboxCountUrl(), aRecord<InboxCountReply>(), {
    userName: userNames,
    locationId,
    userId: '0',
    isDadezaR: true,
    allowUserFilter: true,
  });

export const patientSearchPayload = (text: string, field: string) =>
  get(getPatientSearchUrl(text, field), aList<PatientSearchResult>());

export const recentSuggestionsPayload = () => getAsItIs(getAPIURL('GET_RECENT_SUGGESTIONS'));

export const recentEncounterPayload = () => getAsItIs(getAPIURL('GET_RECENT_ENCOUNTERS'));

export const recentEncounterByPatientPayload = () =>
  getAsItIs(getAPIURL('GET_RECENT_ENCOUNTERS_BY_PATIENT_TYPE'));
