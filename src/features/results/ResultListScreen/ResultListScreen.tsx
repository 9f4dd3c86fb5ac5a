/*
 * Loads the results of one kind and shows them in a chart page with their number. The route's name
 * selects an entry of kinds, which supplies the texts, the request's manners, the trace and the
 * resets. A single request feeds the badge, the frame and the list, so they agree.
 */
import { CountBadge } from '../../../components/CountBadge/CountBadge';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import type {
  CHART_IMAGING_RESULTS_LIST_SCREEN,
  CHART_LAB_RESULTS_LIST_SCREEN,
} from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { results } from '../../../session/requests/results';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { kinds } from '../kinds';
import { ResultList } from './ResultList';

type ResultListScreenProps = Pick<
  ScreenProps<typeof CHART_LAB_RESULTS_LIST_SCREEN | typeof CHART_IMAGING_RESULTS_LIST_SCREEN>,
  'route'
>;

/** The patient's laboratory or imaging results, as the route says. */
export const ResultListScreen = ({ route }: ResultListScreenProps) => {
  // A name other than the laboratory route is taken for imaging.
  const kind = route.name === kinds.lab.list.route ? 'lab' : 'imaging';
  const { title, loadingText, help, list } = kinds[kind];
  // The two flags follow the spread, so they win over the same settings in the manners.
  const request = useRequest(results[kind], { ...list.manners, asksOnce: true, alertsOffline: true });
  useLoadTrace(list.trace, request);
  useResetOnLeave(...list.resets);

  // What could not be loaded is not counted as none.
  const count = request.status === 'ready' ? request.reply?.length : undefined;
  // Compared with undefined because a loaded empty list must still show a 0.
  return (
    <ChartPage title={title} help={help} control={count !== undefined && <CountBadge count={count} />}>
      <DataFrame request={request} loadingText={loadingText}>
        {(reply) => <ResultList kind={kind} results={reply} request={request} />}
      </DataFrame>
    </ChartPage>
  );
};
