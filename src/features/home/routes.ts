/*
 * Ties the home route, which takes no parameters, to the screen that it opens.
 */
import { HOME } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { HomeScreen } from './HomeScreen/HomeScreen';

export type HomeRoutes = {
  [HOME]: undefined;
};

export const homeScreens: ScreensOf<HomeRoutes> = {
  [HOME]: () => HomeScreen,
};
