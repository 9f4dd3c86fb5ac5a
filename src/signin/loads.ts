import type { UnknownAction } from '@reduxjs/toolkit';

import {
  getDepartmentsPayload,
  getInboxCategoriesedUsersPayload,
  getProvidersPayload,
  getUserConfigPayload,
  practitionersPayload,
} from '../api/builders/session';
import type { ApiObject } from '../api/request';
import type { FilterListItem } from '../api/types/schedule';
import { ask, type Answer } from '../session/ask';
import type { RootState } from '../store/app_store';
import {
  GET_DEPARTMENTS,
  GET_INBOX_USER_CATEGORIES,
  GET_PRACTITIONERS,
  GET_PROVIDERS,
  GET_USER_CONFIG,
} from '../store/core/action_types';
import type { Stored } from '../store/core/stored';
import { TraceNames } from '../telemetry/trace_names';
import { startTrace, stopTrace } from '../telemetry/traces';

const { USER_CONFIG_LOAD, DEPARTMENTS_LIST_LOAD, PRACTITIONERS_LOAD } = TraceNames.PROFILE_WORKFLOW;

async function load<Reply>(
  request: ApiObject,
  action: UnknownAction,
  select: (state: RootState) => Stored<Reply>,
  trace?: string,
): Promise<Answer<Reply>> {
  if (trace) startTrace(trace);
  const answer = await ask(request, action, select);
  if (trace) stopTrace(trace);
  return answer;
}

// What the app loads of the signed-in user. Whoever needs only the state may leave the answer alone.

/** Given the user, the saved filters become the selections of the schedule and the inbox. */
export const dispatchUserConfig = (userDetails?: FilterListItem) => {
  const payload = getUserConfigPayload();
  return load(
    payload,
    { type: GET_USER_CONFIG, payload, ...(userDetails && { userDetails }) },
    (state) => state.userConfig.data,
    USER_CONFIG_LOAD,
  );
};

export const dispatchDepartments = () => {
  const payload = getDepartmentsPayload();
  return load(
    payload,
    { type: GET_DEPARTMENTS, payload },
    (state) => state.departments.data,
    DEPARTMENTS_LIST_LOAD,
  );
};

export const dispatchPractitioners = () => {
  const practitionerPayload = practitionersPayload();
  return load(
    practitionerPayload,
    { type: GET_PRACTITIONERS, practitionerPayload },
    (state) => state.practitionerConfigurations.data,
    PRACTITIONERS_LOAD,
  );
};

export const dispatchProviders = () => {
  const payload = getProvidersPayload();
  return load(payload, { type: GET_PROVIDERS, payload }, (state) => state.providers.data);
};

export const dispatchInboxUserCategories = () => {
  const payload = getInboxCategoriesedUsersPayload();
  return load(
    payload,
    { type: GET_INBOX_USER_CATEGORIES, payload },
    (state) => state.inboxUserCategories.data,
  );
};
