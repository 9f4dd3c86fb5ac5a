import type { Coded, Id, Ids, Named, Texts } from './common';

export type InboxCategoryKey =
  | 'encounter'
  | 'patientCase'
  | 'result'
  | 'urgent'
  | 'order'
  | 'document'
  | 'general'
  | 'unknownDocument'
  | 'followUp';

/** Counts as decimal texts. */
export interface InboxCategoryCount {
  totalCount?: Id;
  critical?: string;
  abnormal?: string;
}

/** Categories of which the back end reports nothing are absent. */
export type InboxCountReply = { [category in InboxCategoryKey]?: InboxCategoryCount };

export interface InboxBucketItem
  extends
    Ids<'eventId' | 'personId' | 'locationId' | 'messageId' | 'documentCount' | 'chartId' | 'encounterId'>,
    Texts<
      | 'personName'
      | 'age'
      | 'gender'
      | 'createdDateTime'
      | 'timeZone'
      | 'subject'
      | 'assignedTo'
      | 'resultCategory'
      | 'messageDescription'
      | 'clinicalOrderTypeGroupName'
    > {
  status?: Named;
  /** "CURRENT" is the ordinary one. */
  priority?: Named;
  eventClass?: Coded;
  eventSubClass?: Coded;
  subType?: { mlovId?: Id };
  documentDetails?: { messageDescription?: string };
}

/** One document of a group that the inbox shows as a single item. */
export interface GroupedDocument
  extends
    Ids<'documentId' | 'labResultId' | 'imagingResultId' | 'interpretationId'>,
    Texts<
      'documentDescription' | 'createdDateTime' | 'timeZone' | 'observationDateTime' | 'messageDescription'
    >,
    Pick<InboxBucketItem, 'eventClass' | 'eventSubClass' | 'documentDetails'> {}

export interface DocumentGroup {
  documentIds?: Id[];
  documents?: GroupedDocument[];
}
