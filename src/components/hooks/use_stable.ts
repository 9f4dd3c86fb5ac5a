import { useCallback, useEffect, useRef } from 'react';

/** A handler that stays the same while what it does changes, for children that are drawn anew only when they must. */
export const useStable = <Args extends unknown[]>(handler: (...args: Args) => void) => {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
};
