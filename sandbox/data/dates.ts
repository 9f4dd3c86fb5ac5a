const day = 24 * 60 * 60 * 1000;

/** The calendar day of an instant in a zone, as 2026-03-05. */
export const dayIn = (zone: string, instant: Date) =>
  new Intl.DateTimeFormat('en-CA', { timeZone: zone }).format(instant);

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(`${date}T00:00:00Z`) + days * day).toISOString().slice(0, 10);

/** The day on which the service was started: records are dated back from it, and don't move while it runs. */
export const today = dayIn('UTC', new Date());
export const daysAgo = (days: number) => addDays(today, -days);

export const isWeekend = (date: string) => [0, 6].includes(new Date(`${date}T00:00:00Z`).getUTCDay());

/** The day itself, or the last workday before a weekend. */
export const workday = (date: string) => (isWeekend(date) ? addDays(date, -2) : date);

/** Making a formatter takes far longer than using it. */
const clocks = new Map<string, Intl.DateTimeFormat>();

const clockOf = (zone: string) => {
  const clock =
    clocks.get(zone) ??
    new Intl.DateTimeFormat('sv-SE', { timeZone: zone, dateStyle: 'short', timeStyle: 'medium' });
  clocks.set(zone, clock);
  return clock;
};

const offsets = new Map<string, number>();

/** How far a zone's clocks are ahead. They change at night, so one look for each half of a day is enough. */
const offsetAt = (zone: string, instant: number) => {
  const key = `${zone} ${Math.floor(instant / (day / 2))}`;
  const known = offsets.get(key);
  if (known !== undefined) return known;
  const offset = Date.parse(`${clockOf(zone).format(instant).replace(' ', 'T')}Z`) - instant;
  offsets.set(key, offset);
  return offset;
};

/** The instant, within office hours, at which a zone's clocks show this day and so many minutes after midnight. */
export const instantIn = (zone: string, date: string, minutes: number) => {
  const wanted = Date.parse(`${date}T00:00:00Z`) + minutes * 60_000;
  return new Date(wanted - offsetAt(zone, wanted - offsetAt(zone, wanted)));
};

/** 2026-03-05 as 03-05-2026 (or with another mark between the parts). */
export const usDate = (date: string, mark = '-') => {
  const [year, month, dayOfMonth] = date.split('-');
  return [month, dayOfMonth, year].join(mark);
};

export const yearsBetween = (from: string, to: string) =>
  Number(to.slice(0, 4)) - Number(from.slice(0, 4)) - (to.slice(5) < from.slice(5) ? 1 : 0);
