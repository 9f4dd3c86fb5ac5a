const day = 24 * 60 * 60 * 1000;

/** The calendar day of an instant in a zone, as 2026-03-05. */
export const dayIn = (zone: string, instant: Date) =>
  new Intl.DateTimeFormat('en-CA', { timeZone: zone }).format(instant);

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(`${date}T00:00:00Z`) + days * day).toISOString().slice(0, 10);

export const isWeekend = (date: string) => [0, 6].includes(new Date(`${date}T00:00:00Z`).getUTCDay());

/** Making a formatter takes far longer than using it. */
const clocks = new Map<string, Intl.DateTimeFormat>();

const clockOf = (zone: string) => {
  const clock =
    clocks.get(zone) ??
    new Intl.DateTimeFormat('sv-SE', { timeZone: zone, dateStyle: 'short', timeStyle: 'medium' });
  clocks.set(zone, clock);
  return clock;
};

const wallClock = (zone: string, instant: number) =>
  Date.parse(`${clockOf(zone).format(instant).replace(' ', 'T')}Z`);

/** The instant at which the clocks of a zone show this day and this many minutes after midnight. */
export const instantIn = (zone: string, date: string, minutes: number) => {
  const wanted = Date.parse(`${date}T00:00:00Z`) + minutes * 60_000;
  const guess = wanted - (wallClock(zone, wanted) - wanted);
  return new Date(guess - (wallClock(zone, guess) - wanted));
};

/** 2026-03-05 as 03-05-2026 (or with another mark between the parts). */
export const usDate = (date: string, mark = '-') => {
  const [year, month, dayOfMonth] = date.split('-');
  return [month, dayOfMonth, year].join(mark);
};

export const yearsBetween = (from: string, to: string) =>
  Number(to.slice(0, 4)) - Number(from.slice(0, 4)) - (to.slice(5) < from.slice(5) ? 1 : 0);
