import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put } from 'redux-saga/effects';

import type { ApiObject } from '../../api/request';
import { apiManager } from '../../api/transport';
import { takeTicket, type TicketOptions } from './freshness';
import { reportEnd, reportStart, type RequestEnd } from './request_end';
import { asStoredFailure, isPresent, type Stored } from './stored';
import type { Steps, Watch } from './workflow';

/** A reply body before anything is known of it but that it may hold a `reply`. */
export type Body = { reply?: unknown } & Record<string, unknown>;

/** For lists in which a null is no record. In a list of the chart it may stand for a fact, and counts as a failure. */
export const withoutNulls = <Item>(body: Body): Stored<Item[]> => ({
  ...body,
  reply: Array.isArray(body.reply) ? body.reply.filter((item) => item !== null) : undefined,
});

const guards = {
  none: () => true,
  body: isPresent,
  reply: (body: Body | undefined) => isPresent(body?.reply),
};

export interface RequestWatchSpec<A extends UnknownAction> {
  on: string;
  worker: string;
  takes?: Watch['takes'];
  /** Where the action carries the request object: the name of a member, `payload` unless given, or a way to it. */
  request?: string | ((action: A) => ApiObject | undefined);
  /** Dispatched before the request is sent. */
  first?: () => UnknownAction;
  /** What the reply must hold to be stored. */
  guard?: keyof typeof guards | ((body: Body) => boolean);
  done: (body: Body, action: A) => UnknownAction | readonly UnknownAction[];
  failed: (failure: unknown, action: A) => UnknownAction | readonly UnknownAction[];
  /** A reply that the guard refuses counts as a failure: for sections with a loading mark of their own. */
  settles?: boolean;
  /** What outdates the outcome, besides the logouts. */
  outdatedBy?: readonly string[];
  ofPatient?: boolean;
  /** Tells apart the requests of one watch that don't concern each other, as those of different documents. */
  entry?: (action: A) => string | number | undefined;
  newestOnly?: boolean;
  /** Posts change something at the practice: only a logout makes their outcome unwanted. */
  isPost?: boolean;
  send?: (request: ApiObject) => Promise<{ data: unknown } | undefined>;
}

/** The road of one request: take the request object, send it, store the reply or the failure. */
export function onRequest<A extends UnknownAction>(spec: RequestWatchSpec<A>): Watch {
  const { on, worker, takes = 'latest', guard = 'reply' } = spec;
  const passes = typeof guard === 'function' ? guard : (guards[guard] as (body: Body) => boolean);
  const { request: carrier = 'payload' } = spec;
  const requestOf =
    typeof carrier === 'function' ? carrier : (action: A) => action[carrier] as ApiObject | undefined;

  function* run(taken: UnknownAction): Steps {
    const action = taken as A;
    const request = requestOf(action);
    if (!request) return;

    const stillWanted = takeTicket(ticketOptions(spec, action, request));
    let end: RequestEnd = 'dropped';
    reportStart(on, request);
    try {
      if (spec.first) yield put(spec.first());
      const response: { data: Body } | undefined = yield call(spec.send ?? apiManager, request);
      if (!stillWanted()) return;
      // A call that settles without a response fails here, but for the guard that asks for a reply: that one refuses.
      const body = guard === 'reply' ? (response?.data as Body) : (response as { data: Body }).data;
      // The JSON text "null" is no content, and nobody could read it.
      const answered = body !== null && passes(body);
      const refusal = () => (spec.settles ? spec.failed(asStoredFailure(undefined), action) : []);
      for (const stored of [answered ? spec.done(body, action) : refusal()].flat()) yield put(stored);
      end = answered ? 'stored' : 'unanswered';
    } catch (caught) {
      if (!stillWanted()) return;
      for (const stored of [spec.failed(asStoredFailure(caught), action)].flat()) yield put(stored);
      end = 'failed';
    } finally {
      reportEnd(request, end);
    }
  }

  return { on, worker, takes, run };
}

function ticketOptions<A extends UnknownAction>(
  spec: RequestWatchSpec<A>,
  action: A,
  request: ApiObject,
): TicketOptions {
  if (spec.isPost) return {};
  return {
    outdatedBy: spec.outdatedBy,
    ofPatient: spec.ofPatient,
    // The newest of a watch that takes the latest has cancelled the others already.
    list: spec.takes === 'every' ? `${spec.on} ${spec.entry?.(action) ?? ''}` : undefined,
    url: `${request.url} ${JSON.stringify(request.params ?? {})}`,
    newestOnly: spec.newestOnly,
  };
}
