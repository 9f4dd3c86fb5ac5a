/*
 * Takes a tap on a practice through to a way of signing in. The practice is recorded, the
 * connection checked and the flags fetched; screen capture then follows those flags, and a support
 * sign-in has the production flags laid over them. Only the outcome 'fetched' leads on to the
 * pre-login screen, the fingerprint or the browser. An attempt can become outdated during either
 * fetch, so isCurrent is asked after both, and an outdated attempt leaves the loading state alone.
 */
import { LD_CONFIGS } from '../../foundation/config_flags';
import { logCrashlytics, logError } from '../../foundation/crash_log';
import { SECTIONS } from '../../foundation/event_names';
import { isParentFeatureEnabled } from '../../foundation/feature_toggles';
import { LabelConstants } from '../../foundation/labels';
import { PRE_LOGIN } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import { Storage } from '../../foundation/storage';
import { stopLoadingAsynchronously } from '../../foundation/utilities';
import { isConnected } from '../../platform/network';
import { allowScreenCapture, forbidScreenCapture } from '../../platform/screen_capture';
import { OfflineErrorDetails, showModal } from '../../session/alerts';
import { EventService } from '../../telemetry/event_service';
import { isFingerprintLoginOn } from '../fingerprint';
import { connectToLDAndGetAllConfigs } from '../flags';
import type { Attempt } from '../flow';
import { checkBiometric, getSSOLoginOptions, loginWithSSO } from '../okta';
import { isSupportLoginToBeEnabled, setCommonData, triggerPreLoginAmplitudeEvent } from '../session_facts';
import type { PracticeListEntry } from './practice_list';
import { overlayProductionFlags } from './support_flags';

const { TENANT_CODE, IS_FINGERPRINT_ON, IS_PRACTICE_CHANGED } = LabelConstants;
const { DISABLE_SCREEN_CAPTURE } = LD_CONFIGS.OTHERS;

/** Another practice than the last one asks for a password again, whatever the fingerprint setting. */
const recordPractice = async (practice: PracticeListEntry) => {
  // Taken before setCommonData gets the new practice, so the comparison below is with the earlier
  // code whatever that call stores.
  const previous = await Storage.getData(TENANT_CODE);
  await setCommonData(practice);
  triggerPreLoginAmplitudeEvent(SECTIONS.PRELOGIN_STAGES.TENANT_SELECTED);
  EventService.getInstance().storeAmplitudeCrashEvent();
  // A first practice, or the same one again, leaves both settings untouched; going from code A to
  // code B changes them.
  if (!previous || previous === practice.tenantCode) return;
  await Storage.storeData(IS_FINGERPRINT_ON, 'false');
  await Storage.storeData(IS_PRACTICE_CHANGED, 'true');
};

/** Holds until the flags of another practice arrive. The sign-in goes on even if the device refuses. */
const setScreenCapturing = () => {
  // Allowing is an explicit call too, since a ban set for one practice would otherwise last into
  // the next.
  const set = isParentFeatureEnabled(DISABLE_SCREEN_CAPTURE) ? forbidScreenCapture : allowScreenCapture;
  set().catch((error) => logError(error, SCREENS.PRACTICE_SCREEN, DISABLE_SCREEN_CAPTURE));
};

export interface LoginFlow {
  /** The last finger was refused: this attempt goes to the browser. */
  isFingerRefused: boolean;
  /**
   * Called when checkBiometric answers false. The flow then ends without opening the browser; that
   * takes another call with isFingerRefused set.
   */
  refuseFinger: () => void;
  /** `isSupport`: the flags that failed were those of a support sign-in. */
  showFlagFailure: (isSupport: boolean) => void | Promise<void>;
}

/** A tap on an enabled practice: fetches its flags, and by them chooses the way to sign in. */
export async function initiateLoginFlow(
  attempt: Attempt,
  practice: PracticeListEntry,
  { isFingerRefused, refuseFinger, showFlagFailure }: LoginFlow,
): Promise<void> {
  const { navigation, setLoading } = attempt.host;
  setLoading(true);
  await recordPractice(practice);
  // Asked after the practice is recorded, so the choice is kept even when the device is offline.
  if (!(await isConnected())) {
    setLoading(false);
    return showModal(OfflineErrorDetails);
  }

  // Read once, so that the overlay and the choice of sign-in below rest on the same answer.
  const isSupport = isSupportLoginToBeEnabled();
  let flags = await connectToLDAndGetAllConfigs({ isGlobal: false, tenant: practice });
  if (!attempt.isCurrent()) return;
  // Tells the two failures apart: showFlagFailure gets false when the first fetch failed and true
  // when the overlay did.
  let isOverlayFailed = false;
  if (flags === 'fetched') {
    setScreenCapturing();
    logCrashlytics(SCREENS.PRACTICE_SCREEN, SCREENS.LD_CONFIGS);
    if (isSupport) flags = await overlayProductionFlags(practice);
    isOverlayFailed = flags === 'failed';
    if (!attempt.isCurrent()) return;
  }
  // An outcome other than 'fetched' or 'failed' ends the flow with no message.
  if (flags !== 'fetched') {
    setLoading(false);
    if (flags === 'failed') await showFlagFailure(isOverlayFailed);
    return;
  }

  // Only the first SSO option counts, and an empty list falls through to the fingerprint or the
  // browser. Support sign-ins skip this screen.
  if (!isSupport && getSSOLoginOptions()[0]?.isEnabled) {
    navigation.navigate(PRE_LOGIN);
    stopLoadingAsynchronously({ setLoading }, 1000);
  } else if (!isFingerRefused && (await isFingerprintLoginOn())) {
    if (!(await checkBiometric(attempt))) refuseFinger();
  } else {
    await loginWithSSO(attempt);
  }
}
