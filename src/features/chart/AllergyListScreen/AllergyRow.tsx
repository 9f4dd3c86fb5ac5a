import { StyleSheet, TouchableOpacity, View } from 'react-native';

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
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { isHighCriticality, textOfCriticality, textOfReaction } from '../allergy_texts';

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
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={allergyName} testId={allergyName} />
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
          <CustomLabel
            key={index}
            type={LabelTypes.BODY_DEFAULT}
            style={styles.muted}
            text={text}
            testId={text}
          />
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
      </View>
      <View {...TestID(LocatorIDConstants.CHEVRON)}>
        <AppImages.Chevron width={moderateScale(12)} height={moderateScale(12)} />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: moderateScale(16) },
  texts: { flex: 1, gap: moderateScale(4), marginRight: moderateScale(12) },
  criticality: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  alarming: { color: Colors.corviaOrchid100 },
  muted: { color: Colors.corviaCarbon02 },
  more: { alignSelf: 'flex-start' },
});
