import type { AdditionalField } from '../../../api/types/documents';
import { LabelConstants } from '../../../foundation/labels';
import type { Scalar } from '../../../foundation/session_store';

/** A row of a "Details" section. */
export interface DetailFieldItem {
  key: string;
  /** "None recorded" stands in for one that is missing or empty. */
  value?: Scalar | null;
  /** For long texts: the value stands below its label. */
  isStacked?: boolean;
  /** Makes the value a link. */
  onValueClick?: () => void;
}

const { DOCUMENT_ACCORDION_DETAILS: HEAD } = LabelConstants;
const DIAGNOSES = 'Diagnoses';
export const DIAGNOSIS = 'Diagnosis';

/** What stands before the name of a coded diagnosis, as in "J45: Asthma". */
const CODE = /^[^\s:]+:\s*/;

/** "Start: 10:30" becomes the row "Start" with "10:30"; a text without a label is no row. */
export const parseAdditionalFields = (fields: readonly AdditionalField[] = []): DetailFieldItem[] =>
  fields.flatMap(({ value: text = '' }) => {
    const colon = text.indexOf(':');
    if (colon < 1) return [];
    const key = text.slice(0, colon);
    const value = text.slice(colon + 1).trim();
    return key === DIAGNOSES ? { key: DIAGNOSIS, value: value.replace(CODE, '') } : { key, value };
  });

/** Labels of what the head of a document shows already. */
export const shownInHead: readonly string[] = [
  HEAD.LAST_MODIFIED,
  HEAD.TYPE,
  HEAD.SOURCE,
  HEAD.PRIORITY,
  HEAD.ASSIGNED_TO,
  HEAD.PROVIDER,
  HEAD.DEPARTMENT,
  HEAD.STATUS,
];
