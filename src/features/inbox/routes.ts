/*
 * Ties the inbox routes to the parameters they take and to the components that draw them. The
 * screen table is typed by the parameter map, so a route is added in both places. Several routes
 * share a component: the lists go to one screen and the two grouping routes to another.
 */
import {
  ENCOUNTERS_LIST,
  INBOX,
  INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
  INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
  INBOX_FILTERS,
  INBOX_LABS_AND_IMAGING,
  INBOX_LABS_AND_IMAGING_DETAILS,
  INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  INBOX_NEED_FOLLOW_UP_LIST_SCREEN,
  INBOX_ORDERS_GROUPING_DETAILS,
  INBOX_ORDERS_LIST_SCREEN,
  PATIENT_CASES_LIST,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import type { InboxDetailsRouteParams } from '../patient/routes';
import { AdminPhoneMessagesDetailsScreen } from './AdminPhoneMessagesDetailsScreen/AdminPhoneMessagesDetailsScreen';
import type { InboxFilterPage } from './InboxFilters/apply_inbox';
import { InboxFilters } from './InboxFilters/InboxFilters';
import { InboxGroupingDetailsScreen } from './InboxGroupingDetailsScreen/InboxGroupingDetailsScreen';
import { InboxLabsAndImagingDetailsScreen } from './InboxLabsAndImagingDetailsScreen/InboxLabsAndImagingDetailsScreen';
import { InboxListScreen } from './InboxListScreen/InboxListScreen';
import { InboxScreen } from './InboxScreen/InboxScreen';

/**
 * A route marked undefined is opened without parameters; the four details routes share one
 * parameter type.
 */
export type InboxRoutes = {
  [INBOX]: undefined;
  /**
   * Whoever opens the filters has to name the page they are opened for.
   */
  [INBOX_FILTERS]: { invocationRoute: InboxFilterPage };
  [ENCOUNTERS_LIST]: undefined;
  [PATIENT_CASES_LIST]: undefined;
  [INBOX_LABS_AND_IMAGING]: undefined;
  [INBOX_ORDERS_LIST_SCREEN]: undefined;
  [INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN]: undefined;
  [INBOX_NEED_FOLLOW_UP_LIST_SCREEN]: undefined;
  [INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN]: InboxDetailsRouteParams;
  [INBOX_LABS_AND_IMAGING_DETAILS]: InboxDetailsRouteParams;
  [INBOX_LABS_AND_IMAGING_GROUPING_DETAILS]: InboxDetailsRouteParams;
  [INBOX_ORDERS_GROUPING_DETAILS]: InboxDetailsRouteParams;
};

/**
 * Each entry is a function, so the imported component is read when the function is called and not
 * while this module loads. An import cycle through a screen therefore does not meet an unset
 * binding here.
 */
export const inboxScreens: ScreensOf<InboxRoutes> = {
  [INBOX]: () => InboxScreen,
  [INBOX_FILTERS]: () => InboxFilters,
  // This and the next five routes draw the same component and carry no parameters, so nothing but
  // the route itself tells one list from another.
  [ENCOUNTERS_LIST]: () => InboxListScreen,
  [PATIENT_CASES_LIST]: () => InboxListScreen,
  [INBOX_LABS_AND_IMAGING]: () => InboxListScreen,
  [INBOX_ORDERS_LIST_SCREEN]: () => InboxListScreen,
  [INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN]: () => InboxListScreen,
  [INBOX_NEED_FOLLOW_UP_LIST_SCREEN]: () => InboxListScreen,
  [INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN]: () => AdminPhoneMessagesDetailsScreen,
  [INBOX_LABS_AND_IMAGING_DETAILS]: () => InboxLabsAndImagingDetailsScreen,
  [INBOX_LABS_AND_IMAGING_GROUPING_DETAILS]: () => InboxGroupingDetailsScreen,
  [INBOX_ORDERS_GROUPING_DETAILS]: () => InboxGroupingDetailsScreen,
};
