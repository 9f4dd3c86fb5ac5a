/*
 * Collects status marks on the 24-unit grid, for icon and stamp to draw. Those in a ring share one
 * body and differ in their lines alone, so a change to the ring reaches them together. A stroke of
 * .01 shows as a dot, because picture gives its paths round caps.
 */
import type { Glyph } from '../icon';
import { disc } from '../shapes';

/**
 * Spans 3 to 21, which leaves room for the outer half of a 2-unit stroke.
 */
const ring = disc(12, 12, 9);

/**
 * The dot's radius of 11 and half its stroke make 12, which just fills the grid.
 */
export const signs = {
  cross: { lines: 'M6 6l12 12M18 6 6 18' },
  plus: { lines: 'M12 5v14M5 12h14' },
  /** For a frame of half the grid. */
  check: { lines: 'M8.8 12.4l2.3 2.3 4.6-4.9' },
  dot: { body: disc(12, 12, 11) },
  crossInRing: { body: ring, lines: 'M9 9l6 6M15 9l-6 6' },
  plusInRing: { body: ring, lines: 'M12 8v8M8 12h8' },
  minusInRing: { body: ring, lines: 'M8 12h8' },
  checkInRing: { body: ring, lines: 'M8 12.4l2.8 2.8L16 9.5' },
  warningInRing: { body: ring, lines: 'M12 7.5v5M12 16.3v.01' },
  infoInRing: { body: ring, lines: 'M12 11.5v5M12 7.7v.01' },
  questionInRing: { body: ring, lines: 'M9.4 9.4a2.7 2.7 0 1 1 4 2.4c-.9.5-1.4 1-1.4 1.9M12 16.8v.01' },
  downInRing: { body: ring, lines: 'M12 7.8v8.4M8.5 12.7l3.5 3.5 3.5-3.5' },
  warningInTriangle: {
    body: 'M10.3 4.3 2.8 17.5a2 2 0 0 0 1.7 3h15a2 2 0 0 0 1.7-3L13.7 4.3a2 2 0 0 0-3.4 0Z',
    lines: 'M12 9.5v4M12 17v.01',
  },
  warningInOctagon: {
    body: 'M21 15.7 15.7 21H8.3L3 15.7V8.3L8.3 3h7.4L21 8.3Z',
    lines: 'M12 7.5v5M12 16.3v.01',
  },
  hourglass: {
    body: 'M7 3.5h10v3.2L12 12 7 6.7ZM7 20.5h10v-3.2L12 12l-5 5.3Z',
    lines: 'M5.5 3.5h13M5.5 20.5h13',
  },
  star: {
    body: 'M12 3.2l2.6 5.6 6.1.7-4.5 4.2 1.2 6-5.4-3-5.4 3 1.2-6-4.5-4.2 6.1-.7Z',
  },
} as const satisfies Record<string, Glyph>;
