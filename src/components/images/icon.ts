import { picture, type Frame, type Layer, type Picture } from './picture';

/** A drawing on the 24-unit grid: an outline that may be filled, and lines on it. */
export interface Glyph {
  body?: string;
  lines?: string;
}

interface Look {
  /** Fills the body. */
  tint?: string;
  /** Colour of the lines where they must stand out from a solid body. */
  lines?: string;
  /** A shape behind the glyph, and its colour. */
  plate?: { d: string; fill: string };
  /** A closer view for pictures drawn below 16 units, so that their strokes keep their weight. */
  frame?: Frame;
  /** Own size, for pictures that are drawn without one. */
  size?: readonly [number, number];
}

export const icon = (glyph: Glyph, color: string, look: Look = {}): Picture => {
  const { body = '', lines = '' } = glyph;
  const { tint, plate, frame = [0, 0, 24, 24], size } = look;
  const layers: Layer[] = plate ? [plate] : [];
  if (tint || look.lines) {
    layers.push({ d: body, fill: tint, stroke: 'currentColor' });
    if (lines) layers.push({ d: lines, stroke: look.lines ?? 'currentColor' });
  } else {
    layers.push({ d: body + lines, stroke: 'currentColor' });
  }
  return picture({ layers, frame, size, color });
};
