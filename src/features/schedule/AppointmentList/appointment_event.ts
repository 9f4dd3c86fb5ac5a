/*
 * Records which appointment was tapped on the schedule and triggers an analytics event for it. The
 * details go into the session store first and the event comes second, an order that must stay
 * because the event relies on the stored record. The begin time is turned into texts by small
 * helpers, which give empty text for a time that can't be read.
 */
import type { AppointmentRecord, FilterListItem } from '../../../api/types/schedule';
import {
  get24HourTimeFromTimestampString,
  getContextDepartmentTimezone,
  getDateWithFormatForAttachments,
  getDifferenceInDays,
  getDuration,
  isTimeStampStringValid,
  readInstant,
} from '../../../foundation/dates';
import { EVENT_LABELS, EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { getZoneAbbreviation } from '../../../platform/time_zones';
import { EventService } from '../../../telemetry/event_service';
import { inNameOf } from '../../patient/access/open_patient';
import { isNameMasked } from './appointment_texts';

const FIELDS = LabelConstants.APPOINTMENT_CARD;

/**
 * The prefix stays "today_" for other days too; only the number after it tells how far the day is
 * from now.
 */
const selectionDay = (begin: AppointmentRecord['beginDateTime']) =>
  isTimeStampStringValid(begin) ? `today_${getDifferenceInDays(begin, new Date())}` : '';

/** "05 Jan 24 14:30:00 EST", whose last figures are hundredths of a second. */
const dateText = (begin: AppointmentRecord['beginDateTime']) => {
  // Date, clock time and abbreviation all use the zone of the department in context, not the
  // appointment's own, so the three parts agree.
  const zone = getContextDepartmentTimezone();
  const instant = readInstant(begin);
  if (Number.isNaN(instant)) return '';
  // The remainder by 1000 is the milliseconds: 250 gives 25, and 50 gives 5, which is padded to
  // "05".
  const hundredths = String(Math.floor((instant % 1000) / 10)).padStart(2, '0');
  const time = `${get24HourTimeFromTimestampString(begin, zone)}:${hundredths}`;
  // The abbreviation needs the instant as well as the zone, since New York is EST in January but
  // EDT in July.
  return `${getDateWithFormatForAttachments(begin, zone)} ${time} ${getZoneAbbreviation(zone, instant)}`;
};

/** Reports which appointment was tapped. The event reads the record back from the session store. */
export function reportAppointmentTap(
  appointment: AppointmentRecord,
  departments: readonly FilterListItem[] = [],
): void {
  const { beginDateTime, endDateTime, encounterStatus } = appointment;
  setValuesInCommonDataStore(KEYS.INVOKED_FROM, EVENT_LABELS.INVOKED_FROM_SCHEDULE_SCREEN);
  // Some names cross over: encounterState is stored as the encounter status, while encounterStatus
  // goes in capitals under the patient status. Without departments the list of ids is empty text.
  setValuesInCommonDataStore(KEYS.APPOINTMENT_CARD_DETAILS, {
    [FIELDS.APPOINTMENT_SELECTION_VIEW]: EVENT_LABELS.DAY_VIEW,
    [FIELDS.APPOINTMENT_DURATION]: getDuration(beginDateTime, endDateTime),
    [FIELDS.APPOINTMENT_CHECKOUT_TIME]: endDateTime,
    [FIELDS.APPOINTMENT_CHECKIN_TIME]: beginDateTime,
    [FIELDS.APPOINTMENT_DATE]: dateText(beginDateTime),
    [FIELDS.APPOINTMENT_SELECTION_DAY]: selectionDay(beginDateTime),
    [FIELDS.APPOINTMENT_TYPE]: appointment.apptTypeDescription,
    [FIELDS.ENCOUNTER_ID]: appointment.encounterId,
    [FIELDS.ENCOUNTER_STATUS]: appointment.encounterState,
    [FIELDS.ENCOUNTER_TYPE]: appointment.encounterType?.value,
    [FIELDS.PATIENT_STATUS]: encounterStatus?.toUpperCase(),
    [FIELDS.PRACTICE_ID]: getValuesFromCommonDataStore(KEYS.PRACTICE_ID),
    [FIELDS.IS_PATIENT_BLOCKED]: isNameMasked(appointment) ? '1' : '0',
    [FIELDS.DEPARTMENT_IDS]: departments.map(({ mlovId }) => mlovId).join(','),
  });
  // The gender here is the gender identity, unlike the permission check on the same tap, which
  // gets the sex assigned at birth.
  const { patientId, patientAge, genderIdentity: patientGender } = appointment;
  inNameOf({ patientId, patientAge, patientGender }, () =>
    EventService.getInstance().triggerAmplitude(
      EVENT_TYPES.PATIENT_LIST_SELECTION,
      SECTIONS.PATIENT_LIST,
      SECTIONS.APPOINTMENT,
    ),
  );
}
