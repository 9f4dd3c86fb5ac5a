import { useEffect, useRef, useState } from 'react';

import type { ApiObject } from '../api/request';
import { useNetworkStatus } from '../foundation/device';
import { followRequests } from '../store/core/request_end';
import { isPresent } from '../store/core/stored';
import { startTrace, stopTrace } from '../telemetry/traces';
import { describeFailure, triggerOfflineAlert } from './alerts';
import { answerTo, askFor, load, type RequestDefinition } from './ask';
import { useAppSelector } from './dispatch';
import { useAsking, type GrowingView, type Manners, type RequestView } from './use_asking';

export type { RequestView };

export interface RequestManners extends Manners {
  /**
   * Others ask for the same list, as when a filter is applied: the screen waits for their request as for its own.
   */
  followsOthers?: boolean;
  onOtherRequest?: () => void;
}

/** Asks for what a screen shows, and never shows anything but the answer to its newest question. */
export function useRequest<Reply>(
  definition: RequestDefinition<Reply, unknown>,
  manners: RequestManners,
): GrowingView<Reply> {
  const { action, select, method, trace } = definition;
  const own = useRef<ApiObject>(undefined);

  return useAsking<Reply>({
    ...manners,
    method,
    trace,
    ask: (shown) => askFor(definition, shown, (request) => void (own.current = request)),
    follow: (takeOver) => {
      if (!manners.followsOthers) return () => undefined;
      return followRequests(action, (request) => {
        if (request === own.current) return;
        manners.onOtherRequest?.();
        takeOver(answerTo(request, select));
      });
    },
  });
}

/**
 * Shows what another has loaded, as the banner does on every page of a patient. A reply without content means that
 * there is none: it is ready, and its `reply` absent.
 */
export function useHeld<Reply>(
  definition: RequestDefinition<Reply, unknown>,
  { screen }: Pick<Manners, 'screen'>,
): Pick<RequestView<Reply>, 'status' | 'reply' | 'error' | 'isOffline' | 'isLoading' | 'retry'> {
  const held = useAppSelector(definition.select);
  const isOffline = useNetworkStatus() === false;
  const [isRetrying, setRetrying] = useState(false);

  const hasFailed = !isPresent(held.reply) && typeof held.statusCode === 'number';
  const isLoading = isRetrying || Object.keys(held).length === 0;
  const status = hasFailed ? 'failed' : 'ready';
  const retry = async () => {
    setRetrying(true);
    await load(definition, screen).finally(() => setRetrying(false));
  };
  return {
    status: isLoading ? 'loading' : status,
    reply: held.reply,
    error: hasFailed ? describeFailure(held, definition.method) : undefined,
    isOffline,
    isLoading,
    retry: isOffline ? triggerOfflineAlert : () => void retry(),
  };
}

/** There is neither an answer yet nor a failure. */
export const isAwaited = ({ status }: Pick<RequestView, 'status'>): boolean =>
  status === 'loading' || status === 'waiting';

/** Several requests of one screen, to be reloaded and timed as one. */
export const together = (...requests: readonly RequestView[]) => {
  const all = (ask: 'load' | 'refresh' | 'update') => () => requests.forEach((request) => request[ask]());
  return {
    isLoading: requests.some(({ isLoading }) => isLoading),
    isRefreshing: requests.some(({ isRefreshing }) => isRefreshing),
    load: all('load'),
    refresh: all('refresh'),
    update: all('update'),
    retry: requests.some(({ isOffline }) => isOffline) ? triggerOfflineAlert : all('load'),
  };
};

/** Times a whole screen: from its first request to the end of its last. */
export const useLoadTrace = (name: string, { isLoading }: { isLoading: boolean }) =>
  useEffect(() => (isLoading ? startTrace : stopTrace)(name), [name, isLoading]);
