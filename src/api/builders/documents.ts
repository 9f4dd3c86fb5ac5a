/*
 * Builds the requests for documents in three settings: one opened from the inbox, the chart's
 * document browser, and encounters. They differ in where the ids come from: the inbox builders
 * lean on the selected document, the browser on the open patient and the context department, and
 * the encounter ones on their arguments alone. Replies that are read as data get a form, while
 * images are asked for through getAsItIs without one.
 */
import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { aList, aRecord } from '../reply_form';
import { getApiObject, getValidLocationId } from '../request';
import type {
  AssociatedPatientCase,
  AuditHistoryReply,
  DocumentActionHistoryEntry,
  DocumentRecord,
  DocumentSuggestion,
  EncounterDocument,
  EncounterSummaryReply,
  JotterImagesReply,
  LetterAttachmentRecord,
  PrescriptionReply,
} from '../types/documents';
import type { InterpretationReply } from '../types/results';
import {
  getAuditHistoryUrl,
  getDocumentAttachmentAsPngUrl,
  getDocumentAttachmentDetailsUrl,
  getEncounterDocumentAsPngUrl,
  getEncounterDocumentsUrl,
  getFullEncounterSummaryUrl,
  getJotterImageAsPngUrl,
  getJotterImagesFullEncounterSummaryUrl,
  getLabsAndImagingsDetailsUrl,
  getOtherPatientCasesUrl,
  getPatientCaseDetailsUrl,
  getPatientDocumentActionHistoryUrl,
  getPatientDocumentsDetailsUrl,
  getPatientDocumentsSearchResultsUrl,
  getPatientDocumentSubClassL3Url,
  getPatientDocumentSubClassUrl,
  getPatientDocumentsUrl,
  getPrescriptionUrl,
  getResultAttachmentAsPngUrl,
  getResultInterpretationUrl,
} from '../urls';
import { department, get, getAsItIs, getForPatient, type Id, patient, selectedDocument } from './get';

/**
 * Shared by the lab and imaging details, the patient case details and the details in the document
 * browser, so a change has to suit all three.
 */
const documentRecords = aList<DocumentRecord>('pages', 'observations', 'additionalFields');

// The document being opened

export const getLabsAndImagingDetailsPayload = (documentId: Id) => {
  // Person, location and class belong to the selected document, while the id comes from the
  // caller; the two must be about the same document. With nothing selected these three are
  // undefined, since selectedDocument then answers an empty object.
  const { personId, personLocationId, documentClass } = selectedDocument();
  return get(
    getLabsAndImagingsDetailsUrl(personId, personLocationId, documentId, documentClass),
    documentRecords,
  );
};

export const getPatientCaseDetailsPayload = () => {
  // The case is found by the documentTypeId of the selected document, and the location is
  // getValidLocationId, not the document's own personLocationId as in the lab details.
  const { personId, documentTypeId } = selectedDocument();
  return get(getPatientCaseDetailsUrl(personId, getValidLocationId(), documentTypeId), documentRecords);
};

/**
 * Needs only the person of the selected document, so it can be built before a certain case is
 * chosen.
 */
export const getOtherPatientCasesPayload = () =>
  get(
    getOtherPatientCasesUrl(selectedDocument().personId, getValidLocationId()),
    aList<AssociatedPatientCase>(),
  );

/**
 * Without an id the history is that of the selected document. The || treats 0 and an empty text as
 * no id as well.
 */
export const getPatientDocumentActionHistoryPayload = (documentId?: Id) =>
  get(
    getPatientDocumentActionHistoryUrl(getValidLocationId(), documentId || selectedDocument().documentTypeId),
    aList<DocumentActionHistoryEntry>(),
  );

export const getPrescriptionPayload = (documentId: Id) =>
  get(getPrescriptionUrl(documentId), aRecord<PrescriptionReply>('diagnosisOrders'));

/**
 * Takes its parameters from the URL builder's own type, so a parameter added there is asked of the
 * callers without a change here.
 */
export const resultAttachmentAsPngPayload = (...page: Parameters<typeof getResultAttachmentAsPngUrl>) =>
  getAsItIs(getResultAttachmentAsPngUrl(...page));

