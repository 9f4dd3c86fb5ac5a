/*
 * Builds the requests for the inbox: a page of items from one bucket, or the details of a selected
 * group. The lists get the page and the users from the caller and the location from the session.
 * The group details take no arguments and read everything from the selected inbox document, which
 * must be stored before they are called.
 */
import { aList, aRecord } from '../reply_form';
import { getValidLocationId } from '../request';
import type { DocumentGroup, InboxBucketItem } from '../types/inbox';
import {
  getAdminPhoneMessagesUrl,
  getGroupedLabsAndImagingsDetailsUrl,
  getGroupedOrdersRxsAuthsDetailsUrl,
  getInboxListUrl,
  getOrdersRxAuthUrl,
  getPatientCasesUrl,
  getPatientEncountersUrl,
  getPatientLabsAndImagingUrl,
} from '../urls';
import { department, get, type Id, selectedDocument } from './get';

export interface InboxFilterParams {
  /** The first selected department's id, or the empty text. */
  locationId: string;
  /** The codes of the selected users and roles, joined by commas. */
  userNames: string;
}

/**
 * Has its own builder because its URL also takes a message type, and the location comes first,
 * from the session and not from the filter.
 */
export const getInboxListPayload = (page: number, { userNames }: InboxFilterParams, messageType: string) =>
  get(getInboxListUrl(getValidLocationId(), userNames, '0', page, messageType), aList<InboxBucketItem>());

/**
 * The location is passed as a function so that it is read at each call; a plain value would be
 * fixed when the module loads.
 */
const inboxList =
  (urlOf: typeof getPatientCasesUrl, location: () => Id) =>
  (page: number, { userNames }: InboxFilterParams) =>
    get(urlOf(location(), userNames, '0', page), aList<InboxBucketItem>());

export const getPatientCasesPayload = inboxList(getPatientCasesUrl, getValidLocationId);
export const getPatientEncountersPayload = inboxList(getPatientEncountersUrl, getValidLocationId);
export const getPatientLabsAnsImagingPayload = inboxList(getPatientLabsAndImagingUrl, getValidLocationId);
/**
 * This bucket and the next ask with the context department, the three above with
 * getValidLocationId.
 */
export const getOrdersRxAuthPayload = inboxList(getOrdersRxAuthUrl, department);
export const getAdminPhoneMessagesPayload = inboxList(getAdminPhoneMessagesUrl, department);

/**
 * The order is that of the URL builders' parameters. Thanks to as const the result is a tuple of
 * seven; TypeScript would not let a plain array be spread into fixed parameters.
 */
const selectedGroup = () => {
  const document = selectedDocument();
  return [
    document.personId,
    document.documentClass,
    document.status,
    document.clinicalOrderTypeGroupName,
    document.chartId,
    document.assignedTo,
    document.personLocationId,
  ] as const;
};

export const getLabsAndImagingGroupingDetailsPayload = () =>
  get(
    getGroupedLabsAndImagingsDetailsUrl(...selectedGroup()),
    aRecord<DocumentGroup>('documentIds', 'documents'),
  );

/**
 * The sub class and the encounter follow the seven shared values as the eighth and ninth
 * arguments, so a value added to selectedGroup would shift both.
 */
export const getOrdersRxsAuthsGroupingDetailsPayload = () => {
  const { documentsubclass, encounterId } = selectedDocument();
  return get(
    getGroupedOrdersRxsAuthsDetailsUrl(...selectedGroup(), documentsubclass, encounterId),
    aRecord<DocumentGroup>('documentIds', 'documents'),
  );
};
