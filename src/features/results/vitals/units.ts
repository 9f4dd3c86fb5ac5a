/** What measures the same can stand on one axis: a unit counts `scale` times the common one, from `zero` on. */
interface Unit {
  of: 'length' | 'weight' | 'temperature';
  scale: number;
  zero?: number;
}

const INCH: Unit = { of: 'length', scale: 1 };
const FOOT: Unit = { of: 'length', scale: 12 };
const OUNCE: Unit = { of: 'weight', scale: 1 };
const POUND: Unit = { of: 'weight', scale: 16 };

const units: Partial<Record<string, Unit>> = {
  in: INCH,
  inch: INCH,
  inches: INCH,
  ft: FOOT,
  feet: FOOT,
  cm: { of: 'length', scale: 1 / 2.54 },
  m: { of: 'length', scale: 100 / 2.54 },
  oz: OUNCE,
  ounce: OUNCE,
  ounces: OUNCE,
  lb: POUND,
  lbs: POUND,
  pounds: POUND,
  g: { of: 'weight', scale: 1 / 28.349523 },
  kg: { of: 'weight', scale: 1000 / 28.349523 },
  '°f': { of: 'temperature', scale: 1 },
  '°c': { of: 'temperature', scale: 1.8, zero: 32 },
};

const find = (name?: string) => units[name?.toLowerCase() ?? ''];

/** Absent where the two units can't be compared. */
export const convert = (value: number, from?: string, to?: string): number | undefined => {
  if (!from || !to || from.toLowerCase() === to.toLowerCase()) return value;
  const [source, target] = [find(from), find(to)];
  if (!source || source.of !== target?.of) return undefined;
  if (source === target) return value;
  return (value * source.scale + (source.zero ?? 0) - (target.zero ?? 0)) / target.scale;
};

/** How many of a smaller unit make one of the greater beside it: 12 inches, 16 ounces. */
export const countInWhole = (unit?: string): number | undefined => {
  const found = find(unit);
  if (found === INCH) return FOOT.scale;
  return found === OUNCE ? POUND.scale : undefined;
};
