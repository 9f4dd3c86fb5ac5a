import { getFromDateISOString, getToDateISOString } from '../../foundation/dates';
import { getAPIURL } from '../endpoints';
import type { InboxCountReply } from '../types/inbox';
import type { PatientSearchResult } from '../types/patient';
import type { AppointmentRecord } from '../types/schedule';
import { getInboxCountUrl, getPatientSearchUrl } from '../urls';
import { get } from './get';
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
  const optional = {
    fromDate: day && getFromDateISOString(day),
    toDate: day && getToDateISOString(day),
    locationId: filter?.locationId,
    userId: filter?.userId,
    status: filter?.status,
  };
  return [
    `?includeOpenAppointment=${includeOpenAppointment}&isDadezaR=true&content-type=application%2Fjson`,
    ...Object.entries(optional).flatMap(([name, value]) => (value ? [`${name}=${value}`] : [])),
  ].join('&');
};

export const appointmentsRequestPayload = (...query: Parameters<typeof getAppointmentParamString>) =>
  get<AppointmentRecord[]>(getAPIURL('GET_APPOINTMENTS_URL') + getAppointmentParamString(...query));

export const getInboxCountPayload = ({ userNames, locationId }: InboxFilterParams) =>
  get<InboxCountReply>(getInboxCountUrl(), {
    userName: userNames,
    locationId,
    userId: '0',
    isDadezaR: true,
    allowUserFilter: true,
  });

export const patientSearchPayload = (text: string, field: string) =>
  get<PatientSearchResult[]>(getPatientSearchUrl(text, field));

export const recentSuggestionsPayload = () => get(getAPIURL('GET_RECENT_SUGGESTIONS'));

export const recentEncounterPayload = () => get(getAPIURL('GET_RECENT_ENCOUNTERS'));

export const recentEncounterByPatientPayload = () => get(getAPIURL('GET_RECENT_ENCOUNTERS_BY_PATIENT_TYPE'));
