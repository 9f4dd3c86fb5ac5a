/*
 * Lays out a laboratory or imaging result from its header through notes, attachments and
 * interpretations to the table of analytes. The record itself arrives loaded, while the
 * interpretations and pages come as requests that their own components show. The section of
 * details and the table appear only if the record gives reason for them.
 */
import type { DocumentActionHistoryEntry, DocumentRecord } from '../../../api/types/documents';
import type { InterpretationReply } from '../../../api/types/results';
import { SECTIONS } from '../../../foundation/event_names';
import { startWithCapital } from '../../../foundation/formatting';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import type { RequestView } from '../../../session/use_request';
import { LabsAndImagingTable } from '../../document_parts/analytes/LabsAndImagingTable';
import { PatientDocumentAttachment } from '../../document_parts/attachments/PatientDocumentAttachment';
import type { AttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFields } from '../../document_parts/fields/DetailFields';
import { DocumentAccordionDetails } from '../../document_parts/header/DocumentAccordionDetails';
import { getValueWithStartingText } from '../../document_parts/header/document_header';
import { getHeaderObj } from '../../document_parts/header/header_object';
import { InterpretationContainer } from '../../document_parts/interpretations/InterpretationContainer';
import { DocumentPinnedNote } from '../../document_parts/notes/DocumentPinnedNote';
import { DocumentNotes } from '../../document_parts/notes/Notes';
import { Section } from '../../document_parts/Section';

const { LABS_AND_IMAGING_DETAILS: LABELS } = LabelConstants;

interface InboxLabsAndImagingDetailsProps {
  result: DocumentRecord;
  /** As the list that opened the result knows it. */
  documentClass: string;
  /**
   * Feeds the pinned note; it may be undefined while the history has not arrived.
   */
  history?: readonly DocumentActionHistoryEntry[];
  interpretations: RequestView<InterpretationReply>;
  pages: AttachmentPages;
}

/**
 * Shows the section of document details, or nothing if no fact calls for it. What opens the
 * section and what it lists differ: a callback number opens it without a field of its own, and a
 * description is listed once anything else has opened it.
 */
const ResultFields = ({ result }: Pick<InboxLabsAndImagingDetailsProps, 'result'>) => {
  const { linkedOrderId, tieToOrderId, documentDescription, callbackNumber, additionalFields } = result;
  // The linked order wins: with 7 linked and 8 tied, 7 is shown. The other is used if the first is
  // missing or 0.
  const order = linkedOrderId || tieToOrderId;
  // Looks for the additional field that starts with this label and takes what follows: "Outside
  // Provider/Lab/Pharmacy: Harbor Lab" gives "Harbor Lab".
  const performingLab = getValueWithStartingText(LABELS.OUTSIDE_PROVIDER_LAB_PHARMACY, additionalFields);
  // Of most results the description repeats the name, so it alone is no reason for a section.
  const isDescribed = documentDescription && isCode(result.documentClass, DocumentClass.INTERPRETATION);
  // A description of CBC alone ends here, whereas order 7 with the description CBC goes on and
  // shows both.
  if (!order && !performingLab && !isDescribed && !callbackNumber) return null;

  const fields = [
    { key: LABELS.TIED_TO_ORDER_ID, value: order },
    { key: LABELS.DESCRIPTION, value: documentDescription },
    { key: LABELS.PERFORMING_LAB, value: performingLab },
  ];
  // Fields without a value are left out, so a result with just a callback number gets the title
  // and no fields.
  return (
    <Section title={LABELS.DOCUMENT_DETAILS}>
      <DetailFields fields={fields.filter(({ value }) => value)} />
    </Section>
  );
};

/** A laboratory or imaging result, from its head to its analytes. */
export const InboxLabsAndImagingDetails = ({
  result,
  documentClass,
  history,
  interpretations,
  pages,
}: InboxLabsAndImagingDetailsProps) => {
  // Uses the class known to the list, whereas the details section goes by the class in the record.
  // The helper takes a list of records, hence the array around the single one.
  const { resultId, resultName } = getHeaderObj(documentClass, [result]);
  const { observations, timeZone } = result;
  return (
    <>
      <DocumentAccordionDetails
        documentDetailsData={result}
        documentId={resultId}
        documentName={resultName}
        isBrief
      />
      <DocumentPinnedNote history={history} timeZone={timeZone} />
      <ResultFields result={result} />
      <DocumentNotes documentDetailsData={result} />
      <PatientDocumentAttachment
        documentDetailsData={result}
        pages={pages}
        inboxCategory={SECTIONS.INBOX_CATEGORIES.LABS_AND_IMAGING}
      />
      <InterpretationContainer request={interpretations} />
      {Boolean(observations?.length) && (
        <LabsAndImagingTable observations={observations} resultName={startWithCapital(resultName)} />
      )}
    </>
  );
};
