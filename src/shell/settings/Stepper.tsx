/*
 * Draws a count and its unit between a minus and a plus button. It keeps no state: a press only
 * calls back, and the owner must pass in a new `currentCount` for the number to change.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { KitIcons } from '../../components/images/KitIcons';
import type { Picture } from '../../components/images/picture';
import { SementicPalette } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';

/**
 * Both bounds belong to the range. The size of a step is up to the callbacks.
 */
interface StepperProps {
  lowerBound: number;
  upperBound: number;
  unit: string;
  currentCount: number;
  onPressIncrement: () => void;
  onPressDecrement: () => void;
}

interface StepProps {
  id: string;
  Icon: Picture;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * A disabled button ignores presses and is drawn at half opacity.
 */
const Step = ({ id, Icon, isDisabled, onPress }: StepProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...TestID(id)}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.step, isDisabled && styles.disabled]}
  >
    <Icon width={moderateScale(24)} height={moderateScale(24)} />
  </TouchableOpacity>
);

/**
 * With bounds of 1 and 5, minus is off at 1 and plus is off at 5. A count of 7 turns off plus
 * alone, so the user can still step back into the range.
 */
export const Stepper = ({
  lowerBound,
  upperBound,
  unit,
  currentCount,
  onPressIncrement,
  onPressDecrement,
}: StepperProps) => (
  <View style={styles.row}>
    <Step
      id="Stepper Minus"
      Icon={KitIcons.StepperMinus}
      isDisabled={currentCount <= lowerBound}
      onPress={onPressDecrement}
    />
    <View>
      <CustomLabel
        type={LabelTypes.BODY_LARGE}
        style={styles.count}
        text={String(currentCount)}
        testId={String(currentCount)}
      />
      <CustomLabel type={LabelTypes.CAPTION} style={styles.unit} text={unit} testId={unit} />
    </View>
    <Step
      id="Stepper Plus"
      Icon={KitIcons.StepperPlus}
      isDisabled={currentCount >= upperBound}
      onPress={onPressIncrement}
    />
  </View>
);

/**
 * Before scaling, the padding makes a picture of 24 by 24 into a press area of 44 by 48. The
 * negative margin takes the 10 on either side back, so the row spaces its parts as if a button
 * were only 24 wide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8), height: moderateScale(32) },
  // Small signs, with room around them for a finger.
  step: {
    marginHorizontal: moderateScale(-10),
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(12),
  },
  disabled: { opacity: 0.5 },
  count: { minWidth: moderateScale(32), lineHeight: moderateScale(20), textAlign: 'center' },
  unit: { lineHeight: moderateScale(14), textAlign: 'center', color: SementicPalette.font.muted },
});
