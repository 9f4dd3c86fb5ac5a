import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';

interface FieldRowProps {
  label: string;
  /** One text or a line each. Nothing, or nothing but empty texts, reads "None recorded". */
  value?: string | null | readonly string[];
  icon?: ReactNode;
  /** Long texts stand under their label. */
  isBelow?: boolean;
  /** Nominal width of the column that all labels of a page share. */
  labelWidth?: number;
  /** In place of a text. */
  children?: ReactNode;
}

/** A labelled field of a detail page. */
export const FieldRow = ({ label, value, icon, isBelow, labelWidth = 95, children }: FieldRowProps) => {
  const lines = [value ?? []].flat().filter(Boolean);
  return (
    <View style={[styles.row, isBelow && styles.below]}>
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={[styles.muted, !isBelow && { width: moderateScale(labelWidth) }]}
        text={`${label}:`}
        testId={label}
      />
      <View style={[styles.value, isBelow && styles.valueBelow]}>
        {icon}
        <View style={styles.lines}>
          {lines.map((line, index) => (
            <CustomLabel key={index} type={LabelTypes.BODY_SMALL_SEMIBOLD} text={line} testId={line} />
          ))}
          {children}
          {!lines.length && !children && (
            <CustomLabel
              type={LabelTypes.BODY_SMALL_SEMIBOLD}
              style={styles.muted}
              text={LabelConstants.NONE_RECORDED2}
              testId={LabelConstants.NONE_RECORDED2}
            />
          )}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(8), marginTop: moderateScale(16) },
  below: { flexDirection: 'column', gap: moderateScale(4) },
  muted: { color: Colors.corviaCarbon02 },
  value: { flex: 1, flexDirection: 'row', gap: moderateScale(4) },
  valueBelow: { flex: 0 },
  lines: { flex: 1 },
});
