import type { Stored } from '../../store/core/stored';
import { workflow, type Workflow } from '../../store/core/workflow';
import type { ChartList } from './chart_list';
import { onChartRequest, onChartReset, type ChartRequest } from './chart_request';
import { chartSection, type ChartLists, type ChartSection } from './chart_section';

type RecordState<Reply, Field extends string, Mark extends string> = { [K in Mark]: boolean } & {
  [K in Field]: Stored<Reply>;
};

interface ChartRecord<Field extends string, Flag extends string, CompleteFlag extends string>
  extends Omit<ChartList<object>, 'flag' | 'completeFlag'>, ChartRequest {
  /** The section's name; its list stands under `field`. */
  name: string;
  field: Field;
  flag?: Flag;
  completeFlag?: CompleteFlag;
  saga: string;
  /** The worker that empties the list on the full logout and on `resetOn`; most records are never emptied. */
  resetWorker?: string;
  resetOn?: string;
}

/** A section of one list and the workflow that fills it: the shape of most records of the chart. */
export function chartRecord<
  Reply,
  Field extends string,
  Flag extends string = 'loading',
  CompleteFlag extends string = never,
>(
  spec: ChartRecord<Field, Flag, CompleteFlag>,
): readonly [ChartSection<RecordState<Reply, Field, Flag | CompleteFlag>>, Workflow] {
  const { name, field, flag = 'loading', completeFlag, saga, reset, resetWorker, resetOn } = spec;
  type State = RecordState<Reply, Field, Flag | CompleteFlag>;
  const initialState = { [field]: {}, [flag]: false, ...(completeFlag && { [completeFlag]: false }) };
  const slice = chartSection(name, initialState as State, { [field]: spec } as unknown as ChartLists<State>);

  const resets =
    reset && resetWorker ? onChartReset(resetWorker, [[slice, reset]], ...(resetOn ? [resetOn] : [])) : [];
  return [slice, workflow(saga, onChartRequest(slice, field, spec), resets)];
}
