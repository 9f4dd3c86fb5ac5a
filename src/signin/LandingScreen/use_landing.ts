/*
 * Drives the landing screen: it prepares the session when the device is connected, records the
 * entered user and looks up that user's practices. `step` tells the screen which of these is going
 * on, and `error` and `isUpgradeNeeded` what stands in the way. Preparation can run more than
 * once, so a counter lets the latest run alone report its result, and its promise is kept so that
 * a search begun early can wait for it. `keepUser` has to finish before the search, because it
 * resets what was stored for a previous user.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { isPlayStoreTestUser, isPlayStoreTestUserCredentials } from '../../api/demo_account';
import { APIMETHODS } from '../../foundation/api_methods';
import { getFlagMap } from '../../foundation/config_flags';
import { logCrashlytics } from '../../foundation/crash_log';
import { useNetworkStatus } from '../../foundation/device';
import { LabelConstants } from '../../foundation/labels';
import { PRACTICE, TEST_USER } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { setCommonUserData } from '../../foundation/signin_facts';
import { Storage } from '../../foundation/storage';
import { OfflineErrorDetails, tellFailure, type ErrorDetails } from '../../session/alerts';
import appStore from '../../store/app_store';
import { EventService } from '../../telemetry/event_service';
import { TraceNames } from '../../telemetry/trace_names';
import { PerformanceManager, startPreLoginTrace, stopPreLoginTrace } from '../../telemetry/traces';
import { switchFingerprintOff } from '../fingerprint';
import { askForPractices, keepSupportEnvironment, readTypedUser } from '../practices';
import type { SignInNavigation } from '../routes';
import { setCommonDataToStore } from '../session_facts';
import { reportFlagFailure, startUp } from '../start_up';

const { INITIAL_LANDING_SCREEN_LOAD_TIME, PRACTICE_SCREEN_LOAD_TIME } = TraceNames.PRELOGIN_WORKFLOW;
const { USERID, IS_USERID_CHANGED, PRACTICE_LIST_FETCH } = LabelConstants;

/** Records who wants to sign in, and answers the bare user id. */
export async function keepUser(typed: string): Promise<string> {
  const { userId, environment } = readTypedUser(typed);
  // Read before USERID is overwritten below, as each later comparison depends on the old value. It
  // is lower-cased, so a stored "JDoe" counts as the same user as "jdoe".
  const previous = (await Storage.getData(USERID))?.toLowerCase();
  // Another user must not end up in the environment of the one before, nor a restart on a list that isn't theirs.
  if (environment || previous !== userId) await keepSupportEnvironment(environment);
  // Also true when no user was stored yet, so a first sign-in starts with the fingerprint off and
  // no fetched list.
  if (previous !== userId) {
    await Storage.storeData(PRACTICE_LIST_FETCH, 'false');
    await switchFingerprintOff();
  }
  setValuesInCommonDataStore(KEYS.IS_PLAY_STORE_APP_USER, isPlayStoreTestUser(userId));
  // Unlike the check above, a first user doesn't count as a change: nothing stored gives 'false',
  // "ann" followed by "bob" gives 'true', and "bob" again gives 'false'.
  await Storage.storeData(IS_USERID_CHANGED, String(Boolean(previous) && previous !== userId));
  await Storage.storeData(USERID, userId);
  await setCommonUserData(userId);
  EventService.getInstance().storeAmplitudeCrashEvent();
  return userId;
}

type Step = 'starting' | 'entering' | 'searching';

