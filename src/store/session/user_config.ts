import { describeStatus } from '../../api/replies';
import type { ApiObject } from '../../api/request';
import type { ApiErrorObject } from '../../api/types/envelope';
import type { FilterListItem } from '../../api/types/schedule';
import type {
  DefaultFilter,
  FilterSelection,
  UserConfigReply,
  UserConfigResponse,
} from '../../api/types/session';
import {
  GET_USER_CONFIG,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_USER_CONFIG,
  SET_USER_CONFIG,
} from '../core/action_types';
import { onRequest, type Body } from '../core/request';
import { section, type AppAction } from '../core/section';
import type { Stored } from '../core/stored';
import { onReset, workflow } from '../core/workflow';
import { filterItem } from './filter_item';
import { inboxFilterSlice, scheduleFilterSlice } from './filter_selection';

export type UserConfig = Stored<{
  AppointmentDefaultFilter?: DefaultFilter;
  UserConfigResponse: UserConfigResponse;
}> & {
  /** The answer to the last save, until the settings are read again. */
  postUserConfigResponse?: Stored;
};

interface UserConfigState {
  data: UserConfig;
  isLoading: boolean;
  isError: boolean;
  isFilterModified: boolean;
}

const holding = (data: UserConfig): UserConfigState => ({
  data,
  isLoading: false,
  isError: false,
  isFilterModified: false,
});

export const UserConfigSlice = section('UserConfig', holding({}), {
  setUserConfig: (_, config: UserConfig) => holding(config),
  setPostUserConfig: ({ data }, postUserConfigResponse: Stored) => ({
    ...holding({ ...data, postUserConfigResponse }),
    isFilterModified: true,
  }),
  resetUserConfig: (_, config: UserConfig) => holding(config),
  setError: (_, failure: unknown) => ({ ...holding(failure as UserConfig), isError: true }),
});

const { setUserConfig, setPostUserConfig, resetUserConfig, setError } = UserConfigSlice.actions;

export const defaultStatusFilterItem = filterItem('All', 617800383, '1');

/** The settings of a reply; one without them is a failure, which this throws like an answer in the wrong form. */
function settingsOf(body: Body): UserConfigResponse {
  const settings = (body.reply as UserConfigReply | undefined)?.OP;
  if (!settings) throw { statusCode: 200, message: describeStatus(200), data: {} } satisfies ApiErrorObject;
  return settings;
}

export function getUserConfigResponse(body: Body, userDetails?: FilterListItem): UserConfig {
  const settings = settingsOf(body);
  const { statusCode, statusMessage, errorDetails } = body as Stored;
  return {
    statusCode,
    statusMessage,
    reply: { AppointmentDefaultFilter: settings.AppointmentDefaultFilter, UserConfigResponse: settings },
    ...(userDetails && { errorDetails: errorDetails ?? null }),
  };
}

const selected = (items: FilterListItem[] | undefined) =>
  (items ?? []).map((item) => ({ ...item, isSelected: true }));

/** The schedule's saved selection; a physician who saved no providers sees their own appointments. */
export function getUpdatedSectionDataCodes(body: Body, userDetails: FilterListItem): FilterSelection {
  const saved = settingsOf(body).AppointmentDefaultFilter?.sectionDataWithCodes;
  const hasOwnSchedule = !saved?.physicians?.length && userDetails.isSelected;
  return {
    departments: selected(saved?.departments),
    physicians: hasOwnSchedule ? [userDetails] : selected(saved?.physicians),
    status: selected(saved?.status?.length ? saved.status : [defaultStatusFilterItem]),
  };
}

export function getUpdatedSectionDataForInbox(body: Body): FilterSelection {
  const saved = settingsOf(body).notificationDefaultFilter?.sectionDataWithCodes;
  return { departments: selected(saved?.departments), physicians: selected(saved?.physicians), status: [] };
}

interface ReadAction extends AppAction {
  /** Given by the sign-in alone: the saved filters then become the selections. */
  userDetails?: FilterListItem;
}

const reading = (seedsSelections: boolean) =>
  onRequest<ReadAction>({
    on: GET_USER_CONFIG,
    worker: 'fetchUserConfig',
    guard: 'body',
    done: (body, { userDetails }) => [
      setUserConfig(getUserConfigResponse(body, userDetails)),
      ...(userDetails && seedsSelections
        ? [
            scheduleFilterSlice.seed(getUpdatedSectionDataCodes(body, userDetails)),
            inboxFilterSlice.seed(getUpdatedSectionDataForInbox(body)),
          ]
        : []),
    ],
    failed: setError,
    outdatedBy: [RESET_USER_CONFIG, 'UserConfig/resetUserConfig'],
  });

const posting = onRequest({
  on: SET_USER_CONFIG,
  worker: 'postUserConfig',
  guard: 'body',
  isPost: true,
  done: setPostUserConfig,
  failed: setError,
});

export const userConfigSaga = workflow(
  'userConfigSaga',
  reading(true),
  onReset(
    'resetUsrConfig',
    [LOGOUT, RESET_USER_CONFIG, PARTIAL_LOGOUT],
    () => resetUserConfig({}),
    scheduleFilterSlice.reset,
    inboxFilterSlice.reset,
  ),
);

export const userConfigPostSaga = workflow(
  'userConfigPostSaga',
  posting,
  onReset('resetPostUsrConfig', [LOGOUT, PARTIAL_LOGOUT], () => resetUserConfig({})),
);

/** For workers of which these requests are one step: they leave the selections on the filter screens alone. */
export const saveUserConfig = (payload: ApiObject) => posting.run({ type: SET_USER_CONFIG, payload });

const rereading = reading(false);
export const rereadUserConfig = (payload: ApiObject, userDetails: FilterListItem) =>
  rereading.run({ type: GET_USER_CONFIG, payload, userDetails });
