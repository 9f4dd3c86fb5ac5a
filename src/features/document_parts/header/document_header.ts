/*
 * Turns document records into the flat entries from which the accordion is drawn, and holds the
 * small text builders for titles, dates and sub-headers. Some facts are members of the record,
 * others sit in its additional fields as texts such as "Type: Letter" and are found by their
 * label. getAccordionFields brings both kinds together; getItemByKey and getAccordionDetailItems
 * are the reading side, used by the component that draws them. Absent values mostly end as empty
 * texts, so callers can test them plainly.
 */
import type { AdditionalField, DocumentRecord } from '../../../api/types/documents';
import { getDateAndTime } from '../../../foundation/dates';
import { dotted, signed, startWithCapital } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import type { Scalar } from '../../../foundation/session_store';

const { DOCUMENT_ACCORDION_DETAILS: KEYS, DOCUMENT_ATTACHMENT_DETAILS } = LabelConstants;

/** One entry of a document's head. Those that are no rows make up its title, its line below, and its badges. */
export interface AccordionFieldItem {
  /**
   * A label from DOCUMENT_ACCORDION_DETAILS, which serves for the lookup and as the caption of the
   * row.
   */
  key: string;
  value?: string | null;
  isVisible: boolean;
}

type Fields = readonly AdditionalField[] | null;

/** The text after "Label:" in the first field that begins so. */
export const getValueWithStartingText = (label: string, fields?: Fields): string => {
  // The colon belongs to the match: for "Type", neither "Types: x" nor "Type : x" qualifies.
  const start = `${label}:`;
  // Without the check for an empty label, the search would be for ":" alone and could hit an
  // unrelated text. The first match wins, so "Type: Letter" before "Type: Fax" gives "Letter".
  const found = label ? fields?.find(({ value }) => value?.startsWith(start)) : undefined;
  // Cuts by length rather than splitting at colons, so "Type:  At 10:30 " yields "At 10:30".
  return found?.value?.slice(start.length).trim() ?? '';
};

export const getLetterAttachmentHeaderValue = (fields?: Fields): string =>
  getValueWithStartingText(KEYS.TYPE, fields);

/** An empty description is one, too: only a missing one gives way to the next. */
export const getDocumentHeaderValue = (
  documentDescription?: string | null,
  messageDescription?: string | null,
  fields?: Fields,
): string =>
  startWithCapital(
    documentDescription ??
      messageDescription ??
      fields?.find(({ key }) => isCode(key, DOCUMENT_ATTACHMENT_DETAILS.HEADER))?.value,
  );

/**
 * Title "chest X-ray" and id 7 give "Chest X-ray • #7". Capitalizing here covers names that
 * callers hand in directly. A missing, empty or zero id adds no number.
 */
export const getFormattedDocumentHeader = (header?: string | null, id?: Scalar): string =>
  dotted(startWithCapital(header), id ? `#${id}` : '');

/** "Mar 07, 2024 14:05 by Dana Rivera", in the record's own time zone. */
export const getFormattedDate = (dateTime?: string, timeZone?: string, user?: string): string =>
  signed(getDateAndTime(dateTime, timeZone), user);

/**
 * The date comes ready made, so a caller may word it its own way, as the laboratory results do
 * with "created". Without an assignee the date stands alone.
 */
export const getDocumentSubHeader = (assignee?: string, date = ''): string =>
  dotted(assignee && `${KEYS.TO} ${assignee}`, date);

export const getFormattedDocumentSubHeader = (
  createdDateTime?: string,
  timeZone?: string,
  assignedTo?: string,
  createdBy?: string,
): string => getDocumentSubHeader(assignedTo, getFormattedDate(createdDateTime, timeZone, createdBy));

/**
 * An absent list, an unknown key and an entry without a value all give an empty text.
 */
export const getItemByKey = (items: readonly AccordionFieldItem[] | undefined, key: string): string =>
  items?.find((item) => item.key === key)?.value ?? '';

export const getAccordionDetailItems = (items?: readonly AccordionFieldItem[]): AccordionFieldItem[] =>
  items?.filter(({ isVisible }) => isVisible) ?? [];

/** The head of a document of any class, under a title made by `getFormattedDocumentHeader`. */
export const getAccordionFields = (record: DocumentRecord, title: string): AccordionFieldItem[] => {
  const { additionalFields, assignedTo, createdBy, createdDateTime, timeZone } = record;
  // The order here is the order on screen. Priority is an ordinary row, yet the accordion also
  // looks it up by key for its badge, so an urgent document shows the word twice when open.
  const rows: [string, string | undefined][] = [
    [KEYS.LAST_MODIFIED, getFormattedDate(record.lastModifiedDateTime, timeZone, record.lastModifiedBy)],
    [KEYS.TYPE, getValueWithStartingText(KEYS.TYPE, additionalFields)],
    [KEYS.SOURCE, getValueWithStartingText(KEYS.SOURCE, additionalFields)],
    [KEYS.PRIORITY, getValueWithStartingText(KEYS.PRIORITY, additionalFields)],
    [KEYS.ASSIGNED_TO, assignedTo],
    [KEYS.PROVIDER, record.userFullName],
    [KEYS.DEPARTMENT, getValueWithStartingText(KEYS.DEPARTMENT, additionalFields)],
  ];
  // The hidden entries are fetched by key, so their place in the list does not matter.
  return [
    { key: KEYS.DOCUMENT_HEADER, value: title, isVisible: false },
    {
      key: KEYS.DOCUMENT_SUB_HEADER,
      value: getFormattedDocumentSubHeader(createdDateTime, timeZone, assignedTo, createdBy),
      isVisible: false,
    },
    { key: KEYS.RESULT_CATEGORY, value: record.resultCategory, isVisible: false },
    { key: KEYS.RESULT_STATUS, value: record.status, isVisible: false },
    ...rows.map(([key, value]) => ({ key, value, isVisible: true })),
  ];
};
