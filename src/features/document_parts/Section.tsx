/*
 * Puts a separator, a heading and optional content in one padded block, the common layout of the
 * sections in this folder. The title doubles as the heading's test id, so two sections with the
 * same title on one page share that id.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { Separator } from '../../components/Separator/Separator';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';

/** A part of a detail page, parted from what stands above it. */
export const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <>
    <Separator height={8} />
    <View style={styles.section}>
      <CustomLabel
        accessibilityRole="header"
        type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
        text={title}
        testId={title}
      />
      {children}
    </View>
  </>
);

const styles = StyleSheet.create({
  section: { padding: moderateScale(16), gap: moderateScale(14) },
});
