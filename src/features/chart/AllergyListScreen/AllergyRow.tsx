/*
 * Draws one allergy as a pressable row: its name, an alert for a high criticality, the first
 * reactions and the first comment.
 */
import { StyleSheet } from 'react-native';

import type { AllergyRecord } from '../../../api/types/chart';
import { SectionNote } from '../../../components/SectionNote/SectionNote';
import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
} from '../../../components/StatusBadge/StatusBadge';
import { capitalize } from '../../../foundation/formatting';
import { isHighCriticality, textOfReaction } from '../allergy_texts';
import { ChartRow, RowAlert, RowLine } from '../../patient/ChartRow/ChartRow';

interface AllergyRowProps {
  allergy: AllergyRecord;
  onPress: () => void;
}

/**
 * Reactions beyond this number are only counted in the badge.
 */
const MOST_REACTIONS = 3;

export const AllergyRow = ({ allergy, onPress }: AllergyRowProps) => {
  const { allergyName, criticality, allergyComments } = allergy;
  // Reactions without a text go before the count, so they take up no line and don't raise the
  // number in the badge.
  const reactions = (allergy.reactions ?? []).map(textOfReaction).filter(Boolean);
  const comment = allergyComments?.[0]?.comment;
  // Five texts give 2 and the badge "+ 2 more reactions". Three or fewer give zero or less, and no
  // badge.
  const more = reactions.length - MOST_REACTIONS;

  return (
    <ChartRow title={allergyName} onPress={onPress}>
      {isHighCriticality(criticality) && <RowAlert text={`${capitalize(criticality)} criticality`} />}
      {reactions.slice(0, MOST_REACTIONS).map((text, index) => (
        <RowLine key={index} text={text} />
      ))}
      {more > 0 && (
        <StatusBadge
          variant={StatusBadgeVariants.DARK_NULL}
          size={StatusBadgeSizes.LARGE}
          text={`+ ${more} more reactions`}
          style={styles.more}
        />
      )}
      {comment ? <SectionNote note={comment} /> : null}
    </ChartRow>
  );
};

const styles = StyleSheet.create({
  more: { alignSelf: 'flex-start' },
});
