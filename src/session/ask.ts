import type { UnknownAction } from '@reduxjs/toolkit';

import type { ApiObject } from '../api/request';
import { logCrashlytics } from '../foundation/crash_log';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../foundation/session_store';
import appStore, { type RootState } from '../store/app_store';
import { hasStarted, onceEnded, type RequestEnd } from '../store/core/request_end';
import { isPresent, type Stored } from '../store/core/stored';
import { startTrace, stopTrace } from '../telemetry/traces';
import { triggerAlert } from './alerts';
import { dispatchAction } from './dispatch';

/**
 * All that belongs to one request, written once, so that its pieces can't be mixed up. `Sent` is what the service
 * replies, where the store keeps it in another form.
 */
export interface RequestDefinition<Reply, Sent = Reply> {
  /** Called anew for each request, since its headers are those of the moment. */
  build: () => ApiObject<Sent>;
  /** The type of the action that sends it. */
  action: string;
  /**
   * The action's further members, where it does not carry the request as `payload`; `shown` is the last reply. It must
   * be this very request object, not a copy, for its end is told by it.
   */
  carry?: (request: ApiObject, shown?: Reply) => object;
  /** Where the outcome is stored. */
  select: (state: RootState) => Stored<Reply>;
  /** The back-end method in alerts and reports. */
  method: string;
  trace?: string;
  /** The record of the open patient: nothing is asked when none is open. */
  ofPatient?: boolean;
}

/**
 * What became of one request. `dropped`: the session, the patient or the list it belonged to is gone, or a newer
 * request took its place; its outcome concerns nobody any more.
 */
export type Answer<Reply> =
  /** `failure`: why a part of it is missing. */
  | { kind: 'reply'; reply: Reply; body: Stored<Reply>; failure?: unknown }
  /** `method`: the call that failed, where the answer took several. */
  | { kind: 'failure'; failure: unknown; method?: string }
  | { kind: 'dropped' };

type Select<Reply> = (state: RootState) => Stored<Reply>;

const outcomeOf = <Reply>(end: RequestEnd, select: Select<Reply>): Answer<Reply> => {
  if (end === 'dropped') return { kind: 'dropped' };
  if (end === 'unanswered') return { kind: 'failure', failure: {} };
  const body = select(appStore.getState());
  return end === 'stored' && isPresent(body.reply)
    ? { kind: 'reply', reply: body.reply as Reply, body }
    : { kind: 'failure', failure: body };
};

/** The outcome of a request that is under way, whoever sent it. */
export const answerTo = <Reply>(request: object, select: Select<Reply>): Promise<Answer<Reply>> =>
  new Promise((resolve, reject) =>
    onceEnded(request, (end) => {
      try {
        resolve(outcomeOf(end, select));
      } catch (error) {
        reject(error);
      }
    }),
  );

/**
 * Dispatches the action of a request and answers its own outcome, never that of another request which fills the same
 * section. Every request ends: a reply without content counts as a failure.
 */
export async function ask<Reply>(
  request: ApiObject,
  action: UnknownAction,
  select: Select<Reply>,
): Promise<Answer<Reply>> {
  const answer = answerTo(request, select);
  dispatchAction(action);
  // A workflow that is busy with another action takes this one right after.
  await undefined;
  if (!hasStarted(request)) throw new Error(`No workflow of the store takes a request by ${action.type}`);
  return answer;
}

const isPatientOpen = () => Boolean(getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY));

/** The same by the request's definition. */
export async function askFor<Reply>(
  { build, action, carry, select, ofPatient }: RequestDefinition<Reply, unknown>,
  shown?: Reply,
  onBuilt?: (request: ApiObject) => void,
): Promise<Answer<Reply>> {
  if (ofPatient && !isPatientOpen()) return { kind: 'dropped' };
  const request = build();
  onBuilt?.(request);
  return ask(request, { type: action, ...(carry ? carry(request, shown) : { payload: request }) }, select);
}

/** The same with its trace, for those who report a failure in their own way. */
export async function askTimed<Reply>(definition: RequestDefinition<Reply, unknown>): Promise<Answer<Reply>> {
  const { trace } = definition;
  if (trace) startTrace(trace);
  const answer = await askFor(definition);
  if (trace) stopTrace(trace);
  return answer;
}

/** Loads what several screens show, which then read it with `useHeld`. Times it, and reports a failure silently. */
export async function load<Reply>(
  definition: RequestDefinition<Reply, unknown>,
  screen: string,
): Promise<Answer<Reply>> {
  const answer = await askTimed(definition);
  if (answer.kind !== 'dropped') logCrashlytics(screen, definition.method);
  if (answer.kind === 'failure') triggerAlert(answer.failure, screen, definition.method, true);
  return answer;
}
