/*
 * Builds three pictures of 138 by 151 units when the module loads. Each hands its layers to scene,
 * which paints them in the order given, so the order decides what hides what. The lens covers part
 * of the sheet and has to come after it, but before its own eyes. The gauge's tube ends at 102,
 * 108, inside the bulb, and shows no loose end because the bulb is painted later.
 */
import { Colors } from '../../theme/palette';
import { box, disc } from '../shapes';
import { area, ink, light, line, place, scene, thing } from './scene';

/**
 * Centred across the width, 138 / 2 = 69, with 9 units free on either side. The scenes share this
 * one layer object, so nothing may change it in place.
 */
const backdrop = area(disc(69, 74, 60), Colors.corviaPurple10);

/** A lens that has looked everywhere. */
export const lostLens = scene(
  138,
  151,
  backdrop,
  light(104, 34, 13),
  thing(box(22, 36, 72, 88, 9)),
  area(`${disc(36, 54, 5)}${disc(36, 74, 5)}${disc(36, 94, 5)}`, Colors.corviaPurple20),
  line('M48 54h30M48 74h20M48 94h26', Colors.corviaPurple20),
  thing('M102 108l7-7 20 20a5 5 0 0 1-7 7Z', Colors.corviaPurple30),
  thing(disc(84, 84, 27), Colors.corviaPeacock15),
  line('M79 92h10'),
  area(disc(75.5, 81, 2.2) + disc(92.5, 81, 2.2), ink),
  line('M66 78c2-7 6-11 12-13', Colors.corviaMist04),
);

/** A table that waits for its first entry. */
export const blankTable = scene(
  138,
  151,
  backdrop,
  light(32, 40, 14),
  thing(box(24, 44, 90, 72, 8)),
  thing('M24 62V52a8 8 0 0 1 8-8h74a8 8 0 0 1 8 8v10Z', Colors.corviaPurple30),
  line('M25 80h88M25 98h88M54 63v52', Colors.corviaPurple20),
  place([thing('M0 0h10v38l-5 10-5-10Z', Colors.corviaHoney50), line('M0 8h10M0 38h10')], 118, 78, 28),
);

/** A blood pressure gauge at rest. */
export const restingGauge = scene(
  138,
  151,
  backdrop,
  light(104, 36, 14),
  line('M56 102c0 30 42 28 46 6'),
  thing('M94 78c0-6 16-6 16 0 0 8 6 12 6 20a14 14 0 0 1-28 0c0-8 6-12 6-20Z', Colors.corviaPeacock50),
  thing(box(49, 92, 14, 12, 3), Colors.corviaPurple30),
  thing(disc(56, 64, 32)),
  area(disc(56, 64, 23), Colors.corviaPurple10),
  line('M56 46v-1M69 51l1-1M74 64h1M43 51l-1-1M38 64h-1M69 77l1 1'),
  line('M56 64 44 76', Colors.corviaOrchid100),
  area(disc(56, 64, 4), ink),
);
