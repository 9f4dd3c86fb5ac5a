import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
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
import { department, get, getForPatient, type Id, patient, selectedDocument } from './get';

// The document being opened

export const getLabsAndImagingDetailsPayload = (documentId: Id) => {
  const { personId, personLocationId, documentClass } = selectedDocument();
  return get<DocumentRecord[]>(
    getLabsAndImagingsDetailsUrl(personId, personLocationId, documentId, documentClass),
  );
};

export const getPatientCaseDetailsPayload = () => {
  const { personId, documentTypeId } = selectedDocument();
  return get<DocumentRecord[]>(getPatientCaseDetailsUrl(personId, getValidLocationId(), documentTypeId));
};

export const getOtherPatientCasesPayload = () =>
  get<AssociatedPatientCase[]>(getOtherPatientCasesUrl(selectedDocument().personId, getValidLocationId()));

export const getPatientDocumentActionHistoryPayload = (documentId?: Id) =>
  get<DocumentActionHistoryEntry[]>(
    getPatientDocumentActionHistoryUrl(getValidLocationId(), documentId || selectedDocument().documentTypeId),
  );

export const getPrescriptionPayload = (documentId: Id) =>
  get<PrescriptionReply>(getPrescriptionUrl(documentId));

export const resultAttachmentAsPngPayload = (...page: Parameters<typeof getResultAttachmentAsPngUrl>) =>
  get(getResultAttachmentAsPngUrl(...page));

export const getDocumentsInterpretationsPayload = (documentId: Id) =>
  get<InterpretationReply>(getResultInterpretationUrl(documentId, department()));

// The chart's document browser

export const getPatientDocumentsPayload = getForPatient<DocumentSuggestion[]>(
  getPatientDocumentsUrl,
  department,
);

export const getPatientDocumentSubClassPayload = () =>
  get<DocumentSuggestion[]>(
    getPatientDocumentSubClassUrl(
      patient(),
      department(),
      getValuesFromCommonDataStore(KEYS.SELECTED_DOCUMENT_CLASS_DETAILS),
    ),
  );

export const getPatientDocumentSubClassL3Payload = () =>
  get<DocumentSuggestion[]>(
    getPatientDocumentSubClassL3Url(
      patient(),
      department(),
      getValuesFromCommonDataStore(KEYS.SELECTED_DOCUMENT_SUB_CLASS_DETAILS),
    ),
  );

export const getPatientDocumentsSearchResultsPayload = (text: string) =>
  get<DocumentSuggestion[]>(getPatientDocumentsSearchResultsUrl(patient(), department(), text));

export const getPatientDocumentDetailsPayload = (documentId: Id, documentType: Id) =>
  get<DocumentRecord[]>(getPatientDocumentsDetailsUrl(patient(), department(), documentId, documentType));

export const getDocumentAttachmentDetailsPayload = (documentId: Id, documentClass: Id) =>
  get<LetterAttachmentRecord>(getDocumentAttachmentDetailsUrl(documentId, documentClass));

export const getDocumentAttachmentAsPngPayload = (contentType: Id, documentId: Id, pageId: Id) =>
  get(getDocumentAttachmentAsPngUrl(contentType, documentId, pageId));

// Encounters

export const getFullEncounterSummaryPayload = (encounterId: Id) =>
  get<EncounterSummaryReply>(getFullEncounterSummaryUrl(encounterId), { isSummary: true });

export const getJotterImagesFullEncounterSummaryPayload = (encounterId: Id) =>
  getApiObject<JotterImagesReply>({
    method: 'GET',
    url: getJotterImagesFullEncounterSummaryUrl(encounterId),
    headers: { 'otr-context': LabelConstants.OTR_CONTEXT },
    params: { sources: LabelConstants.SOURCES },
  });

export const jotterImageAsPngPayload = (contentType: Id, type: Id, fileName: Id) =>
  get(getJotterImageAsPngUrl(contentType, type, fileName));

export const getEncounterDocumentsPayload = (encounterId: Id, locationId: Id, personId: Id) =>
  get<EncounterDocument[]>(getEncounterDocumentsUrl(), {
    encounterId,
    locationId,
    personId,
    isShowDeleted: false,
  });

export const encounterDocumentAsPngPayload = (...page: Parameters<typeof getEncounterDocumentAsPngUrl>) =>
  get(getEncounterDocumentAsPngUrl(...page));

export const getAuditHistoryPayload = (encounterId: Id) =>
  get<AuditHistoryReply>(getAuditHistoryUrl(encounterId));
