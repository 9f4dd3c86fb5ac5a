import type { Handler, ListHandlers, ListNames } from './chart_list';

/** A list that only knows entries, each under the id of what it tells about. */
export interface ListById<S> extends ListNames {
  /** The payload's member that holds the id. */
  byId: string;
  /** The field that holds the loading marks, by the same ids; the list then holds bare answers. */
  marks?: keyof S & string;
  /** Without `marks`, each entry holds its own; these are the names of its members, and what else it opens with. */
  entry?: { data?: string; loading?: string; complete?: string; opensWith?: object };
  /** Entries keep the failure in place of the answer; otherwise they are empty after one. */
  keepsFailure?: boolean;
  /** A loading mark of the whole list, which the first answer takes away. */
  flag?: keyof S & string;
}

type Payload = ({ data?: unknown } & Record<string, unknown>) | undefined;
type ById = Record<string, object | undefined>;

function markedHandlers<S>(field: keyof S & string, byId: string, marks: keyof S & string): ListHandlers<S> {
  const marked = (state: S, payload: unknown, loading: boolean): S => ({
    ...state,
    [marks]: { ...state[marks], [String((payload as Payload)?.[byId])]: loading },
  });
  const settled: Handler<S> = (state, payload) => ({
    ...marked(state, payload, false),
    [field]: { ...state[field], [String((payload as Payload)?.[byId])]: (payload as Payload)?.data },
  });
  return {
    request: (state, payload) => marked(state, payload, true),
    success: settled,
    failure: settled,
    reset: (state) => ({ ...state, [field]: {}, [marks]: {} }),
  };
}

export function handlersById<S>(field: keyof S & string, list: ListById<S>): ListHandlers<S> {
  const { byId, marks, entry = {}, keepsFailure, flag } = list;
  if (marks) return markedHandlers(field, byId, marks);
  const { data = 'data', loading = 'loading', complete = 'isApiComplete', opensWith } = entry;

  const written =
    (running: boolean, contentOf: (payload: Payload) => unknown): Handler<S> =>
    (state, payload) => {
      const id = (payload as Payload)?.[byId] as string | undefined;
      if (!id) return state;
      const entries = state[field] as ById;
      const next = {
        ...(running ? opensWith : entries[id]),
        [data]: contentOf(payload as Payload),
        [loading]: running,
        [complete]: !running,
      };
      return { ...state, [field]: { ...entries, [id]: next }, ...(flag && { [flag]: running }) };
    };

  const answer = (payload: Payload) => payload?.data;
  return {
    request: written(true, () => ({})),
    success: written(false, answer),
    failure: written(false, keepsFailure ? answer : () => ({})),
    reset: (state) => ({ ...state, [field]: {}, ...(flag && { [flag]: false }) }),
  };
}