/**
 * Uses the same URL builder as the interpretations in the chart, but with the context department
 * as location and no way for the caller to name another.
 */
export const getDocumentsInterpretationsPayload = (documentId: Id) =>
  get(getResultInterpretationUrl(documentId, department()), aRecord<InterpretationReply>('interpretations'));

// The chart's document browser

export const getPatientDocumentsPayload = getForPatient(
  getPatientDocumentsUrl,
  aList<DocumentSuggestion>(),
  department,
);

/**
 * The chosen document class is read from the session store, so it must be stored before this is
 * called.
 */
export const getPatientDocumentSubClassPayload = () =>
  get(
    getPatientDocumentSubClassUrl(
      patient(),
      department(),
      getValuesFromCommonDataStore(KEYS.SELECTED_DOCUMENT_CLASS_DETAILS),
    ),
    aList<DocumentSuggestion>(),
  );

/**
 * Goes one level deeper than the request above and reads another key, the chosen sub class. When a
 * user picks a different class, both keys matter to what the two requests ask for.
 */
export const getPatientDocumentSubClassL3Payload = () =>
  get(
    getPatientDocumentSubClassL3Url(
      patient(),
      department(),
      getValuesFromCommonDataStore(KEYS.SELECTED_DOCUMENT_SUB_CLASS_DETAILS),
    ),
    aList<DocumentSuggestion>(),
  );

/**
 * The text is handed to the URL builder as it was typed, with no trimming or encoding at this
 * place.
 */
export const getPatientDocumentsSearchResultsPayload = (text: string) =>
  get(getPatientDocumentsSearchResultsUrl(patient(), department(), text), aList<DocumentSuggestion>());

/**
 * The counterpart of the inbox details for the chart: the same form, but the open patient and the
 * context department in place of the selected document's person and location.
 */
export const getPatientDocumentDetailsPayload = (documentId: Id, documentType: Id) =>
  get(getPatientDocumentsDetailsUrl(patient(), department(), documentId, documentType), documentRecords);

export const getDocumentAttachmentDetailsPayload = (documentId: Id, documentClass: Id) =>
  get(getDocumentAttachmentDetailsUrl(documentId, documentClass), aRecord<LetterAttachmentRecord>('pages'));

/**
 * Asks for one page, so the page id has to be known first; the form of the details request above
 * names a pages field.
 */
export const getDocumentAttachmentAsPngPayload = (contentType: Id, documentId: Id, pageId: Id) =>
  getAsItIs(getDocumentAttachmentAsPngUrl(contentType, documentId, pageId));

// Encounters

export const getFullEncounterSummaryPayload = (encounterId: Id) =>
  get(getFullEncounterSummaryUrl(encounterId), aRecord<EncounterSummaryReply>(), { isSummary: true });

/**
 * Calls getApiObject directly because get has no parameter for headers, and this request carries
 * one besides its sources.
 */
export const getJotterImagesFullEncounterSummaryPayload = (encounterId: Id) =>
  getApiObject({
    method: 'GET',
    form: aRecord<JotterImagesReply>(),
    url: getJotterImagesFullEncounterSummaryUrl(encounterId),
    headers: { 'otr-context': LabelConstants.OTR_CONTEXT },
    params: { sources: LabelConstants.SOURCES },
  });

export const jotterImageAsPngPayload = (contentType: Id, type: Id, fileName: Id) =>
  getAsItIs(getJotterImageAsPngUrl(contentType, type, fileName));

/**
 * The URL is the same for every encounter; what tells the requests apart is in the params.
 * isShowDeleted is fixed here, so callers cannot change it.
 */
export const getEncounterDocumentsPayload = (encounterId: Id, locationId: Id, personId: Id) =>
  get(getEncounterDocumentsUrl(), aList<EncounterDocument>('pages'), {
    encounterId,
    locationId,
    personId,
    isShowDeleted: false,
  });

export const encounterDocumentAsPngPayload = (...page: Parameters<typeof getEncounterDocumentAsPngUrl>) =>
  getAsItIs(getEncounterDocumentAsPngUrl(...page));

export const getAuditHistoryPayload = (encounterId: Id) =>
  get(getAuditHistoryUrl(encounterId), aRecord<AuditHistoryReply>());
