import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';

interface PageTitleProps {
  text?: string;
  /** At the right end, as the choice between active and historical records. */
  control?: ReactNode;
  /** Right behind the title. */
  children?: ReactNode;
}

/** Heads a page below the patient banner; it stays in place from a list to its details. */
export const PageTitle = ({ text, control, children }: PageTitleProps) => (
  <View style={styles.row}>
    <CustomLabel type={LabelTypes.HEADER2_SEMIBOLD} style={styles.title} text={text} testId={text} />
    {children}
    <View style={styles.control}>{control}</View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(48),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(16),
  },
  title: { flexShrink: 1 },
  control: { marginLeft: 'auto' },
});
