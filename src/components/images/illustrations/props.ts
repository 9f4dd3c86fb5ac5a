/*
 * Makes groups of layers that scenes can put where they need them. Each is drawn from its own
 * corner at 0, 0 and then moved by place; a portrait is drawn on 24 units and also scaled, so a
 * size of 30 gives 1.25. Within a portrait the order matters: long hair lies behind the coat, neck
 * and face, and the fringe goes over the face last. Its parts have no outlines, so no stroke grows
 * or thins with the size.
 */
import { Colors } from '../../theme/palette';
import type { Layer } from '../picture';
import { disc } from '../shapes';
import { area, line, place, thing } from './scene';

/** A potted plant, 34 wide and 50 high, standing on y = 50. */
export const plant = (x: number, y: number): Layer[] =>
  place(
    [
      thing('M17 33C16 19 11 10 2 6c-2 13 4 22 15 27Z', Colors.corviaLime50),
      thing('M17 33C17 16 22 6 32 2c2 15-4 25-15 31Z', Colors.corviaLime30),
      thing('M5 33h24l-3 17H8Z', Colors.corviaOrchid30),
    ],
    x,
    y,
  );

/** A steaming cup, 40 wide and 48 high, standing on y = 48. */
export const cup = (x: number, y: number): Layer[] =>
  place(
    [
      line('M11 12c-3-4 3-6 0-10M21 12c-3-4 3-6 0-10', Colors.corviaPurple50),
      line('M31 23h2a6 6 0 0 1 0 12h-2'),
      thing('M1 19h30v19a10 10 0 0 1-10 10H11A10 10 0 0 1 1 38Z', Colors.corviaPeacock30),
    ],
    x,
    y,
  );

/**
 * The colours that tell one portrait from another; the shapes are the same but for long hair.
 */
interface Look {
  plate: string;
  /**
   * Paints neck and face alike, which therefore merge without a seam.
   */
  skin: string;
  hair: string;
  /**
   * Its lower edge is an arc of radius 12 like the plate's, so the shoulders end at the round
   * frame.
   */
  coat: string;
  /**
   * Left out means short hair: the layer behind the head is not added.
   */
  long?: boolean;
}

/**
 * Checked with satisfies, so the keys stay known and a misspelt one fails to compile.
 */
export const people = {
  ada: {
    plate: Colors.corviaPeacock30,
    skin: Colors.corviaHoney30,
    hair: Colors.corviaPurpleBrand,
    coat: Colors.corviaOrchid70,
    long: true,
  },
  ben: {
    plate: Colors.corviaHoney50,
    skin: '#A8694A',
    hair: Colors.corviaCarbon01,
    coat: Colors.corviaPurple70,
  },
  cleo: {
    plate: Colors.corviaOrchid30,
    skin: '#D9A07A',
    hair: Colors.corviaHoneyDark,
    coat: Colors.corviaForge70,
    long: true,
  },
  dan: {
    plate: Colors.corviaLime30,
    skin: Colors.corviaHoney30,
    hair: Colors.corviaCarbon03,
    coat: Colors.corviaLimeBrand,
  },
} satisfies Record<string, Look>;

/** A portrait in a round frame of the given width. */
export const portrait = (
  { plate, skin, hair, coat, long }: Look,
  x: number,
  y: number,
  size: number,
): Layer[] =>
  place(
    [
      area(disc(12, 12, 12), plate),
      ...(long ? [area('M6.5 10a5.5 5.5 0 0 1 11 0v7h-11Z', hair)] : []),
      area('M3.5 20.5C5 17 8.5 15.8 12 15.8s7 1.2 8.5 4.7A12 12 0 0 1 3.5 20.5Z', coat),
      area('M10.2 13h3.6v3a1.8 1.8 0 0 1-3.6 0Z', skin),
      area(disc(12, 10.5, 4.4), skin),
      area('M7.3 10.5a4.7 4.7 0 0 1 9.4 0c-2-.2-3.6-1.1-4.5-2.7-1 1.6-2.7 2.5-4.9 2.7Z', hair),
    ],
    x,
    y,
    0,
    size / 24,
  );
