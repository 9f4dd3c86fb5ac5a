import { StyleSheet, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';

/**
 * For controls that are drawn small: whatever their size, a finger finds them on 44 by 44. An area of their own, since
 * browsers know no `hitSlop`. Where two controls stand closer than that, the later one gets the touches between them.
 */
export const Touchable = ({ children, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity {...props}>
    <View style={styles.middle}>
      <View collapsable={false} style={styles.area} />
    </View>
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  area: { width: '100%', height: '100%', minWidth: 44, minHeight: 44 },
});
