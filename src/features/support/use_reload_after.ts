import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { followRequests, onceEnded } from '../../store/core/request_end';

/**
 * Loads a screen anew once one of these actions has changed what it shows: at once, since the page that sent it may have
 * been left, or when the screen comes back to the front.
 */
export const useReloadAfter = (actions: readonly string[], load: () => void): void => {
  const isFocused = useIsFocused();
  const hasChanged = useRef(false);
  const reload = useEffectEvent(() => {
    if (!isFocused || !hasChanged.current) return;
    hasChanged.current = false;
    load();
  });
  useEffect(() => reload(), [isFocused]);
  useEffect(() => {
    const follow = (request: object) =>
      onceEnded(request, (end) => {
        hasChanged.current ||= end === 'stored';
        reload();
      });
    const stops = actions.map((action) => followRequests(action, follow));
    return () => stops.forEach((stop) => stop());
  }, [actions]);
};
