import { section, type AppAction, type Section } from '../../store/core/section';
import type { Stored } from '../../store/core/stored';

/** One record in the keyed form of a list. */
export interface SectionEntry {
  data: unknown;
  loading: boolean;
  isApiComplete: boolean;
}

/** The start of a list: nothing stored. `Reply` is what its readers will find in the stored body. */
export const nothing = <Reply = unknown>() => ({}) as Stored<Reply>;

/**
 * One list of a chart section: the names of its handlers and where it departs from the common rules. A payload with
 * a `key` concerns one entry of the list, any other the whole list.
 */
export interface ChartList<S> {
  request: string;
  /** The request's name followed by `Success`, or by `Failure`, unless given. */
  success?: string;
  failure?: string;
  reset?: string;
  /** The loading mark; `loading` unless given. */
  flag?: keyof S & string;
  /** A mark of the whole list's completion, where the section has one. */
  completeFlag?: keyof S & string;
  /** What the keyed handlers write as `isApiComplete`: on a request, a success and a failure. */
  complete?: readonly [boolean, boolean, boolean];
  /** The keyed request starts with the request's own `data`, not with an empty record. */
  startsWithData?: boolean;
  /** Knows no entries: a `key` is content like any other. */
  wholeOnly?: boolean;
  /** What a reset with a `key` does; without it the reset never reads its payload. */
  keyedReset?: 'keepsOthers' | 'dropsOthers' | 'deletes';
}

export type ChartLists<S> = { readonly [Field in keyof S]?: ChartList<S> };

export interface ChartSection<S> extends Section<S, Readonly<Record<string, Handler<S>>>> {
  readonly lists: ChartLists<S>;
}

export const outcomesOf = ({
  request,
  success = `${request}Success`,
  failure = `${request}Failure`,
}: Pick<ChartList<unknown>, 'request' | 'success' | 'failure'>) => ({ success, failure });

type Keyed = { key?: string; data?: unknown } | undefined;
type Handler<S> = (state: S, payload: unknown) => S;

function handlersOf<S>(field: keyof S & string, list: ChartList<S>): Record<string, Handler<S>> {
  const { flag = 'loading', completeFlag, complete = [false, true, true], keyedReset } = list;
  const { success, failure } = outcomesOf(list);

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
  const keyOf = (payload: unknown) => (list.wholeOnly ? undefined : (payload as Keyed)?.key);

  const settled =
    (isApiComplete: boolean): Handler<S> =>
    (state, payload) => {
      const key = keyOf(payload);
      return key
        ? entry(state, key, (payload as Keyed)?.data, false, isApiComplete)
        : whole(state, false, true, { value: payload });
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
    [list.request]: (state, payload) => {
      const key = keyOf(payload);
      if (!key) return whole(state, true, false);
      return entry(state, key, list.startsWithData ? (payload as Keyed)?.data : {}, true, complete[0]);
    },
    [success]: settled(complete[1]),
    [failure]: settled(complete[2]),
    ...(list.reset && { [list.reset]: reset }),
  };
}

/**
 * A section of lists, named by the fields that hold them. Further handlers add to those of the lists, or take the
 * place of one by its name.
 */
export function chartSection<S extends object>(
  name: string,
  initialState: S,
  lists: ChartLists<S>,
  more: Record<string, Handler<S>> = {},
): ChartSection<S> {
  const handlers = Object.assign(
    {},
    ...Object.entries(lists).map(([field, list]) =>
      handlersOf(field as keyof S & string, list as ChartList<S>),
    ),
    more,
  ) as Record<string, Handler<S>>;
  return { ...section(name, initialState, handlers), lists };
}

export const actionOf = ({ name }: { name: string }, handler: string) => {
  const type = `${name}/${handler}`;
  return (payload?: unknown): AppAction => ({ type, payload });
};
