import { StyleSheet, View } from 'react-native';

import type { AllergyRecord } from '../../../api/types/chart';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { SectionNote } from '../../../components/SectionNote/SectionNote';
import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
} from '../../../components/StatusBadge/StatusBadge';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { isHighCriticality, textOfCriticality, textOfReaction } from '../allergy_texts';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';

interface AllergyRowProps {
  allergy: AllergyRecord;
  onPress: () => void;
}

const MOST_REACTIONS = 3;

export const AllergyRow = ({ allergy, onPress }: AllergyRowProps) => {
  const { allergyName, criticality, allergyComments } = allergy;
  const reactions = (allergy.reactions ?? []).map(textOfReaction).filter(Boolean);
  const comment = allergyComments?.[0]?.comment;
  const more = reactions.length - MOST_REACTIONS;
  const criticalityText = `${textOfCriticality(criticality)} criticality`;

  return (
    <ChartRow title={allergyName} onPress={onPress}>
      {isHighCriticality(criticality) && (
        <View style={styles.criticality}>
          <AppImages.Alert width={moderateScale(16)} height={moderateScale(16)} />
          <CustomLabel
            type={LabelTypes.BODY_SMALL}
            style={styles.alarming}
            text={criticalityText}
            testId={criticalityText}
          />
        </View>
      )}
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
  criticality: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  alarming: { color: Colors.corviaOrchid100 },
  more: { alignSelf: 'flex-start' },
});
