import type { AllergyReaction } from '../../api/types/chart';
import { isCode } from '../../foundation/service_codes';

/** "Hives-Severe"; either half may be missing in old records. */
export const textOfReaction = ({ reactionClass, severity }: AllergyReaction): string =>
  [reactionClass?.value, severity?.value].filter(Boolean).join('-');

export const isHighCriticality = (criticality?: string | null): boolean => isCode(criticality, 'high');
