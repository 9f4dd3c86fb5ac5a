/*
 * Pins down how dates are read, shown and compared when the department's zone differs from UTC and
 * from the phone's. The zone comes from the session store, so the tests set it there before they
 * call the date functions, and each starts without one, which means New York. Expected instants
 * are written in UTC, while the week is checked on the phone's local calendar.
 */
import {
  getContextDepartmentTimezone,
  getDateWithFormat,
  getDateWithFormatForAttachments,
  getDateWithFormatForTableHeader,
  getDateWithformatWithoutTimestamp,
  getDefaultDateObj,
  getDefaultMonthAndDateInTimezone,
  getDefaultWeekdayInTimezone,
  getDifferenceInDays,
  getDuration,
  getFromDateISOString,
  getToDateISOString,
  getWeekDayFromDate,
  getWeekFromDay,
  get24HourTimeFromTimestampString,
  get2DigitTimeFromTimestampString,
  dateFormatter,
  sortDateDesc,
} from './dates';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from './session_store';

const setZone = (zone: string | null) =>
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.TIMEZONE, zone);

// Null makes the default zone count again, so no zone leaks from one test into the next.
beforeEach(() => setZone(null));
afterEach(() => jest.useRealTimers());

test.each([
  ['an ordinary winter day', null, '2024-01-05', '2024-01-05T05:00:00.000Z', '2024-01-06T04:59:00.000Z'],
  ['an ordinary summer day', null, '2024-07-05', '2024-07-05T04:00:00.000Z', '2024-07-06T03:59:00.000Z'],
  ['the day clocks go forward', null, '2024-03-10', '2024-03-10T05:00:00.000Z', '2024-03-11T03:59:00.000Z'],
  ['the day clocks go back', null, '2024-11-03', '2024-11-03T04:00:00.000Z', '2024-11-04T04:59:00.000Z'],
  [
    'a zone east of UTC',
    'Africa/Cairo',
    '2024-01-05',
    '2024-01-04T22:00:00.000Z',
    '2024-01-05T21:59:00.000Z',
  ],
  ['half an hour', 'Asia/Kolkata', '2024-01-05', '2024-01-04T18:30:00.000Z', '2024-01-05T18:29:00.000Z'],
  [
    'a day without midnight',
    'America/Havana',
    '2024-03-10',
    '2024-03-10T05:00:00.000Z',
    '2024-03-11T03:59:00.000Z',
  ],
])('the department day covers %s', (_, zone, day, from, to) => {
  setZone(zone);
  // On 2024-03-10 New York starts at UTC-5 and ends at UTC-4, so midnight is 05:00Z but 23:59 is
  // 03:59Z: one offset for both bounds would miss by an hour. Havana skips from 00:00 to 01:00
  // that day, and its first instant is 05:00Z.
  expect([getFromDateISOString(day), getToDateISOString(day)]).toEqual([from, to]);
});

test('today is the department’s day, whatever the phone’s or UTC’s', () => {
  // 03:30Z on March 1 is still 22:30 on February 29 in New York, and already 12:30 on March 1 in
  // Tokyo.
  jest.useFakeTimers({ now: Date.parse('2024-03-01T03:30:00Z') });
  expect(getContextDepartmentTimezone()).toBe('America/New_York');
  expect([getDefaultDateObj(), getDefaultMonthAndDateInTimezone(), getDefaultWeekdayInTimezone()]).toEqual([
    '2024-02-29',
    'Feb 29',
    'Thursday',
  ]);
  expect(getFromDateISOString()).toBe('2024-02-29T05:00:00.000Z');
  setZone('Asia/Tokyo');
  expect(getDefaultDateObj()).toBe('2024-03-01');
});

test.each([
  ['2024-01-05T03:00:00Z', undefined, 'Jan 04, 2024'],
  ['2024-01-05T03:00:00Z', 'UTC', 'Jan 05, 2024'],
  ['2024-01-05T03:00:00+0000', undefined, 'Jan 04, 2024'],
  ['2024-01-05T23:59:00', 'Asia/Tokyo', 'Jan 05, 2024'],
  ['2024-01-05', 'Pacific/Honolulu', 'Jan 05, 2024'],
  ['01/05/2024', 'Asia/Tokyo', 'Jan 05, 2024'],
  ['01-05-2024', undefined, 'Jan 05, 2024'],
  [Date.parse('1949-06-15T12:00:00Z'), undefined, 'Jun 15, 1949'],
  ['', undefined, ''],
  [null, undefined, ''],
  [undefined, undefined, ''],
  ['soon', undefined, ''],
])('%j in zone %s is %j', (value, zone, text) => {
  // Only a text with an offset is moved into the zone: 03:00Z becomes 22:00 of the day before in
  // New York. Without an offset it is already wall-clock time, so 23:59 in Tokyo keeps its day.
  // Numbers before 1970 are negative and still valid.
  expect(getDateWithFormat(value, zone)).toBe(text);
});

