/*
 * Lays out the body of a document page from a loaded record and the requests around it. The class
 * of the document, and which optional requests were passed, decide the parts that appear. The
 * record is complete here, while history, interpretations and prescription may still be loading or
 * have failed, so they are passed down as requests for the parts to deal with.
 */
import type {
  DocumentActionHistoryEntry,
  DocumentRecord,
  PrescriptionReply,
} from '../../../api/types/documents';
import type { InterpretationReply } from '../../../api/types/results';
import { SECTIONS } from '../../../foundation/event_names';
import { DocumentClass } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { isCode } from '../../../foundation/service_codes';
import type { Scalar } from '../../../foundation/session_store';
import type { RequestView } from '../../../session/use_request';
import { LabsAndImagingTable } from '../../document_parts/analytes/LabsAndImagingTable';
import { PatientDicomImages } from '../../document_parts/attachments/PatientDicomImages';
import { PatientDocumentAttachment } from '../../document_parts/attachments/PatientDocumentAttachment';
import type { AttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DocumentAdditionalDetails } from '../../document_parts/fields/DocumentAdditionalDetails';
import { DocumentAccordionDetails } from '../../document_parts/header/DocumentAccordionDetails';
import { getDocumentHeaderValue } from '../../document_parts/header/document_header';
import { DocumentActionHistoryComponent } from '../../document_parts/history/DocumentActionHistoryComponent';
import { InterpretationContainer } from '../../document_parts/interpretations/InterpretationContainer';
import { DocumentPinnedNote } from '../../document_parts/notes/DocumentPinnedNote';
import { DocumentNotes } from '../../document_parts/notes/Notes';
import { useCallBack } from '../use_call_back';

interface DocumentDetailsProps {
  /**
   * The class code, compared through `isCode` to choose the parts.
   */
  documentType: string;
  record: DocumentRecord;
  documentId: Scalar;
  /**
   * Used twice: the pinned note takes the bare reply, and the history section at the end takes the
   * whole request, with its state.
   */
  history: RequestView<DocumentActionHistoryEntry[]>;
  /** Of results alone. */
  interpretations?: RequestView<InterpretationReply>;
  /** Of prescriptions alone. */
  prescription?: RequestView<PrescriptionReply>;
  /**
   * The attachment's pages, loaded by the caller and passed through untouched.
   */
  pages: AttachmentPages;
}

/** The parts of a document in their order; its class decides which it has. */
export const DocumentDetails = ({
  record,
  documentId,
  documentType,
  history,
  interpretations,
  prescription,
  pages,
}: DocumentDetailsProps) => {
  // Reaches the additional details as their press handler for the callback number.
  const callBack = useCallBack(SCREENS.DOCUMENTS_DETAILS_SCREEN);
  const { documentDescription, messageDescription, additionalFields } = record;
  // Goes to the table of analytes as the name of the result; the header above works out its own
  // from the record.
  const name = getDocumentHeaderValue(documentDescription, messageDescription, additionalFields);
  // A patient case has neither notes nor attachments, but it keeps the header, the pinned note,
  // the additional details, the images and the history.
  const isCase = isCode(documentType, DocumentClass.PATIENTCASE);

  // For example, a LABRESULT gets notes, analytes, interpretations and attachments in this order,
  // while an IMAGINGRESULT gets the same without the analytes.
  return (
    <>
      <DocumentAccordionDetails documentDetailsData={record} documentId={documentId} />
      <DocumentPinnedNote history={history.reply} timeZone={record.timeZone} />
      <DocumentAdditionalDetails
        documentDetailsData={record}
        documentType={documentType}
        prescription={prescription}
        onDesiredCallbackClick={callBack}
      />
      {!isCase && <DocumentNotes documentDetailsData={record} />}
      {isCode(documentType, DocumentClass.LABRESULT) && (
        <LabsAndImagingTable observations={record.observations} resultName={name} />
      )}
      {interpretations && <InterpretationContainer request={interpretations} />}
      {!isCase && (
        <PatientDocumentAttachment
          documentDetailsData={record}
          pages={pages}
          documentType={documentType}
          parentSectionName={SECTIONS.DOCUMENTS}
        />
      )}
      <PatientDicomImages dicomViewerLink={record.dicomViewerLink} />
      <DocumentActionHistoryComponent request={history} />
    </>
  );
};
