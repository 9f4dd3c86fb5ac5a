import type { ComponentType } from 'react';

import {
  CONTEXT_DEPARTMENT,
  ERROR_BOUNDARY,
  EULA,
  INITIAL_LANDING,
  ONBOARDING_SCREEN,
  PRACTICE,
  PRE_LOGIN,
  TEST_USER,
} from '../foundation/routes';
import { ErrorBoundaryScreen } from './ErrorBoundaryScreen';
import { lazyScreen } from './navigation/lazy_screen';
import { NavigationRoot } from './navigation/NavigationRoot';
import { ScreenStack, type ScreenRoute } from './navigation/ScreenStack';

// While the screens are being written: finds each by the name of its file, as soon as there is one.
type Found = (key: string) => Promise<Record<string, ComponentType<object>>>;
const files = (
  require as unknown as {
    context: (folder: string, deep: boolean, names: RegExp, mode: string) => Found & { keys(): string[] };
  }
).context('../signin', true, /Screen\.tsx$/, 'lazy');
const find = (name: string) => {
  const key = files.keys().find((file) => file.endsWith(`/${name}.tsx`));
  return key
    ? lazyScreen(async () => {
        const Screen = (await files(key))[name];
        if (!Screen) throw new Error(`${key} exports no ${name}`);
        return Screen;
      })
    : undefined;
};

const landing: ScreenRoute = { name: INITIAL_LANDING, screen: find('InitialLandingScreen') };
const practices: ScreenRoute = { name: PRACTICE, screen: find('PracticeScreen') };
const agreementAndAfter: readonly ScreenRoute[] = [
  { name: PRE_LOGIN, header: 'back', screen: find('PreloginScreen') },
  { name: EULA, isModal: true, screen: find('EULAScreen') },
  { name: CONTEXT_DEPARTMENT, screen: find('ContextDepartmentScreen') },
  { name: ONBOARDING_SCREEN, screen: find('OnboardingScreen') },
  { name: TEST_USER, screen: find('TestUserScreen') },
];

const routes: readonly ScreenRoute[] = [
  landing,
  { ...practices, header: 'back' },
  ...agreementAndAfter,
  { name: ERROR_BOUNDARY, screen: lazyScreen(async () => ErrorBoundaryScreen) },
];

/** Opens on the landing screen. */
export const AuthStack = () => (
  <NavigationRoot>
    <ScreenStack routes={routes} />
  </NavigationRoot>
);

const partialRoutes: readonly ScreenRoute[] = [practices, landing, ...agreementAndAfter];

/** Opens on the practice list, for a user who is known on this device. */
export const AuthStackPartial = () => (
  <NavigationRoot>
    <ScreenStack routes={partialRoutes} />
  </NavigationRoot>
);
