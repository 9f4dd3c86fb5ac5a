import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../foundation/session_store';
import { dispatchAction } from '../session/dispatch';
import { RESET_INTERFACE_TOKEN } from '../store/core/action_types';
import { abandonAttempt, type SignInHost } from './flow';
import type { SignInNavigation } from './routes';

/** Requests and crash reports tell on which screen they were made. */
export const useCurrentRoute = (name: string): void =>
  useFocusEffect(
    useCallback(() => {
      setValuesInCommonDataStore(AllowedCommonDataStoreKeys.CURRENT_ROUTE_NAME, name);
    }, [name]),
  );

/** For a screen on which a sign-in begins: its loader, and the end of the attempt when the user leaves it by Back. */
export function useSignInHost(screen: string): { host: SignInHost; isLoading: boolean } {
  const navigation = useNavigation<SignInNavigation>();
  const [isLoading, setLoading] = useState(false);
  const host = useMemo(() => ({ navigation, screen, setLoading }), [navigation, screen]);

  // Not told of when the main tabs take the place of the whole stack: the attempt has then succeeded.
  useEffect(() => navigation.addListener('beforeRemove', () => abandonAttempt()), [navigation]);
  useEffect(() => () => dispatchAction({ type: RESET_INTERFACE_TOKEN }), []);

  return { host, isLoading };
}
