/*
 * Loads a patient's problems, and for female patients the pregnancy problems too, and shows them
 * under a choice of tab, sort and codes. The two requests are folded into one status that drives
 * DataFrame, the toggle and the sort chip. ProblemList gets the replies separately, together with
 * what failed, so one reply can be shown without the other. Sort and code switch share a sheet and
 * take effect together when it is applied.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { RESET_PREGNANCY_PROBLEMS, RESET_PROBLEMS } from '../../../chart_store/action_types';
import { CustomToggle } from '../../../components/CustomToggle/CustomToggle';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { ErrorComponent } from '../../../components/ErrorComponent/ErrorComponent';
import { moderateScale } from '../../../components/theme/scaling';
import { HELP_CENTER_URL_KEYS, MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { isFemalePatient } from '../../../foundation/patient_context';
import { SCREENS } from '../../../foundation/screens';
import { useAppSelector } from '../../../session/dispatch';
import { pregnancyProblems, problems } from '../../../session/requests/chart';
import { isAwaited, together, useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { TraceNames } from '../../../telemetry/trace_names';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { noteSortApplied } from '../../patient/list_events';
import { useChoice } from '../Choice/use_choice';
import { lifeCycleTabs } from '../life_cycle';
import { problemSorts } from './problem_categories';
import { ProblemList } from './ProblemList';
import { useCodeSwitch } from './use_code_switch';

/**
 * Kept outside the component so that each render hands over the same action objects.
 */
const resets = [{ type: RESET_PROBLEMS }, { type: RESET_PREGNANCY_PROBLEMS }];

export const ProblemListScreen = () => {
  // Fixed at the first render: a later change of the patient details in the store neither adds nor
  // drops the pregnancy request.
  const [isFemale] = useState(useAppSelector((state) => isFemalePatient(state.patientDetails.data)));
  const screen = SCREENS.PROBLEMS;
  const ofAll = useRequest(problems, { screen });
  // Hooks must run on every render, so the request is declared for everyone and made lazy for
  // patients who are not female; requests then leaves it out of the status.
  const ofPregnancy = useRequest(pregnancyProblems, { screen, isLazy: !isFemale });
  const requests = isFemale ? [ofAll, ofPregnancy] : [ofAll];
  const request = together(...requests);
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.PROBLEMS_SECTION_LOAD, request);
  useResetOnLeave(...resets);

  const [tab, setTab] = useState(0);
  const { showCodes, applyCodes, discardCodes, codeSwitch } = useCodeSwitch();
  const sorting = useChoice({
    label: LabelConstants.SORT,
    title: LabelConstants.SORT,
    caption: LabelConstants.SORT_BY,
    options: problemSorts,
    // The sheet has one Apply for both settings, so the code switch is committed here along with
    // the sort; onDiscard likewise drops a pending switch.
    onApply: (option) => {
      applyCodes();
      noteSortApplied(LabelConstants.PROBLEMS, option);
    },
    more: codeSwitch,
    onDiscard: discardCodes,
  });

  const hasFailed = ofAll.status === 'failed';
  const hasPregnancyFailed = ofPregnancy.status === 'failed';
  // The page fails only if every request did. With one failed and the other pending it is loading;
  // with one failed and the other answered it is ready, and the failure is told in place. For a
  // single request, its failure is the page's failure.
  const status = requests.every((one) => one.status === 'failed')
    ? 'failed'
    : requests.some(isAwaited)
      ? 'loading'
      : 'ready';
  const isLoading = status === 'loading';

  // The message above the list therefore appears only when problems failed but pregnancy came, and
  // it retries just the failed request; the retry given to DataFrame covers all of them. The empty
  // object lets DataFrame go on without a main reply. ProblemList reads an absent reply as a
  // failure, so a reply is withheld once its request has failed.
  return (
    <ChartPage
      title={LabelConstants.PROBLEMS}
      help={[SECTIONS.HELP_CENTER.PROBLEMS, HELP_CENTER_URL_KEYS.CHART_PROBLEMS]}
      control={!isLoading && <CustomToggle data={lifeCycleTabs} selectedMode={tab} onToggle={setTab} />}
      sheet={sorting.sheet}
    >
      {!isLoading && sorting.chip}
      {status === 'ready' && hasFailed && (
        <ErrorComponent
          variant="section"
          errorDetails={{ message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.PROBLEMS_API_FAILURE_MESSAGE) }}
          onSubmit={ofAll.retry}
          style={styles.failure}
        />
      )}
      <DataFrame
        request={{ ...ofAll, reply: ofAll.reply ?? {}, status, retry: request.retry }}
        loadingText={LabelConstants.LOADING_PROBLEMS}
      >
        {() => (
          <ProblemList
            reply={hasFailed ? undefined : ofAll.reply}
            pregnancyReply={hasPregnancyFailed ? undefined : ofPregnancy.reply}
            hasPregnancyFailed={hasPregnancyFailed}
            retryPregnancy={ofPregnancy.retry}
            tab={tab}
            sort={sorting.applied}
            showCodes={showCodes}
            request={request}
          />
        )}
      </DataFrame>
    </ChartPage>
  );
};

const styles = StyleSheet.create({
  failure: { marginHorizontal: moderateScale(16) },
});
