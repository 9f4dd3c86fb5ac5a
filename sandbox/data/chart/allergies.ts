import type { AllergiesReply, AllergyRecord } from '../../../src/api/types/chart';
import { addDays, daysAgo, today } from '../dates';
import { departmentOf } from '../departments';
import { perPatient } from './ids';
import { noon } from './problems';
import { providerOf } from '../staff';

const allergens: [name: string, reactions: string[]][] = [
  ['Penicillins', ['Hives', 'Anaphylaxis', 'Rash', 'Swelling of face', 'Shortness of breath']],
  ['Sulfa (Sulfonamide Antibiotics)', ['Rash', 'Fever', 'Itching']],
  ['Peanut', ['Anaphylaxis', 'Hives', 'Vomiting', 'Swelling of throat', 'Wheezing']],
  ['Latex', ['Contact dermatitis', 'Itching']],
  ['Codeine', ['Nausea', 'Drowsiness']],
  ['Shellfish', ['Hives', 'Swelling of lips']],
  ['Iodinated Contrast Media', ['Flushing', 'Hives']],
  ['Bee Venom', ['Swelling at site', 'Anaphylaxis']],
  ['Egg', ['Eczema', 'Vomiting']],
];
const severities = ['mild', 'moderate', 'severe'];
const comments = ['Reported by a parent', 'Carries an epinephrine pen', 'Tolerated a related drug since'];

export const allergiesReply = perPatient('allergies', (patient, source): AllergiesReply => {
  const provider = providerOf(patient.providerId).fullName;
  const { timeZone } = departmentOf(patient.locationId);
  const years = (Date.parse(today) - Date.parse(patient.born)) / 86_400_000;
  const found = source.sample(allergens, source.pick([0, 0, 1, 1, 2, 3, 4]));
  const objects = found.map(([allergyName, reactions], index): AllergyRecord => {
    const onset = daysAgo(source.int(2, Math.max(3, Math.floor(years * 0.9))));
    const changed = addDays(onset, 400) < today ? addDays(onset, 400) : daysAgo(1);
    return {
      allergyId: `${patient.patientId}a${index}`,
      allergyName,
      reactionStatus: { value: source.chance(0.85) ? 'Active' : 'Historical' },
      criticality: source.pick(['high', 'low', 'low', 'unable-to-assess', '']),
      reactions: source.sample(reactions, source.int(0, reactions.length)).map((value) => ({
        reactionClass: { value },
        severity: source.chance(0.7) ? { value: source.pick(severities) } : null,
      })),
      allergyComments: source.chance(0.3) ? [{ comment: source.pick(comments) }] : [],
      onsetDateTime: noon(onset),
      lastModifiedDateTime: noon(changed),
      lastModifiedBy: provider,
      timeZone,
    };
  });
  const hasDrugAllergy = found.some(([name]) => /cillin|Sulfa|Codeine|Contrast/.test(name));
  return {
    objects,
    nkda: !hasDrugAllergy && source.chance(0.8),
    timeZone,
    ...(source.chance(0.25) && {
      sectionNote: 'Allergies reviewed with the patient.',
      sectionNoteLastModifiedBy: provider,
      sectionNoteLastModifiedDateTime: noon(daysAgo(source.int(3, 250))),
    }),
  };
});
