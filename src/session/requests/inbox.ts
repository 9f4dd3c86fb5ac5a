/*
 * Describes the requests of the inbox, from the counts of its categories through the paged lists
 * to the documents behind a selected item. The lists differ only in their table entries, from
 * which inboxList makes a definition by fixing the filter and adding the items already shown to
 * the action. An item leads on to a single document, a group of documents or a message. Documents
 * of results and orders are stored by id, while groups and messages have one slot for each kind.
 */
import { getLabsAndImagingDetailsPayload } from '../../api/builders/documents';
import {
  getAdminPhoneMessagesPayload,
  getInboxListPayload,
  getLabsAndImagingGroupingDetailsPayload,
  getOrdersRxAuthPayload,
  getOrdersRxsAuthsGroupingDetailsPayload,
  getPatientCasesPayload,
  getPatientEncountersPayload,
  getPatientLabsAnsImagingPayload,
  type InboxFilterParams,
} from '../../api/builders/inbox';
import { getInboxCountPayload } from '../../api/builders/schedule';
import type { Id } from '../../api/types/common';
import type { DocumentRecord } from '../../api/types/documents';
import type {
  DocumentGroup,
  InboxBucketItem,
  InboxCategoryKey,
  InboxCountReply,
} from '../../api/types/inbox';
import { APIMETHODS } from '../../foundation/api_methods';
import { CRASHLYTICS_EVENT_TYPES } from '../../foundation/crash_log';
import type { RootState } from '../../store/app_store';
import {
  GET_ADMIN_PHONE_MESSAGES_DETAILS,
  GET_ADMIN_PHONE_MESSAGES_LIST,
  GET_GROUPED_LABS_AND_IMAGING_DETAILS,
  GET_GROUPED_ORDER_RX_AUTH_DETAILS,
  GET_INBOX_COUNT,
  GET_LABS_AND_IMAGING,
  GET_LABS_AND_IMAGING_DETAILS,
  GET_NEED_FOLLOW_UP,
  GET_ORDER_RX_AUTH_DETAILS,
  GET_ORDER_RX_AUTH_LIST,
  GET_PATIENT_CASES,
  GET_PATIENT_ENCOUNTER_DETAILS,
} from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import type { PagesDefinition } from '../use_pages';
import { NOTHING, underId } from './sections';

const TRACES = TraceNames.INBOX_WORKFLOW;

/** How many items each category holds; the inbox lists the categories, and the home screen adds them up. */
export const inboxCounts = (filter: InboxFilterParams): RequestDefinition<InboxCountReply> => ({
  build: () => getInboxCountPayload(filter),
  action: GET_INBOX_COUNT,
  // The counts are not kept by filter, so after a change of filter they have to be asked for
  // again.
  select: (state) => state.inboxCountDetails.countDetails,
  method: APIMETHODS.MESSAGES,
  trace: TRACES.INBOX_TO_DETAIL_API,
});

// The lists of the categories

interface InboxList extends Omit<PagesDefinition<InboxBucketItem>, 'build' | 'carry'> {
  /**
   * Unlike the build of a finished definition, this one still takes the filter. It is left out of
   * the base type together with carry, because inboxList supplies both.
   */
  build: (page: number, filter: InboxFilterParams) => ReturnType<typeof getInboxListPayload>;
  /** The member of the action that brings along the items shown. */
  list: string;
}

/**
 * With satisfies the entries are checked against InboxList and the state parameters get their type
 * from it, yet the table keeps its exact keys. A plain annotation would widen InboxListCategory to
 * the whole of InboxCategoryKey, including categories without an entry here.
 */
const LISTS = {
  encounter: {
    build: getPatientEncountersPayload,
    action: GET_PATIENT_ENCOUNTER_DETAILS,
    list: 'encounters',
    select: (state) => state.patientEncounters.encounterDetails,
    method: APIMETHODS.RECENT_ENCOUNTERS,
    trace: TRACES.ENCOUNTER_LIST_API_LOAD,
  },
  patientCase: {
    build: getPatientCasesPayload,
    action: GET_PATIENT_CASES,
    list: 'patientCases',
    select: (state) => state.patientCases.patientCases,
    method: APIMETHODS.PATIENT_CASES,
    trace: TRACES.PATIENT_CASES_LIST_API_LOAD,
  },
  result: {
    build: getPatientLabsAnsImagingPayload,
    action: GET_LABS_AND_IMAGING,
    list: 'labsAndImaging',
    select: (state) => state.labsAndImaging.labsAndImaging,
    method: CRASHLYTICS_EVENT_TYPES.LABS_AND_IMAGING_LIST,
    trace: TRACES.LAB_IMAGING_LIST_API_LOAD,
  },
  order: {
    build: getOrdersRxAuthPayload,
    action: GET_ORDER_RX_AUTH_LIST,
    list: 'orderRXAuth',
    select: (state) => state.orderRXAuth.orderRXAuth,
    method: CRASHLYTICS_EVENT_TYPES.ORDERS_RX_AUTH_LIST,
    trace: TRACES.ORDERS_RX_AUTH_LIST_API_LOAD,
    pageSize: 0,
  },
  general: {
    build: getAdminPhoneMessagesPayload,
    action: GET_ADMIN_PHONE_MESSAGES_LIST,
    list: 'adminPhoneMessages',
    select: (state) => state.adminPhoneMessages.adminPhoneMessages,
    method: CRASHLYTICS_EVENT_TYPES.ADMIN_PHONE_MESSAGES_LIST,
    trace: TRACES.ADMIN_PHONE_MSGS_LIST_API_LOAD,
  },
  followUp: {
    // This list has no builder of its own; the general one is told the category by its third
    // argument.
    build: (page, filter) => getInboxListPayload(page, filter, 'FOLLOWUP'),
    action: GET_NEED_FOLLOW_UP,
    list: 'needFollowUp',
    select: (state) => state.needFollowUp.needFollowUp,
    method: CRASHLYTICS_EVENT_TYPES.NEED_FOLLOW_UP_LIST,
    trace: TRACES.NEED_FOLLOW_UP_LIST_API_LOAD,
  },
} satisfies { [category in InboxCategoryKey]?: InboxList };

