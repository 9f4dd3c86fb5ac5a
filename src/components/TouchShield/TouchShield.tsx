import { useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds; longer than the pause within a double tap, shorter than a look at the new screen. */
export const SHIELD_TIME = 300;

const shields = new Set<() => void>();

export const raiseShields = (): void => {
  shields.forEach((raise) => raise());
};

/** For what covers a screen: once it goes, the shield is up before the screen can be touched. */
export const useShieldAfter = (isCovering = true): void =>
  useLayoutEffect(() => (isCovering ? raiseShields : undefined), [isCovering]);

/**
 * Lies over a screen or dialog that has just appeared or been uncovered, so that the second half of a double tap presses
 * nothing there. Keyboards and screen readers reach it at once.
 */
export const TouchShield = () => {
  const [raised, raise] = useReducer((times: number) => times + 1, 1);
  const [lowered, setLowered] = useState(0);
  useLayoutEffect(() => {
    shields.add(raise);
    return () => void shields.delete(raise);
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => setLowered(raised), SHIELD_TIME);
    return () => clearTimeout(timer);
  }, [raised]);
  // Lowered, it still gets the end of a touch that began on it, and keeps the browser from making it a click.
  return (
    <View
      aria-hidden
      collapsable={false}
      onTouchEnd={(event) => event.preventDefault()}
      style={[StyleSheet.absoluteFill, raised === lowered && styles.lowered]}
    />
  );
};

const styles = StyleSheet.create({ lowered: { pointerEvents: 'none' } });
