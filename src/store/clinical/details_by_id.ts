import type { ApiObject } from '../../api/request';
import { LOGOUT, PARTIAL_LOGOUT } from '../core/action_types';
import { onRequest, type Body, type RequestWatchSpec } from '../core/request';
import { section, typeOf, type AppAction } from '../core/section';
import { onReset, workflow } from '../core/workflow';

/*
 * Sections that keep one entry for each document or result, some with a single record beside the entries. A section's
 * own request action marks the entry or the record as loading and sends the request.
 */

type Payload = ApiObject & Record<string, unknown>;
type Asked = AppAction<Payload>;

interface Outcome<S> extends Pick<RequestWatchSpec<Asked>, 'worker' | 'takes' | 'guard' | 'ofPatient'> {
  field: keyof S & string;
  /** Names of the section's actions for a request, a reply and a failure. */
  handlers: readonly [request: string, success: string, failure: string];
}

interface Entries<S> extends Outcome<S> {
  entry: (data: unknown, isLoading: boolean, isError: boolean) => unknown;
  /** Marks the section while any entry is awaited. */
  flag?: keyof S & string;
  /** The member that names the entry in the request's payload, and the one in the outcome's. */
  key?: string;
  outcomeKey?: string;
  /** The payload is the request object itself, not a record that holds it as `data`. */
  isRequest?: boolean;
}

interface Single<S> extends Outcome<S> {
  loading: keyof S & string;
  complete: keyof S & string;
  /** What is stored of a reply; all of it unless given. */
  keeps?: (body: Body) => unknown;
}

interface DetailsSpec<S> {
  name: string;
  /** Makes the state anew for each reset: screens act on a change of reference. */
  initial: () => S;
  entries: Entries<S>;
  single?: Single<S>;
  /** Empties the whole section; `resetEntries` leaves the single record alone. */
  reset: string;
  resetEntries?: string;
  saga: string;
  resetWorker: string;
}

type Handler<S> = (state: S, payload: unknown) => S;

function entryHandlers<S>(spec: Entries<S>): Record<string, Handler<S>> {
  const { field, entry, flag, key = 'id', outcomeKey = key } = spec;
  const [request, success, failure] = spec.handlers;
  const put = (state: S, id: unknown, value: unknown, isLoading: boolean): S => ({
    ...state,
    [field]: { ...state[field], [String(id)]: value },
    ...(flag && { [flag]: isLoading }),
  });
  const settled =
    (isError: boolean): Handler<S> =>
    (state, payload) => {
      const { data, [outcomeKey]: id } = payload as Payload;
      return put(state, id, entry(data, false, isError), false);
    };
  return {
    [request]: (state, payload) => put(state, (payload as Payload)[key], entry({}, true, false), true),
    [success]: settled(false),
    [failure]: settled(true),
  };
}

function singleHandlers<S>({ field, loading, complete, handlers }: Single<S>): Record<string, Handler<S>> {
  const [request, success, failure] = handlers;
  const settled: Handler<S> = (state, content) => ({
    ...state,
    [field]: content,
    [loading]: false,
    [complete]: true,
  });
  return {
    [request]: (state) => ({ ...state, [loading]: true, [complete]: false }),
    [success]: settled,
    [failure]: settled,
  };
}

export function detailsById<S extends object>(spec: DetailsSpec<S>) {
  const { name, initial, entries, single, reset, resetEntries } = spec;
  const slice = section(name, initial(), {
    ...entryHandlers(entries),
    ...(single && singleHandlers(single)),
    ...(resetEntries && {
      [resetEntries]: (state: S) => ({
        ...state,
        [entries.field]: {},
        ...(entries.flag && { [entries.flag]: false }),
      }),
    }),
    [reset]: initial,
  });

  const action = (handler: string, payload: unknown): AppAction => ({
    type: typeOf(slice, handler),
    payload,
  });
  const resetting = typeOf(slice, reset);

  const entryWatch = () => {
    const { key = 'id', outcomeKey = key, isRequest, handlers } = entries;
    const [request, success, failure] = handlers;
    const idOf = ({ payload }: Asked) => payload?.[key] as string | number;
    const outcome = (data: unknown, asked: Asked) => ({ data, [outcomeKey]: idOf(asked) });
    return onRequest<Asked>({
      takes: 'every',
      ...entries,
      on: typeOf(slice, request),
      request: ({ payload }) => (isRequest ? payload : (payload?.data as ApiObject | undefined)),
      entry: idOf,
      done: (body, asked) => action(success, outcome(body, asked)),
      failed: (error, asked) => action(failure, outcome(error, asked)),
      settles: true,
      outdatedBy: [resetting, ...(resetEntries ? [typeOf(slice, resetEntries)] : [])],
    });
  };

  const singleWatch = ({ keeps, handlers: [request, success, failure], ...outcome }: Single<S>) =>
    onRequest<Asked>({
      ...outcome,
      on: typeOf(slice, request),
      done: (body) => action(success, keeps ? keeps(body) : body),
      failed: (error) => action(failure, error),
      settles: true,
      outdatedBy: [resetting],
    });

  const saga = workflow(
    spec.saga,
    entryWatch(),
    onReset(spec.resetWorker, [LOGOUT, PARTIAL_LOGOUT], () => action(reset, {})),
    single ? singleWatch(single) : [],
  );
  return [slice, saga] as const;
}
