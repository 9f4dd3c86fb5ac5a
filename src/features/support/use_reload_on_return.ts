import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Loads a screen anew when it comes back to the front, if what it shows has been changed in the meantime. */
export const useReloadOnReturn = (hasChanged: boolean | undefined, load: () => void): void =>
  useFocusEffect(
    useCallback(() => {
      if (hasChanged) load();
    }, [hasChanged, load]),
  );
