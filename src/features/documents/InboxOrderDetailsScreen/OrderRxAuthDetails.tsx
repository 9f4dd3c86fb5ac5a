/*
 * Lays out one loaded order from top to bottom: its head, the pinned note, the fields that suit
 * its type, the notes, the scans and the action history. It fetches nothing itself. The order must
 * be there already, whereas the prescription, the history and the pages may still be loading or
 * have failed, which is why they arrive as requests and not as bare replies.
 */
import type {
  DocumentActionHistoryEntry,
  DocumentRecord,
  PrescriptionReply,
} from '../../../api/types/documents';
import { SECTIONS } from '../../../foundation/event_names';
import { isCode } from '../../../foundation/service_codes';
import type { RequestView } from '../../../session/use_request';
import { PatientDocumentAttachment } from '../../document_parts/attachments/PatientDocumentAttachment';
import type { AttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import {
  getAdditionalFieldsToBeRenderedAsPerOrderType,
  getOrderType,
  PRESCRIPTION_NEW,
} from '../../document_parts/fields/order_fields';
import { PatientDocumentAdditionalDetails } from '../../document_parts/fields/PatientDocumentAdditionalDetails';
import { PrescriptionDetails } from '../../document_parts/fields/PrescriptionDetails';
import { DocumentAccordionDetails } from '../../document_parts/header/DocumentAccordionDetails';
import { getHeaderObj } from '../../document_parts/header/header_object';
import { DocumentActionHistoryComponent } from '../../document_parts/history/DocumentActionHistoryComponent';
import { DocumentNotes } from '../../document_parts/notes/Notes';
import { DocumentPinnedNote } from '../../document_parts/notes/DocumentPinnedNote';

interface OrderRxAuthDetailsProps {
  order: DocumentRecord;
  /** As the list that opened the order knows it. */
  documentClass: string;
  /** Asked for only where the order is one. */
  prescription: RequestView<PrescriptionReply>;
  /**
   * Used twice: the pinned note takes only the reply, the history at the foot takes the whole
   * request.
   */
  history: RequestView<DocumentActionHistoryEntry[]>;
  pages: AttachmentPages;
}

type FieldsProps = Pick<OrderRxAuthDetailsProps, 'order' | 'prescription'>;

/**
 * Chooses between the plain list of fields and the one that depends on a second request.
 */
const OrderFields = ({ order, prescription }: FieldsProps) => {
  const type = getOrderType(order);
  // The order is fixed here and only the prescription reply varies. Other orders call it at once
  // without a reply; PrescriptionDetails gets the function itself along with the request, so that
  // the fields can be made from a reply that comes later.
  const fieldsWith = (reply?: PrescriptionReply) =>
    getAdditionalFieldsToBeRenderedAsPerOrderType(type, [order], reply);
  // The type in the record alone decides; documentClass is not looked at here.
  if (!isCode(type, PRESCRIPTION_NEW))
    return <PatientDocumentAdditionalDetails fieldsToBeRendered={fieldsWith()} />;
  return <PrescriptionDetails request={prescription} fieldsWith={fieldsWith} />;
};

export const OrderRxAuthDetails = ({
  order,
  documentClass,
  prescription,
  history,
  pages,
}: OrderRxAuthDetailsProps) => {
  // The class from the list has a say in which id and name head the page. The helper expects a
  // list of records, hence the array around the one order.
  const { resultId, resultName } = getHeaderObj(documentClass, [order]);
  return (
    <>
      <DocumentAccordionDetails
        documentDetailsData={order}
        documentId={resultId}
        documentName={resultName}
        isBrief
      />
      <DocumentPinnedNote history={history.reply} timeZone={order.timeZone} />
      <OrderFields order={order} prescription={prescription} />
      <DocumentNotes documentDetailsData={order} />
      <PatientDocumentAttachment
        documentDetailsData={order}
        pages={pages}
        inboxCategory={SECTIONS.INBOX_CATEGORIES.ORDERS_RXS_AUTH}
      />
      <DocumentActionHistoryComponent request={history} />
    </>
  );
};
