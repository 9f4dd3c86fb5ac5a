/*
 * Draws a pressable tile with an optional picture, a title and the state of its count. The count
 * is worked out by the caller, and the tile can be pressed whatever it is, so a slow or absent
 * count does not block the way to the list.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';

import { CountBadge, CountBadgeVariants } from '../../../components/CountBadge/CountBadge';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import type { Picture } from '../../../components/images/picture';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { pill } from './pill';
import type { Count } from './use_counts';

interface BadgeListComponentProps {
  text: string;
  /**
   * 'loading' shows a spinner and a number shows a badge; with anything else the title stands
   * alone. The number is tested by type, so 0 also reaches the badge.
   */
  count: Count;
  Image?: Picture;
  onPress: () => void;
}

/** A tile: what there is to do, and how much of it. */
export const BadgeListComponent = ({ text, count, Image, onPress }: BadgeListComponentProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[pill.row, styles.tile]}>
    {Image && <Image width={moderateScale(18)} height={moderateScale(18)} />}
    <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} style={styles.title} text={text} testId={text} />
    {count === 'loading' && <ActivityIndicator size="small" color={Colors.corviaPurpleBrand} />}
    {typeof count === 'number' && <CountBadge variant={CountBadgeVariants.PURPLE} count={count} />}
  </TouchableOpacity>
);

/**
 * The title takes the free width, which keeps the spinner or badge at the end of the row.
 */
const styles = StyleSheet.create({
  tile: { backgroundColor: Colors.corviaPurple10 },
  title: { flex: 1, color: Colors.corviaPurpleBrand },
});
