/*
 * Draws a pill-shaped button with a title and an optional icon on either side. The colour scheme
 * and the disabled state pick a base look, the variant lays its tone over it, and the size then
 * sets the measures. The looks come from the tables shared with the plain button, and the order of
 * the style arrays decides which of them wins.
 */
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import {
  buttonStyles,
  schemes,
  variants,
  type ButtonScheme,
  type ButtonSize,
  type ButtonVariant,
} from '../CustomButton/button_looks';
import { KitIcons } from '../images/KitIcons';
import { FontFamily, FontSize } from '../theme/fonts';
import { LabelConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { Touchable } from '../Touchable/Touchable';

/**
 * The labels double as keys, so iconName takes only these five, and a new icon needs an entry
 * here.
 */
const icons = {
  [LabelConstants.PLUS]: KitIcons.plusIcon,
  [LabelConstants.BACK]: KitIcons.CaretBack,
  [LabelConstants.NEXT]: KitIcons.Caret,
  [LabelConstants.NEXT_DISABLED]: KitIcons.CaretDisabled,
  [LabelConstants.NEXT_ENABLED]: KitIcons.CaretEnabled,
} as const;

interface IconButtonProps {
  title?: string;
  colorScheme?: ButtonScheme;
  variant?: ButtonVariant;
  size?: ButtonSize;
  isDisabled?: boolean;
  iconName?: keyof typeof icons;
  /** Right of the title unless "left". */
  iconSide?: 'left' | 'right';
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  testId?: string;
  onSubmit?: TouchableOpacityProps['onPress'];
}

export const IconButton = ({
  title = '',
  colorScheme = 'primary',
  variant,
  size,
  isDisabled = false,
  iconName,
  iconSide = 'right',
  iconStyle,
  style,
  fontStyle,
  testId,
  onSubmit,
}: IconButtonProps) => {
  const state = isDisabled ? 'disabled' : 'enabled';
  // For a disabled "emphasis" button this is still the disabled scheme, while the tone below is
  // the enabled one. The tone comes later in the style arrays and so wins wherever both set a
  // property.
  const scheme = schemes[colorScheme][state];
  // Unlike the plain button, this one keeps its brand colour while it is disabled.
  const tone = variant && variants[variant]?.[variant === 'emphasis' ? 'enabled' : state];
  const Icon = iconName && icons[iconName];
  // Large buttons and those without a size share the 16; neither number is scaled to the screen.
  const iconSize = size === 'small' ? 9 : 16;
  // On the brand colour the pictures' own purple would vanish.
  const iconColor = variant === 'emphasis' ? Colors.corviaMist04 : undefined;
  // The wrapper is drawn even without an icon, on the side that iconSide names.
  const icon = (
    <View style={styles.icon}>
      {Icon && <Icon width={iconSize} height={iconSize} color={iconColor} style={iconStyle} />}
    </View>
  );
  // Later styles win: the caller's style overrides scheme, tone and size, but buttonStyles.row
  // comes after it and can't be overridden from outside. In the title, fontStyle has the last
  // word.
  return (
    <Touchable
      accessibilityRole="button"
      testID={testId}
      disabled={isDisabled}
      onPress={onSubmit}
      style={[
        buttonStyles.box,
        styles.regular,
        scheme.box,
        colorScheme === 'secondary' && styles.secondary,
        tone?.box,
        size && styles[size],
        style,
        buttonStyles.row,
      ]}
    >
      {iconSide === 'left' && icon}
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[
          buttonStyles.title,
          styles.title,
          scheme.title,
          tone?.title,
          size === 'large' && styles.largeTitle,
          fontStyle,
        ]}
      >
        {/* Blanks that a browser doesn't drop at the ends of a line. */}
        {`\u00a0${title}\u00a0`}
      </Text>
      {iconSide !== 'left' && icon}
    </Touchable>
  );
};

/**
 * "large" names no radius and keeps the 25 of "regular", whereas "small" replaces all three
 * measures.
 */
const styles = StyleSheet.create({
  regular: { width: moderateScale(75), height: moderateScale(30), borderRadius: moderateScale(25) },
  small: { width: moderateScale(72), height: moderateScale(24), borderRadius: moderateScale(24) },
  large: { width: moderateScale(89), height: moderateScale(40) },
  secondary: { backgroundColor: Colors.corviaMist02, borderColor: Colors.corviaMist02 },
  title: { fontSize: FontSize.SIZE_13, fontFamily: FontFamily.SF_PRO_REGULAR },
  largeTitle: { fontSize: FontSize.SIZE_15 },
  icon: { marginTop: 2 },
});
