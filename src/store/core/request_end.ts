/*
 * How a request ended, told to whoever waits for it. A reply without content leaves its section as it was, so the
 * state alone would keep a screen waiting.
 */

/** `unanswered`: a reply came, but without the content asked for. `dropped`: nobody waits for the outcome any more. */
export type RequestEnd = 'stored' | 'failed' | 'unanswered' | 'dropped';

const waiting = new WeakMap<object, ((end: RequestEnd) => void)[]>();

/** Calls back once the request object has run its course, while its section still holds just this outcome. */
export function onceEnded(request: object, callback: (end: RequestEnd) => void): void {
  waiting.set(request, [...(waiting.get(request) ?? []), callback]);
}

export const whenEnded = (request: object): Promise<RequestEnd> =>
  new Promise((resolve) => onceEnded(request, resolve));

export function reportEnd(request: object, end: RequestEnd): void {
  const callbacks = waiting.get(request) ?? [];
  waiting.delete(request);
  callbacks.forEach((callback) => callback(end));
}

/** Who wants to know of each request that an action type sends, whoever sends it. */
const followers = new Map<string, Set<(request: object) => void>>();

export function followRequests(type: string, follower: (request: object) => void): () => void {
  const following = followers.get(type) ?? new Set();
  followers.set(type, following.add(follower));
  return () => void following.delete(follower);
}

const started = new WeakSet<object>();
export const hasStarted = (request: object): boolean => started.has(request);

export function reportStart(type: string, request: object): void {
  started.add(request);
  followers.get(type)?.forEach((follower) => follower(request));
}
