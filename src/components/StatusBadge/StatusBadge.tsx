/*
 * Draws a pill-shaped badge: an optional icon, a count for one of the variants, and a text label.
 * The variant picks a pair of styles, one for the pill and one for its text, from a single table,
 * while the size picks the label's type. Styles are layered from general to particular: the shared
 * shape, the variant's look, then the caller's style, so a later layer overrides an earlier one.
 * No state is held; the picture follows from the props alone.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CountBadge, CountBadgeVariants } from '../CountBadge/CountBadge';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { FontFamily } from '../theme/fonts';
import { LocatorIDConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';

/**
 * The values double as the keys of `looks`, whose type demands an entry for each, so a variant
 * added here does not compile until it has its colours there.
 */
export const StatusBadgeVariants = {
  READY: 'ready',
  STRONG: 'strong',
  CRITICAL: 'critical',
  NULL: 'null',
  DARK_NULL: 'darkNull',
  NEUTRAL: 'neutral',
  INVERTED_NEUTRAL: 'invertedNeutral',
  ACTIVE: 'active',
  COVID: 'covid',
  ALERT: 'alert',
  PREPPED: 'prepped',
  STATUS_BADGE_WITH_COUNT: 'statusBadgeWithCount',
} as const;
export type StatusBadgeVariant = (typeof StatusBadgeVariants)[keyof typeof StatusBadgeVariants];

export const StatusBadgeSizes = { SMALL: 'small', LARGE: 'large' } as const;

export interface StatusBadgeProps {
  text?: string;
  variant?: StatusBadgeVariant;
  size?: (typeof StatusBadgeSizes)[keyof typeof StatusBadgeSizes];
  /** Drawn before everything else. */
  badgeIcon?: ReactElement;
  /** Read by the variant with a count alone. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

export const StatusBadge = ({ text, variant, size, badgeIcon, count = 0, style }: StatusBadgeProps) => {
  const isLarge = size === StatusBadgeSizes.LARGE;
  // A missing variant and a string without an entry both come out as undefined here, and `??`
  // turns either into the darkNull look.
  const look = (variant && looks[variant]) ?? looks.darkNull;
  return (
    <View style={[styles.badge, look.badge, style]} {...TestID(LocatorIDConstants.STATUS_BADGE)}>
      {badgeIcon && <View style={styles.icon}>{badgeIcon}</View>}
      {variant === StatusBadgeVariants.STATUS_BADGE_WITH_COUNT && (
        <CountBadge variant={CountBadgeVariants.DARK_ORCHID} count={count} />
      )}
      <CustomLabel
        type={isLarge ? LabelTypes.CAPTION_SEMIBOLD : LabelTypes.CAPTION_SMALL_SEMIBOLD}
        text={text}
        testId={text}
        style={[
          styles.text,
          look.text,
          variant === StatusBadgeVariants.PREPPED && (isLarge ? styles.preppedLarge : styles.prepped),
        ]}
      />
    </View>
  );
};

/**
 * Split in two because a native text does not inherit its colour from the view around it.
 */
interface Look {
  badge: ViewStyle;
  text: TextStyle;
}

/**
 * Sets colours only, so the padding of `styles.badge` stays in force.
 */
const filled = (fill: string, color: string): Look => ({ badge: { backgroundColor: fill }, text: { color } });

/**
 * The padding given here lies over that of `styles.badge`. With `paddingLeft: moderateScale(2)`
 * the left side becomes 2 before scaling, while the right side keeps the shared 8, since a single
 * side outranks `paddingHorizontal`.
 */
const outlined = (padding: ViewStyle): Look => ({
  badge: {
    backgroundColor: Colors.corviaMist04,
    borderColor: Colors.corviaCarbon04,
    borderWidth: moderateScale(1),
    ...padding,
  },
  text: { color: Colors.corviaCarbon01 },
});

/**
 * Filled in while the module loads, so it has to stay below `filled` and `outlined`. The component
 * above may still use it, as it reads the table only when it renders.
 */
const looks: Record<StatusBadgeVariant, Look> = {
  ready: filled(Colors.corviaLime10, Colors.corviaLimeDark2),
  strong: filled(Colors.corviaLimeDark, Colors.corviaMist04),
  critical: filled(Colors.corviaOrchid100, Colors.corviaMist04),
  null: filled(Colors.corviaMist02, Colors.corviaCarbon02),
  darkNull: filled(Colors.corviaMist02, Colors.corviaCarbon01),
  neutral: filled(Colors.corviaForge10, Colors.corviaForgeBrand),
  invertedNeutral: filled(Colors.corviaForgeBrand, Colors.corviaForge10),
  active: filled(Colors.corviaPurple10, Colors.corviaPurple100),
  covid: filled(Colors.corviaHoney15, Colors.corviaHoneyDark),
  alert: filled(Colors.corviaOrchid10, Colors.corviaOrchidBrand),
  prepped: outlined({ paddingVertical: 0, paddingHorizontal: moderateScale(5) }),
  statusBadgeWithCount: outlined({ paddingLeft: moderateScale(2) }),
};

/**
 * Shared by both sizes of the prepped variant, whose styles differ in weight alone, 400 against
 * 700.
 */
const prepped = { fontFamily: FontFamily.SF_PRO_REGULAR, fontSize: moderateScale(10) };

/**
 * `maxWidth` on the pill and `flexShrink` on the text work together: a long text gives way inside
 * the pill instead of pushing it beyond its parent.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    paddingVertical: moderateScale(2),
    paddingHorizontal: moderateScale(8),
    borderRadius: moderateScale(25),
  },
  icon: { marginRight: moderateScale(2) },
  text: { textAlign: 'center', flexShrink: 1 },
  prepped: { ...prepped, fontWeight: '400' },
  preppedLarge: { ...prepped, fontWeight: '700' },
});
