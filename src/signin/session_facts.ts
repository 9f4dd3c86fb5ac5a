import { getVersionCheckPayload } from '../api/builders/session';
import type { TenantEntry } from '../api/types/practices';
import { isColonSupportON, isCurrentEnvProdSupport } from '../foundation/build_switches';
import { fetchDeviceInfo, getDeviceNameString } from '../foundation/device';
import { ifEnvironmentIsSalesSandbox } from '../foundation/environment';
import { EVENT_TYPES } from '../foundation/event_names';
import { LabelConstants } from '../foundation/labels';
import { SUPPORT_ENVIRONMENTS } from '../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { setCommonUserData } from '../foundation/signin_facts';
import { Storage } from '../foundation/storage';
import { generateUUIDV4 } from '../foundation/utilities';
import { buildSetting } from '../platform/build_config';
import { ask } from '../session/ask';
import { GET_APP_VERSION_CHECK } from '../store/core/action_types';
import { EventService } from '../telemetry/event_service';

let deviceId: Promise<string> | undefined;

/** The app's own id of this device, made at the first call; a full logout forgets it. */
const ensureDeviceId = (): Promise<string> => {
  const findOrMake = async () => {
    const kept = await Storage.getData(LabelConstants.DEVICE_ID);
    if (kept) return kept;
    const made = generateUUIDV4();
    await Storage.storeData(LabelConstants.DEVICE_ID, made);
    return made;
  };
  // Two screens may ask at once; both must get the same.
  deviceId ??= findOrMake().finally(() => (deviceId = undefined));
  return deviceId;
};

/** An app session lasts until the session store is cleared: by either logout, or with the process. */
const beginAppSession = async () => {
  if (read(KEYS.SESSION_ID)) return;
  const id = String(Date.now());
  write(KEYS.SESSION_ID, id);
  const previous = await Storage.getData(LabelConstants.SESSION_ID);
  if (previous) write(KEYS.PREV_SESSION_ID, previous);
  await Storage.storeData(LabelConstants.SESSION_ID, id);
};

/** Writes the facts of the app session and the device, which requests, flags and events carry. */
export async function setCommonDataToStore(): Promise<void> {
  await beginAppSession();
  const { readableVersion, deviceType, model, appName, isTablet, systemName, systemVersion } =
    fetchDeviceInfo();
  write(KEYS.DEVICE_NAME, getDeviceNameString());
  write(KEYS.APP_VERSION, readableVersion);
  write(KEYS.DEVICE_TYPE, deviceType);
  write(KEYS.DEVICE_MODEL, model);
  write(KEYS.APP_NAME, appName);
  write(KEYS.IS_TABLET, isTablet);
  write(KEYS.PLATFORM, systemName);
  write(KEYS.DEVICE_OS, `${systemName} ${systemVersion}`);
  write(KEYS.OS_VERSION, systemVersion);
  write(KEYS.DEVICE_ID, await ensureDeviceId());
  const userId = read(KEYS.USERID);
  if (userId) await setCommonUserData(userId);
}

/** An entry of the practice list; sales and sandbox builds label it with the practice id too. */
type ChosenPractice = TenantEntry & { supportTenantName?: string };

/** Records the practice that the user chose. */
export async function setCommonData(practice: ChosenPractice): Promise<void> {
  const { practiceId, tenantCode, newTenantCode, tenantName, supportTenantName } = practice;
  await Storage.storeData(LabelConstants.IS_PRACTICE_CHANGED, 'false');
  await Storage.storeData(LabelConstants.TENANT_CODE, tenantCode);
  await Storage.storeData(
    LabelConstants.TENANT_NAME,
    (ifEnvironmentIsSalesSandbox() && supportTenantName) || tenantName,
  );
  write(KEYS.PRACTICE_ID, practiceId);
  write(KEYS.TENANT_CODE, tenantCode);
  write(KEYS.NEW_TENANT_CODE, newTenantCode || tenantCode);
  write(KEYS.TENANT_NAME, tenantName);
}

export const askForVersionCheck = () => {
  const versionCheckPayload = getVersionCheckPayload();
  return ask(versionCheckPayload, { type: GET_APP_VERSION_CHECK, versionCheckPayload }, (state) => {
    const { data } = state.appVersionCheckData;
    return { ...data, reply: typeof data.isVersionUpgradeNeeded === 'boolean' ? data : undefined };
  });
};

/** Reports how far the user has come. The event reads the stage and the chosen practice from the session store. */
export function triggerPreLoginAmplitudeEvent(stage: string): void {
  write(KEYS.PRELOGIN_STAGE, stage);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.LOGIN_STAGE, '', '');
}

/** Whether support staff sign in to a practice in production with the settings of the integration environment. */
export const isSupportLoginToBeEnabled = (): boolean => {
  const environment = read(KEYS.CURRENT_SUPPORT_ENVIRONMENT);
  if (!environment) return false;
  return (
    isCurrentEnvProdSupport() || (isColonSupportON() && environment === SUPPORT_ENVIRONMENTS.PROD_SUPPORT)
  );
};

/** The name under which the service sends this build's key of the flag service. */
export const getLDEnvironmentKeyName = (): string =>
  isCurrentEnvProdSupport() ? 'integration' : buildSetting('ENVIRONMENT').toLowerCase();
