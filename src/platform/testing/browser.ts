import { TextDecoder, TextEncoder } from 'node:util';

// Import first in tests that run in jsdom, which lacks these.
Object.assign(globalThis, { TextDecoder, TextEncoder });
