/*
 * Loads the allergies and shows them under a toggle between active and historical. One request
 * view feeds the load trace, the toggle's visibility, the data frame and the list, so they agree
 * on its state. The tab lives here, above the frame, and is no part of the request: switching it
 * filters the same reply again.
 */
import { useState } from 'react';

import { CustomToggle } from '../../../components/CustomToggle/CustomToggle';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { allergies } from '../../../session/requests/chart';
import { isAwaited, useLoadTrace, useRequest } from '../../../session/use_request';
import { TraceNames } from '../../../telemetry/trace_names';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { lifeCycleTabs } from '../life_cycle';
import { AllergyList } from './AllergyList';

export const AllergyListScreen = () => {
  const request = useRequest(allergies, { screen: SCREENS.ALLERGIES });
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.ALLERGIES_SECTION_LOAD, request);
  // The index into the two life cycles, starting at 0, the active one.
  const [tab, setTab] = useState(0);

  return (
    <ChartPage
      title={LabelConstants.ALLERGIES}
      help={[SECTIONS.HELP_CENTER.ALLERGIES, HELP_CENTER_URL_KEYS.CHART_ALLERGIES]}
      control={
        !isAwaited(request) && <CustomToggle data={lifeCycleTabs} selectedMode={tab} onToggle={setTab} />
      }
    >
      <DataFrame request={request} loadingText={LabelConstants.LOADING_ALLERGIES}>
        {(reply) => <AllergyList reply={reply} tab={tab} request={request} />}
      </DataFrame>
    </ChartPage>
  );
};
