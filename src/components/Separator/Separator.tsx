import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';

interface SeparatorProps {
  /** 1, the default, is a hairline between rows; anything thicker is a paler band between sections. */
  height?: number;
  /** Leaves the margins of a list free, as between its rows. */
  isInset?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Separator = ({ height, isInset, style }: SeparatorProps) => {
  const thickness = height || 1;
  return (
    <View
      style={[
        styles.line,
        thickness === 1 ? styles.hairline : { height: moderateScale(thickness) },
        isInset && styles.inset,
        style,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  line: { width: '100%', backgroundColor: Colors.corviaMist02 },
  inset: { width: 'auto', marginHorizontal: moderateScale(16) },
  hairline: { height: moderateScale(1), backgroundColor: Colors.corviaMist01 },
});
