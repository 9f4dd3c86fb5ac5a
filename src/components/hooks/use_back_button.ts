import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { onBackButton } from '../../platform/back_button';

/**
 * Takes the back button while the screen has focus. Added once for each focus: adding it again on a redraw would
 * take the press from a sheet opened since.
 */
export const useBackButton = (handler: () => void): void => {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useFocusEffect(useCallback(() => onBackButton(() => latest.current()), []));
};
