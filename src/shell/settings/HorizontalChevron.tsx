/*
 * Draws a pressable row with a heading, an optional second line and a chevron at the right. It
 * keeps no state: the parent passes the texts, decides which of them stand out, and handles the
 * press.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { SementicPalette } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { LocatorIDConstants } from '../../foundation/test_ids';

interface HorizontalChevronProps {
  /**
   * Serves as the test id too, so changing the wording changes how tests find the row. The same
   * goes for `subHeading`.
   */
  heading: string;
  /** The empty text leaves the second line out; without a value the line stays, blank. */
  subHeading?: string;
  /**
   * Draws the heading in the emphasised colour. Left out, it counts as false and the heading is
   * muted. It changes the colour only and has nothing to do with keyboard focus.
   */
  focusHeading?: boolean;
  focusSubHeading?: boolean;
  /**
   * The whole row answers the press, the chevron included.
   */
  onPress: () => void;
}

const { default: emphasised, muted } = SementicPalette.font;

/** A row that leads to another screen. */
export const HorizontalChevron = ({
  heading,
  subHeading,
  focusHeading,
  focusSubHeading,
  onPress,
}: HorizontalChevronProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <CustomLabel
        type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
        style={[styles.line, { color: focusHeading ? emphasised : muted }]}
        text={heading}
        testId={heading}
      />
      {subHeading !== '' && (
        <CustomLabel
          type={LabelTypes.BODY_DEFAULT}
          style={[styles.line, { color: focusSubHeading ? emphasised : muted }]}
          text={subHeading}
          testId={subHeading}
        />
      )}
    </View>
    <View {...TestID(LocatorIDConstants.CHEVRON)}>
      <AppImages.Chevron width={moderateScale(16)} height={moderateScale(18)} />
    </View>
  </TouchableOpacity>
);

/**
 * `texts` takes all the width that is left, which pushes the chevron to the right edge however
 * short the heading is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: moderateScale(16),
    paddingRight: moderateScale(26),
    paddingVertical: moderateScale(12),
  },
  texts: { flex: 1 },
  line: { fontSize: moderateScale(16), lineHeight: moderateScale(23) },
});
