import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';

import { sparing } from '../store/core/freshness';
import { dispatchAction } from './dispatch';

/**
 * Empties sections of the store when the screen closes: a patient's records stay there no longer than they are read. The
 * screen beneath, or the one that takes its place, may still be waiting for an answer in the same sections.
 */
export const useResetOnLeave = (...resets: readonly UnknownAction[]): void => {
  const leave = useEffectEvent(() => resets.forEach((reset) => dispatchAction(sparing(reset))));
  useEffect(() => () => leave(), []);
};
