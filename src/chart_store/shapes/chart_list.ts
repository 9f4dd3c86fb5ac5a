export type Handler<S> = (state: S, payload: unknown) => S;

/** What can happen to a list. */
export type ListHandlers<S> = Record<'request' | 'success' | 'failure' | 'reset', Handler<S>>;

export interface ListNames {
  request: string;
  /** The request's name followed by `Success`, or by `Failure`, unless given. */
  success?: string;
  failure?: string;
  reset?: string;
}

export const outcomesOf = ({
  request,
  success = `${request}Success`,
  failure = `${request}Failure`,
}: ListNames) => ({ success, failure });

/** One record in the keyed form of a list. */
export interface SectionEntry {
  data: unknown;
  loading: boolean;
  isApiComplete: boolean;
}

/**
 * One list of a chart section: the names of its handlers and where it departs from the common rules. A payload with
 * a `key` concerns one entry of the list, any other the whole list.
 */
export interface ChartList<S> extends ListNames {
  /** The loading mark; `loading` unless given. */
  flag?: keyof S & string;
  /** A mark of the whole list's completion, where the section has one. */
  completeFlag?: keyof S & string;
  /** What the keyed handlers write as `isApiComplete`: on a request, a success and a failure. */
  complete?: readonly [boolean, boolean, boolean];
  /** The keyed request starts with the request's own `data`, not with an empty record. */
  startsWithData?: boolean;
  /** The request is stored as if it were the answer. */
  storesRequest?: boolean;
  /** A failure ends the loading and leaves the last answer. */
  keepsAnswer?: boolean;
  /** The request's member that names the entry, besides `key`; its outcome carries it as `key`. */
  keyedBy?: string;
  /** Knows no entries: a `key` is content like any other. */
  wholeOnly?: boolean;
  /** What a reset with a `key` does; without it the reset never reads its payload. */
  keyedReset?: 'keepsOthers' | 'dropsOthers' | 'deletes';
}

type Keyed = ({ key?: string; data?: unknown } & Record<string, unknown>) | undefined;

export function listHandlers<S>(field: keyof S & string, list: ChartList<S>): ListHandlers<S> {
  const {
    flag = 'loading',
    completeFlag,
    complete = [false, true, true],
    keyedBy = 'key',
    keyedReset,
  } = list;

  const entry = (state: S, key: string, data: unknown, loading: boolean, isApiComplete: boolean): S => ({
    ...state,
    [field]: { ...state[field], [key]: { data, loading, isApiComplete } satisfies SectionEntry },
  });
  const whole = (state: S, loading: boolean, done: boolean, content?: { value: unknown }): S => ({
    ...state,
    ...(content && { [field]: content.value }),
    [flag]: loading,
    ...(completeFlag && { [completeFlag]: done }),
  });
  const keyOf = (payload: unknown, member = 'key') =>
    list.wholeOnly ? undefined : ((payload as Keyed)?.[member] as string | undefined);

  const settled =
    (isApiComplete: boolean, stores = true): Handler<S> =>
    (state, payload) => {
      const key = keyOf(payload);
      return key
        ? entry(state, key, (payload as Keyed)?.data, false, isApiComplete)
        : whole(state, false, true, stores ? { value: payload } : undefined);
    };

  const request: Handler<S> = (state, payload) => {
    const key = keyOf(payload, keyedBy) || keyOf(payload);
    if (!key) return whole(state, true, false);
    return entry(state, key, list.startsWithData ? (payload as Keyed)?.data : {}, true, complete[0]);
  };

  const reset: Handler<S> = (state, payload) => {
    const key = keyedReset && (payload as Keyed)?.key;
    const emptied = whole(state, false, false, { value: {} });
    if (!key) return emptied;
    if (keyedReset === 'deletes') {
      const { [key]: _, ...others } = state[field] as Record<string, unknown>;
      return { ...state, [field]: others };
    }
    return entry(keyedReset === 'dropsOthers' ? emptied : state, key, {}, false, true);
  };

  return {
    request: list.storesRequest ? settled(complete[0]) : request,
    success: settled(complete[1]),
    failure: settled(complete[2], !list.keepsAnswer),
    reset,
  };
}
