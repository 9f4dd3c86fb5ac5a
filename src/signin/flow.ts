import type { ApiObject } from '../api/request';
import { APIMETHODS } from '../foundation/api_methods';
import { EVENT_TYPES, SECTIONS } from '../foundation/event_names';
import { CONTEXT_DEPARTMENT, EULA, ONBOARDING_SCREEN } from '../foundation/routes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { setCommonUserData } from '../foundation/signin_facts';
import { tellFailure, tokenExpiryDetails } from '../session/alerts';
import { ask, type Answer } from '../session/ask';
import { dispatchAction } from '../session/dispatch';
import { openDraftsOf } from '../session/drafts';
import { getEndedSessions, resetSignInSections } from '../session/logout';
import { getUserId, keepInterfaceTokens, resetTimeoutHandler } from '../session/token_renewal';
import appStore from '../store/app_store';
import {
  FETCH_INTERFACE_TOKEN,
  LOGIN,
  RESET_DEPARTMENTS,
  RESET_PRACTITIONERS,
  RESET_USER_CONFIG,
} from '../store/core/action_types';
import type { UserConfig } from '../store/session/user_config';
import { EventService } from '../telemetry/event_service';
import { TraceNames } from '../telemetry/trace_names';
import { startTrace, stopPreLoginTrace, stopTrace } from '../telemetry/traces';
import {
  dispatchDepartments,
  dispatchInboxUserCategories,
  dispatchPractitioners,
  dispatchProviders,
  dispatchUserConfig,
} from './loads';
import { isKnownUser, rememberUser, switchFingerprintOff } from './fingerprint';
import { findPrerequisite, forgetPrerequisites, type Prerequisite } from './prerequisites';
import type { SignInNavigation } from './routes';
import { getUserDetails, storePractitioner } from './user_details';

/** The screen that hosts the sign-in at the moment. */
export interface SignInHost {
  navigation: SignInNavigation;
  /** Its name in alerts and reports, one of SCREENS. */
  screen: string;
  setLoading: (isOn: boolean) => void;
}

export interface Attempt {
  host: SignInHost;
  /** False once another attempt has begun, the user went back or the session ended. */
  isCurrent: () => boolean;
}

const { PRELOGIN_WORKFLOW, ONBOARDING_WORKFLOW } = TraceNames;

let current: Attempt | undefined;
/** As it was when the user signed in: a save that fails on the way takes it out of the store. */
let loadedConfig: UserConfig = {};

const startHosting = (signInHost: SignInHost): Attempt => {
  const session = getEndedSessions();
  const attempt: Attempt = {
    host: signInHost,
    isCurrent: () => current === attempt && getEndedSessions() === session,
  };
  current = attempt;
  return attempt;
};

/** A tap on a practice or a sign-on option begins an attempt; what an earlier one still waits for is ignored. */
export function beginAttempt(signInHost: SignInHost): Attempt {
  abandonAttempt();
  forgetPrerequisites();
  return startHosting(signInHost);
}

/**
 * Back, a failure, or leaving the sign-in: ignores the answers under way, and stops the token renewal unless the user
 * is signed in. With resets, all that the attempt has loaded is emptied too.
 */
export function abandonAttempt(withResets = false): void {
  current = undefined;
  if (!appStore.getState().login.isLoggedIn) resetTimeoutHandler();
  if (withResets) resetSignInSections();
}

/** Shows the failure and gives the screen back to the user. */
function fail(attempt: Attempt, failure: unknown, method: string): undefined {
  tellFailure(failure, attempt.host.screen, method);
  attempt.host.setLoading(false);
}

/** The reply, if it came and the attempt still stands. */
function accept<Reply>(attempt: Attempt, answer: Answer<Reply>, method: string): Reply | undefined {
  if (!attempt.isCurrent() || answer.kind === 'dropped') return undefined;
  return answer.kind === 'reply' ? answer.reply : fail(attempt, answer.failure, method);
}

/** False when a finger has opened the account of another user than the one it was accepted for. */
async function admit(userId: string, isFinger: boolean): Promise<boolean> {
  if (!isFinger) await rememberUser(userId);
  else if (!(await isKnownUser(userId))) {
    await switchFingerprintOff();
    return false;
  }
  return true;
}

