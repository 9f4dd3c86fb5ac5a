/*
 * Draws a help button 24 scaled units square and calls its handler without the press event. A
 * testId given for one place changes the test id only; the spoken label stays the same.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { LocatorIDConstants } from '../../foundation/test_ids';
import { AppImages } from '../images/AppImages';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { Touchable } from '../Touchable/Touchable';

interface HelpIconProps {
  /**
   * Left out, the icon still draws and takes presses, which then do nothing.
   */
  onPress?: () => void;
  testId?: string;
}

export const HelpIcon = memo(({ onPress, testId = LocatorIDConstants.HELP_CENTER }: HelpIconProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={LocatorIDConstants.HELP_CENTER}
    {...TestID(testId)}
    onPress={() => onPress?.()}
    style={styles.icon}
  >
    <AppImages.HelpIconNew width={moderateScale(24)} height={moderateScale(24)} />
  </Touchable>
));
HelpIcon.displayName = 'HelpIcon';

const styles = StyleSheet.create({ icon: { width: moderateScale(24), height: moderateScale(24) } });
