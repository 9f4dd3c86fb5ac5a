/*
 * Loads the vaccines and the order metadata side by side and shows the list once the vaccines are
 * there and the reasons have either come or failed. The two requests are also joined into one,
 * which serves the load trace, the retry and the list's refresh.
 */
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { orderMetaData, vaccines } from '../../../session/requests/chart';
import { together, useLoadTrace, useRequest } from '../../../session/use_request';
import { TraceNames } from '../../../telemetry/trace_names';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { VaccineList } from './VaccineList';

export const VaccineListScreen = () => {
  const ofVaccines = useRequest(vaccines, { screen: SCREENS.VACCINES });
  // Its failure only leaves the reasons out for which vaccines were refused, and their details say so.
  const ofReasons = useRequest(orderMetaData, { screen: SCREENS.VACCINES, silent: true });
  const request = together(ofVaccines, ofReasons);
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.VACCINES_SECTION.VACCINES_SECTION_LOAD, request);

  // A refresh does not count as waiting; otherwise the list on screen would give way to the
  // loading text while the reasons are fetched again.
  const areReasonsAwaited = ofReasons.status === 'loading' && !request.isRefreshing;
  // Vaccines ready with reasons still loading gives 'loading'; once the reasons fail it gives
  // 'ready', and the list is told they are missing.
  const status = ofVaccines.status === 'ready' && areReasonsAwaited ? 'loading' : ofVaccines.status;

  return (
    <ChartPage
      title={LabelConstants.VACCINE_NAME}
      help={[SECTIONS.HELP_CENTER.VACCINES, HELP_CENTER_URL_KEYS.CHART_VACCINES]}
    >
      <DataFrame
        request={{ ...ofVaccines, status, retry: request.retry }}
        loadingText={LabelConstants.LOADING_VACCINES}
      >
        {(reply) => (
          <VaccineList
            reply={reply}
            orderNotDoneReasons={ofReasons.reply?.orderNotDoneReasons ?? []}
            areReasonsMissing={ofReasons.status !== 'ready'}
            request={request}
          />
        )}
      </DataFrame>
    </ChartPage>
  );
};
