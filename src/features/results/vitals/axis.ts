import { countInWhole } from './units';

/** So many that each can be read on a low graph. */
const MOST_STEPS = 5;

/** Steps that people count in: 1, 2 and 5 of any power of ten, and below one, even parts of a unit that has any. */
function* stepsOf(parts?: number) {
  if (parts) for (const count of [1, 2, parts / 4, parts / 2]) yield count / parts;
  for (let power = parts ? 1 : 0.01; ; power *= 10) for (const factor of [1, 2, 5]) yield factor * power;
}

/** Round values that take in the lowest and the highest one. */
export const getTicks = (lowest: number, highest: number, minorUnit?: string): number[] => {
  if (lowest === highest) {
    // A single value stands in the middle, and a 0 at the bottom.
    const room = Math.max(1, Math.abs(lowest) / 10);
    return getTicks(lowest < 0 ? lowest - room : Math.max(0, lowest - room), highest + room, minorUnit);
  }
  for (const step of stepsOf(countInWhole(minorUnit))) {
    // A tiny error of calculation must not add a step.
    const first = Math.floor(lowest / step + 1e-6);
    const last = Math.ceil(highest / step - 1e-6);
    if (last - first <= MOST_STEPS) {
      return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
    }
  }
  return [];
};

/** "98.5"; or in two units, "5 ft 6 in". */
export const writeTick = (value: number, unit?: string, minorUnit?: string): string => {
  const parts = countInWhole(minorUnit);
  if (!parts) return String(Number(value.toFixed(2)));
  const whole = Math.floor(value + 1e-6);
  const rest = Math.round((value - whole) * parts);
  return [whole, unit, ...(rest ? [rest, minorUnit] : [])].join(' ');
};
