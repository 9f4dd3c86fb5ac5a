/*
 * Lets the user set how long the app may stay idle, and whether a fingerprint is used. Each
 * setting is a component with its own state, and saves a change at once, so there is no button to
 * confirm. The timeout goes through the inactivity module, which restarts the running timer; the
 * fingerprint choice goes straight to storage. The fingerprint row shows only where
 * `isFingerprintOffered` allows it.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { CustomSwitch, CustomSwitchSizes } from '../../components/CustomSwitch/CustomSwitch';
import { Separator } from '../../components/Separator/Separator';
import { Colors, SementicPalette } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { CheckIfBiometricAvailable } from '../../foundation/biometrics';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { Storage } from '../../foundation/storage';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { openFingerEnrolment } from '../../platform/biometrics';
import { changeTimeout, disableAppTimeoutSetting, getRunningTimeout } from '../inactivity_timeout';
import { isFingerprintOffered } from './fingerprint';
import { Stepper } from './Stepper';
import { thinLine } from './thin_line';

const { FINGERPRINT_NOT_ENABLED, FINGERPRINT_NOT_SET } = MESSAGE_CONSTANTS_KEYS;

const Row = ({ text, testId, children }: { text: string; testId: string; children: ReactNode }) => (
  <>
    <View style={styles.row}>
      <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={text} testId={testId} />
      {children}
    </View>
    <Separator style={thinLine} />
  </>
);

const Timeout = () => {
  // The function itself is passed, so the running length is read once, when the row first appears.
  // After that only the presses here change the number.
  const [minutes, setMinutes] = useState(getRunningTimeout);
  // Quick presses add up before the screen is drawn again.
  const latest = useRef(minutes);
  // From 10, two quick presses make the ref 11 and then 12, while `minutes` would still say 10 for
  // both. Each press also restarts the timer, with 11 minutes as 660,000 ms. No bounds are checked
  // here; they are handed to the stepper below.
  const step = (by: number) => () => {
    latest.current += by;
    setMinutes(latest.current);
    changeTimeout(latest.current);
  };

  // Where the practice has fixed the length, it is shown as plain text with nothing to press.
  if (disableAppTimeoutSetting()) {
    return (
      <CustomLabel
        type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
        style={styles.muted}
        text={`${minutes} minutes`}
      />
    );
  }
  // The lower bound matters: a length of 0 would give a duration of 0, for which no timer is set,
  // and the app would not lock. The upper one, 999 minutes or 59,940,000 ms, stays well below the
  // longest timer.
  return (
    <Stepper
      lowerBound={1}
      upperBound={999}
      unit="min"
      currentCount={minutes}
      onPressIncrement={step(1)}
      onPressDecrement={step(-1)}
    />
  );
};

const Fingerprint = () => {
  const [isOn, setOn] = useState(false);
  const [isEnrolmentOffered, setEnrolmentOffered] = useState(false);
  const closeDialog = () => setEnrolmentOffered(false);

  useEffect(() => {
    // Storage holds text, so only 'true' switches it on; a missing value counts as off. Until the
    // read is done the switch shows off.
    void Storage.getData(LabelConstants.IS_FINGERPRINT_ON).then((stored) => setOn(stored === 'true'));
  }, []);

  // Writes 'true' or 'false', the texts that the effect above compares with. The switch moves
  // without waiting for the write.
  const save = (isChosen: boolean) => {
    void Storage.storeData(LabelConstants.IS_FINGERPRINT_ON, String(isChosen));
    setOn(isChosen);
  };
  // Switching off needs no check. Switching on first asks whether biometrics are available; if
  // not, nothing is saved, the switch stays off and the dialog offers the enrolment.
  const toggle = async () => {
    if (isOn) save(false);
    else if (await CheckIfBiometricAvailable()) save(true);
    else setEnrolmentOffered(true);
  };

  return (
    <>
      <CustomSwitch
        size={CustomSwitchSizes.LARGE}
        accessibilityLabel={LabelConstants.ENABLE_BIOMETRIC}
        value={isOn}
        onValueChange={() => void toggle()}
      />
      <CustomModal
        modalVisible={isEnrolmentOffered}
        variant={CustomModalVariants.ACCEPT_REJECT}
        isAlertIconVisible
        contentDetails={{
          title: getMessageFromLD(FINGERPRINT_NOT_ENABLED),
          message: getMessageFromLD(FINGERPRINT_NOT_SET),
        }}
        submitButtonText={LabelConstants.GO_TO_SETTINGS}
        onCancel={closeDialog}
        onRequestClose={closeDialog}
        onSubmit={() => {
          // A phone without this page has nothing to open.
          openFingerEnrolment().catch(() => undefined);
          // Closes without waiting for the phone's page. The setting is still off afterwards, so a
          // user who has enrolled a finger must press the switch again.
          closeDialog();
        }}
      />
    </>
  );
};

export const ConfigureScreen = () => (
  <View style={styles.screen}>
    <Row text={LabelConstants.APPLICATION_TIMEOUT} testId={LocatorIDConstants.APPLICATION_TIMEOUT}>
      <Timeout />
    </Row>
    {isFingerprintOffered() && (
      <Row text={LabelConstants.ENABLE_BIOMETRIC} testId={LocatorIDConstants.ENABLE_BIOMETRIC}>
        <Fingerprint />
      </Row>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Below the header, which lies over the screen.
  screen: { flex: 1, paddingTop: moderateScale(65), backgroundColor: Colors.corviaMist04 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: moderateScale(55),
    paddingHorizontal: moderateScale(16),
  },
  muted: { color: SementicPalette.font.muted },
});
