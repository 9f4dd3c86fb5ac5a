/*
 * Keeps the earlier results of each result row and which rows stand open. A tap goes through
 * toggle, which closes an open row, or else opens it and has ask load its history if none is
 * ready. Each stage of a request replaces the row's entry in the map, and historyOf hands that
 * entry to the row.
 */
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

/** A result without an id is known by its record alone. */
const keyOf = (result: ChartResultItem) =>
  result.clinicalResultId ? String(result.clinicalResultId) : result;
/**
 * Strings match by value but records by identity, so a result without an id finds its history
 * again only while the same object is passed.
 */
type Key = ReturnType<typeof keyOf>;

/** The earlier results of the rows that the user expands. Each is fetched once, and again after a failure. */
export const useHistories = (kind: ResultKind) => {
  const isConnected = useNetworkStatus();
  const [histories, setHistories] = useState<ReadonlyMap<Key, History>>(new Map());
  const [expanded, setExpanded] = useState<readonly Key[]>([]);

  const ask = async (result: ChartResultItem) => {
    const key = keyOf(result);
    // Answers arrive after later renders, so the new map is built from the held one; copying the
    // map seen at the call would drop what other rows stored meanwhile.
    const show = (history: Pick<History, 'status' | 'reply' | 'error'>) =>
      setHistories((held) =>
        new Map(held).set(key, { isOffline: false, retry: () => void ask(result), ...history }),
      );
    const definition = resultHistory(kind, result);
    show({ status: 'loading' });
    const answer = await load(definition, kinds[kind].list.manners.screen);
    // A reply that is not an array also ends as failed, but with no error to describe.
    if (answer.kind === 'reply' && Array.isArray(answer.reply)) {
      // The service counts the result itself among them.
      return show({ status: 'ready', reply: answer.reply.filter((earlier) => keyOf(earlier) !== key) });
    }
    const error = answer.kind === 'failure' ? describeFailure(answer.failure, definition.method) : undefined;
    show({ status: 'failed', error });
  };

  const toggle = (result: ChartResultItem) => {
    const key = keyOf(result);
    if (expanded.includes(key)) return setExpanded(expanded.filter((one) => one !== key));
    const status = histories.get(key)?.status;
    if (!result.clinicalOrderType?.clinicalOrderTypeId || status === 'loading') return;
    if (status !== 'ready') {
      // Returns before the row is added, so offline it stays closed and the next tap tries again.
      if (!isConnected) return triggerOfflineAlert();
      void ask(result);
    }
    setExpanded([...expanded, key]);
  };

  return {
    toggle,
    /** Of an expanded row only. */
    historyOf: (result: ChartResultItem) =>
      expanded.includes(keyOf(result)) ? histories.get(keyOf(result)) : undefined,
  };
};
