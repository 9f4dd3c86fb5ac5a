/*
 * Renders a pressable, one-line button whose look is stacked in layers. `colorScheme` and the
 * disabled state pick the base colours, `variant` may paint over them, `size` changes the
 * measures, and the caller's `style` and `fontStyle` come last and so win. Box and title each have
 * their own style list, fed from the same layers.
 */
import type { ReactElement } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import { FontFamily, FontSize } from '../theme/fonts';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { Touchable } from '../Touchable/Touchable';
import {
  buttonStyles,
  schemes,
  variants,
  type ButtonScheme,
  type ButtonSize,
  type ButtonVariant,
} from './button_looks';

/**
 * Three inherited props are taken out so that each has one way in: `style` is typed anew,
 * `isDisabled` stands for `disabled` and `onSubmit` for `onPress`.
 */
export interface CustomButtonProps extends Omit<TouchableOpacityProps, 'style' | 'onPress' | 'disabled'> {
  title?: string;
  colorScheme?: ButtonScheme;
  variant?: ButtonVariant;
  size?: ButtonSize;
  isDisabled?: boolean;
  /** Drawn after the title. */
  buttonIcon?: ReactElement;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  testId?: string;
  onSubmit?: TouchableOpacityProps['onPress'];
}

export const CustomButton = ({
  title,
  colorScheme = 'primary',
  variant,
  size,
  isDisabled = false,
  buttonIcon,
  style,
  fontStyle,
  testId,
  onSubmit,
  ...rest
}: CustomButtonProps) => {
  const state = isDisabled ? 'disabled' : 'enabled';
  const scheme = schemes[colorScheme][state];
  // The second optional chain is for values outside the type: without an entry there is no tone,
  // and the scheme's colours stand.
  const tone = variant && variants[variant]?.[state];
  // `rest` comes after the role, which a caller may thus replace, but before `disabled` and
  // `onPress`, which it therefore cannot override.
  return (
    <Touchable
      accessibilityRole="button"
      {...rest}
      disabled={isDisabled}
      onPress={onSubmit}
      style={[
        buttonStyles.box,
        styles.regular,
        scheme.box,
        tone?.box,
        size && styles[size],
        buttonStyles.row,
        style,
      ]}
    >
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        {...TestID(testId)}
        style={[
          buttonStyles.title,
          styles.title,
          scheme.title,
          tone?.title,
          size === 'large' && styles.largeTitle,
          fontStyle,
        ]}
      >
        {title}
      </Text>
      {buttonIcon && <View style={styles.icon}>{buttonIcon}</View>}
    </Touchable>
  );
};

/**
 * A size changes only what it names: `small` keeps the minimum width of 59, the padding of 8 and
 * the title size of `regular`.
 */
const styles = StyleSheet.create({
  regular: {
    minWidth: moderateScale(59),
    height: moderateScale(30),
    borderRadius: moderateScale(20),
    paddingHorizontal: moderateScale(8),
  },
  small: { height: moderateScale(24), borderRadius: moderateScale(24) },
  large: { minWidth: moderateScale(89), height: moderateScale(40), borderRadius: moderateScale(25) },
  title: { fontSize: FontSize.SIZE_13 },
  largeTitle: { fontSize: FontSize.SIZE_16, fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD },
  icon: { marginLeft: moderateScale(4) },
});
