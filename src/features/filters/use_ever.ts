import { useState } from 'react';

/**
 * Whether this has held at any time since the screen opened. A logout empties the store while the screen still stands,
 * which must not ask for what it misses then.
 */
export function useEver(holds: boolean): boolean {
  const [hasHeld, setHasHeld] = useState(holds);
  if (holds && !hasHeld) setHasHeld(true);
  return hasHeld || holds;
}
