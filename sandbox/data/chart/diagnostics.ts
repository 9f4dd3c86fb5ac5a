/*
 * Builds a patient's lab and imaging tests from the visits and presents them as flowsheets,
 * findings and interpretations. diagnosticsOf walks through the visits, lets testsAt choose what
 * each one orders, has observe draw the values of panels and categoryOf grade them, and keeps the
 * list per patient. flowsheetOf and interpretationsOf read that same list, so what they show
 * agrees. The draws for a patient's list come from one random source in a fixed order, so an
 * added, dropped or moved draw changes the results that follow it.
 */
import type { AnalyteObservation, FlowsheetTable, InterpretationReply } from '../../../src/api/types/results';
import { yearsOf } from '../patients';
import type { Patient } from '../patients';
import { idOf, perPatient } from './ids';
import { computed, criticalValues, panels, studies } from './test_catalog';
import type { Panel, PanelKey, Study, StudyKey } from './test_catalog';
import type { Random } from '../random';
import { problemsAt, visitsOf } from './visits';
import type { Visit } from './visits';
import type { Category } from './chart_files';

/** A test that was ordered at a visit, with its result once that has come. */
export interface Diagnostic {
  /** Counts the patient's tests: order and result have the same number. */
  index: number;
  /**
   * Made from the index: for patient 12345 and index 3 the result is 123451003 and its order
   * 123452003.
   */
  resultId: string;
  orderId: string;
  visit: Visit;
  test: Panel | Study;
  /**
   * Graded from the observations for a panel, drawn at random for a study.
   */
  category: Category;
  /**
   * Empty for a study, which has findings in place of values.
   */
  observations: AnalyteObservation[];
  /** Absent while the result is awaited. */
  reported?: Date;
}

/**
 * Tells the two kinds apart by the presence of the field alone, so a Study must not get a field
 * named analytes.
 */
export const isLab = (test: Panel | Study): test is Panel => 'analytes' in test;

const day = 86_400_000;

/** How a diagnosis shows in a value: strongly at first, less with every year of treatment. */
const shiftAt = (patient: Patient, visit: Visit, code: string, factor: number) => {
  // A patient without the diagnosis at that date keeps the factor 1, which leaves the value as it
  // was drawn.
  const problem = problemsAt(patient, visit.date).find(({ condition }) => condition.code === code);
  if (!problem) return 1;
  const yearsTreated = (visit.begin.getTime() - Date.parse(problem.onset)) / (365 * day);
  // The effect fades by 30 % of its first strength a year and stops at a quarter of it. With a
  // factor of 1.5 the value is multiplied by 1.5 at onset, by 1.35 after one year and by 1.125
  // from two and a half years on. A factor below 1 lowers the value and fades in the same way.
  return 1 + (factor - 1) * Math.max(0.25, 1 - yearsTreated * 0.3);
};

/** Where the patient's values usually lie within their ranges. */
const levelsOf = perPatient('levels', (_patient, { next }) =>
  Array.from({ length: 9 }, () => 0.25 + next() / 2),
);

/**
 * Works in two passes: the first draws a raw value for each analyte, the second replaces the
 * computed ones, rounds and grades. A computed analyte may need one that stands later in the
 * panel, so the passes can't be merged.
 */
