import type { UnknownAction } from '@reduxjs/toolkit';

import type { ApiObject } from '../api/request';
import appStore, { type RootState } from '../store/app_store';
import { whenEnded } from '../store/core/request_end';
import { isPresent, type Stored } from '../store/core/stored';
import { dispatchAction } from './dispatch';

/**
 * What became of one request. `dropped`: the session, the patient or the list it belonged to is gone, or a newer
 * request took its place; its outcome concerns nobody any more.
 */
export type Answer<Reply> = Outcome<Reply> | { kind: 'dropped' };
type Outcome<Reply> =
  { kind: 'reply'; reply: Reply; body: Stored<Reply> } | { kind: 'failure'; failure: unknown };

/** What a section holds now, as an answer: anything without a reply is a failure. */
export const readAnswer = <Reply>(select: (state: RootState) => Stored<Reply>): Outcome<Reply> => {
  const body = select(appStore.getState());
  return isPresent(body.reply)
    ? { kind: 'reply', reply: body.reply as Reply, body }
    : { kind: 'failure', failure: body };
};

/**
 * Dispatches the action of a request and answers its own outcome, never that of another request which fills the same
 * section. Every request ends: a reply without content counts as a failure. The action must carry this very request
 * object, not a copy, for its end is told by it.
 */
export async function ask<Reply>(
  request: ApiObject,
  action: UnknownAction,
  select: (state: RootState) => Stored<Reply>,
): Promise<Answer<Reply>> {
  const ended = whenEnded(request);
  dispatchAction(action);
  const end = await ended;
  if (end === 'dropped') return { kind: 'dropped' };
  if (end === 'unanswered') return { kind: 'failure', failure: {} };
  return end === 'stored' ? readAnswer(select) : { kind: 'failure', failure: select(appStore.getState()) };
}
