/*
 * Lets the user pick a practice and starts the sign-in to it. `usePractices` supplies the list and
 * its errors, `useSignInHost` the host on which each attempt is begun, and this screen decides
 * what a press leads to: a sign-in, the registration dialog for a practice that isn't enabled, or
 * just a log entry. Problems with the flags show up either in place of the list or as a modal
 * above it. Switching the user ends the session and blocks the screen meanwhile.
 */
import { useNavigationState } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { useHeight } from '../../components/hooks/use_height';
import { FontFamily } from '../../components/theme/fonts';
import { moderateScale } from '../../components/theme/scaling';
import { APIMETHODS } from '../../foundation/api_methods';
import { getFlagMap } from '../../foundation/config_flags';
import { logError } from '../../foundation/crash_log';
import { LabelConstants } from '../../foundation/labels';
import { PRACTICE } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import { useAppSelector } from '../../session/dispatch';
import { triggerFullLogoutActions } from '../../session/logout';
import { beginAttempt } from '../flow';
import { SignInError } from '../SignInPage/SignInError';
import { SignInPage } from '../SignInPage/SignInPage';
import { reportFlagFailure } from '../start_up';
import { useCurrentRoute, useSignInHost } from '../use_sign_in_host';
import { initiateLoginFlow } from './practice_choice';
import type { PracticeListEntry } from './practice_list';
import { PracticeList } from './PracticeList';
import { Registration } from './Registration';
import { updateRequetedStatusForPractices } from './registration_request';
import { usePractices } from './use_practices';

const { LD_CONNECTION_FAILURE_TITLE, LD_CONNECTION_FAILURE_MSG } = LabelConstants.LD_CONNECTION_CONFIGS;
/**
 * Kept outside the component because it doesn't depend on state; the modal gets the same object on
 * every render.
 */
const flagFailure = { title: LD_CONNECTION_FAILURE_TITLE, message: LD_CONNECTION_FAILURE_MSG };

/** The practices of the user, each with the way in. After a partial logout it is the first screen. */
export const PracticeScreen = () => {
  const { host, isLoading: isSigningIn } = useSignInHost(SCREENS.PRACTICE_SCREEN);
  const { practices, lastPractice, isLoading, error, isOffline, showError, retry, update } = usePractices();
  const isPartialLoggedOut = useAppSelector((state) => state.login.isPartialLoggedOut);
  // Selects a boolean and not the routes, so the screen redraws for this when the answer changes
  // and not on each navigation.
  const isOnlyRoute = useNavigationState((state) => state.routes.length === 1);
  const { height, onLayout } = useHeight();
  // Holds the practice and at the same time opens the registration dialog; undefined closes it.
  const [notEnabled, setNotEnabled] = useState<PracticeListEntry>();
  const [isFlagFailureShown, setFlagFailureShown] = useState(false);
  // Nothing here sets it back, so a refusal counts for later presses for as long as the screen
  // stays mounted.
  const [isFingerRefused, setFingerRefused] = useState(false);
  // Not reset here either: the spinner stays until the screen goes away.
  const [isLeaving, setLeaving] = useState(false);

  useCurrentRoute(PRACTICE);

  // Memoised for the sake of the memoised rows. Refusing the fingerprint makes a new handler,
  // since the next attempt has to see the new value.
  const onPracticeClicked = useCallback(
    (practice: PracticeListEntry) => {
      // Without a tenant code there is nothing to sign in to, so the press is logged and the user
      // sees no change.
      if (!practice.tenantCode) {
        logError(new Error('Empty Practice row'), SCREENS.PRACTICE_SCREEN, APIMETHODS.PRACTICES);
      } else if (practice.isEnabledForAndroid) {
        // Each press begins an attempt of its own on the shared host.
        void initiateLoginFlow(beginAttempt(host), practice, {
          isFingerRefused,
          refuseFinger: () => setFingerRefused(true),
          // For support the reported failure goes to `showError` and takes the place of the list.
          // For others a modal appears that can be closed, with the list still there behind it.
          showFlagFailure: async (isSupport) =>
            isSupport ? showError(await reportFlagFailure()) : setFlagFailureShown(true),
        });
      } else {
        // The row is pressable even though its practice isn't enabled; the press opens the
        // registration for it.
        setNotEnabled(practice);
      }
    },
    [host, isFingerRefused, showError],
  );
  const closeFlagFailure = () => setFlagFailureShown(false);
  const switchUser = () => {
    // Nobody may sign in while the last session is being ended.
    setLeaving(true);
    void triggerFullLogoutActions();
  };

  // While loading without flags the whole page gives way to a spinner. Once flags exist, loading
  // is shown inside `PracticeList`, beneath the logo and title.
  if (isLeaving || (isLoading && !getFlagMap(true))) return <CustomActivityIndicator />;
  // Either kind of work turns the rows into a spinner and hides Switch User, so neither can be
  // pressed in the meantime.
  const isBusy = isLoading || isSigningIn;
  return (
    <View style={styles.page} onLayout={onLayout}>
      <SignInPage>
        {error ? (
          <SignInError error={error} isOffline={isOffline} onRetry={retry} />
        ) : (
          <PracticeList
            practices={practices}
            lastPractice={lastPractice}
            isLoading={isBusy}
            onPress={onPracticeClicked}
          />
        )}
        {!isBusy && (isPartialLoggedOut || isOnlyRoute) && (
          <CustomButton
            title="Switch User"
            onSubmit={switchUser}
            style={styles.switchUser}
            fontStyle={styles.switchUserText}
          />
        )}
      </SignInPage>

      {notEnabled && (
        <Registration
          practice={notEnabled}
          parentViewHeight={height}
          onRequested={(practice) => update((shown) => updateRequetedStatusForPractices(shown, practice))}
          onClose={() => setNotEnabled(undefined)}
        />
      )}
      <CustomModal
        modalVisible={isFlagFailureShown}
        variant={CustomModalVariants.ACCEPT}
        contentDetails={flagFailure}
        submitButtonText={LabelConstants.OK}
        onSubmit={closeFlagFailure}
        onRequestClose={closeFlagFailure}
      />
    </View>
  );
};

/**
 * Switch User is positioned absolutely, so the content below doesn't move when it appears or goes.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  switchUser: { position: 'absolute', top: moderateScale(12), right: moderateScale(16) },
  switchUserText: { fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD },
});
