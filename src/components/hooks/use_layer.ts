import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import { keepFocusIn } from '../../platform/focus_scope';
import { hideBottomBar, showBottomBar } from '../tab_bar';
import { raiseShields, useShieldAfter } from '../TouchShield/TouchShield';

/**
 * For the view that dims a page: it keeps the focus, and takes the room of the tab bar, which would seem alive. The
 * second half of a double tap presses nothing on it, nor beneath it once it goes.
 */
export const useLayer = () => {
  const navigation = useNavigation();
  const layer = useRef<View>(null);
  useLayoutEffect(raiseShields, []);
  useShieldAfter();
  useEffect(() => (layer.current ? keepFocusIn(layer.current) : undefined), []);
  useFocusEffect(
    useCallback(() => {
      hideBottomBar(navigation);
      return () => showBottomBar(navigation);
    }, [navigation]),
  );
  return layer;
};
