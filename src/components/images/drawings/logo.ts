import { Colors } from '../../theme/palette';
import type { Layer } from '../picture';
import { disc } from '../shapes';

/** The mark: an L that holds a light. Drawn on 48 units. */
export const mark = (letter: string, light: string): Layer[] => [
  { d: 'M12.5 7v15A18 18 0 0 0 30.5 40H38', stroke: letter, strokeWidth: 8 },
  { d: disc(30.5, 20.5, 9), fill: light },
];

/** The rest of the name, beside the mark that is its first letter. */
const letters =
  'M52 20v12a8 8 0 0 0 16 0V20M68 30v10' +
  'M79 40V20M79 28a8 8 0 0 1 16 0v12M95 28a8 8 0 0 1 16 0v12' +
  disc(129.5, 30, 9.5) +
  'M149 40V20M149 30a9 9 0 0 1 9-9.5' +
  disc(173.5, 30, 9.5) +
  'M183 20v20';

export const nameplate: Layer[] = [
  ...mark(Colors.corviaPurpleBrand, Colors.corviaHoneyBrand),
  { d: letters, stroke: Colors.corviaPurpleBrand, strokeWidth: 5 },
];
