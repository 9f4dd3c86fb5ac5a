import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';

import { dispatchAction } from './dispatch';

/** Empties sections of the store when the screen closes: a patient's records stay there no longer than they are read. */
export const useResetOnLeave = (...resets: readonly UnknownAction[]): void => {
  const leave = useEffectEvent(() => resets.forEach(dispatchAction));
  useEffect(() => () => leave(), []);
};
