/*
 * Shows the name of the practice with a row for each way to sign in, and may start a biometric
 * check unasked. On mount an effect begins an attempt, reads the stored name and, if the
 * fingerprint counts, hands the attempt to the check. A pressed row begins an attempt of its own,
 * which makes the one before stale. Both run on the host from useSignInHost, whose loading state
 * swaps the rows and the footer for a spinner.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { SECTIONS } from '../../foundation/event_names';
import { LabelConstants, LoginButtonsVariant } from '../../foundation/labels';
import { PRE_LOGIN } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import { Storage } from '../../foundation/storage';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { isFingerprintLoginOn } from '../fingerprint';
import { beginAttempt } from '../flow';
import { LoginRow } from '../LoginButton/LoginRow';
import { checkBiometric, getSSOLoginOptions, redirectToOkta, type SSOLoginOption } from '../okta';
import { triggerPreLoginAmplitudeEvent } from '../session_facts';
import { Logo, SignInPage, useIsTall } from '../SignInPage/SignInPage';
import { useCurrentRoute, useSignInHost } from '../use_sign_in_host';

/** The ways in that the chosen practice offers. */
export const PreloginScreen = () => {
  const { host, isLoading } = useSignInHost(SCREENS.PRELOGIN_SCREEN);
  const { height } = useWindowDimensions();
  const isTall = useIsTall();
  // The function itself is passed, so React calls it for the first render only. The array then
  // keeps its identity, which lets the effect below report the options once per mount and not on
  // each render. With no options nothing is reported.
  const [options] = useState(getSSOLoginOptions);
  const [practiceName, setPracticeName] = useState('');

  useCurrentRoute(PRE_LOGIN);
  useEffect(() => {
    if (options.length) triggerPreLoginAmplitudeEvent(SECTIONS.PRELOGIN_STAGES.SSO_LOGIN_OPTIONS_DISPLAYED);
  }, [options]);
  useEffect(() => {
    // Begun before the first await: a row pressed while storage is still being read begins a later
    // attempt, and isCurrent() then keeps the biometric check from opening over it. Without a
    // stored name the effect ends before the fingerprint is looked at.
    const attempt = beginAttempt(host);
    void (async () => {
      const name = await Storage.getData(LabelConstants.TENANT_NAME);
      if (!name) return;
      setPracticeName(name);
      if ((await isFingerprintLoginOn()) && attempt.isCurrent()) await checkBiometric(attempt);
    })();
  }, [host]);

  const choose = (option: SSOLoginOption) => void redirectToOkta(beginAttempt(host), option);

  return (
    <SignInPage isFooterHidden={isLoading}>
      <Logo />
      <CustomLabel
        type={LabelTypes.LARGE_TITLE2_SERIF}
        style={[styles.title, isTall && styles.tallTitle]}
        text={LabelConstants.LOG_IN_PRACTICE_LABEL}
        testId={LocatorIDConstants.LOG_IN_PRACTICE_LABEL}
      />
      {isLoading ? (
        <CustomActivityIndicator style={[styles.loader, { marginTop: height / 4 }]} />
      ) : (
        <>
          <CustomLabel
            type={LabelTypes.HEADER1_BOLD}
            style={[styles.practice, isTall && styles.tallPractice]}
            text={practiceName}
            testId={practiceName}
          />
          <View style={[styles.options, { height: height / 3 }]}>
            <ScrollView nestedScrollEnabled contentContainerStyle={styles.rows}>
              {options.map((option, index) => (
                <LoginRow
                  key={index}
                  name={option.name}
                  variant={LoginButtonsVariant.ENABLED}
                  item={option}
                  onPress={choose}
                />
              ))}
            </ScrollView>
          </View>
        </>
      )}
    </SignInPage>
  );
};

/**
 * The tall variants come second in their style arrays, so their marginTop replaces the first one.
 * In a small window false stands there instead, which React Native ignores.
 */
const styles = StyleSheet.create({
  title: { marginTop: moderateScale(20), textAlign: 'center' },
  tallTitle: { marginTop: moderateScale(38) },
  loader: { flex: 0 },
  practice: { marginTop: moderateScale(44), marginHorizontal: moderateScale(16), textAlign: 'center' },
  tallPractice: { marginTop: moderateScale(64) },
  options: { width: '100%', marginVertical: moderateScale(30) },
  rows: { gap: moderateScale(12) },
});
