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
/** What a day is made of: most people come for the same few things. */
const mixture = Object.entries({
  'Office Visit': 5,
  'Follow Up': 5,
  'Medication Check': 3,
  'Telehealth Visit': 2,
  'Annual Physical': 2,
  'New Patient': 1,
}).flatMap(([type, share]) => Array<Slot['type']>(share).fill(type as Slot['type']));
const notes = [
  'Interpreter requested',
  'Bring recent lab results',
  'Prefers the ground floor room',
  'Asks for a refill of a regular medication',
  'A relative joins by phone',
  'Has moved the appointment twice; please confirm by phone the day before, since the patient comes from far away',
];
/** What becomes of the visits of a day, one after the other. */
const fates = [
  ...(['kept', 'kept', 'late', 'kept', 'kept', 'cancelled'] as const),
  ...(['kept', 'kept', 'late', 'kept', 'missed', 'kept', 'kept'] as const),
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
  fate: (typeof fates)[number];
  patient?: Patient;
}

const days = new Map<string, Slot[]>();

const ownPatients = (provider: StaffMember, locationId: string) =>
  patients.filter((patient) => patient.providerId === provider.userId && patient.locationId === locationId);

const dayNumber = (date: string) => Date.parse(date) / 86_400_000;

/** Patients come to their own provider, and not again for some days. */
const expected = (own: Patient[], date: string) => {
  const interval = Math.max(4, Math.floor(own.length / 20));
  return own.filter((_, index) => index % interval === dayNumber(date) % interval);
};

/** Every full day shows what the app must handle: a patient who is refused, a restricted one, and a long name. */
const bookSpecialCases = (slots: Slot[], own: Patient[], date: string) => {
  const special = [
    own.filter(({ access }) => access === 'blocked'),
    own.filter(({ access }) => access === 'restricted'),
    own.filter((patient) => patient.access === 'open' && nameOf(patient).length > 30),
  ];
  special.forEach((group, index) => {
    const slot = slots[3 + index * 4];
    const next = group[dayNumber(date) % group.length];
    if (slot && next && !slots.some(({ patient }) => patient && group.includes(patient))) slot.patient = next;
  });
};

/** From eight to five, on weekends the morning alone. But whoever looks at today sees visits around now. */
const openingHours = (timeZone: string, date: string): [opening: number, closing: number] => {
  const closing = isWeekend(date) ? 13 : 17;
  const now = new Date();
  const hour = Math.floor((now.getTime() - instantIn(timeZone, date, 0).getTime()) / 3_600_000);
  if (date !== dayIn(timeZone, now) || (hour >= 7 && hour < closing)) return [8, closing];
  const opening = Math.min(Math.max(0, hour - 4), 15);
  return [opening, opening + 9];
};

const makeDay = (provider: StaffMember, date: string): Slot[] => {
  const source = random('appointments', provider.userId, date);
  const { locationId, timeZone } = departmentOf(source.pick(provider.locationIds));
  const own = ownPatients(provider, locationId);
  const waiting = expected(own, date);
  // Busy providers have a full day, the others open times between their patients.
  const demand = Math.min(0.92, waiting.length / 16);
  const slots: Slot[] = [];
  const [opening, closing] = openingHours(timeZone, date);
  for (let minutes = opening * 60; minutes < closing * 60;) {
    const type = source.pick(mixture);
    const length = source.pick(types[type]);
    const patient = source.chance(demand)
      ? waiting.splice(source.int(0, waiting.length - 1), 1)[0]
      : undefined;
    const begin = instantIn(timeZone, date, minutes);
    const end = new Date(begin.getTime() + length * 60_000);
    slots.push({
      id: `${provider.userId}-${date}-${minutes}`,
      begin,
      end,
      type,
      provider,
      locationId,
      fate: fates[(slots.length + dayNumber(date)) % fates.length]!,
      patient,
    });
    minutes += length;
    if (minutes >= 12 * 60 && minutes < 13 * 60) minutes = 13 * 60;
  }
  if (demand > 0.8) bookSpecialCases(slots, own, date);
  return slots;
};

/** One provider's day, with a break at noon. */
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
    .filter((slot) => slot.patient === patient && slot.fate !== 'cancelled' && slot.fate !== 'missed');
};

/** How far a visit has come, going by the clock. */
const statusAt = ({ id, begin, end, fate }: Slot, now: Date) => {
  const { chance } = random('status', id);
  const minutes = (now.getTime() - begin.getTime()) / 60_000;
  const length = (end.getTime() - begin.getTime()) / 60_000;
  if (fate === 'cancelled') return 'Cancelled';
  if (fate === 'missed') return minutes < length ? '' : 'No show';
  const since = fate === 'late' ? minutes - 25 : minutes;
  if (since < -30) return '';
  if (since < 0) return fate === 'kept' && chance(0.6) ? 'Arrived' : '';
  if (since < length / 4) return 'Ready For Staff';
  if (since < length / 2) return 'With Staff';
  if (since < length) return 'Ready For Provider';
  return since > length + 20 && chance(0.9) ? 'Checked out' : 'Check-out';
};

/** The stages at which the patient is in the house. */
const stagesWithin = ['Arrived', 'Ready For Staff', 'With Staff', 'Ready For Provider'];
export const isCheckedIn = ({ encounterStatus = '' }: AppointmentRecord) =>
  stagesWithin.includes(encounterStatus);

const booking = (patient: Patient, slot: Slot, now: Date) => {
  const source = random('booking', slot.id);
  const encounterStatus = statusAt(slot, now);
  return {
    patientId: patient.patientId,
    patientName: nameOf(patient),
    alternateFirstName: patient.alternateFirstName,
    bannerDisplayName: nameOf(patient),
    patientDob: usDate(patient.born),
    patientAge: ageOf(patient),
    patientSexDisplay: patient.sex === 'F' ? 'Female' : 'Male',
    genderIdentity: patient.identity.marker,
    assignedSexAtBirth: patient.sex,
    apptTypeDescription: slot.type,
    encounterId: visitIdOf(patient, slot.begin),
    encounterStatus,
    encounterState: ['', 'Cancelled', 'No show'].includes(encounterStatus) ? '' : 'OPEN',
    encounterType: { value: 'VISIT' },
    isEncounterPrepAvailable: source.chance(0.3),
    isTelehealth: slot.type === 'Telehealth Visit',
    isUrgent: source.chance(0.06),
    appointmentNotes: source.chance(0.25) ? [{ note: source.pick(notes), isDisplayOnSchedule: true }] : [],
    ...(isCheckedIn({ encounterStatus }) &&
      slot.type !== 'Telehealth Visit' && { patientLocation: { value: source.pick(rooms) } }),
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
