/*
 * Lists the settings' routes with their parameters and the screen behind each.
 */
import { CONFIGURE, CONTEXT_DEPARTMENT, SETTINGS, WEB_VIEW } from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { ContextDepartmentScreen } from '../../signin/ContextDepartmentScreen/ContextDepartmentScreen';
import { ConfigureScreen } from './ConfigureScreen';
import { SettingsScreen } from './SettingsScreen';
import { WebViewScreen } from './WebViewScreen';

export type SettingsRoutes = {
  [SETTINGS]: undefined;
  [CONTEXT_DEPARTMENT]: undefined;
  [CONFIGURE]: undefined;
  /** Shows the HTML, if there is any, in place of the page. */
  [WEB_VIEW]: { url: string; title?: string; htmlSource?: string };
};

/**
 * The order counts: the settings tab builds its stack from these entries and opens on the first.
 * The type demands an entry for each route.
 */
export const settingsScreens: ScreensOf<SettingsRoutes> = {
  [SETTINGS]: () => SettingsScreen,
  [CONTEXT_DEPARTMENT]: () => ContextDepartmentScreen,
  [CONFIGURE]: () => ConfigureScreen,
  [WEB_VIEW]: () => WebViewScreen,
};
