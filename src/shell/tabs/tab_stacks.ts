import * as ROUTES from '../../foundation/routes';
import { ContextDepartmentScreen } from '../../signin/ContextDepartmentScreen/ContextDepartmentScreen';
import type { ScreenRoute } from '../navigation/ScreenStack';
import { ConfigureScreen } from '../settings/ConfigureScreen';
import { SettingsScreen } from '../settings/SettingsScreen';
import { WebViewScreen } from '../settings/WebViewScreen';

export interface TabStack {
  /** The stack opens on the first. */
  routes: readonly ScreenRoute[];
  /** Where the tab bar gives its room to the screen. */
  withoutTabBar: readonly string[];
}

/** A patient opens inside the tab where they were found, so three stacks hold the whole chart. */
const chartRoutes: readonly ScreenRoute[] = [
  { name: ROUTES.PATIENT_CHART },
  { name: ROUTES.ALLERGY_LIST },
  { name: ROUTES.PROBLEM_LIST },
  { name: ROUTES.VACCINE_LIST },
  { name: ROUTES.VACCINE_DETAILS },
  { name: ROUTES.ALLERGY_DETAILS },
  { name: ROUTES.PROBLEM_DETAILS },
  { name: ROUTES.MEDICATION_LIST },
  { name: ROUTES.MEDICATION_DETAILS },
  { name: ROUTES.CHART_LAB_RESULTS_LIST_SCREEN },
  { name: ROUTES.CHART_LAB_RESULTS_DETAILS_SCREEN },
  { name: ROUTES.CHART_IMAGING_RESULTS_LIST_SCREEN },
  { name: ROUTES.CHART_IMAGING_RESULTS_DETAILS_SCREEN },
  { name: ROUTES.CHART_VITALS_LIST_SCREEN },
  { name: ROUTES.CHART_VITALS_DETAILS_LIST_SCREEN },
  { name: ROUTES.CHART_ATTACHMENT_GRID_SCREEN },
  { name: ROUTES.CHART_IMAGE_LIST_SCREEN },
  { name: ROUTES.VISITS_LIST },
  { name: ROUTES.CHART_PATIENT_CASE_DETAILS },
  { name: ROUTES.CHART_FULL_ENCOUNTER_SUMMARY },
  { name: ROUTES.DOCUMENTS_LIST },
  { name: ROUTES.INBOX_ATTACHMENT_GRID_SCREEN },
  { name: ROUTES.INBOX_IMAGE_LIST_SCREEN },
  { name: ROUTES.DOCUMENTS_DETAILS },
  { name: ROUTES.CHART_ORDER_DETAILS },
  { name: ROUTES.LETTER_ATTACHMENT_DETAILS, header: 'page' },
];
const chartWithoutTabBar = [ROUTES.PATIENT_CHART, ROUTES.LETTER_ATTACHMENT_DETAILS];

const supportWithoutTabBar = [
  ROUTES.REPORT_ISSUE,
  ROUTES.CONTACT_SUPPORT,
  ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN,
];

export const homeStack: TabStack = {
  routes: [
    { name: ROUTES.HOME },
    { name: ROUTES.GIVE_FEEDBACK, isModal: true },
    { name: ROUTES.REPLY_TO_CASE, isModal: true },
    { name: ROUTES.WEB_VIEW, header: 'page', getScreen: () => WebViewScreen },
    { name: ROUTES.CONTACT_SUPPORT },
    { name: ROUTES.REPORT_ISSUE, isModal: true },
    { name: ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN },
    { name: ROUTES.PATIENT_SEARCH },
    ...chartRoutes,
  ],
  withoutTabBar: [...chartWithoutTabBar, ...supportWithoutTabBar, ROUTES.WEB_VIEW, ROUTES.GIVE_FEEDBACK],
};

export const scheduleStack: TabStack = {
  routes: [
    { name: ROUTES.SCHEDULE },
    { name: ROUTES.SCHEDULE_FILTERS, isModal: true },
    { name: ROUTES.PATIENT_SEARCH },
    ...chartRoutes,
  ],
  withoutTabBar: [...chartWithoutTabBar, ROUTES.SCHEDULE_FILTERS],
};

export const inboxStack: TabStack = {
  routes: [
    { name: ROUTES.INBOX },
    { name: ROUTES.PATIENT_CASES_LIST },
    { name: ROUTES.INBOX_FILTERS, isModal: true },
    { name: ROUTES.ENCOUNTERS_LIST },
    { name: ROUTES.FULL_ENCOUNTER_SUMMARY },
    { name: ROUTES.INBOX_LABS_AND_IMAGING },
    { name: ROUTES.INBOX_ORDERS_LIST_SCREEN },
    { name: ROUTES.INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN },
    { name: ROUTES.INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN },
    { name: ROUTES.PATIENT_CASE_DETAILS },
    { name: ROUTES.INBOX_LABS_AND_IMAGING_DETAILS },
    { name: ROUTES.INBOX_LABS_AND_IMAGING_GROUPING_DETAILS },
    { name: ROUTES.INBOX_ORDER_DETAILS },
    { name: ROUTES.INBOX_ORDERS_GROUPING_DETAILS },
    { name: ROUTES.INBOX_NEED_FOLLOW_UP_LIST_SCREEN },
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
    {
      name: ROUTES.SETTINGS,
      getScreen: () => SettingsScreen,
    },
    { name: ROUTES.CONTEXT_DEPARTMENT, getScreen: () => ContextDepartmentScreen },
    {
      name: ROUTES.CONFIGURE,
      header: 'configuration',
      getScreen: () => ConfigureScreen,
    },
    { name: ROUTES.CONTACT_SUPPORT },
    { name: ROUTES.REPORT_ISSUE, isModal: true },
    { name: ROUTES.REPLY_TO_CASE, isModal: true },
    { name: ROUTES.CONTACT_SUPPORT_DETAILS_SCREEN },
    { name: ROUTES.WEB_VIEW, header: 'applicationInformation', getScreen: () => WebViewScreen },
  ],
  withoutTabBar: [...supportWithoutTabBar, ROUTES.REPLY_TO_CASE],
};
