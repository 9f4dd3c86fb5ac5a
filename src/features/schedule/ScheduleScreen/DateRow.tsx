/*
 * A pressable row that spells out the day it is given and leaves opening the calendar to its
 * owner. Weekday and date are both derived from the same string, so they cannot disagree, and the
 * row changes only when the owner passes another day.
 */
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { getFormatedMonthAndDate, getWeekDayFromDate } from '../../../foundation/dates';

interface DateRowProps {
  /** As "2024-01-05". */
  day: string;
  onPress: () => void;
}

/** "Friday · Jan 05", which opens the calendar. */
export const DateRow = ({ day, onPress }: DateRowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...TestID('Date Filter')}
    onPress={() => {
      // Goes first, so that the keyboard is already told to leave when the owner reacts to the
      // press and does not take up the room that the calendar needs.
      Keyboard.dismiss();
      onPress();
    }}
    style={styles.row}
  >
    <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={getWeekDayFromDate(day)} />
    <AppImages.dotSeperator />
    <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={getFormatedMonthAndDate(day)} />
    <AppImages.CaretDropDown width={moderateScale(16)} height={moderateScale(16)} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: moderateScale(6),
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(16),
  },
});
