import type { NavigationProp } from '@react-navigation/native';

import type {
  CONTEXT_DEPARTMENT,
  EULA,
  INITIAL_LANDING,
  ONBOARDING_SCREEN,
  PRACTICE,
  PRE_LOGIN,
  TEST_USER,
} from '../foundation/routes';

/** The screens of both sign-in stacks and the parameters they take. */
export type SignInRoutes = {
  [INITIAL_LANDING]: undefined;
  [PRACTICE]: undefined;
  [PRE_LOGIN]: undefined;
  [TEST_USER]: undefined;
  [EULA]: { title: string };
  [CONTEXT_DEPARTMENT]: undefined;
  [ONBOARDING_SCREEN]: undefined;
};

export type SignInNavigation = NavigationProp<SignInRoutes>;