test('the other formats', () => {
  // In New York this is 21:05 on January 5, so a format that ignored the zone would show the wrong
  // day as well.
  const evening = '2024-01-06T02:05:00Z';
  expect(getDateWithFormatForAttachments(evening)).toBe('05 Jan 24');
  expect(getDateWithFormatForTableHeader(evening)).toBe('05 Jan, 24');
  expect(get2DigitTimeFromTimestampString(evening)).toBe('09:05 PM');
  expect(get24HourTimeFromTimestampString(evening)).toBe('21:05');
  // Midnight is hour 0, which the twelve-hour form has to write as 12.
  expect(get2DigitTimeFromTimestampString('2024-01-06T05:00:00Z')).toBe('12:00 AM');
  expect(get24HourTimeFromTimestampString('2024-01-06T05:00:00Z')).toBe('00:00');
  expect(get24HourTimeFromTimestampString('2024-01-05T23:59:00', 'Asia/Tokyo')).toBe('23:59');
  // This one rearranges the parts of the text and involves no zone.
  expect(dateFormatter('01/05/2024')).toBe('Jan 05, 2024');
  expect(dateFormatter(undefined)).toBe('');
  expect(getDateWithformatWithoutTimestamp('01-05-2024')).toBe('Jan 5, 2024');
  expect(getWeekDayFromDate('2024-01-05')).toBe('Friday');
  expect(getWeekDayFromDate('nothing')).toBe('');
});

test.each([
  ['a month’s end', new Date(2024, 4, 1, 15), '28 29 30 1 2 3 4'],
  ['a Saturday', new Date(2024, 4, 4, 23, 59), '28 29 30 1 2 3 4'],
  ['the Sunday on which clocks go back', new Date(2024, 10, 3), '3 4 5 6 7 8 9'],
])('the week of %s begins on Sunday, and leaves the day alone', (_, day, dates) => {
  // May 1, 2024 is a Wednesday, so its week starts three days back, on April 28. The time is kept
  // to show that the caller's Date isn't changed.
  const before = day.getTime();
  const week = getWeekFromDay(day);
  expect(week.map(({ value }) => value.getDate()).join(' ')).toBe(dates);
  expect(week.map(({ label }) => label).join('')).toBe('SMTWTFS');
  // Holds on the 25-hour Sunday too, because each day is built from calendar fields and not by
  // adding 24 hours.
  expect(week.every(({ value }) => value.getHours() === 0)).toBe(true);
  expect(day.getTime()).toBe(before);
});

test('a zone that nobody knows is recorded, and the default one serves', () => {
  // An unknown zone is recorded once per name while the module lives, so an earlier use of this
  // name would leave nothing to find here.
  setZone('Mars/Olympus');
  expect(getDateWithFormat('2024-01-05T03:00:00Z')).toBe('Jan 04, 2024');
  expect(globalThis.__RECORDED__).toContainEqual(
    expect.objectContaining({
      kind: 'error',
      error: expect.objectContaining({ message: 'Unknown time zone Mars/Olympus' }),
    }),
  );
});

test.each([
  [0.5, 0],
  [1.2, 2],
  [2, 2],
  [-1.5, -1],
  [-0.5, 0],
])('%d days apart count as %d', (days, counted) => {
  const now = Date.now();
  // Rounding -0.5 up gives -0, which toBe tells apart from 0; the function adds 0 to get rid of
  // the sign.
  expect(getDifferenceInDays(now + days * 86_400_000, now)).toBe(counted);
});

// Minutes are rounded down, so 90 seconds make 1 and -30 seconds make -1; the plural starts above
// 1.
test.each([
  [90, '1 min'],
  [120, '2 mins'],
  [0, '0 min'],
  [-30, '-1 min'],
  [NaN, ''],
])('%d seconds last %s', (seconds, text) => expect(getDuration(0, seconds * 1000)).toBe(text));

test('dates of either form sort by time', () => {
  // Compared as plain text, "01/02/2024" would come last; read as January 2 it is the newest.
  expect(sortDateDesc(['2023-12-31', '01/02/2024', '2024-01-01T10:00:00Z'])).toEqual([
    '01/02/2024',
    '2024-01-01T10:00:00Z',
    '2023-12-31',
  ]);
});
