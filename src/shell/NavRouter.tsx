import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { isPlayStoreTestUserCredentials } from '../api/demo_account';
import { logCrashlytics } from '../foundation/crash_log';
import { LabelConstants } from '../foundation/labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { hasRootAccess } from '../platform/device_integrity';
import { useFontFaces } from '../platform/fonts';
import { hideSplashScreen } from '../platform/splash_screen';
import { useAppSelector } from '../session/dispatch';
import { partialLogouts, triggerPartialLogoutActions } from '../session/logout';
import { PerformanceManager } from '../telemetry/traces';
import { setCommonDataToStore } from '../signin/session_facts';
import { lazyScreen, preloadAll } from './navigation/lazy_screen';
import { AuthStack, AuthStackPartial, PracticeScreen } from './sign_in_stacks';

const HomeTab = lazyScreen(async () => (await import('./tabs/MainTabs')).HomeTab);
const TestUserHomeTab = lazyScreen(async () => (await import('./tabs/MainTabs')).TestUserHomeTab);

/** The first screen has the processor and the network to itself for this long. */
const HEAD_START = 2000;

/** Who can sign in again from the practice list: a user known by name, whose practices were found. */
const readKnownUser = async (): Promise<string> => {
  const userId = await Storage.getData(LabelConstants.USERID);
  const hasPractices = (await Storage.getData(LabelConstants.PRACTICE_LIST_FETCH)) === 'true';
  return (hasPractices && userId) || '';
};

/** Puts back what a partial logout has taken out of the session store, but the next sign-in needs. */
const restoreUser = async (): Promise<string> => {
  const userId = await readKnownUser();
  if (userId) setValuesInCommonDataStore(AllowedCommonDataStoreKeys.USERID, userId);
  await setCommonDataToStore();
  return userId;
};

const noteIntegrity = async () => {
  if (await hasRootAccess()) logCrashlytics('', 'The device shows signs of root access');
};

interface KnownUser {
  /** Empty when there is none. */
  userId: string;
  /** How many partial logouts had completed when the user was read. */
  logouts: number;
}

/** Shows the landing screen, the practice list or the main tabs. */
export const NavRouter = () => {
  const hasFonts = useFontFaces();
  const { isLoggedIn, isPartialLoggedOut } = useAppSelector((state) => state.login);
  const logouts = useSyncExternalStore(partialLogouts.subscribe, partialLogouts.getCount);
  const [logoutsAtStart] = useState(logouts);
  const [known, setKnown] = useState<KnownUser>();

  // Before the first paint, which would hold the first screen up.
  useLayoutEffect(() => {
    PerformanceManager.getInstance().resetPreLoginTraces();
    void readKnownUser().then((userId) => {
      if (!userId) return setKnown({ userId, logouts: partialLogouts.getCount() });
      void PracticeScreen.preload().catch(() => undefined);
      // Its end is what the next effect waits for.
      void triggerPartialLogoutActions();
    });
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => {
      void noteIntegrity();
      preloadAll([() => HomeTab]);
    }, HEAD_START);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (logouts === logoutsAtStart) return;
    let isLatest = true;
    void restoreUser().then((userId) => {
      if (isLatest) setKnown({ userId, logouts });
    });
    return () => void (isLatest = false);
  }, [logouts, logoutsAtStart]);

  const isReady = known !== undefined && hasFonts;
  useEffect(() => {
    if (isReady) hideSplashScreen();
  }, [isReady]);

  if (!isReady) return null;
  if (isLoggedIn) return isPlayStoreTestUserCredentials() ? <TestUserHomeTab /> : <HomeTab />;
  if (!isPartialLoggedOut) return <AuthStack />;
  if (known.logouts !== logouts) return null;
  return known.userId ? <AuthStackPartial key={logouts} /> : <AuthStack key={logouts} />;
};
