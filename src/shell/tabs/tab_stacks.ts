import { chartScreens } from '../../features/chart/routes';
import { documentPartsScreens } from '../../features/document_parts/routes';
import { documentsScreens } from '../../features/documents/routes';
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

const screens = {
  ...chartScreens,
  ...resultsScreens,
  ...documentsScreens,
  ...documentPartsScreens,
  ...inboxScreens,
  ...supportScreens,
  ...scheduleScreens,
  ...searchScreens,
  ...homeScreens,
  ...settingsScreens,
} as Record<string, ScreenRoute['getScreen']>;

/** A route whose room has no screen for it yet can't be opened. */
const at = (name: string, look?: Pick<ScreenRoute, 'header' | 'isModal'>): ScreenRoute => ({
  name,
  getScreen: screens[name],
  ...look,
});

/** A patient opens inside the tab where they were found, so three stacks hold the whole chart. */
const chartRoutes: readonly ScreenRoute[] = [
  at(ROUTES.PATIENT_CHART),
  at(ROUTES.ALLERGY_LIST),
  at(ROUTES.PROBLEM_LIST),
  at(ROUTES.VACCINE_LIST),
  at(ROUTES.VACCINE_DETAILS),
  at(ROUTES.ALLERGY_DETAILS),
  at(ROUTES.PROBLEM_DETAILS),
  at(ROUTES.MEDICATION_LIST),
  at(ROUTES.MEDICATION_DETAILS),
  at(ROUTES.CHART_LAB_RESULTS_LIST_SCREEN),
  at(ROUTES.CHART_LAB_RESULTS_DETAILS_SCREEN),
  at(ROUTES.CHART_IMAGING_RESULTS_LIST_SCREEN),
  at(ROUTES.CHART_IMAGING_RESULTS_DETAILS_SCREEN),
  at(ROUTES.CHART_VITALS_LIST_SCREEN),
  at(ROUTES.CHART_VITALS_DETAILS_LIST_SCREEN),
  at(ROUTES.CHART_ATTACHMENT_GRID_SCREEN),
  at(ROUTES.CHART_IMAGE_LIST_SCREEN),
  at(ROUTES.VISITS_LIST),
  at(ROUTES.CHART_PATIENT_CASE_DETAILS),
  at(ROUTES.CHART_FULL_ENCOUNTER_SUMMARY),
  at(ROUTES.DOCUMENTS_LIST),
  at(ROUTES.INBOX_ATTACHMENT_GRID_SCREEN),
  at(ROUTES.INBOX_IMAGE_LIST_SCREEN),
  at(ROUTES.DOCUMENTS_DETAILS),
  at(ROUTES.CHART_ORDER_DETAILS),
  at(ROUTES.LETTER_ATTACHMENT_DETAILS, { header: 'page' }),
];
const chartWithoutTabBar = [ROUTES.PATIENT_CHART, ROUTES.LETTER_ATTACHMENT_DETAILS];

const supportWithoutTabBar = [
  ROUTES.REPORT_ISSUE,
  ROUTES.CONTACT_SUPPORT,
  ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN,
];

export const homeStack: TabStack = {
  routes: [
    at(ROUTES.HOME),
    at(ROUTES.GIVE_FEEDBACK, { isModal: true }),
    at(ROUTES.REPLY_TO_CASE, { isModal: true }),
    at(ROUTES.WEB_VIEW, { header: 'page' }),
    at(ROUTES.CONTACT_SUPPORT),
    at(ROUTES.REPORT_ISSUE, { isModal: true }),
    at(ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN),
    at(ROUTES.PATIENT_SEARCH),
    ...chartRoutes,
  ],
  withoutTabBar: [...chartWithoutTabBar, ...supportWithoutTabBar, ROUTES.WEB_VIEW, ROUTES.GIVE_FEEDBACK],
};

export const scheduleStack: TabStack = {
  routes: [
    at(ROUTES.SCHEDULE),
    at(ROUTES.SCHEDULE_FILTERS, { isModal: true }),
    at(ROUTES.PATIENT_SEARCH),
    ...chartRoutes,
  ],
  withoutTabBar: [...chartWithoutTabBar, ROUTES.SCHEDULE_FILTERS],
};

export const inboxStack: TabStack = {
  routes: [
    at(ROUTES.INBOX),
    at(ROUTES.PATIENT_CASES_LIST),
    at(ROUTES.INBOX_FILTERS, { isModal: true }),
    at(ROUTES.ENCOUNTERS_LIST),
    at(ROUTES.FULL_ENCOUNTER_SUMMARY),
    at(ROUTES.INBOX_LABS_AND_IMAGING),
    at(ROUTES.INBOX_ORDERS_LIST_SCREEN),
    at(ROUTES.INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN),
    at(ROUTES.INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN),
    at(ROUTES.PATIENT_CASE_DETAILS),
    at(ROUTES.INBOX_LABS_AND_IMAGING_DETAILS),
    at(ROUTES.INBOX_LABS_AND_IMAGING_GROUPING_DETAILS),
    at(ROUTES.INBOX_ORDER_DETAILS),
    at(ROUTES.INBOX_ORDERS_GROUPING_DETAILS),
    at(ROUTES.INBOX_NEED_FOLLOW_UP_LIST_SCREEN),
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

export const settingsStack: TabStack = {
  routes: [
    at(ROUTES.SETTINGS),
    at(ROUTES.CONTEXT_DEPARTMENT),
    at(ROUTES.CONFIGURE, { header: 'configuration' }),
    at(ROUTES.CONTACT_SUPPORT),
    at(ROUTES.REPORT_ISSUE, { isModal: true }),
    at(ROUTES.REPLY_TO_CASE, { isModal: true }),
    at(ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN),
    at(ROUTES.WEB_VIEW, { header: 'applicationInformation' }),
  ],
  withoutTabBar: [...supportWithoutTabBar, ROUTES.REPLY_TO_CASE],
};
