import { section, type AppAction, type Section } from './section';
import type { Stored } from './stored';

export type RequestState<T, Field extends string = 'data'> = { isLoading: boolean; isError: boolean } & {
  [K in Field]: T;
};

export interface RequestSectionSpec<T, Field extends string> {
  name: string;
  /** The member that holds the outcome. */
  field?: Field;
  /** Names of the section's own actions; the loading pair is always `showLoading` and `hideLoading`. */
  set: string;
  reset: string;
  error?: string;
  /** False for the few sections without `hideLoading`. */
  hidesLoading?: boolean;
  /** The reset takes its payload as the new content, or always this value. */
  resetTo?: T | readonly [];
  /** Where the section starts otherwise than empty, not loading and without error. */
  initial?: Partial<RequestState<T | readonly [], Field>>;
}

export interface RequestSection<T, Field extends string = 'data'> extends Pick<
  Section<RequestState<T, Field>>,
  'name' | 'initialState' | 'handlers'
> {
  /** The same action creators by role, for the workflows. */
  readonly set: (outcome: unknown) => AppAction;
  readonly reset: (to?: unknown) => AppAction;
  readonly fail: (failure: unknown) => AppAction;
  readonly showLoading: (content?: unknown) => AppAction;
  readonly hideLoading: (content?: unknown) => AppAction;
}

/**
 * The plain section of one request. Every action replaces the whole state, so that showing or hiding the loader
 * also replaces the content.
 */
export function requestSection<T = Stored, Field extends string = 'data'>(
  spec: RequestSectionSpec<T, Field>,
): RequestSection<T, Field> {
  const { name, set, reset, error = 'setError' } = spec;
  const field = spec.field ?? 'data';
  const state = (content: unknown, isLoading: boolean, isError: boolean) =>
    ({ isLoading, [field]: content, isError }) as RequestState<T, Field>;

  const handlers: Record<
    string,
    (before: RequestState<T, Field>, payload: unknown) => RequestState<T, Field>
  > = {
    [set]: (_, payload) => state(payload, false, false),
    [reset]: (_, payload) => state('resetTo' in spec ? emptied(spec.resetTo) : payload, false, false),
    showLoading: (_, payload) => state(payload, true, false),
    ...(spec.hidesLoading !== false && {
      hideLoading: (_: unknown, payload: unknown) => state(payload, false, false),
    }),
    [error]: (_, payload) => state(payload, false, true),
  };
  const made = section(name, { ...state({}, false, false), ...spec.initial }, handlers);

  const creator = (handler: string) => made.actions[handler] as (payload?: unknown) => AppAction;
  return {
    name,
    initialState: made.initialState,
    handlers: made.handlers,
    set: creator(set),
    reset: creator(reset),
    fail: creator(error),
    showLoading: creator('showLoading'),
    hideLoading: creator('hideLoading'),
  };
}

/** Screens act on a change of reference: each reset stores a record of its own, never one shared constant. */
const emptied = <T>(value: T): T => (Array.isArray(value) ? [...value] : { ...value }) as T;
