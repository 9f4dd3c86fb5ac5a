/*
 * Loads a case and its comments as two requests, shows them, and lets the user reply or switch the
 * case between closed and in progress. The requests stay apart so that the comments can load or
 * fail below a case already shown, while `together` joins them for reloading and for blocking the
 * reply button. A status change isn't written into local state: the reload hook gets the two
 * change actions and `load`, which fetches the case afresh.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SupportCase } from '../../../api/types/support';
import { CustomActivityIndicator } from '../../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { useHelpCenter } from '../../../components/HelpCenterBottomSheet/use_help_center';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { logCrashlytics } from '../../../foundation/crash_log';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { REPLY_TO_CASE, type CONTACT_SUPPORT_DETAILS_SCREEN } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { tellFailure, triggerOfflineAlert } from '../../../session/alerts';
import { askFor } from '../../../session/ask';
import { supportCase, supportCaseStatus, supportComments } from '../../../session/requests/support';
import { together, useRequest } from '../../../session/use_request';
import { SET_SALESFORCE_CASE_COMMENTS, SET_SALESFORCE_CASE_STATUS } from '../../../store/core/action_types';
import { buttonTitle } from '../button_title';
import { useReloadAfter } from '../use_reload_after';
import { ContactSupportDetails } from './ContactSupportDetails';

const { SUPPORT_CENTER } = LabelConstants;
/**
 * One array for all renders; built inside the component it would look new to the hook each time.
 */
const changes = [SET_SALESFORCE_CASE_COMMENTS, SET_SALESFORCE_CASE_STATUS];
const screen = SCREENS.CONTACT_SUPPORT_DETAILS;

/** One case and what was said about it. */
export const ContactSupportDetailsScreen = ({
  navigation,
  route: {
    params: { issueId },
  },
}: ScreenProps<typeof CONTACT_SUPPORT_DETAILS_SCREEN>) => {
  // Only this request alerts when offline, so one lost connection doesn't raise an alert for the
  // case and another for its comments.
  const issue = useRequest(supportCase(issueId), { screen, alertsOffline: true });
  const comments = useRequest(supportComments(issueId), { screen });
  // `load` also serves as the retry of the case's frame, except offline, where the case's own
  // retry is used.
  const { load, isLoading } = together(issue, comments);
  const [isChanging, setChanging] = useState(false);
  const { onLayout, openHelp, helpSheet } = useHelpCenter(
    SECTIONS.HELP_CENTER.CONTACT_SUPPORT,
    HELP_CENTER_URL_KEYS.REPORT_ISSUE_CONTACT_US,
  );
  const status = issue.status === 'ready' ? issue.reply?.status : undefined;
  // A ready case whose status is missing can still be replied to, since undefined isn't CLOSED.
  // Before the case is ready the button is left out.
  const canReply = issue.status === 'ready' && status !== SUPPORT_CENTER.CLOSED;
  // Says SEND_MESSAGE only once an empty list has arrived. Without a reply, `undefined === 0` is
  // false and the title is REPLY. The button's width follows this title.
  const replyTitle = comments.reply?.length === 0 ? SUPPORT_CENTER.SEND_MESSAGE : SUPPORT_CENTER.REPLY;

  useReloadAfter(changes, load);

  const reply = () =>
    issue.isOffline ? triggerOfflineAlert() : navigation.navigate(REPLY_TO_CASE, { issueId });
  // While isChanging is set, the indicator replaces the details and their status bar, so a second
  // change can't be started before the first is answered. Offline it returns before anything is
  // sent.
  const changeStatus = async () => {
    if (issue.isOffline) return triggerOfflineAlert();
    setChanging(true);
    // The target comes from the loaded status: CLOSED becomes IN_PROGRESS, and anything else
    // becomes CLOSED.
    const change = supportCaseStatus(
      issueId,
      status === SUPPORT_CENTER.CLOSED ? SUPPORT_CENTER.IN_PROGRESS : SUPPORT_CENTER.CLOSED,
    );
    // A failure comes back as an answer of its own kind, so the indicator is taken down and the
    // call logged in that case too, before the user is told.
    const answer = await askFor(change);
    setChanging(false);
    logCrashlytics(screen, change.method);
    if (answer.kind === 'failure') tellFailure(answer.failure, screen, change.method);
  };

  return (
    <View style={styles.screen} onLayout={onLayout}>
      <CustomHeader
        title={SUPPORT_CENTER.REPORT_ISSUE}
        backHandler={navigation.goBack}
        isHelpCenterEnabled
        onPressHelpCenter={openHelp}
        hideBottomSeparator
        rightHeader={
          canReply && (
            <CustomButton
              variant="emphasis"
              title={replyTitle}
              testId={replyTitle}
              isDisabled={isLoading || isChanging}
              style={[styles.reply, replyTitle === SUPPORT_CENTER.SEND_MESSAGE && styles.sendMessage]}
              fontStyle={buttonTitle}
              onSubmit={reply}
            />
          )
        }
      />
      {isChanging ? (
        <CustomActivityIndicator text={SUPPORT_CENTER.LOADING_ISSUE_DETAILS} />
      ) : (
        <DataFrame<SupportCase>
          request={{ ...issue, retry: issue.isOffline ? issue.retry : load }}
          loadingText={SUPPORT_CENTER.LOADING_ISSUE_DETAILS}
        >
          {(details) => (
            <ContactSupportDetails
              issue={details}
              comments={comments}
              canChangeStatus={comments.status !== 'failed' && !helpSheet}
              onChangeStatus={() => void changeStatus()}
            />
          )}
        </DataFrame>
      )}
      {helpSheet}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  reply: { width: moderateScale(58), height: moderateScale(34) },
  sendMessage: { width: moderateScale(109) },
});