const observe = (
  patient: Patient,
  visit: Visit,
  { analytes }: Panel,
  source: Random,
): AnalyteObservation[] => {
  const measured = new Map(
    analytes.map(([name, , low, high, , shift], nth) => {
      const range = high - low;
      // The level is found by the analyte's position, not its name, so a panel may have at most
      // nine analytes. With a range of 70 to 100 and a level of 0.5 the value is 85, give or take
      // 3.6, and so within the range until a diagnosis shifts it.
      const usual = low + range * levelsOf(patient)[nth]! + range * 0.12 * (source.next() * 2 - 1);
      // For a range of 135 to 145 these are 134 and 146. The bound of 0.8 times the low limit
      // keeps a range that starts at 0 from giving a negative value.
      const slightlyOff = [Math.max(low * 0.8, low - range * 0.1), high + range * 0.1];
      const critical = criticalValues[name];
      // Returns before the shift is applied, so the critical value stays exactly as listed.
      if (critical && source.chance(0.004)) return [name, source.pick(critical)];
      const value = source.chance(0.03) ? source.pick(slightlyOff) : usual;
      return [name, value * (shift ? shiftAt(patient, visit, ...shift) : 1)];
    }),
  );
  return analytes.map(([display, unit, low, high, decimals]) => {
    // The callback hands out raw values from the first pass, unrounded. Names that a formula asks
    // for must belong to the same panel.
    const exact = computed[display]?.((name) => measured.get(name)!) ?? measured.get(display)!;
    // Rounded before it is graded, so that the flag fits the printed number: with a high limit of
    // 5.6 and one decimal, 5.64 is shown as 5.6 and counts as normal.
    const value = Number(exact.toFixed(decimals));
    const [lowest, highest] = criticalValues[display] ?? [-Infinity, Infinity];
    // Critical limits are inclusive, while a value equal to a limit of the normal range is still
    // normal. Analytes without critical limits get infinite ones, which no finite value reaches.
    const isCritical = value <= lowest || value >= highest;
    const side = value > high ? 'high' : value < low ? 'low' : undefined;
    return {
      display,
      value: value.toFixed(decimals),
      resultUnits: { value: unit },
      referenceRange: `${low} - ${high}`,
      normalcyState: side ? (isCritical ? `critical-${side}` : side) : 'normal',
      isAbnormal: side !== undefined,
      resultStatus: { value: 'Final' },
      eventNotes: isCritical ? [{ comment: 'Verified by repeat analysis' }] : [],
    };
  });
};

const categoryOf = (observations: AnalyteObservation[]): Category => {
  // The worst observation decides, so the critical ones must be looked for before the merely
  // abnormal.
  if (observations.some(({ normalcyState }) => normalcyState?.startsWith('critical'))) return 'CRITICAL';
  return observations.some(({ isAbnormal }) => isAbnormal) ? 'ABNORMAL' : 'NORMAL';
};

/** Chronic diseases are followed with a test every few months, not at each visit. */
const interval = 150 * day;

/**
 * Writes the time of each test it orders into last, so it has to be called with the visits in
 * order of time and with the same map throughout.
 */
const testsAt = (patient: Patient, visit: Visit, last: Map<string, number>): (Panel | Study)[] => {
  if (visit.isRemote) return [];
  const years = yearsOf(patient, visit.date);
  const isAdultCheckUp = visit.isCheckUp && years >= 18;
  const panelKeys: PanelKey[] = [
    ...(isAdultCheckUp ? (['metabolic', 'bloodCount'] as const) : []),
    ...(isAdultCheckUp && years >= 35 ? (['lipids'] as const) : []),
    ...visit.problems.flatMap(({ condition }) => condition.panels ?? []),
  ];
  const studyKeys: StudyKey[] = [
    ...(isAdultCheckUp && patient.sex === 'F' && years >= 45 && years < 75 ? (['mammogram'] as const) : []),
    ...visit.problems.flatMap(({ condition }) => condition.study ?? []),
  ];
  const time = visit.begin.getTime();
  // Two problems may ask for the same panel. The first copy sets last to this visit's time, the
  // second then finds a wait of 0 and is dropped, so a visit has no test twice.
  return [...panelKeys.map((key) => panels[key]), ...studyKeys.map((key) => studies[key])].filter((test) => {
    // Panels are repeated after 150 days at the earliest, studies after 600.
    const wait = isLab(test) ? interval : 4 * interval;
    // A test that was not done before counts as done in 1970, which lets it through.
    if (time - (last.get(test.typeId) ?? 0) < wait) return false;
    last.set(test.typeId, time);
    return true;
  });
};

