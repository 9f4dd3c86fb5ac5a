/*
 * Compares the offset arithmetic with Intl over 21 years, then tries instantOf around New York's
 * two clock changes of 2024.
 */
import { instantOf, zoneOffset } from './time_zones';

/**
 * Kathmandu is 5:45 ahead of UTC, Lord Howe moves its clocks by only half an hour, and Apia
 * skipped a whole day in December 2011.
 */
const zones = [
  'America/New_York',
  'America/Phoenix',
  'America/St_Johns',
  'Africa/Casablanca',
  'Asia/Kathmandu',
  'Australia/Lord_Howe',
  'Europe/Dublin',
  'Pacific/Apia',
];

test.each(zones)(
  '%s agrees with the system’s own calendar at every hour that differs from the last',
  (zone) => {
    // Swedish dates read like 2024-06-01 12:00:00, the form that the ISO text takes once it is
    // cut.
    const clock = new Intl.DateTimeFormat('sv-SE', {
      timeZone: zone,
      dateStyle: 'short',
      timeStyle: 'medium',
    });
    const wrong: string[] = [];
    // An odd step walks through all hours of the day.
    for (let at = Date.UTC(2010, 0); at < Date.UTC(2031, 0); at += 13.25 * 3_600_000) {
      const ours = new Date(at + zoneOffset(zone, at)).toISOString().slice(0, 19).replace('T', ' ');
      if (ours !== clock.format(at)) wrong.push(`${ours} for ${clock.format(at)}`);
    }
    expect(wrong).toEqual([]);
  },
);

// For the skipped 02:30, the offset before the change gives 07:30Z and the one after it 06:30Z.
// Neither holds at its own instant, so the first counts, and clocks then show 03:30.
test.each([
  ['an ordinary time', '2024-06-01T12:00Z', '2024-06-01T16:00:00.000Z'],
  ['a time that comes twice', '2024-11-03T01:30Z', '2024-11-03T05:30:00.000Z'],
  ['a time that is skipped', '2024-03-10T02:30Z', '2024-03-10T07:30:00.000Z'],
  ['the first minute after the change', '2024-03-10T03:00Z', '2024-03-10T07:00:00.000Z'],
  ['the last minute before it', '2024-03-10T01:59Z', '2024-03-10T06:59:00.000Z'],
])('a clock in New York finds %s', (_, shown, instant) => {
  expect(new Date(instantOf('America/New_York', Date.parse(shown))).toISOString()).toBe(instant);
});