/** What the landing screen does: prepares the session, then finds the practices of whoever enters a user name. */
export function useLanding() {
  const navigation = useNavigation<SignInNavigation>();
  const isConnected = useNetworkStatus();
  const [text, setText] = useState('');
  // The effect that calls `start` skips the demo account, so beginning at 'starting' could leave
  // that account stuck there.
  const [step, setStep] = useState<Step>(isPlayStoreTestUserCredentials() ? 'entering' : 'starting');
  const [isUpgradeNeeded, setUpgradeNeeded] = useState(false);
  const [error, setError] = useState<ErrorDetails>();
  // Number of the latest preparation. Going offline without flags raises it too, which makes a run
  // still under way outdated.
  const starts = useRef(0);
  // The latest preparation, for a search that has to wait for its outcome.
  const preparing = useRef<Promise<boolean>>(undefined);

  /** Answers whether the user can go on. */
  const prepare = useCallback(async () => {
    const mine = (starts.current += 1);
    PerformanceManager.getInstance().resetPreLoginTraces();
    startPreLoginTrace(INITIAL_LANDING_SCREEN_LOAD_TIME);
    // A reconnect may restart the preparation during a search; the search then keeps its own step.
    setStep((now) => (now === 'searching' ? now : 'starting'));
    await setCommonDataToStore();
    const outcome = await startUp();
    // If run 1 is still waiting when run 2 begins, the counter is 2 and `mine` is 1, so run 1 ends
    // here without touching the trace, the step or the error.
    if (starts.current !== mine) return false;
    stopPreLoginTrace(INITIAL_LANDING_SCREEN_LOAD_TIME);
    setStep((now) => (now === 'starting' ? 'entering' : now));
    if (!outcome) return false;
    setUpgradeNeeded(outcome.isUpgradeNeeded);
    // An outcome without an error also clears the one shown before.
    setError(outcome.error);
    return !outcome.isUpgradeNeeded && !outcome.error;
  }, []);
  const start = useCallback(() => void (preparing.current = prepare()), [prepare]);

  useEffect(() => {
    // The stored name fills the field only while it is empty, so what the user typed before
    // storage answered is kept.
    void Storage.getData(USERID).then((known) => known && setText((typed) => typed || known));
  }, []);

  useEffect(() => {
    // The effect runs again when the connection changes, which can happen while another screen has
    // the focus; nothing is prepared then.
    if (!navigation.isFocused() || isPlayStoreTestUserCredentials()) return;
    // An undefined connection state is not known yet and leads to neither branch. Being offline is
    // an error here just when no flags are loaded; with flags the user can go on typing.
    if (isConnected) start();
    else if (isConnected !== undefined && !getFlagMap(true)) {
      starts.current += 1;
      setStep('entering');
      setError(OfflineErrorDetails);
    }
  }, [isConnected, navigation, start]);

  const findPractices = async (userId: string) => {
    // `step` further down still has the value from the render in which `next` was called, so
    // setting 'searching' here doesn't hide that the preparation was unfinished.
    setStep('searching');
    const giveUp = (reason?: ErrorDetails) => {
      if (reason) setError(reason);
      setStep('entering');
    };
    // Typed faster than the service answered.
    if (step === 'starting' && !(await preparing.current)) return giveUp();
    if (!getFlagMap(true)) return giveUp(await reportFlagFailure());
    if (!isConnected) return giveUp(OfflineErrorDetails);
    startPreLoginTrace(PRACTICE_SCREEN_LOAD_TIME);
    const answer = await askForPractices(userId);
    // Ends quietly: nothing is stored or shown for an answer that was dropped or that arrives
    // after the user left the screen.
    if (answer.kind === 'dropped' || !navigation.isFocused()) return giveUp();

    logCrashlytics(SCREENS.LOGIN_SCREEN, APIMETHODS.PRACTICES);
    const hasPractices = answer.kind === 'reply' && answer.reply.length > 0;
    // An empty reply is stored like a failure: a reply with two practices gives 'true', one with
    // none gives 'false'.
    await Storage.storeData(PRACTICE_LIST_FETCH, String(hasPractices));
    if (hasPractices) {
      EventService.getInstance().storeAmplitudeCrashEvent();
      navigation.navigate(PRACTICE);
      // Not before the practice list covers this screen.
      setTimeout(() => setStep('entering'), 500);
    } else {
      // Without practices the service may tell what to do about it.
      const { userMessage: message } = appStore.getState().enterpriseData;
      // A failure brings its own details, while an empty reply is explained by the message in the
      // store.
      const failure = answer.kind === 'failure' ? answer.failure : { message };
      tellFailure(failure, SCREENS.LOGIN_SCREEN, APIMETHODS.PRACTICES);
      giveUp();
    }
  };

  // The field is set to the bare id that `keepUser` answers, which can be shorter than the typed
  // text when that named an environment as well.
  const next = async () => {
    const userId = await keepUser(text);
    setText(userId);
    // Checked after `keepUser`, which has just stored whether this id is the test user. That user
    // skips the practice search.
    if (isPlayStoreTestUserCredentials()) navigation.navigate(TEST_USER);
    else await findPractices(userId);
  };

  return {
    text,
    setText,
    step,
    isUpgradeNeeded,
    /** The demo account needs no flags, so nothing stands in its way. */
    error: isPlayStoreTestUserCredentials() ? undefined : error,
    isOffline: isConnected === false,
    start,
    next: () => void next(),
  };
}
