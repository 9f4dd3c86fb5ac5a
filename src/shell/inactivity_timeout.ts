import { AppState, type GestureResponderEvent } from 'react-native';

import { LD_CONFIGS, readConfigValue } from '../foundation/config_flags';
import { EVENT_TYPES } from '../foundation/event_names';
import { featureTogglesInUse, isSubFeatureEnabled } from '../foundation/feature_toggles';
import { LabelConstants } from '../foundation/labels';
import {
  AllowedCommonDataStoreKeys,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { dispatchAction } from '../session/dispatch';
import { triggerPartialLogoutActions } from '../session/logout';
import appStore from '../store/app_store';
import { SET_TIMEOUT_CONFIG } from '../store/core/action_types';
import { EventService } from '../telemetry/event_service';

const { APPLICATION_TIMEOUT, INITIAL_TIMEOUT, DISABLE_APP_TIMEOUT, TIMER_DURATION, ACTIVITY_TIMESTAMP } =
  AllowedCommonDataStoreKeys;

const { CONFIGURED_APPLICATION_TIMEOUT } = LabelConstants;

/** The practice's length in minutes. It is written by hand, and a slip must not leave the app unlocked. */
const getTimeoutValueFromLD = (): number => {
  // Through a text, since `true` would count as 1.
  const minutes = Number(String(readConfigValue(LD_CONFIGS.CONFIGURE_SCREEN_CONFIGS.APP_TIMEOUT)));
  return minutes > 0 ? minutes : 10;
};

/** Whether the practice doesn't let its users choose. */
export const disableAppTimeoutSetting = (): boolean =>
  isSubFeatureEnabled(
    featureTogglesInUse.APP_SETTING,
    featureTogglesInUse.APP_SETTING_DISABLE_APP_TIMEOUT,
  ) === true;

/** The user's own choice as the session found it; without one the practice's length holds. */
let choiceAtSignIn: string | null | undefined;

/** The minutes that hold for this session. */
export const getDefaultTimeoutValue = async (): Promise<number> => {
  choiceAtSignIn = await Storage.getData(CONFIGURED_APPLICATION_TIMEOUT);
  const chosen = Number(choiceAtSignIn);
  const isPinned = disableAppTimeoutSetting();
  const minutes = !isPinned && chosen > 0 ? chosen : getTimeoutValueFromLD();
  setValuesInCommonDataStore(DISABLE_APP_TIMEOUT, isPinned ? 'true' : 'false');
  setValuesInCommonDataStore(APPLICATION_TIMEOUT, minutes);
  setValuesInCommonDataStore(INITIAL_TIMEOUT, minutes);
  return minutes;
};

/** Tells the store, which holds no length after a logout. */
const setTimeoutValue = async (minutes: number): Promise<void> => {
  if (appStore.getState().userSetting.data.timer) return;
  dispatchAction({ type: SET_TIMEOUT_CONFIG, payload: { timer: minutes } });
  await Storage.storeData(LabelConstants.APPLICATION_TIMEOUT, String(minutes));
};

/** A timer that is set for longer goes off at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

let isWatching = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let locksAt = 0;

const clearPreviousTimeout = (): void => {
  clearTimeout(timer);
  timer = undefined;
};

const triggerAppTimeOutAmplitudeEvent = (): void =>
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.LOGIN_SCREEN_LOCK, '', '');

/** Locks the app. The event goes first, while the session is still there to report. */
const resetUserData = async (): Promise<void> => {
  clearPreviousTimeout();
  triggerAppTimeOutAmplitudeEvent();
  await triggerPartialLogoutActions();
};

const resetInactivityTimeout = (): void => {
  clearPreviousTimeout();
  const duration = Math.min(Number(getValuesFromCommonDataStore(TIMER_DURATION)), LONGEST_TIMER);
  if (!isWatching || !(duration > 0)) return;
  locksAt = Date.now() + duration;
  timer = setTimeout(() => void resetUserData(), duration);
};

const startInactivityTimeout = (minutes: number): void => {
  setValuesInCommonDataStore(TIMER_DURATION, minutes * 60_000);
  resetInactivityTimeout();
};

/** What the configuration screen shows and edits. */
export const getRunningTimeout = (): number =>
  Number(getValuesFromCommonDataStore(APPLICATION_TIMEOUT) || getTimeoutValueFromLD());

/** The user's choice: holds at once, and from the next sign-in on. */
export const changeTimeout = (minutes: number): void => {
  dispatchAction({ type: SET_TIMEOUT_CONFIG, payload: { timer: minutes } });
  setValuesInCommonDataStore(APPLICATION_TIMEOUT, minutes);
  startInactivityTimeout(minutes);

  const initial = getValuesFromCommonDataStore(INITIAL_TIMEOUT);
  if (initial) {
    // Back where the session began, the user has chosen nothing new.
    const choice = Number(initial) === minutes ? choiceAtSignIn : String(minutes);
    void Storage.storeData(CONFIGURED_APPLICATION_TIMEOUT, choice ?? undefined);
  }
  void Storage.storeData(LabelConstants.APPLICATION_TIMEOUT, String(minutes));
};

/**
 * Locks the app if the time has run out while the phone held the timer back, as in the background. Answers whether it
 * has run out: the tabs stay on the screen until the logout is done.
 */
const lockIfOverdue = (): boolean => {
  if (!locksAt || Date.now() < locksAt) return false;
  if (timer) void resetUserData();
  return true;
};

/** Answers whether it came too late. */
const noteActivity = (): boolean => {
  if (lockIfOverdue()) return true;
  setValuesInCommonDataStore(ACTIVITY_TIMESTAMP, Date.now());
  resetInactivityTimeout();
  return false;
};

/**
 * Sees whatever is touched or typed inside the view that carries it, and leaves it to those it is meant for; only a
 * touch that came too late presses nothing.
 */
export const panResponder = {
  onStartShouldSetResponderCapture: noteActivity,
  // A browser presses with the click that follows a touch.
  onTouchEndCapture: (event: GestureResponderEvent): void => {
    if (lockIfOverdue()) event.preventDefault();
  },
  // On a phone the view hears of each change of a field, in a browser of each key.
  onChangeCapture: noteActivity,
  onKeyDownCapture: noteActivity,
};

/** Locks the app after too long without a touch or a key, until the returned function is called. */
export const watchInactivity = (): (() => void) => {
  isWatching = true;
  void getDefaultTimeoutValue().then((minutes) => {
    if (!isWatching) return;
    void setTimeoutValue(minutes);
    startInactivityTimeout(minutes);
  });
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') lockIfOverdue();
  });
  return () => {
    isWatching = false;
    locksAt = 0;
    clearPreviousTimeout();
    subscription.remove();
  };
};
