/*
 * Holds one entry for each category that has its own list, with its route, texts, telemetry names
 * and help. The list screen finds its entry by comparing the route name with navigationSource, so
 * these routes must differ from one another; the count list goes the other way, from key to route.
 * Its keys must therefore match those of the category mappings. The satisfies clause makes the
 * compiler demand an entry for each InboxListCategory, while as const keeps the exact values and
 * the help pairs as tuples.
 */
import { HELP_CENTER_URL_KEYS } from '../../foundation/config_flags';
import { SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import {
  ENCOUNTERS_LIST,
  INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
  INBOX_LABS_AND_IMAGING,
  INBOX_NEED_FOLLOW_UP_LIST_SCREEN,
  INBOX_ORDERS_LIST_SCREEN,
  PATIENT_CASES_LIST,
} from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import type { InboxListCategory } from '../../session/requests/inbox';
import { InboxFilterInvocationRoutes } from '../../store/session/filter_apply';
import { TraceNames } from '../../telemetry/trace_names';

/**
 * The first two serve different moments: a name from INBOX_CATEGORIES is stored when a category is
 * tapped, one from INBOX_SECTION_HEADINGS is stored and noted when an item is opened. HELP_CENTER
 * gives the first half of each help pair, which must stay in front of the URL key because the page
 * spreads the pair into arguments.
 */
const { INBOX_CATEGORIES, INBOX_SECTION_HEADINGS, HELP_CENTER } = SECTIONS;
/**
 * The category mappings take their labels from the same object, so a row on the first screen and
 * the header of its list read alike. The key general, for example, uses ADMIN_PHONE_MESSAGES in
 * both places.
 */
const TITLES = LabelConstants.INBOX_COUNT;
/**
 * Only the traces for loading a list are taken from here, and the list screen passes them to
 * useLoadTrace. The traces for the page of a single item are chosen in useOpenItem.
 */
const TRACES = TraceNames.INBOX_WORKFLOW;

/** What tells the list of one category from the others; its request is defined with all requests. */
export const InboxConfig = {
  encounter: {
    navigationSource: ENCOUNTERS_LIST,
    headerTitle: TITLES.ENCOUNTERS,
    loaderText: LabelConstants.LOADING_ENCOUNTERS,
    screenName: SCREENS.ENCOUNTERS,
    screenTrace: TRACES.ENCOUNTER_LIST_LOAD,
    invocationRoute: InboxFilterInvocationRoutes.ENCOUNTERS,
    help: [HELP_CENTER.INBOX_ENCOUNTERS, HELP_CENTER_URL_KEYS.INBOX_ENCOUNTERS],
    categoryTapEventName: INBOX_CATEGORIES.ENCOUNTERS,
    individualEventItemTapEventName: INBOX_SECTION_HEADINGS.ENCOUNTERS,
  },
  patientCase: {
    navigationSource: PATIENT_CASES_LIST,
    headerTitle: TITLES.PATIENT_CASES,
    loaderText: LabelConstants.LOADING_PATIENT_CASES,
    screenName: SCREENS.PATIENT_CASES,
    screenTrace: TRACES.PATIENT_CASES_LIST_LOAD,
    invocationRoute: InboxFilterInvocationRoutes.PATIENT_CASES,
    help: [HELP_CENTER.INBOX_PATIENT_CASES, HELP_CENTER_URL_KEYS.INBOX_PATIENT_CASES],
    categoryTapEventName: INBOX_CATEGORIES.PATIENT_CASES,
    individualEventItemTapEventName: INBOX_SECTION_HEADINGS.PATIENT_CASES,
  },
  result: {
    navigationSource: INBOX_LABS_AND_IMAGING,
    headerTitle: TITLES.LABS_IMAGING,
    loaderText: LabelConstants.LOADING_LABS_AND_IMAGING,
    screenName: SCREENS.LABS_AND_IMAGING,
    screenTrace: TRACES.LAB_IMAGING_LIST_LOAD,
    invocationRoute: InboxFilterInvocationRoutes.LABS_IMAGING,
    help: [HELP_CENTER.INBOX_LABS_AND_IMAGING, HELP_CENTER_URL_KEYS.INBOX_LABS_AND_IMAGING],
    categoryTapEventName: INBOX_CATEGORIES.LABS_AND_IMAGING,
    individualEventItemTapEventName: INBOX_SECTION_HEADINGS.LABS_AND_IMAGING,
  },
  order: {
    navigationSource: INBOX_ORDERS_LIST_SCREEN,
    headerTitle: TITLES.ORDERS_RXS_AUTHS,
    loaderText: LabelConstants.LOADING_ORDERS_RX_AUTH,
    screenName: SCREENS.ORDERS_RX_AUTH,
    screenTrace: TRACES.ORDERS_RX_AUTH_LIST_LOAD,
    invocationRoute: InboxFilterInvocationRoutes.ORDERS_RX_AUTH,
    help: [HELP_CENTER.INBOX_ORDERS_RXS_AUTHS, HELP_CENTER_URL_KEYS.INBOX_ORDERS_RX_AUTH],
    categoryTapEventName: INBOX_CATEGORIES.ORDERS_RXS_AUTH,
    individualEventItemTapEventName: INBOX_SECTION_HEADINGS.ORDERS_RXS_AUTHS,
  },
  general: {
    navigationSource: INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
    headerTitle: TITLES.ADMIN_PHONE_MESSAGES,
    loaderText: LabelConstants.LOADING_ADMIN_PHONE_MESSAGES,
    screenName: SCREENS.ADMIN_PHONE_MESSAGES,
    screenTrace: TRACES.ADMIN_PHONE_MSGS_LIST_LOAD,
    invocationRoute: InboxFilterInvocationRoutes.ADMIN_PHONE_MESSAGES,
    help: [HELP_CENTER.INBOX_ADMIN_PHONE_MESSAGES, HELP_CENTER_URL_KEYS.INBOX_ADMIN_PHONE_MESSAGES],
    categoryTapEventName: INBOX_CATEGORIES.ADMIN_PHONE_MESSAGES,
    individualEventItemTapEventName: INBOX_SECTION_HEADINGS.ADMIN_PHONE_MESSAGES,
  },
  followUp: {
    navigationSource: INBOX_NEED_FOLLOW_UP_LIST_SCREEN,
    headerTitle: TITLES.NEED_FOLLOWUP,
    loaderText: LabelConstants.LOADING_NEED_FOLLOW_UP,
    screenName: SCREENS.NEED_FOLLOW_UP,
    screenTrace: TRACES.NEED_FOLLOW_UP_LIST_LOAD,
    invocationRoute: InboxFilterInvocationRoutes.NEED_FOLLOW_UP,
    help: [HELP_CENTER.INBOX_NEED_FOLLOW_UP, HELP_CENTER_URL_KEYS.NEED_FOLLOW_UP],
    categoryTapEventName: INBOX_CATEGORIES.NEED_FOLLOW_UP,
    individualEventItemTapEventName: INBOX_SECTION_HEADINGS.NEED_FOLLOW_UP,
  },
} as const satisfies Record<InboxListCategory, object>;
