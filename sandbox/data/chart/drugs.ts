/**
 * Holds the drugs that can be prescribed and what is known of them. The cabinet is a tree of organ
 * class, therapeutic class and drug, from which both the type DrugKey and the flat map drugs are
 * derived. drugFor reads that map and gives children under twelve a liquid where there is one. The
 * interactions use the same keys, so the compiler rejects a pair that names a drug the cabinet
 * lacks.
 */
type Entry = readonly [name: string, sig: string, quantity: number, days: number];

/**
 * Directions that several drugs share. Those that differ even slightly are written out in the
 * entry: apixaban is taken twice a day too, but its directions don't mention food.
 */
const daily = 'Take 1 tablet by mouth every day';
const nightly = 'Take 1 tablet by mouth at bedtime';
const twice = 'Take 1 tablet by mouth twice a day with food';

/**
 * The order of the entries matters, because each drug's number comes from its position: lisinopril
 * is 150001, losartan 150002. A drug put in the middle renumbers all that follow. The keys must be
 * unique across all classes, since the map made from this tree knows only the drug's key and a
 * later duplicate would replace the earlier one. The const assertion keeps the keys as literal
 * types, while satisfies checks the shape without widening them.
 */
const cabinet = {
  'Cardiovascular Agents': {
    'ACE Inhibitors': { lisinopril: ['lisinopril 10 mg tablet', daily, 90, 90] },
    'Angiotensin Receptor Blockers': { losartan: ['losartan 50 mg tablet', daily, 90, 90] },
    'Calcium Channel Blockers': { amlodipine: ['amlodipine 5 mg tablet', daily, 90, 90] },
    'Beta Blockers': { metoprolol: ['metoprolol succinate ER 50 mg tablet', daily, 90, 90] },
    Statins: {
      atorvastatin: ['atorvastatin 20 mg tablet', nightly, 90, 90],
      simvastatin: ['simvastatin 40 mg tablet', nightly, 90, 90],
    },
    Anticoagulants: {
      apixaban: ['apixaban 5 mg tablet', 'Take 1 tablet by mouth twice a day', 60, 30],
      warfarin: ['warfarin 5 mg tablet', 'Take as directed by the anticoagulation clinic', 30, 30],
    },
  },
  'Endocrine and Metabolic Agents': {
    Biguanides: { metformin: ['metformin 500 mg tablet', twice, 180, 90] },
    Sulfonylureas: { glipizide: ['glipizide 5 mg tablet', 'Take 1 tablet before breakfast', 90, 90] },
    'Thyroid Hormones': {
      levothyroxine: ['levothyroxine 75 mcg tablet', 'Take 1 tablet on an empty stomach', 90, 90],
    },
    Bisphosphonates: { alendronate: ['alendronate 70 mg tablet', 'Take 1 tablet once a week', 12, 84] },
  },
  'Nutritional Products': {
    'Iron Preparations': { ferrousSulfate: ['ferrous sulfate 325 mg tablet', daily, 90, 90] },
    'Prenatal Vitamins': { prenatal: ['prenatal vitamin with iron tablet', daily, 90, 90] },
  },
  'Central Nervous System Agents': {
    SSRIs: {
      sertraline: ['sertraline 50 mg tablet', daily, 90, 90],
      escitalopram: ['escitalopram 10 mg tablet', daily, 90, 90],
    },
    Triptans: {
      sumatriptan: ['sumatriptan 50 mg tablet', 'Take 1 tablet at the onset of a migraine', 9, 30],
    },
    Stimulants: { methylphenidate: ['methylphenidate ER 18 mg tablet', daily, 30, 30] },
  },
  'Respiratory Agents': {
    'Short-Acting Beta Agonists': {
      albuterol: ['albuterol HFA 90 mcg inhaler', 'Inhale 2 puffs every 4 hours as needed', 1, 30],
    },
    'Inhaled Corticosteroids': {
      fluticasone: ['fluticasone 44 mcg inhaler', 'Inhale 2 puffs twice a day, then rinse', 1, 30],
    },
    Anticholinergics: {
      tiotropium: ['tiotropium 18 mcg capsule', 'Inhale the content of 1 capsule every day', 90, 90],
    },
    Antihistamines: {
      cetirizine: ['cetirizine 10 mg tablet', daily, 30, 30],
      cetirizineLiquid: ['cetirizine 1 mg/mL solution', 'Give 5 mL by mouth every day', 150, 30],
    },
    Antitussives: {
      benzonatate: ['benzonatate 100 mg capsule', 'Take 1 capsule three times a day as needed', 30, 10],
    },
  },
  'Anti-Infective Agents': {
    Penicillins: {
      amoxicillin: ['amoxicillin 500 mg capsule', 'Take 1 capsule three times a day', 30, 10],
      amoxicillinLiquid: [
        'amoxicillin 400 mg/5 mL suspension',
        'Give 45 mg/kg a day by mouth, in 2 doses',
        200,
        10,
      ],
    },
    Macrolides: {
      azithromycin: ['azithromycin 250 mg tablet', 'Take 2 tablets today, then 1 a day', 6, 5],
      azithromycinLiquid: [
        'azithromycin 200 mg/5 mL suspension',
        'Give 10 mg/kg today, then 5 mg/kg a day',
        30,
        5,
      ],
    },
    'Urinary Anti-Infectives': {
      nitrofurantoin: ['nitrofurantoin 100 mg capsule', 'Take 1 capsule twice a day for 5 days', 10, 5],
    },
  },
  'Analgesics and Anti-Inflammatories': {
    NSAIDs: {
      ibuprofen: ['ibuprofen 600 mg tablet', 'Take 1 tablet every 6 hours as needed for pain', 120, 30],
      naproxen: ['naproxen 500 mg tablet', twice, 60, 30],
      ibuprofenLiquid: [
        'ibuprofen 100 mg/5 mL suspension',
        'Give 10 mg/kg every 6 hours as needed for pain',
        240,
        7,
      ],
    },
    'Non-Opioid Analgesics': {
      acetaminophen: [
        'acetaminophen 500 mg tablet',
        'Take 2 tablets every 8 hours as needed for pain',
        180,
        30,
      ],
    },
    'Muscle Relaxants': { cyclobenzaprine: ['cyclobenzaprine 5 mg tablet', nightly, 14, 14] },
  },
  'Gastrointestinal Agents': {
    'Proton Pump Inhibitors': {
      omeprazole: ['omeprazole 20 mg capsule', 'Take 1 capsule every morning before breakfast', 90, 90],
    },
  },
  'Genitourinary Agents': {
    'Alpha Blockers': { tamsulosin: ['tamsulosin 0.4 mg capsule', 'Take 1 capsule after dinner', 90, 90] },
  },
  'Dermatological Agents': {
    'Topical Corticosteroids': {
      hydrocortisone: ['hydrocortisone 2.5 % cream', 'Apply a thin layer twice a day', 30, 14],
    },
  },
} as const satisfies Record<string, Record<string, Record<string, Entry>>>;

