import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useRef, useState } from 'react';

import type { ApiObject } from '../api/request';
import { useNetworkStatus } from '../foundation/device';
import type { RootState } from '../store/app_store';
import type { Stored } from '../store/core/stored';
import { startTrace, stopTrace } from '../telemetry/traces';
import { getOfflineErrorDetails, triggerAlert, triggerOfflineAlert, type ErrorDetails } from './alerts';
import { ask } from './ask';

interface RequestSpec<Reply> {
  /** Built anew for each request, since its headers are those of the moment. Nothing: there is nothing to ask for. */
  build: () => ApiObject | undefined;
  /** The action type, or the action of a request that doesn't travel plainly as `payload`. */
  action: string | ((request: ApiObject) => UnknownAction);
  select: (state: RootState) => Stored<Reply>;
  /** Names of the screen and of the back-end method in alerts and reports. */
  screen: string;
  method: string;
  trace?: string;
  /** Reports a failure without a dialog; the section's own error view tells of it. */
  silent?: boolean;
  /** Waits for `load` instead of asking as soon as the device is online. */
  isLazy?: boolean;
}

export interface RequestView<Reply> {
  /** `waiting`: not asked yet. A reload keeps the reply on the screen. */
  status: 'waiting' | 'loading' | 'ready' | 'failed';
  reply?: Reply;
  error?: ErrorDetails;
  isOffline: boolean;
  /** A reload asked for by the user, with the earlier reply still shown. */
  isRefreshing: boolean;
  load: () => void;
  refresh: () => void;
}

type State<Reply> = Pick<RequestView<Reply>, 'status' | 'reply' | 'error' | 'isRefreshing'>;

/**
 * The road of a data screen: check the network, start the trace, build and dispatch the request, wait for its own
 * outcome, stop the trace, show the reply or raise the alert. It asks once when the device is first online, and again
 * whenever the connection comes back.
 */
export function useRequest<Reply>(spec: RequestSpec<Reply>): RequestView<Reply> {
  const isConnected = useNetworkStatus();
  const [state, setState] = useState<State<Reply>>({ status: 'waiting', isRefreshing: false });
  const latest = useRef(spec);
  const attempt = useRef(0);

  useEffect(() => {
    latest.current = spec;
  });
  useEffect(() => () => void (attempt.current = -1), []);

  const run = useCallback(
    async (isRefresh: boolean) => {
      const { build, action, select, screen, method, trace, silent } = latest.current;
      if (!isConnected) {
        if (isRefresh) triggerOfflineAlert();
        setState((before) =>
          before.reply ? before : { status: 'failed', error: getOfflineErrorDetails(), isRefreshing: false },
        );
        return;
      }
      const request = build();
      if (!request) return;

      const mine = ++attempt.current;
      setState((before) => ({ status: 'loading', reply: before.reply, isRefreshing: isRefresh }));
      if (trace) startTrace(trace);
      const answer = await ask(
        request,
        typeof action === 'string' ? { type: action, payload: request } : action(request),
        select,
      );
      if (trace) stopTrace(trace);
      if (attempt.current !== mine) return;

      if (answer.kind === 'reply') {
        setState({ status: 'ready', reply: answer.reply, isRefreshing: false });
      } else {
        const error =
          answer.kind === 'failure' ? triggerAlert(answer.failure, screen, method, silent) : undefined;
        setState({ status: 'failed', error, isRefreshing: false });
      }
    },
    [isConnected],
  );

  const { isLazy } = spec;
  useEffect(() => {
    // Until the device answers, its connection is unknown: neither online nor offline.
    if (!isLazy && typeof isConnected === 'boolean') void run(false);
  }, [isConnected, isLazy, run]);

  return {
    ...state,
    isOffline: isConnected === false,
    load: useCallback(() => void run(false), [run]),
    refresh: useCallback(() => void run(true), [run]),
  };
}
