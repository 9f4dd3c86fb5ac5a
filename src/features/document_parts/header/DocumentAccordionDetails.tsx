/*
 * Chooses the title for a document record, has document_header turn the record into entries, and
 * passes these to PatientDocumentAccordion to draw.
 */
import type { DocumentRecord } from '../../../api/types/documents';
import type { Scalar } from '../../../foundation/session_store';
import { getAccordionFields, getDocumentHeaderValue, getFormattedDocumentHeader } from './document_header';
import { PatientDocumentAccordion } from './PatientDocumentAccordion';

interface DocumentAccordionDetailsProps {
  documentDetailsData: DocumentRecord;
  documentId?: Scalar;
  /** Unless given, what the document says of itself. */
  documentName?: string | null;
  /** Leaves out what is not recorded. */
  isBrief?: boolean;
}

export const DocumentAccordionDetails = ({
  documentDetailsData: record,
  documentId,
  documentName,
  isBrief = false,
}: DocumentAccordionDetailsProps) => {
  const { documentDescription, messageDescription, additionalFields } = record;
  // An empty name counts as not given, so the record's own description steps in for it.
  const name =
    documentName || getDocumentHeaderValue(documentDescription, messageDescription, additionalFields);
  // The brief form may drop hidden entries too: getItemByKey answers an absent key and an absent
  // value alike with an empty text.
  const fields = getAccordionFields(record, getFormattedDocumentHeader(name, documentId));
  return (
    <PatientDocumentAccordion
      fieldsToBeRendered={isBrief ? fields.filter(({ value }) => Boolean(value)) : fields}
    />
  );
};
