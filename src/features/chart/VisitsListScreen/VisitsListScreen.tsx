/*
 * Shows a patient's visits and cases under a filter, by date or by specialty. The applied filter
 * determines which request is made, while the view only rearranges the reply at hand and asks for
 * nothing new. The toggle is hidden while the request is awaited.
 */
import { useState } from 'react';

import { CustomToggle } from '../../../components/CustomToggle/CustomToggle';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { visits } from '../../../session/requests/chart';
import { isAwaited, useLoadTrace, useRequest } from '../../../session/use_request';
import { TraceNames } from '../../../telemetry/trace_names';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { useChoice } from '../Choice/use_choice';
import { noteFilterApplied, visitsFilters, visitTypes } from './visit_filters';
import { VisitsList } from './VisitsList';

const LABELS = LabelConstants.VISITS_LIST;
/**
 * The state below holds an index into this list, and the list is grouped when it is 1, so the
 * order of the two entries matters.
 */
const views = [{ value: LABELS.DATE }, { value: LABELS.SPECIALTY }] as const;

export const VisitsListScreen = () => {
  const filtering = useChoice({
    label: LABELS.FILTER_BY,
    title: LabelConstants.FILTER,
    options: visitsFilters,
    // This refers to request, which is declared further down, so it may run only after the render
    // has got that far. Called while useChoice itself runs, it would throw.
    onApply: (filter) => {
      noteFilterApplied(filter);
      request.load();
    },
  });
  // Follows the applied filter, not one merely selected in the sheet.
  const request = useRequest(visits(visitTypes[filtering.applied]), { screen: SCREENS.VISITS });
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.VISITS_SECTION.VISITS_LIST_SCREEN_LOAD, request);
  const [view, setView] = useState(0);

  const isLoading = isAwaited(request);
  return (
    <ChartPage
      title={LABELS.VISITS_AND_CASES}
      help={[SECTIONS.HELP_CENTER.VISITS, HELP_CENTER_URL_KEYS.CHART_VISITS_AND_CASES]}
      control={!isLoading && <CustomToggle data={views} selectedMode={view} onToggle={setView} />}
      sheet={filtering.sheet}
    >
      {/* It has the focus again once its sheet has closed, so it stays while the filter is applied. */}
      {(!isLoading || request.reply) && filtering.chip}
      <DataFrame request={request} loadingText={LabelConstants.LOADING_VISITS_AND_CASES}>
        {(reply) => <VisitsList visits={reply} isGrouped={view === 1} request={request} />}
      </DataFrame>
    </ChartPage>
  );
};
