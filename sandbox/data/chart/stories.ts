/*
 * Supplies the wording that goes with a diagnosis: what the patient tells, the symptom, the advice
 * and sometimes a finding. The table is built once when the module loads, so every lookup of a
 * listed code returns the same object, and a caller that changed it would change it for later
 * lookups too. A problem whose code is not listed gets a neutral story, built anew on each call.
 */
import type { Problem } from './problems';

interface Story {
  /** What the patient tells. */
  history: string;
  /**
   * Where there is no complaint this holds the word 'None', not an empty value, so a reader that
   * tests for presence will still find text.
   */
  symptom: string;
  /** What stands out when the patient is examined. */
  finding?: string;
  advice: string;
}

/**
 * The finding comes last because it may be left out, although the interface lists it before the
 * advice. Both are strings, so exchanging the two arguments would compile and put the advice under
 * the examination.
 */
const story = (history: string, symptom: string, advice: string, finding?: string): Story => ({
  history,
  symptom,
  advice,
  finding,
});

/** What is written about a diagnosis, by its code. */
const stories: Partial<Record<string, Story>> = {
  I10: story(
    'Home readings run between 128/78 and 146/90 mmHg, highest in the morning',
    'Occasional headaches',
    'Salt below 5 g a day; β-blocker only if the pulse stays above 90',
  ),
  'E11.9': story(
    'Fasting glucose at home is 110–150 mg/dL, no value below 70',
    'Thirst in the evening',
    'HbA1c every 3 months, goal ≤ 7 %; yearly eye examination',
    'Vibration sense reduced at both great toes',
  ),
  'E78.5': story('Takes the statin daily, no muscle pain', 'None', 'Goal: LDL < 100 mg/dL'),
  'E03.9': story('Takes levothyroxine 30 min before breakfast', 'Feels cold easily', 'TSH in 8 weeks'),
  'J45.30': story(
    'Uses the inhaler twice a week, wakes once a month; peak flow 82 % of the best value',
    'Wheezing after exercise',
    'β₂-agonist before exercise, spacer shown again',
    'Faint wheeze at the end of expiration',
  ),
  'J44.9': story(
    'Walks two blocks before he has to rest, cough with clear sputum',
    'Short of breath on stairs',
    'Oxygen to keep SpO₂ between 88 and 92 %',
    'Breath sounds distant, expiration prolonged',
  ),
  'I48.91': story(
    'Palpitations for some minutes, about once a week',
    'Palpitations',
    'CHA₂DS₂-VASc reviewed, anticoagulation continues',
    'Heart sounds irregularly irregular',
  ),
  'M17.9': story(
    'Pain on stairs and after sitting, stiff for 15 min in the morning',
    'Knee pain',
    'Quadriceps exercises, naproxen gel up to 4 × daily',
    'Crepitus and a small effusion of the knee',
  ),
  'G43.009': story('Three attacks a month, each of 6–12 h', 'Light hurts the eyes', 'Headache diary'),
  'D50.9': story(
    'Tired for some weeks',
    'Fatigue',
    'Iron every other day with vitamin C',
    'Pale conjunctivae',
  ),
  'J02.9': story(
    'Sore throat for 3 days, 38.4 °C last night',
    'Pain on swallowing',
    'Fluids, rest',
    'Red tonsils',
  ),
  'H66.90': story(
    'Pulls at the ear, slept badly',
    'Ear pain',
    'Recheck in 2 weeks',
    'Drum red and bulging, no light reflex',
  ),
  'M54.50': story(
    'Began after lifting, does not run down the leg',
    'Back pain',
    'Keep moving, heat, no bed rest',
    'Lumbar muscles tense, Lasègue’s sign negative',
  ),
};

/**
 * The whole code has to match: 'E11.9' finds its entry, while 'N18.30' has none and gets 'No
 * change since the last visit'.
 */
export const storyOf = ({ condition }: Problem): Story =>
  stories[condition.code] ??
  story('No change since the last visit', 'None', 'Continue the current treatment');
