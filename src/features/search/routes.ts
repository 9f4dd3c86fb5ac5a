/*
 * Ties the search route to its title parameter and to a function that returns its screen
 * component.
 */
import { PATIENT_SEARCH } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { PatientSearchScreen } from './PatientSearchScreen/PatientSearchScreen';

export type SearchRoutes = {
  [PATIENT_SEARCH]: { title: string };
};

export const searchScreens: ScreensOf<SearchRoutes> = {
  [PATIENT_SEARCH]: () => PatientSearchScreen,
};
