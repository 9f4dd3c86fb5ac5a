/*
 * Builds the sections of a patient's chart as HTML strings, as they stood at one visit. recordsAt
 * is the entry point: it has a builder for each larger section, which takes rows from the data
 * modules, narrows them to the visit and hands them to table or list. Allergies, family history,
 * social history and pregnancies are asked for by patient alone, so the visit has no say in them.
 * A builder that finds no rows gives an empty string, which becomes the body of its section.
 */
import { obHistoryReply } from './pregnancies';
import { allergiesReply } from './allergies';
import { diagnosticsOf } from './diagnostics';
import { perPatient } from './ids';
import { medicationsOf } from './medications';
import { storyOf } from './stories';
import { dosesOf, routeOf } from './vaccines';
import type { Visit } from './visits';
import { vitalsReply } from './vitals';
import { usDate } from '../dates';
import { escaped, list, table } from '../html';
import { ageOf } from '../patients';
import type { Patient } from '../patients';

/*
 * The chart as the practice's own programs write it: HTML for wide windows and paper, in sections that go by these
 * names.
 */

const date = (day: string) => usDate(day, '/');

/**
 * A result belongs to the visit if its eventId begins with the visit's id. Results without a value
 * are dropped, so a reading that wasn't taken leaves no row.
 */
const vitalsAt = (patient: Patient, visit: Visit) => {
  // Only the first entry of the reply is read; without one the rows are empty, and so is the
  // section.
  const rows = (vitalsReply(patient)[0]?.results ?? [])
    .filter(({ eventId, value }) => String(eventId).startsWith(visit.id) && value)
    .map(({ display, value, resultUnits, administeredBy, additionalAttributes = '' }) => [
      display!,
      escaped(`${value} ${resultUnits?.value ?? ''}`),
      escaped(`${additionalAttributes} (${administeredBy})`.trim()),
    ]);
  // Matched to the cells by position: name, value with unit, and who took it. Keep both orders in
  // step.
  const classes = ['vitalssummarytitle', 'vitalssummarydata', 'vitalssummaryaudit'];
  return table(rows, { className: 'vitalssummary', classes });
};

/**
 * The reply may hold an entry named NKDA; it is left out of the list, because the nkda flag
 * already brings its own sentence.
 */
const allergies = (patient: Patient) => {
  const { objects = [], nkda } = allergiesReply(patient);
  // An empty array makes flatMap drop the entry, so inactive allergies leave no blank bullet.
  const names = objects.flatMap(({ allergyName = '', reactionStatus, reactions }) =>
    allergyName === 'NKDA' || reactionStatus?.value !== 'Active'
      ? []
      : `<span class="activeallergy">${escaped(allergyName)}</span> ${escaped(
          (reactions ?? []).map(({ reactionClass }) => reactionClass?.value).join(', '),
        )}`,
  );
  return (nkda ? '<p>No known drug allergies</p>' : '') + list(names);
};

/**
 * Days are compared as text, which works because year, month and day stand in that order. The
 * first day counts and the last doesn't: a drug taken from 2025-01-10 and stopped on 2025-03-01 is
 * listed on 2025-02-28 but no longer on 2025-03-01. The last column is a line to fill in by hand.
 */
const medicationsAt = (patient: Patient, visit: Visit) =>
  table(
    medicationsOf(patient)
      .filter(({ started, stopped }) => started <= visit.date && (!stopped || stopped > visit.date))
      .map(({ drug, started }) => [
        escaped(drug.name),
        escaped(drug.sig),
        `Since ${date(started)}`,
        '_______________',
      ]),
    {
      className: 'medicationtable',
      head: ['Medication', 'Directions', 'Started', 'Taken today'],
      classes: ['', '', '', 'hideforprintfax'],
    },
  );

/**
 * These texts go into the table unescaped, which works as long as none holds an ampersand, an
 * angle bracket or a double quote.
 */
const familyHistory = perPatient('family history', (_patient, { pick, sample, int }) =>
  sample(['Mother', 'Father', 'Maternal grandmother', 'Brother', 'Sister'], int(1, 4)).map((relative) => [
    relative,
    `${pick(['Hypertension', 'Breast cancer', 'Type 2 diabetes', 'Stroke', 'Ménière’s disease'])}, at age ${int(38, 79)}`,
  ]),
);

