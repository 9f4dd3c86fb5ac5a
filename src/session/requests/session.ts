import {
  getDepartmentsPayload,
  getInboxCategoriesedUsersPayload,
  getProvidersPayload,
  getUserConfigPayload,
  practitionersPayload,
} from '../../api/builders/session';
import type { DepartmentRecord, FilterListItem, ProviderRecord } from '../../api/types/schedule';
import type {
  InboxUserCategoriesReply,
  PractitionerRecord,
  UserConfigPostBody,
  UserConfigReply,
} from '../../api/types/session';
import { APIMETHODS } from '../../foundation/api_methods';
import {
  GET_DEPARTMENTS,
  GET_INBOX_USER_CATEGORIES,
  GET_PRACTITIONERS,
  GET_PROVIDERS,
  GET_USER_CONFIG,
  SET_USER_CONFIG,
} from '../../store/core/action_types';
import type { UserConfig } from '../../store/session/user_config';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';

// What the sign-in loads for the whole session.

const TRACES = TraceNames.PROFILE_WORKFLOW;

/** Given the user, the saved filters become the selections of the schedule and the inbox. */
export const userConfig = (
  userDetails?: FilterListItem,
): RequestDefinition<NonNullable<UserConfig['reply']>, UserConfigReply> => ({
  build: () => getUserConfigPayload(),
  action: GET_USER_CONFIG,
  carry: (payload) => ({ payload, ...(userDetails && { userDetails }) }),
  select: (state) => state.userConfig.data,
  method: APIMETHODS.USER_CONFIG,
  trace: TRACES.USER_CONFIG_LOAD,
});

/** Saves sections of the settings. The service says in its status that it has; it need not bring back anything else. */
export const savedConfig = (OP: UserConfigPostBody['OP']): RequestDefinition<boolean, UserConfigReply> => ({
  build: () => getUserConfigPayload('POST', { OP }),
  action: SET_USER_CONFIG,
  select: ({ userConfig: { data } }) => {
    const outcome = data.postUserConfigResponse ?? data;
    return { ...outcome, reply: outcome.statusCode === 'SCS' || undefined };
  },
  method: APIMETHODS.USER_CONFIG,
});

/** The signed-in user. */
export const practitioner: RequestDefinition<PractitionerRecord> = {
  build: practitionersPayload,
  action: GET_PRACTITIONERS,
  carry: (practitionerPayload) => ({ practitionerPayload }),
  select: (state) => state.practitionerConfigurations.data,
  method: APIMETHODS.PRACTITIONERS,
  trace: TRACES.PRACTITIONERS_LOAD,
};

export const departments: RequestDefinition<DepartmentRecord[]> = {
  build: getDepartmentsPayload,
  action: GET_DEPARTMENTS,
  select: (state) => state.departments.data,
  method: APIMETHODS.DEPARTMENTS,
  trace: TRACES.DEPARTMENTS_LIST_LOAD,
};

export const providers: RequestDefinition<ProviderRecord[]> = {
  build: getProvidersPayload,
  action: GET_PROVIDERS,
  select: (state) => state.providers.data,
  method: APIMETHODS.PRACTITIONERS,
};

/** By whose names the inbox filter groups its users. */
export const inboxUserCategories: RequestDefinition<InboxUserCategoriesReply> = {
  build: getInboxCategoriesedUsersPayload,
  action: GET_INBOX_USER_CATEGORIES,
  select: (state) => state.inboxUserCategories.data,
  method: APIMETHODS.INBOX_CATEGORY,
};
