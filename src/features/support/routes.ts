/*
 * Ties the support routes to their screens and to the parameters that those screens receive.
 */
import {
  CONTACT_SUPPORT,
  CONTACT_SUPPORT_DETAILS_SCREEN,
  GIVE_FEEDBACK,
  REPLY_TO_CASE,
  REPORT_ISSUE,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import { ContactSupportDetailsScreen } from './ContactSupportDetailsScreen/ContactSupportDetailsScreen';
import { ContactSupportScreen } from './ContactSupportScreen/ContactSupportScreen';
import { GiveFeedbackScreen } from './GiveFeedbackScreen/GiveFeedbackScreen';
import { ReplyToCaseScreen } from './ReplyToCaseScreen/ReplyToCaseScreen';
import { ReportIssueScreen } from './ReportIssueScreen/ReportIssueScreen';

/**
 * Undefined marks a route that is opened without parameters. The two routes about a single case
 * need its `issueId`; `ReplyToCaseScreen` reads it without a check.
 */
export type SupportRoutes = {
  [CONTACT_SUPPORT]: undefined;
  [CONTACT_SUPPORT_DETAILS_SCREEN]: { issueId: string };
  [REPLY_TO_CASE]: { issueId: string };
  [REPORT_ISSUE]: undefined;
  [GIVE_FEEDBACK]: undefined;
};

/**
 * The values are functions that return a component, not the components themselves, and the keys
 * match those of `SupportRoutes`.
 */
export const supportScreens: ScreensOf<SupportRoutes> = {
  [CONTACT_SUPPORT]: () => ContactSupportScreen,
  [CONTACT_SUPPORT_DETAILS_SCREEN]: () => ContactSupportDetailsScreen,
  [REPLY_TO_CASE]: () => ReplyToCaseScreen,
  [REPORT_ISSUE]: () => ReportIssueScreen,
  [GIVE_FEEDBACK]: () => GiveFeedbackScreen,
};
