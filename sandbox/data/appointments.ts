import type { AppointmentRecord } from '../../src/api/types/schedule';
import { addDays, dayIn, instantIn, isWeekend, usDate } from './dates';
import { departmentOf } from './departments';
import { ageOf, nameOf, patients } from './patients';
import type { Patient } from './patients';
import { random } from './random';
import { providers } from './staff';
import type { StaffMember } from './staff';

const types = [
  'Office Visit',
  'Follow Up',
  'Annual Physical',
  'New Patient',
  'Telehealth Visit',
  'Medication Check',
] as const;
const notes = [
  'Interpreter requested',
  'Bring recent lab results',
  'Prefers the ground floor room',
  'Running low on lisinopril, asks for a refill',
  'Daughter joins by phone',
];
const rooms = ['Waiting Room', 'Exam 1', 'Exam 2', 'Exam 3', 'Lab'];

/** How far a visit has come, going by the clock. */
const statusAt = (begin: Date, end: Date, now: Date, { pick, chance }: ReturnType<typeof random>) => {
  if (end <= now) return chance(0.85) ? 'Checked out' : 'Check-out';
  if (begin <= now) return pick(['Ready For Provider', 'With Staff', 'Ready For Staff']);
  return begin.getTime() - now.getTime() < 30 * 60_000 && chance(0.6) ? 'Arrived' : '';
};

const visit = (patient: Patient, source: ReturnType<typeof random>, begin: Date, end: Date, now: Date) => {
  const apptTypeDescription = source.pick(types);
  const encounterStatus = statusAt(begin, end, now, source);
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
    apptTypeDescription,
    encounterId: `e${patient.patientId}${begin.getTime() / 60_000}`,
    encounterStatus,
    encounterState: encounterStatus ? 'OPEN' : '',
    encounterType: { value: 'VISIT' },
    ...(encounterStatus && !encounterStatus.startsWith('Check')
      ? { patientLocation: { value: source.pick(rooms) } }
      : {}),
    appointmentNotes: source.chance(0.25) ? [{ note: source.pick(notes), isDisplayOnSchedule: true }] : [],
    isEncounterPrepAvailable: source.chance(0.3),
    isTelehealth: apptTypeDescription === 'Telehealth Visit',
    isUrgent: source.chance(0.06),
  };
};

/** An appointment with the fields by which the schedule is filtered. */
type Slot = AppointmentRecord & { beginDateTime: string; locationCode: string; userId: number };

/** One provider's day: from eight to five with a break at noon. Empty on weekends. */
const providerDay = (provider: StaffMember, date: string, now: Date) => {
  if (isWeekend(date)) return [];
  const source = random('appointments', provider.userId, date);
  const department = departmentOf(source.pick(provider.locationIds));
  const own = patients.filter((patient) => patient.locationId === department.locationId);
  const booked = source.sample(own, 24);
  const day: Slot[] = [];
  for (let minutes = 8 * 60; minutes < 17 * 60;) {
    const length = source.pick([15, 20, 30, 30, 45]);
    const begin = instantIn(department.timeZone, date, minutes);
    const end = new Date(begin.getTime() + length * 60_000);
    const patient = source.chance(0.88) ? booked.pop() : undefined;
    if (minutes < 12 * 60 || minutes >= 13 * 60) {
      day.push({
        scheduleEventId: `${provider.userId}-${date}-${minutes}`,
        beginDateTime: begin.toISOString(),
        endDateTime: end.toISOString(),
        timeZone: department.timeZone,
        userName: provider.fullName,
        userId: provider.userId,
        locationDisplay: department.locationName,
        locationCode: department.locationId,
        ...(patient ? visit(patient, source, begin, end, now) : { scheduleStateCode: 'Open' }),
      });
    }
    minutes += length;
  }
  return day;
};

/** All appointments that begin between two instants, at most 62 days of them. */
export const appointmentsBetween = (from: Date, to: Date, now = new Date()) => {
  const last = dayIn('UTC', to);
  const dates = [];
  for (let date = addDays(dayIn('UTC', from), -1); date <= last && dates.length < 62; date = addDays(date, 1))
    dates.push(date);
  return dates
    .flatMap((date) => providers.flatMap((provider) => providerDay(provider, date, now)))
    .filter(({ beginDateTime }) => new Date(beginDateTime) >= from && new Date(beginDateTime) <= to);
};
