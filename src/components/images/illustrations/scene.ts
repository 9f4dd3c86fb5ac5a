import { Colors } from '../../theme/palette';
import type { Glyph } from '../icon';
import { picture, STROKE, type Layer, type Picture } from '../picture';
import { disc } from '../shapes';

export const ink = Colors.corviaPurpleBrand;

/** An area without an outline. */
export const area = (d: string, fill: string): Layer => ({ d, fill });
/** A thing: filled, with the ink's outline. */
export const thing = (d: string, fill: string = Colors.corviaMist04): Layer => ({ d, fill, stroke: ink });
export const line = (d: string, stroke: string = ink): Layer => ({ d, stroke });

export const place = (layers: readonly Layer[], x: number, y: number, turn = 0, scale = 1): Layer[] =>
  layers.map((layer) => ({
    ...layer,
    transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale}) ${layer.transform ?? ''}`.trim(),
  }));

/** An icon's glyph within a scene, `size` units wide. Above its own size it keeps the scene's stroke. */
export const stamp = (
  glyph: Glyph,
  x: number,
  y: number,
  size: number,
  color: string = ink,
  tint = 'none',
): Layer[] => {
  const scale = size / 24;
  const strokeWidth = STROKE / Math.max(scale, 1);
  const layers: Layer[] = [];
  if (glyph.body) layers.push({ d: glyph.body, fill: tint, stroke: color, strokeWidth });
  if (glyph.lines) layers.push({ d: glyph.lines, stroke: color, strokeWidth });
  return place(layers, x, y, 0, scale);
};

/** The light of the app's mark, which stands somewhere in every scene. */
export const light = (x: number, y: number, r: number): Layer => area(disc(x, y, r), Colors.corviaHoneyBrand);

export const scene = (width: number, height: number, ...layers: (Layer | Layer[])[]): Picture =>
  picture({ layers: layers.flat(), frame: [0, 0, width, height] });
