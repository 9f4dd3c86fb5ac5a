/*
 * Draws a round avatar that shows a photo when there is a source and the person's initials
 * otherwise. The size is scaled once into a square shared by the disc and its content, and the
 * active variant adds a ring around either.
 */
import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { FontFamily } from '../theme/fonts';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';

interface AvatarProps {
  size?: number;
  /**
   * A missing name adds nothing: a first name 'Ana' alone gives 'A', and no names at all leave the
   * disc blank.
   */
  userDetails?: { firstName?: string; lastName?: string };
  /** Address of the photo; without one the initials show. */
  source?: string;
  variant?: 'active';
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the photo or to the initials, whichever is drawn, not to the disc around them.
   */
  testId?: string;
}

/**
 * Font sizes by the unscaled avatar size, so look-ups must use `size` and not the scaled diameter.
 * A size not listed, such as 32, gets 12.
 */
const initialsSizes: Record<number, number> = { 44: 13, 48: 16, 64: 16 };

/** The first character as the reader sees it, which may be two units of the text. */
const initial = (name = ''): string => [...name][0] ?? '';

export const Avatar = ({ size, userDetails, source, variant, style, testId }: AvatarProps) => {
  const diameter = moderateScale(size ?? 44);
  const square = { width: diameter, height: diameter };
  const isActive = variant === 'active';
  return (
    <View style={[styles.disc, square, isActive && styles.ring, style]}>
      {source ? (
        // Keyed, so that one person's face never stays while the next one's loads.
        <Image key={source} source={{ uri: source }} style={square} {...TestID(testId)} />
      ) : (
        <View style={[styles.fill, square, isActive && styles.activeFill]}>
          <Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[
              styles.initials,
              isActive && styles.activeInitials,
              { fontSize: moderateScale(initialsSizes[size ?? 0] ?? 12) },
            ]}
            {...TestID(testId)}
          >
            {initial(userDetails?.firstName) + initial(userDetails?.lastName)}
          </Text>
        </View>
      )}
    </View>
  );
};

/**
 * The radius only has to exceed half the diameter to make the square a circle, and the hidden
 * overflow then cuts the square photo or fill to that shape.
 */
const styles = StyleSheet.create({
  disc: {
    borderRadius: moderateScale(500),
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { borderWidth: 1.5, borderColor: Colors.corviaPurple30 },
  fill: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.corviaMist02 },
  activeFill: { backgroundColor: Colors.corviaPurple10 },
  initials: { fontFamily: FontFamily.SOURCE_SANS_PRO_BOLD, color: Colors.corviaCarbon01 },
  activeInitials: { color: Colors.corviaPurple100 },
});
