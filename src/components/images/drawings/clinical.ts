import type { Glyph } from '../icon';
import { disc } from '../shapes';

/** The sections of a chart. */
export const clinical = {
  flower: {
    body: 'M9.3 8.3a3.5 3.5 0 1 1 5.4 0a3.5 3.5 0 1 1 1.7 5.1a3.5 3.5 0 1 1-4.4 3.2a3.5 3.5 0 1 1-4.4-3.2a3.5 3.5 0 1 1 1.7-5.1Z',
    lines: disc(12, 12, 1.6),
  },
  stethoscope: {
    lines: `M6.5 3.5h-2V9a4.5 4.5 0 0 0 9 0V3.5h-2M9 13.5V15a5 5 0 0 0 10 0v-2${disc(19, 10.7, 2.2)}`,
  },
  capsule: {
    body: 'M12.7 5.3a4.3 4.3 0 0 1 6 6l-7.4 7.4a4.3 4.3 0 0 1-6-6Z',
    lines: 'M9 9l6 6',
  },
  syringe: {
    body: 'M13.2 5.8l5 5-7.7 7.7h-5v-5Z',
    lines: 'M5.5 18.5 3 21M15.7 8.3l3.8-3.8M17.3 2.5l4.2 4.2M10.4 11.4l2 2',
  },
  heart: {
    body: 'M12 20.2 4.6 12.6a4.6 4.6 0 0 1 6.5-6.5l.9.9.9-.9a4.6 4.6 0 0 1 6.5 6.5Z',
    lines: 'M7.5 12.2h2.2l1.6-2.5 2 4.4 1.3-1.9h1.9',
  },
  flask: {
    body: 'M9.5 3.5v5.6L4.4 17.8A1.8 1.8 0 0 0 6 20.5h12a1.8 1.8 0 0 0 1.6-2.7L14.5 9.1V3.5Z',
    lines: 'M8 3.5h8M7 14.5h10',
  },
  bone: {
    body: 'M8.6 12.9l4.3-4.3a2.9 2.9 0 1 1 4.5-2a2.9 2.9 0 1 1-2 4.5l-4.3 4.3a2.9 2.9 0 1 1-4.5 2a2.9 2.9 0 1 1 2-4.5Z',
  },
} as const satisfies Record<string, Glyph>;
