type Seed = string | number;

/** A source of invented values that always gives the same ones for the same seed. */
export interface Random {
  /** At least 0 and below 1. */
  next(): number;
  /** A whole number, both ends included. */
  int(from: number, to: number): number;
  chance(probability: number): boolean;
  pick<T>(list: readonly T[]): T;
  /** Some different members of a list, in the list's order. */
  sample<T>(list: readonly T[], count: number): T[];
  digits(count: number): string;
}

const hash = (text: string) => {
  let value = 2166136261;
  for (let at = 0; at < text.length; at++) value = Math.imul(value ^ text.charCodeAt(at), 16777619);
  return value >>> 0;
};

/**
 * Seed it with the topic and the ids that the record belongs to, as random('allergies', patientId): then a new
 * topic never changes the data of the others, and a record can be made anew for every request.
 */
export const random = (...seed: Seed[]): Random => {
  let state = hash(seed.join('/'));
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const int = (from: number, to: number) => from + Math.floor(next() * (to - from + 1));
  return {
    next,
    int,
    chance: (probability) => next() < probability,
    pick: <T>(list: readonly T[]) => list[int(0, list.length - 1)] as T,
    sample: (list, count) => {
      const rest = list.map((_, index) => index);
      const chosen = Array.from(
        { length: Math.min(count, list.length) },
        () => rest.splice(int(0, rest.length - 1), 1)[0]!,
      );
      return chosen.sort((a, b) => a - b).map((index) => list[index]!);
    },
    digits: (count) => Array.from({ length: count }, () => int(0, 9)).join(''),
  };
};
