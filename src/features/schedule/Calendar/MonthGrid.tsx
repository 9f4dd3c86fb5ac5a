/*
 * Draws one month as a title above rows of seven cells, where each day is a radio button that
 * hands its "2024-01-05" string to onDayPress. Nothing is remembered here: the marks come from
 * selectedDay and today, so a tap shows only once the owner passes the new day back. Title and
 * weeks have fixed heights, which lets heightOfMonth tell a month's height from its data alone,
 * without a layout.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { pressOnSpace } from '../../../components/press_on_space';
import { FontFamily, FontSize } from '../../../components/theme/fonts';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { spokenDay, type CalendarMonth } from './calendar_days';

interface MonthGridProps {
  month: CalendarMonth;
  /** Only where it lies in this month, so that a tap draws no other month again. */
  selectedDay?: string;
  /**
   * Compared as a string with the days of the month; without it no day is marked or spoken as
   * today.
   */
  today?: string;
  /** Whether the keyboard stops here. */
  isReachable: boolean;
  onDayPress: (day: string) => void;
}

/**
 * Shared by the styles and heightOfMonth. Change the height here and not in the styles, or the
 * computed height no longer matches the drawn one.
 */
const TITLE_HEIGHT = Math.round(moderateScale(44));
const WEEK_HEIGHT = Math.round(moderateScale(46));

/**
 * Grows with the number of weeks: February 2026 fills four rows from Sunday to Saturday, January
 * 2024 needs five.
 */
export const heightOfMonth = ({ weeks }: CalendarMonth): number => TITLE_HEIGHT + weeks.length * WEEK_HEIGHT;

/**
 * memo compares the props shallowly, so onDayPress and month must keep their identity between
 * renders or every month is drawn again. An undefined day becomes an empty cell of the same width,
 * which keeps the others under their weekday. For the number, slice(8) takes "05" from
 * "2024-01-05" and Number makes it 5.
 */
export const MonthGrid = memo(({ month, selectedDay, today, isReachable, onDayPress }: MonthGridProps) => (
  <View>
    <CustomLabel accessibilityRole="header" text={month.title} testId={month.title} style={styles.title} />
    {month.weeks.map((week, index) => (
      <View key={index} style={styles.week}>
        {week.map((day, weekday) =>
          day ? (
            <Pressable
              key={day}
              accessibilityRole="radio"
              aria-checked={day === selectedDay}
              accessibilityLabel={day === today ? `${spokenDay(day)}, today` : spokenDay(day)}
              tabIndex={isReachable ? 0 : -1}
              {...pressOnSpace}
              onPress={() => onDayPress(day)}
              style={styles.cell}
            >
              <View
                style={[styles.circle, day === today && styles.today, day === selectedDay && styles.selected]}
              >
                <CustomLabel
                  text={String(Number(day.slice(8)))}
                  style={[styles.number, day === selectedDay && styles.selectedNumber]}
                />
              </View>
            </Pressable>
          ) : (
            <View key={weekday} style={styles.cell} />
          ),
        )}
      </View>
    ))}
  </View>
));
MonthGrid.displayName = 'MonthGrid';

/**
 * In the style arrays the later entry wins: a day that is both today and selected gets the
 * background of selected and, through borderWidth 0, loses today's border.
 */
const styles = StyleSheet.create({
  title: {
    height: TITLE_HEIGHT,
    paddingTop: moderateScale(14),
    paddingHorizontal: moderateScale(12),
    fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD,
    fontSize: FontSize.SIZE_16,
    color: Colors.corviaCarbon01,
  },
  week: { flexDirection: 'row', height: WEEK_HEIGHT },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: moderateScale(40),
    height: moderateScale(40),
    borderRadius: moderateScale(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { backgroundColor: Colors.corviaPurple10, borderWidth: 1, borderColor: Colors.corviaPurple30 },
  selected: { backgroundColor: Colors.corviaPurple100, borderWidth: 0 },
  number: {
    fontFamily: FontFamily.SOURCE_SANS_PRO_REGULAR,
    fontSize: FontSize.SIZE_20,
    color: Colors.corviaCarbon01,
  },
  selectedNumber: { color: Colors.corviaMist04 },
});
