import { Colors } from '../../theme/palette';
import { box, disc } from '../shapes';
import { area, light, line, scene, thing } from './scene';

/** A wall socket startled by losing its plug. */
export const unplugged = scene(
  200,
  170,
  area(disc(96, 84, 78), Colors.corviaPurple10),
  light(148, 34, 13),
  thing(box(32, 34, 92, 100, 20)),
  thing(disc(78, 84, 35), Colors.corviaPurple15),
  area(disc(66, 78, 4.5) + disc(90, 78, 4.5), Colors.corviaPurpleBrand),
  thing(disc(78, 97, 6), Colors.corviaOrchid50),
  line('M60 67c2-3 6-4 9-3M96 67c-2-3-6-4-9-3'),
  line('M133 66l6-5M135 79h8M133 92l6 5', Colors.corviaHoneyBrand),
  line('M176 122c16 0 4 28 20 28'),
  line('M154 114h-10M154 130h-10'),
  thing('M154 106h8a14 14 0 0 1 14 14v4a14 14 0 0 1-14 14h-8Z', Colors.corviaPeacock50),
);
