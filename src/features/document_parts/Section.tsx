import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { Separator } from '../../components/Separator/Separator';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';

/** A part of a detail page, parted from what stands above it. */
export const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <>
    <Separator height={8} />
    <View style={styles.section}>
      <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={title} testId={title} />
      {children}
    </View>
  </>
);

export const NoneRecorded = () => (
  <CustomLabel
    type={LabelTypes.BODY_SMALL_SEMIBOLD}
    style={styles.muted}
    text={LabelConstants.NONE_RECORDED2}
    testId={LabelConstants.NONE_RECORDED2}
  />
);

const styles = StyleSheet.create({
  section: { padding: moderateScale(16), gap: moderateScale(14) },
  muted: { color: Colors.corviaCarbon02 },
});
