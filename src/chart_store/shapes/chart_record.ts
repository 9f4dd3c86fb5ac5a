import { workflow, type Workflow } from '../../store/core/workflow';
import type { Stored } from '../../store/core/stored';
import { onChartRequest, onChartReset, type ChartRequest } from './chart_request';
import { chartSection, type ChartList, type ChartLists, type ChartSection } from './chart_section';

type RecordState<Reply, Field extends string> = { loading: boolean } & { [K in Field]: Stored<Reply> };

interface ChartRecord<Field extends string>
  extends Omit<ChartList<object>, 'flag' | 'completeFlag'>, ChartRequest {
  /** The section's name; its list stands under `field`. */
  name: string;
  field: Field;
  saga: string;
  /** The worker that empties the list on the full logout and on `resetOn`; most records are never emptied. */
  resetWorker?: string;
  resetOn?: string;
}

/** A section of one list and the workflow that fills it: the shape of most records of the chart. */
export function chartRecord<Reply, Field extends string>(
  spec: ChartRecord<Field>,
): readonly [ChartSection<RecordState<Reply, Field>>, Workflow] {
  const { name, field, saga, reset, resetWorker, resetOn } = spec;
  type State = RecordState<Reply, Field>;
  const lists: { [K in string]?: ChartList<object> } = { [field]: spec };
  const slice = chartSection(name, { [field]: {}, loading: false } as State, lists as ChartLists<State>);

  const resets =
    reset && resetWorker ? onChartReset(resetWorker, [[slice, reset]], ...(resetOn ? [resetOn] : [])) : [];
  return [slice, workflow(saga, onChartRequest(slice, field, spec), resets)];
}
