/** What shifts an analyte out of its range: a diagnosis, and by which factor. */
type Shift = [code: string, factor: number];
/**
 * Read by position, so low and high could be exchanged without a type error. An entry that ends
 * after the decimals has no diagnosis that shifts it: sodium stays within 136 to 145, whereas
 * glucose names 'E11.9' with the factor 1.7.
 */
type Analyte = readonly [
  name: string,
  unit: string,
  low: number,
  high: number,
  decimals: number,
  shift?: Shift,
];

interface PanelSource {
  name: string;
  group: string;
  /**
   * Read-only, because the table below is declared as const and its lists could not be assigned to
   * a mutable array type.
   */
  analytes: readonly Analyte[];
}

/**
 * The order of the keys matters, since type ids are counted from it: metabolic comes first,
 * prostate eighth. A panel put in the middle moves the ids of all that follow, so add new ones at
 * the end. The satisfies clause checks each entry but keeps the literal keys, from which PanelKey
 * is made.
 */
const sources = {
  metabolic: {
    name: 'Comprehensive Metabolic Panel',
    group: 'Chemistry',
    analytes: [
      ['Glucose', 'mg/dL', 70, 99, 0, ['E11.9', 1.7]],
      ['Urea Nitrogen (BUN)', 'mg/dL', 7, 20, 0, ['N18.30', 1.8]],
      ['Creatinine', 'mg/dL', 0.6, 1.2, 2, ['N18.30', 1.9]],
      ['Sodium', 'mmol/L', 136, 145, 0],
      ['Potassium', 'mmol/L', 3.5, 5.1, 1],
      ['Calcium', 'mg/dL', 8.6, 10.2, 1],
      ['Albumin', 'g/dL', 3.5, 5.0, 1],
      ['AST', 'U/L', 10, 40, 0],
      ['ALT', 'U/L', 7, 45, 0],
    ],
  },
  lipids: {
    name: 'Lipid Panel',
    group: 'Chemistry',
    analytes: [
      ['Cholesterol, Total', 'mg/dL', 125, 199, 0],
      ['LDL Cholesterol', 'mg/dL', 50, 99, 0, ['E78.5', 1.8]],
      ['HDL Cholesterol', 'mg/dL', 40, 80, 0],
      ['Triglycerides', 'mg/dL', 50, 149, 0, ['E78.5', 1.5]],
    ],
  },
  a1c: {
    name: 'Hemoglobin A1c',
    group: 'Chemistry',
    analytes: [['Hemoglobin A1c', '%', 4.4, 5.6, 1, ['E11.9', 1.6]]],
  },
  thyroid: {
    name: 'Thyroid Function Tests',
    group: 'Endocrinology',
    analytes: [
      ['TSH', 'mIU/L', 0.4, 4.5, 2, ['E03.9', 3.2]],
      ['T4, Free', 'ng/dL', 0.8, 1.8, 2],
    ],
  },
  bloodCount: {
    name: 'Complete Blood Count',
    group: 'Hematology',
    analytes: [
      ['White Blood Cells', 'K/uL', 4.0, 10.8, 1],
      ['Hemoglobin', 'g/dL', 12.0, 16.5, 1, ['D50.9', 0.72]],
      ['Hematocrit', '%', 35, 49, 1],
      ['MCV', 'fL', 80, 100, 0, ['D50.9', 0.85]],
      ['Platelets', 'K/uL', 150, 400, 0],
    ],
  },
  ferritin: {
    name: 'Ferritin',
    group: 'Hematology',
    analytes: [['Ferritin', 'ng/mL', 15, 150, 0, ['D50.9', 0.25]]],
  },
  urine: {
    name: 'Urinalysis',
    group: 'Urine',
    analytes: [
      ['Specific Gravity', '', 1.005, 1.03, 3],
      ['pH', '', 5, 8, 1],
      ['White Blood Cells, Urine', '/HPF', 0, 5, 0, ['N39.0', 9]],
    ],
  },
  prostate: {
    name: 'Prostate Specific Antigen',
    group: 'Chemistry',
    analytes: [['PSA, Total', 'ng/mL', 0, 4, 1, ['N40.0', 1.3]]],
  },
} as const satisfies Record<string, PanelSource>;

