import type { DepartmentRecord } from '../api/types/schedule';
import { featureTogglesInUse, isSubFeatureEnabled } from '../foundation/feature_toggles';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import type { Stored } from '../store/core/stored';
import type { UserConfig } from '../store/session/user_config';

type Departments = Stored<DepartmentRecord[]>;

/** What the user is still to do before the main tabs open, in this order. */
export type Prerequisite = 'agreement' | 'department' | 'onboarding';

const settingsOf = (userConfig: UserConfig) => userConfig.reply?.UserConfigResponse;

/** Only an agreement that is expressly open counts as open, unless it was accepted during this sign-in. */
const checkEula = (userConfig: UserConfig): boolean =>
  settingsOf(userConfig)?.EulaStatus?.isAccepted !== false || Boolean(read(KEYS.EULA_SUBMITTED));

/** Takes the saved default, if the user may still work there, as the department of this session. */
const applyDefaultDepartment = (userConfig: UserConfig, { reply }: Departments): boolean => {
  const saved = settingsOf(userConfig)?.GlobalDepartmentDefaultFilter;
  // Ids are compared as they are: a number never equals a text.
  const department = saved && reply?.find(({ locationId }) => locationId === saved.locationId);
  if (!department) return false;
  write(KEYS.CONTEXT_DEPARTMENT, saved.locationName);
  write(KEYS.MLOVID, saved.locationId);
  write(KEYS.TIMEZONE, department.timeZone);
  return true;
};

/** Whether it is settled in which department the user works. */
const checkContextDepartment = (userConfig: UserConfig, departments: Departments): boolean =>
  applyDefaultDepartment(userConfig, departments) ||
  (Boolean(read(KEYS.CONTEXT_DEPARTMENT_SUBMITTED)) && Boolean(read(KEYS.MLOVID)));

const IsUserAlreadyOnboarded = (userConfig: UserConfig): boolean => {
  const status = settingsOf(userConfig)?.OnboardingStatusAndroid;
  return Boolean(status) && !status?.isShow;
};

const hasOnboardingScreens = () =>
  Boolean(
    isSubFeatureEnabled(
      featureTogglesInUse.ENABLE_ONBOARDING_SETUP,
      featureTogglesInUse.ENABLE_ONBOARDING_SETUP_ONBOARDING_SCREENS,
    ),
  );

/** The next thing to do, if any. A user without departments sees the agreement too, even an accepted one. */
export function findPrerequisite(userConfig: UserConfig, departments: Departments): Prerequisite | undefined {
  const isAgreed = checkEula(userConfig) && (departments.reply?.length || read(KEYS.EULA_SUBMITTED));
  if (!isAgreed) return 'agreement';
  if (!checkContextDepartment(userConfig, departments)) return 'department';
  if (!IsUserAlreadyOnboarded(userConfig) && hasOnboardingScreens()) return 'onboarding';
  return undefined;
}

/** What was settled for one practice doesn't count for the next. */
export function forgetPrerequisites(): void {
  for (const key of [
    KEYS.EULA_SUBMITTED,
    KEYS.CONTEXT_DEPARTMENT_SUBMITTED,
    KEYS.CONTEXT_DEPARTMENT,
    KEYS.MLOVID,
    KEYS.TIMEZONE,
  ])
    write(key, null);
}
