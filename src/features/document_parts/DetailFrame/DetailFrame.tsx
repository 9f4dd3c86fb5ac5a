import { useCallback, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Covered } from '../../../components/Covered/Covered';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { useHelpCenter, type Help } from '../../../components/HelpCenterBottomSheet/use_help_center';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { ExpandedPatientBannerVariants, LabelConstants } from '../../../foundation/labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import type { RequestView } from '../../../session/use_request';
import { EventService } from '../../../telemetry/event_service';
import { PatientPage } from '../../patient/ChartPage/ChartPage';
import { NoneRecorded } from '../../patient/LabelledValue/LabelledValue';
import { InboxHeader, type ItemSteps } from './InboxHeader';
import { PageSheetContext, type ShowSheet } from './page_sheet';
import { useChartButton } from './use_chart_button';

interface DetailFrameProps {
  /** What the page can't be read without: a loader shows until all of it is there, and "Try Again" when some fails. */
  requests: readonly RequestView[];
  loadingText: string;
  /** For a page of the inbox: a header above the banner, and the way to the chart. */
  inbox?: {
    title: string;
    help: Help;
    /** For arrows to the previous and the next item of the list. */
    steps?: ItemSteps;
    /** The patient of another item is being opened, whose name must not stand over this document. */
    isLeaving?: boolean;
  };
  /** For content that scrolls by itself. */
  isFixed?: boolean;
  /** Without any, the page says that nothing is recorded. */
  children?: ReactNode;
}

const noHelp: Help = [{ PARENT_SECTION: '', SECTION_NAME: '', SCREEN_NAME: '' }, ''];

const asOne = (requests: readonly RequestView[]) => {
  const failed = requests.filter(({ status }) => status === 'failed');
  const isReady = requests.every(({ status }) => status === 'ready');
  return {
    status: failed.length ? 'failed' : isReady ? 'ready' : 'loading',
    reply: true,
    error: failed[0]?.error,
    isOffline: requests.some(({ isOffline }) => isOffline),
    retry: () => failed.forEach(({ retry }) => retry()),
  } as const;
};

const reportWayToChart = () => {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.INVOKED_FROM, LabelConstants.INBOX);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.PATIENT_LIST_SELECTION, SECTIONS.INBOX2);
};

/** The page of one document or result: the patient's banner, what the page loads, and the sheets over it. */
export const DetailFrame = ({ requests, loadingText, inbox, isFixed, children }: DetailFrameProps) => {
  const openChart = useChartButton(reportWayToChart);
  const help = useHelpCenter(...(inbox?.help ?? noHelp));
  const [drawSheet, setSheet] = useState<Parameters<ShowSheet>[0]>();
  const showSheet = useCallback<ShowSheet>((draw) => setSheet(() => draw), []);

  const content = children || (
    <View style={styles.empty}>
      <NoneRecorded />
    </View>
  );
  return (
    <PageSheetContext.Provider value={showSheet}>
      <View style={styles.page} onLayout={help.onLayout}>
        {inbox && <InboxHeader title={inbox.title} onPressHelp={help.openHelp} steps={inbox.steps} />}
        <Covered isCovered={inbox?.isLeaving ?? false} loadingText={loadingText}>
          <PatientPage
            banner={inbox && { type: ExpandedPatientBannerVariants.CHART, chartButtonHandler: openChart }}
          >
            <DataFrame request={asOne(requests)} loadingText={loadingText}>
              {() =>
                isFixed ? content : <ScrollView contentContainerStyle={styles.content}>{content}</ScrollView>
              }
            </DataFrame>
          </PatientPage>
        </Covered>
        {drawSheet?.({ parentViewHeight: help.height, dismiss: () => setSheet(undefined) })}
        {help.helpSheet}
      </View>
    </PageSheetContext.Provider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.corviaMist04 },
  empty: { padding: moderateScale(16) },
  content: { paddingBottom: moderateScale(16) },
});