/** What follows from other values of the same sample. */
export const computed: Record<string, (valueOf: (name: string) => number) => number> = {
  // Keys and the names passed to valueOf must be spelled exactly like the analytes above. A
  // hemoglobin of 14 gives a hematocrit of 41.3. For the cholesterol, LDL 90, HDL 50 and
  // triglycerides 100 give 90 + 50 + 20 = 160. The inputs of both formulas belong to the same
  // panel as the result, and none of them is itself computed.
  Hematocrit: (valueOf) => 2.95 * valueOf('Hemoglobin'),
  'Cholesterol, Total': (valueOf) =>
    valueOf('LDL Cholesterol') + valueOf('HDL Cholesterol') + valueOf('Triglycerides') / 5,
};

/** At and beyond these values the laboratory calls the practice. */
export const criticalValues: Record<string, [low: number, high: number]> = {
  Glucose: [50, 400],
  Sodium: [120, 160],
  Potassium: [2.8, 6.2],
  Calcium: [6.5, 13],
  Hemoglobin: [7, 20],
  Platelets: [50, 1000],
};

/**
 * Follows the table by itself: a new panel there becomes a valid key here.
 */
export type PanelKey = keyof typeof sources;
export type Panel = PanelSource & { typeId: string };

/** Results of one test share the number of its order type. */
const numbered = <Source extends object, Key extends string>(table: Record<Key, Source>, first: number) =>
  Object.fromEntries(
    Object.entries<Source>(table).map(([key, source], index) => [
      key,
      { ...source, typeId: String(first + index) },
    ]),
  ) as Record<Key, Source & { typeId: string }>;

/**
 * Metabolic gets '7101' and prostate '7108'. The type arguments are written out so that callers
 * see the general PanelSource instead of the literal types of each entry, while the keys stay
 * exact. Studies start at 8101, which leaves room for a thousand panels before the two ranges
 * meet.
 */
export const panels = numbered<PanelSource, PanelKey>(sources, 7101);

interface StudySource {
  name: string;
  /**
   * Each row pairs the normal and the abnormal wording for the same organ, so one of the two can
   * be chosen without looking elsewhere.
   */
  findings: [organ: string, normal: string, abnormal: string][];
}

/**
 * The order sets the type ids here as well. The names also fit the patterns in scans.ts: 'X-ray
 * Knee, 3 Views' matches the one for joints, and the chest study matches none, which is the case
 * that falls back to the chest picture. Keep those words when a study that is passed to scan by
 * name is renamed.
 */
const studySources = {
  chest: {
    name: 'X-ray Chest, 2 Views',
    findings: [
      ['Lungs', 'Clear, no consolidation', 'Flattened diaphragm and hyperinflation'],
      ['Heart', 'Normal size', 'Mildly enlarged'],
      ['Bones', 'No acute abnormality', 'Degenerative changes of the thoracic spine'],
    ],
  },
  knee: {
    name: 'X-ray Knee, 3 Views',
    findings: [
      ['Joint space', 'Preserved', 'Narrowed in the medial compartment'],
      ['Bones', 'No fracture', 'Marginal osteophytes'],
    ],
  },
  mammogram: {
    name: 'Screening Mammogram, Bilateral',
    findings: [
      ['Breast tissue', 'Scattered fibroglandular densities', 'Heterogeneously dense'],
      ['Calcifications', 'None suspicious', 'Grouped, magnification views recommended'],
    ],
  },
  density: {
    name: 'DEXA Bone Density, Hip and Spine',
    findings: [
      ['Lumbar spine', 'T-score -0.6', 'T-score -2.7'],
      ['Femoral neck', 'T-score -0.9', 'T-score -2.5'],
    ],
  },
  echo: {
    name: 'Echocardiogram, Transthoracic',
    findings: [
      ['Left ventricle', 'Ejection fraction 60 %', 'Ejection fraction 45 %'],
      ['Left atrium', 'Normal size', 'Moderately dilated'],
    ],
  },
  ankle: {
    name: 'X-ray Ankle, 3 Views',
    findings: [
      ['Bones', 'No fracture', 'Small avulsion of the lateral malleolus'],
      ['Soft tissue', 'Unremarkable', 'Swelling over the lateral malleolus'],
    ],
  },
} satisfies Record<string, StudySource>;

export type StudyKey = keyof typeof studySources;
export type Study = StudySource & { typeId: string };

/**
 * Runs from '8101' for the chest to '8106' for the ankle.
 */
export const studies = numbered<StudySource, StudyKey>(studySources, 8101);
