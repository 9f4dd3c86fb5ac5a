import { section, type AppAction, type Section } from '../../store/core/section';
import type { Stored } from '../../store/core/stored';
import { listHandlers, outcomesOf, type ChartList, type Handler } from './chart_list';
import { handlersById, type ListById } from './list_by_id';

/** The start of a list: nothing stored. `Reply` is what its readers will find in the stored body. */
export const nothing = <Reply = unknown>() => ({}) as Stored<Reply>;

export type ChartLists<S> = { readonly [Field in keyof S]?: ChartList<S> | ListById<S> };

export interface ChartSection<S> extends Section<S, Readonly<Record<string, Handler<S>>>> {
  readonly lists: ChartLists<S>;
}

function namedHandlers<S>(field: keyof S & string, list: ChartList<S> | ListById<S>) {
  const { request, success, failure, reset } =
    'byId' in list ? handlersById(field, list) : listHandlers(field, list);
  const names = outcomesOf(list);
  return {
    [list.request]: request,
    [names.success]: success,
    [names.failure]: failure,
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
      namedHandlers(field as keyof S & string, list as ChartList<S> | ListById<S>),
    ),
    more,
  ) as Record<string, Handler<S>>;
  return { ...section(name, initialState, handlers), lists };
}

/** The handlers of a section whose state is only a part of a larger one. */
export const handlersWithin = <Part, S>(
  part: ChartSection<Part>,
  within: (state: S, handle: (part: Part) => Part, payload: unknown) => S,
): Record<string, Handler<S>> =>
  Object.fromEntries(
    Object.entries(part.handlers).map(([name, handler]) => [
      name,
      (state: S, payload: unknown) => within(state, (held) => handler(held, payload), payload),
    ]),
  );

export const actionOf = ({ name }: { name: string }, handler: string) => {
  const type = `${name}/${handler}`;
  return (payload?: unknown): AppAction => ({ type, payload });
};
