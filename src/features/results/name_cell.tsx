/*
 * Builds a table cell with one semibold label in a box of fixed, scaled width. The flag only
 * decides whether the label gets the purple colour.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import type { TableViewCell } from '../../components/TableView/table_data';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';

/** What a row of a flowsheet measures; or the heading above these names. */
export const nameCell = (text: string, isHeading = false): TableViewCell => ({
  // For a heading the style is `false`, so no colour is passed on and the label keeps its own.
  renderer: () => (
    <View style={styles.cell}>
      <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={!isHeading && styles.name} text={text} />
    </View>
  ),
});

const styles = StyleSheet.create({
  cell: { width: moderateScale(100) },
  name: { color: Colors.corviaPurple100 },
});
