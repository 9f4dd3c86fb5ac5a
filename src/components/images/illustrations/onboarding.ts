/*
 * Paints five pictures of 240 by 280 units, each a phone on a coloured ground. The page helper
 * lays down the ground, the light and the phone, then the content in the order given, so a card
 * that is wider than the phone covers its edge. Positions count from the picture's corner, not the
 * phone's, whose body spans 60 to 180 across and 28 to 252 down. Helpers such as chip return
 * lists, which scene flattens by one level; a list within a list would not be drawn.
 */
import { Colors } from '../../theme/palette';
import { clinical } from '../drawings/clinical';
import { practice } from '../drawings/practice';
import { signs } from '../drawings/signs';
import type { Glyph } from '../icon';
import type { Layer, Picture } from '../picture';
import { box, disc } from '../shapes';
import { people, portrait } from './props';
import { area, ink, light, line, scene, stamp, thing } from './scene';

/**
 * Paler than the line above it, so that the second line of a writing stays in the background.
 */
const faint = Colors.corviaPurple20;

/** A phone on a coloured page, with what it shows and what steps out of it. */
const page = (color: string, ...content: (Layer | Layer[])[]): Picture =>
  scene(
    240,
    280,
    area(box(0, 0, 240, 280, 7), color),
    light(186, 54, 24),
    thing(box(60, 28, 120, 224, 18)),
    line('M110 38h20', Colors.corviaPurple30),
    ...content,
  );

/** Two lines of writing: a name and what belongs to it. */
const writing = (x: number, y: number, width: number): Layer[] => [
  { ...line(`M${x} ${y}h${width}`, Colors.corviaPurple50), strokeWidth: 3 },
  { ...line(`M${x} ${y + 8}h${width * 0.6}`, faint), strokeWidth: 3 },
];

/**
 * A glyph on a rounded tile: 4 + 16 + 4 makes the tile's 24, so the glyph sits in the middle. It
 * gets no tint, and the tile's fill shows through its body.
 */
const chip = (glyph: Glyph, x: number, y: number, color: string, fill: string): Layer[] => [
  area(box(x, y, 24, 24, 7), fill),
  ...stamp(glyph, x + 4, y + 4, 16, color),
];

/**
 * The days start at 72, 92, 112, 132 and 152; the ink box repaints the third and must come after
 * them. The middle visit runs to x = 204, 24 beyond the phone's edge.
 */
export const schedulePage = page(
  Colors.corviaPurple10,
  area([0, 1, 2, 3, 4].map((day) => box(72 + day * 20, 52, 15, 20, 5)).join(''), Colors.corviaPurple10),
  area(box(112, 52, 15, 20, 5), ink),
  line('M72 90h6M72 134h6M72 198h6', Colors.corviaPurple50),
  area(box(84, 84, 86, 34, 7), Colors.corviaPeacock15),
  portrait(people.dan, 90, 91, 20),
  writing(116, 97, 40),
  thing(box(84, 126, 120, 52, 10)),
  portrait(people.ada, 93, 135, 34),
  writing(136, 146, 50),
  area(box(84, 186, 86, 34, 7), Colors.corviaHoney15),
  portrait(people.ben, 90, 193, 20),
  writing(116, 199, 40),
);

/**
 * The raised letter starts at x = 36, 24 to the left of the phone. Its chip keeps 11 units from
 * the card's left, top and bottom, as 11 + 24 + 11 = 46, and its dot is centred on the same
 * height.
 */
export const inboxPage = page(
  Colors.corviaPeacock15,
  writing(72, 58, 50),
  chip(practice.page, 72, 84, Colors.corviaForgeBrand, Colors.corviaForge10),
  writing(104, 92, 52),
  thing(box(36, 120, 134, 46, 10)),
  chip(clinical.flask, 47, 131, Colors.corviaOrchidBrand, Colors.corviaOrchid10),
  writing(80, 139, 56),
  area(disc(156, 143, 5), Colors.corviaOrchid100),
  chip(clinical.capsule, 72, 178, Colors.corviaHoneyDark, Colors.corviaHoney15),
  writing(104, 186, 52),
  chip(practice.phone, 72, 212, Colors.corviaLimeDark2, Colors.corviaLime10),
  writing(104, 220, 52),
);

/**
 * The search field stands out by 16 on both sides. Results repeat every 50 units: a portrait at
 * 104, its writing 11 lower, and a rule 40 below the portrait's top, except after the last.
 */
export const searchPage = page(
  Colors.corviaHoney15,
  thing(box(44, 56, 152, 32, 16)),
  stamp(practice.magnifier, 55, 63, 18),
  { ...line('M82 72h44', Colors.corviaPurple50), strokeWidth: 3 },
  line('M132 66v12'),
  portrait(people.cleo, 74, 104, 30),
  writing(114, 115, 48),
  line('M74 144h92', Colors.corviaPurple15),
  portrait(people.ben, 74, 154, 30),
  writing(114, 165, 40),
  line('M74 194h92', Colors.corviaPurple15),
  portrait(people.dan, 74, 204, 30),
  writing(114, 215, 44),
);

/**
 * The chips are 34 apart, which leaves gaps of 10. The curve adds up from 88, 196 to 192, 174 and
 * so stays on the card, which ends at x = 206.
 */
export const chartPage = page(
  Colors.corviaOrchid10,
  portrait(people.cleo, 74, 54, 34),
  writing(118, 67, 44),
  chip(clinical.flower, 74, 104, Colors.corviaHoneyDark, Colors.corviaHoney15),
  chip(clinical.capsule, 108, 104, Colors.corviaForgeBrand, Colors.corviaForge10),
  chip(clinical.syringe, 142, 104, Colors.corviaLimeDark2, Colors.corviaLime10),
  thing(box(76, 142, 130, 66, 10)),
  stamp(clinical.heart, 86, 151, 20, Colors.corviaOrchidBrand, Colors.corviaOrchid10),
  { ...line('M114 161h34', Colors.corviaPurple50), strokeWidth: 3 },
  line('M88 196l18-8 18 5 20-13 18 6 30-12', Colors.corviaOrchid100),
  writing(76, 222, 60),
);

/**
 * The lifebuoy is centred on the page, 92 + 56 / 2 = 120. The question's bubble leaves the phone
 * by 20 on the right, the answer's by 24 on the left.
 */
export const helpPage = page(
  Colors.corviaLime10,
  stamp(practice.lifebuoy, 92, 54, 56, undefined, Colors.corviaPeacock50),
  thing(
    'M128 122h62a10 10 0 0 1 10 10v18a10 10 0 0 1-10 10h-6v10l-12-10h-44a10 10 0 0 1-10-10v-18a10 10 0 0 1 10-10Z',
  ),
  stamp(signs.questionInRing, 128, 131, 20),
  { ...line('M158 141h30', Colors.corviaPurple50), strokeWidth: 3 },
  thing(
    'M46 178h92a10 10 0 0 1 10 10v28a10 10 0 0 1-10 10H64l-12 10v-10h-6a10 10 0 0 1-10-10v-28a10 10 0 0 1 10-10Z',
  ),
  portrait(people.ada, 46, 187, 30),
  writing(86, 198, 48),
);
