import type { UnknownAction } from '@reduxjs/toolkit';

import type { ApiObject } from '../../api/request';
import { LOGOUT } from '../../store/core/action_types';
import { onRequest, type RequestWatchSpec } from '../../store/core/request';
import { onReset, type Watch } from '../../store/core/workflow';
import { apiManager, readableStreamManager } from '../request';
import { actionOf, outcomesOf, type ChartSection } from './chart_section';

type Payload = ApiObject & Record<string, unknown>;

export interface ChartRequest extends Partial<
  Pick<RequestWatchSpec<UnknownAction>, 'takes' | 'outdatedBy' | 'ofPatient'>
> {
  on: string;
  worker: string;
  /** The payload's member that names the entry. */
  keyedBy?: string;
  /** The member under which the outcome carries it; `key` unless given. */
  as?: string;
  /** An outcome always names its entry, or never; unless given, it does when list and request know one. */
  form?: 'keyed' | 'whole';
  /** What the failure action carries of the failure. */
  failureKeeps?: 'data' | 'nothing';
  /** The answer is an image, stored as a data URI. */
  isImage?: boolean;
  /** Only a logout makes the outcome unwanted, no reset and no other patient. */
  keepsLateReply?: boolean;
}

const readImage = async (request: ApiObject) => ({ data: await readableStreamManager(request) });

/** The request of one list, as its section's handlers expect the outcome. */
export function onChartRequest<S>(
  section: ChartSection<S>,
  field: keyof S & string,
  spec: ChartRequest,
): Watch {
  const list = section.lists[field];
  if (!list) throw new Error(`${section.name} has no list ${field}`);
  const names = outcomesOf(list);
  const [success, failure] = [actionOf(section, names.success), actionOf(section, names.failure)];
  const { keyedBy = 'key', as = 'key', form = list.wholeOnly && 'whole', failureKeeps } = spec;

  const outcome = (action: UnknownAction, data: unknown) => {
    const key = (action.payload as Payload | undefined)?.[keyedBy];
    return form === 'keyed' || (!form && key) ? { data, [as]: key } : data;
  };

  return onRequest({
    on: spec.on,
    worker: spec.worker,
    takes: spec.takes ?? 'every',
    send: spec.isImage ? readImage : apiManager,
    guard: 'none',
    ofPatient: spec.ofPatient ?? true,
    isPost: spec.keepsLateReply,
    outdatedBy: [...(list.reset ? [`${section.name}/${list.reset}`] : []), ...(spec.outdatedBy ?? [])],
    entry: (action) => (action.payload as Payload)[keyedBy] as string | undefined,
    done: (body, action) => success(outcome(action, body)),
    failed: (error, action) => {
      if (failureKeeps === 'nothing') return failure();
      return failure(outcome(action, failureKeeps === 'data' ? (error as { data?: unknown }).data : error));
    },
  });
}

/** Empties lists of a section, on the full logout and on further triggers of its own. */
export const onChartReset = (
  worker: string,
  resets: readonly (readonly [section: { name: string }, handler: string])[],
  ...triggers: string[]
) =>
  onReset(
    worker,
    [LOGOUT, ...triggers],
    ...resets.map(
      ([of, handler]) =>
        () =>
          actionOf(of, handler)({}),
    ),
  );
