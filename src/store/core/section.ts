import type { UnknownAction } from '@reduxjs/toolkit';

/** An action of the application store; most carry their content as `payload`. */
export interface AppAction<P = unknown> extends UnknownAction {
  type: string;
  payload?: P;
}

type Handler<S> = (state: S, payload: never) => S;
export type Handlers<S> = Readonly<Record<string, Handler<S>>>;

type PayloadOf<H> = H extends (state: never, payload: infer P) => unknown ? P : never;
/** A handler that reads no payload has a creator that needs none. */
type Creator<P> = unknown extends P
  ? (payload?: unknown) => AppAction
  : undefined extends P
    ? (payload?: P) => AppAction<P>
    : (payload: P) => AppAction<P>;

/**
 * One part of the state with everything that can happen to it. A handler answers exactly one action type: the
 * section's name, a slash and the handler's name. It returns a new state and never changes the old one.
 */
export interface Section<S, H extends Handlers<S> = Handlers<S>> {
  readonly name: string;
  readonly initialState: S;
  readonly handlers: H;
  readonly actions: { readonly [K in keyof H]: Creator<PayloadOf<H[K]>> };
}

export function section<S, const H extends Handlers<S>>(
  name: string,
  initialState: S,
  handlers: H,
): Section<S, H> {
  const actions = Object.fromEntries(
    Object.keys(handlers).map((handler) => [
      handler,
      (payload?: unknown) => ({ type: `${name}/${handler}`, payload }),
    ]),
  );
  return { name, initialState, handlers, actions: actions as Section<S, H>['actions'] };
}

/** A first value whose member will hold more than the value itself tells: `initially<unknown>('')`. */
export const initially = <T>(value: T) => value;

export const typeOf = (of: { readonly name: string }, handler: string) => `${of.name}/${handler}`;

/* eslint-disable @typescript-eslint/no-explicit-any -- a map of sections holds every kind of state */
export interface AnySection {
  readonly name: string;
  readonly initialState: any;
  readonly handlers: Readonly<Record<string, (state: any, payload: never) => any>>;
}
/* eslint-enable @typescript-eslint/no-explicit-any */
export type SectionMap = Readonly<Record<string, AnySection>>;
export type StateOf<M extends SectionMap> = { [K in keyof M]: M[K]['initialState'] };

/**
 * Joins the sections to one reducer. A table from action type to the handlers that know it takes the place of
 * asking every section each time: most actions concern one of the 120. Two sections may share a name, and even an
 * action type; then each of them answers.
 */
export function combineSections<M extends SectionMap>(sections: M) {
  const initial = Object.fromEntries(
    Object.entries(sections).map(([key, { initialState }]) => [key, initialState]),
  ) as StateOf<M>;

  const answering = new Map<string, [keyof M, Handler<unknown>][]>();
  for (const key of Object.keys(sections)) {
    const one = sections[key] as AnySection;
    for (const [name, handler] of Object.entries(one.handlers as Handlers<unknown>)) {
      const type = typeOf(one, name);
      answering.set(type, [...(answering.get(type) ?? []), [key, handler]]);
    }
  }

  return (state: StateOf<M> = initial, action: UnknownAction): StateOf<M> => {
    const handlers = answering.get(action.type);
    if (!handlers) return state;
    const next = { ...state };
    for (const [key, handler] of handlers) next[key] = handler(state[key], action.payload as never);
    return next;
  };
}
