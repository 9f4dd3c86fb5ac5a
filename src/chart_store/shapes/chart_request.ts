import type { UnknownAction } from '@reduxjs/toolkit';

import type { ApiObject } from '../../api/request';
import { LOGOUT } from '../../store/core/action_types';
import { onRequest, type RequestWatchSpec } from '../../store/core/request';
import { onReset, type Watch } from '../../store/core/workflow';
import { apiManager } from '../request';
import { actionOf, type ChartSection } from './chart_section';

type Payload = ApiObject & Record<string, unknown>;

interface ChartRequest extends Partial<
  Pick<RequestWatchSpec<UnknownAction>, 'takes' | 'outdatedBy' | 'ofPatient' | 'send'>
> {
  on: string;
  worker: string;
  /** The payload's member that names the entry. */
  keyedBy?: string;
  /** The member under which the outcome carries it; `key` unless given. */
  as?: string;
  /** An outcome always names its entry, or never; otherwise it does when the request has one. */
  form?: 'keyed' | 'whole';
  /** What the failure action carries of the failure. */
  failureKeeps?: 'data' | 'nothing';
}

/** The request of one list, as its section's handlers expect the outcome. */
export function onChartRequest<S>(
  section: ChartSection<S>,
  field: keyof S & string,
  spec: ChartRequest,
): Watch {
  const list = section.lists[field];
  if (!list) throw new Error(`${section.name} has no list ${field}`);
  const [success, failure] = [actionOf(section, list.success), actionOf(section, list.failure)];
  const { keyedBy = 'key', as = 'key', form, failureKeeps } = spec;

  const outcome = (action: UnknownAction, data: unknown) => {
    const key = (action.payload as Payload | undefined)?.[keyedBy];
    return form === 'keyed' || (!form && key) ? { data, [as]: key } : data;
  };

  return onRequest({
    ofPatient: true,
    takes: 'every',
    send: apiManager,
    ...spec,
    guard: 'none',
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
