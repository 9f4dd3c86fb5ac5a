/*
 * Composes pictures of 120 by 120 units from layers that scene paints in order, later ones on top.
 * Some parts must meet by their numbers. The flower is stamped at 30, 13 and 60 wide, a scale of
 * 2.5, so its middle at 12, 12 lands on 60, 43, where the light takes the place of its centre. The
 * plant beside the chair is 50 high at a scale of 0.76, so from y = 62 it stands on the floor line
 * at 100.
 */
import { Colors } from '../../theme/palette';
import { clinical } from '../drawings/clinical';
import { box, disc } from '../shapes';
import { plant } from './props';
import { area, light, line, place, scene, stamp, thing } from './scene';

/**
 * Reaches from 8 to 112 both ways, so the whole disc shows within the frame.
 */
const backdrop = area(disc(60, 60, 52), Colors.corviaPurple10);

/** A flower that troubles nobody. */
export const calmFlower = scene(
  120,
  120,
  backdrop,
  line('M60 56v44'),
  thing('M60 88c2-12 10-18 22-18 0 12-8 20-22 18Z', Colors.corviaLime50),
  thing('M60 96c-2-11-9-16-20-16 1 11 8 18 20 16Z', Colors.corviaLime30),
  stamp({ body: clinical.flower.body }, 30, 13, 60, undefined, Colors.corviaMist04),
  light(60, 43, 8),
  line('M38 101h44'),
);

/**
 * The rear page turns 9 degrees anticlockwise about its own top left corner, which lands on 26,
 * 32. The fold runs from 72, 26 to 88, 42, the same slope that cuts the front page's corner; move
 * both together.
 */
export const blankPages = scene(
  120,
  120,
  backdrop,
  light(92, 34, 11),
  place([thing(box(0, 0, 50, 64, 6), Colors.corviaPeacock50)], 26, 32, -9),
  thing('M46 26h26l16 16v46a6 6 0 0 1-6 6H46a6 6 0 0 1-6-6V32a6 6 0 0 1 6-6Z'),
  thing('M72 26v12a4 4 0 0 0 4 4h12Z', Colors.corviaPurple30),
  line('M50 56h28M50 67h28M50 78h16', Colors.corviaPurple20),
);

/**
 * The label is as wide as the bottle, 32 to 84, and the cross is centred on it at 58, 71. The cap
 * comes after the light and covers a little of it.
 */
export const emptyBottle = scene(
  120,
  120,
  backdrop,
  light(88, 36, 11),
  thing('M40 40h36v6c5 2 8 6 8 11v34a7 7 0 0 1-7 7H39a7 7 0 0 1-7-7V57c0-5 3-9 8-11Z'),
  thing('M32 60h52v22H32Z', Colors.corviaPurple30),
  line('M58 65v12M52 71h12'),
  thing(box(35, 26, 46, 14, 4), Colors.corviaPeacock50),
  line('M46 31v4M58 31v4M70 31v4'),
);

/** A clean sheet: nothing to report but good weather. */
export const cleanSheet = scene(
  120,
  120,
  backdrop,
  thing(box(30, 24, 60, 74, 8)),
  thing(box(46, 17, 28, 14, 5), Colors.corviaPurple30),
  light(60, 55, 10),
  line(
    'M60 39v-1M60 72v-1M44 55h-1M77 55h-1M49 44l-1-1M71 66l1 1M71 44l1-1M49 66l-1 1',
    Colors.corviaHoneyBrand,
  ),
  line('M44 83h32', Colors.corviaPurple20),
);

/**
 * Passing undefined keeps the stamp's ink, so that the white tint can follow it; with no tint the
 * syringe would be see-through. The liquid repeats the bottle's lower corners to stay within its
 * outline.
 */
export const vial = scene(
  120,
  120,
  backdrop,
  light(34, 38, 11),
  thing('M70 40h20v8c4 2 6 5 6 9v31a6 6 0 0 1-6 6H70a6 6 0 0 1-6-6V57c0-4 2-7 6-9Z'),
  thing('M64 70h32v18a6 6 0 0 1-6 6H70a6 6 0 0 1-6-6Z', Colors.corviaPeacock50),
  thing(box(67, 30, 26, 10, 3), Colors.corviaPurple30),
  stamp(clinical.syringe, 9, 46, 50, undefined, Colors.corviaMist04),
);

/** The waiting room, with its chair free. */
export const freeChair = scene(
  120,
  120,
  backdrop,
  light(84, 34, 12),
  thing('M38 34h26a6 6 0 0 1 6 6v30H32V40a6 6 0 0 1 6-6Z', Colors.corviaPeacock50),
  thing(box(28, 68, 48, 12, 5), Colors.corviaPurple30),
  place(plant(0, 0), 80, 62, 0, 0.76),
  line('M34 80v20M70 80v20M20 100h88'),
);

/**
 * The second bubble hides the corner of the first where they overlap. Its dots are strokes .01
 * long, so their width of 5 becomes their diameter.
 */
export const quietTalk = scene(
  120,
  120,
  backdrop,
  light(92, 30, 10),
  thing(
    'M30 28h40a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8H44L32 76V66h-2a8 8 0 0 1-8-8V36a8 8 0 0 1 8-8Z',
    Colors.corviaPurple30,
  ),
  thing('M52 50h40a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8h-2v10L78 88H52a8 8 0 0 1-8-8V58a8 8 0 0 1 8-8Z'),
  { ...line('M60 69v.01M72 69v.01M84 69v.01'), strokeWidth: 5 },
);
