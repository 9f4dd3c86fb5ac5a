import { SECTIONS } from './event_names';
import { LabelConstants } from './labels';
import { isCode } from './service_codes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
  type PatientCommonDetailsRecord,
  type Scalar,
} from './session_store';

// What the user looks at. Requests name the patient and the document from here, and analytics events report
// them, so these records are written before either is sent.

interface Coded {
  code?: string;
  value?: string;
}

interface Described {
  eventClass?: Coded;
  eventSubClass?: Coded;
  messageDescription?: string;
  documentDetails?: { messageDescription?: string };
}

interface InboxItem extends Described {
  eventId?: Scalar;
  messageId?: Scalar;
  subType?: { mlovId?: Scalar };
  personId?: Scalar;
  locationId?: Scalar;
  chartId?: Scalar;
  documentCount?: Scalar;
  encounterId?: Scalar;
  clinicalOrderTypeGroupName?: string;
  status?: Coded;
  assignedTo?: string;
  age?: string;
  gender?: string;
}

interface ResultDetail extends Described {
  labResultId?: Scalar;
  imagingResultId?: Scalar;
  interpretationId?: Scalar;
}

interface ChartDocument {
  documentClass?: string;
  displayName?: string;
  documentId?: Scalar;
  id?: Scalar;
}

const { GENDER_ACRONYMS, FULL_GENDER_STRINGS } = LabelConstants;

/** "F" and "M" in full words; anything else unchanged. */
export const getFullGenderString = <Code extends string | null | undefined>(code: Code): Code | string => {
  if (isCode(code, GENDER_ACRONYMS.F)) return FULL_GENDER_STRINGS.FEMALE;
  return isCode(code, GENDER_ACRONYMS.M) ? FULL_GENDER_STRINGS.MALE : code;
};

interface PatientDetailsReply {
  reply?: readonly { gender?: { value?: string } }[];
}

export const isFemalePatient = (details: PatientDetailsReply | null | undefined): boolean =>
  isCode(details?.reply?.[0]?.gender?.value, GENDER_ACRONYMS.F, FULL_GENDER_STRINGS.FEMALE);

/** The name with its first word replaced by the first name, when both are known. */
export const getFormatedPatientName = <Name extends string | null | undefined>(
  name: Name,
  firstName: string | null | undefined,
): Name | string => (name && firstName ? [firstName, ...name.split(' ').slice(1)].join(' ') : name);

export const setPatientDetails = (
  id: Scalar | null | undefined,
  age: Scalar | null | undefined,
  gender: string | null | undefined,
): void => {
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, id);
  setValuesInCommonDataStore(KEYS.PATIENT_AGE, age);
  setValuesInCommonDataStore(KEYS.PATIENT_GENDER, getFullGenderString(gender));
};

export const storeCurrentPatientLocationId = (locationId: Scalar | null | undefined): void =>
  setValuesInCommonDataStore(KEYS.PATIENT_LOCATION_ID, locationId);

export const clearPatientContextProperties = (): void => {
  setPatientDetails(null, null, null);
  storeCurrentPatientLocationId(null);
};

export const getCommonData = (item: InboxItem): PatientCommonDetailsRecord => ({
  documentTypeId: item.eventId,
  personId: item.personId,
  personLocationId: item.locationId,
  clinicalOrderTypeGroupName: item.clinicalOrderTypeGroupName,
  chartId: item.chartId,
  documentCount: item.documentCount,
  documentClass: item.eventClass?.value,
  status: item.status?.value,
  assignedTo: item.assignedTo,
});

const FIELDS = LabelConstants.INBOX_SELECTED_DOCUMENT;

const selectedDocument = (
  document: Described,
  documentClass: string | undefined,
  count: Scalar | undefined,
  id: Scalar,
  heading: string,
) => {
  const description = document.messageDescription || document.documentDetails?.messageDescription || '';
  return {
    [FIELDS.DOCUMENT_CLASS]: documentClass,
    [FIELDS.DOCUMENT_SUBCLASS]: document.eventSubClass?.value,
    [FIELDS.DOCUMENT_NAME]: `${description} ${id}`,
    [FIELDS.DOCUMENT_COUNT]: count,
    [FIELDS.DOCUMENT_ID]: id,
    [LabelConstants.INBOX_SELECTED_SECTION_HEADING]: heading,
  };
};

/** For a result opened from its inbox list, alone or out of a group. */
export const storeDocumentDetailsInCommonData = (
  detail: ResultDetail,
  item: InboxItem,
  group?: { documentIds?: readonly Scalar[] } | null,
  heading: string = SECTIONS.INBOX_SECTION_HEADINGS.LABS_AND_IMAGING,
): void => {
  setPatientDetails(item.personId, item.age, item.gender);
  const ids = group?.documentIds;
  setValuesInCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT, {
    ...selectedDocument(
      detail,
      detail.eventClass?.code || item.eventClass?.code,
      ids?.length,
      detail.labResultId || detail.imagingResultId || detail.interpretationId || '',
      heading,
    ),
    ...(ids && ids.length > 1
      ? { [FIELDS.IS_CONSOLIDATED_DOCUMENT]: 1, [FIELDS.CONSOLIDATED_DOCUMENTS]: ids.join(',') }
      : {}),
  });
};

/** For an item opened from its inbox list. A visit or a case is no document, and goes by the id of its type. */
export const storeInboxItemInCommonData = (item: InboxItem, heading: string, isDocument = true): void => {
  const { eventId, subType, messageId, eventClass, documentCount } = item;
  setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, {
    ...getCommonData(item),
    documentClass: eventClass?.code,
    documentsubclass: item.eventSubClass?.code,
    encounterId: item.encounterId,
  });
  setValuesInCommonDataStore(KEYS.DOCUMENT_STATUS, item.status?.value);
  setValuesInCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT, {
    ...selectedDocument(
      item,
      isDocument ? eventClass?.code : eventClass?.value,
      documentCount,
      (isDocument && eventId) || subType?.mlovId || messageId || '',
      heading,
    ),
    ...(isDocument && Number(documentCount) > 1 ? { [FIELDS.IS_CONSOLIDATED_DOCUMENT]: 1 } : {}),
  });
};

/** For the document that the next or previous control of a detail screen leads to. */
export const storeDocumentDetailsInCommonDataForNextPreviousNavigation = (
  item: InboxItem,
  direction: string,
  heading: string,
  isDocument = true,
): void => {
  storeInboxItemInCommonData(item, heading, isDocument);
  setPatientDetails(item.personId, item.age, item.gender);
  setValuesInCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT, {
    ...getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT),
    [LabelConstants.NAVIGATED_FROM]: direction,
  });
};

/** For an item opened from a chart list; an empty record clears the fields. */
export const storeChartDocumentDetailsInCommonData = (
  document: ChartDocument,
  listViewType?: string | null,
): void => {
  const fields = LabelConstants.CHART_SELECTED_DOCUMENT;
  setValuesInCommonDataStore(KEYS.CHART_SELECTED_DOCUMENT, {
    [fields.DOCUMENT_CLASS]: document.documentClass,
    [fields.DOCUMENT_NAME]: document.displayName,
    [fields.DOCUMENT_ID]: document.documentId || document.id,
  });
  setValuesInCommonDataStore(KEYS.CHART_LIST_VIEW_TYPE, listViewType || null);
};
