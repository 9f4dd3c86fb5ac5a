/*
 * Builds the two stacks a user can sign in through. Both share the same route entries and differ
 * in which comes first, and thereby in the screen they open on. Only the full one has the error
 * screen.
 */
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
import { InitialLandingScreen } from '../signin/LandingScreen/InitialLandingScreen';
import { ErrorBoundaryScreen } from './ErrorBoundaryScreen';
import { lazyScreen } from './navigation/lazy_screen';
import { NavigationRoot } from './navigation/NavigationRoot';
import { ScreenStack, type ScreenRoute } from './navigation/ScreenStack';

/** Everything but the landing screen is fetched later, so that the app starts fast. */
export const PracticeScreen = lazyScreen(
  async () => (await import('../signin/PracticeScreen/PracticeScreen')).PracticeScreen,
);
/**
 * The import sits inside a function, so loading this module doesn't fetch the screen.
 */
const PreloginScreen = lazyScreen(
  async () => (await import('../signin/PreloginScreen/PreloginScreen')).PreloginScreen,
);
const EULAScreen = lazyScreen(async () => (await import('../signin/EULAScreen/EULAScreen')).EULAScreen);
const ContextDepartmentScreen = lazyScreen(
  async () =>
    (await import('../signin/ContextDepartmentScreen/ContextDepartmentScreen')).ContextDepartmentScreen,
);
const OnboardingScreen = lazyScreen(
  async () => (await import('../signin/OnboardingScreen/OnboardingScreen')).OnboardingScreen,
);
const TestUserScreen = lazyScreen(
  async () => (await import('../signin/TestUserScreen/TestUserScreen')).TestUserScreen,
);

/**
 * Imported at the top, so it is there for the first frame.
 */
const landing: ScreenRoute = { name: INITIAL_LANDING, getScreen: () => InitialLandingScreen };
/**
 * Has no header of its own, as it comes first in the partial stack, with nothing behind it to go
 * back to.
 */
const practices: ScreenRoute = { name: PRACTICE, getScreen: () => PracticeScreen };
/**
 * Follows the opening screens in both stacks, so a change here affects both.
 */
const furtherSteps: readonly ScreenRoute[] = [
  { name: PRE_LOGIN, header: 'back', getScreen: () => PreloginScreen },
  { name: EULA, isModal: true, getScreen: () => EULAScreen },
  { name: CONTEXT_DEPARTMENT, getScreen: () => ContextDepartmentScreen },
  { name: ONBOARDING_SCREEN, getScreen: () => OnboardingScreen },
  { name: TEST_USER, getScreen: () => TestUserScreen },
];

const SignInStack = ({ routes }: { routes: readonly ScreenRoute[] }) => (
  <NavigationRoot>
    <ScreenStack routes={routes} />
  </NavigationRoot>
);

/**
 * The spread makes a copy with a back button, since the landing screen comes before it here.
 * Changing `practices` itself would give the partial stack that button, too.
 */
const fullRoutes: readonly ScreenRoute[] = [
  landing,
  { ...practices, header: 'back' },
  ...furtherSteps,
  { name: ERROR_BOUNDARY, getScreen: () => ErrorBoundaryScreen },
];

/** Opens on the landing screen. */
export const AuthStack = () => <SignInStack routes={fullRoutes} />;

/**
 * The landing screen moves to second place but can still be reached.
 */
const partialRoutes: readonly ScreenRoute[] = [practices, landing, ...furtherSteps];

/** Opens on the practice list, for a user who is known on this device. */
export const AuthStackPartial = () => <SignInStack routes={partialRoutes} />;
