/*
 * Derives from an appointment record the texts and the color that a card shows. The functions only
 * read the record, so the card and the tap report can share them. Whether a name is masked is
 * decided from its formatted form, and the demographics follow that decision.
 */
import type { AppointmentRecord } from '../../../api/types/schedule';
import { Colors } from '../../../components/theme/palette';
import { LD_CONFIGS, readConfigValue } from '../../../foundation/config_flags';
import {
  get2DigitTimeFromTimestampString,
  getDateWithformatWithoutTimestamp,
} from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { getFormatedPatientName } from '../../../foundation/patient_context';
import { byCode } from '../../../foundation/service_codes';

const STATUS = LabelConstants.ENCOUNTER_STATUS_TYPE;

/**
 * Statuses that aren't listed get the fallback color below.
 */
const statusColors: Partial<Record<string, string>> = {
  [STATUS.READY_FOR_PROVIDER]: Colors.corviaLimeDark,
  [STATUS.READY_FOR_STAFF]: Colors.corviaHoneyDark,
  [STATUS.ARRIVED]: Colors.corviaPurple85,
  [STATUS.WITH_STAFF]: Colors.corviaForge100,
};

/**
 * The lookup forgives case and outer blanks: "READY FOR PROVIDER " finds the same color as "Ready
 * For Provider".
 */
export const colorOfStatus = ({ encounterStatus }: AppointmentRecord): string =>
  byCode(statusColors, encounterStatus) ?? Colors.corviaCarbon02;

/** ["09:05", "AM"] */
export const startTimeOf = ({ beginDateTime, timeZone }: AppointmentRecord): [string, string] | undefined => {
  if (!beginDateTime) return undefined;
  const text = get2DigitTimeFromTimestampString(beginDateTime, timeZone);
  // Splits a text such as "02:30 PM" into "02:30" and "PM". Whatever lacks "AM" counts as PM, so
  // this relies on a twelve-hour format.
  return [text.replace(/AM|PM/, '').trim(), text.includes('AM') ? 'AM' : 'PM'];
};

/**
 * An alternate first name replaces the first: "Robert Lane" with "Bob" becomes "Bob Lane".
 */
export const nameOf = ({ patientName, alternateFirstName }: AppointmentRecord) =>
  getFormatedPatientName(patientName, alternateFirstName);

/** With no masking text set, the practice masks every name. */
export const isNameMasked = (appointment: AppointmentRecord): boolean =>
  nameOf(appointment)?.includes(readConfigValue(LD_CONFIGS.OTHERS.PATIENT_LASTNAME_MASKINGTEXT)) ?? false;

/** Age, sex and date of birth; a dash for a patient whose name is masked. */
export const demographicsOf = (appointment: AppointmentRecord): string[] => {
  // Has to come first, so that no fact about a masked patient is returned.
  if (isNameMasked(appointment)) return ['-'];
  const { patientAge, patientSexDisplay, patientDob } = appointment;
  // "45yo" becomes "45 yo" and "male" becomes "M". Empty parts drop out, so the result may be an
  // empty list.
  return [
    patientAge?.replace('yo', ' yo'),
    patientSexDisplay?.charAt(0).toUpperCase(),
    getDateWithformatWithoutTimestamp(patientDob),
  ].filter((text): text is string => Boolean(text));
};

/**
 * Skips null entries, empty notes and those not flagged for the schedule. The result is empty text
 * when none is left, which the card checks for.
 */
export const notesOf = ({ appointmentNotes }: AppointmentRecord): string =>
  (appointmentNotes ?? [])
    .flatMap((one) => (one?.isDisplayOnSchedule && one.note ? [one.note] : []))
    .join('; ');
