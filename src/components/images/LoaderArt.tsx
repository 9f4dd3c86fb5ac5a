/*
 * Draws the loader and drives all of it from one animated number, the frame, which runs evenly
 * from 0 to 49 and starts again. The curves are worked out once, on load, as tables with a value
 * for each frame, and the component only looks them up. The leaves share these tables and differ
 * in place and colours.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '../theme/palette';

/** One turn of the figure: frames at 24 a second, on a canvas of 1080 units. */
const LOOP = 49;
/**
 * A turn of 49 frames takes about 2042 ms.
 */
const FRAME_MS = 1000 / 24;
const CANVAS = 1080;
const ORBIT = 125;
const LEAF = { length: 137, breadth: 57 };

/**
 * Place is a direction from the centre, with y pointing down. The two colours of a leaf must
 * differ, since they serve as keys.
 */
const LEAVES = [
  { place: [1, 0], colors: [Colors.corviaBrandPeacock, Colors.corviaLimeBrand] },
  { place: [0, -1], colors: [Colors.corviaHoneyBrand, Colors.corviaBrandPeacock] },
  { place: [0, 1], colors: [Colors.corviaLimeBrand, Colors.corviaPurpleBrand] },
  { place: [-1, 0], colors: [Colors.corviaPurpleBrand, Colors.corviaHoneyBrand] },
] as const;

const ease = Easing.inOut(Easing.cubic);

/**
 * Moves from one value to the next between frames. Sampled frame by frame, since the native driver knows
 * no easing between the points of an interpolation.
 */
const eased = (...stops: readonly (readonly [from: number, until: number, value: number])[]) => {
  const inputRange = Array.from({ length: LOOP + 1 }, (_, frame) => frame);
  const values = inputRange.map((frame) =>
    stops.reduce((value, [from, until, next]) => {
      // Held between 0 and 1, so a stop adds nothing before its first frame and keeps its value
      // after its last. In the figure's turn, frame 19 is halfway from 8 to 30 and gives -90.
      // Stops must be in order, must not overlap and need a length above zero.
      const progress = Math.min(Math.max((frame - from) / (until - from), 0), 1);
      return value + (next - value) * ease(progress);
    }, 0),
  );
  return { inputRange, values };
};

const degrees = ({ inputRange, values }: ReturnType<typeof eased>) => ({
  inputRange,
  outputRange: values.map((value) => `${value}deg`),
});

/**
 * Half a turn puts each dot on the place of the one opposite, so the jump back to 0 leaves the
 * four places as they were.
 */
const figureTurn = degrees(eased([8, 30, -180]));
const leafTurn = degrees(eased([18, 32, -84]));
/**
 * Full from frame 18 to 44 and back at 0 on the last frame, as on the first, so the repeat shows
 * no jump in length.
 */
const growth = eased([11, 18, 1], [44, LOOP, 0]);
/** At this share of its length a leaf is as long as it is broad: a dot. */
const DOT = LEAF.breadth / LEAF.length;
/**
 * With nothing grown the scale is 57 / 137, about 0.42, and the leaf is 57 units long; fully grown
 * it is 137.
 */
const stretch = {
  inputRange: growth.inputRange,
  outputRange: growth.values.map((grown) => DOT + (1 - DOT) * grown),
};
/**
 * The colours cross between frames 26 and 27, by opacity, which the native driver can animate.
 */
const before = { inputRange: [0, 26, 27, LOOP], outputRange: [1, 1, 0, 0] };
const after = { inputRange: [0, 26, 27, LOOP], outputRange: [0, 0, 1, 1] };

/** The loader's drawing: four leaves that grow, turn, change colour and shrink while the whole figure turns. */
export const LoaderArt = ({ size }: { size: number }) => {
  // Made once for each mounted loader; a redraw keeps it.
  const [frame] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Linear, because the easing is already in the tables.
    const loop = Animated.loop(
      Animated.timing(frame, {
        toValue: LOOP,
        duration: LOOP * FRAME_MS,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [frame]);

  // At a size of 108 a unit is 0.1, so a leaf is 13.7 long and sits 12.5 from the centre.
  const unit = size / CANVAS;
  const length = LEAF.length * unit;
  const breadth = LEAF.breadth * unit;
  const scaleX = frame.interpolate(stretch);
  const rotate = frame.interpolate(leafTurn);

  // The order of a leaf's transforms matters: it is moved out first, then turned on the spot, and
  // scaleX comes last so that it stretches along the leaf.
  return (
    <Animated.View
      style={[
        styles.figure,
        { width: size, height: size, transform: [{ rotate: frame.interpolate(figureTurn) }] },
      ]}
    >
      {LEAVES.map(({ place: [x, y], colors }, index) => (
        <Animated.View
          key={index}
          style={{
            position: 'absolute',
            width: length,
            height: breadth,
            transform: [
              { translateX: x * ORBIT * unit },
              { translateY: y * ORBIT * unit },
              { rotate: x === 0 ? '90deg' : '0deg' },
              { rotate },
              { scaleX },
            ],
          }}
        >
          {colors.map((color, phase) => (
            <Animated.View
              key={color}
              style={[StyleSheet.absoluteFill, { opacity: frame.interpolate(phase === 0 ? before : after) }]}
            >
              <Svg width={length} height={breadth} viewBox="0 0 137 57">
                <Path
                  d="M0 28.5C14 4 42 0 68.5 0s54.5 4 68.5 28.5C123 53 95 57 68.5 57S14 53 0 28.5Z"
                  fill={color}
                />
              </Svg>
            </Animated.View>
          ))}
        </Animated.View>
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ figure: { alignItems: 'center', justifyContent: 'center' } });
