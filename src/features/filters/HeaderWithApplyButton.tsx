/*
 * Draws the top row of a filter screen, with the closing cross, the title and an optional help
 * icon on the left and the Apply button on the right. It keeps no state and does not navigate;
 * both actions go to the parent, which may respond with a question before anything closes.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { HelpIcon } from '../../components/HelpIcon/HelpIcon';
import { AppImages } from '../../components/images/AppImages';
import { FontFamily } from '../../components/theme/fonts';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';

/**
 * The two help props belong together: the flag brings up the icon and the callback gives it
 * something to do.
 */
interface HeaderWithApplyButtonProps {
  dismissAction: () => void;
  applyAction: () => void;
  isHelpCenterEnabled?: boolean;
  onPressHelpCenter?: () => void;
}

/**
 * Both actions are wrapped in arrow functions, so the press event is not handed on as an argument
 * to the parent's callbacks.
 */
export const HeaderWithApplyButton = ({
  dismissAction,
  applyAction,
  isHelpCenterEnabled = false,
  onPressHelpCenter,
}: HeaderWithApplyButtonProps) => (
  <View style={styles.row}>
    <View style={styles.lead}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        {...TestID(LocatorIDConstants.CROSS)}
        onPress={() => dismissAction()}
        style={styles.cross}
      >
        <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
      </TouchableOpacity>
      <CustomLabel
        type={LabelTypes.HEADER1_SEMIBOLD}
        text={LabelConstants.FILTERS}
        testId={LocatorIDConstants.FILTERS}
        style={styles.title}
      />
      {isHelpCenterEnabled && <HelpIcon onPress={onPressHelpCenter} />}
    </View>
    <CustomButton
      variant="emphasis"
      title={LabelConstants.APPLY}
      testId={LocatorIDConstants.APPLY}
      fontStyle={styles.apply}
      onSubmit={() => applyAction()}
    />
  </View>
);

/**
 * The row has no left padding because the cross brings its own. That padding of 12 on each side of
 * the 24 wide icon also makes a touch area of 48 by 48, before scaling.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: moderateScale(16),
    paddingVertical: moderateScale(4),
  },
  lead: { flexDirection: 'row', alignItems: 'center' },
  cross: { padding: moderateScale(12) },
  title: { lineHeight: moderateScale(24), marginRight: moderateScale(8) },
  apply: { fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD },
});
