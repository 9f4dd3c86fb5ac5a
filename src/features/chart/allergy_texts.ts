import type { AllergyReaction } from '../../api/types/chart';

/** "Hives-Severe"; either half may be missing in old records. */
export const textOfReaction = ({ reactionClass, severity }: AllergyReaction): string =>
  [reactionClass?.value, severity?.value].filter(Boolean).join('-');

export const isHighCriticality = (criticality?: string | null): boolean => criticality === 'high';

/** "unable-to-assess" reads "Unable to assess". */
export const textOfCriticality = (criticality?: string | null): string => {
  const text = (criticality ?? '').replaceAll('-', ' ');
  return text.charAt(0).toUpperCase() + text.slice(1);
};
