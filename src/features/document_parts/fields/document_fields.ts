/*
 * Assembles the rows of a document's "Details" from its labelled texts, the prescription if it is
 * one, and a few fields of the record. The sources are put in one list, rows without a value are
 * dropped, and rows of the same label are merged. For prescriptions a last pass removes labels
 * that say the same in other words.
 */
import type { AdditionalField, DocumentRecord, PrescriptionReply } from '../../../api/types/documents';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { parseAdditionalFields, shownInHead, type DetailFieldItem } from './field_parsing';
import { getPrescriptionDocumentSpecificFields, removeCounterFields } from './prescription_fields';

const { DOCUMENT_ACCORDION_DETAILS: HEAD, DOCUMENT_NOTES: NOTES, DOCUMENT_DETAILS } = LabelConstants;

/** Labels that the head and the notes of a document show already. */
const shownElsewhere: readonly string[] = [
  ...shownInHead,
  HEAD.ID,
  NOTES.INTERNAL_NOTE,
  NOTES.NOTE_TO_PATIENT,
  NOTES.RESULT_NOTES,
  NOTES.PATIENT_ACCESS_TO_RESULTS,
];

/**
 * Labels are compared exactly: "Type: x" is left out, but "Type : x" has the label "Type " with a
 * space and stays.
 */
export const getAdditionalFieldsToBeRendered = (fields?: readonly AdditionalField[]): DetailFieldItem[] =>
  parseAdditionalFields(fields).filter(({ key }) => !shownElsewhere.includes(key));

/** Of rows with one label, the last one that has a value, in the place of the first. */
const withoutRepeats = (rows: readonly DetailFieldItem[]): DetailFieldItem[] => [
  ...new Map(rows.filter(({ value }) => value).map((row) => [row.key, row])).values(),
];

/** The rows of a document's "Details", whatever its class. */
export const getDocumentFields = (
  record: DocumentRecord,
  documentType: string,
  prescription?: PrescriptionReply,
  onDesiredCallbackClick?: (number: string, numberType?: string) => void,
): DetailFieldItem[] => {
  const { callbackNumber, callbackNumberType, documentDescription } = record;
  const isPrescription = isCode(documentType, DocumentClass.PRESCRIPTION);
  // The order of the sources matters, since a later row replaces the value of an earlier one but
  // keeps its place. "Description: old" followed by the record's own "Letter" gives "Letter" where
  // "old" stood. Empty rows go before the merge, so they cannot wipe out an earlier value.
  const rows = withoutRepeats([
    ...getAdditionalFieldsToBeRendered(record.additionalFields),
    ...(isPrescription ? getPrescriptionDocumentSpecificFields(prescription) : []),
    {
      key: DOCUMENT_DETAILS.OUT_BOUND_ONLY,
      value: record.isOutboundOnly === true ? DOCUMENT_DETAILS.YES : '',
    },
    {
      key: DOCUMENT_DETAILS.DESIRED_CALL_BACK_NUMBER,
      value: callbackNumber,
      onValueClick: callbackNumber
        ? () => onDesiredCallbackClick?.(callbackNumber, callbackNumberType)
        : undefined,
    },
    { key: DOCUMENT_DETAILS.ORDERING_MODE, value: record.orderingMode },
    {
      key: DOCUMENT_DETAILS.DESCRIPTION,
      value: isCode(documentType, DocumentClass.CLINICALDOCUMENT) ? documentDescription : '',
    },
  ]);
  // This has to follow the merge, when empty rows are gone: "Prescribed Quantity" is removed only
  // if a "Prescribed Qty" with a value is really shown.
  return isPrescription ? removeCounterFields(rows) : rows;
};
