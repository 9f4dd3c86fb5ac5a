/*
 * Shows one week as a row of radio buttons and reports a tap as a Date. The selected day is turned
 * into a local date, its week is worked out from that, and each date is turned back into a day
 * string to be compared with the selection and with today. No state is held, so the row follows
 * selectedDate alone.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { pressOnSpace } from '../../../components/press_on_space';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getFormatedDateForRNCalendar, getWeekFromDay } from '../../../foundation/dates';
import { dateOfDay, getDefaultDateObjForCalendar, spokenDay } from './calendar_days';

export interface WeekViewProps {
  /** As "2024-01-05"; today without one. */
  selectedDate?: string;
  /** Called with local midnight of the tapped day. The mark moves when the owner passes that day back. */
  onDaySelect: (day: Date) => void;
  /** Decides which day is today. */
  timezone: string;
}

/** The seven days around the selected one. */
export const WeekView = ({ selectedDate, onDaySelect, timezone }: WeekViewProps) => {
  // Worked out again in every render, in the given zone and not the device's, so the mark of today
  // can move with any render after midnight there.
  const today = getDefaultDateObjForCalendar(timezone);
  // An empty string counts as no date, too, and falls back to today.
  const selectedDay = selectedDate || today;

  return (
    <View accessibilityRole="radiogroup" style={styles.week}>
      {getWeekFromDay(dateOfDay(selectedDay)).map(({ label, value }) => {
        // Selection and today are matched by this string, not by the Date, since two Date objects
        // for one day are never equal under ===. A selectedDate such as "2024-1-5" would still
        // find its week, but mark no day in it.
        const day = getFormatedDateForRNCalendar(value);
        // Read from the local date, so 5 January shows "5" without a leading zero.
        const number = String(value.getDate());
        const isSelected = day === selectedDay;
        const isToday = day === today;
        return (
          <Pressable
            key={day}
            accessibilityRole="radio"
            aria-checked={isSelected}
            accessibilityLabel={isToday ? `${spokenDay(day)}, today` : spokenDay(day)}
            {...pressOnSpace}
            onPress={() => onDaySelect(value)}
            style={styles.day}
          >
            <CustomLabel type={LabelTypes.BODY_SMALL} text={label} testId={label} style={styles.label} />
            <View style={[styles.circle, isToday && styles.today, isSelected && styles.selected]}>
              <CustomLabel
                type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
                text={number}
                testId={number}
                style={[isToday && styles.todaysNumber, isSelected && styles.selectedNumber]}
              />
            </View>
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * Order matters in the arrays that use these: selected stands after today, so a day that is both
 * takes the colours of the selection.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row', height: moderateScale(60) },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(2) },
  label: { color: Colors.corviaCarbon02 },
  circle: {
    width: moderateScale(28),
    height: moderateScale(28),
    borderRadius: moderateScale(14),
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { backgroundColor: Colors.corviaMist02 },
  selected: { backgroundColor: Colors.corviaCarbon01 },
  todaysNumber: { color: Colors.corviaPurple100 },
  selectedNumber: { color: Colors.corviaMist04 },
});
