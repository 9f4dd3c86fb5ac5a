/*
 * Draws the sheet with the switch for hiding the caller's number and the list of numbers, and runs
 * the call that a tap asks for. A tapped number goes from ContactList to callNumber, which lets
 * one call through at a time and hands it to the parent's call. Whether the number is hidden
 * belongs to the parent, while the lock and the failure dialog are kept here. A failed call is
 * logged and opens the dialog; neither outcome dismisses the sheet.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { SheetHeader } from '../../../components/CustomBottomSheet/SheetHeader';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { CustomModal, CustomModalVariants } from '../../../components/CustomModal/CustomModal';
import { CustomSwitch, CustomSwitchSizes } from '../../../components/CustomSwitch/CustomSwitch';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { SHIELD_TIME } from '../../../components/TouchShield/TouchShield';
import { APIMETHODS } from '../../../foundation/api_methods';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { logError } from '../../../foundation/crash_log';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import type { ContactObject } from '../contact_details';
import { ContactList } from './ContactList';

const { CONTACT_PATIENT, OK } = LabelConstants;
const { HIDE_MY_NUMBER } = LabelConstants.CALL_OPTIONS;

interface CallSheetProps {
  contacts: readonly ContactObject[];
  parentViewHeight: number;
  /** Who reports a call that fails. */
  screenName: string;
  /**
   * Held by the parent, because its call needs the same choice that the switch shows.
   */
  isNumberHidden: boolean;
  onHiddenChange: (isHidden: boolean) => void;
  /** Places the call and records it. */
  call: (number: string) => Promise<void>;
  dismiss: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Calls a patient, with or without the caller's own number. Stays open, for another number or another try. */
export const CallSheet = ({
  contacts,
  parentViewHeight,
  screenName,
  isNumberHidden,
  onHiddenChange,
  call,
  dismiss,
  style,
}: CallSheetProps) => {
  const [hasFailed, setFailed] = useState(false);
  // A ref and not state: a second tap can arrive before the next render, and it must already see
  // the lock.
  const isCalling = useRef(false);

  // Serves both the row and the switch within it. It flips the prop and ignores the value that the
  // switch reports, so the switch moves only once the parent passes the new value back.
  const toggle = () => onHiddenChange(!isNumberHidden);
  const closeDialog = () => setFailed(false);
  // A rejected call ends in the catch below, which is why the list can drop the returned promise.
  const callNumber = async (number: string) => {
    if (isCalling.current) return;
    isCalling.current = true;
    try {
      await call(number);
      // Holds the lock for a while after the call has gone through, since call may resolve at once
      // and the second half of a double tap would then call again. A call that throws skips this
      // wait, so another try is possible as soon as the dialog is closed.
      await new Promise((resolve) => setTimeout(resolve, SHIELD_TIME));
    } catch (error) {
      logError(error, screenName, APIMETHODS.INITIATE_PHONE_CALL);
      setFailed(true);
    } finally {
      // Runs on success and failure alike; otherwise one failed call would block the sheet until
      // it is mounted anew.
      isCalling.current = false;
    }
  };

  // The whole row reacts to touch, but it is kept out of accessibility and focus so that the
  // labelled switch is the one control found there.
  const content = (
    <>
      <Pressable accessible={false} focusable={false} onPress={toggle} style={styles.choice}>
        <CustomSwitch
          size={CustomSwitchSizes.LARGE}
          value={isNumberHidden}
          onValueChange={toggle}
          accessibilityLabel={HIDE_MY_NUMBER}
        />
        <CustomLabel
          type={LabelTypes.BODY_SMALL_SEMIBOLD}
          style={styles.choiceText}
          text={HIDE_MY_NUMBER}
          testId={HIDE_MY_NUMBER}
        />
      </Pressable>
      <Separator isInset />
      <ContactList data={contacts} callHandler={(number) => void callNumber(number)} />
    </>
  );

  // The dialog stands beside the sheet and not in its content, so closing it leaves the sheet and
  // its switch as they were.
  return (
    <>
      <CustomBottomSheet
        parentViewHeight={parentViewHeight}
        dismiss={dismiss}
        header={<SheetHeader title={CONTACT_PATIENT} onClose={dismiss} />}
        content={content}
        containerStyle={[styles.onTop, style]}
      />
      <CustomModal
        modalVisible={hasFailed}
        variant={CustomModalVariants.ACCEPT}
        contentDetails={{
          title: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.ERROR_TITLE),
          message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.CALL_FAILURE_ALERT_MSG),
        }}
        submitButtonText={OK}
        onSubmit={closeDialog}
        onRequestClose={closeDialog}
      />
    </>
  );
};

const styles = StyleSheet.create({
  onTop: { zIndex: 1000 },
  choice: { flexDirection: 'row', alignItems: 'center', padding: moderateScale(16) },
  choiceText: { marginLeft: moderateScale(8), lineHeight: moderateScale(19.6) },
});
