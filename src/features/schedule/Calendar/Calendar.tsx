/*
 * Shows a scrolling list of months in which one day can be chosen. The choice stays in state and
 * isn't announced on a press; the owner fetches it through the handle on the ref. Days are texts
 * such as "2024-01-05", so finding a month is a plain comparison of strings. The height of each
 * month is computed beforehand, which lets the list jump to months it hasn't drawn yet.
 */
import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { FontFamily, FontSize } from '../../../components/theme/fonts';
import { LocatorIDConstants } from '../../../components/theme/kit_labels';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { daysOfWeekSingleCharArray } from '../../../foundation/dates';
import { getDefaultDateObjForCalendar, monthsAround, type CalendarMonth } from './calendar_days';
import { heightOfMonth, MonthGrid } from './MonthGrid';

export interface CalendarHandle {
  /** The chosen day, as "2024-01-05". */
  doneClickHandler: () => string;
}

export interface CalendarProps {
  /**
   * The only way to learn the choice, as there is no callback for it.
   */
  ref?: Ref<CalendarHandle>;
  isShowTodayButton?: boolean;
  /** The day chosen at first; today without one. Later changes aren't followed. */
  selectedDate?: string;
  /** Decides which day is today. */
  timezone: string;
}

/** How many months lie before the present one, and after it. */
const REACH = 13;

const SET_TO_TODAY = 'Today';

/** A choice of one day, which the owner asks for when it wants it. It fills the height that it is given. */
export const Calendar = ({ ref, isShowTodayButton = false, selectedDate, timezone }: CalendarProps) => {
  // Worked out on each render, so it can move on past midnight, while the months below stay those
  // of the first render.
  const today = getDefaultDateObjForCalendar(timezone);

  // Empty text also falls back to today, which "??" would not do.
  const [selectedDay, setSelectedDay] = useState(selectedDate || today);
  // Built once: 13 months before, the present one and 13 after make 27. The indexes used for
  // scrolling count on this array staying the same.
  const [months] = useState(() => monthsAround(today, REACH));
  // Index of the topmost visible month, which starts at the chosen day because the list opens
  // there. The key "2024-02" sorts before "2024-02-29" as its prefix, so the last key that isn't
  // greater is the right month; a day before them all gives 0.
  const [firstShown, setFirstShown] = useState(() => indexOfMonth(months, selectedDay));
  const list = useRef<FlatList<CalendarMonth>>(null);

  // The handle closes over the chosen day, so it has to be renewed with each choice. Without the
  // dependency the owner would keep getting the first one.
  useImperativeHandle(ref, () => ({ doneClickHandler: () => selectedDay }), [selectedDay]);

  const scrollToMonthOf = (day: string, animated: boolean) =>
    list.current?.scrollToIndex({ index: indexOfMonth(months, day), animated });
  // Choosing a day doesn't move the list by itself, so both steps are needed when today is out of
  // sight.
  const selectTodaysDate = () => {
    setSelectedDay(today);
    scrollToMonthOf(today, true);
  };
  // The list takes no other function later.
  const followScrolling = useCallback(({ viewableItems }: { viewableItems: ViewToken<CalendarMonth>[] }) => {
    // There may be no visible row at the moment, and then the last index stays. The check is for a
    // number and not for truth, because 0 is a valid index.
    const index = viewableItems[0]?.index;
    if (typeof index === 'number') setFirstShown(index);
  }, []);

  // Gives a month the day only if it lies in it: with the key "2024-02" a month gets "2024-02-29",
  // while the others get undefined. A new choice thus changes this prop for two months at most,
  // the old one and the new one.
  const within = (month: CalendarMonth, day: string) => (day.startsWith(month.key) ? day : undefined);

  // The initial index places the list when it mounts. Its layout handler then scrolls without
  // animation to the day chosen by that time, so a change of size, such as a rotation, doesn't
  // lose the place. Months above the first visible one are passed on as not reachable.
  return (
    <View style={styles.calendar}>
      {isShowTodayButton && (
        <View style={styles.buttonRow}>
          <CustomButton
            colorScheme="secondary"
            title={SET_TO_TODAY}
            testId={SET_TO_TODAY}
            onSubmit={selectTodaysDate}
            style={[styles.button, selectedDay !== today && styles.usefulButton]}
            fontStyle={[styles.buttonTitle, selectedDay !== today && styles.usefulButtonTitle]}
          />
        </View>
      )}
      <View style={styles.weekdays}>
        {daysOfWeekSingleCharArray.map((letter, weekday) => (
          <CustomLabel key={weekday} text={letter} style={styles.weekday} />
        ))}
      </View>
      <FlatList
        ref={list}
        {...TestID(LocatorIDConstants.CALENDAR)}
        accessibilityLabel={LocatorIDConstants.CALENDAR}
        data={months}
        keyExtractor={({ key }) => key}
        getItemLayout={layoutOfMonth}
        initialScrollIndex={indexOfMonth(months, selectedDay)}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        onLayout={() => scrollToMonthOf(selectedDay, false)}
        onViewableItemsChanged={followScrolling}
        renderItem={({ item, index }) => (
          <MonthGrid
            month={item}
            selectedDay={within(item, selectedDay)}
            today={within(item, today)}
            isReachable={index >= firstShown}
            onDayPress={setSelectedDay}
          />
        )}
        style={styles.months}
      />
    </View>
  );
};

/** The nearest month for a day that lies out of reach. */
const indexOfMonth = (months: readonly CalendarMonth[], day: string) =>
  Math.max(
    0,
    months.findLastIndex(({ key }) => key <= day),
  );

/**
 * Months differ in height, so an offset is the sum of all heights before it: after months of 200
 * and 240, the one with index 2 starts at 440. The heights must match what is really drawn, or
 * jumps land beside their month. An index past the end gets the length 0.
 */
const layoutOfMonth = (data: ArrayLike<CalendarMonth> | null | undefined, index: number) => {
  const months = Array.from(data ?? []);
  const offset = months.slice(0, index).reduce((sum, month) => sum + heightOfMonth(month), 0);
  const month = months[index];
  return { index, offset, length: month ? heightOfMonth(month) : 0 };
};

/**
 * The weekday letters and the months have the same side padding, so both start and end at the same
 * edges. The styles of the useful button only override color, and must come after the base ones in
 * the arrays above.
 */
const styles = StyleSheet.create({
  calendar: { flex: 1, backgroundColor: Colors.corviaMist03 },
  buttonRow: { alignItems: 'flex-end', padding: moderateScale(12), backgroundColor: Colors.corviaMist04 },
  button: { width: moderateScale(102), height: moderateScale(30), backgroundColor: 'transparent' },
  usefulButton: { backgroundColor: Colors.corviaPurple15 },
  buttonTitle: {
    fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD,
    fontSize: FontSize.SIZE_14,
    color: Colors.corviaCarbon01,
  },
  usefulButtonTitle: { color: Colors.corviaPurple100 },
  weekdays: { flexDirection: 'row', paddingVertical: moderateScale(8), paddingHorizontal: moderateScale(4) },
  weekday: {
    flex: 1,
    textAlign: 'center',
    fontFamily: FontFamily.SOURCE_SANS_PRO_REGULAR,
    fontSize: FontSize.SIZE_16,
    color: Colors.corviaCarbon02,
  },
  months: { flex: 1, paddingHorizontal: moderateScale(4) },
});
