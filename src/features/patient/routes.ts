import type { InboxBucketItem } from '../../api/types/inbox';
import type { Scalar } from '../../foundation/session_store';

/** The sections of a chart open with an empty title, which nobody reads. */
export interface SectionParams {
  title: string;
}

/** The detail pages on which the user steps to the previous or next item of an inbox list. */
export interface InboxDetailsRouteParams {
  /** The route that the page counts as its origin. */
  navigationSource?: string;
  itemIndex?: number;
  inboxListItems?: InboxBucketItem[];
  documentTypeId?: Scalar;
  /** Hides the arrows. */
  isInvokedFromPatientChart?: boolean;
}

export interface InboxDetailsProps {
  route: { params: InboxDetailsRouteParams };
}
