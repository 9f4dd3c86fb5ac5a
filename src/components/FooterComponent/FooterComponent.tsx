/*
 * Draws a footer that takes no props and works out the support address only at the moment of a
 * press. The press runs openSupportPage, which reads the flag, falls back on the build setting and
 * hands the result to Linking. No address is held in state, so a flag changed while the footer is
 * on screen counts from the next press.
 */
import { memo } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { LD_CONFIGS, readConfigValue } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { buildSetting } from '../../platform/build_config';
import { appVersion } from '../../platform/device_facts';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { corviaLogoComplete as FullLogo } from '../images/logos';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';

const openSupportPage = async () => {
  const url = readConfigValue<unknown>(LD_CONFIGS.GLOBAL_CONFIGS.CONTACT_SUPPORT_URL, true);
  try {
    // Only a non-empty string from the flag is used; an object such as a parsed '{}' or an empty
    // string falls through to the build setting. The await matters: without it a rejected openURL
    // would escape the catch and surface as an unhandled rejection.
    await Linking.openURL(url && typeof url === 'string' ? url : buildSetting('CONTACT_SUPPORT_URL'));
  } catch {
    // Without an address, or an app that opens it, there is nothing to show the user.
  }
};

/** Logo, version and support link at the foot of the screens before sign-in. */
export const FooterComponent = memo(() => {
  // Version 2.1 with build 45 reads "Version: 2.1(45)".
  const { version, buildNumber } = appVersion();
  return (
    <View style={styles.footer}>
      <View style={styles.logo} {...TestID(LocatorIDConstants.TESKEL_COMPLETE_LOGO)}>
        <FullLogo width="70%" height={moderateScale(20)} />
      </View>
      <CustomLabel
        type={LabelTypes.BODY_SMALL}
        style={styles.version}
        text={`Version: ${version}(${buildNumber})`}
        testId={LocatorIDConstants.VERSION}
      />
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={styles.centred}
        text={LocatorIDConstants.NEED_HELP}
        testId={LocatorIDConstants.NEED_HELP}
      />
      <Touchable accessibilityRole="link" style={styles.link} onPress={() => void openSupportPage()}>
        <CustomLabel
          type={LabelTypes.BODY_SMALL}
          style={styles.linkText}
          text={LabelConstants.CONTACT_SUPPORT}
          testId={LocatorIDConstants.CONTACT_SUPPORT}
        />
      </Touchable>
    </View>
  );
});
FooterComponent.displayName = 'FooterComponent';

/**
 * The absolute position takes the footer out of its parent's layout, so it covers the lowest 117
 * units (23 + 94, before scaling) and the screen has to keep that strip free.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    bottom: moderateScale(23),
    alignSelf: 'center',
    width: moderateScale(309),
    height: moderateScale(94),
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: '85%', alignItems: 'center' },
  version: {
    marginTop: moderateScale(16),
    marginBottom: moderateScale(2),
    color: Colors.corviaCarbon02,
  },
  centred: { textAlign: 'center' },
  link: { width: '85%' },
  linkText: { textAlign: 'center', color: Colors.corviaPurpleBrand },
});
