import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Loads a screen anew when it comes back to the front, if what it shows has been changed in the meantime. */
export const useReloadOnReturn = (hasChanged: boolean | undefined, load: () => void): void => {
  const isFocused = useIsFocused();
  const reload = useEffectEvent(load);
  useEffect(() => {
    if (isFocused && hasChanged) reload();
  }, [isFocused, hasChanged]);
};
