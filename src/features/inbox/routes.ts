import type {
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
import type { InboxFilterInvocationRoute } from '../../store/session/filter_apply';
import type { InboxDetailsRouteParams } from '../patient/routes';
import type { ScreensOf } from '../../foundation/screen_props';

export type InboxRoutes = {
  [INBOX]: undefined;
  [INBOX_FILTERS]: { invocationRoute: InboxFilterInvocationRoute; messageType?: string };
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

export const inboxScreens: ScreensOf<InboxRoutes> = {};
