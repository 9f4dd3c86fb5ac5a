import type {
  CONTACT_SUPPORT,
  CONTACT_SUPPORT_DETAILS_SCREEN,
  GIVE_FEEDBACK,
  REPLY_TO_CASE,
  REPORT_ISSUE,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';

export type SupportRoutes = {
  /** True when a case was created or changed since the list was last shown. */
  [CONTACT_SUPPORT]: { isPostCallSuccess: boolean };
  [CONTACT_SUPPORT_DETAILS_SCREEN]: { issueId: string; isPostCommentCallSuccess?: boolean };
  [REPLY_TO_CASE]: { issueId: string };
  [REPORT_ISSUE]: undefined;
  [GIVE_FEEDBACK]: undefined;
};

export const supportScreens: ScreensOf<SupportRoutes> = {};
