import type { TenantEntry } from '../api/types/practices';
import { APIMETHODS } from '../foundation/api_methods';
import { logError } from '../foundation/crash_log';
import { EVENT_TYPES } from '../foundation/event_names';
import { LabelConstants } from '../foundation/labels';
import { SCREENS } from '../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import { getNumericMajorVersionOfApp } from '../foundation/utilities';
import type { FlagClient, FlagContext } from '../platform/flag_client';
import { getInternalServerErrorObj } from '../session/alerts';
import { EventService } from '../telemetry/event_service';
import { TraceNames } from '../telemetry/trace_names';
import { startPreLoginTrace, stopPreLoginTrace } from '../telemetry/traces';

/** The flags of everyone, before sign-in, or those of one practice. */
export type FlagScope =
  { isGlobal: true } | { isGlobal: false; tenant: Pick<TenantEntry, 'practiceId' | 'newTenantCode'> };

/** `dropped`: the connection was closed or replaced meanwhile, and nobody waits for these flags any more. */
export type FlagsOutcome = 'fetched' | 'failed' | 'dropped';

const { LD_CONNECTION_CONFIGS, PRACTICE_CONFIG_PROVIDER_TYPE } = LabelConstants;
const { GLOBAL_CONFIGS_FROM_LD_LOAD_TIME, PRACTICE_CONFIGS_FROM_LD_LOAD_TIME } = TraceNames.PRELOGIN_WORKFLOW;

let current: FlagClient | undefined;
/** Advances with each connection and each closing, which both end what is under way. */
let turn = 0;
let mobileKey = '';

export const setLDMobileKey = (key: string): void => void (mobileKey = key);

const contextFor = (scope: FlagScope): FlagContext => ({
  kind: LD_CONNECTION_CONFIGS.KIND.CONTEXT,
  userName: read(KEYS.USERID),
  application: read(KEYS.APP_NAME),
  appVersion: read(KEYS.APP_VERSION),
  appVersionForLD: getNumericMajorVersionOfApp(),
  ehr: LD_CONNECTION_CONFIGS.EHR.CORVIA,
  deviceId: read(KEYS.DEVICE_ID),
  deviceType: read(KEYS.DEVICE_TYPE),
  deviceModel: read(KEYS.DEVICE_MODEL),
  ...(scope.isGlobal
    ? { anonymous: true }
    : {
        key: read(KEYS.USERID) ?? '',
        contextCode: scope.tenant.newTenantCode,
        practiceId: scope.tenant.practiceId,
      }),
});

/** The event carries a fixed text, the crash report the reason. */
const triggerLDErrorEvent = (reason: string): 'failed' => {
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.ERROR_EVENT,
    LD_CONNECTION_CONFIGS.CONFIG_SOURCE,
    PRACTICE_CONFIG_PROVIDER_TYPE.LAUNCH_DARKLEY,
    getInternalServerErrorObj(LD_CONNECTION_CONFIGS.LD_CONNECTION_FAILURE_MSG),
  );
  logError(new Error(reason), SCREENS.LD_CONFIGS, APIMETHODS.FETCH_LD_CONFIGS);
  return 'failed';
};

/** Ends the connection. A client that can't close is forgotten all the same. */
export async function closeExistingLDInstance(): Promise<void> {
  turn += 1;
  const closing = current;
  current = undefined;
  await closing?.close();
}

const connect = async (scope: FlagScope, isWanted: () => boolean): Promise<FlagClient | undefined> => {
  try {
    const { createFlagClient } = await import('../platform/flag_client');
    if (!isWanted()) return undefined;
    const client = createFlagClient(mobileKey);
    current = client;
    await client.identify(contextFor(scope));
    return client;
  } catch {
    return undefined;
  }
};

/** Replaces the connection by one for this scope, and its flags in the session store by those the service answers. */
export async function connectToLDAndGetAllConfigs(scope: FlagScope): Promise<FlagsOutcome> {
  if (!mobileKey) return triggerLDErrorEvent('LD mobileKey not set');
  const closed = closeExistingLDInstance();
  const mine = turn;
  const isWanted = () => turn === mine;
  await closed.catch(() => undefined);

  const trace = scope.isGlobal ? GLOBAL_CONFIGS_FROM_LD_LOAD_TIME : PRACTICE_CONFIGS_FROM_LD_LOAD_TIME;
  startPreLoginTrace(trace);
  const client = await connect(scope, isWanted);
  stopPreLoginTrace(trace);
  if (!isWanted()) return 'dropped';

  if (!client) {
    void closeExistingLDInstance().catch(() => undefined);
    return triggerLDErrorEvent('ldClient not present');
  }
  const flags = client.allFlags();
  if (!Object.keys(flags).length) return triggerLDErrorEvent('LD configs are not present');
  setValuesInCommonDataStore(scope.isGlobal ? KEYS.LD_CONFIGS_GLOBAL : KEYS.LD_CONFIGS, flags);
  return 'fetched';
}
