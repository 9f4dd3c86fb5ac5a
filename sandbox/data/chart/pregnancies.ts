import type { ProblemRecord, ProblemsReply } from '../../../src/api/types/chart';
import type { OBHistoryReply } from '../../../src/api/types/patient';
import { addDays, daysAgo } from '../dates';
import { departmentOf } from '../departments';
import { perPatient } from './ids';
import { yearsOf } from '../patients';
import { noon } from './problems';

interface Pregnancies {
  count: number;
  births: number;
  /** The day on which the present one began. */
  since?: string;
}

export const pregnanciesOf = perPatient('pregnancies', (patient, source): Pregnancies | null => {
  const years = yearsOf(patient);
  if (patient.sex !== 'F' || years < 18) return null;
  const births = source.pick([0, 0, 1, 1, 2, 2, 3, 4]);
  const isPregnant = years < 42 && source.chance(0.25);
  return {
    births,
    count: births + source.pick([0, 0, 0, 1, 2]) + Number(isPregnant),
    ...(isPregnant && { since: daysAgo(source.int(50, 260)) }),
  };
});

/** Gravida, para, abortus and living children in one line, as the banner shows them. */
export const obHistoryReply = perPatient('OB history', (patient): OBHistoryReply => {
  const pregnancies = pregnanciesOf(patient);
  if (!pregnancies?.count) return {};
  const { count, births, since } = pregnancies;
  const due = since && `, EDD ${addDays(since, 280)}`;
  const lost = count - births - Number(Boolean(since));
  return { data: { streamlineTitle: `G${count} P${births} A${lost} L${births}${due ?? ''}` } };
});

const complications = [
  ['Gestational diabetes', 'Glucose log reviewed weekly', 'Diet, then insulin if fasting above 95 mg/dL'],
  ['Anemia in pregnancy', 'Hemoglobin 10.4 at 28 weeks', 'Iron every other day, repeat in 4 weeks'],
  ['Rh negative', 'Antibody screen negative', 'Rh immune globulin at 28 weeks'],
  ['Previous cesarean delivery', 'Wishes a trial of labor', 'Discussed risks, consent signed'],
  ['Hyperemesis', 'Lost 2 kg by week 10', 'Settled by week 14'],
] as const;

export const pregnancyProblemsReply = perPatient('pregnancy problems', (patient, source): ProblemsReply => {
  const { since } = pregnanciesOf(patient) ?? {};
  const { timeZone } = departmentOf(patient.locationId);
  if (!since) return { objects: [], timeZone };
  const objects = source
    .sample(complications, source.int(1, 3))
    .map(([name, note, resolution], index): ProblemRecord => ({
      problemId: `${patient.patientId}g${index}`,
      annotatedDisplay: name,
      lifeCycleStatus: { value: 'Active' },
      onsetDateTime: noon(addDays(since, 42)),
      lastModifiedDateTime: noon(daysAgo(1)),
      note,
      resolution,
      // One that the practice has hidden is sent all the same.
      isHidden: index === 2,
      timeZone,
      ...(name === 'Hyperemesis' && { endEffectiveDateTime: noon(addDays(since, 98)) }),
    }));
  return { objects, timeZone, sectionNote: 'Shared care with the hospital’s birth center.' };
});
