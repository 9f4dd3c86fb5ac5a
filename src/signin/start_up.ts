import type { VersionCheckReply } from '../api/types/session';
import { APIMETHODS } from '../foundation/api_methods';
import { logCrashlytics } from '../foundation/crash_log';
import { SECTIONS } from '../foundation/event_names';
import { ErrorCodes, LabelConstants } from '../foundation/labels';
import { SCREENS } from '../foundation/screens';
import { isConnected } from '../platform/network';
import { getOfflineErrorDetails, triggerAlert, type ErrorDetails } from '../session/alerts';
import { TraceNames } from '../telemetry/trace_names';
import { startPreLoginTrace, stopPreLoginTrace } from '../telemetry/traces';
import { createLDCryptoKey } from './flag_key';
import { connectToLDAndGetAllConfigs } from './flags';
import { askForVersionCheck, getLDEnvironmentKeyName, triggerPreLoginAmplitudeEvent } from './session_facts';

export interface StartUp {
  /** The service accepts no sign-in from this version of the app. */
  isUpgradeNeeded: boolean;
  /** What went wrong, for the screen's error view; the alert has been shown. Without it the global flags are there. */
  error?: ErrorDetails;
}

const { VERSION_CHECK_RESPONSE_TIME } = TraceNames.PRELOGIN_WORKFLOW;
const { PRELOGIN_STAGES } = SECTIONS;

/** Tells that the flag service can't be used; offline, tells that instead, without an alert. */
export async function reportFlagFailure(): Promise<ErrorDetails> {
  if ((await isConnected()) === false) return getOfflineErrorDetails();
  const { LD_CONNECTION_FAILURE_TITLE: title, LD_CONNECTION_FAILURE_MSG: message } =
    LabelConstants.LD_CONNECTION_CONFIGS;
  return triggerAlert({ title, message }, SCREENS.PRACTICE_SCREEN, APIMETHODS.FETCH_LD_CONFIGS);
}

const reportVersionCheckFailure = async (failure: unknown): Promise<ErrorDetails> => {
  triggerPreLoginAmplitudeEvent(PRELOGIN_STAGES.VERSION_UPGRADE_CHECK_FAILED);
  const isForbidden = (failure as { statusCode?: unknown }).statusCode === ErrorCodes.ACCESS_FORBIDDEN;
  return isForbidden
    ? triggerAlert(failure, SCREENS.INITIAL_LANDING_SCREEN, APIMETHODS.VERSION_CHECK)
    : reportFlagFailure();
};

const openKey = async ({ metaData }: VersionCheckReply): Promise<boolean> => {
  const encryptedKey = metaData?.ldApiKeys?.[getLDEnvironmentKeyName()];
  return encryptedKey ? createLDCryptoKey(encryptedKey) : false;
};

/**
 * What must be known before anyone signs in: whether this version is accepted, and the global flags, which the service
 * opens with a key of its own. Nothing is answered when a newer start or a logout has taken its place.
 */
export async function startUp(): Promise<StartUp | undefined> {
  if (!(await isConnected())) return { isUpgradeNeeded: false, error: getOfflineErrorDetails() };

  startPreLoginTrace(VERSION_CHECK_RESPONSE_TIME);
  const answering = askForVersionCheck();
  // What the answer is needed for loads while the service works it out.
  void Promise.allSettled([import('../platform/rsa'), import('../platform/flag_client')]);
  const answer = await answering;
  stopPreLoginTrace(VERSION_CHECK_RESPONSE_TIME);
  if (answer.kind === 'dropped') return undefined;
  if (answer.kind === 'failure')
    return { isUpgradeNeeded: false, error: await reportVersionCheckFailure(answer.failure) };

  logCrashlytics(SCREENS.LOGIN_SCREEN, APIMETHODS.VERSION_CHECK);
  const isUpgradeNeeded = answer.reply.isVersionUpgradeNeeded === true;
  const flags = (await openKey(answer.reply))
    ? await connectToLDAndGetAllConfigs({ isGlobal: true })
    : 'failed';
  if (flags === 'dropped') return undefined;
  if (flags === 'failed') return { isUpgradeNeeded, error: await reportFlagFailure() };

  triggerPreLoginAmplitudeEvent(
    isUpgradeNeeded ? PRELOGIN_STAGES.VERSION_UPGRADE_NEEDED : PRELOGIN_STAGES.VERSION_UPGRADE_NOT_NEEDED,
  );
  return { isUpgradeNeeded };
}
