/*
 * Shows an animation and an optional line of text while something loads, but stays transparent at
 * first. Mounting starts a timer; once it fires, `isLong` swaps the empty placeholder for the
 * player and lifts the zero opacity in the same render. If the component goes away earlier, the
 * timer is cleared and nothing was ever seen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { AnimationPlayer } from '../../platform/AnimationPlayer';
import type { AnimationDocument } from '../../platform/animation_player_types';
import { FontFamily } from '../theme/fonts';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { getLeavesAnimation } from './leaves_animation';

export const CustomActivityIndicatorSizes = { LARGE: 'Large', SMALL: 'Small' } as const;

interface CustomActivityIndicatorProps {
  size?: (typeof CustomActivityIndicatorSizes)[keyof typeof CustomActivityIndicatorSizes];
  /** The line under the animation. */
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Plays in place of the built-in animation. */
  animationSource?: AnimationDocument;
  animationStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** What ends sooner needs no loader, which would only flash. */
const PATIENCE = 200;

/** Takes its room at once, and shows if it stays. */
export const CustomActivityIndicator = ({
  size,
  text,
  style,
  textStyle,
  animationSource,
  animationStyle,
  testId,
}: CustomActivityIndicatorProps) => {
  // Any other size, a missing one included, gives the large figure.
  const isSmall = size === CustomActivityIndicatorSizes.SMALL;
  const [isLong, setLong] = useState(false);
  // The empty dependency list starts the wait once per mount, so new props do not restart it. With
  // a wait of 200 ms, a loader removed after 150 ms never shows, and the cleanup stops its timer
  // from setting state later.
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // Shared by placeholder and player, so the layout keeps still at the swap and the figure has the
  // same test id before and after it. An empty `testId` falls back to the generic one, too.
  const figure = {
    style: [isSmall ? styles.small : styles.large, animationStyle],
    ...TestID(testId || 'genericLoader'),
  };
  // `hidden` comes after the caller's `style`, so an opacity given there cannot reveal the loader
  // early. The built-in animation is asked for only in the long branch, so a short wait does not
  // build it.
  return (
    <View style={[styles.container, style, !isLong && styles.hidden]}>
      {isLong ? (
        <AnimationPlayer source={animationSource ?? getLeavesAnimation()} {...figure} />
      ) : (
        <View {...figure} />
      )}
      {text ? (
        <Text
          allowFontScaling={false}
          style={[styles.text, isSmall ? styles.smallText : styles.largeText, textStyle]}
        >
          {text}
        </Text>
      ) : null}
    </View>
  );
};

const square = (side: number): ViewStyle => ({ width: moderateScale(side), height: moderateScale(side) });

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  large: square(120),
  small: square(77),
  text: {
    minHeight: moderateScale(20),
    fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
    textAlign: 'center',
    color: Colors.corviaCarbon01,
  },
  // The line stands in the empty lower part of the animation's square.
  largeText: { marginTop: moderateScale(-28) },
  smallText: { marginTop: moderateScale(-17) },
});
