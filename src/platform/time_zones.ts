// Lists ask for the zone's offset once or more for every row, and on a phone each call of Intl crosses into the
// system. So Intl is asked only where a zone's clocks change, once for each year, and all else is arithmetic.
// docs/time-zones.md has the figures of the libraries that this was chosen over.

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

interface Change {
  from: number;
  offset: number;
}

interface Zone {
  clock: Intl.DateTimeFormat;
  years: Map<number, Change[]>;
}

const zones = new Map<string, Zone | undefined>();

const openZone = (timeZone: string): Zone | undefined => {
  try {
    const clock = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    return { clock, years: new Map() };
  } catch {
    return undefined;
  }
};

const zoneOf = (name: string): Zone | undefined => {
  if (!zones.has(name)) zones.set(name, openZone(name));
  return zones.get(name);
};

const askOffset = ({ clock }: Zone, instant: number): number => {
  const [month = 1, day = 1, year = 1970, hour = 0, minute = 0, second = 0] =
    clock.format(instant).match(/\d+/g)?.map(Number) ?? [];
  // Some systems write midnight as 24.
  return Date.UTC(year, month - 1, day, hour % 24, minute, second) - instant;
};

/** Looks for a change in each month: no zone leaves its time and returns to it within one. */
const findChanges = (zone: Zone, year: number): Change[] => {
  let from = Date.UTC(year, 0);
  const changes = [{ from, offset: askOffset(zone, from) }];
  for (let month = 1; month <= 12; month += 1) {
    const end = Date.UTC(year, month);
    const before = changes.at(-1)!.offset;
    const offset = askOffset(zone, end);
    if (offset !== before) {
      let [low, high] = [from, end];
      while (high - low > MINUTE) {
        const middle = low + Math.floor((high - low) / 2 / MINUTE) * MINUTE;
        if (askOffset(zone, middle) === before) low = middle;
        else high = middle;
      }
      changes.push({ from: high, offset });
    }
    from = end;
  }
  return changes;
};

export const isTimeZone = (name: string): boolean => zoneOf(name) !== undefined;

/** How far the zone's clocks are ahead of UTC at an instant, in milliseconds. An unknown zone counts as UTC. */
export const zoneOffset = (name: string, instant: number): number => {
  const zone = zoneOf(name);
  if (!zone || Number.isNaN(instant)) return 0;
  const year = new Date(instant).getUTCFullYear();
  let changes = zone.years.get(year);
  if (!changes) zone.years.set(year, (changes = findChanges(zone, year)));
  return changes.findLast(({ from }) => from <= instant)?.offset ?? 0;
};

/**
 * The instant at which the zone's clocks show a wall-clock time, given as if it were UTC. Of a time that comes
 * twice the first counts; one that is skipped moves on by what the clocks skip.
 */
export const instantOf = (name: string, wallClock: number): number => {
  const before = zoneOffset(name, wallClock - DAY);
  const after = zoneOffset(name, wallClock + DAY);
  const first = wallClock - before;
  if (zoneOffset(name, first) === before) return first;
  const second = wallClock - after;
  return zoneOffset(name, second) === after ? second : first;
};

/** "EST" */
export const getZoneAbbreviation = (timeZone: string, instant: number): string => {
  const names = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'short' }).formatToParts(instant);
  return names.find(({ type }) => type === 'timeZoneName')?.value ?? '';
};
