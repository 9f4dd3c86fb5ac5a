/*
 * Draws the modal with numbered steps for finding one's user name, with a picture between the
 * second and the third. The wording is looked up by message key during rendering, so the parent
 * mounts this after the flags have loaded. It holds no state: the parent opens it by rendering it,
 * and the button at the end closes it through `onClose`.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { ReusableModal } from '../../components/ReusableModal/ReusableModal';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { LocatorIDForUnitTestConstants } from '../../foundation/test_ids';

/**
 * These are keys for `getMessageFromLD`, not texts that could be shown as they are.
 */
const { STEPS_TO_FIND_USERNAME, LOGIN_INTO_LUMO_DESKTOP, HOW_TO_CHECK_USERNAME, ENTER_USERNAME } =
  MESSAGE_CONSTANTS_KEYS;

/**
 * Puts the number before the looked-up text, so number 2 with the text "Open the menu" reads "2.
 * Open the menu". The numbers are given by hand, so adding or moving a step means renumbering
 * those after it.
 */
const Step = ({ number, message }: { number: number; message: string }) => (
  <CustomLabel
    type={LabelTypes.BODY_DEFAULT}
    style={styles.step}
    text={`${number}. ${getMessageFromLD(message, true)}`}
  />
);

/** Tells where the desktop product shows the username. */
export const UserNameHelp = ({ onClose }: { onClose: () => void }) => (
  <ReusableModal
    modalContent={
      <ScrollView
        bounces={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
        {...TestID(LocatorIDForUnitTestConstants.WHATS_MY_UNAME_MODAL)}
      >
        <CustomLabel
          type={LabelTypes.HEADER1_SEMIBOLD}
          text={getMessageFromLD(STEPS_TO_FIND_USERNAME, true)}
        />
        <Step number={1} message={LOGIN_INTO_LUMO_DESKTOP} />
        <Step number={2} message={HOW_TO_CHECK_USERNAME} />
        <View style={styles.picture}>
          <Image source={AppImages.QLonUsernamePosition} resizeMode="contain" style={styles.drawing} />
        </View>
        <Step number={3} message={ENTER_USERNAME} />
        <CustomButton
          title={LabelConstants.OK1}
          size="large"
          onSubmit={onClose}
          testId={LocatorIDForUnitTestConstants.WHATS_MY_UNAME_MODAL_CROSS}
          style={styles.close}
        />
      </ScrollView>
    }
  />
);

/**
 * `flexGrow: 0` stops the scroll view from stretching beyond its content, so a short text gives a
 * low modal. The picture's height follows from its width through `aspectRatio`: 320 wide gives 320
 * * 600 / 1280 = 150 high, and the image fills that box.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { padding: moderateScale(24) },
  step: { marginTop: moderateScale(12), lineHeight: moderateScale(23) },
  picture: { aspectRatio: 1280 / 600, marginTop: moderateScale(12) },
  drawing: { width: '100%', height: '100%' },
  close: { alignSelf: 'center', width: moderateScale(155), marginTop: moderateScale(24) },
});
