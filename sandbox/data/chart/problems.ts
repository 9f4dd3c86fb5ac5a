/*
 * Gives each patient a plausible set of problems by age, sex and chance, and writes them out as
 * the problem list of the chart. For each condition problemsOf finds the span of days in which it
 * could have begun, picks an onset and decides whether it is over. Medications are derived from
 * the same problems, so a change to onsets or ends shows there too.
 */
import type { ProblemRecord, ProblemsReply } from '../../../src/api/types/chart';
import { conditions } from './conditions';
import type { Condition } from './conditions';
import { addDays, daysAgo, today, workday } from '../dates';
import { departmentOf } from '../departments';
import { withGaps } from './gaps';
import { perPatient } from './ids';
import { yearsOf } from '../patients';
import { providerOf } from '../staff';

export interface Problem {
  condition: Condition;
  /** As 2024-03-05. */
  onset: string;
  /** The day on which it was over, or was found to be a mistake. */
  ended?: string;
  /**
   * Set together with ended, and absent while the problem lasts.
   */
  endReason?: string;
  /**
   * Only for conditions that have a side; an acute one is never on both.
   */
  side?: 'LEFT' | 'RIGHT' | 'BILATERAL';
  note?: string;
}

const notes = {
  lasting: ['Stable on the current treatment', 'Keeps a diary at home', 'Discussed diet and exercise'],
  acute: ['Advised rest and fluids', 'To come back if no better in a week'],
};

/**
 * Dates written as year, month and day sort as text just as they do in time, so no parsing is
 * needed.
 */
const earliest = (a: string, b: string) => (a < b ? a : b);
const latest = (a: string, b: string) => (a > b ? a : b);
/**
 * Dates without a time are parsed as UTC, so no clock change disturbs the whole number of days.
 */
const daysBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / 86_400_000;

export const problemsOf = perPatient('problems', (patient, source): Problem[] => {
  const years = yearsOf(patient);
  // Only the lower age limit is checked here; patients above the upper one may have had the
  // condition earlier.
  return conditions
    .filter(({ ages, sex }) => years >= ages[0] && (!sex || sex === patient.sex))
    .flatMap((condition): Problem[] => {
      const [youngest, oldest] = condition.ages;
      // What only younger people get is over by now, and may still stand in the history.
      const isPast = years > oldest;
      const isAcute = condition.course === 'ACUTE';
      // Years of 366 days make sure that the youngest age has been reached: for 40 that is 14640
      // days, about a month after the birthday. The onset also lies at least 90 days after birth
      // and not too far back.
      const from = latest(addDays(patient.born, Math.max(90, youngest * 366)), daysAgo(isAcute ? 700 : 3400));
      // Years of 365 days keep the onset from falling after the oldest age, and yesterday is the
      // last day possible.
      const to = earliest(addDays(patient.born, oldest * 365), daysAgo(1));
      // The span is empty when, for example, the patient outgrew the condition long before the
      // earliest day allowed.
      if (from > to || !source.chance(condition.share)) return [];
      // Diagnosed at a visit.
      const onset = workday(addDays(from, source.int(0, daysBetween(from, to))));
      const over = addDays(onset, isAcute ? source.int(8, 30) : source.int(200, 900));
      // An end still to come leaves the problem open. A lasting condition at a fitting age ends in
      // 8 of 100 cases, and then as a mistake.
      const hasEnded = over < today && (isAcute || isPast || source.chance(0.08));
      return [
        {
          condition,
          onset,
          ...(hasEnded && { ended: over, endReason: isAcute || isPast ? 'Resolved' : 'Entered in error' }),
          ...(condition.hasSide && {
            side: source.pick(
              isAcute ? (['LEFT', 'RIGHT'] as const) : (['LEFT', 'RIGHT', 'BILATERAL'] as const),
            ),
          }),
          ...(source.chance(0.4) && { note: source.pick(isAcute ? notes.acute : notes.lasting) }),
        },
      ];
    });
});

/** Times within a day don't matter to these records. */
export const noon = (date: string) => `${date}T17:00:00.000Z`;

export const problemsReply = perPatient('problem list', (patient, source): ProblemsReply => {
  const provider = providerOf(patient.providerId).fullName;
  const { timeZone } = departmentOf(patient.locationId);
  // A problem that is over was last modified on its last day, an open one up to 400 days after
  // onset but no later than yesterday.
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
      cancelReason: endReason ? { value: endReason } : undefined,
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
  // Having no known problems is stated only for an empty list, and then not every time, so an
  // empty list can also come without that statement.
  return {
    objects: withGaps(patient, objects, 'onsetDateTime', 'lastModifiedDateTime', 'persistence'),
    noKnownProblems: !objects.length && source.chance(0.6),
    timeZone,
    ...(source.chance(0.3) && {
      sectionNote: 'Reconciled with the patient at the last visit.',
      sectionNoteLastModifiedBy: provider,
      sectionNoteLastModifiedDateTime: noon(daysAgo(source.int(5, 300))),
    }),
  };
});
