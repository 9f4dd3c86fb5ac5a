import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the pause within a double tap, shorter than a look at the new screen. */
const TIME = 300;

/**
 * Lies over a screen that has just appeared, so that the second half of a double tap presses nothing there. Keyboards
 * and screen readers reach the screen at once.
 */
export const TouchShield = () => {
  const [isUp, setIsUp] = useState(true);
  const [touches, setTouches] = useState(0);
  // Each touch starts the time anew: one that began on the shield must not end on the screen.
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), TIME);
    return () => clearTimeout(timer);
  }, [touches]);
  return (
    isUp && <View aria-hidden onTouchStart={() => setTouches(touches + 1)} style={StyleSheet.absoluteFill} />
  );
};
