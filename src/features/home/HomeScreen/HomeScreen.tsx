/*
 * Puts the home screen together: a header that stays, a body that depends on the loads, and the
 * account panel and two questions on top. The user and the counts load side by side. Both feed the
 * load trace, while the body waits for the user alone and lets the tiles show counts that are
 * still loading. Logging out runs from the panel through a question to confirmLogout, and leaving
 * the app from the back button through the other question.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomModal, CustomModalVariants } from '../../../components/CustomModal/CustomModal';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { ErrorComponent } from '../../../components/ErrorComponent/ErrorComponent';
import { useBackButton } from '../../../components/hooks/use_back_button';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { useNetworkStatus } from '../../../foundation/device';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { clearPatientContextProperties } from '../../../foundation/patient_context';
import { PATIENT_SEARCH, type HOME } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { leaveApp } from '../../../platform/back_button';
import { getOfflineErrorDetails, triggerOfflineAlert } from '../../../session/alerts';
import { useLogout } from '../../../session/use_logout';
import { useLoadTrace } from '../../../session/use_request';
import { getUserName } from '../../../signin/user_details';
import { TraceNames } from '../../../telemetry/trace_names';
import { PerformanceManager } from '../../../telemetry/traces';
import { AccountPanel } from './AccountPanel';
import { getHomeScreenConfiguration } from './home_configuration';
import { HomeHeader } from './HomeHeader';
import { HomeLinks } from './HomeLinks';
import { HomeRating } from './HomeRating';
import { HomeTiles } from './HomeTiles';
import { HomeTips } from './HomeTips';
import { storeLoggedInPractice } from './logged_in_practice';
import { useCounts } from './use_counts';
import { useSignedInUser } from './use_signed_in_user';

const { LOGOUT_CONFIRMATION, LOGOUT_MSG, EXIT, EXIT_MSG } = MESSAGE_CONSTANTS_KEYS;

/**
 * The flush is awaited, so the reset can't clear the traces while they are still being sent.
 * Should the flush fail, the reset doesn't run.
 */
const reportSignInTimes = async () => {
  const traces = PerformanceManager.getInstance();
  await traces.flushPreLoginTrace();
  traces.resetPreLoginTraces();
};

/** The first screen after the sign-in: what the day holds, and the shortest ways to it. */
export const HomeScreen = ({ navigation }: ScreenProps<typeof HOME>) => {
  const isConnected = useNetworkStatus();
  const user = useSignedInUser();
  const counts = useCounts();
  // The function itself is passed, so the setting is read on the first render only. A setting that
  // changes later shows once the screen is mounted anew.
  const [{ listSection, bottomListSection }] = useState(getHomeScreenConfiguration);
  const [isAccountOpen, setAccountOpen] = useState(false);
  // One state for both questions, so that they can't be open together. Undefined means that
  // neither is.
  const [question, setQuestion] = useState<'logout' | 'exit'>();
  const { isBusy, logOut } = useLogout();
  // Worked out here and not in the body, because the header and the account panel need it whatever
  // the body shows.
  const name = getUserName(user.reply);

  // The load lasts until both have settled: with the counts in and the user still loading, it goes
  // on.
  useLoadTrace(TraceNames.HOME_SCREEN_LOAD, {
    isLoading: counts.isLoading || user.isLoading,
  });
  useBackButton(() => setQuestion('exit'));
  // Runs once per mount. The void matters, as an effect may return only a cleanup function and not
  // a promise.
  useEffect(() => void reportSignInTimes(), []);
  // Runs each time the screen gets the focus and not just on mounting, so the context of a patient
  // seen in between is cleared on the way back. The callback has to stay the same between renders,
  // or the effect would run again on each render in focus.
  useFocusEffect(
    useCallback(() => {
      clearPatientContextProperties();
      storeLoggedInPractice();
    }, []),
  );

  const close = () => setQuestion(undefined);
  // The question and the panel close first, so neither covers the indicator that the body shows
  // while the logout is busy.
  const confirmLogout = () => {
    close();
    setAccountOpen(false);
    void logOut('full');
  };

  // The order counts. A logout under way replaces everything, even an offline error. Next comes a
  // connection lost before anything was counted. Only then does the user's request decide, through
  // DataFrame, whether the tiles show.
  const showBody = () => {
    if (isBusy) return <CustomActivityIndicator />;
    if (counts.isCutOff)
      return (
        <ErrorComponent
          variant="screen"
          type="offline"
          errorDetails={getOfflineErrorDetails()}
          onSubmit={triggerOfflineAlert}
        />
      );
    return (
      <DataFrame request={user}>
        {() => (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <HomeTips />
            <HomeTiles items={listSection} {...counts} />
            <HomeLinks items={bottomListSection} />
            <HomeRating />
          </ScrollView>
        )}
      </DataFrame>
    );
  };

  // Logging out is asked about only with a connection. Offline, the same button raises the offline
  // alert and no question opens.
  return (
    <View style={styles.screen}>
      <HomeHeader
        user={name}
        onFindPatient={() => navigation.navigate(PATIENT_SEARCH, { title: LabelConstants.SEARCH_PATIENTS })}
        openAccount={() => setAccountOpen(true)}
      />
      {showBody()}
      {isAccountOpen && (
        <AccountPanel
          user={name}
          onClose={() => setAccountOpen(false)}
          onLogout={() => (isConnected ? setQuestion('logout') : triggerOfflineAlert())}
        />
      )}
      <CustomModal
        modalVisible={question === 'logout'}
        variant={CustomModalVariants.ACCEPT_REJECT}
        contentDetails={{
          title: getMessageFromLD(LOGOUT_CONFIRMATION),
          message: getMessageFromLD(LOGOUT_MSG),
        }}
        onSubmit={confirmLogout}
        onCancel={close}
        onRequestClose={close}
      />
      <CustomModal
        modalVisible={question === 'exit'}
        variant={CustomModalVariants.ACCEPT_REJECT}
        contentDetails={{ title: getMessageFromLD(EXIT), message: getMessageFromLD(EXIT_MSG) }}
        isLeftPrimary
        cancelButtonText="No"
        submitButtonText="Yes"
        onSubmit={() => {
          // Closed before leaving, so the question isn't still open if the user comes back to a
          // running app.
          close();
          leaveApp();
        }}
        onCancel={close}
        onRequestClose={close}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  content: { gap: moderateScale(12), paddingVertical: moderateScale(16) },
});
