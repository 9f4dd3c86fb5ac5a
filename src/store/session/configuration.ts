/*
 * Defines the configuration parts of the store, each as a section and the workflow that fills and
 * empties it. For four of them an action carries a request, and its reply or failure ends up in
 * the section; the LaunchDarkly values come ready in the action itself. Both logouts empty all
 * five.
 */
import type { ApiErrorObject } from '../../api/types/envelope';
import type { VersionCheckReply } from '../../api/types/session';
import {
  GET_APP_VERSION_CHECK,
  GET_FEATURE_CONFIG,
  GET_POSTLOGIN_CONFIG,
  GET_PRELOGIN_CONFIG,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_LAUNCH_DARKLY_CONFIGS,
  RESET_POSTLOGIN_CONFIG,
  RESET_PRELOGIN_CONFIG,
  SET_LAUNCH_DARKLY_CONFIGS,
} from '../core/action_types';
import { record } from '../core/record';
import { onRequest } from '../core/request';
import { requestSection } from '../core/request_section';
import { initially, section } from '../core/section';
import { onAction, onReset, workflow } from '../core/workflow';

/** The reply has no envelope, and the section no flags: readers tell a failure by its status code. */
type VersionCheckState = { data: VersionCheckReply & Partial<ApiErrorObject> };

/**
 * The type is given because the first value `{}` shows neither the members of a reply nor those of
 * a failure.
 */
export const appVersionCheckSlice = section('appVersionCheck', initially<VersionCheckState>({ data: {} }), {
  // Both handlers replace `data` as a whole, so no member of an earlier failure survives a later
  // reply, or the reverse.
  setAppVersionCheckResponse: (_, data: VersionCheckReply) => ({ data }),
  setError: (_, data: ApiErrorObject) => ({ data }),
});

const { setAppVersionCheckResponse, setError } = appVersionCheckSlice.actions;

/**
 * There is no separate reset handler: a logout stores an empty reply, which equals the initial
 * state.
 */
export const appVersionCheckSaga = workflow(
  'appVersionCheckSaga',
  onRequest({
    on: GET_APP_VERSION_CHECK,
    worker: 'fetchAppVersionCheck',
    request: 'versionCheckPayload',
    guard: 'none',
    done: (body) => setAppVersionCheckResponse(body as VersionCheckReply),
    failed: (failure) => setError(failure as ApiErrorObject),
  }),
  onReset('resetAppVersionCheck', [LOGOUT, PARTIAL_LOGOUT], () => setAppVersionCheckResponse({})),
);

/**
 * `record` returns the section first and its workflow second, so the order of the two names
 * counts.
 */
export const [adminConfigurationsSlice, preLoginSaga] = record({
  name: 'adminConfigurations',
  set: 'setAdminConfigurations',
  reset: 'resetAdminConfigurations',
  resetTo: {},
  saga: 'preLoginSaga',
  on: GET_PRELOGIN_CONFIG,
  worker: 'fetchAdminConfigurations',
  request: 'adminConfigPayload',
  guard: 'none',
  resetWorker: 'resetPreLogin',
  resets: [RESET_PRELOGIN_CONFIG, LOGOUT, PARTIAL_LOGOUT],
});

/**
 * The dispatched action must carry its request as `postLoginPayloads`, not as `payload`.
 */
export const [postLoginAdminConfigurationsSlice, postLoginSaga] = record({
  name: 'postLoginAdminConfigurations',
  set: 'setPostLoginAdminConfigurations',
  reset: 'resetPostLoginAdminConfigurations',
  resetTo: {},
  saga: 'postLoginSaga',
  on: GET_POSTLOGIN_CONFIG,
  worker: 'fetchPostLoginConfigurations',
  request: 'postLoginPayloads',
  guard: 'none',
  resetWorker: 'resetConfig',
  resets: [LOGOUT, RESET_POSTLOGIN_CONFIG, PARTIAL_LOGOUT],
});

/**
 * With no `request` named, the request is read from the action's `payload`; with no `resets`
 * listed, the two logouts still empty the section, as its row in `records.test.ts` expects.
 */
export const [featureConfigSlice, featureConfigSaga] = record({
  name: 'featureConfigurations',
  set: 'setFeatureConfigurations',
  reset: 'resetFeatureConfigurations',
  resetTo: {},
  saga: 'featureConfigSaga',
  on: GET_FEATURE_CONFIG,
  worker: 'fetchFeatureConfigurations',
  guard: 'none',
  resetWorker: 'resetFeatureConfig',
});

/**
 * Only the section is made here, not a `record`, because no request fills it.
 */
export const launchDarklyConfigurationsSlice = requestSection<object>({
  name: 'launchDarklyConfigurations',
  set: 'setLaunchDarklyConfigurationsInState',
  reset: 'resetLaunchDarklyConfigurations',
  resetTo: {},
});

/**
 * `reset` is handed over uncalled: `onReset` calls it anew for each trigger that arrives.
 */
export const launchDarklySaga = workflow(
  'launchDarklySaga',
  onAction('setLaunchDarklyConfigurations', SET_LAUNCH_DARKLY_CONFIGS, ({ LDConfigsToBeStoredInState }) => [
    launchDarklyConfigurationsSlice.set(LDConfigsToBeStoredInState),
  ]),
  onReset(
    'resetLaunchDarklyConfiguration',
    [LOGOUT, PARTIAL_LOGOUT, RESET_LAUNCH_DARKLY_CONFIGS],
    launchDarklyConfigurationsSlice.reset,
  ),
);
