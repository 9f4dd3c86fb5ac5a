/*
 * Builds a state section and two workflows for the schedule filter, and the same three for the
 * inbox filter, out of one factory. Actions of the filter screen reach the first workflow, which
 * turns them into actions of the section; a cancel goes through the second, which writes the lists
 * its payload brings. Each list is kept under its own name and again with "Copy" appended.
 * Choosing writes the plain name alone, so the applied selection stays readable until it is seeded
 * or committed again.
 */
import type { FilterListItem } from '../../api/types/schedule';
import type { FilterSelection } from '../../api/types/session';
import {
  INBOX_FILTER_CANCEL,
  SCHEDULE_FILTER_CANCEL,
  SET_FILTERED_INBOX_DEPTS,
  SET_FILTERED_SCHEDULE_DEPTS,
  SET_IS_INBOX_FILTER_MODIFIED,
  SET_IS_SCHEDULE_FILTER_MODIFIED,
  SET_SELECTED_DEPARTMENTS_INBOX_LOCAL_USER_CONFIG,
  SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG,
  SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG,
  SET_SELECTED_STATUS_LOCAL_USER_CONFIG,
  SET_USERS_AND_ROLES_INBOX_LOCAL_USER_CONFIG,
} from '../core/action_types';
import { initially, section, type AppAction } from '../core/section';
import { onAction, workflow } from '../core/workflow';

/** Each list twice: as the user is choosing it, and, as its copy, as it was last applied. */
export interface FilterState<List extends string> {
  /**
   * The members are optional because the section opens, and is reset, with empty data. A list that
   * is undefined has not been set, whereas an empty array is a choice that was cleared.
   */
  data: { [list in List | `${List}Copy`]?: FilterListItem[] } & {
    /** The user has changed the selection on the open filter screen. */
    isFilterModified?: boolean;
    /** The selected departments have been narrowed to those still offered. */
    areSelectedDeptsFiltered?: boolean;
  };
}

interface ListSpec<List extends string> {
  list: List;
  /** The list's name in a saved or applied selection. */
  saved: keyof FilterSelection;
  /**
   * Names both the handler in the section and the creator looked up for it, so it must differ from
   * the other handler names: all of them are spread into one object, where a later one would
   * replace an earlier one.
   */
  set: string;
  on: string;
  worker: string;
}

interface FilterSelectionSpec<List extends string> {
  name: string;
  set: string;
  reset: string;
  saga: string;
  lists: readonly ListSpec<List>[];
  modified: { on: string; worker: string };
  departmentsFiltered: { on: string; worker: string };
  cancel: { saga: string; on: string };
}

/** The selection of one filter screen, with the workflows that change and that restore it. */
function filterSelection<const List extends string>(spec: FilterSelectionSpec<List>) {
  const { name, set, reset, saga, lists, modified, departmentsFiltered, cancel } = spec;
  type State = FilterState<List>;
  // Copies one level deep, so lists that the change does not name keep their identity. A key that
  // is present with undefined still overwrites the list.
  const merge = ({ data }: State, change: object): State => ({ data: { ...data, ...change } });
  // For the schedule, the suffix "Copy" turns selection.physicians into selectedProvidersCopy. A
  // member that the selection lacks gives a key holding undefined, which clears that list on
  // merging.
  const from = (selection: FilterSelection, suffix: '' | 'Copy') =>
    Object.fromEntries(lists.map(({ list, saved }) => [list + suffix, selection[saved]]));

  const handlers = {
    // Writes both names of every list and lowers the modified mark, but leaves
    // areSelectedDeptsFiltered as it was.
    [set]: (state: State, selection: FilterSelection) =>
      merge(state, { ...from(selection, ''), ...from(selection, 'Copy'), isFilterModified: false }),
    // Touches the copies alone; the lists being chosen and both marks stay.
    setSelectionCopies: (state: State, selection: FilterSelection) => merge(state, from(selection, 'Copy')),
    ...Object.fromEntries(
      lists.map(({ list, set: setList }) => [
        setList,
        (state: State, items?: FilterListItem[]) => merge(state, { [list]: items }),
      ]),
    ),
    setIsFilterModified: (state: State, isFilterModified: boolean) => merge(state, { isFilterModified }),
    setFilteredDepts: (state: State, areSelectedDeptsFiltered: boolean) =>
      merge(state, { areSelectedDeptsFiltered }),
    [reset]: (): State => ({ data: {} }),
  };
  const made = section(name, initially<State>({ data: {} }), handlers);
  // The handler names are computed, so the types cannot tell which payload belongs to which. The
  // cast leaves it to the caller to pass the P that the handler takes.
  const creator = <P>(handler: string) => made.actions[handler] as unknown as (payload: P) => AppAction<P>;

  const slice = {
    ...made,
    /** The user's saved defaults: chosen and applied at once. */
    seed: creator<FilterSelection>(set),
    commit: creator<FilterSelection>('setSelectionCopies'),
    // The handler ignores its payload; the empty object only satisfies the creator's signature.
    reset: () => creator(reset)({}),
  };

  // An action without a payload yields nothing and keeps the list, while an empty array is truthy
  // and clears it.
  const localSaga = workflow(
    saga,
    lists.map(({ set: setList, on, worker }) =>
      onAction<AppAction<FilterListItem[] | undefined>>(worker, on, ({ payload }) =>
        payload ? [creator(setList)(payload)] : [],
      ),
    ),
    onAction(modified.worker, modified.on, ({ payload }) => [creator('setIsFilterModified')(payload)]),
    onAction<AppAction<{ areDeptsFiltered: boolean }>>(
      departmentsFiltered.worker,
      departmentsFiltered.on,
      ({ payload }) => [creator('setFilteredDepts')(payload?.areDeptsFiltered)],
    ),
  );

  // There is no check for a missing list here: one that the payload leaves out is set to
  // undefined. Copies and marks are not touched.
  const cancelSaga = workflow(
    cancel.saga,
    onAction<AppAction<{ [list in List]?: FilterListItem[] }>>(cancel.saga, cancel.on, ({ payload }) =>
      lists.map(({ list, set: setList }) => creator(setList)(payload?.[list])),
    ),
  );
  return [slice, localSaga, cancelSaga] as const;
}

