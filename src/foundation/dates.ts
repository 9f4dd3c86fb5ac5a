import { instantOf, isTimeZone, zoneOffset } from '../platform/time_zones';
import { logError } from './crash_log';
import { LabelConstants } from './labels';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from './session_store';

export type DateInput = string | number | Date | null | undefined;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export const monthNames: readonly string[] = ['January', 'February', 'March', 'April', 'May', 'June'].concat([
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]);
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** From two-digit month text to abbreviation. */
export const Month: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  monthNames.map((name, index) => [twoDigits(index + 1), name.slice(0, 3)]),
);

const US_DATE = /^(\d\d?)[/-](\d\d?)[/-](\d{4})/;
const ISO_DATE = /^\d{4}-\d\d-\d\d/;
const HAS_OFFSET = /:\d\d.*(?:Z|GMT|UTC|[+-]\d\d:?\d\d)/i;

/** Engines agree only on ISO texts, so the service's other date form is turned into one. */
const toIso = (text: string) =>
  text.replace(US_DATE, (_, month: string, day: string, year: string) =>
    [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-'),
  );

/** Milliseconds since 1970; NaN for what doesn't read as a date. */
export const readInstant = (value: DateInput): number =>
  value === null || value === undefined
    ? NaN
    : new Date(typeof value === 'string' ? toIso(value) : value).getTime();

/** A text without an offset is wall-clock time of the zone. */
const readInZone = (value: DateInput, zone: string): number => {
  if (typeof value !== 'string' || HAS_OFFSET.test(value)) return readInstant(value);
  const text = toIso(value);
  if (!ISO_DATE.test(text)) return instantOf(zone, Date.parse(`${text} UTC`));
  return instantOf(zone, Date.parse(text.length > 10 ? `${text.replace(' ', 'T')}Z` : text));
};

export const getContextDepartmentTimezone = (): string =>
  getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.TIMEZONE) || LabelConstants.DEFAULT_TIMEZONE;

const unknownZones = new Set<string>();

const knownZone = (zone?: string | null): string => {
  const name = zone || getContextDepartmentTimezone();
  if (isTimeZone(name)) return name;
  if (!unknownZones.has(name)) {
    unknownZones.add(name);
    logError(new RangeError(`Unknown time zone ${name}`), '', '');
  }
  return LabelConstants.DEFAULT_TIMEZONE;
};

interface WallClock {
  year: string;
  month: string;
  day: string;
  weekday: string;
  hour: number;
  minute: string;
}

/** What calendar and clock show at an instant; nothing for an unreadable one. */
const wallClock = (instant: number, offset = 0): WallClock | undefined => {
  if (Number.isNaN(instant)) return undefined;
  const shown = new Date(instant + offset);
  return {
    year: String(shown.getUTCFullYear()).padStart(4, '0'),
    month: twoDigits(shown.getUTCMonth() + 1),
    day: twoDigits(shown.getUTCDate()),
    weekday: weekdays[shown.getUTCDay()] ?? '',
    hour: shown.getUTCHours(),
    minute: twoDigits(shown.getUTCMinutes()),
  };
};

const inZone = (instant: number, zone?: string | null) => {
  const known = knownZone(zone);
  return wallClock(instant, zoneOffset(known, instant));
};

const departmentNow = () => inZone(Date.now())!;

/** The hour of now in the department, 0 to 23. */
export const getDepartmentHour = (): number => departmentNow().hour;

// The schedule asks for whole department days: each bound takes the offset that holds at its own time, since
// a day on which the clocks change has 23 or 25 hours.
const dayBound = (sinceMidnight: number) => (day?: string) => {
  const midnight = Date.parse(day ? toIso(day).slice(0, 10) : getDefaultDateObj());
  return Number.isNaN(midnight)
    ? ''
    : new Date(instantOf(knownZone(), midnight + sinceMidnight)).toISOString();
};

export const getFromDateISOString = dayBound(0);
export const getToDateISOString = dayBound(23 * HOUR + 59 * MINUTE);

export const getUTCDate = (): string => new Date().toISOString();

/** Today in the department, as "2024-01-05". */
export const getDefaultDateObj = (): string => {
  const { year, month, day } = departmentNow();
  return `${year}-${month}-${day}`;
};

/** Today in the department, as "Jan 05". */
export const getDefaultMonthAndDateInTimezone = (): string => {
  const { month, day } = departmentNow();
  return `${Month[month]} ${day}`;
};

export const getDefaultWeekdayInTimezone = (): string => departmentNow().weekday;

/** Without a zone the department's counts. An absent value gives the empty text, never today. */
const dateFormat =
  (arrange: (shown: WallClock, month: string) => string) => (value: DateInput, zone?: string | null) => {
    const known = knownZone(zone);
    const shown = inZone(readInZone(value, known), known);
    return shown ? arrange(shown, Month[shown.month] ?? '') : '';
  };

