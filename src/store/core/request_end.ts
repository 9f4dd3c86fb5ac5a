/*
 * How a request ended, told to the screen that made it. A reply without content leaves its section as it was, so the
 * state alone would keep that screen waiting.
 */

/** `unanswered`: a reply came, but without the content asked for. `dropped`: nobody waits for the outcome any more. */
export type RequestEnd = 'stored' | 'failed' | 'unanswered' | 'dropped';

const waiting = new WeakMap<object, (end: RequestEnd) => void>();

/** Settles when the request object, dispatched after this call, has run its course. */
export const whenEnded = (request: object): Promise<RequestEnd> =>
  new Promise((resolve) => waiting.set(request, resolve));

export function reportEnd(request: object, end: RequestEnd): void {
  waiting.get(request)?.(end);
  waiting.delete(request);
}
