/*
 * Flattens a chart result into a list of labelled entries and hands it to
 * PatientDocumentAccordion. The accordion fetches title, line below and badges by key, and lists
 * only the visible entries as rows. Nothing is kept between renders: the list is built anew from
 * the result.
 */
import type { ChartResultItem } from '../../../api/types/results';
import { LabelConstants } from '../../../foundation/labels';
import {
  getDocumentSubHeader,
  getFormattedDate,
  getFormattedDocumentHeader,
  type AccordionFieldItem,
} from './document_header';
import { PatientDocumentAccordion } from './PatientDocumentAccordion';

const { DOCUMENT_ACCORDION_DETAILS: KEYS } = LabelConstants;

const getResultFields = (result: ChartResultItem): AccordionFieldItem[] => {
  const { assignedTo, createdDate, createdUser, timeZone } = result;
  // Stays a text of its own because the word "created" is put before it only when it is not empty.
  const created = getFormattedDate(createdDate, timeZone, createdUser);
  // Priority goes in hidden here, so an urgent result shows it as a badge alone;
  // getAccordionFields makes it a row as well.
  const hidden = (key: string, value?: string) => ({ key, value, isVisible: false });
  const row = (key: string, value?: string) => ({ key, value, isVisible: true });
  return [
    hidden(KEYS.DOCUMENT_HEADER, getFormattedDocumentHeader(result.displayName, result.resultId)),
    hidden(KEYS.DOCUMENT_SUB_HEADER, getDocumentSubHeader(assignedTo, created && `created ${created}`)),
    hidden(KEYS.RESULT_CATEGORY, result.resultCategory),
    hidden(KEYS.RESULT_STATUS, result.status),
    hidden(KEYS.PRIORITY, result.priority),
    row(KEYS.LAST_MODIFIED, getFormattedDate(result.lastModifiedDate, timeZone, result.lastModifiedUser)),
    row(KEYS.TYPE, result.documentClass),
    row(KEYS.SOURCE, result.source),
    row(KEYS.ASSIGNED_TO, assignedTo),
    row(KEYS.PROVIDER, result.providerUsername),
  ];
};

/** The head of a laboratory or imaging result of the chart. */
export const ChartLabResultsDetails = ({ resultData }: { resultData: ChartResultItem }) => (
  <PatientDocumentAccordion fieldsToBeRendered={getResultFields(resultData)} />
);
