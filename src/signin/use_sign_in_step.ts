import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { UserConfigPostBody } from '../api/types/session';
import { APIMETHODS } from '../foundation/api_methods';
import { useNetworkStatus } from '../foundation/device';
import { CONTEXT_DEPARTMENT, EULA, ONBOARDING_SCREEN } from '../foundation/routes';
import { triggerAlert, triggerOfflineAlert, type ErrorDetails } from '../session/alerts';
import { askFor } from '../session/ask';
import { savedConfig } from '../session/requests/session';
import { stopTrace } from '../telemetry/traces';
import { abandonAttempt, continueSignIn } from './flow';
import type { SignInNavigation } from './routes';
import { useCurrentRoute } from './use_sign_in_host';

const STEPS: readonly string[] = [EULA, CONTEXT_DEPARTMENT, ONBOARDING_SCREEN];

interface StepSpec {
  route: string;
  /** Its name in alerts and reports, one of SCREENS. */
  screen: string;
  /** Times how long the user stays. The sign-in starts it, and stops it when it goes on. */
  trace: string;
}

/**
 * What the screens between sign-in and main tabs share: each saves one section of the user's settings and then goes
 * on with the sign-in, or gives it up.
 */
export function useSignInStep({ route, screen, trace }: StepSpec) {
  const navigation = useNavigation<SignInNavigation>();
  const isConnected = useNetworkStatus();
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState<ErrorDetails>();

  useCurrentRoute(route);

  /** Tells the user when there is no connection. */
  const checkConnection = (): boolean => {
    if (!isConnected) triggerOfflineAlert();
    return isConnected === true;
  };

  /** Whether the section was saved. The loader then stays on, for what follows. */
  const save = async (section: UserConfigPostBody['OP']): Promise<boolean> => {
    if (!checkConnection()) return false;
    setError(undefined);
    setLoading(true);
    const answer = await askFor(savedConfig(section));
    if (answer.kind === 'dropped' || !navigation.isFocused()) return false;
    if (answer.kind === 'reply') return true;
    setError(triggerAlert(answer.failure, screen, APIMETHODS.USER_CONFIG));
    setLoading(false);
    return false;
  };

  const proceed = () => continueSignIn({ navigation, screen, setLoading });

  /** Gives the sign-in up and returns to the screen on which it began. */
  const leave = (withResets = true) => {
    stopTrace(trace);
    const { routes } = navigation.getState();
    const began = routes.findLastIndex(({ name }) => !STEPS.includes(name));
    navigation.dispatch(StackActions.pop(routes.length - 1 - began));
    abandonAttempt(withResets);
  };

  return { isLoading, error, setError, setLoading, checkConnection, save, proceed, leave };
}
