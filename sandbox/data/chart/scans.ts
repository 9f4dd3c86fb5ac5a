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
export const typedPage = (lines: string[]) => {
  const [size, margin, width, height] = [2, 40, 640, 828];
  const columns = Math.floor((width - 2 * margin) / (6 * size));
  const rows = lines.flatMap((line) => wrap(line.toUpperCase(), columns));
  return png(width, height, (x, y) => {
    const [column, row] = [Math.floor((x - margin) / size), Math.floor((y - margin) / size)];
    const glyph = glyphs[rows[Math.floor(row / 12)]?.[Math.floor(column / 6)] ?? ''];
    const bits = row >= 0 && column >= 0 ? (glyph?.[column % 6] ?? 0) : 0;
    return (bits >> (row % 12)) & 1 ? ink : paper;
  });
};

/** A grey picture with the look of a radiograph: a body's outline, two dark fields and the bones across them. */
export const radiograph = (seed: string) => {
  const { int, next } = random('radiograph', seed);
  const [tilt, spread, bright] = [next() * 0.2 - 0.1, int(52, 64), int(150, 190)];
  const inside = (x: number, y: number, width: number, height: number) =>
    (x / width) ** 2 + (y / height) ** 2 < 1;
  return png(420, 480, (px, py) => {
    const [y, x] = [py - 240, px - 210 - (py - 240) * tilt];
    let shade = inside(x, y, 190, 235) ? bright * 0.6 : 8;
    if (inside(Math.abs(x) - spread - 20, y + 15, spread, 150)) {
      const isRib = (y + Math.abs(x) * 0.45 + 400) % 44 < 11;
      shade = isRib ? bright * 0.55 : bright * 0.2;
    }
    if (Math.abs(x) < 17) shade = bright * ((y + 400) % 30 < 24 ? 1 : 0.75);
    const grain = ((px * 7919 + py * 104729) % 13) - 6;
    const grey = Math.max(0, Math.min(255, Math.round(shade + grain)));
    return [grey, grey, grey];
  });
};

/** What a provider has drawn by hand: the outline of a body part with marks on it. */
export const drawing = (seed: string) => {
  const { int } = random('drawing', seed);
  const marks = Array.from({ length: int(1, 3) }, () => [int(110, 210), int(90, 200)] as const);
  return png(320, 280, (x, y) => {
    const outline = Math.abs(((x - 160) / 90) ** 2 + ((y - 140) / 115) ** 2 - 1) < 0.03;
    const isMarked = marks.some(([left, top]) => Math.abs(Math.hypot(x - left, y - top) - 14) < 2);
    return isMarked ? [200, 40, 70] : outline ? ink : [255, 255, 255];
  });
};
