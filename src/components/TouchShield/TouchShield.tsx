import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

/** Milliseconds; longer than the pause within a double tap, shorter than a look at the new screen. */
export const SHIELD_TIME = 300;

const shields = new Set<() => void>();
let raises = 0;
let raisesBeforePress = 0;

export const raiseShields = (): void => {
  raises++;
  shields.forEach((raise) => raise());
};

/** For what covers a screen: once it goes, the shield is up before the screen can be touched. */
export const useShieldAfter = (isCovering = true): void =>
  useLayoutEffect(() => (isCovering ? raiseShields : undefined), [isCovering]);

/**
 * For a list that is refreshed in place: a tap meant for one row would open the one that has taken its place. A further
 * page moves none. Another `view` of the list is the user's own doing.
 */
export const useShieldOnMove = (rows: readonly unknown[], view?: string): void => {
  const navigation = useContext(NavigationContext);
  const shown = useRef({ rows, view });
  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { rows, view };
    if (view !== before.view || navigation?.isFocused() === false) return;
    const hasMoved = (row: unknown, index: number) =>
      row !== rows[index] && JSON.stringify(row) !== JSON.stringify(rows[index]);
    if (before.rows.some(hasMoved)) raiseShields();
  });
};

/** For the view around all rows that use `unlessMoved`. */
export const pressWatch = {
  onPointerDown: () => void (raisesBeforePress = raises),
  onTouchStart: () => void (raisesBeforePress = raises),
};

/** For a row: a press that began before the rows moved opens nothing. */
export const unlessMoved =
  (open: () => void) =>
  (event?: GestureResponderEvent): void => {
    // Keyboards and screen readers press without a touch: then a browser counts no clicks, and a phone names no touches.
    const { detail, changedTouches }: { detail?: number; changedTouches?: unknown } =
      event?.nativeEvent ?? {};
    if (raisesBeforePress === raises || !(detail ?? changedTouches)) open();
  };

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
