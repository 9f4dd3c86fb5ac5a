import type { PATIENT_SEARCH } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';

export type SearchRoutes = {
  [PATIENT_SEARCH]: { title: string };
};

export const searchScreens: ScreensOf<SearchRoutes> = {};
