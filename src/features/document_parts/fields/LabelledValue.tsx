import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes, type LabelType } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { LabelConstants } from '../../../foundation/labels';
import type { Scalar } from '../../../foundation/session_store';

interface LabelledValueProps {
  label: string;
  /** "None recorded" stands in for one that is missing or empty. */
  value?: Scalar | null;
  /** Nominal width of the column that all labels of a list share. */
  labelWidth?: number;
  /** For long texts: the value stands below its label. */
  isStacked?: boolean;
  type?: LabelType;
  /** Makes the value a link. */
  onPress?: () => void;
}

/** A word that would be broken up in the column, as in "Provider/Lab/Pharmacy". */
const LONG_WORD = /\S{17}/;

/** One line of a record: "Label: value". */
export const LabelledValue = ({
  label,
  value,
  labelWidth = 109,
  isStacked = LONG_WORD.test(label),
  type = LabelTypes.BODY_SMALL,
  onPress,
}: LabelledValueProps) => {
  const text = String(value ?? '');
  const shown = text || LabelConstants.NONE_RECORDED2;
  const content = (
    <CustomLabel
      type={text ? type : LabelTypes.BODY_SMALL_SEMIBOLD}
      style={[!text && styles.muted, text && onPress ? styles.link : undefined]}
      text={shown}
      testId={shown}
    />
  );
  return (
    <View style={!isStacked && styles.row}>
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={[styles.muted, !isStacked && { width: moderateScale(labelWidth) }]}
        text={`${label}:`}
        testId={`${label}:`}
      />
      <View style={!isStacked && styles.value}>
        {text && onPress ? (
          <Touchable accessibilityRole="link" onPress={onPress}>
            {content}
          </Touchable>
        ) : (
          content
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(4) },
  value: { flex: 1 },
  muted: { color: Colors.corviaCarbon02 },
  link: { color: Colors.corviaPurple100 },
});