/**
 * An answer that stands twice weighs more in the pick.
 */
const socialHistory = perPatient('social history', (_patient, { pick }) => [
  ['Tobacco', pick(['Never smoker', 'Never smoker', 'Former smoker, quit 2009', '½ pack a day'])],
  ['Alcohol', pick(['None', '1–2 drinks a week', '≥ 3 drinks a week'])],
  ['Exercise', pick(['Walks 30 min most days', 'Less than once a week'])],
  ['Feels safe at home', 'Yes'],
]);

/**
 * Doses given on the day of the visit count. The date of a dose is renamed to given, since date is
 * the formatter here.
 */
const vaccinesAt = (patient: Patient, visit: Visit) =>
  table(
    dosesOf(patient)
      .filter((dose) => dose.state === 'ADMINISTERED' && dose.date <= visit.date)
      .map(({ vaccine, date: given }) => [
        escaped(vaccine.name),
        date(given),
        `${vaccine.dose ?? '0.5'} mL`,
        routeOf(vaccine),
        escaped(vaccine.maker),
      ]),
    { head: ['Vaccine', 'Given', 'Dose', 'Route', 'Manufacturer'] },
  );

/**
 * Normal values get an empty flag so that the others stand out. Only the first hyphen of a flag
 * becomes a space.
 */
const resultsAt = (patient: Patient, visit: Visit) =>
  table(
    diagnosticsOf(patient)
      .filter((one) => one.visit.id === visit.id)
      .flatMap(({ observations }) => observations)
      .map(({ display, value, resultUnits, referenceRange, normalcyState }) => [
        escaped(display!),
        `${value} ${escaped(resultUnits?.value ?? '')}`,
        escaped(referenceRange!),
        normalcyState === 'normal' ? '' : normalcyState!.replace('-', ' '),
      ]),
    { className: 'chartexporttable', head: ['Analyte', 'Value', 'Range', 'Flag'] },
  );

const plan = ({ problems }: Visit) =>
  problems
    .map((problem) => {
      const { condition, note } = problem;
      // Either text may be missing; filtering before the join keeps a stray line break from
      // appearing.
      const orders = [note, storyOf(problem).advice].filter(Boolean).map((line) => escaped(line!));
      return `<div class="dxheadingsummary">${escaped(condition.name)} (${condition.code})</div>
<div class="dxorderssummary">${orders.join('<br>')}</div>`;
    })
    .join('');

export interface WrittenSection {
  name: string;
  title: string;
  /** Empty where there is nothing to tell. */
  body: string;
}

const section = (name: string, title: string, body: string): WrittenSection => ({ name, title, body });

/** What the chart said at a visit. */
export const recordsAt = (patient: Patient, visit: Visit) => ({
  patient: section(
    'Patient',
    'Patient',
    table([
      ['Name', escaped(`${patient.firstName} ${patient.lastName}`)],
      ['Date of birth', `${date(patient.born)} (${ageOf(patient, visit.date)}, ${patient.sex})`],
    ]),
  ),
  vitals: section('Vitals', 'Vitals', vitalsAt(patient, visit)),
  allergies: section('AllergyList', 'Allergies', allergies(patient)),
  medications: section('MedicationList', 'Medications', medicationsAt(patient, visit)),
  family: section(
    'FamilyHistoryList',
    'Family History',
    table(familyHistory(patient), { className: 'familyhxtable', head: ['Relative', 'Problem'] }),
  ),
  social: section('SocialHistoryList', 'Social History', table(socialHistory(patient))),
  vaccines: section('VaccineList', 'Vaccines', vaccinesAt(patient, visit)),
  pregnancies: section(
    'GPALHistory',
    'Pregnancies',
    table([['GPAL', obHistoryReply(patient).data?.streamlineTitle ?? '']].filter(([, text]) => text)),
  ),
  results: section('Results', 'Results', resultsAt(patient, visit)),
  plan: section('AssessmentPlan', 'Assessment and Plan', plan(visit)),
});
