/*
 * Draws a square check box or a round radio button from value alone. It keeps no state: a press
 * goes to onValueChange, and the tick appears only once the caller passes value as true. The order
 * of the props on Touchable matters, as later ones win: the test id serves as the spoken name
 * until accessibilityLabel replaces it, and the press handler and style come last.
 */
import { StyleSheet, View, type StyleProp, type TouchableOpacityProps, type ViewStyle } from 'react-native';

import { KitIcons } from '../images/KitIcons';
import { pressOnSpace } from '../press_on_space';
import { LocatorIDConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { Touchable } from '../Touchable/Touchable';

export const CheckBoxVariants = { CHECK_BOX: 'checkBox', RADIO: 'radio' } as const;

export interface CheckboxProps {
  value?: boolean;
  /** Gets the press, not the new value: the caller flips its own. */
  onValueChange?: TouchableOpacityProps['onPress'];
  /**
   * Left out, it draws the check box; given, it's also the tick's test id.
   */
  variant?: (typeof CheckBoxVariants)[keyof typeof CheckBoxVariants];
  style?: StyleProp<ViewStyle>;
  testId?: string;
  /** What a screen reader says where the test id doesn't name the choice. */
  accessibilityLabel?: string;
}

export const Checkbox = ({
  value = false,
  onValueChange,
  variant,
  style,
  testId,
  ...rest
}: CheckboxProps) => {
  const isRadio = variant === CheckBoxVariants.RADIO;
  return (
    <Touchable
      accessibilityRole={isRadio ? 'radio' : 'checkbox'}
      aria-checked={value}
      aria-selected={value}
      accessibilityLabel={testId}
      {...pressOnSpace}
      {...TestID(testId)}
      {...rest}
      onPress={onValueChange}
      style={[styles.box, value && styles.checked, isRadio && styles.radio, style]}
    >
      {value && (
        <View style={styles.tick} {...TestID(variant ?? LocatorIDConstants.CHECKBOX_TICK)}>
          <KitIcons.TinyCheck width={moderateScale(12)} height={moderateScale(12)} />
        </View>
      )}
    </Touchable>
  );
};

/**
 * Styles pile up in the order box, checked, radio, caller's own. The radius of 11 is half the side
 * of 22 and checked sets none, so a radio stays a circle in both states.
 */
const styles = StyleSheet.create({
  box: {
    width: moderateScale(22),
    height: moderateScale(22),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.corviaMist04,
    borderColor: Colors.corviaCarbon02,
    borderWidth: moderateScale(1.5),
    borderRadius: moderateScale(2),
  },
  checked: {
    backgroundColor: Colors.corviaCarbon01,
    borderColor: Colors.corviaCarbon01,
    borderWidth: moderateScale(1),
  },
  radio: { borderRadius: moderateScale(11) },
  tick: { width: moderateScale(12), height: moderateScale(12) },
});
