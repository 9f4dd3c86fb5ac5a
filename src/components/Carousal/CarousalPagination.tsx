/*
 * Draws a row of dots and ties the colour of each to scrollX, so that the colours follow a swipe
 * without this component being drawn again.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { PAGE_WIDTH, type CarousalItemData } from './carousal_item_data';

interface CarousalPaginationProps {
  data: readonly CarousalItemData[];
  scrollX: Animated.Value;
}

/** One dot a page; their colours blend with the swipe. */
export const CarousalPagination = ({ data, scrollX }: CarousalPaginationProps) => {
  // With pages 400 wide, dot 1 has its full colour at x = 400 and the resting one at 0 and 800; at
  // 200, dots 0 and 1 are both halfway. Clamping holds dots farther off at the resting colour.
  const colors = useMemo(
    () =>
      data.map((_, index) =>
        scrollX.interpolate({
          inputRange: [(index - 1) * PAGE_WIDTH, index * PAGE_WIDTH, (index + 1) * PAGE_WIDTH],
          outputRange: [Colors.corviaMist01, Colors.corviaCarbon01, Colors.corviaMist01],
          extrapolate: 'clamp',
        }),
      ),
    [data, scrollX],
  );
  return (
    <View style={styles.row}>
      {colors.map((backgroundColor, index) => (
        <Animated.View key={data[index]?.id} style={[styles.dot, { backgroundColor }]} />
      ))}
    </View>
  );
};

/**
 * A radius of 5 is more than half of 9, which makes the dot round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: moderateScale(12), alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: moderateScale(9),
    height: moderateScale(9),
    borderRadius: moderateScale(5),
    marginHorizontal: moderateScale(3),
  },
});
