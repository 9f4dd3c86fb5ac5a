/*
 * Puts together a patient's encounters from the schedule and from invented history. For the past,
 * visitsOf first gathers days with an occasion in a map, then visitAt turns each day into a visit;
 * slots of the last few days come from the schedule through ofAppointment. visitToday and
 * orderGroupsOf add today's visits and orders written without one, and encountersOf joins all
 * three. visitEncounter finally gives a visit the shape of the API.
 */
import type { VisitEncounter } from '../../../src/api/types/chart';
import { recentAppointments } from '../appointments';
import type { Slot } from '../appointments';
import { addDays, daysAgo, instantIn, today, workday } from '../dates';
import { departmentOf } from '../departments';
import { perPatient, visitIdOf } from './ids';
import { yearsOf } from '../patients';
import type { Patient } from '../patients';
import { pregnanciesOf } from './pregnancies';
import { problemsOf } from './problems';
import type { Problem } from './problems';
import { random } from '../random';
import { providerOf } from '../staff';
import type { StaffMember } from '../staff';

/** One time that the patient was seen; vitals, orders and documents belong to one. */
export interface Visit {
  /**
   * Made from the patient and the moment of beginning, so two visits of one patient need different
   * begin times to be told apart.
   */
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
  /** Nobody could measure the patient or take a sample. */
  isRemote?: boolean;
}

/** What brings the patient. */
type Occasion = 'checkUp' | 'pregnancy' | 'problem';

/** The schedule tells of this many days; what lies further back is the chart's own. */
const scheduledDays = 3;

/**
 * Both ends count: a problem from 2020-03-01 to 2020-03-10 is active on either day. One without an
 * end stays active from its onset.
 */
export const problemsAt = (patient: Patient, date: string) =>
  problemsOf(patient).filter(({ onset, ended }) => onset <= date && (!ended || ended >= date));

const isChronic = ({ condition }: Problem) => condition.course === 'CHRONIC';

/**
 * Takes the first chronic problem in list order. Without one the result is undefined, which lets
 * the callers fall back with ??.
 */
const followUpOf = (problems: Problem[]) => {
  const followed = problems.find(isChronic);
  return followed && `${followed.condition.name} follow-up`;
};

const checkUpOf = (patient: Patient, date: string) =>
  yearsOf(patient, date) < 18 ? 'Well-child visit' : 'Annual physical';

/**
 * The minutes count from midnight at the department: 32 × 15 = 480 is 8:00, and 66 × 15 = 990 is
 * 16:30.
 */
const visitAt = (patient: Patient, date: string, minutes: number, occasion: Occasion): Visit => {
  const begin = instantIn(departmentOf(patient.locationId).timeZone, date, minutes);
  const problems = problemsAt(patient, date);
  // A problem that began on this very day becomes the reason and the only problem of the visit.
  // Otherwise all active ones are listed and the first chronic one names the follow-up.
  const found = occasion === 'problem' ? problems.find(({ onset }) => onset === date) : undefined;
  const reasons: Record<Occasion, string> = {
    checkUp: checkUpOf(patient, date),
    pregnancy: 'Prenatal visit',
    problem: found?.condition.name ?? followUpOf(problems) ?? 'Follow-up',
  };
  return {
    id: visitIdOf(patient, begin),
    begin,
    date,
    provider: providerOf(patient.providerId),
    locationId: patient.locationId,
    isCheckUp: occasion === 'checkUp',
    problems: found ? [found] : problems,
    reason: reasons[occasion],
    isClosed: true,
  };
};

const ofAppointment = ({ begin, type, provider, locationId }: Slot, patient: Patient): Visit => {
  const date = begin.toISOString().slice(0, 10);
  const problems = problemsAt(patient, date);
  // Two types get a more telling reason; the others show the type itself. A 'Follow Up' without a
  // chronic problem has undefined here and so also keeps its type.
  const reasons: Partial<Record<typeof type, string>> = {
    'Follow Up': followUpOf(problems),
    'Annual Physical': checkUpOf(patient, date),
  };
  // Whether the visit is closed is drawn from a source seeded with patient and day, apart from the
  // caller's, so asking does not shift any other random value. visitToday overrides it.
  return {
    id: visitIdOf(patient, begin),
    begin,
    date,
    reason: reasons[type] ?? type,
    provider,
    locationId,
    isCheckUp: type === 'Annual Physical' || type === 'New Patient',
    isRemote: type === 'Telehealth Visit',
    problems,
    isClosed: random('closed', patient.patientId, date).chance(0.5),
  };
};

/** In the eighth week. */
export const firstPrenatalVisit = (since: string) => workday(addDays(since, 56));

