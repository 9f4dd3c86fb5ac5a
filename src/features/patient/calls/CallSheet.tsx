import { useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { CustomModal, CustomModalVariants } from '../../../components/CustomModal/CustomModal';
import { CustomSwitch, CustomSwitchSizes } from '../../../components/CustomSwitch/CustomSwitch';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { APIMETHODS } from '../../../foundation/api_methods';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { logError } from '../../../foundation/crash_log';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { ContactObject } from '../contact_details';
import { ContactList } from './ContactList';

const { CONTACT_PATIENT, OK } = LabelConstants;
const { HIDE_MY_NUMBER } = LabelConstants.CALL_OPTIONS;

interface CallSheetProps {
  contacts: readonly ContactObject[];
  parentViewHeight: number;
  /** Who reports a call that fails. */
  screenName: string;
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

  const toggle = () => onHiddenChange(!isNumberHidden);
  const closeDialog = () => setFailed(false);
  const callNumber = (number: string) => {
    call(number).catch((error: unknown) => {
      logError(error, screenName, APIMETHODS.INITIATE_PHONE_CALL);
      setFailed(true);
    });
  };

  const header = (
    <View style={styles.header}>
      <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={CONTACT_PATIENT} testId={CONTACT_PATIENT} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        {...TestID(LocatorIDConstants.CROSS)}
        onPress={dismiss}
        style={styles.close}
      >
        <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
      </TouchableOpacity>
    </View>
  );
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
      <ContactList data={contacts} callHandler={callNumber} />
    </>
  );

  return (
    <>
      <CustomBottomSheet
        parentViewHeight={parentViewHeight}
        dismiss={dismiss}
        header={header}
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
  header: { height: moderateScale(54), alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', left: moderateScale(4), padding: moderateScale(12) },
  choice: { flexDirection: 'row', alignItems: 'center', padding: moderateScale(16) },
  choiceText: { marginLeft: moderateScale(8), lineHeight: moderateScale(19.6) },
});
