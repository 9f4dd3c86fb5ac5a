/*
 * Shows the user name field of the landing screen together with its two help dialogs. The name
 * itself lives with the caller: typing passes through a filter and goes out by `onChange`, and the
 * new value comes back as `text`. The form's own state is the help that was asked for, if there is
 * one. Asking for help stores the text entered so far, sends an analytics event and opens a
 * dialog, which waits behind a spinner while the flags that word it are still loading.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { CustomTextInput } from '../../components/CustomTextInput/CustomTextInput';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { EVENT_TYPES } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { isValidUsername } from '../../foundation/utilities';
import { EventService } from '../../telemetry/event_service';
import { useIsTall } from '../SignInPage/SignInPage';
import { UserNameHelp } from './UserNameHelp';

/**
 * `text` is the sole source of the field's content, so a caller that ignores `onChange` freezes
 * the field. An empty `text` disables the Next button and also keeps the keyboard's submit key
 * from calling `onNext`.
 */
interface UserNameFormProps {
  text: string;
  /** The flags, which word the help, are still on their way. */
  isStarting: boolean;
  onChange: (text: string) => void;
  onNext: () => void;
}

/**
 * One value covers both dialogs, so they can't be open at the same time; undefined means that none
 * is.
 */
type Help = 'username' | 'patient';

/**
 * Keyed by `Help`, so a new kind of help doesn't compile in `openHelp` until it has an event here.
 */
const events = {
  username: EVENT_TYPES.ONBOARDING_USERNAME_FORGOT,
  patient: EVENT_TYPES.ONBOARDING_USERNAME_PATIENT,
} as const;

export const UserNameForm = ({ text, isStarting, onChange, onNext }: UserNameFormProps) => {
  const isTall = useIsTall();
  const [help, setHelp] = useState<Help>();

  // Gets the whole content of the field on each change, not just the new character.
  const type = (typed: string) => {
    // Whitespace is dropped before the check, so a pasted " jdoe " becomes "jdoe" instead of being
    // refused.
    const name = typed.replace(/\s/g, '');
    // A refused name is simply not passed on, and the field keeps showing the old `text`. The
    // empty name skips the check, since otherwise the last character might not be deletable.
    if (!name || isValidUsername(name)) onChange(name);
  };
  const openHelp = (wanted: Help) => {
    // Stored before the event is triggered, so that the text is already in place for whatever
    // reads the store from then on.
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.USERNAME_FIELD_ENTERED_TEXT, text);
    EventService.getInstance().triggerAmplitude(events[wanted]);
    setHelp(wanted);
  };
  const closeHelp = () => setHelp(undefined);

  // `help` stays set while the spinner replaces the form, so the dialog opens by itself once
  // `isStarting` turns false. The typed name survives this because the caller holds it.
  if (help && isStarting) return <CustomActivityIndicator />;
  return (
    <View style={[styles.form, isTall && styles.tallForm]}>
      <CustomTextInput
        value={text}
        placeholderValue="Lumora username"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        onSubmitEditing={() => text && onNext()}
        changeText={type}
        resetValue={() => onChange('')}
        testId={LocatorIDConstants.USERNAME_TEXT_FIELD}
        style={styles.field}
      />
      <TouchableOpacity accessibilityRole="button" onPress={() => openHelp('username')} style={styles.link}>
        <CustomLabel
          type={LabelTypes.HEADER3_SEMIBOLD}
          text={LabelConstants.WHATS_MY_USERNAME}
          testId={LocatorIDConstants.WHATS_MY_USERNAME}
        />
      </TouchableOpacity>
      <CustomButton
        title={LabelConstants.NEXT}
        variant="emphasis"
        size="large"
        isDisabled={!text}
        onSubmit={onNext}
        testId={LocatorIDConstants.NEXT_BUTTON}
      />
      <CustomButton
        title={LabelConstants.ARE_YOU_A_PATIENT}
        colorScheme="secondary"
        size="large"
        onSubmit={() => openHelp('patient')}
        testId={LocatorIDConstants.ARE_YOU_A_PATIENT}
        style={styles.patient}
      />

      {help === 'username' && <UserNameHelp onClose={closeHelp} />}
      {help === 'patient' && (
        <CustomModal
          modalVisible
          variant={CustomModalVariants.ACCEPT}
          contentDetails={{
            title: LabelConstants.PATIENTS_TEXT,
            message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.PATIENTS_MODAL_TEXT, true),
          }}
          onSubmit={closeHelp}
          onRequestClose={closeHelp}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { width: '90%', marginTop: moderateScale(24) },
  tallForm: { marginTop: moderateScale(40) },
  field: { borderRadius: moderateScale(4) },
  link: { alignSelf: 'flex-end', marginVertical: moderateScale(16) },
  patient: { marginTop: moderateScale(16) },
});
