/*
 * Lays out the details of one admin phone message, from the header and the pinned note to the
 * attachment and the notes. It loads nothing itself: the message, its history and the attachment's
 * pages are handed in, and nearly every part reads from the same message.
 */
import type { DocumentActionHistoryEntry, DocumentRecord } from '../../../api/types/documents';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { PatientDocumentAttachment } from '../../document_parts/attachments/PatientDocumentAttachment';
import type { AttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { PatientDocumentAdditionalDetails } from '../../document_parts/fields/PatientDocumentAdditionalDetails';
import { DocumentAccordionDetails } from '../../document_parts/header/DocumentAccordionDetails';
import { getValueWithStartingText } from '../../document_parts/header/document_header';
import { getHeaderObj } from '../../document_parts/header/header_object';
import { DocumentPinnedNote } from '../../document_parts/notes/DocumentPinnedNote';
import { DocumentNotes } from '../../document_parts/notes/Notes';

const { OUTSIDE_PROVIDER_LAB_PHARMACY, PERFORMING_LAB } = LabelConstants.LABS_AND_IMAGING_DETAILS;

interface AdminPhoneMessagesDetailsProps {
  message: DocumentRecord;
  /** As the list that opened the message knows it. */
  documentClass: string;
  /**
   * Used for the pinned note alone. It may be absent, and the other parts show regardless.
   */
  history?: readonly DocumentActionHistoryEntry[];
  /**
   * Held by the caller and passed on to the attachment as it is.
   */
  pages: AttachmentPages;
}

export const AdminPhoneMessagesDetails = ({
  message,
  documentClass,
  history,
  pages,
}: AdminPhoneMessagesDetailsProps) => {
  // getHeaderObj takes a list of documents, hence the array around the single message.
  const { resultId, resultName } = getHeaderObj(documentClass, [message]);
  // Looked up among the message's additional fields. Where nothing is found, the details below get
  // an empty list, not a label without a value.
  const performingLab = getValueWithStartingText(OUTSIDE_PROVIDER_LAB_PHARMACY, message.additionalFields);
  return (
    <>
      <DocumentAccordionDetails
        documentDetailsData={message}
        documentId={resultId}
        documentName={resultName}
        isBrief
      />
      <DocumentPinnedNote history={history} timeZone={message.timeZone} />
      <PatientDocumentAdditionalDetails
        fieldsToBeRendered={performingLab ? [{ key: PERFORMING_LAB, value: performingLab }] : []}
      />
      <PatientDocumentAttachment
        documentDetailsData={message}
        pages={pages}
        inboxCategory={SECTIONS.INBOX_CATEGORIES.ADMIN_PHONE_MESSAGES}
      />
      <DocumentNotes documentDetailsData={message} />
    </>
  );
};
