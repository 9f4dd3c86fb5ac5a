import {
  type ENCOUNTERS_LIST,
  type INBOX,
  INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
  type INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
  INBOX_FILTERS,
  type INBOX_LABS_AND_IMAGING,
  INBOX_LABS_AND_IMAGING_DETAILS,
  INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  type INBOX_NEED_FOLLOW_UP_LIST_SCREEN,
  INBOX_ORDERS_GROUPING_DETAILS,
  type INBOX_ORDERS_LIST_SCREEN,
  type PATIENT_CASES_LIST,
} from '../../foundation/routes';
import type { InboxDetailsRouteParams } from '../patient/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { AdminPhoneMessagesDetailsScreen } from './AdminPhoneMessagesDetailsScreen/AdminPhoneMessagesDetailsScreen';
import type { InboxFilterPage } from './InboxFilters/apply_inbox';
import { InboxFilters } from './InboxFilters/InboxFilters';
import { InboxGroupingDetailsScreen } from './InboxGroupingDetailsScreen/InboxGroupingDetailsScreen';
import { InboxLabsAndImagingDetailsScreen } from './InboxLabsAndImagingDetailsScreen/InboxLabsAndImagingDetailsScreen';

export type InboxRoutes = {
  [INBOX]: undefined;
  [INBOX_FILTERS]: { invocationRoute: InboxFilterPage };
  [ENCOUNTERS_LIST]: undefined;
  [PATIENT_CASES_LIST]: undefined;
  [INBOX_LABS_AND_IMAGING]: undefined;
  [INBOX_ORDERS_LIST_SCREEN]: undefined;
  [INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN]: undefined;
  [INBOX_NEED_FOLLOW_UP_LIST_SCREEN]: { inboxCategory: string };
  [INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN]: InboxDetailsRouteParams;
  [INBOX_LABS_AND_IMAGING_DETAILS]: InboxDetailsRouteParams;
  [INBOX_LABS_AND_IMAGING_GROUPING_DETAILS]: InboxDetailsRouteParams;
  [INBOX_ORDERS_GROUPING_DETAILS]: InboxDetailsRouteParams;
};

export const inboxScreens: ScreensOf<InboxRoutes> = {
  [INBOX_FILTERS]: () => InboxFilters,
  [INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN]: () => AdminPhoneMessagesDetailsScreen,
  [INBOX_LABS_AND_IMAGING_DETAILS]: () => InboxLabsAndImagingDetailsScreen,
  [INBOX_LABS_AND_IMAGING_GROUPING_DETAILS]: () => InboxGroupingDetailsScreen,
  [INBOX_ORDERS_GROUPING_DETAILS]: () => InboxGroupingDetailsScreen,
};
