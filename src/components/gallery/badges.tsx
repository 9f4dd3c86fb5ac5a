/*
 * Lays out status badges in a row for each size and count badges in a row for each variant. The
 * rows are built from the components' own tables, so a size or variant added there appears here
 * without a change.
 */
import { StyleSheet, View } from 'react-native';

import { CountBadge, CountBadgeVariants } from '../CountBadge/CountBadge';
import { AppImages } from '../images/AppImages';
import { StatusBadge, StatusBadgeSizes, StatusBadgeVariants } from '../StatusBadge/StatusBadge';
import { LONG_TEXT } from './samples';

/**
 * Pairs on either side of a further digit, 9 and 10, 99 and 100, with zero and a very long number.
 * They serve as keys too, so none may occur twice.
 */
const COUNTS = [0, 9, 10, 99, 100, 12345];

const Badges = () => (
  <View style={styles.column}>
    {Object.values(StatusBadgeSizes).map((size) => (
      <View key={size} style={styles.row}>
        {Object.values(StatusBadgeVariants).map((variant) => (
          <StatusBadge key={variant} variant={variant} size={size} text={variant} count={3} />
        ))}
        <StatusBadge
          size={size}
          variant={StatusBadgeVariants.PREPPED}
          text="Prepped"
          badgeIcon={<AppImages.checkWithoutBorder width={8} height={8} />}
        />
        <StatusBadge size={size} text={LONG_TEXT} />
      </View>
    ))}
    {Object.values(CountBadgeVariants).map((variant) => (
      <View key={variant} style={styles.row}>
        {COUNTS.map((count) => (
          <CountBadge key={count} variant={variant} count={count} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

export const badges = [{ title: 'Badges', Demo: Badges }];