/** All tests, the earliest first. */
export const diagnosticsOf = perPatient('diagnostics', (patient, source): Diagnostic[] => {
  const last = new Map<string, number>();
  // Copied first because reverse works in place and would turn round the array that visitsOf
  // returned. The flatMap ends before the numbering starts, so the index runs on across visits.
  return [...visitsOf(patient)]
    .reverse()
    .flatMap((visit) => testsAt(patient, visit, last).map((test) => ({ visit, test })))
    .map(({ visit, test }, index) => {
      const observations = isLab(test) ? observe(patient, visit, test, source) : [];
      // Results arrive 20 to 60 hours after the visit began; a day divided by 24 is one hour.
      const reported = new Date(visit.begin.getTime() + source.int(20, 60) * (day / 24));
      // Observations and category are filled in even while the result is awaited, so readers must
      // check reported. It is settled when the list is first made and kept with it.
      return {
        index,
        resultId: idOf(patient, 'result', index),
        orderId: idOf(patient, 'order', index),
        visit,
        test,
        observations,
        category: isLab(test)
          ? categoryOf(observations)
          : source.pick(['NORMAL', 'NORMAL', 'ABNORMAL', 'UNKNOWN']),
        ...(reported.getTime() < Date.now() && { reported }),
      };
    });
});

/** The results of one order type side by side. */
export const flowsheetOf = (patient: Patient, typeId: string): FlowsheetTable[] => {
  const results = diagnosticsOf(patient).filter(({ test, reported }) => test.typeId === typeId && reported);
  const panel = results[0]?.test;
  // A study has no values to set side by side, and neither has a type without a reported result.
  if (!panel || !isLab(panel)) return [];
  // The position of a name here is also its position in the observations of every result, since
  // observe keeps the order of the panel.
  const names = panel.analytes.map(([name]) => name);
  return [
    {
      dateList: results.map(({ visit }) => visit.begin.toISOString()),
      analyteList: names,
      analyteModel: names.map((analyteName, nth) => ({
        analyteName,
        analyteObservations: results.map(({ visit, observations }) => ({
          date: visit.begin.toISOString(),
          observationValues: [
            {
              resultValue: observations[nth]?.value,
              isAbnormal: observations[nth]?.isAbnormal,
              unitText: observations[nth]?.resultUnits?.value,
            },
          ],
        })),
      })),
    },
  ];
};

/** What an imaging study shows of each organ. */
export const findingsOf = ({ findings }: Study, category?: Category) =>
  findings.map(([organ, normal, abnormal]) => [organ, category === 'ABNORMAL' ? abnormal : normal] as const);

/** What the provider made of a result; most normal ones get no words. */
export const interpretationsOf = (patient: Patient, resultId: string): InterpretationReply => {
  const found = diagnosticsOf(patient).find((one) => one.resultId === resultId);
  if (!found) return { interpretations: [] };
  const { test, category, observations } = found;
  // UNKNOWN, which only studies can get, is treated like a normal result.
  const isNormal = category === 'NORMAL' || category === 'UNKNOWN';
  const findingType = isNormal ? 'NORMAL' : 'ABNORMAL';
  if (isLab(test)) {
    if (isNormal) return { interpretations: [] };
    // Only values outside their range are mentioned; a state such as critical-high is written as
    // "critical high".
    const odd = observations.filter(({ isAbnormal }) => isAbnormal);
    return {
      interpretations: [
        {
          interpretationTemplateName: `${test.name} review`,
          sectionNote: 'Discussed with the patient by phone.',
          paragraphs: [
            {
              paragraphName: 'Assessment',
              sentences: odd.map(({ display, normalcyState }) => ({
                sentenceName: display,
                findings: [
                  { findingName: `${normalcyState?.replace('-', ' ')}`, findingType, isSelected: true },
                ],
              })),
            },
            {
              paragraphName: 'Plan',
              sentences: [
                {
                  sentenceName: 'Follow-up',
                  findings: [
                    { findingName: 'Repeat in ___ weeks', freeText: '6' },
                    { findingName: 'Contact {{how}}', isSelected: true, selectedOptions: ['by phone'] },
                  ],
                },
              ],
            },
          ],
        },
      ],
    };
  }
  // Studies get an interpretation even when normal, with one sentence for each organ.
  return {
    interpretations: [
      {
        interpretationTemplateName: test.name,
        paragraphs: [
          {
            paragraphName: 'Findings',
            sentences: findingsOf(test, category).map(([sentenceName, findingName]) => ({
              sentenceName,
              findings: [{ findingName, findingType, isSelected: true }],
            })),
          },
        ],
      },
    ],
  };
};
