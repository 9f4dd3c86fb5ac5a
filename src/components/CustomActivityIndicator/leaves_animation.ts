import type { AnimationDocument } from '../../platform/animation_player_types';
import { Colors } from '../theme/palette';

type Point = readonly [x: number, y: number];

interface Outline {
  /** Half the length and half the width. */
  reach: Point;
  /** How far the handles of the tips and of the flanks go, as a share of the reach. */
  tip: number;
  flank: number;
}

const { corviaPurpleBrand, corviaHoneyBrand, corviaLimeBrand, corviaBrandPeacock } = Colors;

const LAST_FRAME = 49;

/** Where each leaf stands from the centre, its angle at rest, and its colour before and after the turn. */
const leaves: readonly { at: Point; angle: number; colors: readonly [string, string] }[] = [
  { at: [125, 0], angle: 180, colors: [corviaBrandPeacock, corviaLimeBrand] },
  { at: [0, -125], angle: 90, colors: [corviaHoneyBrand, corviaBrandPeacock] },
  { at: [0, 125], angle: 90, colors: [corviaLimeBrand, corviaPurpleBrand] },
  { at: [-125, 0], angle: 180, colors: [corviaPurpleBrand, corviaHoneyBrand] },
];

const CIRCLE = 0.5523;
const dot: Outline = { reach: [11, 11], tip: CIRCLE, flank: CIRCLE };
const leaf: Outline = { reach: [27.5, 11.5], tip: 0.3, flank: 0.62 };

const still = <Value>(k: Value) => ({ a: 0, k });

/** Values by frame, each eased into the next. */
const eased = (frames: readonly (readonly [frame: number, value: unknown])[]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, i: { x: [0.67], y: [1] }, o: { x: [0.33], y: [0] } })),
});

/** A closed path through the right tip, the lower flank, the left tip and the upper flank. */
const path = ({ reach: [x, y], tip, flank }: Outline) => {
  const out: Point[] = [
    [0, y * tip],
    [-x * flank, 0],
    [0, -y * tip],
    [x * flank, 0],
  ];
  return {
    c: true,
    v: [
      [x, 0],
      [0, y],
      [-x, 0],
      [0, -y],
    ],
    o: out,
    i: out.map(([dx, dy]) => [-dx, -dy]),
  };
};

const rgba = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16) / 255).concat(1);

const common = { ddd: 0, sr: 1, ao: 0, ip: 0, op: LAST_FRAME, bm: 0 };

const leafLayer = ({ at: [x, y], angle, colors }: (typeof leaves)[number], index: number) => ({
  ...common,
  ty: 4,
  ind: index + 2,
  parent: 1,
  nm: `Leaf ${index + 1}`,
  st: 7,
  ks: {
    o: still(100),
    r: eased([
      [4, [angle]],
      [11, [angle]],
      [25, [angle - 84]],
      [42, [angle - 84]],
      [45, [angle]],
    ]),
    p: still([60 + x, 60 + y, 0]),
    a: still([0, 0, 0]),
    s: still([250, 250, 100]),
  },
  shapes: [
    {
      ty: 'gr',
      nm: 'Leaf',
      it: [
        {
          ty: 'sh',
          ks: eased([
            [4, [path(dot)]],
            [11, [path(leaf)]],
            [37, [path(leaf)]],
            [42, [path(dot)]],
            [45, [path(dot)]],
          ]),
        },
        {
          ty: 'fl',
          r: 1,
          o: still(100),
          c: {
            a: 1,
            k: [
              { t: 14, s: rgba(colors[0]), h: 1 },
              { t: 20, s: rgba(colors[1]), h: 1 },
            ],
          },
        },
        {
          ty: 'tr',
          p: still([0, 0]),
          a: still([0, 0]),
          s: still([100, 100]),
          r: still(0),
          o: still(100),
          sk: still(0),
          sa: still(0),
        },
      ],
    },
  ],
});

const draw = () => ({
  v: '4.8.0',
  nm: 'MainComp_4Colors',
  fr: 24,
  ip: 0,
  op: LAST_FRAME,
  w: 1080,
  h: 1080,
  ddd: 0,
  assets: [],
  markers: [],
  layers: [
    {
      ...common,
      ty: 3,
      ind: 1,
      nm: 'NULL CONTROL',
      st: -19,
      ks: {
        o: still(0),
        r: eased([
          [0, [180]],
          [13, [0]],
          [27, [0]],
          [LAST_FRAME, [-180]],
        ]),
        p: still([539.75, 540.5, 0]),
        a: still([60, 60, 0]),
        s: still([100, 100, 100]),
      },
    },
    ...leaves.map(leafLayer),
  ],
});

let drawn: AnimationDocument | undefined;

/** Four leaves that grow, turn, change colour and shrink while the whole figure turns. Made when first shown. */
export const getLeavesAnimation = (): AnimationDocument => (drawn ??= draw());
