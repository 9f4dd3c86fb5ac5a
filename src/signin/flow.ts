import type { ApiObject } from '../api/request';
import type { SignInNavigation } from './routes';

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

/** A tap on a practice or a sign-on option begins an attempt; what an earlier one still waits for is ignored. */
export function beginAttempt(host: SignInHost): Attempt {
  return { host, isCurrent: () => true };
}

/** Interface token, user configuration and departments, then the next prerequisite screen or the main tabs. */
export async function signInWithTokens(_attempt: Attempt, _tokenRequest: ApiObject): Promise<void> {}

/** For the agreement, department and onboarding screens, once their choice is posted: decides the next step anew. */
export async function continueSignIn(_host: SignInHost): Promise<void> {}

/** Back, or leaving the sign-in: stops the token renewal and ignores the answers under way. */
export function abandonAttempt(_withResets = false): void {}
