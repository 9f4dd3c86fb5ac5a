import { createSelector } from '@reduxjs/toolkit';

import { getUsersAndRolesPayload } from '../../api/builders/session';
import type { FilterListItem, ProviderRecord } from '../../api/types/schedule';
import { APIMETHODS } from '../../foundation/api_methods';
import type { RootState } from '../../store/app_store';
import { GET_INBOX_CATEGORISED_USERS } from '../../store/core/action_types';
import type { Stored } from '../../store/core/stored';
import type { InboxUserGroups } from '../../store/session/inbox_users';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import { NOTHING } from './sections';
import { departments, providers } from './session';

// What the filters offer. The sign-in has loaded the first two; a filter asks again where that failed.

const TRACES = TraceNames.APPOINTMENTS_WORKFLOW;

export const offeredDepartments = { ...departments, trace: TRACES.GET_DEPARTMENTS_LOAD };
export const offeredProviders = { ...providers, trace: TRACES.GET_PROVIDERS_LOAD };

/** The section keeps a failure among its groups. */
const userGroups = createSelector(
  (state: RootState) => state.inboxCategoriedUsers.data,
  ({ errorDetails, ...groups }): Stored<InboxUserGroups> => {
    if (errorDetails) return errorDetails;
    return groups.users ? { reply: groups as InboxUserGroups } : NOTHING;
  },
);

interface InboxUsersQuery {
  /** Ids joined by commas. */
  locationId?: string;
  categories: RootState['inboxUserCategories']['data'];
  selection?: FilterListItem[];
}

/** The users and roles of the inbox filter, in groups, with those of the selection marked. */
export const offeredInboxUsers = ({
  locationId,
  categories: inboxUserCategories,
  selection: selectedUsersAndRolesFromStore,
}: InboxUsersQuery): RequestDefinition<InboxUserGroups, ProviderRecord[]> => ({
  build: () => getUsersAndRolesPayload(locationId),
  action: GET_INBOX_CATEGORISED_USERS,
  carry: (usersAndRolesPayload) => ({
    payload: { usersAndRolesPayload, inboxUserCategories, selectedUsersAndRolesFromStore },
  }),
  select: userGroups,
  method: APIMETHODS.PRACTITIONERS,
});
