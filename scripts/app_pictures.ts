/*
 * Describes the pictures of the app as layers of vector shapes and lists them by file name. The
 * square ones share the logo's mark and differ in colours, ground, frame and pixel size. The
 * picture of the user name is drawn on a 320 by 150 field and comes out four times as large, at
 * 1280 by 600.
 */
import { mark } from '../src/components/images/drawings/logo';
import { people, portrait } from '../src/components/images/illustrations/props';
import { area, line, thing } from '../src/components/images/illustrations/scene';
import { picture, type Frame, type Layer, type Picture } from '../src/components/images/picture';
import { box, disc } from '../src/components/images/shapes';
import { Colors } from '../src/components/theme/palette';

const { corviaMist04: white, corviaPurpleBrand: brand, corviaHoneyBrand: honey } = Colors;

/** The mark's own middle, and a square of the given width around it. */
const around = (width: number): Frame => [25.3 - width / 2, 23.5 - width / 2, width, width];
/**
 * Takes its corner from `around`, so a ground as wide as the picture's frame fills it exactly:
 * width 72 starts at x -10.7 and y -12.5. `corner` rounds it, and 0 leaves it square.
 */
const ground = (width: number, corner: number): Layer => {
  const [x, y] = around(width);
  return area(box(x, y, width, width, corner), brand);
};
/**
 * The mark keeps its own size, so a wider frame makes it smaller in the result. At 1024 pixels,
 * width 72 gives about 14 pixels to a unit and width 92 about 11, which leaves more room around
 * the mark.
 */
const square = (layers: Layer[], width: number, pixels: number): Picture =>
  picture({ layers, frame: around(width), size: [pixels, pixels] });

/** Where the web application shows the user name: at the right end of its top bar. */
const userNamePosition = picture({
  frame: [0, 0, 320, 150],
  size: [1280, 600],
  layers: [
    area(box(0, 0, 320, 150, 8), Colors.corviaPurple10),
    thing(box(16, 16, 288, 150, 8)),
    thing('M16 50V24a8 8 0 0 1 8-8h272a8 8 0 0 1 8 8v26Z', brand),
    ...[28, 38, 48].map((x) => area(disc(x, 25, 2), Colors.corviaPurple50)),
    line('M30 40h24M66 40h24M102 40h18', Colors.corviaPurple50),
    ...[0, 1, 2].map((column) => area(box(30 + column * 88, 66, 76, 68, 6), Colors.corviaMist02)),
    ...[0, 1, 2].map((column) =>
      line(`M${40 + column * 88} 80h40M${40 + column * 88} 92h54`, Colors.corviaPurple20),
    ),
    { ...thing(box(206, 23, 90, 24, 12)), stroke: honey, strokeWidth: 3 },
    ...portrait(people.ada, 210, 27, 16),
    line('M233 35h50'),
    { d: 'M262 56v42l10-9 7 15 8-4-7-14h13Z', fill: white, stroke: brand },
  ],
});

/** The files under assets/, each with its picture. */
export const appPictures: Record<string, Picture> = {
  'icon.png': square([ground(72, 0), ...mark(white, honey)], 72, 1024),
  'icon_foreground.png': square(mark(white, honey), 92, 1024),
  'icon_monochrome.png': square(mark(white, white), 92, 1024),
  'favicon.png': square([ground(56, 13), ...mark(white, honey)], 56, 96),
  'splash.png': square(mark(brand, honey), 64, 768),
  'qLonUsernamePosition.png': userNamePosition,
};
