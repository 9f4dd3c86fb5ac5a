/*
 * Puts a Checkbox and its label in one touchable row, and hands the same onPress to row and box.
 * It keeps no state: the caller changes value. The row itself isn't accessible, as it would
 * otherwise be read as one element with all it holds; a screen reader lands on the box, which is
 * named by the label.
 */
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { LocatorIDConstants } from '../../foundation/test_ids';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Checkbox, CheckBoxVariants } from './Checkbox';

interface CheckRowProps {
  /**
   * Also the test id of the text and, after "clickable_", of the row, so rows on one screen need
   * different labels to be told apart.
   */
  label: string;
  value: boolean;
  onPress: () => void;
  /** One of several that exclude each other. */
  isRadio?: boolean;
  /** Of the box. */
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A check box with its label; a tap anywhere on the row counts. */
export const CheckRow = ({
  label,
  value,
  onPress,
  isRadio = false,
  testId = LocatorIDConstants.CHECKBOX[isRadio ? 'RADIO' : 'DEFAULT'],
  style,
}: CheckRowProps) => (
  <TouchableOpacity
    accessible={false}
    {...TestID(`clickable_${label}`)}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <Checkbox
      variant={isRadio ? CheckBoxVariants.RADIO : undefined}
      value={value}
      onValueChange={onPress}
      testId={testId}
      accessibilityLabel={label}
    />
    <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={label} testId={label} style={styles.label} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: moderateScale(14),
    paddingHorizontal: moderateScale(16),
  },
  label: { flexShrink: 1, marginLeft: moderateScale(12) },
});
