/*
 * Tells the user that the app is out of date and offers a single button, which leads to the store.
 * InitialLandingScreen puts it in the place of the title and the name form when isUpgradeNeeded is
 * set, so there is no Next to press while it shows. It takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { navigateToPlaystore } from '../../foundation/links';
import { getMessageFromLD } from '../../foundation/messages';
import { LocatorIDConstants, LocatorIDForUnitTestConstants } from '../../foundation/test_ids';

/** The service no longer accepts this version of the app. */
export const UpgradeNotice = () => (
  <View style={styles.notice} {...TestID(LocatorIDForUnitTestConstants.VERSION_UPGRADE_VIEW)}>
    <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={LabelConstants.INVALID_VERSION} />
    <CustomLabel
      type={LabelTypes.BODY_DEFAULT}
      style={styles.message}
      text={getMessageFromLD(MESSAGE_CONSTANTS_KEYS.VERSION_UPGRADE_NEEDED_MSG, true)}
    />
    <CustomButton
      title={LabelConstants.GO_TO_PLAY_STORE}
      variant="emphasis"
      size="large"
      onSubmit={navigateToPlaystore}
      testId={LocatorIDConstants.GO_TO_PLAY_STORE}
      style={styles.button}
    />
  </View>
);

/**
 * The notice takes 90% of the width and centres its children. The button therefore needs alignSelf
 * 'stretch' to span that width instead of being centred at its own.
 */
const styles = StyleSheet.create({
  notice: { width: '90%', marginTop: moderateScale(72), alignItems: 'center' },
  message: { marginTop: moderateScale(16), lineHeight: moderateScale(23), textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: moderateScale(32) },
});