/** All visits before today, the latest first. */
export const visitsOf = perPatient('visits', (patient, source): Visit[] => {
  const problems = problemsOf(patient);
  const chronic = problems.filter(isChronic);
  // Keyed by day, so there is at most one planned visit a day. A later plan for the same day
  // replaces the occasion.
  const days = new Map<string, Occasion>();
  const plan = (date: string, occasion: Occasion) => {
    // Moved to a working day before the limits are checked, so the limits hold for the final day.
    // The last days are left out because the schedule supplies them; planning there too could
    // double a visit.
    const day = workday(date);
    if (day > patient.born && day > daysAgo(6 * 365) && day < daysAgo(scheduledDays)) days.set(day, occasion);
  };

  /** Nobody comes again at once without need. */
  const planApart = (date: string, occasion: Occasion) => {
    // Measured in both directions, against all days planned so far. With a visit on 1 March, one
    // on 5 April is 35 days away and is dropped.
    const isNear = (day: string) => Math.abs(Date.parse(day) - Date.parse(date)) < 40 * 86_400_000;
    if (![...days.keys()].some(isNear)) plan(date, occasion);
  };

  // Onsets go first and without the distance check, so that routine visits give way to them and
  // not the other way round.
  for (const { onset } of problems) plan(onset, 'problem');
  // Fixes the patient's time of year for check-ups; each year then strays from it by up to 15
  // days.
  const season = source.int(20, 345);
  // About two and a half years. Before that age the denser visits of small children, planned
  // further down, take the place of yearly check-ups.
  const grown = addDays(patient.born, 900);
  for (let year = 0; year < 6; year++) {
    const checkUp = daysAgo(year * 365 + season + source.int(-15, 15));
    if (checkUp > grown) planApart(checkUp, 'checkUp');
    // At most two follow-ups a year, one for each half: in year 1 the second lies 365 + 180 + 10
    // to 170, so 555 to 715 days back. The index picks the half year, not a particular problem; it
    // is enough that some chronic problem was active then.
    for (let nth = 0; nth < Math.min(2, chronic.length); nth++) {
      const date = daysAgo(year * 365 + nth * 180 + source.int(10, 170));
      if (problemsAt(patient, date).some(isChronic)) planApart(date, 'problem');
    }
  }
  // Small children come often, and so do pregnant women.
  for (const month of [1, 2, 4, 6, 9, 12, 15, 18, 24]) plan(addDays(patient.born, month * 30 + 3), 'checkUp');
  const { since } = pregnanciesOf(patient) ?? {};
  if (since) {
    // Every four weeks, which is less than the 40 days that planApart demands; it would drop most
    // of these, so plan is used directly.
    for (let date = firstPrenatalVisit(since); date < today; date = addDays(date, 28))
      plan(date, 'pregnancy');
  }

  // The order is relied on elsewhere: vitalsReply takes the last element for the oldest visit.
  return [
    ...[...days].map(([date, occasion]) => visitAt(patient, date, source.int(32, 66) * 15, occasion)),
    ...recentAppointments(patient, scheduledDays, 1).map((slot) => ofAppointment(slot, patient)),
  ].sort((a, b) => b.begin.getTime() - a.begin.getTime());
});

/** Today's visit, from the time at which it begins. */
export const visitToday = (patient: Patient, now = new Date()): Visit[] =>
  recentAppointments(patient, 0, 0)
    .filter(({ begin }) => begin <= now)
    .map((slot) => ({ ...ofAppointment(slot, patient), isClosed: false }));

const errands = ['Medication refills', 'Standing lab orders', 'Supplies for home'];

/**
 * The 5 extra minutes keep the start off the quarter hours on which visitsOf places its planned
 * visits, so the ids, made from the begin time, do not coincide with theirs. The reason from
 * visitAt is overwritten by an errand.
 */
export const orderGroupsOf = perPatient('order groups', (patient, source): Visit[] =>
  Array.from({ length: source.int(0, 3) }, () => ({
    ...visitAt(patient, daysAgo(source.int(scheduledDays, 700)), source.int(32, 66) * 15 + 5, 'problem'),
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

/**
 * An empty speciality becomes undefined, so the field is left out when the reply is written as
 * JSON.
 */
export const visitEncounter = (visit: Visit): VisitEncounter => ({
  encounterId: visit.id,
  encounterTypeString: visit.isOrdersOnly ? 'ORDERSONLY' : 'VISIT',
  encounterCurrentStatus: visit.isClosed ? 'CLOSED' : 'OPEN',
  reasonForVisit: visit.reason,
  registrationDateTime: visit.begin.toISOString(),
  attendingPhysician: visit.provider.fullName,
  userFirstName: visit.provider.firstName,
  userLastName: visit.provider.lastName,
  specialty: visit.provider.speciality || undefined,
});
