import type { SCHEDULE, SCHEDULE_FILTERS } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';

export type ScheduleRoutes = {
  [SCHEDULE]: undefined;
  [SCHEDULE_FILTERS]: undefined;
};

export const scheduleScreens: ScreensOf<ScheduleRoutes> = {};
