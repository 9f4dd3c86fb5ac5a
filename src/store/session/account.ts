import {
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_DELETE_USER,
  RESET_TIMEOUT_CONFIG,
  SET_DELETE_USER,
  SET_TIMEOUT_CONFIG,
} from '../core/action_types';
import { record } from '../core/record';
import { section, type AppAction } from '../core/section';
import { onAction, onReset, workflow } from '../core/workflow';

interface UserSetting {
  /** Minutes without a touch after which the app locks. Absent after a logout: the next sign-in works it out. */
  timer?: number;
}

const holding = (_: unknown, data: UserSetting) => ({ isLoading: false, data, isError: false });

export const userSettingSlice = section('UserSetting', holding(null, { timer: 10 }), {
  setUserSetting: holding,
  resetUserSetting: holding,
});

const { setUserSetting, resetUserSetting } = userSettingSlice.actions;

export const userSettingSaga = workflow(
  'userSettingSaga',
  onAction<AppAction<UserSetting>>('setUserSettingStepperCount', SET_TIMEOUT_CONFIG, ({ payload }) =>
    payload ? [setUserSetting(payload)] : [],
  ),
  onReset('resetUserSettingStepperCount', [RESET_TIMEOUT_CONFIG, LOGOUT, PARTIAL_LOGOUT], () =>
    resetUserSetting({}),
  ),
);

/** The answer to the deletion of the user's own account. */
export const [UserSlice, UserSaga] = record({
  name: 'userDetails',
  set: 'setUserDetails',
  reset: 'resetUserDetails',
  resetTo: {},
  saga: 'UserSaga',
  on: SET_DELETE_USER,
  worker: 'deleteUser',
  guard: 'none',
  isPost: true,
  resetWorker: 'resetUser',
  resets: [LOGOUT, RESET_DELETE_USER, PARTIAL_LOGOUT],
});
