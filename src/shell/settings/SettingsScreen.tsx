/*
 * Shows the list of settings and carries out a logout once the user has confirmed it. Two presses
 * can ask for one: the header button wants a full logout, the profile's practice switch a partial
 * one. Both only store the kind in `requested`, which opens a shared dialog; confirming it passes
 * that kind to `logOut`. Outside production a long press beside the title opens a sheet whose
 * completion leads straight to a full logout. While a logout runs, a loader replaces everything
 * else.
 */
import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { useHeight } from '../../components/hooks/use_height';
import { Separator } from '../../components/Separator/Separator';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LD_CONFIGS, MESSAGE_CONSTANTS_KEYS, readConfigValue } from '../../foundation/config_flags';
import { useNetworkStatus } from '../../foundation/device';
import { isProdEnvEnabled } from '../../foundation/environment';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import {
  CONFIGURE,
  CONTACT_SUPPORT,
  CONTEXT_DEPARTMENT,
  WEB_VIEW,
  type SETTINGS,
} from '../../foundation/routes';
import type { AppRoutes, ScreenProps } from '../../foundation/screen_props';
import { AllowedCommonDataStoreKeys } from '../../foundation/session_store';
import { useSessionValue } from '../../foundation/use_session_value';
import { triggerOfflineAlert } from '../../session/alerts';
import { useLogout, type LogoutKind } from '../../session/use_logout';
import { disableAppTimeoutSetting } from '../inactivity_timeout';
import { isFingerprintOffered } from './fingerprint';
import { HorizontalChevron } from './HorizontalChevron';
import { Profile } from './Profile';
import { thinLine } from './thin_line';

const { APPLICATION_INFORMATION } = LabelConstants;

/**
 * `lazy` expects a module with a default export, so the named export is wrapped in one. The import
 * runs when the sheet is first rendered, not when the settings open.
 */
const ClearUserSheet = lazy(async () => ({ default: (await import('./ClearUserSheet')).ClearUserSheet }));

/**
 * The entry to the configuration appears if at least one of its two conditions holds, and it is
 * the one entry here that opens without a connection check.
 */
export const SettingsScreen = ({ navigation }: ScreenProps<typeof SETTINGS>) => {
  const isConnected = useNetworkStatus();
  // May be missing; the department entry then shows an empty second line.
  const department = useSessionValue(AllowedCommonDataStoreKeys.CONTEXT_DEPARTMENT);

  // Undefined means that no question is open. A value does two jobs: it shows the dialog and
  // remembers which logout to run.
  const [requested, setRequested] = useState<LogoutKind>();
  const [isClearingUser, setClearingUser] = useState(false);
  // Measured on the outermost view, so the sheet is told the height of the whole screen.
  const { height, onLayout } = useHeight();
  const { isBusy, logOut } = useLogout();

  // Wraps an action in a press handler. Offline, the action is dropped and the alert shows
  // instead; nothing is queued for later.
  const online = (act: () => void) => () => (isConnected ? act() : triggerOfflineAlert());
  // Returns a handler, so calling it during rendering asks for nothing yet. Offline, the dialog
  // doesn't even open.
  const request = (kind: LogoutKind) => online(() => setRequested(kind));
  // Looks at the names registered in the navigator that holds this screen. An entry whose route is
  // not among them is left out, as navigating there would lead nowhere.
  const canOpen = (route: keyof AppRoutes) => navigation.getState().routeNames.includes(route);
  // The address is read at the press, not while rendering. If it is empty, the web view screen
  // shows its error component.
  const openInformation = () =>
    navigation.navigate(WEB_VIEW, {
      url: readConfigValue(LD_CONFIGS.GLOBAL_CONFIGS.LICENSE_URL, true),
      title: APPLICATION_INFORMATION,
    });

  // Must stay below all the hooks: returning before one of them would change their number between
  // renders, which React forbids. It also takes the dialog and the sheet off the screen.
  if (isBusy) return <CustomActivityIndicator />;
  return (
    <View style={styles.screen} onLayout={onLayout}>
      <View style={styles.header}>
        {!isProdEnvEnabled() && (
          <TouchableOpacity
            accessible={false}
            style={styles.hiddenTarget}
            onLongPress={() => setClearingUser(true)}
          />
        )}
        <CustomLabel
          type={LabelTypes.HEADER1_BOLD}
          style={[styles.title, isProdEnvEnabled() && styles.indented]}
          text={LabelConstants.SETTINGS}
          testId={LabelConstants.SETTINGS}
        />
        <CustomButton
          colorScheme="primary"
          title={LabelConstants.LOGOUT}
          testId={LabelConstants.LOGOUT}
          onSubmit={request('full')}
        />
      </View>

      <ScrollView>
        <Profile onSwitchPractice={request('partial')} />
        <HorizontalChevron
          heading={LabelConstants.DEPARTMENT}
          subHeading={department ?? ''}
          focusSubHeading
          onPress={online(() => navigation.navigate(CONTEXT_DEPARTMENT))}
        />
        <Separator height={8} />
        {(!disableAppTimeoutSetting() || isFingerprintOffered()) && (
          <>
            <HorizontalChevron
              heading={LabelConstants.CONFIGURE}
              subHeading={LabelConstants.APPLICATION_SETTINGS}
              focusHeading
              onPress={() => navigation.navigate(CONFIGURE)}
            />
            <Separator style={thinLine} />
          </>
        )}
        {canOpen(CONTACT_SUPPORT) && (
          <>
            <HorizontalChevron
              heading={LabelConstants.SUPPORT_CENTER.REPORT_ISSUE}
              subHeading=""
              focusHeading
              onPress={online(() => navigation.navigate(CONTACT_SUPPORT))}
            />
            <Separator style={thinLine} />
          </>
        )}
        <HorizontalChevron
          heading={APPLICATION_INFORMATION}
          subHeading=""
          focusHeading
          onPress={online(openInformation)}
        />
        <Separator style={thinLine} />
      </ScrollView>

      <CustomModal
        modalVisible={requested !== undefined}
        variant={CustomModalVariants.ACCEPT_REJECT}
        contentDetails={{
          title: LabelConstants.LOG_OUT,
          message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.LOGOUT_MSG),
        }}
        submitButtonText={LabelConstants.LOG_OUT}
        onCancel={() => setRequested(undefined)}
        onRequestClose={() => setRequested(undefined)}
        onSubmit={() => {
          // Closing first doesn't lose the kind: `requested` is a constant of this render. With
          // 'partial' the state becomes undefined, yet the next line still calls
          // `logOut('partial')`.
          setRequested(undefined);
          if (requested) void logOut(requested);
        }}
      />
      {isClearingUser && (
        <Suspense fallback={null}>
          <ClearUserSheet
            height={height}
            onDismiss={() => setClearingUser(false)}
            onCleared={() => void logOut('full')}
          />
        </Suspense>
      )}
    </View>
  );
};

/**
 * The header has padding on its right only. On the left the title is kept off the edge by the
 * press target, 30 wide, or in production, where that isn't rendered, by its own margin of 16.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(56),
    paddingRight: moderateScale(16),
  },
  hiddenTarget: { width: moderateScale(30), height: moderateScale(30) },
  title: { flex: 1 },
  indented: { marginLeft: moderateScale(16) },
});
