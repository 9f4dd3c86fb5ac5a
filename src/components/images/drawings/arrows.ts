/*
 * Holds the arrows as SVG path data without colour or size, which the picture maps add.
 */
import type { Glyph } from '../icon';

/**
 * Opposite carets mirror each other about 12: both caretLeft and caretRight span 8.5 to 15.5.
 */
export const arrows = {
  caretLeft: { lines: 'M15.5 5l-7 7 7 7' },
  caretRight: { lines: 'M8.5 5l7 7-7 7' },
  caretUp: { lines: 'M5 15.5l7-7 7 7' },
  caretDown: { lines: 'M5 8.5l7 7 7-7' },
  left: { lines: 'M20 12H4M11 5l-7 7 7 7' },
  right: { lines: 'M4 12h16M13 5l7 7-7 7' },
  outward: {
    lines: 'M10 5H6.5a2 2 0 0 0-2 2v10.5a2 2 0 0 0 2 2H17a2 2 0 0 0 2-2V14M14 4.5h5.5V10M19.5 4.5 11 13',
  },
  enter: { lines: 'M13.5 4.5h4a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-4M4 12h10.5M10.5 8l4 4-4 4' },
} as const satisfies Record<string, Glyph>;