/** The categories that have a list. */
export type InboxListCategory = keyof typeof LISTS;

/**
 * Makes the pages of one category for one filter. The filter is fixed when the definition is made,
 * so a changed filter needs a new definition.
 */
export function inboxList(
  category: InboxListCategory,
  filter: InboxFilterParams,
): PagesDefinition<InboxBucketItem> {
  // The annotation gives the entries one common type, so that build can be called alike for any
  // category. The name build then means the entry's function, which the arrow below calls with
  // both page and filter.
  const { build, list, ...definition }: InboxList = LISTS[category];
  return {
    ...definition,
    build: (page) => build(page, filter),
    // The items shown so far travel with the request under the category's own name. For
    // 'encounter' and an empty list the action gets combinedPayload with the payload and
    // encounters: { previous: [] }. The name must be the one that the store's section looks for.
    carry: (payload, previous) => ({ combinedPayload: { payload, [list]: { previous } } }),
  };
}

// The documents behind the items

const DOCUMENTS = {
  result: {
    action: GET_LABS_AND_IMAGING_DETAILS,
    // The selectors of this table give the whole map of documents, not one answer. The state is
    // typed by hand because there is no satisfies here to infer it from.
    select: (state: RootState) => state.labsAndImagingDetails.labsAndImagingDetails,
    method: CRASHLYTICS_EVENT_TYPES.LABS_AND_IMAGING_DETAIL,
    trace: TRACES.LABS_AND_IMAGING_DETAILS_API_LOAD,
  },
  order: {
    action: GET_ORDER_RX_AUTH_DETAILS,
    select: (state: RootState) => state.orderRxAuthDetails.orderRxAuthDetails,
    method: CRASHLYTICS_EVENT_TYPES.ORDERS_RX_AUTH_DETAIL,
    trace: TRACES.ORDERS_RX_AUTH_DETAILS_API_LOAD,
  },
};

/** One of the documents that the selected item stands for. */
export function inboxDocument(
  category: keyof typeof DOCUMENTS,
  documentId: Id,
): RequestDefinition<DocumentRecord[]> {
  // The table's selector is taken out because the definition below wraps it to narrow the map to
  // one document.
  const { select, ...definition } = DOCUMENTS[category];
  return {
    ...definition,
    // Results and orders use the same builder; the category decides only the action, the slot, the
    // method and the trace.
    build: () => getLabsAndImagingDetailsPayload(documentId),
    carry: underId(documentId),
    // The stored answer sits in the entry's data member. Before document 5 has an entry this gives
    // NOTHING, and another document's answer is never read in its place.
    select: (state) => select(state)[documentId]?.data ?? NOTHING,
    ofPatient: true,
  };
}

/** What the selected item stands for, where that is more than one document. */
export const inboxGroup: Record<keyof typeof DOCUMENTS, RequestDefinition<DocumentGroup>> = {
  result: {
    build: getLabsAndImagingGroupingDetailsPayload,
    action: GET_GROUPED_LABS_AND_IMAGING_DETAILS,
    // The group lies in the same section as the single documents but in a member of its own,
    // without an id as key.
    select: (state) => state.labsAndImagingDetails.labsAndImagingGroupingDetails,
    method: CRASHLYTICS_EVENT_TYPES.LABS_AND_IMAGING_GROUPING_DETAIL,
    trace: TRACES.LABS_AND_IMAGING_GROUPING_DETAILS_API_LOAD,
    ofPatient: true,
  },
  order: {
    build: getOrdersRxsAuthsGroupingDetailsPayload,
    action: GET_GROUPED_ORDER_RX_AUTH_DETAILS,
    select: (state) => state.orderRxAuthDetails.orderRxAuthGroupingDetails,
    method: CRASHLYTICS_EVENT_TYPES.ORDERS_RX_AUTH_GROUPING_DETAIL,
    trace: TRACES.ORDERS_RX_AUTH_GROUPING_DETAILS_API_LOAD,
    ofPatient: true,
  },
};

/**
 * A message is fetched with the same builder as results and orders, but its answer goes to a
 * single slot, so no id is carried along.
 */
export const inboxMessage = (documentId: Id): RequestDefinition<DocumentRecord[]> => ({
  build: () => getLabsAndImagingDetailsPayload(documentId),
  action: GET_ADMIN_PHONE_MESSAGES_DETAILS,
  select: (state) => state.adminPhoneMessagesDetails.adminPhoneMessagesDetails,
  method: APIMETHODS.ADMIN_PHONE_MESSAGES_DETAILS,
  trace: TRACES.ADMIN_PHONE_MSGS_DETAILS_API_LOAD,
  ofPatient: true,
});
