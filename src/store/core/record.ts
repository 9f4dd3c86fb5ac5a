import type { UnknownAction } from '@reduxjs/toolkit';

import { LOGOUT, PARTIAL_LOGOUT } from './action_types';
import { onRequest, type Body, type RequestWatchSpec } from './request';
import { requestSection, type RequestSectionSpec } from './request_section';
import type { Stored } from './stored';
import { onOwnRequest, onReset, workflow } from './workflow';

interface RecordSpec<T, Field extends string>
  extends
    RequestSectionSpec<T, Field>,
    Pick<
      RequestWatchSpec<UnknownAction>,
      'on' | 'worker' | 'takes' | 'request' | 'guard' | 'settles' | 'ofPatient' | 'isPost' | 'outdatedBy'
    > {
  saga: string;
  resetWorker: string;
  /** What empties the section, in the order of the watches; both logouts unless given. */
  resets?: readonly string[];
  /** What is stored of a reply; all of it unless given. */
  keeps?: (body: Body, action: UnknownAction) => T;
}

/**
 * A plain section and the workflow that fills it: the shape of most records. `reply` is what the readers find in the
 * stored body.
 */
export function record<Reply, Field extends string = 'data'>(spec: RecordSpec<Stored<Reply>, Field>) {
  const { on, resetWorker, resets = [LOGOUT, PARTIAL_LOGOUT], outdatedBy = [], keeps } = spec;
  const slice = requestSection<Stored<Reply>, Field>(spec);
  const reset = () => slice.reset({});

  const saga = workflow(
    spec.saga,
    onRequest({
      ...spec,
      done: (body, action) => slice.set(keeps ? keeps(body, action) : body),
      failed: slice.fail,
      outdatedBy: [...resets.filter((type) => type !== on), `${spec.name}/${spec.reset}`, ...outdatedBy],
    }),
    // One type may be request and reset at once: it empties the section and still waits for its answer.
    resets.flatMap((type) =>
      type === on ? onOwnRequest(resetWorker, on, reset) : onReset(resetWorker, [type], reset),
    ),
  );
  return [slice, saga] as const;
}
