import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomInfoBar } from '../../components/CustomInfoBar/CustomInfoBar';
import { moderateScale } from '../../components/theme/scaling';
import { useKeyboardVisible } from '../../foundation/device';
import { INITIAL_LANDING } from '../../foundation/routes';
import { AppTitle } from '../SignInPage/AppTitle';
import { SignInError } from '../SignInPage/SignInError';
import { Logo, SignInPage } from '../SignInPage/SignInPage';
import { useCurrentRoute } from '../use_sign_in_host';
import { UpgradeNotice } from './UpgradeNotice';
import { useLanding } from './use_landing';
import { UserNameForm } from './UserNameForm';

/** The first screen of all: it asks who wants to sign in. */
export const InitialLandingScreen = () => {
  const { height } = useWindowDimensions();
  const isKeyboardVisible = useKeyboardVisible();
  const { text, setText, step, isUpgradeNeeded, error, isOffline, start, next } = useLanding();

  useCurrentRoute(INITIAL_LANDING);

  // The first time a name can be typed while the service is asked; a second try shows that it has begun.
  if (error && step === 'starting') return <CustomActivityIndicator />;
  if (error) {
    return (
      <SignInPage>
        <Logo />
        <SignInError error={error} isOffline={isOffline} onRetry={start} />
      </SignInPage>
    );
  }
  return (
    <SignInPage isFooterHidden={isKeyboardVisible}>
      <Logo />
      {isUpgradeNeeded ? (
        <UpgradeNotice />
      ) : (
        <>
          <AppTitle />
          {step === 'searching' ? (
            <CustomActivityIndicator style={[styles.loader, { marginTop: height / 4 }]} />
          ) : (
            <>
              <View style={styles.notice}>
                <CustomInfoBar />
              </View>
              <UserNameForm text={text} isStarting={step === 'starting'} onChange={setText} onNext={next} />
            </>
          )}
        </>
      )}
    </SignInPage>
  );
};

const styles = StyleSheet.create({
  loader: { flex: 0 },
  // Its room is kept while the flags are on their way: the fields must not move under a finger.
  notice: { minHeight: moderateScale(48) },
});
