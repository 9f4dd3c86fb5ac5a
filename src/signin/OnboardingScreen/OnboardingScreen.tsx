/*
 * Wraps the introduction pages in the states of a sign-in step: offline, loading, failed or
 * browsing. Finishing or skipping the pages saves that they need not be shown again, and sign-in
 * proceeds once that save has succeeded. Back leaves the step in the other states but does nothing
 * while the pages are shown.
 */
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { ErrorComponent } from '../../components/ErrorComponent/ErrorComponent';
import { useBackButton } from '../../components/hooks/use_back_button';
import { Colors } from '../../components/theme/palette';
import { useNetworkStatus } from '../../foundation/device';
import { ONBOARDING_SCREEN } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import { getOfflineErrorDetails } from '../../session/alerts';
import { TraceNames } from '../../telemetry/trace_names';
import { useSignInStep } from '../use_sign_in_step';
import { OnboardingPages } from './OnboardingPages';

/** Introduces the app to a new user, and then remembers on the server that it has. */
export const OnboardingScreen = () => {
  // The network state can be something other than true or false at first; that doesn't count as
  // offline.
  const isOffline = useNetworkStatus() === false;
  const step = useSignInStep({
    route: ONBOARDING_SCREEN,
    screen: SCREENS.CONTEXT_DEPARTMENT,
    trace: TraceNames.ONBOARDING_WORKFLOW.ONBOARDING_SCREEN_TIME,
  });
  const isBrowsing = !isOffline && !step.isLoading && !step.error;

  // The pages themselves can't be left by Back.
  useBackButton(() => {
    if (!isBrowsing) step.leave();
  });

  const finish = async () => {
    // A save that doesn't succeed keeps the user here.
    if (await step.save({ OnboardingStatusAndroid: { isShow: false } })) await step.proceed();
  };

  const renderBody = () => {
    // Offline wins over loading and errors. Losing the connection unmounts the pages, so they
    // begin at the first one again afterwards.
    if (isOffline) {
      return <ErrorComponent variant="screen" type="offline" errorDetails={getOfflineErrorDetails()} />;
    }
    if (step.isLoading) return <CustomActivityIndicator />;
    if (step.error) {
      // Retrying runs the same save and proceed as the end of the pages.
      return <ErrorComponent variant="screen" errorDetails={step.error} onSubmit={() => void finish()} />;
    }
    return <OnboardingPages onFinish={() => void finish()} />;
  };

  return <View style={styles.screen}>{renderBody()}</View>;
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.corviaMist04 } });
