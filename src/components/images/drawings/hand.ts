import { Colors } from '../../theme/palette';
import type { Layer } from '../picture';

const OUTLINE = 2;

/** A limb of the hand: a thick round line with an outline of its own. */
const limb = (d: string, strokeWidth: number): Layer[] => [
  { d, stroke: Colors.corviaHoneyDark, strokeWidth: strokeWidth + 2 * OUTLINE },
  { d, stroke: Colors.corviaHoney50, strokeWidth },
];

const palm = 'M22 31.5h5.4v3.5H22Z';

/** A waving hand on 48 units. */
export const wavingHand: Layer[] = [
  ...limb('M19 37 8.5 27', 5),
  ...limb(palm, 15),
  ...['M32.4 30V17.5', 'M27.3 28V11.5', 'M22.1 28V10', 'M17 30V14'].flatMap((finger) => limb(finger, 4.4)),
  { d: palm, stroke: Colors.corviaHoney50, strokeWidth: 15 },
].map((layer) => ({ ...layer, transform: 'rotate(14 24 26)' }));

export const wavingLines: Layer = {
  d: 'M7 17c.5-4 3-7 6-8.5M41 39c-1.5 2.5-4 4.5-7 5.5',
  stroke: Colors.corviaHoney70,
  strokeWidth: 3,
};
