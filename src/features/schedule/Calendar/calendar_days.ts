import {
  getFormatedDateForRNCalendar,
  getFormatedMonthAndDate,
  getWeekDayFromDate,
  getWeekFromDay,
  monthNames,
} from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { isTimeZone, zoneOffset } from '../../../platform/time_zones';

// Days travel as "2024-01-05". The date constructor would read that as midnight in UTC, which in America is the day
// before; so dates are made of their parts.

export const dateOfDay = (day: string): Date => {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
};

/** Today in the zone, or in New York if nobody knows the zone. */
export const getDefaultDateObjForCalendar = (timezone: string): string => {
  const zone = isTimeZone(timezone) ? timezone : LabelConstants.DEFAULT_TIMEZONE;
  const now = Date.now();
  return new Date(now + zoneOffset(zone, now)).toISOString().slice(0, 10);
};

/** What a screen reader says, as "Friday, Jan 05, 2024". */
export const spokenDay = (day: string): string =>
  `${getWeekDayFromDate(day)}, ${getFormatedMonthAndDate(day)}, ${day.slice(0, 4)}`;

export interface CalendarMonth {
  /** "2024-01", with which all its days begin. */
  key: string;
  title: string;
  /** From Sunday to Saturday; days of the neighbouring months are left out. */
  weeks: (string | undefined)[][];
}

const monthAt = (first: Date): CalendarMonth => {
  const key = getFormatedDateForRNCalendar(first).slice(0, 7);
  const weeks: CalendarMonth['weeks'] = [];
  for (let date = 1; ; date += 7) {
    const week = getWeekFromDay(new Date(first.getFullYear(), first.getMonth(), date));
    const days = week.map(({ value }) => getFormatedDateForRNCalendar(value));
    if (!days.some((day) => day.startsWith(key))) break;
    weeks.push(days.map((day) => (day.startsWith(key) ? day : undefined)));
  }
  return { key, title: `${monthNames[first.getMonth()]} ${first.getFullYear()}`, weeks };
};

/** As many months before and after the day's own. */
export const monthsAround = (day: string, reach: number): CalendarMonth[] => {
  const own = dateOfDay(day);
  return Array.from({ length: 2 * reach + 1 }, (_, index) =>
    monthAt(new Date(own.getFullYear(), own.getMonth() - reach + index, 1)),
  );
};
