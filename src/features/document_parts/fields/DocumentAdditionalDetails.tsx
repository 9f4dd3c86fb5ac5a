/*
 * Chooses how the details of a chart document are drawn, depending on whether a prescription
 * request comes with it. The rows come from `getDocumentFields` either way; only the moment at
 * which they are built differs.
 */
import type { DocumentRecord, PrescriptionReply } from '../../../api/types/documents';
import type { RequestView } from '../../../session/use_request';
import { getDocumentFields } from './document_fields';
import { PatientDocumentAdditionalDetails } from './PatientDocumentAdditionalDetails';
import { PrescriptionDetails } from './PrescriptionDetails';

interface DocumentAdditionalDetailsProps {
  documentDetailsData: DocumentRecord;
  documentType: string;
  /** Of prescriptions alone. */
  prescription?: RequestView<PrescriptionReply>;
  onDesiredCallbackClick: (number: string, numberType?: string) => void;
}

/** The details of a document of the chart. */
export const DocumentAdditionalDetails = ({
  documentDetailsData,
  documentType,
  prescription,
  onDesiredCallbackClick,
}: DocumentAdditionalDetailsProps) => {
  // Being a function, it can wait for the prescription: `PrescriptionDetails` calls it with the
  // reply, while the plain list calls it at once with none.
  const fieldsWith = (prescribed?: PrescriptionReply) =>
    getDocumentFields(documentDetailsData, documentType, prescribed, onDesiredCallbackClick);
  // The request itself decides, not its reply or `documentType`, so this branch is also taken
  // while the prescription is still loading.
  if (prescription) return <PrescriptionDetails request={prescription} fieldsWith={fieldsWith} />;
  return <PatientDocumentAdditionalDetails fieldsToBeRendered={fieldsWith()} />;
};
