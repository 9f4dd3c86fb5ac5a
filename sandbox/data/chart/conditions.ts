/*
 * Lists the diagnoses that patients can have, each with the ages, sex and share it applies to and
 * the drugs, panels and study that go with it. Three small builders fix the course, so that a row
 * states only what differs. The keys of drugs and tests are typed by their catalogs, so a
 * misspelled one fails to compile.
 */
import type { DrugKey } from './drugs';
import type { PanelKey, StudyKey } from './test_catalog';

/** A diagnosis with what usually follows from it, so that the parts of a chart agree. */
export interface Condition {
  name: string;
  /** As classified by ICD-10. */
  code: string;
  /** Not every problem is categorized. */
  course: 'CHRONIC' | 'ACUTE' | undefined;
  /**
   * In years at onset. The chart tests accept an onset one year below the first number, but none
   * above the second.
   */
  ages: [from: number, to: number];
  /**
   * Left out where both sexes can have it.
   */
  sex?: 'F' | 'M';
  /** How many of those who could have it do. */
  share: number;
  /** One drug of each list is prescribed. */
  drugs?: DrugKey[][];
  panels?: PanelKey[];
  study?: StudyKey;
  /**
   * Set for complaints of a knee, an ear or an ankle, where left or right makes a difference. It
   * is either true or left out.
   */
  hasSide?: true;
}

type Course = Condition['course'];
type More = Partial<Condition>;

/**
 * Takes the course first and returns the builder of the rows. The extra members are spread last,
 * so they would win over a positional value of the same name.
 */
const condition =
  (course: Course) =>
  (name: string, code: string, ages: [number, number], share: number, more: More = {}): Condition => ({
    name,
    code,
    course,
    ages,
    share,
    ...more,
  });
const chronic = condition('CHRONIC');
const acute = condition('ACUTE');
/**
 * The course is left undefined here, for findings that are neither chronic nor acute.
 */
const other = condition(undefined);

/**
 * Shares don't divide up the patients: the first three alone add up to 0.97 and all of them to far
 * more than 1, so one person can have several conditions. A drug named twice in a list, such as
 * lisinopril, has more chances to be picked. For rows that include children under 12, the chart
 * tests also check the form of some drugs, which the keys here don't tell.
 */
export const conditions: Condition[] = [
  chronic('Essential hypertension', 'I10', [35, 99], 0.42, {
    drugs: [['lisinopril', 'losartan', 'lisinopril', 'amlodipine']],
    panels: ['metabolic'],
  }),
  chronic('Type 2 diabetes mellitus without complications', 'E11.9', [35, 99], 0.2, {
    drugs: [['metformin'], ['glipizide', 'metformin']],
    panels: ['a1c', 'metabolic'],
  }),
  chronic('Hyperlipidemia', 'E78.5', [35, 99], 0.35, {
    drugs: [['atorvastatin', 'atorvastatin', 'simvastatin']],
    panels: ['lipids'],
  }),
  chronic('Hypothyroidism', 'E03.9', [25, 99], 0.09, { drugs: [['levothyroxine']], panels: ['thyroid'] }),
  chronic('Mild persistent asthma', 'J45.30', [5, 60], 0.11, { drugs: [['albuterol'], ['fluticasone']] }),
  chronic('Chronic obstructive pulmonary disease', 'J44.9', [55, 99], 0.12, {
    drugs: [['tiotropium'], ['albuterol']],
    study: 'chest',
  }),
  chronic('Atrial fibrillation', 'I48.91', [60, 99], 0.13, {
    drugs: [['apixaban', 'warfarin'], ['metoprolol']],
    panels: ['metabolic'],
    study: 'echo',
  }),
  chronic('Chronic kidney disease, stage 3', 'N18.30', [60, 99], 0.12, { panels: ['metabolic'] }),
  chronic('Gastro-esophageal reflux disease', 'K21.9', [25, 99], 0.17, { drugs: [['omeprazole']] }),
  chronic('Major depressive disorder', 'F32.A', [16, 80], 0.1, { drugs: [['sertraline', 'escitalopram']] }),
  chronic('Generalized anxiety disorder', 'F41.1', [14, 70], 0.12, { drugs: [['escitalopram']] }),
  chronic('Migraine without aura', 'G43.009', [14, 60], 0.1, { drugs: [['sumatriptan']] }),
  chronic('Attention deficit hyperactivity disorder', 'F90.9', [7, 22], 0.09, {
    drugs: [['methylphenidate']],
  }),
  chronic('Osteoarthritis of knee', 'M17.9', [50, 99], 0.38, {
    drugs: [['naproxen', 'ibuprofen']],
    study: 'knee',
    hasSide: true,
  }),
  chronic('Age-related osteoporosis', 'M81.0', [65, 99], 0.3, {
    sex: 'F',
    drugs: [['alendronate']],
    study: 'density',
  }),
  chronic('Benign prostatic hyperplasia', 'N40.0', [55, 99], 0.3, {
    sex: 'M',
    drugs: [['tamsulosin']],
    panels: ['prostate'],
  }),
  chronic('Atopic dermatitis', 'L20.9', [0, 18], 0.14, { drugs: [['hydrocortisone']] }),
  other('Iron deficiency anemia', 'D50.9', [15, 60], 0.1, {
    sex: 'F',
    drugs: [['ferrousSulfate']],
    panels: ['bloodCount', 'ferritin'],
  }),
  other('Seasonal allergic rhinitis', 'J30.2', [4, 80], 0.17, { drugs: [['cetirizine']] }),
  other('Family history of colon cancer', 'Z80.0', [30, 90], 0.06),
  acute('Acute pharyngitis', 'J02.9', [3, 50], 0.2, { drugs: [['amoxicillin', 'azithromycin']] }),
  acute('Acute otitis media', 'H66.90', [0, 10], 0.4, { drugs: [['amoxicillin']], hasSide: true }),
  acute('Acute bronchitis', 'J20.9', [12, 99], 0.18, { drugs: [['benzonatate']], study: 'chest' }),
  acute('Urinary tract infection', 'N39.0', [16, 99], 0.2, {
    sex: 'F',
    drugs: [['nitrofurantoin']],
    panels: ['urine'],
  }),
  acute('Sprain of ankle', 'S93.409A', [8, 60], 0.14, {
    drugs: [['ibuprofen']],
    study: 'ankle',
    hasSide: true,
  }),
  acute('Low back pain', 'M54.50', [20, 90], 0.2, {
    drugs: [['cyclobenzaprine'], ['ibuprofen', 'naproxen']],
  }),
];
