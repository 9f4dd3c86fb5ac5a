import { StyleSheet, View } from 'react-native';

import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import type { DetailFieldItem } from './field_parsing';

/** Rows of details without a title of their own. */
export const DetailFields = ({ fields }: { fields: readonly DetailFieldItem[] }) => (
  <View style={styles.rows}>
    {fields.map(({ key, value, isStacked, onValueClick }, index) => (
      // A document may have two fields of one label.
      <LabelledValue
        type={LabelTypes.BODY_SMALL}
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
