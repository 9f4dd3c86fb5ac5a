/*
 * Draws two segments side by side, one of them highlighted, for switching between two modes. It is
 * controlled: a press hands the segment's index to onToggle, and the highlight moves when the
 * caller passes a new selectedMode. What is drawn as selected and what a screen reader is told are
 * worked out separately.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { pressOnSpace } from '../press_on_space';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';

export interface CustomToggleProps {
  /** Two items; further ones are not drawn. */
  data: readonly { id?: string | number; value: string }[];
  /**
   * Without it the first segment is highlighted, yet neither is announced as selected.
   */
  selectedMode?: number;
  /** Called with the pressed segment's index, also when it is the selected one. */
  onToggle: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

export const CustomToggle = ({ data, selectedMode, onToggle, style }: CustomToggleProps) => {
  // One segment has to look selected, so whatever is not 1 falls to the first. For undefined or 5
  // this gives 0, while aria-selected compares with selectedMode itself and is false for both.
  const drawnAsSelected = selectedMode === 1 ? 1 : 0;
  return (
    <View accessibilityRole="tablist" style={[styles.track, style]}>
      {data.slice(0, 2).map(({ value }, index) => {
        // For the look only: it sets the lighter background and leaves the label unmuted.
        const isSelected = index === drawnAsSelected;
        return (
          <Touchable
            key={index}
            accessibilityRole="tab"
            aria-selected={selectedMode === index}
            {...pressOnSpace}
            {...TestID(value)}
            onPress={() => onToggle(index)}
            style={[styles.segment, isSelected && styles.selected]}
          >
            <CustomLabel
              type={LabelTypes.BODY_SMALL_SEMIBOLD}
              text={value}
              numberOfLines={1}
              style={[styles.label, !isSelected && styles.labelMuted]}
            />
          </Touchable>
        );
      })}
    </View>
  );
};

/**
 * The measures fit together at a scale of 1: a height of 24 less 2 × 2 padding leaves 20 for a
 * segment, and the least widths 75 + 76 + 4 make the track's 155. Each radius is half its height,
 * which rounds the ends fully.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: moderateScale(24),
    minWidth: moderateScale(155),
    padding: moderateScale(2),
    backgroundColor: Colors.corviaMist02,
    borderRadius: moderateScale(12),
  },
  segment: {
    flex: 1,
    height: moderateScale(20),
    minWidth: moderateScale(76),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.corviaMist02,
    borderRadius: moderateScale(10),
  },
  selected: { minWidth: moderateScale(75), backgroundColor: Colors.corviaMist04 },
  label: { textAlign: 'center' },
  labelMuted: { color: Colors.corviaCarbon02 },
});
