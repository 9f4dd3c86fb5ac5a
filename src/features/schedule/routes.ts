import { SCHEDULE, type SCHEDULE_FILTERS } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { ScheduleScreen } from './ScheduleScreen/ScheduleScreen';

export type ScheduleRoutes = {
  [SCHEDULE]: undefined;
  [SCHEDULE_FILTERS]: undefined;
};

export const scheduleScreens: ScreensOf<ScheduleRoutes> = {
  [SCHEDULE]: () => ScheduleScreen,
};
