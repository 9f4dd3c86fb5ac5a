/*
 * Draws one toast that fades in, holds, fades out and then reports its end. A single animated
 * value drives both the opacity and a short vertical slide. The timeline is set when the component
 * mounts, while message, icon and position follow the current props. An owner who wants a fresh
 * timeline must therefore mount a new instance, and has to remove the toast in `onHide`, since it
 * stays mounted after fading out.
 */
import { useContext, useEffect, useRef } from 'react';
import { Animated, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';

import { KitIcons } from '../images/KitIcons';
import { FontFamily, FontSize } from '../theme/fonts';
import { useNativeDriver } from '../theme/motion';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import type { ToastOptions } from './toast_options';

interface ToastUIProps extends ToastOptions {
  /**
   * Called after the last fade, but not when the toast is unmounted before that.
   */
  onHide: () => void;
  parentViewHeight: number;
}

const FADE = 500;
const EDGE = 50;
const ICON = 24;

/**
 * Milliseconds between the two fades. A `visibilityTime` other than 0 takes their place; 0 falls
 * through to the duration, and no duration means short.
 */
const holds = { short: 2000, medium: 3500, long: 5000 } as const;

const icons = {
  loader: KitIcons.loaderToastIcon,
  success: KitIcons.successToastIcon,
  alert: KitIcons.alertToastIcon,
  info: KitIcons.infoToastIcon,
} as const;

/** What the system's bars cover of the window. */
type Insets = Pick<EdgeInsets, 'top' | 'bottom'>;
const nothing: Insets = { top: 0, bottom: 0 };

/** Where the bar stands in its frame, which is as wide as the window and has no height. */
const placements = {
  // With a bar of 40 and a `topOffset` of 10, the toast starts at 40 + 50 + 10 = 100.
  top: ({ topOffset = 0 }, covered) => ({ top: covered.top + EDGE + topOffset }),
  center: ({ parentViewHeight }) => ({ top: parentViewHeight / 2 }),
  // The frame has no height, so `bottom` is counted from its own line at the top, and a negative
  // value moves the toast down. For a parent of 700 and an inset of 24, 24 + 50 - 700 = -626
  // leaves the lower edge 74 above the parent's.
  bottom: ({ parentViewHeight, bottomOffset = 0 }, covered) => ({
    bottom: covered.bottom + EDGE + bottomOffset - parentViewHeight,
  }),
} satisfies Record<string, (props: ToastUIProps, covered: Insets) => ViewStyle>;

export const ToastUI = (props: ToastUIProps) => {
  const { message, variant, duration, position, visibilityTime, containerStyle, onHide } = props;
  // Without a provider the context gives null and the insets count as 0; the library's own hook
  // would throw instead.
  const covered = useContext(SafeAreaInsetsContext) ?? nothing;
  const strength = useRef(new Animated.Value(0)).current;

  // The timeline runs once: what a later toast changes joins it on its way.
  const hold = useRef(visibilityTime || holds[duration ?? 'short'] || holds.short);
  // Refreshed after every render, so the timeline, started long before, ends with the latest
  // `onHide` and not the one it began with.
  const end = useRef(onHide);
  useEffect(() => {
    end.current = onHide;
  });
  // `strength` comes from a ref and never changes, so this runs on mount and not on later renders.
  useEffect(() => {
    const timeline = Animated.sequence([
      Animated.timing(strength, { toValue: 0.95, duration: FADE, useNativeDriver }),
      Animated.delay(hold.current),
      Animated.timing(strength, { toValue: 0, duration: FADE, useNativeDriver }),
    ]);
    // Stopping also calls back, with `finished` false. The check keeps an unmount from being
    // reported as a toast that ran its course.
    timeline.start(({ finished }) => finished && end.current());
    return () => timeline.stop();
  }, [strength]);

  // The caller's own icon outranks the variant's. With neither, the icon's place stays empty and
  // the text keeps its indent.
  const Icon = props.ToastIcon ?? (variant && icons[variant]);
  // The slide goes from -20 up to -1, not 0, because `strength` peaks at 0.95.
  const translateY = strength.interpolate({ inputRange: [0, 1], outputRange: [-20, 0] });
  return (
    <View style={styles.frame} pointerEvents="none">
      <Animated.View
        style={[
          styles.bar,
          { opacity: strength, transform: [{ translateY }] },
          position && placements[position](props, covered),
          containerStyle,
        ]}
      >
        <View style={styles.icon}>{Icon && <Icon width={ICON} height={ICON} />}</View>
        <View style={styles.text}>
          <Text
            allowFontScaling={false}
            style={styles.message}
            accessibilityLiveRegion="polite"
            {...TestID(message)}
          >
            {message}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
};

/**
 * The icon lies outside the flow, so the text's left padding has to make room for it: the icon's
 * width plus a gap. `ICON` is also the text's least height, so a single line is no lower than the
 * icon.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    width: '100%',
    height: 0,
    alignItems: 'center',
    elevation: 6,
    zIndex: 99999,
  },
  bar: {
    position: 'absolute',
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    padding: moderateScale(10),
    borderRadius: moderateScale(28.5),
    backgroundColor: Colors.corviaCarbon01,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.15,
    shadowRadius: 5,
    elevation: 6,
    zIndex: 99999,
  },
  icon: { position: 'absolute', left: moderateScale(10), top: 0, bottom: 0, justifyContent: 'center' },
  text: { flexShrink: 1, minHeight: ICON, justifyContent: 'center', paddingLeft: ICON + moderateScale(8) },
  message: {
    fontSize: FontSize.SIZE_14,
    fontFamily: FontFamily.SOURCE_SANS_PRO_REGULAR,
    lineHeight: moderateScale(20),
    color: Colors.corviaMist03,
  },
});
