import type { UnknownAction } from '@reduxjs/toolkit';

import type { ApiObject } from '../../api/request';
import { LOGOUT } from '../../store/core/action_types';
import { onRequest, type RequestWatchSpec } from '../../store/core/request';
import { onReset, type Watch } from '../../store/core/workflow';
import { apiManager, readableStreamManager } from '../request';
import { outcomesOf } from './chart_list';
import { actionOf, type ChartSection } from './chart_section';

type Payload = ApiObject & Record<string, unknown>;

export interface ChartRequest extends Pick<RequestWatchSpec<UnknownAction>, 'takes' | 'ofPatient'> {
  on: string;
  worker: string;
  /** The payload's members that every outcome carries along; unless given, the id of a list that is kept by ids. */
  carries?: readonly string[];
  /** An outcome never names an entry, or may do so, where the list itself does otherwise. */
  wholeOnly?: boolean;
  /** What the failure action carries of the failure; one that goes to the entry of a `key` carries all of it. */
  failureKeeps?: 'data' | 'nothing';
  /** The answer is an image, stored as a data URI. */
  isImage?: boolean;
  /** Only a logout makes the outcome unwanted, no reset and no other patient. */
  keepsLateReply?: boolean;
}

const readImage = async (request: ApiObject) => ({ data: await readableStreamManager(request) });

const kept = {
  all: (failure: unknown) => failure,
  data: (failure: unknown) => (failure as { data?: unknown }).data,
  nothing: () => undefined,
};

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
  const { keyedBy = 'key', wholeOnly = false } = 'byId' in list ? {} : list;
  const { carries = 'byId' in list ? [list.byId] : undefined, failureKeeps = 'all' } = spec;

  const payloadOf = (action: UnknownAction) => action.payload as Payload;
  const keyOf = (action: UnknownAction) =>
    carries || (spec.wholeOnly ?? wholeOnly) ? undefined : payloadOf(action)[keyedBy];
  const outcome = (action: UnknownAction, data: unknown) => {
    if (carries) return { data, ...Object.fromEntries(carries.map((id) => [id, payloadOf(action)[id]])) };
    const key = keyOf(action);
    return key ? { data, key } : data;
  };

  return onRequest({
    on: spec.on,
    worker: spec.worker,
    takes: spec.takes ?? 'every',
    send: spec.isImage ? readImage : apiManager,
    guard: 'none',
    settles: true,
    ofPatient: spec.ofPatient ?? true,
    isPost: spec.keepsLateReply,
    outdatedBy: list.reset ? [`${section.name}/${list.reset}`] : [],
    entry: (action) => (carries ?? [keyedBy]).map((id) => payloadOf(action)[id] ?? '').join(' '),
    done: (body, action) => success(outcome(action, body)),
    failed: (error, action) => failure(outcome(action, keyOf(action) ? error : kept[failureKeeps](error))),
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
