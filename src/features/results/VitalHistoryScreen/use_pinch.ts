/*
 * Turns a pinch into a factor for a width. The spread at the start of the gesture is remembered,
 * and each move scales the factor held at that time.
 */
import { useRef, useState } from 'react';
import { PanResponder, type GestureResponderEvent } from 'react-native';

/**
 * Counts the horizontal distance alone, and gives 0 for fewer than two fingers.
 */
const spreadOf = ({ nativeEvent }: GestureResponderEvent) => {
  const [one, other] = nativeEvent.touches;
  return one && other ? Math.abs(one.pageX - other.pageX) : 0;
};

const isPinch = (event: GestureResponderEvent) => event.nativeEvent.touches.length === 2;
/** Fingers closer than this tell no ratio. */
const LEAST_SPREAD = 20;
const RANGE = [0.3, 3] as const;

/** How much two fingers have stretched the width of something. One finger is left to whatever scrolls it. */
export const usePinch = () => {
  const [stretch, setStretch] = useState(1);
  const start = useRef({ spread: 0, stretch: 1 });
  // The handlers are created once and would see only the first render's state, so they read the
  // current factor here.
  const shown = useRef(1);

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponderCapture: isPinch,
      onMoveShouldSetPanResponderCapture: isPinch,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        start.current = { spread: Math.max(LEAST_SPREAD, spreadOf(event)), stretch: shown.current };
      },
      onPanResponderMove: (event) => {
        const spread = spreadOf(event);
        if (!spread) return;
        // A spread going from 100 to 150 turns 1 into 1.5.
        const next = (start.current.stretch * Math.max(LEAST_SPREAD, spread)) / start.current.spread;
        shown.current = Math.min(RANGE[1], Math.max(RANGE[0], next));
        setStretch(shown.current);
      },
    }),
  );
  return { stretch, panHandlers };
};
