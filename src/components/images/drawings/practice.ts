/*
 * Holds icon paths on the 24-unit grid, split into a body that can be filled and lines drawn over
 * it. Without a tint or a line colour, icon joins the two strings into one path, so lines must
 * open with an absolute M to start in its own place. Variants share a body and append their mark
 * in the same way.
 */
import type { Glyph } from '../icon';
import { box, disc } from '../shapes';

/**
 * The two short strokes run from y = 2.8 to 6.8 and so cross the top edge at 5. Below the bar at
 * 10 the space is free for a variant's mark.
 */
const calendar = { body: box(3.5, 5, 17, 15.5, 2.5), lines: 'M3.5 10h17M8 2.8v4M16 2.8v4' };
/**
 * Its sides are at x = 3.5 and 20.5 where y is 13.5; trayLip has to begin and end there.
 */
const tray =
  'M3.5 13.5 6.2 5.6a1.6 1.6 0 0 1 1.5-1.1h8.6a1.6 1.6 0 0 1 1.5 1.1l2.7 7.9V18A1.5 1.5 0 0 1 19 19.5H5A1.5 1.5 0 0 1 3.5 18Z';
/**
 * The dip adds 1.5 + 5 + 1.5 to x = 8, which gives 16, and the last 4.5 reach the right side at
 * 20.5.
 */
const trayLip = 'M3.5 13.5H8l1.5 2.5h5l1.5-2.5h4.5';
/** An open tray, with room above it for what comes in. */
const openTray = 'M3.5 12.5H8l1.5 2.5h5l1.5-2.5h4.5v6a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2Z';
/**
 * The clip spans y = 3 to 7, astride the board's top edge at 5.
 */
const clipboard = { body: box(4.5, 5, 15, 15.5, 2.5), lines: 'M9 3h6v4H9Z' };

/** The practice's day: its rooms, lists and tools. */
export const practice = {
  house: {
    body: 'M4 11.2 12 4l8 7.2V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19Z',
    lines: 'M9.5 20.5V15h5v5.5',
  },
  calendar,
  calendarDay: { body: calendar.body, lines: `${calendar.lines}M8.5 15.2l2.3 2.1 4.7-4` },
  calendarVisit: { body: calendar.body, lines: `${calendar.lines}M12 12.7v5M9.5 15.2h5` },
  inbox: { body: tray, lines: trayLip },
  inboxUrgent: { body: openTray, lines: 'M12 2.8v4M12 10.3v.01' },
  inboxCheck: { body: openTray, lines: 'M8.2 6.5l2.6 2.5 5-5.3' },
  clipboardCheck: { body: clipboard.body, lines: `${clipboard.lines}M8.8 13.5l2.3 2.2 4.3-4.4` },
  sheets: { body: box(7.5, 3.5, 13, 13, 2.5), lines: 'M16.5 20.5h-10a3 3 0 0 1-3-3v-10M11 8h6M11 12h4' },
  folder: {
    body: 'M3.5 7a2 2 0 0 1 2-2h4L12 7.5h6.5a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2Z',
    lines: 'M12 10.8v5.4M9.3 13.5h5.4',
  },
  page: {
    body: 'M6.5 3.5H14L19 8.5V19a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19V5a1.5 1.5 0 0 1 1.5-1.5Z',
    lines: 'M14 3.5v5h5M8.5 13h7M8.5 16.5h4.5',
  },
  gear: {
    body: 'M10.2 5.3l.3-2.6h3l.3 2.6 1.7.7 2-1.7 2.2 2.2-1.7 2 .7 1.7 2.6.3v3l-2.6.3-.7 1.7 1.7 2-2.2 2.2-2-1.7-1.7.7-.3 2.6h-3l-.3-2.6-1.7-.7-2 1.7-2.2-2.2 1.7-2-.7-1.7-2.6-.3v-3l2.6-.3.7-1.7-1.7-2 2.2-2.2 2 1.7Z',
    lines: disc(12, 12, 2.8),
  },
  magnifier: { body: disc(10.5, 10.5, 6.5), lines: 'M15.3 15.3l5.2 5.2' },
  filter: { lines: 'M4 7h16M7 12h10M10 17h4' },
  graph: { lines: 'M4 4v14a2 2 0 0 0 2 2h14M8 14l4-4.5 3 2.5 4.5-6' },
  phone: {
    body: 'M7.2 3.5h-2a1.7 1.7 0 0 0-1.7 1.8C4 13.6 10.4 20 18.7 20.5a1.7 1.7 0 0 0 1.8-1.7v-2.9l-4.6-1.9-1.9 2.3A13 13 0 0 1 7.7 10l2.3-1.9-1.9-4.6Z',
  },
  camera: { body: box(2.5, 6, 13, 12, 2.5), lines: 'M15.5 11l6-3.5v9l-6-3.5' },
  lifebuoy: {
    body: disc(12, 12, 9),
    lines: `${disc(12, 12, 3.7)}M5.7 5.7l3.6 3.6M18.3 5.7l-3.6 3.6M18.3 18.3l-3.6-3.6M5.7 18.3l3.6-3.6`,
  },
  speech: {
    body: 'M5.5 4.5h13a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H12l-4.5 4v-4h-2a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2Z',
    lines: 'M12 7.7v3M12 13.4v.01',
  },
} as const satisfies Record<string, Glyph>;
