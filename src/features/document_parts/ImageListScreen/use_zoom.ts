import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type GestureResponderEvent, type View } from 'react-native';

import { useNativeDriver } from '../../../components/theme/motion';
import { bound, follow, WHOLE, type Point, type Size, type View2D } from './zoom';

const BY_DOUBLE_TAP = 2.5;
/** From the first to the second tap, in milliseconds. */
const DOUBLE_TAP = 300;
/** How far a finger may stray in a tap. */
const TAP_SLOP = 10;

interface Sizes {
  frame: Size;
  content: Size;
}

const newZoom = (sizes: { current: Sizes }, box: { current: View | null }) => {
  const values = { x: new Animated.Value(0), y: new Animated.Value(0), scale: new Animated.Value(1) };
  let shown = WHOLE;
  /** Where the content and the fingers were when a finger last came or went. */
  let start = { shown, fingers: 0, spread: 0, middle: { x: 0, y: 0 } };
  let centre: Point = { x: 0, y: 0 };
  let lastTap = 0;
  let hasMoved = false;

  const show = (next: View2D, duration = 0) => {
    shown = bound(next, sizes.current.frame, sizes.current.content);
    for (const part of ['x', 'y', 'scale'] as const) {
      const toValue = shown[part];
      if (duration) Animated.timing(values[part], { toValue, duration, useNativeDriver }).start();
      else values[part].setValue(toValue);
    }
  };

  const read = ({ nativeEvent }: GestureResponderEvent) => {
    const { touches } = nativeEvent;
    const one = touches[0] ?? nativeEvent;
    const other = touches[1] ?? one;
    return {
      fingers: touches.length,
      spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
      middle: {
        x: (one.pageX + other.pageX) / 2 - centre.x,
        y: (one.pageY + other.pageY) / 2 - centre.y,
      },
    };
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: (event) => {
      start = { shown, ...read(event) };
      hasMoved = false;
    },
    onPanResponderMove: (event) => {
      const now = read(event);
      if (now.fingers !== start.fingers) start = { shown, ...now };
      const way = Math.hypot(now.middle.x - start.middle.x, now.middle.y - start.middle.y);
      hasMoved ||= now.fingers > 1 || way > TAP_SLOP;
      const growth = start.spread ? now.spread / start.spread : 1;
      if (hasMoved) show(follow(start.shown, start.middle, now.middle, growth));
    },
    onPanResponderRelease: () => {
      const isSecondTap = !hasMoved && Date.now() - lastTap < DOUBLE_TAP;
      lastTap = hasMoved || isSecondTap ? 0 : Date.now();
      if (!isSecondTap) return;
      const { middle } = start;
      show(shown.scale > 1 ? WHOLE : follow(shown, middle, middle, BY_DOUBLE_TAP), 200);
    },
  });

  /** Fingers are told on the page: the frame's place there turns them into places within it. */
  const measure = () =>
    box.current?.measureInWindow((x, y, width, height) => {
      centre = { x: x + width / 2, y: y + height / 2 };
    });
  const { x, y, scale } = values;
  return { panHandlers, measure, transform: [{ translateX: x }, { translateY: y }, { scale }] };
};

/** Enlarges what the frame holds, by two fingers or a double tap, and lets one finger move it about. */
export const useZoom = (frame: Size, content: Size) => {
  const box = useRef<View>(null);
  const sizes = useRef<Sizes>({ frame, content });
  const [zoom] = useState(() => newZoom(sizes, box));
  useEffect(() => {
    sizes.current = { frame, content };
    zoom.measure();
  });
  return { box, ...zoom };
};
