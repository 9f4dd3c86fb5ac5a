import type { HOME } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';

export type HomeRoutes = {
  [HOME]: undefined;
};

export const homeScreens: ScreensOf<HomeRoutes> = {};