/** How the pharmacy measures what can't be counted. */
const measuredIn: Record<string, string> = { suspension: 'mL', solution: 'mL', cream: 'g' };

/**
 * The condition looks always true, but it makes TypeScript treat each member of a union by itself.
 * Without it, keyof a union gives only the keys that all its members share, which here would be
 * none.
 */
type MembersOf<T> = T extends unknown ? T[keyof T] : never;
/**
 * Distributes over the union for the same reason, but collects the keys and not the values.
 */
type KeysOf<T> = T extends unknown ? keyof T : never;
/**
 * The two inner steps go past the organ classes and the therapeutic classes; the keys that remain
 * are the drugs, from lisinopril to hydrocortisone. A new entry in the cabinet extends this type
 * by itself.
 */
export type DrugKey = KeysOf<MembersOf<MembersOf<typeof cabinet>>>;

/**
 * One cabinet entry, flattened: the names of the two levels above it have become fields.
 */
export interface Drug {
  /**
   * The key of the cabinet entry itself, so a child's liquid has its own, such as ibuprofenLiquid.
   */
  key: DrugKey;
  name: string;
  sig: string;
  /** How much one prescription brings, and for how many days. */
  quantity: number;
  /**
   * Together with the quantity this gives the daily use: 180 tablets of metformin for 90 days are
   * two a day, 12 of alendronate for 84 days one a week.
   */
  days: number;
  /**
   * What the quantity counts: tablets, capsules or inhalers, or else mL or g.
   */
  unit: string;
  organClass: string;
  therapeuticClass: string;
  /** The number of the drug in the warnings' knowledge base. */
  number: number;
}

/**
 * Built once when the module loads. The index in the last step runs over the flattened list, so
 * the numbers go up without a gap across all classes.
 */
