import { png } from '../images';
import { random } from '../random';

/** Capital letters of five columns; each column's bits run from top to bottom. */
const glyphs: Record<string, number[]> = Object.fromEntries(
  `A7e1111117e B7f49494936 C3e41414122 D7f4141413e E7f49494941 F7f09090901 G3e4149497a H7f0808087f I00417f4100
J2040413f01 K7f08142241 L7f40404040 M7f020c027f N7f0408107f O3e4141413e P7f09090906 Q3e4151215e R7f09192946
S4649494931 T01017f0101 U3f4040403f V1f2040201f W3f4038403f X6314081463 Y0708700807 Z6151494543 03e5149453e
100427f4000 24261514946 32141454b31 41814127f10 52745454539 63c4a494930 70171090503 83649494936 9064949291e
.0060600000 ,0050300000 -0808080808 :0036360000 /2010080402 (001c224100 )0041221c00 %2313086462 #147f147f14`
    .split(/\s+/)
    .map((glyph) => [
      glyph[0]!,
      glyph
        .slice(1)
        .match(/../g)!
        .map((column) => parseInt(column, 16)),
    ]),
);

const ink = [38, 38, 46] as const;
const paper = [250, 249, 245] as const;

const wrap = (line: string, width: number) => line.match(new RegExp(`.{1,${width}}(\\s|$)`, 'g')) ?? [''];

/** A typed page, as it comes out of the practice's scanner. */
export const typedPage = (lines: string[], height = 828) => {
  const [size, margin, width] = [2, 40, 640];
  const columns = Math.floor((width - 2 * margin) / (6 * size));
  const rows = lines.flatMap((line) => wrap(line.toUpperCase(), columns));
  return png(width, height, (x, y) => {
    const [column, row] = [Math.floor((x - margin) / size), Math.floor((y - margin) / size)];
    const glyph = glyphs[rows[Math.floor(row / 12)]?.[Math.floor(column / 6)] ?? ''];
    const bits = row >= 0 && column >= 0 ? (glyph?.[column % 6] ?? 0) : 0;
    return (bits >> (row % 12)) & 1 ? ink : paper;
  });
};

/** How bright a picture is at a place, seen from its middle. */
type Shade = (x: number, y: number, bright: number) => number;

const inside = (x: number, y: number, width: number, height: number) =>
  (x / width) ** 2 + (y / height) ** 2 < 1;

/** A body's outline, two dark lungs and the bones across them. */
const chest: Shade = (x, y, bright) => {
  if (Math.abs(x) < 17) return bright * ((y + 400) % 30 < 24 ? 1 : 0.75);
  if (inside(Math.abs(x) - 78, y + 15, 58, 150)) {
    const isRib = (y + Math.abs(x) * 0.45 + 400) % 44 < 11;
    return bright * (isRib ? 0.55 : 0.2);
  }
  return inside(x, y, 190, 235) ? bright * 0.6 : 8;
};

/** Two bones that meet, brighter at their rims. */
const joint: Shade = (x, y, bright) => {
  const width = 40 + 34 * Math.exp(-(((Math.abs(y) - 24) / 34) ** 2));
  const depth = Math.min(width - Math.abs(x), Math.abs(y) - 6);
  if (depth > 0) return bright * (depth < 7 ? 1 : 0.72);
  return Math.abs(x) < 105 ? bright * 0.3 : 8;
};

/** Strands that run together at the front. */
const breast: Shade = (x, y, bright) => {
  if (!inside(x + 210, y, 300, 205)) return 6;
  const strand = Math.sin(Math.atan2(y, 110 - x) * 19 + Math.hypot(110 - x, y) * 0.03);
  return bright * (0.45 + 0.09 * strand + 0.2 * Math.exp(-(((x + 40) / 90) ** 2 + (y / 80) ** 2)));
};

const spine: Shade = (x, y, bright) => {
  if (Math.abs(x) < 44 - 5 * Math.cos(y / 9.5) && (y + 420) % 60 < 52) return bright * 0.95;
  return Math.abs(x) < 170 ? bright * 0.35 : 12;
};

/** The fan of an ultrasound, with the four chambers of the heart. */
const heart: Shade = (x, y, bright) => {
  const fromTop = y + 225;
  if (fromTop < 20 || Math.abs(x) > fromTop * 0.75 || Math.hypot(x, fromTop) > 430) return 4;
  const isChamber = [-70, 70].some(
    (side) => inside(x - side, y + 30, 54, 80) || inside(x - side, y - 125, 48, 50),
  );
  return bright * (isChamber ? 0.08 : 0.5);
};

const views: [name: RegExp, shade: Shade][] = [
  [/knee|ankle/i, joint],
  [/mammogram/i, breast],
  [/density/i, spine],
  [/echo/i, heart],
];

/** A grey picture with the look of what the study shows. */
export const scan = (study: string, seed: string) => {
  const { int, next } = random('radiograph', seed);
  const [tilt, bright] = [next() * 0.2 - 0.1, int(150, 200)];
  const shade = views.find(([name]) => name.test(study))?.[1] ?? chest;
  return png(420, 480, (px, py) => {
    const y = py - 240;
    const grain = ((px * 7919 + py * 104729) % 13) - 6;
    const grey = Math.max(0, Math.min(255, Math.round(shade(px - 210 - y * tilt, y, bright) + grain)));
    return [grey, grey, grey];
  });
};

type Stroke = readonly [x1: number, y1: number, x2: number, y2: number];

/** A body from the front: neck, shoulders, arms, sides and legs; the head is a ring. */
const figure: Stroke[] = [
  [-8, -78, -8, -66],
  [-8, -66, -42, -56],
  [-42, -56, -58, 26],
  [-28, -40, -26, 22],
  [-26, 22, -30, 116],
  [0, 34, -8, 116],
];

const distance = (x: number, y: number, [x1, y1, x2, y2]: Stroke) => {
  const [dx, dy] = [x2 - x1, y2 - y1];
  const along = Math.max(0, Math.min(1, ((x - x1) * dx + (y - y1) * dy) / (dx ** 2 + dy ** 2)));
  return Math.hypot(x - x1 - along * dx, y - y1 - along * dy);
};

/** What a provider has drawn by hand: a body with rings where it hurts. */
export const drawing = (seed: string) => {
  const { int } = random('drawing', seed);
  const marks = Array.from({ length: int(1, 3) }, () => [int(-40, 40), int(-50, 90)] as const);
  return png(320, 280, (px, py) => {
    const [x, y] = [px - 160, py - 140];
    const isMarked = marks.some(([left, top]) => Math.abs(Math.hypot(x - left, y - top) - 13) < 1.5);
    // Both halves are alike.
    const isDrawn =
      Math.abs(Math.hypot(x, y + 99) - 21) < 1.2 ||
      figure.some((stroke) => distance(-Math.abs(x), y, stroke) < 1.2);
    return isMarked ? [200, 40, 70] : isDrawn ? ink : [255, 255, 255];
  });
};
