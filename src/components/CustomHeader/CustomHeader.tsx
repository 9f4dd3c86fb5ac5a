/*
 * Builds the top row of a page: a back button, the title with a help icon, a pair of arrows, a
 * free slot at the right end and, under the title, a chip for the active filters. Each optional
 * part appears only when its prop asks for it. No state is kept here, so presses go to the
 * caller's handlers and the arrows' enabled flags come from the caller, too. The constants and the
 * styles at the end work together to give the arrows large touch areas without making the row
 * higher.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { LocatorIDConstants, LocatorIDForUnitTestConstants } from '../../foundation/test_ids';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { HelpIcon } from '../HelpIcon/HelpIcon';
import { AppImages } from '../images/AppImages';
import type { Picture } from '../images/picture';
import { Separator } from '../Separator/Separator';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';

export interface CustomHeaderProps {
  title?: string;
  /**
   * Without it there is no back button, and the row gets a left margin instead.
   */
  backHandler?: () => void;
  isHelpCenterEnabled?: boolean;
  onPressHelpCenter?: () => void;
  /**
   * Shows both arrows. Each stays disabled, with its own picture for that, until its flag below is
   * set.
   */
  isBackwardForwardAvailable?: boolean;
  isBackwardButtonEnabled?: boolean;
  isForwardButtonEnabled?: boolean;
  onPressBackward?: () => void;
  onPressForward?: () => void;
  /** A summary of the active filters, shown in a chip. */
  filterText?: string;
  /**
   * Called when the chip is pressed; without it the chip still shows, and a press does nothing.
   */
  filterNavigationHelper?: () => void;
  /**
   * Stands after the arrows if both are given, and brings the chip a little closer to the title
   * line.
   */
  rightHeader?: ReactNode;
  hideBottomSeparator?: boolean;
}

const SIZE = moderateScale(24);
/** Between the two arrows. */
const GAP = moderateScale(9);
/**
 * Not scaled, unlike the picture and the gap. Where scaling leaves sizes unchanged, `REACH` is 44
 * - 24 - 4.5 = 15.5, so an area is made up of the reach, the picture and half the gap.
 */
const STEP_AREA = 44;
/** How far an arrow's area reaches beyond its picture, on the side away from the other one. */
const REACH = STEP_AREA - SIZE - GAP / 2;

interface StepProps {
  /**
   * Both the test id and the label that a screen reader speaks.
   */
  id: string;
  Icon: Picture;
  isEnabled: boolean;
  /**
   * An enabled arrow without a handler takes the press and does nothing.
   */
  onPress?: () => void;
  style: ViewStyle;
}

/** A miss opens another patient's item: no touch area here reaches into the next one. */
const Step = ({ id, Icon, isEnabled, onPress, style }: StepProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={id}
    testID={id}
    disabled={!isEnabled}
    onPress={() => onPress?.()}
    style={[styles.step, style]}
  >
    <Icon width={SIZE} height={SIZE} />
  </TouchableOpacity>
);

/**
 * An empty `filterText` counts as none: the column is centred and no chip is drawn. `Boolean`
 * turns the empty string into false, so no bare string ends up inside a View. The wrappers of the
 * arrows and of the slot grow over the rest of the line; `box-none` lets touches on their empty
 * parts through, while their children still take their own.
 */
