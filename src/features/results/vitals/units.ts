/** What measures the same can stand on one axis: a unit counts `scale` times the common one, from `zero` on. */
interface Unit {
  of: 'length' | 'weight' | 'temperature' | 'pressure' | 'rate' | 'share' | 'mass index';
  scale: number;
  zero?: number;
}

const INCH: Unit = { of: 'length', scale: 1 };
const FOOT: Unit = { of: 'length', scale: 12 };
const OUNCE: Unit = { of: 'weight', scale: 1 };
const POUND: Unit = { of: 'weight', scale: 16 };

/** As `keyOf` leaves them; a plural "s" need not be listed. */
const spellings: readonly [names: string, Unit][] = [
  ['in inch inches "', INCH],
  ["ft foot feet '", FOOT],
  ['mm millimeter', { of: 'length', scale: 1 / 25.4 }],
  ['cm centimeter', { of: 'length', scale: 1 / 2.54 }],
  ['m meter', { of: 'length', scale: 100 / 2.54 }],
  ['oz ounce', OUNCE],
  ['lb pound', POUND],
  ['g gm gram', { of: 'weight', scale: 1 / 28.349523 }],
  ['kg kilo kilogram', { of: 'weight', scale: 1000 / 28.349523 }],
  ['f fahrenheit', { of: 'temperature', scale: 1 }],
  ['c celsius', { of: 'temperature', scale: 1.8, zero: 32 }],
  ['mmhg mm/hg', { of: 'pressure', scale: 1 }],
  ['kpa', { of: 'pressure', scale: 7.50062 }],
  ['bpm rpm /min 1/min beat/min breath/min', { of: 'rate', scale: 1 }],
  ['% percent', { of: 'share', scale: 1 }],
  ['kg/m2 kg/m²', { of: 'mass index', scale: 1 }],
];
const units = new Map(
  spellings.flatMap(([names, unit]) => names.split(' ').map((name) => [name, unit] as const)),
);

/** "mm Hg" and "mm[Hg]" become "mmhg", "Beats per minute" becomes "beats/min". */
const keyOf = (name = '') =>
  name
    .toLowerCase()
    .replace(/\bper\b/, '/')
    .replace(/minutes?/, 'min')
    .replace(/deg(ree)?s?|[\s.°^[\]]/g, '');

const find = (name?: string) => units.get(keyOf(name)) ?? units.get(keyOf(name).replace(/s\b/, ''));

export const isSameUnit = (one?: string, other?: string): boolean =>
  (find(one) ?? keyOf(one)) === (find(other) ?? keyOf(other));

/** Absent where the two are known to measure different things. An unknown unit leaves the value as it is. */
export const convert = (value: number, from?: string, to?: string): number | undefined => {
  const [source, target] = [find(from), find(to)];
  if (!source || !target || source === target) return value;
  if (source.of !== target.of) return undefined;
  return (value * source.scale + (source.zero ?? 0) - (target.zero ?? 0)) / target.scale;
};

/** How many of a smaller unit make one of the greater beside it: 12 inches, 16 ounces. */
export const countInWhole = (unit?: string): number | undefined => {
  const found = find(unit);
  if (found === INCH) return FOOT.scale;
  return found === OUNCE ? POUND.scale : undefined;
};
