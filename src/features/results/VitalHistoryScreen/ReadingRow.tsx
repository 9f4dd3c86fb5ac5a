/*
 * Shows one reading of a vital as a row: its value, with a badge if it is the latest, then its
 * annotation and its time. The row holds no state. Whether it is the latest or the selected one is
 * decided by the list that draws it.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
} from '../../../components/StatusBadge/StatusBadge';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { RowLine } from '../../patient/ChartRow/ChartRow';
import { getAnnotation } from '../vitals/annotation';
import { BLOOD_PRESSURE, type Reading } from '../vitals/readings';
import { ReadingValue } from '../vitals/ReadingValue';

interface ReadingRowProps {
  reading: Reading;
  /**
   * Set by the list for its first row, so the badge is right only if the readings come newest
   * first.
   */
  isLatest: boolean;
  isSelected: boolean;
}

export const ReadingRow = ({ reading, isLatest, isSelected }: ReadingRowProps) => {
  // The reading itself names its vital in display. That name is used to find the annotation and to
  // choose the text for a missing value, which has two halves for blood pressure and one for the
  // others.
  const { display, additionalAttributes, eventEndDateTime, timeZone } = reading;
  return (
    <View aria-selected={isSelected} style={[styles.row, isSelected && styles.selected]}>
      <View style={styles.line}>
        <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} style={styles.value}>
          <ReadingValue
            reading={reading}
            type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
            unitType={LabelTypes.BODY_DEFAULT}
            missing={display === BLOOD_PRESSURE ? '--/--' : '--'}
          />
        </CustomLabel>
        {isLatest && (
          <StatusBadge
            text={LabelConstants.VITALS_LIST.LATEST}
            variant={StatusBadgeVariants.READY}
            size={StatusBadgeSizes.LARGE}
          />
        )}
      </View>
      <RowLine text={getAnnotation(display, additionalAttributes)} />
      <RowLine text={getDateWithFormat(eventEndDateTime, timeZone)} />
    </View>
  );
};

/**
 * The value may shrink, so a long one gives way to the badge instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  row: { padding: moderateScale(16), gap: moderateScale(4) },
  selected: { backgroundColor: Colors.corviaMist02 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: moderateScale(8) },
  value: { flexShrink: 1 },
});