export const CustomHeader = ({
  title,
  backHandler,
  isHelpCenterEnabled = false,
  onPressHelpCenter,
  isBackwardForwardAvailable = false,
  isBackwardButtonEnabled = false,
  isForwardButtonEnabled = false,
  onPressBackward,
  onPressForward,
  filterText,
  filterNavigationHelper,
  rightHeader,
  hideBottomSeparator = false,
}: CustomHeaderProps) => (
  <>
    <View style={[styles.row, !backHandler && styles.rowWithoutBack]}>
      {backHandler && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={LocatorIDConstants.BACK_BUTTON}
          {...TestID(LocatorIDConstants.BACK_BUTTON)}
          onPress={() => backHandler()}
          style={styles.back}
        >
          <AppImages.BackButton width={SIZE} height={SIZE} />
        </Touchable>
      )}
      <View style={[styles.column, filterText ? styles.columnWithChip : styles.columnCentred]}>
        <View style={styles.line}>
          <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={title} testId={title} style={styles.title} />
          {isHelpCenterEnabled && (
            <View style={styles.help}>
              <HelpIcon onPress={onPressHelpCenter} testId={LocatorIDForUnitTestConstants.HELP_CENTER_ICON} />
            </View>
          )}
          {isBackwardForwardAvailable && (
            <View pointerEvents="box-none" style={[styles.rest, styles.steps]}>
              <Step
                id={LocatorIDConstants.PREVIOUS}
                Icon={isBackwardButtonEnabled ? AppImages.ButtonLeftIcon : AppImages.ButtonLeftDisabledIcon}
                isEnabled={isBackwardButtonEnabled}
                onPress={onPressBackward}
                style={styles.previous}
              />
              <Step
                id={LocatorIDConstants.NEXT}
                Icon={isForwardButtonEnabled ? AppImages.ButtonRightIcon : AppImages.ButtonRightDisabledIcon}
                isEnabled={isForwardButtonEnabled}
                onPress={onPressForward}
                style={styles.next}
              />
            </View>
          )}
          {rightHeader && (
            <View pointerEvents="box-none" style={styles.rest}>
              {rightHeader}
            </View>
          )}
        </View>
        {Boolean(filterText) && (
          <Touchable
            accessibilityRole="button"
            onPress={() => filterNavigationHelper?.()}
            style={[styles.chip, rightHeader ? styles.chipUnderSlot : undefined]}
          >
            <View style={styles.chipIcon}>
              <AppImages.FilterIcon width={moderateScale(12)} height={moderateScale(12)} />
            </View>
            <CustomLabel
              type={LabelTypes.CAPTION_SEMIBOLD}
              text={filterText}
              testId={filterText}
              numberOfLines={1}
              ellipsizeMode="tail"
              style={styles.chipText}
            />
          </Touchable>
        )}
      </View>
    </View>
    {!hideBottomSeparator && <Separator />}
  </>
);

/**
 * At unchanged scale, the picture of `previous` lies at 15.5 to 39.5 in its area, and that of
 * `next` starts at 44 + 4.5 = 48.5, which leaves the gap of 9 while the two areas meet without
 * overlapping. The vertical margin of (24 - 44) / 2 = -10 makes the arrows count as only 24 high
 * in the line. The negative right margin lets the last area hang out by 15.5, so that its picture,
 * not its area, ends at the line's edge. Changing one of these values means checking the others.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginRight: moderateScale(16) },
  // In line with the page's content.
  rowWithoutBack: { marginLeft: moderateScale(8) },
  back: {
    alignSelf: 'center',
    paddingVertical: moderateScale(12),
    paddingLeft: moderateScale(8),
    paddingRight: moderateScale(2),
  },
  column: { flex: 1 },
  columnWithChip: { marginTop: moderateScale(8), marginBottom: moderateScale(4) },
  columnCentred: { justifyContent: 'center', paddingVertical: moderateScale(6) },
  line: { flexDirection: 'row', alignItems: 'center', marginLeft: moderateScale(8) },
  title: { flexShrink: 1, lineHeight: moderateScale(24) },
  help: { flexDirection: 'row', marginLeft: moderateScale(8) },
  rest: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  // Keeps clear of the help icon's area, too.
  steps: { marginLeft: moderateScale(10), marginRight: -REACH, marginVertical: (SIZE - STEP_AREA) / 2 },
  step: { width: STEP_AREA, height: STEP_AREA, justifyContent: 'center' },
  previous: { paddingLeft: REACH },
  next: { paddingLeft: GAP / 2 },
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: moderateScale(22),
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: moderateScale(6),
    marginLeft: moderateScale(8),
    borderRadius: moderateScale(20),
    backgroundColor: Colors.corviaMist02,
  },
  chipUnderSlot: { marginTop: moderateScale(4) },
  chipIcon: { marginLeft: moderateScale(6), marginRight: moderateScale(4) },
  chipText: { flexShrink: 1, marginRight: moderateScale(8), color: Colors.corviaPurple100 },
});
