/*
 * Decides how many pregnancies and births a patient has had and whether one is under way, and
 * derives the banner line and the list of pregnancy problems from that. Both replies start from
 * pregnanciesOf and come out empty when it has nothing to tell.
 */
import type { ProblemRecord, ProblemsReply } from '../../../src/api/types/chart';
import type { OBHistoryReply } from '../../../src/api/types/patient';
import { addDays, daysAgo, today, usDate } from '../dates';
import { departmentOf } from '../departments';
import { perPatient } from './ids';
import { yearsOf } from '../patients';
import { noon } from './problems';

/**
 * The count takes in births, losses and the present pregnancy.
 */
interface Pregnancies {
  count: number;
  births: number;
  /** The day on which the present one began. */
  since?: string;
}

/**
 * Null for anyone who isn't female or is under 18, so callers need a fallback before they take it
 * apart.
 */
export const pregnanciesOf = perPatient('pregnancies', (patient, source): Pregnancies | null => {
  const years = yearsOf(patient);
  if (patient.sex !== 'F' || years < 18) return null;
  // Allows one birth for every three years after 17. At 24 that is floor(7 / 3) = 2, so a draw of
  // 4 becomes 2; at 18 it is 0.
  const births = Math.min(source.pick([0, 0, 1, 1, 2, 2, 3, 4]), Math.floor((years - 17) / 3));
  const isPregnant = years < 42 && source.chance(0.25);
  return {
    births,
    count: births + source.pick([0, 0, 0, 1, 2]) + Number(isPregnant),
    ...(isPregnant && { since: daysAgo(source.int(70, 260)) }),
  };
});

/** Gravida, para, abortus and living children in one line, as the banner shows them. */
export const obHistoryReply = perPatient('OB history', (patient): OBHistoryReply => {
  const pregnancies = pregnanciesOf(patient);
  // Covers both null and a count of zero.
  if (!pregnancies?.count) return {};
  const { count, births, since } = pregnancies;
  // Due 280 days after the start. As that start is 260 days ago at most, the date is still ahead.
  const due = since && `, EDD ${usDate(addDays(since, 280), '/')}`;
  // With 4 pregnancies, 2 births and one under way, 4 - 2 - 1 leaves 1 lost: G4 P2 A1 L2.
  const lost = count - births - Number(Boolean(since));
  return { data: { streamlineTitle: `G${count} P${births} A${lost} L${births}${due ?? ''}` } };
});

/** With the week in which each is found. */
const complications = [
  [8, 'Previous cesarean delivery', 'Wishes a trial of labor', 'Discussed risks, consent signed'],
  [8, 'Rh negative', 'Antibody screen negative', 'Rh immune globulin at 28 weeks'],
  [9, 'Hyperemesis', 'Lost 2 kg since week 6', 'Small meals, fluids, weight at each visit'],
  [26, 'Gestational diabetes', 'Glucose log reviewed weekly', 'Diet, then insulin if fasting above 95 mg/dL'],
  [28, 'Anemia in pregnancy', 'Hemoglobin 10.4 at 28 weeks', 'Iron every other day, repeat in 4 weeks'],
] as const;

export const pregnancyProblemsReply = perPatient('pregnancy problems', (patient, source): ProblemsReply => {
  const { since, births } = pregnanciesOf(patient) ?? {};
  const { timeZone } = departmentOf(patient.locationId);
  if (!since) return { objects: [], timeZone };
  // A problem shows only once its week has passed, and a previous cesarean needs an earlier birth.
  // At 70 days, weeks 8 and 9 (days 56 and 63) qualify and week 26 doesn't.
  const possible = complications.filter(
    ([week, name]) => addDays(since, week * 7) < today && (births || !name.startsWith('Previous')),
  );
  // Fourteen weeks in, when hyperemesis gets its end date, provided that the day has passed.
  const settled = addDays(since, 98);
  const objects = source
    .sample(possible, source.int(1, 3))
    .map(([week, name, note, resolution], index): ProblemRecord => ({
      problemId: `${patient.patientId}g${index}`,
      annotatedDisplay: name,
      lifeCycleStatus: { value: 'Active' },
      onsetDateTime: noon(addDays(since, week * 7)),
      lastModifiedDateTime: noon(daysAgo(1)),
      note,
      resolution,
      // One that the practice has hidden is sent all the same.
      isHidden: index === 2,
      timeZone,
      ...(name === 'Hyperemesis' && settled < today && { endEffectiveDateTime: noon(settled) }),
    }));
  return { objects, timeZone, sectionNote: 'Shared care with the hospital’s birth center.' };
});
