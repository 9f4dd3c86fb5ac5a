/** Runs a task when the thread has nothing else to do, or after a second at the latest. Answers how to call it off. */
export const whenIdle = (task: () => void): (() => void) => {
  // Not every browser can tell.
  if ('requestIdleCallback' in globalThis) {
    const request = requestIdleCallback(task, { timeout: 1000 });
    return () => cancelIdleCallback(request);
  }
  const timer = setTimeout(task, 100);
  return () => clearTimeout(timer);
};