/** "Jan 05, 2024" */
export const getDateWithFormat = dateFormat(({ day, year }, month) => `${month} ${day}, ${year}`);
/** "05 Jan 24" */
export const getDateWithFormatForAttachments = dateFormat(
  ({ day, year }, month) => `${day} ${month} ${year.slice(-2)}`,
);
/** "05 Jan, 24" */
export const getDateWithFormatForTableHeader = dateFormat(
  ({ day, year }, month) => `${day} ${month}, ${year.slice(-2)}`,
);

const timeFormat = (arrange: (shown: WallClock) => string) => (value: DateInput, zone?: string | null) => {
  const known = knownZone(zone);
  const shown = inZone(readInZone(value, known), known);
  return shown ? arrange(shown) : '';
};

/** "09:05 PM" */
export const get2DigitTimeFromTimestampString = timeFormat(
  ({ hour, minute }) => `${twoDigits(hour % 12 || 12)}:${minute} ${hour < 12 ? 'AM' : 'PM'}`,
);
/** "21:05" */
export const get24HourTimeFromTimestampString = timeFormat(
  ({ hour, minute }) => `${twoDigits(hour)}:${minute}`,
);

/** "Jan 05, 2024 21:05"; the empty text for a value that is absent. */
export const getDateAndTime = (value: DateInput, zone?: string | null): string =>
  value ? `${getDateWithFormat(value, zone)} ${get24HourTimeFromTimestampString(value, zone)}`.trim() : '';

const reformat = (separator: string, writeDay: (day: string) => string) => (text?: string | null) => {
  const [month = '', day = '', year = ''] = text?.split(separator) ?? [];
  return Month[month] ? `${Month[month]} ${writeDay(day)}, ${year}` : '';
};

const asWritten = (day: string) => day;

/** "01/05/2024" becomes "Jan 05, 2024". */
export const dateFormatter = reformat('/', asWritten);
/** "01-05-2024" becomes "Jan 05, 2024". */
export const dateFormatterToMonthDayYear = reformat('-', asWritten);
/** "01-05-2024" becomes "Jan 5, 2024". */
export const getDateWithformatWithoutTimestamp = reformat('-', (day) => String(Number(day)));

/** "Jan 05" of the UTC date. */
export const getFormatedMonthAndDate = (value: DateInput): string => {
  const shown = wallClock(readInstant(value));
  return shown ? `${Month[shown.month]} ${shown.day}` : '';
};

/** The weekday of the UTC date. */
export const getWeekDayFromDate = (value: DateInput): string => wallClock(readInstant(value))?.weekday ?? '';

/** "2024-01-05" on the phone's own calendar. */
export const getFormatedDateForRNCalendar = (date: Date): string =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

/** "S" for Sunday, first, to "S" for Saturday. */
export const daysOfWeekSingleCharArray: readonly string[] = weekdays.map((name) => name.charAt(0));

export interface WeekDayEntry {
  label: string;
  /** Local midnight. */
  value: Date;
}

/** From the Sunday on or before the day to the following Saturday. */
export const getWeekFromDay = (day: Date): WeekDayEntry[] =>
  daysOfWeekSingleCharArray.map((label, weekday) => ({
    label,
    value: new Date(day.getFullYear(), day.getMonth(), day.getDate() - day.getDay() + weekday),
  }));

/** From a full month name to 0 to 11, or -1. */
export const getMonthIndex = (name: string): number =>
  monthNames.findIndex((month) => month.toUpperCase() === name.toUpperCase());

export const isTimeStampStringValid = (text: DateInput): boolean => readInstant(text) > 0;

export const validateDateFormat = (text: string): boolean => /^\d\d?\//.test(text);

/** Whole days from b to a: less than one counts as none, any further part as a whole one. */
export const getDifferenceInDays = (a: DateInput, b: DateInput): number => {
  const days = (readInstant(a) - readInstant(b)) / DAY;
  return days > 0 && days < 1 ? 0 : Math.ceil(days) + 0;
};

/** The empty text where either time can't be read. */
export const getDuration = (start: DateInput, end: DateInput): string => {
  const minutes = Math.floor((readInstant(end) - readInstant(start)) / MINUTE);
  if (Number.isNaN(minutes)) return '';
  return `${minutes} ${minutes > 1 ? 'mins' : 'min'}`;
};

export const checkExpiryOfLastTimestamp = (seconds: number, instant: DateInput): boolean =>
  Math.abs(Date.now() - readInstant(instant)) / 1000 > seconds;

/** In place, oldest first. */
export const sortListOfObjectsAsPerDate = <Item>(list: Item[] | null | undefined, key: keyof Item): void => {
  list?.sort((a, b) => (readInstant(a[key] as DateInput) || 0) - (readInstant(b[key] as DateInput) || 0));
};

/** In place, newest first. */
export const sortDateDesc = (dates: string[] | null | undefined): string[] =>
  dates?.sort((a, b) => (readInstant(b) || 0) - (readInstant(a) || 0)) ?? [];
