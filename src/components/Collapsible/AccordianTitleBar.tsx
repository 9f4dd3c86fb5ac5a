/*
 * Draws the header row of an accordion: caret, title and an optional count badge. It handles no
 * press and keeps no state; Collapsible wraps it in the touchable and passes isOpen. The anchor
 * direction decides the order of the parts, while the colour name picks the fill, the type of the
 * title and whether the row is inset.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CountBadge, type CountBadgeVariant } from '../CountBadge/CountBadge';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';
import { Caret } from './Caret';

export const AccordianAnchorDirection = { LEFT: 'Left', RIGHT: 'Right' } as const;
export type AnchorDirection = (typeof AccordianAnchorDirection)[keyof typeof AccordianAnchorDirection];

/**
 * Each name here needs an entry in looks.
 */
export const AccordianBackGroundColorVariant = {
  CORVIA_MIST_4: 'CORVIA_MIST_4',
  CORVIA_PURPLE_10: 'CORVIA_PURPLE_10',
  CORVIA_MIST_3: 'CORVIA_MIST_3',
} as const;
type BackGroundColor = keyof typeof AccordianBackGroundColorVariant;

export interface AccordianTitleBarProps {
  accordianTitle?: string;
  /**
   * Only LEFT puts the caret first; left out, the caret stands at the far right.
   */
  accordianAnchorDirection?: AnchorDirection;
  /** Given at all, 0 included, it draws a badge. */
  count?: number | null;
  countBadgeVariant?: CountBadgeVariant;
  accordianHeaderStyle?: StyleProp<ViewStyle>;
  /**
   * Naming a colour also insets the bar, so CORVIA_MIST_4 isn't the same as leaving this out,
   * though the fill is.
   */
  accordionHeaderBackGroundColor?: BackGroundColor;
}

export const AccordianTitleBar = ({
  isOpen,
  accordianTitle = '',
  accordianAnchorDirection,
  count,
  countBadgeVariant,
  accordianHeaderStyle,
  accordionHeaderBackGroundColor: color,
}: AccordianTitleBarProps & { isOpen: boolean }) => {
  const isCaretFirst = accordianAnchorDirection === AccordianAnchorDirection.LEFT;
  // A missing colour, or a name that looks doesn't have, falls back to the first look.
  const look = (color && looks[color]) ?? looks.CORVIA_MIST_4;
  const caret = (
    <Caret
      isOpen={isOpen}
      suffix={`, ${accordianTitle}`}
      size={moderateScale(16)}
      style={isCaretFirst ? styles.caretBefore : styles.caretAfter}
    />
  );
  const title = (
    <CustomLabel
      type={look.type}
      text={accordianTitle}
      testId={isCaretFirst ? accordianTitle : undefined}
      style={styles.title}
    />
  );
  // Testing the type keeps the badge for 0, which a plain truth test would lose. NaN is a number
  // by typeof as well, and is shown as 0.
  const badge = typeof count === 'number' && (
    <View style={styles.badge}>
      <CountBadge count={count || 0} variant={countBadgeVariant} />
    </View>
  );
  // accordianHeaderStyle can replace the fill, but where a colour is named innerInset comes after
  // it and wins for paddingHorizontal.
  return (
    <View style={[styles.outer, color && styles.outerInset]}>
      <View
        style={[
          styles.inner,
          { backgroundColor: look.fill },
          accordianHeaderStyle,
          color && styles.innerInset,
        ]}
      >
        {isCaretFirst ? (
          <>
            <View style={styles.lead}>
              {caret}
              {title}
            </View>
            {badge}
          </>
        ) : (
          <>
            {title}
            <View style={styles.trail}>
              {badge}
              {caret}
            </View>
          </>
        )}
      </View>
    </View>
  );
};

/**
 * Read only at render, so it may stand below the component.
 */
const looks = {
  CORVIA_MIST_4: { fill: Colors.corviaMist04, type: LabelTypes.HEADER3_SEMIBOLD },
  CORVIA_PURPLE_10: { fill: Colors.corviaPurple10, type: LabelTypes.HEADER3_BOLD },
  CORVIA_MIST_3: { fill: Colors.corviaMist03, type: LabelTypes.HEADER3_SEMIBOLD },
} as const;

/**
 * The title, or the lead that holds it, takes the width left over, which pushes what follows to
 * the right edge.
 */
const styles = StyleSheet.create({
  outer: {
    width: '100%',
    flexDirection: 'row',
    paddingVertical: moderateScale(4),
    backgroundColor: Colors.corviaMist04,
  },
  outerInset: { paddingHorizontal: moderateScale(4) },
  inner: {
    width: '100%',
    flexDirection: 'row',
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(8),
  },
  innerInset: { paddingHorizontal: moderateScale(12) },
  lead: { flex: 1, flexDirection: 'row' },
  trail: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1 },
  caretBefore: { marginRight: moderateScale(8), marginTop: moderateScale(2) },
  caretAfter: { marginLeft: moderateScale(8), marginTop: moderateScale(4) },
  badge: { marginLeft: moderateScale(8), marginTop: moderateScale(3) },
});
