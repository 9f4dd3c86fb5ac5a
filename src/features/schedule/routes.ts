/*
 * Ties the two schedule routes, neither of which takes parameters, to their screens, through
 * functions that hand over the component when called.
 */
import { SCHEDULE, SCHEDULE_FILTERS } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { ScheduleFilters } from './ScheduleFilters/ScheduleFilters';
import { ScheduleScreen } from './ScheduleScreen/ScheduleScreen';

export type ScheduleRoutes = {
  [SCHEDULE]: undefined;
  [SCHEDULE_FILTERS]: undefined;
};

export const scheduleScreens: ScreensOf<ScheduleRoutes> = {
  [SCHEDULE]: () => ScheduleScreen,
  [SCHEDULE_FILTERS]: () => ScheduleFilters,
};