export const [scheduleFilterSlice, localUserConfigSaga, scheduleFilterCancelSaga] = filterSelection({
  name: 'ScheduleFilterState',
  set: 'setScheduleFilterState',
  reset: 'resetScheduleFilterState',
  saga: 'localUserConfigSaga',
  lists: [
    {
      list: 'selectedDepartments',
      saved: 'departments',
      set: 'setSelectedDepartments',
      on: SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG,
      worker: 'setLocalUserConfigSelectedDepartments',
    },
    {
      list: 'selectedProviders',
      saved: 'physicians',
      set: 'setSelectedProviders',
      on: SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG,
      worker: 'setLocalUserConfigSelectedProviders',
    },
    {
      list: 'selectedStatus',
      saved: 'status',
      set: 'setSelectedStatus',
      on: SET_SELECTED_STATUS_LOCAL_USER_CONFIG,
      worker: 'setLocalUserConfigSelectedStatus',
    },
  ],
  modified: { on: SET_IS_SCHEDULE_FILTER_MODIFIED, worker: 'setIsScheduleFilterModified' },
  departmentsFiltered: { on: SET_FILTERED_SCHEDULE_DEPTS, worker: 'setScheduleFilteredDepts' },
  cancel: { saga: 'scheduleFilterCancelSaga', on: SCHEDULE_FILTER_CANCEL },
});

/**
 * Users and roles travel under the name physicians in a saved selection, and there is no status
 * list, so a seed with a status would drop it.
 */
export const [inboxFilterSlice, inboxLocalUserConfigSaga, inboxFilterCancelSaga] = filterSelection({
  name: 'InboxFilterState',
  set: 'setInboxFilterState',
  reset: 'resetInboxFilterState',
  saga: 'inboxLocalUserConfigSaga',
  lists: [
    {
      list: 'selectedDepartments',
      saved: 'departments',
      set: 'setSelectedDepartmentsInbox',
      on: SET_SELECTED_DEPARTMENTS_INBOX_LOCAL_USER_CONFIG,
      worker: 'setInboxLocalUserConfigSelectedDepartments',
    },
    {
      list: 'selectedUsersAndRoles',
      saved: 'physicians',
      set: 'setSelectedUsersAndRoles',
      on: SET_USERS_AND_ROLES_INBOX_LOCAL_USER_CONFIG,
      worker: 'setInboxLocalUserConfigSelectedUsersAndRoles',
    },
  ],
  modified: { on: SET_IS_INBOX_FILTER_MODIFIED, worker: 'setIsInboxFilterModified' },
  departmentsFiltered: { on: SET_FILTERED_INBOX_DEPTS, worker: 'setInboxFilteredDepts' },
  cancel: { saga: 'inboxFilterCancelSaga', on: INBOX_FILTER_CANCEL },
});
