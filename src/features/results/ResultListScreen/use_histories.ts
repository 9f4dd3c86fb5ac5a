import { useState } from 'react';

import type { ChartResultItem } from '../../../api/types/results';
import { useNetworkStatus } from '../../../foundation/device';
import { describeFailure, triggerOfflineAlert } from '../../../session/alerts';
import { load } from '../../../session/ask';
import { resultHistory, type ResultKind } from '../../../session/requests/results';
import type { RequestView } from '../../../session/use_request';
import { kinds } from '../kinds';

export type History = Pick<
  RequestView<ChartResultItem[]>,
  'status' | 'reply' | 'error' | 'isOffline' | 'retry'
>;

const idOf = ({ clinicalResultId }: ChartResultItem) => String(clinicalResultId);

/** The earlier results of the rows that the user expands. Each is fetched once, and again after a failure. */
export const useHistories = (kind: ResultKind) => {
  const isConnected = useNetworkStatus();
  const [histories, setHistories] = useState<Readonly<Record<string, History>>>({});
  const [expanded, setExpanded] = useState<readonly string[]>([]);

  const ask = async (result: ChartResultItem) => {
    const id = idOf(result);
    const show = (history: Pick<History, 'status' | 'reply' | 'error'>) =>
      setHistories((held) => ({
        ...held,
        [id]: { isOffline: false, retry: () => void ask(result), ...history },
      }));
    const definition = resultHistory(kind, result);
    show({ status: 'loading' });
    const answer = await load(definition, kinds[kind].list.manners.screen);
    if (answer.kind === 'reply' && Array.isArray(answer.reply)) {
      // The service counts the result itself among them.
      return show({ status: 'ready', reply: answer.reply.filter((earlier) => idOf(earlier) !== id) });
    }
    const error = answer.kind === 'failure' ? describeFailure(answer.failure, definition.method) : undefined;
    show({ status: 'failed', error });
  };

  const toggle = (result: ChartResultItem) => {
    const id = idOf(result);
    if (expanded.includes(id)) return setExpanded(expanded.filter((one) => one !== id));
    const status = histories[id]?.status;
    if (!result.clinicalOrderType?.clinicalOrderTypeId || status === 'loading') return;
    if (status !== 'ready') {
      if (!isConnected) return triggerOfflineAlert();
      void ask(result);
    }
    setExpanded([...expanded, id]);
  };

  return {
    toggle,
    /** Of an expanded row only. */
    historyOf: (result: ChartResultItem) =>
      expanded.includes(idOf(result)) ? histories[idOf(result)] : undefined,
  };
};
