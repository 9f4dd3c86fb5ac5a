import type { ProblemRecord, ProblemsReply } from '../../../src/api/types/chart';
import { conditions } from './conditions';
import type { Condition } from './conditions';
import { addDays, daysAgo, today } from '../dates';
import { departmentOf } from '../departments';
import { perPatient } from './ids';
import { yearsOf } from '../patients';
import { providerOf } from '../staff';

export interface Problem {
  condition: Condition;
  /** As 2024-03-05. */
  onset: string;
  /** The day on which it was over, or was found to be a mistake. */
  ended?: string;
  endReason?: string;
  side?: 'LEFT' | 'RIGHT' | 'BILATERAL';
  note?: string;
}

const notes = [
  'Stable on the current treatment',
  'Patient keeps a diary at home and brings it to each visit',
  'Discussed diet and exercise',
  'Reviewed with the patient, who prefers to watch and wait',
];

const earliest = (a: string, b: string) => (a < b ? a : b);

export const problemsOf = perPatient('problems', (patient, source): Problem[] => {
  const years = yearsOf(patient);
  return conditions
    .filter(({ ages, sex }) => years >= ages[0] && (!sex || sex === patient.sex))
    .flatMap((condition): Problem[] => {
      // What only younger people get is over by now, and may still stand in the history.
      const isPast = years > condition.ages[1];
      if (!source.chance(condition.share) || (isPast && source.chance(0.6))) return [];
      const isAcute = condition.course === 'ACUTE';
      const sinceAge = addDays(patient.born, condition.ages[0] * 366);
      const span = Math.min(isAcute ? 700 : 3400, (Date.parse(today) - Date.parse(sinceAge)) / 86_400_000);
      const onset = daysAgo(source.int(1, Math.max(2, Math.floor(span))));
      const over = addDays(onset, isAcute ? source.int(8, 30) : source.int(200, 900));
      const hasEnded = over < today && (isAcute || isPast || source.chance(0.08));
      return [
        {
          condition,
          onset,
          ...(hasEnded && { ended: over, endReason: isAcute || isPast ? 'Resolved' : 'Entered in error' }),
          ...(condition.hasSide && { side: source.pick(['LEFT', 'RIGHT', 'BILATERAL'] as const) }),
          ...(source.chance(0.4) && { note: source.pick(notes) }),
        },
      ];
    });
});

/** Times within a day don't matter to these records. */
export const noon = (date: string) => `${date}T17:00:00.000Z`;

export const problemsReply = perPatient('problem list', (patient, source): ProblemsReply => {
  const provider = providerOf(patient.providerId).fullName;
  const { timeZone } = departmentOf(patient.locationId);
  const objects = problemsOf(patient).map(
    ({ condition, onset, ended, endReason, side, note }, index): ProblemRecord => ({
      problemId: `${patient.patientId}p${index}`,
      sourceIdentifier: condition.code,
      annotatedDisplay: condition.name,
      lifeCycleStatus: { value: ended ? 'Historical' : 'Active' },
      persistence: condition.course && { code: condition.course },
      laterality: side,
      onsetDateTime: noon(onset),
      createdDate: noon(onset),
      createdByUserName: provider,
      lastModifiedDateTime: noon(ended ?? earliest(addDays(onset, source.int(0, 400)), daysAgo(1))),
      lastModifiedBy: provider,
      timeZone,
      cancelReason: endReason ? { value: endReason } : null,
      problemComments: note ? [{ comment: note }] : [],
      diagnoses: [
        { sourceVacabulary: 'ICD10', sourceIdentifier: condition.code, sourceString: condition.name },
        {
          sourceVacabulary: 'SNOMED',
          sourceIdentifier: `1${source.digits(7)}`,
          sourceString: condition.name,
        },
      ],
      ...(ended && { deactivateDate: noon(ended), endEffectiveDateTime: noon(ended) }),
    }),
  );
  return {
    objects,
    noKnownProblems: !objects.length && source.chance(0.6),
    timeZone,
    ...(source.chance(0.3) && {
      sectionNote: 'Reconciled with the patient at the last visit.',
      sectionNoteLastModifiedBy: provider,
      sectionNoteLastModifiedDateTime: noon(daysAgo(source.int(5, 300))),
    }),
  };
});
