/*
 * Builds the rows of an order's "Details" according to its type. A new prescription is handed over
 * entirely to the prescription's rows; any other order shows its labelled texts first and then the
 * fields that `ofType` lists for its type. Unlike the rows of a document, these are not merged, so
 * one label may appear twice.
 */
import type { DocumentRecord, PrescriptionReply } from '../../../api/types/documents';
import { getDateAndTime } from '../../../foundation/dates';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { byCode, isCode } from '../../../foundation/service_codes';
import { getValueWithStartingText } from '../header/document_header';
import { parseAdditionalFields, shownInHead, type DetailFieldItem } from './field_parsing';
import { getPrescriptionDocumentSpecificFields } from './prescription_fields';

const { DOCUMENT_ACCORDION_DETAILS: HEAD, DOCUMENT_ATTACHMENT_DETAILS, DOCUMENT_DETAILS } = LabelConstants;

/** Its details are those of the prescription. */
export const PRESCRIPTION_NEW = 'Prescription - New';
const NOTE_TO_PROVIDER = 'Note to Provider';

/**
 * The value may be missing here; such pairs are dropped when they are turned into rows.
 */
type Row = readonly [key: string, value?: string];

/**
 * Shared by the types that show it; an order of another type keeps its mode to itself.
 */
const orderingMode = ({ orderingMode: mode }: DocumentRecord): Row => [DOCUMENT_DETAILS.ORDERING_MODE, mode];

/** What orders of some types tell besides their labelled texts. */
const ofType: Partial<Record<string, (order: DocumentRecord) => Row[]>> = {
  // The collection time is shown in the order's own time zone: 05:30 UTC on March 6 reads as 00:30
  // for "America/New_York".
  [DocumentClass.ORDER]: (order) => [
    ['Specimen Collected by', order.specimenCollectedBy],
    ['Specimen Collection Date Time', getDateAndTime(order.specimenCollectionDateTime, order.timeZone)],
    ['Specimen Collection Site', order.specimenCollectionSite],
    ['Specimen Note', order.specimenNotes],
    ['Specimen Source Name', order.specimenSourceName],
  ],
  [DocumentClass.VACCINE]: (order) => [
    orderingMode(order),
    ['Route', order.administerRouteDescription],
    ['VFC Status', order.vfcStatus?.codeDescription],
    ['Reminder/Recall', order.vaccinePublicity?.codeDescription],
  ],
  [DocumentClass.CORRECTIVELENS]: (order) => [orderingMode(order)],
  // Both halves are needed: "Back" from "Web" gives "Back (Web)", while "Back" alone gives no row.
  [DocumentClass.PATIENTINFO]: ({ documentDescription, handoutSource }) =>
    documentDescription && handoutSource ? [['Handout', `${documentDescription} (${handoutSource})`]] : [],
};

/**
 * The type is looked up among the additional fields, the same texts from which the rows are made.
 */
export const getOrderType = (order?: DocumentRecord): string =>
  getValueWithStartingText(HEAD.TYPE, order?.additionalFields);

/** The rows of an order's "Details", by the type that `getOrderType` answers. */
export const getAdditionalFieldsToBeRenderedAsPerOrderType = (
  orderType: string | undefined,
  [order = {}]: readonly DocumentRecord[],
  prescription?: PrescriptionReply,
): DetailFieldItem[] => {
  // This comes before the order is looked at, so its own texts and fields do not show, even if the
  // prescription has not arrived.
  if (isCode(orderType, PRESCRIPTION_NEW)) return getPrescriptionDocumentSpecificFields(prescription);
  // With an empty list of orders or no additional fields, `first` is undefined and the steps below
  // yield no rows.
  const { additionalFields = [] } = order;
  const [first] = additionalFields;
  // A first field whose key is the header code is shown whole as the description. Its text is
  // parsed as well, so "Chest: front" gives both "Description = Chest: front" and "Chest = front".
  const isHeader = isCode(first?.key, DOCUMENT_ATTACHMENT_DETAILS.HEADER);
  // Only the rows of the type need a value. A labelled text such as "Empty:" stays, with an empty
  // value.
  const rows = [
    ...(isHeader ? [{ key: DOCUMENT_DETAILS.DESCRIPTION, value: first?.value }] : []),
    ...parseAdditionalFields(additionalFields).filter(({ key }) => !shownInHead.includes(key)),
    ...(byCode(ofType, orderType)?.(order) ?? []).flatMap(([key, value]) => (value ? { key, value } : [])),
  ];
  // The note is hidden for this one type; orders of other types go on showing it.
  return isCode(orderType, DocumentClass.ORDER) ? rows.filter(({ key }) => key !== NOTE_TO_PROVIDER) : rows;
};
