/** Runs a task when the thread has nothing else to do, or after a second at the latest. */
export const whenIdle = (task: () => void): void => {
  // Not every browser can tell.
  if ('requestIdleCallback' in globalThis) requestIdleCallback(task, { timeout: 1000 });
  else setTimeout(task, 100);
};
