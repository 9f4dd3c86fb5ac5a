/*
 * Lays out a name and its value side by side, the name in a column of fixed width and the value in
 * the rest. The plain form picks between text and "None recorded" and leaves the layout to the
 * row, which also takes any content of the caller's.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../../components/theme/palette';
import { moderateScale } from '../../../../components/theme/scaling';
import { LabelTypes } from '../../../../components/theme/typography';
import { LabelConstants } from '../../../../foundation/labels';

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

interface FactProps {
  /**
   * Passed without a colon; the row adds it to both the text and the test id.
   */
  name: string;
  /** Of the names' column. */
  width: number;
  /**
   * An empty string counts as missing, just like undefined.
   */
  value?: string;
}

/** "Name: value", in columns; without a value "None recorded". */
export const Fact = ({ name, width, value }: FactProps) => (
  <FactRow name={name} width={width}>
    {value ? <CustomLabel type={BODY_SMALL_SEMIBOLD} text={value} testId={value} /> : <NoneRecorded />}
  </FactRow>
);

/** The same with a value of the caller's own. */
export const FactRow = ({
  name,
  width,
  children,
}: Pick<FactProps, 'name' | 'width'> & { children: ReactNode }) => (
  <View style={styles.row}>
    <View style={{ width: moderateScale(width) }}>
      <CustomLabel type={BODY_SMALL_SEMIBOLD} style={styles.muted} text={`${name}:`} testId={`${name}:`} />
    </View>
    <View style={styles.value}>{children}</View>
  </View>
);

/**
 * The value's flex of 1 keeps it to the width left beside the name, so long text wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: moderateScale(8) },
  value: { flex: 1, marginLeft: moderateScale(6) },
  muted: { color: Colors.corviaCarbon02 },
});
