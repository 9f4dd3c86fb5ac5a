import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

interface StageProps {
  caption?: string;
  /** For widgets that fill the space they are given. */
  height?: number;
  /** Lays the widgets side by side. */
  isRow?: boolean;
  children: ReactNode;
}

/** One state of a widget, with its caption. */
export const Stage = ({ caption, height, isRow = false, children }: StageProps) => (
  <View style={styles.stage}>
    {caption && <CustomLabel type={LabelTypes.CAPTION} style={styles.caption} text={caption} />}
    <View
      style={[isRow && styles.row, height !== undefined && [styles.frame, { height: moderateScale(height) }]]}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  stage: { marginBottom: moderateScale(12) },
  caption: { color: Colors.corviaCarbon02, marginBottom: moderateScale(4) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(12) },
  frame: { borderWidth: 1, borderColor: Colors.corviaMist01 },
});
