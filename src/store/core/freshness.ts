import type { Middleware, UnknownAction } from '@reduxjs/toolkit';

import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../../foundation/session_store';
import { LOGOUT, PARTIAL_LOGOUT } from './action_types';

/*
 * An answer belongs to its question. On a slow network an earlier answer must not show as another patient's,
 * document's, practice's or user's. So a worker takes a ticket when it starts and asks it before it stores anything.
 */

/** How often each action that outdates running requests has been dispatched. */
const dispatched = new Map<string, number>([
  [LOGOUT, 0],
  [PARTIAL_LOGOUT, 0],
]);

/** The newest request of each list. */
const newest = new Map<string, { turn: number; url: string }>();
let turns = 0;

const namedPatient = () =>
  String(getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.PATIENT_ID_KEY) ?? '');

/** A reset that a request brings about itself must not outdate that very request. */
const SPARING = 'sparesRunningRequests';
export const sparing = (action: UnknownAction): UnknownAction => ({ ...action, [SPARING]: true });

/** For a reset that another one brings about. */
export const asSparingAs = (cause: UnknownAction, action: UnknownAction): UnknownAction =>
  cause[SPARING] ? sparing(action) : action;

export const countOutdating: Middleware = () => (next) => (action) => {
  const { type, [SPARING]: spares } = action as UnknownAction;
  const count = dispatched.get(type);
  if (count !== undefined && !spares) dispatched.set(type, count + 1);
  if (type === LOGOUT || type === PARTIAL_LOGOUT) newest.clear();
  return next(action);
};

export interface TicketOptions {
  /** Action types after which the outcome no longer counts, besides the two logouts. */
  outdatedBy?: readonly string[];
  /** The outcome shows one patient's record: opening another patient outdates it. */
  ofPatient?: boolean;
  /** Requests of one list: a newer one for another URL outdates this one. */
  list?: string;
  url?: string;
  /** A newer request of the list outdates this one even for the same URL. */
  newestOnly?: boolean;
}

/** Answers, at any later time, whether the outcome of a request that starts now may still be stored. */
export function takeTicket({ outdatedBy = [], ofPatient, list, url = '', newestOnly }: TicketOptions = {}) {
  const types = [LOGOUT, PARTIAL_LOGOUT, ...outdatedBy];
  for (const type of types) if (!dispatched.has(type)) dispatched.set(type, 0);
  const count = () => types.reduce((sum, type) => sum + (dispatched.get(type) ?? 0), 0);

  const turn = ++turns;
  if (list) newest.set(list, { turn, url });
  const [countThen, patient] = [count(), namedPatient()];

  return (): boolean => {
    if (count() !== countThen || (ofPatient && namedPatient() !== patient)) return false;
    const last = list ? newest.get(list) : undefined;
    return !last || last.turn === turn || (!newestOnly && last.url === url);
  };
}
