import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes, type LabelType } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { LabelConstants } from '../../../foundation/labels';
import type { Scalar } from '../../../foundation/session_store';

const { BODY_SMALL_SEMIBOLD } = LabelTypes;
const { NONE_RECORDED2 } = LabelConstants;

export const NoneRecorded = () => (
  <CustomLabel
    type={BODY_SMALL_SEMIBOLD}
    style={styles.muted}
    text={NONE_RECORDED2}
    testId={NONE_RECORDED2}
  />
);

interface LabelledValueProps {
  label: string;
  /** One text, or a line each. "None recorded" stands in for what is missing or empty. */
  value?: Scalar | null | readonly string[];
  /** Nominal width of the column that all labels of a list share. */
  labelWidth?: number;
  /** For long texts: the value stands below its label. */
  isStacked?: boolean;
  type?: LabelType;
  /** Makes the value a link. */
  onPress?: () => void;
  /** In place of a text. */
  children?: ReactNode;
}

/** A word that would be broken up in the column, as in "Provider/Lab/Pharmacy". */
const LONG_WORD = /\S{17}/;

/** One field of a record: "Label: value". The list that holds it sets the space between the fields. */
export const LabelledValue = ({
  label,
  value,
  labelWidth = 109,
  isStacked = LONG_WORD.test(label),
  type = BODY_SMALL_SEMIBOLD,
  onPress,
  children,
}: LabelledValueProps) => {
  const lines = [value ?? []].flat().map(String).filter(Boolean);
  const texts = lines.map((line, index) => (
    <CustomLabel key={index} type={type} style={onPress && styles.link} text={line} testId={line} />
  ));
  return (
    <View style={[styles.field, !isStacked && styles.row]}>
      <CustomLabel
        type={BODY_SMALL_SEMIBOLD}
        style={[styles.muted, !isStacked && { width: moderateScale(labelWidth) }]}
        text={`${label}:`}
        testId={`${label}:`}
      />
      <View style={!isStacked && styles.value}>
        {onPress && lines.length ? (
          <Touchable accessibilityRole="link" onPress={onPress}>
            {texts}
          </Touchable>
        ) : (
          texts
        )}
        {children}
        {!lines.length && !children && <NoneRecorded />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { gap: moderateScale(4) },
  row: { flexDirection: 'row' },
  value: { flex: 1 },
  muted: { color: Colors.corviaCarbon02 },
  link: { color: Colors.corviaPurple100 },
});
