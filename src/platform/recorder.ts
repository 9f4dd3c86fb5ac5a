/** What the build would hand to a monitoring service if it had one: kept in memory, newest last. */
export type Recorded =
  | { kind: 'breadcrumb'; at: number; text: string }
  | { kind: 'error'; at: number; error: Error }
  | { kind: 'trace'; at: number; name: string; duration: number; attributes: Record<string, string> };

const CAPACITY = 500;

export const recorded: Recorded[] = [];

declare global {
  /** For the developer's console and for browser tests. */
  var __RECORDED__: Recorded[] | undefined;
}
globalThis.__RECORDED__ = recorded;

export const record = (entry: Recorded): void => {
  recorded.push(entry);
  if (recorded.length > CAPACITY) recorded.shift();
};
