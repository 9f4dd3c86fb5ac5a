/*
 * Loads what the inbox filter needs to offer people: the users and roles, the names that sort them
 * into categories, and the users already sorted into four groups. The last workflow reads neither
 * of the other sections; it takes the categories and the current selection from the action that
 * starts it. Whoever dispatches that action must therefore have both at hand first. In the
 * categories and the groups, every change replaces the data whole, and either kind of logout
 * empties them.
 */
import type { ApiObject } from '../../api/request';
import type { ApiErrorObject } from '../../api/types/envelope';
import type { FilterListItem, ProviderRecord } from '../../api/types/schedule';
import type { InboxUserCategoriesReply } from '../../api/types/session';
import {
  GET_INBOX_CATEGORISED_USERS,
  GET_INBOX_USER_CATEGORIES,
  GET_USERS_AND_ROLES,
  LOGOUT,
  PARTIAL_LOGOUT,
} from '../core/action_types';
import { record } from '../core/record';
import { onRequest } from '../core/request';
import { initially, section, type AppAction } from '../core/section';
import type { Stored } from '../core/stored';
import { onReset, workflow } from '../core/workflow';
import { filterItem } from './filter_item';

export const [usersAndRolesSlice, usersAndRolesSaga] = record<ProviderRecord[]>({
  name: 'UsersAndRoles',
  set: 'setUsersAndRoles',
  reset: 'resetUsersAndRoles',
  saga: 'usersAndRolesSaga',
  on: GET_USERS_AND_ROLES,
  worker: 'fetchUsersAndRoles',
  guard: 'body',
  resetWorker: 'resetUsersAndRolesState',
});

type UserCategories = Stored<InboxUserCategoriesReply>;

/**
 * Neither this nor loading looks at the earlier state, so nothing of a previous reply or failure
 * can linger.
 */
const loaded = (_: unknown, data: UserCategories) => ({ data, isLoading: false });
const loading = (_: unknown, data: UserCategories) => ({ data, isLoading: true });

/** The names by which the inbox filter groups its users. A failure is told by its content alone. */
export const inboxUserCategoriesSlice = section('InboxUserCategories', loading(null, {}), {
  setInboxUserCategories: loaded,
  resetInboxUserCategories: loaded,
  setError: loaded,
  showLoading: loading,
  hideLoading: loaded,
});

const categories = inboxUserCategoriesSlice.actions;

export const inboxUserCategoriesSaga = workflow(
  'inboxUserCategoriesSaga',
  onRequest({
    on: GET_INBOX_USER_CATEGORIES,
    worker: 'fetchInboxUserCategories',
    guard: 'body',
    // The empty object removes the earlier categories at once, so they are not shown while new
    // ones are awaited.
    first: () => categories.showLoading({}),
    // Stores the whole body, so readers find the names under its reply.
    done: (body) => categories.setInboxUserCategories(body as UserCategories),
    failed: (failure) => categories.setError(failure as ApiErrorObject),
    settles: true,
    outdatedBy: ['InboxUserCategories/resetInboxUserCategories'],
  }),
  onReset('resetInboxCategorisedUsers', [LOGOUT, PARTIAL_LOGOUT], () =>
    categories.resetInboxUserCategories({}),
  ),
);

type Group = 'corviaUsers' | 'practiceRoles' | 'staff' | 'users';
type Groups<Items = FilterListItem[]> = Record<Group, Items>;
export type InboxUserGroups = Groups;

interface CategorisedUsersState {
  /**
   * Undefined groups mean that no users have arrived; empty arrays mean a reply or a reset without
   * any.
   */
  data: Groups<FilterListItem[] | undefined> & { errorDetails?: unknown };
  isLoading: boolean;
}

const noGroups: Groups<undefined> = {
  corviaUsers: undefined,
  practiceRoles: undefined,
  staff: undefined,
  users: undefined,
};

export const inboxCategorisedUsersSlice = section(
  'InboxCategorisedUsers',
  initially<CategorisedUsersState>({ data: noGroups, isLoading: true }),
  {
    // Drops the groups whichever way the mark is set.
    setLoading: (_, isLoading: boolean) => ({ data: noGroups, isLoading }),
    setCategorisedUsers: (_, data: Groups) => ({ data, isLoading: false }),
    resetCategorisedUsers: (_, data: Groups) => ({ data, isLoading: false }),
    setError: (_, errorDetails: unknown) => ({ data: { ...noGroups, errorDetails }, isLoading: false }),
  },
);

const { setLoading, setCategorisedUsers, resetCategorisedUsers, setError } =
  inboxCategorisedUsersSlice.actions;

/** A user or role as an item of the filter; `isSelected` stays open without a selection to look it up in. */
export function getFormattedUserObj(user: ProviderRecord, selection?: FilterListItem[]): FilterListItem {
  const { userName, fullName, userId, role } = user;
  const name = fullName || userName || '-';
  // Prefers the user name, the reverse of the line above, because the code is what a selection is
  // matched by. Ann Lee with the user name ann and the role MD becomes the value "Ann Lee, MD"
  // with the code ann. A missing, zero or non-numeric userId gives the mlovId -1.
  const code = userName || fullName || '-';
  return {
    ...filterItem(role?.code ? `${name}, ${role.code}` : name, Number(userId) || -1, code),
    isSelected: selection?.some((item) => item.code === code),
  };
}

function getCategorisedUsers(
  users: ProviderRecord[],
  named: InboxUserCategoriesReply | undefined,
  selection?: FilterListItem[],
): Groups {
  // The first match wins, so a user named in both lists lands in corviaUsers.
  const groupOf = ({ userName = '' }: ProviderRecord): Group => {
    if (named?.corviaUsers?.includes(userName)) return 'corviaUsers';
    if (named?.practiceRoles?.includes(userName)) return 'practiceRoles';
    // Only this test ignores case: FrontStaff counts as staff, but C does not match a listed c and
    // falls to users.
    return userName.toLowerCase().endsWith('staff') ? 'staff' : 'users';
  };
  // The arrays are filled by push, so they must be new on each call; shared ones would change
  // groups already in the store.
  const groups: Groups = { corviaUsers: [], practiceRoles: [], staff: [], users: [] };
  for (const user of users) groups[groupOf(user)].push(getFormattedUserObj(user, selection));
  return groups;
}

type CategorisedUsersAction = AppAction<{
  usersAndRolesPayload: ApiObject;
  inboxUserCategories?: UserCategories;
  selectedUsersAndRolesFromStore?: FilterListItem[];
}>;

export const inboxCategorisedUsersSaga = workflow(
  'inboxCategorisedUsersSaga',
  onRequest<CategorisedUsersAction>({
    on: GET_INBOX_CATEGORISED_USERS,
    worker: 'fetchInboxCategorisedUsers',
    request: ({ payload }) => payload?.usersAndRolesPayload,
    guard: 'body',
    first: () => setLoading(true),
    // Without categories in the payload, the ending of the user name alone divides staff from
    // users.
    done: ({ reply }, { payload }) =>
      setCategorisedUsers(
        getCategorisedUsers(
          reply as ProviderRecord[],
          payload?.inboxUserCategories?.reply,
          payload?.selectedUsersAndRolesFromStore,
        ),
      ),
    failed: setError,
    settles: true,
    outdatedBy: ['InboxCategorisedUsers/resetCategorisedUsers'],
  }),
  onReset('resetInboxCategorisedUsers', [LOGOUT, PARTIAL_LOGOUT], () =>
    resetCategorisedUsers({ corviaUsers: [], practiceRoles: [], staff: [], users: [] }),
  ),
);
