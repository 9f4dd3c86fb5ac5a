/*
 * Shows a dialog over a dimmed screen: a scrolling body with one or two buttons beneath it. The
 * body is the caller's own element or, without one, a title and message built from contentDetails.
 * The dialog keeps no open or closed state of its own: modalVisible decides, and a press only
 * calls onSubmit or onCancel, so the caller must hide it. The variant sets the number of buttons,
 * and isLeftPrimary sets which of two stands out.
 */
import type { ReactElement } from 'react';
import { Modal, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomButton, type CustomButtonProps } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { KitIcons } from '../images/KitIcons';
import { FontFamily } from '../theme/fonts';
import { LocatorIDConstants, MessageConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { TouchShield, useShieldAfter } from '../TouchShield/TouchShield';
import { dialogFrame } from './dialog_frame';

export const CustomModalVariants = { ACCEPT_REJECT: 'AcceptReject', ACCEPT: 'Accept' } as const;

export interface CustomModalProps {
  /**
   * Left out, it counts as false and the dialog stays hidden.
   */
  modalVisible?: boolean;
  /**
   * Without a message the general API error text is shown, so a dialog meant to say something else
   * must pass one.
   */
  contentDetails?: { title?: string; message?: string };
  /** Drawn in place of title and message. */
  customContent?: ReactElement;
  /** One button unless "AcceptReject". */
  variant?: (typeof CustomModalVariants)[keyof typeof CustomModalVariants];
  onSubmit?: CustomButtonProps['onSubmit'];
  /**
   * Has an effect only with "AcceptReject", as the cancel button is not drawn otherwise.
   */
  onCancel?: CustomButtonProps['onSubmit'];
  submitButtonText?: string;
  cancelButtonText?: string;
  submitButtonIcon?: ReactElement;
  /** Makes the cancel button the one that stands out. */
  isLeftPrimary?: boolean;
  isAlertIconVisible?: boolean;
  /** The back button; without it the dialog stays up. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The body used when there is no customContent. The alert icon sits in the title's row, so without
 * a title there is no icon either, and the message is centred instead of being set below a
 * heading.
 */
const Message = ({ contentDetails, isAlertIconVisible }: CustomModalProps) => {
  const title = contentDetails?.title;
  // An empty string falls back as well as a missing one, so the dialog does not open with a blank
  // body.
  const message = contentDetails?.message || MessageConstants.API_ERROR;
  return (
    <>
      {title ? (
        <View style={styles.header}>
          {isAlertIconVisible && (
            <View style={styles.alertIcon} {...TestID(LocatorIDConstants.ALERT_ICON)}>
              <KitIcons.PatientStatus width={moderateScale(24)} height={moderateScale(24)} />
            </View>
          )}
          <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} style={styles.title} text={title} testId={title} />
        </View>
      ) : null}
      <CustomLabel
        type={LabelTypes.BODY_DEFAULT}
        style={[styles.message, title ? styles.messageUnderTitle : styles.centred]}
        text={message}
        testId={message}
      />
    </>
  );
};

/**
 * The body is chosen with ??, so null as customContent also gives the standard message. A title
 * passed along with customContent is not drawn, but it keeps the wider card padding: bareCard
 * applies only when there is custom content and no title.
 */
export const CustomModal = (props: CustomModalProps) => {
  const {
    modalVisible = false,
    contentDetails,
    customContent,
    variant,
    isLeftPrimary = false,
    style,
  } = props;
  const { onSubmit, onCancel, submitButtonText, cancelButtonText, submitButtonIcon, onRequestClose } = props;
  // An undefined variant is no question and gets the single submit button.
  const isQuestion = variant === CustomModalVariants.ACCEPT_REJECT;
  // The first look goes to the cancel button on the left, the second to the submit button. With
  // isLeftPrimary the pair becomes [primaryLook, plainLook], so cancel gets the purple box and
  // submit the dark title. A single button uses neither look, so isLeftPrimary does nothing there.
  const [cancelLook, submitLook] = isLeftPrimary ? [primaryLook, plainLook] : [plainLook, primaryLook];
  // A hook, so it runs on each render, also while the dialog is hidden. The TouchShield below is
  // placed inside the Modal because a native modal lies above the rest of the app: what the screen
  // beneath draws would be under it.
  useShieldAfter(modalVisible);
  return (
    <Modal
      visible={modalVisible}
      transparent
      statusBarTranslucent
      animationType="none"
      onRequestClose={onRequestClose}
    >
      <View style={[dialogFrame.backdrop, style]}>
        <View
          style={[dialogFrame.card, styles.card, customContent && !contentDetails?.title && styles.bareCard]}
        >
          <ScrollView style={styles.scroll} bounces={false} keyboardShouldPersistTaps="handled">
            {customContent ?? <Message {...props} />}
          </ScrollView>
          <View style={styles.buttons}>
            {isQuestion && (
              <CustomButton
                title={cancelButtonText || MessageConstants.CANCEL}
                testId={cancelButtonText || LocatorIDConstants.CANCEL}
                onSubmit={onCancel}
                style={[styles.button, styles.cancel, cancelLook.box]}
                fontStyle={[styles.buttonTitle, cancelLook.title]}
              />
            )}
            <CustomButton
              title={submitButtonText || MessageConstants.OK}
              testId={submitButtonText || LocatorIDConstants.OK1}
              onSubmit={onSubmit}
              buttonIcon={submitButtonIcon}
              style={[styles.button, isQuestion ? submitLook.box : styles.onlyButton]}
              fontStyle={[styles.buttonTitle, isQuestion && submitLook.title]}
            />
          </View>
        </View>
      </View>
      <TouchShield />
    </Modal>
  );
};

/**
 * Both looks need the same keys, box and title, as they are swapped for one another. An empty
 * entry leaves that part to the button's own style.
 */
const primaryLook = StyleSheet.create({ box: { backgroundColor: Colors.corviaPurple15 }, title: {} });
const plainLook = StyleSheet.create({ box: {}, title: { color: Colors.corviaCarbon01 } });

/**
 * Where styles are combined, the later one wins: bareCard turns the padding of 24 into 20, and
 * onlyButton turns 130 by 40 into 155 by 44. Two buttons and the gap between them ask for 130 + 16
 * + 130 = 276 before scaling, and flexShrink lets them narrow where the card has less room.
 */
const styles = StyleSheet.create({
  card: { margin: moderateScale(20), padding: moderateScale(24) },
  bareCard: { padding: moderateScale(20) },
  // What is long scrolls, so that the buttons stay on the screen.
  scroll: { flexGrow: 0 },
  header: { flexDirection: 'row', alignItems: 'center' },
  alertIcon: { marginRight: moderateScale(8) },
  title: { flexShrink: 1, lineHeight: moderateScale(24) },
  message: { lineHeight: moderateScale(23) },
  messageUnderTitle: { marginTop: moderateScale(16) },
  centred: { textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: moderateScale(25),
  },
  button: {
    width: moderateScale(130),
    flexShrink: 1,
    height: moderateScale(40),
    borderRadius: moderateScale(25),
  },
  cancel: { marginRight: moderateScale(16) },
  onlyButton: { width: moderateScale(155), height: moderateScale(44) },
  buttonTitle: {
    fontSize: moderateScale(16),
    lineHeight: moderateScale(23),
    fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD,
  },
});
