import type { AppointmentRecord } from '../../src/api/types/schedule';
import { addDays, dayIn, daysAgo, instantIn, isWeekend, usDate } from './dates';
import { departmentOf } from './departments';
import { visitIdOf } from './chart/ids';
import { ageOf, nameOf, patients } from './patients';
import type { Patient } from './patients';
import { random } from './random';
import { providerOf, providers } from './staff';
import type { StaffMember } from './staff';

/** With the minutes that they may take. */
const types = {
  'Office Visit': [20, 30],
  'Follow Up': [15, 20, 30],
  'Annual Physical': [45],
  'New Patient': [45, 60],
  'Telehealth Visit': [15, 20],
  'Medication Check': [15],
};
const notes = [
  'Interpreter requested',
  'Bring recent lab results',
  'Prefers the ground floor room',
  'Asks for a refill of a regular medication',
  'A relative joins by phone',
];
const rooms = ['Waiting Room', 'Exam 1', 'Exam 2', 'Exam 3', 'Lab'];

/** A time in a provider's day, booked or open. */
export interface Slot {
  id: string;
  begin: Date;
  end: Date;
  type: keyof typeof types;
  provider: StaffMember;
  locationId: string;
  patient?: Patient;
}

const days = new Map<string, Slot[]>();

/** Patients come to their own provider, and not again for some days. */
const interval = 4;

const expected = (provider: StaffMember, locationId: string, date: string) => {
  const own = patients.filter(
    (patient) => patient.providerId === provider.userId && patient.locationId === locationId,
  );
  const turn = (Date.parse(date) / 86_400_000) % interval;
  return own.filter((_, index) => index % interval === turn);
};

const makeDay = (provider: StaffMember, date: string): Slot[] => {
  const source = random('appointments', provider.userId, date);
  const { locationId, timeZone } = departmentOf(source.pick(provider.locationIds));
  const waiting = expected(provider, locationId, date);
  // Busy providers have a full day, the others open times between their patients.
  const demand = Math.min(0.92, waiting.length / 16);
  const slots: Slot[] = [];
  const closing = (isWeekend(date) ? 13 : 17) * 60;
  for (let minutes = 8 * 60; minutes < closing;) {
    const type = source.pick(Object.keys(types) as Slot['type'][]);
    const length = source.pick(types[type]);
    const patient = source.chance(demand) ? waiting.pop() : undefined;
    const begin = instantIn(timeZone, date, minutes);
    const end = new Date(begin.getTime() + length * 60_000);
    slots.push({
      id: `${provider.userId}-${date}-${minutes}`,
      begin,
      end,
      type,
      provider,
      locationId,
      patient,
    });
    minutes += length;
    if (minutes >= 12 * 60 && minutes < 13 * 60) minutes = 13 * 60;
  }
  return slots;
};

/** One provider's day: from eight to five with a break at noon, on weekends the morning alone. */
const dayOf = (provider: StaffMember, date: string) => {
  const key = `${provider.userId} ${date}`;
  const slots = days.get(key) ?? makeDay(provider, date);
  days.set(key, slots);
  return slots;
};

/** The patient's appointments of the last days, which their chart shows as visits. */
export const recentAppointments = (patient: Patient, fromDaysAgo: number, toDaysAgo: number) => {
  const provider = providerOf(patient.providerId);
  return Array.from({ length: fromDaysAgo - toDaysAgo + 1 }, (_, index) => daysAgo(toDaysAgo + index))
    .flatMap((date) => dayOf(provider, date))
    .filter((slot) => slot.patient === patient);
};

/** How far a visit has come, going by the clock. */
const statusAt = ({ id, begin, end }: Slot, now: Date) => {
  const { pick, chance } = random('status', id);
  if (end <= now) return chance(0.85) ? 'Checked out' : 'Check-out';
  if (begin <= now) return pick(['Ready For Provider', 'With Staff', 'Ready For Staff']);
  return begin.getTime() - now.getTime() < 30 * 60_000 && chance(0.6) ? 'Arrived' : '';
};

const booking = (patient: Patient, slot: Slot, now: Date) => {
  const source = random('booking', slot.id);
  const encounterStatus = statusAt(slot, now);
  const isHere = encounterStatus && !encounterStatus.startsWith('Check');
  return {
    patientId: patient.patientId,
    patientName: nameOf(patient),
    alternateFirstName: patient.alternateFirstName,
    bannerDisplayName: nameOf(patient),
    patientDob: usDate(patient.born),
    patientAge: ageOf(patient),
    patientSexDisplay: patient.sex === 'F' ? 'Female' : 'Male',
    genderIdentity: patient.sex,
    assignedSexAtBirth: patient.sex,
    apptTypeDescription: slot.type,
    encounterId: visitIdOf(patient, slot.begin),
    encounterStatus,
    encounterState: encounterStatus ? 'OPEN' : '',
    encounterType: { value: 'VISIT' },
    isEncounterPrepAvailable: source.chance(0.3),
    isTelehealth: slot.type === 'Telehealth Visit',
    isUrgent: source.chance(0.06),
    appointmentNotes: source.chance(0.25) ? [{ note: source.pick(notes), isDisplayOnSchedule: true }] : [],
    ...(isHere && { patientLocation: { value: source.pick(rooms) } }),
  };
};

/** An appointment with the fields by which the schedule is filtered. */
type Entry = AppointmentRecord & { locationCode: string; userId: number };

const entryAt =
  (now: Date) =>
  (slot: Slot): Entry => ({
    scheduleEventId: slot.id,
    beginDateTime: slot.begin.toISOString(),
    endDateTime: slot.end.toISOString(),
    timeZone: departmentOf(slot.locationId).timeZone,
    userName: slot.provider.fullName,
    userId: slot.provider.userId,
    locationDisplay: departmentOf(slot.locationId).locationName,
    locationCode: slot.locationId,
    ...(slot.patient ? booking(slot.patient, slot, now) : { scheduleStateCode: 'Open' }),
  });

/** All appointments that begin between two instants, at most 62 days of them. */
export const appointmentsBetween = (from: Date, to: Date, now = new Date()) => {
  const last = dayIn('UTC', to);
  const dates = [];
  for (let date = addDays(dayIn('UTC', from), -1); date <= last && dates.length < 62; date = addDays(date, 1))
    dates.push(date);
  return dates
    .flatMap((date) => providers.flatMap((provider) => dayOf(provider, date)))
    .filter(({ begin }) => begin >= from && begin <= to)
    .map(entryAt(now));
};
