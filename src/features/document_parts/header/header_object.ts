/*
 * Finds the id and name under which an opened document is headed. A table maps each document class
 * to a function that reads the right members of the record; getHeaderObj looks up the class and
 * applies its function to the first record of the details. Small factories build most of these
 * functions, differing in whether the name is the message or the document description.
 */
import type { DocumentRecord } from '../../../api/types/documents';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { byCode } from '../../../foundation/service_codes';
import type { Scalar } from '../../../foundation/session_store';
import { getValueWithStartingText } from './document_header';

/** The id and the name that head an opened document. */
export interface DocumentHeaderObject {
  resultId?: Scalar;
  resultName?: string | null;
}

/**
 * Gives an empty text, not undefined, when no field carries the label.
 */
const labelledId = ({ additionalFields }: DocumentRecord) =>
  getValueWithStartingText(LabelConstants.LABS_AND_IMAGING_DETAILS.ID, additionalFields);

/**
 * Takes the reader of the id and returns the function for the table, so an entry states only where
 * its class keeps the id.
 */
const byMessage = (id: (record: DocumentRecord) => Scalar | undefined) => (record: DocumentRecord) => ({
  resultId: id(record),
  resultName: record.messageDescription,
});

const byDescription = (id: (record: DocumentRecord) => Scalar | undefined) => (record: DocumentRecord) => ({
  resultId: id(record),
  resultName: record.documentDescription,
});

/** "CBC - Complete blood count" becomes "CBC". The hyphen of a word, as in "X-ray - Knee", parts only where none else does. */
const orderHeading = ({ orderId, documentDescription }: DocumentRecord) => {
  const text = documentDescription ?? '';
  // The spaced dash is preferred: "X-ray Knee - Pain" gives "X-ray Knee", while "A-B-C" has none
  // and is cut at its first hyphen to "A".
  const dash = text.includes(' - ') ? ' - ' : '-';
  // Trimming matters for a plain hyphen with a blank on one side: "A -B" splits into "A " and "B".
  return { resultId: orderId, resultName: text.includes(dash) ? text.split(dash)[0]?.trim() : text };
};

/**
 * Where two sources are joined by ||, an own id that is empty or zero also gives way to the
 * labelled one. A class without an entry here is headed by an empty id and an empty name.
 */
const heads: Partial<Record<string, (record: DocumentRecord) => DocumentHeaderObject>> = {
  [DocumentClass.LABRESULT]: byMessage(({ labResultId }) => labResultId),
  [DocumentClass.IMAGINGRESULT]: byMessage(({ imagingResultId }) => imagingResultId),
  [DocumentClass.ADMIN]: byMessage(({ adminId }) => adminId),
  [DocumentClass.PHONE_MESSAGE]: byMessage(({ phoneMessageId }) => phoneMessageId),
  [DocumentClass.INTERPRETATION]: byDescription((record) => record.labsAndImagingId || labelledId(record)),
  [DocumentClass.PRESCRIPTION]: byDescription(({ prescriptionId }) => prescriptionId),
  [DocumentClass.DME]: byDescription((record) => record.dmeId || labelledId(record)),
  [DocumentClass.PATIENTINFO]: byDescription(labelledId),
  [DocumentClass.SURGERY]: byDescription(labelledId),
  [DocumentClass.CORRECTIVELENS]: byDescription(labelledId),
  [DocumentClass.PHYSICIANAUTH]: byDescription(labelledId),
  [DocumentClass.VACCINE]: byDescription(labelledId),
  [DocumentClass.ORDER]: orderHeading,
};

/** Which members head a document depends on its class, as the list that opened it knows it. */
export const getHeaderObj = (
  documentClass: string | null | undefined,
  details: readonly DocumentRecord[] | undefined,
): DocumentHeaderObject =>
  byCode(heads, documentClass)?.(details?.[0] ?? {}) ?? { resultId: '', resultName: '' };
