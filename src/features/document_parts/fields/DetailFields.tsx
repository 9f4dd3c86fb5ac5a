import { StyleSheet, View } from 'react-native';

import { moderateScale } from '../../../components/theme/scaling';
import type { DetailFieldItem } from './field_parsing';
import { LabelledValue } from './LabelledValue';

/** Rows of details without a title of their own. */
export const DetailFields = ({ fields }: { fields: readonly DetailFieldItem[] }) => (
  <View style={styles.rows}>
    {fields.map(({ key, value, isStacked, onValueClick }, index) => (
      // A document may have two fields of one label.
      <LabelledValue
        key={`${key} ${index}`}
        label={key}
        value={value}
        isStacked={isStacked}
        onPress={onValueClick}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: moderateScale(12) } });
