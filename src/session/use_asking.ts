import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { logCrashlytics, logError } from '../foundation/crash_log';
import { useNetworkStatus } from '../foundation/device';
import { whenIdle } from '../platform/idle';
import { startTrace, stopTrace } from '../telemetry/traces';
import { getOfflineErrorDetails, triggerAlert, triggerOfflineAlert, type ErrorDetails } from './alerts';
import type { Answer } from './ask';

/** How a screen wants to be served. */
export interface Manners {
  /** Names the screen in alerts and reports. */
  screen: string;
  /** Asks only when told to, as long as this holds: until a section is opened, or what it depends on is known. */
  isLazy?: boolean;
  /** Only brings up to date what the screen shows already, and so lets it appear first. */
  givesWay?: boolean;
  /** A returning connection leaves a reply that is shown alone, where it would otherwise be fetched anew. */
  asksOnce?: boolean;
  /** Asks anew whenever the screen comes back to the front, behind what it shows. */
  asksEachTime?: boolean;
  /** What is asked about, where another screen may change it: the loader then awaits whoever comes back. */
  subject?: string;
  onNewSubject?: () => void;
  /** Tells of a missing connection by the alert, too, not only in the screen. */
  alertsOffline?: boolean;
  /** Reports a failure without a dialog, as a covered screen always does. */
  silent?: boolean;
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

export interface GrowingView<Reply> extends RequestView<Reply> {
  /** As `update`, for more of a list: what is shown stays when it fails, beside the `error`. */
  more: () => void;
}

interface Question<Reply> extends Manners {
  /**
   * Sends the request; `shown` is the last reply. `isAwaited` tells at any later time whether the screen is in front
   * and waits for this answer.
   */
  ask: (shown: Reply | undefined, isAwaited: () => boolean) => Promise<Answer<Reply>>;
  method: string;
  trace?: string;
  /** Hands over what others ask in the screen's stead, from its mount on; answers how to stop. */
  follow?: (takeOver: (asked: Promise<Answer<Reply>>) => void) => () => void;
}

type Manner = 'load' | 'refresh' | 'update' | 'more';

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

/**
 * Whether no other screen covers this one (what stands in no screen is always shown), and how often it came back. Being
 * covered draws nothing anew: that would hold up the screen that covers it.
 */
const useShown = () => {
  const navigation = useContext(NavigationContext);
  const [returns, setReturns] = useState(0);
  const isCovered = useRef(false);
  const isShown = () => navigation?.isFocused() ?? true;
  useEffect(() => {
    if (!navigation) return;
    const follow = () => {
      if (isCovered.current && navigation.isFocused()) setReturns((count) => count + 1);
      isCovered.current = !navigation.isFocused();
    };
    // A page that was drawn ahead gets another `navigation` when it is opened.
    follow();
    const stops = [navigation.addListener('blur', follow), navigation.addListener('focus', follow)];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
  return { isShown, returns };
};

/**
 * The road of all that screens fetch: check the network, start the trace, ask, stop the trace, show the reply or raise
 * the alert. It asks when the device is first online, and again whenever the connection comes back. Of several
 * questions only the last one's answer counts. A covered screen asks nothing, since the session may name another
 * document by then; what it missed it asks for when it is shown again.
 */
export function useAsking<Reply>(question: Question<Reply>): GrowingView<Reply> {
  const isConnected = useNetworkStatus();
  const { isShown, returns } = useShown();
  const hasMissed = useRef(false);
  const [state, setState] = useState<State<Reply>>({});
  const [wish, setWish] = useState<{ manner: Manner }>();
  const newest = useRef<Promise<Answer<Reply>>>(undefined);
  const askedAbout = useRef(question.subject);
  const status = statusOf(state);

  const settle = useEffectEvent((answer: Answer<Reply>, manner: Manner) => {
    const { screen, silent = !isShown() } = question;
    const method = (answer.kind === 'failure' && answer.method) || question.method;
    if (!isShown() && answer.kind !== 'reply') hasMissed.current = true;
    if (answer.kind === 'dropped') {
      // A covered screen keeps its loader, since it asks again when it comes back.
      if (manner === 'load' && !isShown()) return;
      return setState(({ reply }) => ({ reply, hasFailed: reply === undefined }));
    }
    logCrashlytics(screen, method);
    if (answer.kind === 'reply' && !answer.failure) return setState({ reply: answer.reply });
    const error = triggerAlert(answer.failure, screen, method, silent);
    const come = answer.kind === 'reply' && answer.reply;
    setState(({ reply }) => ({ reply: come || reply, hasFailed: manner !== 'more', error }));
  });

  /** Waits for an answer in place of any that is awaited so far. */
  const take = useEffectEvent(async (asked: Promise<Answer<Reply>>, manner: Manner) => {
    const { screen, method, trace } = question;
    newest.current = asked;
    askedAbout.current = question.subject;
    setState(({ reply }) => ({ reply, pending: manner }));
    const answer = await asked.catch((error: unknown): Answer<Reply> => {
      logError(error, screen, method);
      return { kind: 'dropped' };
    });
    // A newer request has taken over the trace and the screen, or the screen is gone.
    if (newest.current !== asked) return;
    if (trace) stopTrace(trace);
    settle(answer, manner);
  });

  const run = useEffectEvent((manner: Manner) => {
    if (isConnected === false) {
      if (manner === 'update' && status === 'ready') return;
      if (question.alertsOffline) triggerOfflineAlert();
      const error = getOfflineErrorDetails();
      setState(({ reply }) => ({ reply, hasFailed: manner !== 'more', error }));
      return;
    }
    if (question.trace) startTrace(question.trace);
    const asked: Promise<Answer<Reply>> = question.ask(
      state.reply,
      () => newest.current === asked && isShown(),
    );
    void take(asked, manner);
  });

  const followConnection = useEffectEvent(() => {
    // Until the device answers, its connection is unknown: neither online nor offline.
    if (question.isLazy || typeof isConnected !== 'boolean') return;
    hasMissed.current = !isShown();
    if (!isShown()) return;
    const isReady = status === 'ready';
    if (!isReady || !question.asksOnce) run(isReady ? 'update' : 'load');
  });
  /** What was asked for by hand and cut off needs no hand again. */
  const resume = useEffectEvent(() => {
    if (!question.isLazy || !isConnected || (status !== 'loading' && status !== 'failed')) return;
    hasMissed.current = !isShown();
    if (isShown()) run('load');
  });
  const comeBack = useEffectEvent(() => {
    if (!isShown()) return;
    if (question.isLazy) return hasMissed.current ? resume() : undefined;
    if (status !== 'waiting' && askedAbout.current !== question.subject) {
      question.onNewSubject?.();
      return setWish({ manner: 'load' });
    }
    const asksAgain = question.asksEachTime && status !== 'waiting' && !state.pending;
    if (hasMissed.current || asksAgain) followConnection();
  });

  /** A missing connection is told of at once. */
  const inTurn = useEffectEvent((task: () => void) => {
    if (question.givesWay && isConnected) return whenIdle(task);
    task();
  });

  useEffect(() => inTurn(() => followConnection()), [isConnected, question.isLazy]);
  useEffect(() => resume(), [isConnected]);
  useEffect(() => inTurn(() => comeBack()), [returns]);
  useEffect(() => {
    if (wish) run(wish.manner);
  }, [wish]);
  const followOthers = useEffectEvent(() => question.follow?.((asked) => void take(asked, 'load')));
  useEffect(() => followOthers(), []);
  useEffect(() => () => void (newest.current = undefined), []);

  const asks = useMemo(() => {
    const asking = (manner: Manner) => () => setWish({ manner });
    return {
      load: asking('load'),
      refresh: asking('refresh'),
      update: asking('update'),
      more: asking('more'),
    };
  }, []);
  return {
    status,
    reply: state.reply,
    error: state.error,
    isOffline: isConnected === false,
    isLoading: state.pending !== undefined,
    isRefreshing: state.pending === 'refresh',
    ...asks,
    retry: isConnected === false ? triggerOfflineAlert : asks.load,
  };
}
