import type { Action, UnknownAction } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { cancel, fork, put, take } from 'redux-saga/effects';

import { logError } from '../../foundation/crash_log';
import { asSparingAs, sparing } from './freshness';

/** A worker's steps. What comes back from a step depends on the step, which the language can't express. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Steps<Result = void> = Generator<unknown, Result, any>;

/** What a worker does with one action. */
export type Run = (action: UnknownAction) => Steps;

/** One standing wait for an action type. */
export interface Watch {
  readonly on: string;
  /** `latest`: a newer action cancels the worker that the earlier one started. */
  readonly takes: 'latest' | 'every';
  /** Names the worker in error reports. */
  readonly worker: string;
  readonly run: Run;
}

export interface Workflow {
  readonly name: string;
  readonly watches: readonly Watch[];
}

export const workflow = (name: string, ...watches: (Watch | readonly Watch[])[]): Workflow => ({
  name,
  watches: watches.flat(),
});

/** Passes an action on as others, with no request between. */
export const onAction = <A extends UnknownAction>(
  worker: string,
  on: string,
  passOn: (action: A) => readonly UnknownAction[],
): Watch => ({
  on,
  takes: 'latest',
  worker,
  *run(action) {
    for (const next of passOn(action as A)) yield put(next);
  },
});

/** Waits for each trigger and dispatches the resets. */
export const onReset = (
  worker: string,
  triggers: readonly string[],
  ...resets: (() => UnknownAction)[]
): readonly Watch[] =>
  triggers.map((on) =>
    onAction(worker, on, (trigger) => resets.map((reset) => asSparingAs(trigger, reset()))),
  );

/** A reset on the request's own type: it empties the section but leaves the request running. */
export const onOwnRequest = (worker: string, on: string, reset: () => UnknownAction): Watch => ({
  on,
  takes: 'latest',
  worker,
  *run() {
    yield put(sparing(reset()));
  },
});

function* contained({ worker, run }: Watch, action: UnknownAction, onEnd: () => void): Steps {
  try {
    yield* run(action);
  } catch (error) {
    logError(error, worker, action.type);
  } finally {
    onEnd();
  }
}

/** The watches of each action. */
type WatchTable = ReadonlyMap<string, readonly Watch[]>;

export const tableOf = (workflows: readonly Workflow[]): WatchTable => {
  const table = new Map<string, Watch[]>();
  for (const watch of workflows.flatMap(({ watches }) => watches)) {
    table.set(watch.on, [...(table.get(watch.on) ?? []), watch]);
  }
  return table;
};

/**
 * Runs all workflows from one loop: a table finds the watches of an action, instead of hundreds of waiting
 * generators each being asked. Workers start in the order of the list, within one dispatch. An error ends one
 * worker, never its watch. The table is asked for at each action, since it may have grown.
 */
export function* runWorkflows(getTable: () => WatchTable): Steps {
  const running = new Map<Watch, Task>();
  while (true) {
    const action: UnknownAction = yield take(({ type }: Action) => getTable().has(type));
    for (const watch of getTable().get(action.type) ?? []) {
      const earlier = running.get(watch);
      if (earlier?.isRunning()) yield cancel(earlier);
      // A task that has ended would hold its request and reply, tokens and patients among them.
      const task: Task = yield fork(contained, watch, action, () => running.delete(watch));
      if (watch.takes === 'latest' && task.isRunning()) running.set(watch, task);
    }
  }
}
