/*
 * Builds the allergy section of a chart from a fixed table of allergens and the patient's own
 * random source. Age decides which allergens can occur, and each one drawn becomes a record whose
 * onset, reactions, criticality and last change agree with each other. The drawn list, not the
 * finished records, then decides whether nkda may be set.
 */
import type { AllergiesReply, AllergyRecord } from '../../../src/api/types/chart';
import { addDays, daysAgo, today } from '../dates';
import { departmentOf } from '../departments';
import { perPatient } from './ids';
import { noon } from './problems';
import { isMinor, yearsOf } from '../patients';
import { providerOf } from '../staff';

/**
 * The number of years is used twice: only patients older than that can have the allergen, and the
 * onset lies no earlier than about that age.
 */
type Allergen = [name: string, kind: 'drug' | 'food' | 'other', fromYears: number, reactions: string[]];

/**
 * The chart tests compare "Penicillins" with the therapeutic class of a drug, so both must be
 * spelled alike.
 */
const allergens: Allergen[] = [
  ['Penicillins', 'drug', 1, ['Hives', 'Anaphylaxis', 'Rash', 'Swelling of face', 'Shortness of breath']],
  ['Sulfa (Sulfonamide Antibiotics)', 'drug', 2, ['Rash', 'Fever', 'Itching']],
  ['Peanut', 'food', 1, ['Anaphylaxis', 'Hives', 'Vomiting', 'Swelling of throat', 'Wheezing']],
  ['Latex', 'other', 3, ['Contact dermatitis', 'Itching']],
  ['Codeine', 'drug', 18, ['Nausea', 'Drowsiness']],
  ['Shellfish', 'food', 2, ['Hives', 'Swelling of lips']],
  ['Iodinated Contrast Media', 'drug', 18, ['Flushing', 'Hives']],
  ['Bee Venom', 'other', 3, ['Swelling at site', 'Anaphylaxis']],
  ['Egg', 'food', 1, ['Eczema', 'Vomiting']],
  ['Vancomycin', 'drug', 18, ['Flushing', 'Itching', 'Low blood pressure', 'Chills']],
  ['Local Anesthetics (Amide Type)', 'drug', 18, ['Dizziness', 'Swelling of lips']],
  [
    'Tree Nuts (Almond, Cashew, Hazelnut, Pecan, Pistachio, Walnut)',
    'food',
    2,
    ['Swelling of throat', 'Hives'],
  ],
  ['Adhesive Tape', 'other', 5, ['Blisters']],
  ['Cat Dander', 'other', 4, ['Sneezing', 'Itching of eyes', 'Wheezing']],
];
const severities = ['mild', 'moderate', 'severe'];
const isDangerous = (reaction: string) => /Anaphylaxis|throat|breath/.test(reaction);

export const allergiesReply = perPatient('allergies', (patient, source): AllergiesReply => {
  const provider = providerOf(patient.providerId).fullName;
  const { timeZone } = departmentOf(patient.locationId);
  // The comparison is strict, so a patient aged 2 can have penicillins (1) but not sulfa (2). Ids
  // such as 12, 42 and 72 ask for the whole table, even if the filter has left fewer.
  const found = source.sample(
    allergens.filter(([, , fromYears]) => yearsOf(patient) > fromYears),
    Number(patient.patientId) % 30 === 12 ? allergens.length : source.pick([0, 0, 1, 1, 2, 3, 4]),
  );
  const comments = {
    drug: [`Reported by ${isMinor(patient) ? 'a parent' : 'the patient'}`, 'Avoid the whole class'],
    food: ['Carries an epinephrine pen', 'Reads the labels of all food'],
    other: ['Avoids contact', 'Told before each procedure'],
  };
  const objects = found.map(([allergyName, kind, fromYears, reactions], index): AllergyRecord => {
    const since = addDays(patient.born, fromYears * 366);
    // Two days ago is the latest onset, so that a change made yesterday still comes after it.
    const onset = daysAgo(source.int(2, (Date.parse(today) - Date.parse(since)) / 86_400_000));
    const shown = source.sample(reactions, source.int(0, reactions.length));
    // An onset 500 days ago was changed 100 days ago; for one 30 days ago, 400 days later is still
    // to come, so yesterday is taken.
    const changed = addDays(onset, 400) < today ? addDays(onset, 400) : daysAgo(1);
    // A dangerous reaction forces both its own severity and the criticality of the record. If no
    // reactions were drawn, the criticality is picked from the lower values.
    return {
      allergyId: `${patient.patientId}a${index}`,
      allergyName,
      reactionStatus: {
        value: source.chance(0.85) ? 'Active' : source.pick(['Historical', 'Historical', 'Cancelled']),
      },
      criticality: shown.some(isDangerous) ? 'high' : source.pick(['low', 'low', 'unable-to-assess', '']),
      reactions: shown.map((value) => ({
        reactionClass: { value },
        severity: isDangerous(value)
          ? { value: 'severe' }
          : source.chance(0.7)
            ? { value: source.pick(severities) }
            : undefined,
      })),
      allergyComments: source.chance(0.3) ? [{ comment: source.pick(comments[kind]) }] : [],
      onsetDateTime: noon(onset),
      lastModifiedDateTime: noon(changed),
      lastModifiedBy: provider,
      timeZone,
    };
  });
  // The status doesn't count here: even a historical or cancelled drug allergy rules out nkda,
  // while food and other allergens don't.
  const hasDrugAllergy = found.some(([, kind]) => kind === 'drug');
  const nkda = !hasDrugAllergy && source.chance(0.8);
  // Older records say so with an entry of that name as well.
  if (nkda && source.chance(0.3)) {
    objects.push({
      allergyId: `${patient.patientId}nkda`,
      allergyName: 'NKDA',
      reactionStatus: { value: 'Active' },
    });
  }
  return {
    objects,
    nkda,
    timeZone,
    ...(source.chance(0.25) && {
      sectionNote: 'Allergies reviewed with the patient.',
      sectionNoteLastModifiedBy: provider,
      sectionNoteLastModifiedDateTime: noon(daysAgo(source.int(3, 250))),
    }),
  };
});
