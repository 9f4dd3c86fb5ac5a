/*
 * Draws a count as a small bordered bubble whose colours follow a variant and whose outline
 * follows the size of the number. The variant picks an entry of `looks` and the count one of
 * `shapes`; both join the fixed height in one style list. The caller's `style` stands last in it
 * and so wins.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { LocatorIDConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

export const CountBadgeVariants = {
  REGULAR: 'regular',
  PURPLE: 'purple',
  LIGHT_ORCHID: 'lightOrchid',
  DARK_ORCHID: 'darkOrchid',
  CORVIA_MIST: 'corviaMist',
  DISABLED: 'disabled',
} as const;
export type CountBadgeVariant = (typeof CountBadgeVariants)[keyof typeof CountBadgeVariants];

export interface CountBadgeProps {
  count: number;
  variant?: CountBadgeVariant;
  style?: StyleProp<ViewStyle>;
}

export const CountBadge = ({ count, variant, style }: CountBadgeProps) => {
  // A missing variant, or one without an entry in `looks`, gets the regular colours. The text
  // colour is split off because it belongs to the label, while the other two go onto the bubble as
  // they are.
  const { text: color, ...colors } = (variant && looks[variant]) ?? looks.regular;
  // So 9 gets the circle, 10 and 99 the oval, and 100 the pill, which sets no width and grows with
  // its digits.
  const shape = count < 10 ? shapes.circle : count < 100 ? shapes.oval : shapes.pill;
  return (
    <View testID={LocatorIDConstants.COUNT_BADGE} style={[styles.bubble, shape, colors, style]}>
      <CustomLabel
        type={LabelTypes.CAPTION_SEMIBOLD}
        text={String(count)}
        testId={String(count)}
        style={[styles.text, { color }]}
      />
    </View>
  );
};

interface Look {
  borderColor: string;
  backgroundColor: string;
  text: string;
}

const look = (borderColor: string, backgroundColor: string, text: string): Look => ({
  borderColor,
  backgroundColor,
  text,
});

/**
 * Keyed by the variants' values: a new entry in `CountBadgeVariants` fails to compile until it has
 * its colours here.
 */
const looks: Record<CountBadgeVariant, Look> = {
  regular: look(Colors.corviaPurple30, Colors.corviaPurple10, Colors.corviaPurple100),
  purple: look(Colors.corviaMist04, Colors.corviaPurple100, Colors.corviaMist04),
  lightOrchid: look(Colors.corviaOrchid30, Colors.corviaOrchid10, '#CB0269'),
  darkOrchid: look(Colors.corviaMist04, Colors.corviaOrchid100, Colors.corviaMist04),
  corviaMist: look(Colors.corviaCarbon04, Colors.corviaMist01, Colors.corviaCarbon01),
  disabled: look(Colors.corviaCarbon04, Colors.corviaMist01, Colors.corviaCarbon02),
};

const styles = StyleSheet.create({
  bubble: {
    height: moderateScale(18),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: moderateScale(1),
  },
  text: { textAlign: 'center' },
});

/**
 * The circle is as wide as the bubble is high, 18. Each radius is more than half that height, so
 * the ends come out fully round.
 */
const shapes = StyleSheet.create({
  circle: { width: moderateScale(18), borderRadius: moderateScale(31), alignSelf: 'center' },
  oval: { width: moderateScale(24), borderRadius: moderateScale(25), alignSelf: 'center' },
  pill: { paddingHorizontal: moderateScale(5), borderRadius: moderateScale(25) },
});
