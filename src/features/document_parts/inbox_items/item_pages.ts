import type { InboxBucketItem } from '../../../api/types/inbox';
import { SECTIONS } from '../../../foundation/event_names';
import {
  INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
  INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN,
  INBOX_LABS_AND_IMAGING,
  INBOX_LABS_AND_IMAGING_DETAILS,
  INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  INBOX_ORDER_DETAILS,
  INBOX_ORDERS_GROUPING_DETAILS,
  INBOX_ORDERS_LIST_SCREEN,
  PATIENT_CASE_DETAILS,
  PATIENT_CASES_LIST,
} from '../../../foundation/routes';
import type { InboxDetailsRouteParams } from '../../patient/routes';

const { INBOX_SECTION_HEADINGS: HEADINGS } = SECTIONS;

/** For each list of the inbox: its name in events, and the pages of an item that stands for one document or several. */
const LISTS = {
  [INBOX_LABS_AND_IMAGING]: {
    heading: HEADINGS.LABS_AND_IMAGING,
    one: INBOX_LABS_AND_IMAGING_DETAILS,
    several: INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  },
  [INBOX_ORDERS_LIST_SCREEN]: {
    heading: HEADINGS.ORDERS_RXS_AUTHS,
    one: INBOX_ORDER_DETAILS,
    several: INBOX_ORDERS_GROUPING_DETAILS,
  },
  [INBOX_ADMIN_PHONE_MESSAGES_LIST_SCREEN]: {
    heading: HEADINGS.ADMIN_PHONE_MESSAGES,
    one: INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
    several: INBOX_ADMIN_PHONE_MESSAGES_DETAILS_SCREEN,
  },
  [PATIENT_CASES_LIST]: {
    heading: HEADINGS.PATIENT_CASES,
    one: PATIENT_CASE_DETAILS,
    several: PATIENT_CASE_DETAILS,
  },
} as const;

/** By its route. */
export type ItemList = keyof typeof LISTS;

export const headingOf = (list: ItemList) => LISTS[list].heading;

/** The page of a single document. */
export const documentPageOf = (list: ItemList) => LISTS[list].one;

/** The page of an item. `items` are the list's as shown: the arrows of the page step through these. */
export const getItemPage = (list: ItemList, items: InboxBucketItem[], itemIndex: number) => {
  const item = items[itemIndex];
  const params: InboxDetailsRouteParams = {
    navigationSource: list,
    itemIndex,
    inboxListItems: items,
    documentTypeId: item?.eventId,
    isInvokedFromPatientChart: false,
  };
  return { name: LISTS[list][Number(item?.documentCount) > 1 ? 'several' : 'one'], params };
};

/** Whether this page lists the documents of one item, each of which opens on top of it. */
export const isGroupPage = (route?: string): boolean =>
  Object.values(LISTS).some(({ one, several }) => several !== one && several === route);
