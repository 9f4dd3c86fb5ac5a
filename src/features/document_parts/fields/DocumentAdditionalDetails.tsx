import type { DocumentRecord, PrescriptionReply } from '../../../api/types/documents';
import { getDocumentFields } from './document_fields';
import { PatientDocumentAdditionalDetails } from './PatientDocumentAdditionalDetails';

interface DocumentAdditionalDetailsProps {
  documentDetailsData: DocumentRecord;
  documentType: string;
  /** Of a prescription, whose page waits for it. */
  prescriptionData?: PrescriptionReply;
  onDesiredCallbackClick: (number: string, numberType?: string) => void;
}

/** The details of a document of the chart. */
export const DocumentAdditionalDetails = ({
  documentDetailsData,
  documentType,
  prescriptionData,
  onDesiredCallbackClick,
}: DocumentAdditionalDetailsProps) => (
  <PatientDocumentAdditionalDetails
    fieldsToBeRendered={getDocumentFields(
      documentDetailsData,
      documentType,
      prescriptionData,
      onDesiredCallbackClick,
    )}
  />
);
