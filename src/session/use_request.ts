import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import type { ApiObject } from '../api/request';
import { logCrashlytics, logError } from '../foundation/crash_log';
import { useNetworkStatus } from '../foundation/device';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../foundation/session_store';
import type { RootState } from '../store/app_store';
import type { Stored } from '../store/core/stored';
import { startTrace, stopTrace } from '../telemetry/traces';
import { getOfflineErrorDetails, triggerAlert, triggerOfflineAlert, type ErrorDetails } from './alerts';
import { ask, readAnswer, type Answer } from './ask';

export interface RequestSpec<Reply, Request extends ApiObject = ApiObject> {
  /** Called anew for each request, since its headers are those of the moment. */
  build: () => Request;
  /** The type of an action that carries the request as its payload, or the action itself; `shown` is the last reply. */
  action: string | ((request: Request, shown?: Reply) => UnknownAction);
  select: (state: RootState) => Stored<Reply>;
  /** Names of the screen and of the back-end method in alerts and reports. */
  screen: string;
  method: string;
  trace?: string;
  /** The record of the open patient: nothing is asked when none is open. */
  ofPatient?: boolean;
  /** Reports a failure without a dialog. Read when the failure comes, so that a covered screen may fall silent. */
  silent?: boolean;
  /** Asks only when told to, as long as this holds: until a section is opened, or what it depends on is known. */
  isLazy?: boolean;
  /** A returning connection leaves a reply that is shown alone, where it would otherwise be fetched anew. */
  asksOnce?: boolean;
  /** Tells of a missing connection by the alert, too, not only in the screen. */
  alertsOffline?: boolean;
  /** Another request is filling the section, as when a filter is applied: its outcome is taken like an own one. */
  isFilledElsewhere?: boolean;
}

export interface RequestView<Reply = unknown> {
  /** `waiting`: not asked yet. */
  status: 'waiting' | 'loading' | 'ready' | 'failed';
  /** The last reply, whatever the status. */
  reply?: Reply;
  /** Absent for an answer that was dropped, which nobody was told of. */
  error?: ErrorDetails;
  isOffline: boolean;
  /** A request is under way, be it unseen behind an earlier reply. */
  isLoading: boolean;
  isRefreshing: boolean;
  /** Asks with the values of the next render, so it may follow a `setState`. Shows the loader. */
  load: () => void;
  /** The same for the pull on a list, which stays in place. */
  refresh: () => void;
  /** The same without a sign of it, as when the screen comes back to the front. */
  update: () => void;
  /** "Try Again": without a connection only the alert. */
  retry: () => void;
}

type Manner = 'load' | 'refresh' | 'update';

interface State<Reply> {
  pending?: Manner;
  reply?: Reply;
  hasFailed?: boolean;
  error?: ErrorDetails;
}

const statusOf = ({ pending, hasFailed, reply }: State<unknown>): RequestView['status'] => {
  if (hasFailed) return 'failed';
  if (reply !== undefined && pending !== 'load') return 'ready';
  return pending ? 'loading' : 'waiting';
};

const isPatientOpen = () => Boolean(getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY));

/**
 * The road of a data screen: check the network, start the trace, build and dispatch the request, wait for its own
 * outcome, stop the trace, show the reply or raise the alert. It asks when the device is first online, and again
 * whenever the connection comes back.
 */
export function useRequest<Reply, Request extends ApiObject = ApiObject>(
  spec: RequestSpec<Reply, Request>,
): RequestView<Reply> {
  const { isLazy, isFilledElsewhere = false } = spec;
  const isConnected = useNetworkStatus();
  const [state, setState] = useState<State<Reply>>({});
  const [wish, setWish] = useState<{ manner: Manner }>();
  const newest = useRef<ApiObject>(undefined);
  const wasFilled = useRef(false);
  const status = isFilledElsewhere ? 'loading' : statusOf(state);

  const settle = useEffectEvent((answer: Answer<Reply>) => {
    const { screen, method, silent } = spec;
    if (answer.kind === 'dropped')
      return setState(({ reply }) => ({ reply, hasFailed: reply === undefined }));
    logCrashlytics(screen, method);
    if (answer.kind === 'reply') return setState({ reply: answer.reply });
    const error = triggerAlert(answer.failure, screen, method, silent);
    setState(({ reply }) => ({ reply, hasFailed: true, error }));
  });

  const run = useEffectEvent(async (manner: Manner) => {
    const { build, action, select, screen, method, trace } = spec;
    if (isConnected === false) {
      if (manner === 'update' && status === 'ready') return;
      if (spec.alertsOffline) triggerOfflineAlert();
      setState(({ reply }) => ({ reply, hasFailed: true, error: getOfflineErrorDetails() }));
      return;
    }
    if (spec.ofPatient && !isPatientOpen()) return settle({ kind: 'dropped' });

    const request = build();
    newest.current = request;
    setState(({ reply }) => ({ reply, pending: manner }));
    if (trace) startTrace(trace);
    const answer = await ask(
      request,
      typeof action === 'string' ? { type: action, payload: request } : action(request, state.reply),
      select,
    ).catch((error: unknown): Answer<Reply> => {
      logError(error, screen, method);
      return { kind: 'dropped' };
    });
    // A newer request has taken over the trace and the screen, or the screen is gone.
    if (newest.current !== request) return;
    if (trace) stopTrace(trace);
    settle(answer);
  });

  const followConnection = useEffectEvent(() => {
    // Until the device answers, its connection is unknown: neither online nor offline.
    if (isLazy || isFilledElsewhere || typeof isConnected !== 'boolean') return;
    const isShown = status === 'ready';
    if (!isShown || !spec.asksOnce) void run(isShown ? 'update' : 'load');
  });

  const takeOther = useEffectEvent(() => {
    const answer = readAnswer(spec.select);
    // A logout leaves the section empty, which is no outcome.
    if (answer.kind === 'reply' || typeof (answer.failure as Stored).statusCode === 'number') settle(answer);
  });

  useEffect(() => followConnection(), [isConnected, isLazy]);
  useEffect(() => {
    if (wish) void run(wish.manner);
  }, [wish]);
  useEffect(() => {
    if (wasFilled.current && !isFilledElsewhere) takeOther();
    wasFilled.current = isFilledElsewhere;
  }, [isFilledElsewhere]);
  useEffect(() => () => void (newest.current = undefined), []);

  const asks = useMemo(() => {
    const asking = (manner: Manner) => () => setWish({ manner });
    return { load: asking('load'), refresh: asking('refresh'), update: asking('update') };
  }, []);
  return {
    status,
    reply: state.reply,
    error: state.error,
    isOffline: isConnected === false,
    isLoading: isFilledElsewhere || state.pending !== undefined,
    isRefreshing: state.pending === 'refresh',
    ...asks,
    retry: isConnected === false ? triggerOfflineAlert : asks.load,
  };
}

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
