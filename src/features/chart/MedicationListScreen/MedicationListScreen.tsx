/*
 * Loads all that the medication page needs and lays out its controls around the list. Active,
 * historical and denied medications and the drug warnings are separate requests, joined into one
 * for load tracing, refresh and retry. The tab picks which reply is shown, and the page waits for
 * that one only; warnings that are late or failed get their own notice beside the medications. The
 * applied sort and the warnings are passed down to MedicationList, which does the combining and
 * grouping.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { CustomToggle } from '../../../components/CustomToggle/CustomToggle';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { activeMedications, deniedMedications, historicalMedications } from '../../../session/requests/chart';
import { isAwaited, together, useLoadTrace, useRequest } from '../../../session/use_request';
import { TraceNames } from '../../../telemetry/trace_names';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { noteSortApplied } from '../../patient/list_events';
import { useChoice } from '../Choice/use_choice';
import { lifeCycleTabs } from '../life_cycle';
import { useDrugWarnings } from '../use_drug_warnings';
import { WarningsFailure } from '../WarningsFailure/WarningsFailure';
import { medicationSorts } from './medication_groups';
import { MedicationList } from './MedicationList';

const screen = SCREENS.MEDICATIONS;

export const MedicationListScreen = () => {
  const active = useRequest(activeMedications, { screen });
  const historical = useRequest(historicalMedications, { screen });
  const denied = useRequest(deniedMedications, { screen });
  const warnings = useDrugWarnings({ screen });
  // The warning requests are included, so a refresh of the list or a retry after failed
  // medications covers them too. The retry in the warnings notice uses warnings.retry and leaves
  // the medications alone.
  const all = together(active, historical, denied, ...warnings.requests);
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.MEDICATIONS_SECTION.MEDICATION_SECTION_LOAD, all);

  // 0 is active and 1 historical. The same number goes on to the list and from there to the
  // details page.
  const [tab, setTab] = useState(0);
  // The chip and the sheet are two parts of one choice, rendered in different places of the page;
  // sorting.applied is what the list uses.
  const sorting = useChoice({
    label: LabelConstants.SORT,
    title: LabelConstants.SORT,
    caption: LabelConstants.SORT_BY,
    options: medicationSorts,
    onApply: (option) => noteSortApplied(LabelConstants.PATINET_CHART_SUBSECTIONS.MEDICATIONS, option),
  });

  const shown = tab === 0 ? active : historical;
  // Looks at the chosen tab alone. While its reply is awaited the toggle and the chips are hidden,
  // but a slow denied or warning request hides neither.
  const isLoading = isAwaited(shown);
  // The loading text gives way once the warnings have failed, and the failure notice appears only
  // over medications that are there. DataFrame takes its state from the shown request but its
  // retry from the joined one, so one press also covers the other requests.
  return (
    <ChartPage
      title={LabelConstants.MEDICATION_LIST.MEDICATION}
      help={[SECTIONS.HELP_CENTER.MEDICATIONS, HELP_CENTER_URL_KEYS.CHART_MEDICATIONS]}
      control={!isLoading && <CustomToggle data={lifeCycleTabs} selectedMode={tab} onToggle={setTab} />}
      sheet={sorting.sheet}
    >
      {!isLoading && (
        <View style={styles.chips}>
          {sorting.chip}
          {!warnings.isComplete && !warnings.hasFailed && (
            // Until then a row without an alert is no good news.
            <CustomLabel
              type={LabelTypes.CAPTION_SEMIBOLD}
              style={styles.awaited}
              text={LabelConstants.LOADING_ALERTS}
              testId={LabelConstants.LOADING_ALERTS}
            />
          )}
        </View>
      )}
      {shown.status === 'ready' && warnings.hasFailed && (
        <WarningsFailure onRetry={warnings.retry} style={styles.failure} />
      )}
      <DataFrame request={{ ...shown, retry: all.retry }} loadingText={LabelConstants.LOADING_MEDICATIONS}>
        {(reply) => (
          <MedicationList
            reply={reply}
            tab={tab}
            activeReply={active.reply}
            denied={denied}
            warnings={warnings}
            sort={sorting.applied}
            request={all}
          />
        )}
      </DataFrame>
    </ChartPage>
  );
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', justifyContent: 'space-between' },
  awaited: { marginRight: moderateScale(16), color: Colors.corviaCarbon02 },
  failure: { marginHorizontal: moderateScale(16) },
});
