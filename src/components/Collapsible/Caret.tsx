/*
 * Draws an up caret while open and a down caret otherwise, in a small box that also carries the
 * test id.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KitIcons } from '../images/KitIcons';
import { LocatorIDConstants } from '../theme/kit_labels';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';

interface CaretProps {
  isOpen: boolean;
  /** Follows the caret's own id. */
  suffix?: string;
  /** The side on which the caret keeps its distance. */
  style: StyleProp<ViewStyle>;
  /**
   * Of the icon only; the box keeps its own size.
   */
  size?: number;
}

export const Caret = ({ isOpen, suffix = '', style, size }: CaretProps) => {
  const Icon = isOpen ? KitIcons.CaretUp : KitIcons.CaretDown;
  // The id tells the state as well as the section: open, with the suffix ", Medications", it's
  // "Caret Up, Medications".
  const id = isOpen ? LocatorIDConstants.CARET_UP : LocatorIDConstants.CARET_DOWN;
  return (
    <View style={[styles.box, style]} {...TestID(id + suffix)}>
      <Icon width={size} height={size} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    width: moderateScale(16),
    height: moderateScale(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