async function fetchTokens(attempt: Attempt, tokenPayload: ApiObject, isFinger: boolean): Promise<boolean> {
  const answer = await ask(
    tokenPayload,
    { type: FETCH_INTERFACE_TOKEN, tokenPayload },
    (state) => state.interfacetoken.mwTokenDetails ?? {},
  );
  stopPreLoginTrace(PRELOGIN_WORKFLOW.FETCH_INTERFACE_TOKEN_RESPONSE_TIME);
  const reply = accept(attempt, answer, APIMETHODS.MWTOKEN);
  if (!reply) return false;
  if (!reply.headers) {
    fail(attempt, {}, APIMETHODS.MWTOKEN);
    return false;
  }
  const userId = getUserId(reply);
  const isAdmitted = !userId || (await admit(userId, isFinger));
  if (!attempt.isCurrent()) return false;
  if (!isAdmitted) {
    fail(attempt, tokenExpiryDetails, APIMETHODS.MWTOKEN);
    return false;
  }
  keepInterfaceTokens(reply);
  write(KEYS.EMAIL, reply.data?.email);
  write(KEYS.IS_INTERNAL_USER, reply.data?.isInternalUser);
  if (userId) void setCommonUserData(userId);
  return true;
}

async function loadUser(attempt: Attempt): Promise<boolean> {
  // What the last sign-in loaded must not decide this one.
  for (const type of [RESET_USER_CONFIG, RESET_DEPARTMENTS, RESET_PRACTITIONERS]) dispatchAction({ type });
  const [userConfig, departments] = await Promise.all([dispatchUserConfig(), dispatchDepartments()]);
  if (userConfig.kind === 'reply') loadedConfig = userConfig.body;
  return Boolean(
    accept(attempt, userConfig, APIMETHODS.USER_CONFIG) &&
    accept(attempt, departments, APIMETHODS.DEPARTMENTS),
  );
}

const screens: Record<Prerequisite, { trace: string; open: (navigation: SignInNavigation) => void }> = {
  agreement: {
    trace: ONBOARDING_WORKFLOW.EULA_SCREEN_TIME,
    open: (navigation) => navigation.navigate(EULA, { title: '' }),
  },
  department: {
    trace: ONBOARDING_WORKFLOW.CONTEXT_DEPARTMENT_SCREEN_TIME,
    open: (navigation) => navigation.navigate(CONTEXT_DEPARTMENT),
  },
  onboarding: {
    trace: ONBOARDING_WORKFLOW.ONBOARDING_SCREEN_TIME,
    open: (navigation) => navigation.navigate(ONBOARDING_SCREEN),
  },
};

/** Loads who the user is and opens the main tabs; the loader stays until they take the screen's place. */
async function logIn(attempt: Attempt): Promise<boolean> {
  const practitioner = dispatchPractitioners();
  void dispatchProviders();
  void dispatchInboxUserCategories();
  const reply = accept(attempt, await practitioner, APIMETHODS.PRACTITIONERS);
  if (!reply) return false;

  storePractitioner(reply);
  void dispatchUserConfig(getUserDetails(reply));
  stopTrace(PRELOGIN_WORKFLOW.LOGIN_WORKFLOW_TIME);
  openDraftsOf(read(KEYS.USERID));
  dispatchAction({ type: LOGIN, payload: {} });
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.LOGIN_EVENT, SECTIONS.LOGIN, '');
  current = undefined;
  return true;
}

const takeNextStep = async (attempt: Attempt, from?: Prerequisite): Promise<boolean> => {
  const { departments } = appStore.getState();
  // The service has just been told that these pages were seen, which the loaded configuration doesn't know.
  const next = from === 'onboarding' ? undefined : findPrerequisite(loadedConfig, departments.data);
  if (!next) {
    if (from === 'onboarding') stopTrace(screens.onboarding.trace);
    return logIn(attempt);
  }
  if (from) stopTrace(screens[from].trace);
  startTrace(screens[next].trace);
  attempt.host.setLoading(false);
  screens[next].open(attempt.host.navigation);
  return true;
};

/** Interface token, user configuration and departments, then the next prerequisite screen or the main tabs. */
export async function signInWithTokens(
  attempt: Attempt,
  tokenRequest: ApiObject,
  isFinger = false,
): Promise<void> {
  if (!attempt.isCurrent()) return;
  const goesOn =
    (await fetchTokens(attempt, tokenRequest, isFinger)) &&
    (await loadUser(attempt)) &&
    (await takeNextStep(attempt));
  if (!goesOn && attempt.isCurrent()) abandonAttempt();
}

const prerequisiteAt: Partial<Record<string, Prerequisite>> = {
  [EULA]: 'agreement',
  [CONTEXT_DEPARTMENT]: 'department',
  [ONBOARDING_SCREEN]: 'onboarding',
};

/** For the agreement, department and onboarding screens, once their choice is posted: decides the next step anew. */
export async function continueSignIn(signInHost: SignInHost): Promise<void> {
  const { routes, index } = signInHost.navigation.getState();
  signInHost.setLoading(true);
  await takeNextStep(startHosting(signInHost), prerequisiteAt[routes[index]?.name ?? '']);
}
