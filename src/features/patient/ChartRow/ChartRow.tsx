import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { unlessMoved } from '../../../components/TouchShield/TouchShield';
import { LocatorIDConstants } from '../../../foundation/test_ids';

interface ChartRowProps {
  title?: string | null;
  /** Absent for a row that leads nowhere. */
  onPress?: () => void;
  testId?: string;
  children?: ReactNode;
}

/** A record in a list, of the chart or elsewhere: its name, what matters at a glance, and the way to its details. */
export const ChartRow = ({ title, onPress, testId, children }: ChartRowProps) => (
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    testID={testId}
    disabled={!onPress}
    onPress={onPress && unlessMoved(onPress)}
    style={styles.row}
  >
    <View style={styles.texts}>
      {title ? <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={title} testId={title} /> : null}
      {children}
    </View>
    <View {...TestID(LocatorIDConstants.CHEVRON)}>
      <AppImages.Chevron width={moderateScale(12)} height={moderateScale(12)} />
    </View>
  </TouchableOpacity>
);

interface RowLineProps {
  /** With its colon and blank. */
  heading?: string;
  text?: string | null;
  numberOfLines?: number;
}

/** One fact below the name; without a text there is no line. */
export const RowLine = ({ heading, text, numberOfLines }: RowLineProps) =>
  text ? (
    <CustomLabel
      type={LabelTypes.BODY_SMALL}
      style={styles.muted}
      text={text}
      testId={heading ? `${heading}${text}` : text}
      numberOfLines={numberOfLines}
    >
      {heading && (
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.muted} text={heading} testId="" />
      )}
    </CustomLabel>
  ) : null;

/** What must not be overlooked. */
export const RowAlert = ({ text }: { text: string }) => (
  <View style={styles.alert}>
    <AppImages.Alert width={moderateScale(16)} height={moderateScale(16)} />
    <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.alarming} text={text} testId={text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: moderateScale(16) },
  texts: { flex: 1, gap: moderateScale(4), marginRight: moderateScale(12) },
  alert: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  alarming: { color: Colors.corviaOrchid100 },
  muted: { color: Colors.corviaCarbon02 },
});
