/*
 * Shows a centred page with a title, a message and a button that opens a configured link. It takes
 * no props and keeps no state. The texts are looked up at each render and the link at each press,
 * so none of them is fixed when the module loads.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LD_CONFIGS, MESSAGE_CONSTANTS_KEYS, readConfigValue } from '../../foundation/config_flags';
import { openLink } from '../../foundation/links';
import { getMessageFromLD } from '../../foundation/messages';

const openCommunity = () => openLink(readConfigValue(LD_CONFIGS.GLOBAL_CONFIGS.CONTACT_SUPPORT_URL, true));

/** For a user whom the support desk doesn't know. */
export const AccountProblem = () => {
  // Each looked-up text is also the test id of its element, so a changed message changes the id by
  // which a test finds it.
  const title = getMessageFromLD(MESSAGE_CONSTANTS_KEYS.EMAIL_NOT_REGISTERED);
  const message = getMessageFromLD(MESSAGE_CONSTANTS_KEYS.SALESFORCE_ACCOUNT_FAILURE);
  const community = getMessageFromLD(MESSAGE_CONSTANTS_KEYS.GO_TO_SUCCESS_COMMUNITY);
  return (
    <View style={styles.page}>
      <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={title} testId={title} style={styles.text} />
      <CustomLabel type={LabelTypes.BODY_DEFAULT} text={message} testId={message} style={styles.text} />
      <CustomButton
        size="large"
        title={community}
        testId={community}
        style={styles.button}
        onSubmit={openCommunity}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(24),
  },
  text: { textAlign: 'center' },
  button: { width: moderateScale(242) },
});
