import { useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds; longer than the pause within a double tap, shorter than a look at the new screen. */
export const SHIELD_TIME = 300;

const shields = new Set<() => void>();

/** For what covers a screen: once it goes, the shield is up before the screen can be touched. */
export const useShieldAfter = (isCovering = true): void =>
  useLayoutEffect(() => (isCovering ? () => shields.forEach((raise) => raise()) : undefined), [isCovering]);

/**
 * Lies over a screen that has just appeared or been uncovered, so that the second half of a double tap presses nothing
 * there. Keyboards and screen readers reach the screen at once.
 */
export const TouchShield = () => {
  const [raised, raise] = useReducer((times: number) => times + 1, 1);
  const [lowered, setLowered] = useState(0);
  useLayoutEffect(() => {
    shields.add(raise);
    return () => void shields.delete(raise);
  }, []);
  // Each touch starts the time anew: one that began on the shield must not end on the screen.
  useEffect(() => {
    const timer = setTimeout(() => setLowered(raised), SHIELD_TIME);
    return () => clearTimeout(timer);
  }, [raised]);
  return raised !== lowered && <View aria-hidden onTouchStart={raise} style={StyleSheet.absoluteFill} />;
};
