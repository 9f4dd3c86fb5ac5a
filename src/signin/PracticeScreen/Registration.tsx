/*
 * Shows one of three dialogs for a practice that isn't enabled: a notice when a request has been
 * raised, an invitation otherwise, and the request sheet once the invitation is accepted.
 * Submitting the sheet closes the dialog, hands the practice to the parent, sends the request and
 * shows a toast. The parent owns both the practice and the visibility: every way out calls
 * onClose, and nothing here hides the dialog by itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import {
  ToastMessageDuration,
  ToastMessagePosition,
  ToastMessageVariants,
} from '../../components/ToastMessage/toast_options';
import { ToastMessage } from '../../components/ToastMessage/ToastMessage';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import type { PracticeListEntry } from './practice_list';
import { requestRegistration } from './registration_request';
import { RegistrationSheet } from './RegistrationSheet';

interface RegistrationProps {
  /** A practice that isn't enabled for the app. */
  practice: PracticeListEntry;
  /**
   * Needed by the sheet alone; the two modals don't take it.
   */
  parentViewHeight: number;
  /**
   * Called after onClose and before the request is sent, with the practice as it came in, not yet
   * marked as requested.
   */
  onRequested: (practice: PracticeListEntry) => void;
  onClose: () => void;
}

const { ALERT_LABLES, OK } = LabelConstants;
const {
  NEW_USER_REGISTRATION_PARTICIPATION_REQUEST_HEADER,
  NEW_USER_REGISTRATION_ACCESS_REQUESTED,
  NEW_USER_REGISTRATION_REQUEST_IN_PROCESS,
} = MESSAGE_CONSTANTS_KEYS.NEW_USER_REGISTRATION;

/**
 * The header message doubles as its testId, so another message also changes the id. The sentence
 * is cut in three to underline one word, and the spaces inside the quoted parts keep the words
 * from running together.
 */
const Invitation = () => {
  const header = getMessageFromLD(NEW_USER_REGISTRATION_PARTICIPATION_REQUEST_HEADER, true);
  return (
    <View>
      <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} style={styles.header} text={header} testId={header} />
      <CustomLabel type={LabelTypes.BODY_DEFAULT} style={styles.text}>
        {'Your practice has not been activated for beta inclusion. Please '}
        <CustomLabel style={styles.underlined} text="register" />
        {" your interest if you'd like to participate."}
      </CustomLabel>
    </View>
  );
};

/** Offers to ask for a practice's place in the beta, or tells that the request is in hand. */
export const Registration = ({ practice, parentViewHeight, onRequested, onClose }: RegistrationProps) => {
  // Nothing sets this back to false; the invitation comes first again only when the component is
  // mounted anew.
  const [isSheetOpen, setSheetOpen] = useState(false);

  // No step waits for another: requestRegistration returns at once, so the toast confirms the tap
  // and not a finished write to storage.
  const submit = () => {
    onClose();
    onRequested(practice);
    requestRegistration(practice);
    ToastMessage.show({
      message: ALERT_LABLES.REQUEST_SUBMITED,
      variant: ToastMessageVariants.SUCCESS,
      duration: ToastMessageDuration.SHORT,
      position: ToastMessagePosition.BOTTOM,
    });
  };

  // Tested before the sheet state, so a practice that arrives marked while the sheet is open
  // replaces the sheet with this notice.
  if (practice.isRegistrationRequestRaised) {
    return (
      <CustomModal
        modalVisible
        variant={CustomModalVariants.ACCEPT}
        contentDetails={{
          title: getMessageFromLD(NEW_USER_REGISTRATION_ACCESS_REQUESTED, true),
          message: getMessageFromLD(NEW_USER_REGISTRATION_REQUEST_IN_PROCESS, true),
        }}
        submitButtonText={OK}
        onSubmit={onClose}
        onRequestClose={onClose}
      />
    );
  }
  if (isSheetOpen) {
    return (
      <RegistrationSheet
        practiceName={practice.tenantName}
        parentViewHeight={parentViewHeight}
        onClose={onClose}
        onSubmit={submit}
      />
    );
  }
  return (
    <CustomModal
      modalVisible
      variant={CustomModalVariants.ACCEPT_REJECT}
      customContent={<Invitation />}
      submitButtonText={ALERT_LABLES.YES}
      cancelButtonText={ALERT_LABLES.CANCEL}
      onSubmit={() => setSheetOpen(true)}
      onCancel={onClose}
      onRequestClose={onClose}
    />
  );
};

/**
 * Declared below the components that use it, which works because they read it only when they
 * render.
 */
const styles = StyleSheet.create({
  header: { textAlign: 'left', lineHeight: moderateScale(24) },
  text: { marginTop: moderateScale(16), lineHeight: moderateScale(23) },
  underlined: { textDecorationLine: 'underline' },
});
