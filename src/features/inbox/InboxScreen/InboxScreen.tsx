/*
 * Shows the start of the inbox: a line about the practice and below it the categories with their
 * counts. The filter steers both halves of the work, as its params shape the count request and its
 * completeness decides whether that request is lazy and whether the counts or the view for no
 * items appear.
 */
import { StyleSheet } from 'react-native';

import { isPlayStoreTestUserCredentials } from '../../../api/demo_account';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { dotted } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { INBOX_TAB } from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys as KEYS } from '../../../foundation/session_store';
import { useSessionValue } from '../../../foundation/use_session_value';
import { inboxCounts } from '../../../session/requests/inbox';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { InboxFilterInvocationRoutes } from '../../../store/session/filter_apply';
import { TraceNames } from '../../../telemetry/trace_names';
import { useSavedFilters } from '../../filters/saved_filters';
import { InboxPage, NoInboxItems } from '../InboxPage';
import { useInboxFilter } from '../use_inbox_filter';
import { InboxCountList } from './InboxCountList';

const { INBOX } = InboxFilterInvocationRoutes;

const PracticeLine = () => {
  // The fallback is applied before String, because String(undefined) would put the word
  // "undefined" on the screen. An id of 195 becomes "195".
  const text = dotted(String(useSessionValue(KEYS.PRACTICE_ID) ?? ''), useSessionValue(KEYS.TENANT_NAME));
  return <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.practice} text={text} />;
};

/** The first screen of the inbox: its categories with their counts. */
export const InboxScreen = () => {
  const { params, isComplete } = useInboxFilter();
  const savedFilters = useSavedFilters(SCREENS.INBOX);
  // The subject is the filter written out as text, so two filter objects with the same content in
  // the same order give the same subject even if one was newly made.
  const counts = useRequest(inboxCounts(params), {
    screen: SCREENS.INBOX,
    isLazy: !isComplete,
    subject: JSON.stringify(params),
    asksEachTime: true,
    followsOthers: true,
  });
  useLoadTrace(TraceNames.INBOX_WORKFLOW.INBOX_TO_DETAIL, counts);

  // Creating the element does not mount it; the frame and its list come to life only if the choice
  // below returns it.
  const content = (
    <DataFrame request={counts} loadingText={LabelConstants.LOADING_INBOX}>
      {(reply) => (
        <InboxCountList
          countDetailsData={reply}
          refreshing={counts.isRefreshing}
          onRefresh={counts.refresh}
        />
      )}
    </DataFrame>
  );
  // While saved filters are still awaited, the content is shown even though the filter is
  // incomplete. Otherwise the view for no items would appear first and be replaced once they
  // arrive. The practice line is left out for the demo account.
  return (
    <InboxPage
      title={INBOX_TAB}
      help={[SECTIONS.HELP_CENTER.INBOX, HELP_CENTER_URL_KEYS.INBOX]}
      invocationRoute={INBOX}
    >
      {!isPlayStoreTestUserCredentials() && <PracticeLine />}
      {isComplete || savedFilters.isAwaited ? content : <NoInboxItems invocationRoute={INBOX} />}
    </InboxPage>
  );
};

const styles = StyleSheet.create({
  practice: { paddingHorizontal: moderateScale(16), paddingVertical: moderateScale(12) },
});
