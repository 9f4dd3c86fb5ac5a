/**
 * Holds texts for demos that must wrap or cut: a long sentence, and a long word without spaces.
 */
export const LONG_TEXT =
  'Patient reports that the swelling of the left knee came back two days after the injection, worse in the evening and after longer walks; no fever, no redness, sleeps well.';

export const LONG_WORD = 'Hydroxypropylmethylcellulose-acetylsalicylate-monohydrochloride';
