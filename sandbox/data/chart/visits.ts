import type { VisitEncounter } from '../../../src/api/types/chart';
import { recentAppointments } from '../appointments';
import type { Slot } from '../appointments';
import { addDays, daysAgo, instantIn, isWeekend } from '../dates';
import { departmentOf } from '../departments';
import { perPatient, visitIdOf } from './ids';
import { yearsOf } from '../patients';
import type { Patient } from '../patients';
import { problemsOf } from './problems';
import type { Problem } from './problems';
import { random } from '../random';
import { providerOf } from '../staff';
import type { StaffMember } from '../staff';

/** One time that the patient was seen; vitals, orders and documents belong to one. */
export interface Visit {
  id: string;
  begin: Date;
  /** The calendar day at the department. */
  date: string;
  reason: string;
  provider: StaffMember;
  locationId: string;
  isCheckUp: boolean;
  /** What was looked after. */
  problems: Problem[];
  isClosed: boolean;
  /** Orders were written without seeing the patient. */
  isOrdersOnly?: true;
}

/** The schedule tells of this many days; what lies further back is the chart's own. */
const scheduledDays = 3;

const activeOn = (problems: Problem[], date: string) =>
  problems.filter(({ onset, ended }) => onset <= date && (!ended || ended >= date));

const visitAt = (patient: Patient, date: string, minutes: number, isCheckUp: boolean): Visit => {
  const begin = instantIn(departmentOf(patient.locationId).timeZone, date, minutes);
  const problems = activeOn(problemsOf(patient), date);
  const isNew = problems.find(({ onset }) => onset === date);
  const follow = problems[0] ? `${problems[0].condition.name} follow-up` : 'Follow-up';
  return {
    id: visitIdOf(patient, begin),
    begin,
    date,
    provider: providerOf(patient.providerId),
    locationId: patient.locationId,
    isCheckUp,
    problems: isNew && !isCheckUp ? [isNew] : problems,
    reason: isCheckUp
      ? yearsOf(patient, date) < 18
        ? 'Well-child visit'
        : 'Annual physical'
      : (isNew?.condition.name ?? follow),
    isClosed: true,
  };
};

const ofAppointment = ({ begin, type, provider, locationId }: Slot, patient: Patient): Visit => {
  const date = begin.toISOString().slice(0, 10);
  const problems = activeOn(problemsOf(patient), date);
  return {
    id: visitIdOf(patient, begin),
    begin,
    date,
    reason: type === 'Follow Up' && problems[0] ? `${problems[0].condition.name} follow-up` : type,
    provider,
    locationId,
    isCheckUp: type === 'Annual Physical' || type === 'New Patient',
    problems,
    isClosed: random('closed', patient.patientId, date).chance(0.5),
  };
};

/** All visits before today, the latest first. */
export const visitsOf = perPatient('visits', (patient, source): Visit[] => {
  const problems = problemsOf(patient);
  const chronic = problems.filter(({ condition }) => condition.course === 'CHRONIC');
  const days = new Map<string, boolean>();
  const plan = (date: string, isCheckUp: boolean) => {
    const workday = isWeekend(date) ? addDays(date, -2) : date;
    if (workday > patient.born && workday > daysAgo(6 * 365) && workday < daysAgo(scheduledDays))
      days.set(workday, isCheckUp);
  };
  for (const { condition, onset } of problems) if (condition.course === 'ACUTE') plan(onset, false);
  const perYear = Math.min(2, chronic.length);
  for (let year = 0; year < 6; year++) {
    plan(daysAgo(year * 365 + source.int(20, 330)), true);
    for (let nth = 0; nth < perYear; nth++) plan(daysAgo(year * 365 + source.int(10, 360)), false);
  }
  // Small children come often.
  for (const month of [1, 2, 4, 6, 9, 12, 15, 18, 24]) plan(addDays(patient.born, month * 30 + 3), true);

  return [
    ...[...days].map(([date, isCheckUp]) => visitAt(patient, date, source.int(32, 66) * 15, isCheckUp)),
    ...recentAppointments(patient, scheduledDays, 1).map((slot) => ofAppointment(slot, patient)),
  ].sort((a, b) => b.begin.getTime() - a.begin.getTime());
});

/** Today's visit, from the time at which it begins. */
export const visitToday = (patient: Patient, now = new Date()): Visit[] =>
  recentAppointments(patient, 0, 0)
    .filter(({ begin }) => begin <= now)
    .map((slot) => ({ ...ofAppointment(slot, patient), isClosed: false }));

const errands = ['Medication refills', 'Standing lab orders', 'Supplies for home'];

export const orderGroupsOf = perPatient('order groups', (patient, source): Visit[] =>
  Array.from({ length: source.int(0, 3) }, () => ({
    ...visitAt(patient, daysAgo(source.int(scheduledDays, 700)), source.int(32, 66) * 15 + 5, false),
    reason: source.pick(errands),
    isOrdersOnly: true,
  })),
);

/** Everything that counts as an encounter with the patient, up to now. */
export const encountersOf = (patient: Patient) => [
  ...visitToday(patient),
  ...visitsOf(patient),
  ...orderGroupsOf(patient),
];

export const visitEncounter = (visit: Visit): VisitEncounter => ({
  encounterId: visit.id,
  encounterTypeString: visit.isOrdersOnly ? 'ORDERSONLY' : 'VISIT',
  encounterCurrentStatus: visit.isClosed ? 'CLOSED' : 'OPEN',
  reasonForVisit: visit.reason,
  registrationDateTime: visit.begin.toISOString(),
  attendingPhysician: visit.provider.fullName,
  userFirstName: visit.provider.firstName,
  userLastName: visit.provider.lastName,
  specialty: visit.provider.speciality || null,
});
