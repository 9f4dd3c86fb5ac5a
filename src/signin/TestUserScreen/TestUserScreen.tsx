/*
 * Checks a typed user name and password on the device and, if they fit, runs the usual sign-in
 * flow with a prepared payload. The fields and the refusal live in local state, while the loading
 * state belongs to the host. logIn switches loading on; the flow gets the host through
 * beginAttempt and can switch it off when the sign-in fails. A mismatch begins no attempt and only
 * opens the modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getCachedDummyUserPayload } from '../../api/builders/session';
import { isValidTestUsernameAndPassword } from '../../api/demo_account';
import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { CustomTextInput } from '../../components/CustomTextInput/CustomTextInput';
import { moderateScale } from '../../components/theme/scaling';
import { LabelConstants } from '../../foundation/labels';
import { SCREENS } from '../../foundation/screens';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { beginAttempt, signInWithTokens } from '../flow';
import { AppTitle } from '../SignInPage/AppTitle';
import { Logo, SignInPage, useIsTall } from '../SignInPage/SignInPage';
import { useSignInHost } from '../use_sign_in_host';

/** Signs in the account with which the app stores' reviewers try the app; it has no identity provider. */
export const TestUserScreen = () => {
  const { host, isLoading } = useSignInHost(SCREENS.TEST_USER_SCREEN);
  const isTall = useIsTall();
  // Holds the name without white space: typing or pasting ' pat 1' stores 'pat1'. The password is
  // kept as typed, spaces included.
  const [userName, setUserName] = useState('');
  const [password, setPassword] = useState('');
  const [isRefused, setRefused] = useState(false);

  // Runs from the button and from the keyboard's submit key. An empty field disables the button
  // but not the key, so onSubmitEditing makes the same check before it calls this.
  const logIn = () => {
    if (!isValidTestUsernameAndPassword(userName, password)) return setRefused(true);
    host.setLoading(true);
    // Not awaited: the outcome reaches the screen through the host and not through this call.
    void signInWithTokens(beginAttempt(host), getCachedDummyUserPayload());
  };
  // Leaves both fields filled, so that a typing error can be corrected.
  const closeRefusal = () => setRefused(false);

  return (
    <SignInPage>
      <Logo />
      <AppTitle />
      <View style={[styles.loader, isTall && styles.tallLoader]}>
        {isLoading && <CustomActivityIndicator size="Small" />}
      </View>
      <CustomTextInput
        value={userName}
        placeholderValue="Username"
        autoCapitalize="none"
        changeText={(typed) => setUserName(typed.replace(/\s/g, ''))}
        resetValue={() => setUserName('')}
        testId={LocatorIDConstants.USERNAME_TEXT_FIELD}
        style={styles.field}
      />
      <CustomTextInput
        value={password}
        placeholderValue="Password"
        autoCapitalize="none"
        secureTextEntry
        onSubmitEditing={() => userName && password && logIn()}
        changeText={setPassword}
        resetValue={() => setPassword('')}
        testId={LocatorIDConstants.PASSWORD_TEXT_FIELD}
        style={[styles.field, styles.password]}
      />
      <CustomButton
        title={LabelConstants.LOG_IN}
        colorScheme="primary"
        variant="emphasis"
        size="large"
        isDisabled={!userName || !password}
        onSubmit={logIn}
        testId={LabelConstants.LOGIN}
        style={[styles.button, isTall && styles.tallButton]}
      />
      <CustomModal
        modalVisible={isRefused}
        variant={CustomModalVariants.ACCEPT}
        contentDetails={{ title: LabelConstants.ERROR, message: LabelConstants.INVALID_TEST_USER_MESSAGE }}
        onSubmit={closeRefusal}
        onRequestClose={closeRefusal}
      />
    </SignInPage>
  );
};

/**
 * The loader's box has a fixed height and stays in the layout while empty, so the fields don't
 * jump when the spinner comes and goes.
 */
const styles = StyleSheet.create({
  loader: { height: moderateScale(77), marginVertical: moderateScale(8) },
  tallLoader: { marginVertical: moderateScale(16) },
  field: { width: '90%', borderRadius: moderateScale(4) },
  password: { marginTop: moderateScale(16) },
  button: { width: '90%', marginTop: moderateScale(10) },
  tallButton: { marginTop: moderateScale(40) },
});
