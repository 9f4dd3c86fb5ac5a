import { Colors } from '../../theme/palette';
import { box, disc } from '../shapes';
import { cup, plant } from './props';
import { area, light, line, scene, thing } from './scene';

const backdrop = area(disc(110, 98, 86), Colors.corviaPurple10);
const floor = line('M24 172h172');

const days = [0, 1, 2]
  .flatMap((row) => [0, 1, 2, 3].map((day) => box(68 + day * 22, 94 + row * 19, 16, 13, 4)))
  .join('');

/** A free day: an empty calendar, and time for a cup of tea. */
export const freeDay = scene(
  220,
  202,
  backdrop,
  light(150, 46, 22),
  thing(box(56, 50, 108, 108, 12)),
  thing('M56 82V62a12 12 0 0 1 12-12h84a12 12 0 0 1 12 12v20Z', Colors.corviaPurple30),
  line('M82 42v16M138 42v16'),
  area(days, Colors.corviaPurple15),
  plant(26, 122),
  cup(150, 124),
  floor,
);

/** A tidy inbox: the last letter has just left the tray. */
export const clearedTray = scene(
  220,
  202,
  backdrop,
  light(62, 52, 18),
  {
    ...line('M90 100c4-16 22-10 34-28', Colors.corviaPurple50),
    strokeDasharray: '1 6',
  },
  thing('M168 28 112 48l20 11Z'),
  thing('M168 28 132 59l4 20Z', Colors.corviaPeacock50),
  thing('M46 128l18-32h92l18 32v34a10 10 0 0 1-10 10H56a10 10 0 0 1-10-10Z', Colors.corviaPurple30),
  thing('M46 128h36l8 14h40l8-14h36v34a10 10 0 0 1-10 10H56a10 10 0 0 1-10-10Z'),
  floor,
);

/** A filing cabinet with nothing in it but a cat on top. */
export const emptyCabinet = scene(
  220,
  202,
  backdrop,
  light(158, 60, 20),
  thing(box(70, 72, 80, 100, 8)),
  line('M70 140h80M102 156h16M102 86h16'),
  area('M74 98h72v10H74Z', Colors.corviaPurple50),
  thing(box(62, 106, 96, 32, 6), Colors.corviaPurple30),
  thing(box(98, 116, 24, 10, 3)),
  thing(
    'M134 72c8 0 12-6 8-12M84 72c-6 0-8-4-8-10 0-4 0-14 2-20l8 6h8l8-6c1 5 2 8 2 11 14-2 32 2 32 19Z',
    Colors.corviaHoney30,
  ),
  line('M84 56v.01M94 56v.01M87 62c1 1 3 1 4 0'),
  plant(24, 122),
  floor,
);