const drugs = new Map(
  Object.entries(cabinet)
    .flatMap(([organClass, classes]) =>
      Object.entries(classes).flatMap(([therapeuticClass, members]) =>
        Object.entries(members as Record<string, Entry>).map(([key, [name, sig, quantity, days]]) => {
          // Takes the last word of the name, so every name has to end with the form: "lisinopril
          // 10 mg tablet" gives tablet.
          const form = name.split(' ').at(-1)!;
          // "hydrocortisone 2.5 % cream" ends in cream and is measured in g, so its quantity of 30
          // means 30 g. A form that isn't listed is its own unit.
          const unit = measuredIn[form] ?? form;
          // Object.entries types its keys as plain strings, hence the cast; it holds because
          // DrugKey is derived from this same cabinet.
          return { key: key as DrugKey, name, sig, quantity, days, unit, organClass, therapeuticClass };
        }),
      ),
    )
    .map((drug, index): [DrugKey, Drug] => [drug.key, { ...drug, number: 150_001 + index }]),
);

/** What children get in place of the adult's tablets. */
const childrens: Partial<Record<DrugKey, DrugKey>> = {
  amoxicillin: 'amoxicillinLiquid',
  azithromycin: 'azithromycinLiquid',
  cetirizine: 'cetirizineLiquid',
  ibuprofen: 'ibuprofenLiquid',
};

/**
 * For ibuprofen at 8 years this finds ibuprofenLiquid, at 12 years the tablet. A drug without a
 * children's form falls back to its own key at any age. The lookup can't fail, since every DrugKey
 * has an entry in the map.
 */
export const drugFor = (key: DrugKey, years: number) => drugs.get((years < 12 && childrens[key]) || key)!;

/**
 * Answers false for every key that isn't listed, so a new drug that does harm must be added here.
 * The names are compared as plain strings, and the compiler won't notice a misspelled one.
 */
export const harmsUnborn = (key: DrugKey) =>
  ['lisinopril', 'losartan', 'atorvastatin', 'simvastatin', 'warfarin', 'ibuprofen', 'naproxen'].includes(
    key,
  );

/**
 * From the gravest to the mildest, which is also the order in which the interactions are listed.
 */
type Severity = 'SEVERE' | 'SERIOUS' | 'MODERATE';
/**
 * A pair is listed once, in one order only, so a search has to try a patient's two drugs both ways
 * round.
 */
type Interaction = [one: DrugKey, other: DrugKey, severity: Severity, effect: string];

/** What the service warns of when one patient takes both. */
export const interactions: Interaction[] = [
  ['apixaban', 'ibuprofen', 'SEVERE', 'Taking both may cause serious bleeding'],
  ['apixaban', 'naproxen', 'SEVERE', 'Taking both may cause serious bleeding'],
  ['warfarin', 'ibuprofen', 'SEVERE', 'Taking both may cause serious bleeding'],
  ['warfarin', 'naproxen', 'SEVERE', 'Taking both may cause serious bleeding'],
  ['apixaban', 'escitalopram', 'SERIOUS', 'Bleeding is more likely'],
  ['metoprolol', 'albuterol', 'SERIOUS', 'Each may weaken the other; watch for wheezing'],
  ['warfarin', 'azithromycin', 'SERIOUS', 'The anticoagulant may act more strongly; check the INR'],
  ['simvastatin', 'amlodipine', 'SERIOUS', 'Above 20 mg of simvastatin, muscle damage is more likely'],
  ['sertraline', 'sumatriptan', 'SERIOUS', 'Taking both may cause serotonin syndrome'],
  ['escitalopram', 'sumatriptan', 'SERIOUS', 'Taking both may cause serotonin syndrome'],
  ['sertraline', 'ibuprofen', 'SERIOUS', 'Gastrointestinal bleeding is more likely'],
  ['lisinopril', 'ibuprofen', 'MODERATE', 'Blood pressure may be lowered less'],
  ['lisinopril', 'naproxen', 'MODERATE', 'Blood pressure may be lowered less'],
  ['losartan', 'naproxen', 'MODERATE', 'Blood pressure may be lowered less'],
  ['levothyroxine', 'ferrousSulfate', 'MODERATE', 'Iron hinders absorption; take them 4 hours apart'],
  ['levothyroxine', 'omeprazole', 'MODERATE', 'Less thyroid hormone may be absorbed'],
];
