/*
 * Assembles the stacks of the four tabs from the screens that the features export. `routesOf`
 * turns each map of screens into a list of routes and adds a header or modal look by name. The
 * order of the maps carries through to the list, so the first map spread into a stack decides the
 * screen it opens on.
 */
import { chartScreens } from '../../features/chart/routes';
import { documentPartsScreens } from '../../features/document_parts/routes';
import { chartDocumentsScreens, inboxDocumentsScreens } from '../../features/documents/routes';
import { homeScreens } from '../../features/home/routes';
import { inboxScreens } from '../../features/inbox/routes';
import { resultsScreens } from '../../features/results/routes';
import { scheduleScreens } from '../../features/schedule/routes';
import { searchScreens } from '../../features/search/routes';
import { supportScreens } from '../../features/support/routes';
import * as ROUTES from '../../foundation/routes';
import type { ScreenRoute } from '../navigation/ScreenStack';
import { settingsScreens } from '../settings/routes';

export interface TabStack {
  /** The stack opens on the first. */
  routes: readonly ScreenRoute[];
  /** Where the tab bar gives its room to the screen. */
  withoutTabBar: readonly string[];
}

/**
 * Looks are optional: a name without one gets no extra fields, as spreading undefined adds
 * nothing. `REPORT_ISSUE` becomes its name and getter plus `isModal: true`.
 */
type Look = Pick<ScreenRoute, 'header' | 'isModal'>;

/** The screens of whole rooms, in their order: whatever a room's `routes.ts` enters can be opened. */
const routesOf = (
  screens: Record<string, ScreenRoute['getScreen']>,
  looks: Partial<Record<string, Look>> = {},
): ScreenRoute[] => Object.entries(screens).map(([name, getScreen]) => ({ name, getScreen, ...looks[name] }));

/** A patient opens inside the tab where they were found, so three stacks hold the whole chart. */
const chartRoutes = routesOf(
  { ...chartScreens, ...resultsScreens, ...chartDocumentsScreens, ...documentPartsScreens },
  { [ROUTES.LETTER_ATTACHMENT_DETAILS]: { header: 'page' } },
);
/**
 * Goes with `chartRoutes`: a stack that takes those routes should take these names, too.
 */
const chartWithoutTabBar = [ROUTES.PATIENT_CHART, ROUTES.LETTER_ATTACHMENT_DETAILS];

/**
 * Feedback is split off because only the home stack offers it, while the other support screens are
 * shared with the settings.
 */
const { [ROUTES.GIVE_FEEDBACK]: giveFeedback, ...supportCaseScreens } = supportScreens;
const supportCaseRoutes = routesOf(supportCaseScreens, {
  [ROUTES.REPORT_ISSUE]: { isModal: true },
  [ROUTES.REPLY_TO_CASE]: { isModal: true },
});
const supportWithoutTabBar = [
  ROUTES.REPORT_ISSUE,
  ROUTES.CONTACT_SUPPORT,
  ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN,
];

/**
 * The web view's screen is borrowed from the settings but gets the 'page' header here, hence an
 * entry by hand.
 */
export const homeStack: TabStack = {
  routes: [
    ...routesOf({ ...homeScreens, ...searchScreens }),
    { name: ROUTES.GIVE_FEEDBACK, getScreen: giveFeedback, isModal: true },
    { name: ROUTES.WEB_VIEW, getScreen: settingsScreens[ROUTES.WEB_VIEW], header: 'page' },
    ...supportCaseRoutes,
    ...chartRoutes,
  ],
  withoutTabBar: [...chartWithoutTabBar, ...supportWithoutTabBar, ROUTES.WEB_VIEW, ROUTES.GIVE_FEEDBACK],
};

/**
 * Search is reachable from here as well as from home; the support screens are not.
 */
export const scheduleStack: TabStack = {
  routes: [
    ...routesOf({ ...scheduleScreens, ...searchScreens }, { [ROUTES.SCHEDULE_FILTERS]: { isModal: true } }),
    ...chartRoutes,
  ],
  withoutTabBar: [...chartWithoutTabBar, ROUTES.SCHEDULE_FILTERS],
};

/**
 * Documents have a separate set of screens for the inbox, next to those that come with the chart.
 */
export const inboxStack: TabStack = {
  routes: [
    ...routesOf({ ...inboxScreens, ...inboxDocumentsScreens }, { [ROUTES.INBOX_FILTERS]: { isModal: true } }),
    ...chartRoutes,
  ],
  withoutTabBar: [
    ...chartWithoutTabBar,
    ROUTES.INBOX_FILTERS,
    ROUTES.FULL_ENCOUNTER_SUMMARY,
    ROUTES.INBOX_ATTACHMENT_GRID_SCREEN,
    ROUTES.INBOX_IMAGE_LIST_SCREEN,
  ],
};

/**
 * Holds no chart, so no patient opens in this tab.
 */
export const settingsStack: TabStack = {
  routes: [
    ...routesOf(settingsScreens, {
      [ROUTES.CONFIGURE]: { header: 'configuration' },
      [ROUTES.WEB_VIEW]: { header: 'applicationInformation' },
    }),
    ...supportCaseRoutes,
  ],
  withoutTabBar: [...supportWithoutTabBar, ROUTES.REPLY_TO_CASE],
};
