/*
 * Describes the requests for one opened document: its record, letter, prescription, patient cases,
 * history, interpretations and the pictures of its pages. Most are functions that close over the
 * document's id and build the payload only when asked. History and interpretations are stored by
 * document id, whereas the other replies have one slot that does not name its document. Where
 * several parts of the app show the same thing, a place argument picks the trace, and for
 * interpretations and scanned pages more than that.
 */
import { getLabsAndImagingInterpretationsPayload } from '../../api/builders/chart';
import {
  getDocumentAttachmentAsPngPayload,
  getDocumentAttachmentDetailsPayload,
  getDocumentsInterpretationsPayload,
  getOtherPatientCasesPayload,
  getPatientCaseDetailsPayload,
  getPatientDocumentActionHistoryPayload,
  getPatientDocumentDetailsPayload,
  getPrescriptionPayload,
  resultAttachmentAsPngPayload,
} from '../../api/builders/documents';
import type { Id } from '../../api/types/common';
import type {
  AssociatedPatientCase,
  DocumentActionHistoryEntry,
  DocumentRecord,
  LetterAttachmentRecord,
  LetterPage,
  PrescriptionReply,
} from '../../api/types/documents';
import type { Attachment, InterpretationReply } from '../../api/types/results';
import { GET_DOCUMENT_DETAILS, GET_DOCUMENT_LETTER_ATTACHMENT_DETAILS } from '../../chart_store/action_types';
import { APIMETHODS } from '../../foundation/api_methods';
import { CRASHLYTICS_EVENT_TYPES } from '../../foundation/crash_log';
import {
  GET_ASSOCIATED_PATIENT_CASE_DETAILS,
  GET_DOCUMENT_ACTION_HISTORY,
  GET_INTERPRETATIONS,
  GET_PATIENT_CASE_DETAILS,
  GET_PRESCRIPTION_DATA,
} from '../../store/core/action_types';
import type { Stored } from '../../store/core/stored';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import type { PicturesDefinition } from '../use_pictures';
import { NOTHING, underId } from './sections';

const INBOX = TraceNames.INBOX_WORKFLOW;
const { DOCUMENTS_SECTION, LAB_RESULTS_SECTION, IMAGING_RESULTS_SECTION } = TraceNames.CHARTS_WORKFLOW;

export const documentDetails = (
  documentId: Id,
  documentClass: string,
): RequestDefinition<DocumentRecord[]> => ({
  build: () => getPatientDocumentDetailsPayload(documentId, documentClass),
  action: GET_DOCUMENT_DETAILS,
  // The slot is not keyed by id: documentDetails for document 5 and for document 6 read the same
  // member, so a reader has to ask for the document it shows before relying on what is held.
  select: (state) => state.documents.documentDetails,
  method: APIMETHODS.PATIENT_DOCUMENT_DETAIL,
  trace: DOCUMENTS_SECTION.DOCUMENT_DETAILS_LOAD,
  ofPatient: true,
});

export const letter = (documentId: Id, documentClass: string): RequestDefinition<LetterAttachmentRecord> => ({
  build: () => getDocumentAttachmentDetailsPayload(documentId, documentClass),
  action: GET_DOCUMENT_LETTER_ATTACHMENT_DETAILS,
  // This too is a single slot, whichever letter was asked for.
  select: (state) => state.documents.documentLetterAttachments,
  method: CRASHLYTICS_EVENT_TYPES.LETTER_ATTACHMENT_DETAILS,
  trace: DOCUMENTS_SECTION.DOCUMENT_LETTER_ATTACHMENT_LOAD,
  ofPatient: true,
});

export const letterPictures = (documentId: Id): PicturesDefinition<LetterPage> => ({
  // One definition serves the whole letter: the document is fixed by the closure, and the page
  // brings its content type and id. The builder takes its values by position, with the document
  // between those two.
  build: ({ contentType, pageId }) => getDocumentAttachmentAsPngPayload(contentType, documentId, pageId),
  method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS,
  trace: DOCUMENTS_SECTION.DOCUMENTS_ATTACHMENT_LOAD,
});

// Patient cases, of the document that is being opened

export const patientCase: RequestDefinition<DocumentRecord[]> = {
  build: getPatientCaseDetailsPayload,
  action: GET_PATIENT_CASE_DETAILS,
  // No document is passed in for the patient cases; the builders have to find it by themselves, so
  // what they need must be in place before the request is made.
  select: (state) => state.PatientCaseDetails.patientCaseDetails,
  method: APIMETHODS.PATIENT_CASE_DETAIL,
  trace: INBOX.PATIENT_CASE_DETAILS_API_LOAD,
  ofPatient: true,
};

export const otherPatientCases: RequestDefinition<AssociatedPatientCase[]> = {
  build: getOtherPatientCasesPayload,
  action: GET_ASSOCIATED_PATIENT_CASE_DETAILS,
  select: (state) => state.AssociatedPatientCases.associatedPatientCaseDetails,
  method: APIMETHODS.PATIENT_CASES,
  trace: INBOX.OTHER_OPEN_PATIENT_CASES_LIST_API_LOAD,
  ofPatient: true,
};

// What several pages show beside a document, each with its own times

const TRACES = {
  lab: {
    history: LAB_RESULTS_SECTION.DOCUMENT_ACTION_HISTORY_LOAD,
    interpretations: LAB_RESULTS_SECTION.INTERPRETATION_LOAD,
  },
  imaging: {
    history: IMAGING_RESULTS_SECTION.DOCUMENT_ACTION_HISTORY_LOAD,
    interpretations: IMAGING_RESULTS_SECTION.INTERPRETATION_LOAD,
  },
  documents: {
    history: DOCUMENTS_SECTION.DOCUMENTS_ACTION_HISTORY_LOAD,
    interpretations: DOCUMENTS_SECTION.DOCUMENTS_INTERPRETATIONS_LOAD,
  },
  inbox: {
    history: INBOX.DOCUMENT_ACTION_HISTORY_LIST_LOAD,
    interpretations: INBOX.INBOX_INTERPRETATIONS_LOAD,
  },
};

/** The part of the app that a document was opened in. */
export type DocumentPlace = keyof typeof TRACES;

/**
 * The place changes nothing but the trace. Asked from 'lab' or from 'inbox', the history of
 * document 5 has the same payload and is read from the same entry.
 */
export const actionHistory = (
  place: DocumentPlace,
  documentId: Id,
): RequestDefinition<DocumentActionHistoryEntry[]> => ({
  build: () => getPatientDocumentActionHistoryPayload(documentId),
  action: GET_DOCUMENT_ACTION_HISTORY,
  carry: underId(documentId),
  // The id must be the one given to carry above, since the action files the answer under it. A
  // document without an entry reads as NOTHING.
  select: (state) => state.DocumentActionHistory.documentActionHistoryDetails[documentId] ?? NOTHING,
  method: CRASHLYTICS_EVENT_TYPES.DOCUMENTS_HISTORY,
  trace: TRACES[place].history,
  ofPatient: true,
});

/** A reply without a list tells nothing, not even that there are none: it reads as a failure. */
const withList = (held: Stored<InterpretationReply>): Stored<InterpretationReply> =>
  Array.isArray(held.reply?.interpretations) ? held : { ...held, reply: undefined };

/** Without a location it is that of the inbox document being opened; the document browser knows only the department's. */
export const interpretations = (
  place: DocumentPlace,
  documentId: Id,
  locationId?: Id,
): RequestDefinition<InterpretationReply> => ({
  // For 'documents' a location is ignored even if one is given: with document 5 and location 1 the
  // builder gets only 5. For 'lab', 'imaging' and 'inbox' it gets both, and the location may be
  // undefined.
  build: () =>
    place === 'documents'
      ? getDocumentsInterpretationsPayload(documentId)
      : getLabsAndImagingInterpretationsPayload(documentId, locationId),
  action: GET_INTERPRETATIONS,
  carry: underId(documentId),
  // Two members called interpretations are involved: the one read here is the stored answer of the
  // document, and withList checks the one inside its reply. A reply with an empty list is kept as
  // it is; a reply of {} is replaced by undefined, while the other members of the stored answer
  // stay.
  select: (state) =>
    withList(state.interpretations.resultInterpretationData[documentId]?.interpretations ?? NOTHING),
  method: CRASHLYTICS_EVENT_TYPES.INTERPRETATIONS,
  trace: TRACES[place].interpretations,
  ofPatient: true,
});

/**
 * Prescriptions are opened from two places only, so these keys, and not those of DocumentPlace,
 * limit the argument below: 'lab' would not compile.
 */
const PRESCRIPTION_TRACES = {
  documents: DOCUMENTS_SECTION.DOCUMENT_PRESCRIPTIONS_API_LOAD,
  inbox: INBOX.PRESCRIPTIONS_API_LOAD,
};

export const prescription = (
  place: keyof typeof PRESCRIPTION_TRACES,
  documentId: Id,
): RequestDefinition<PrescriptionReply> => ({
  build: () => getPrescriptionPayload(documentId),
  action: GET_PRESCRIPTION_DATA,
  // The prescription is not kept by document id, nor by the place it was asked from.
  select: (state) => state.prescription.prescriptionData,
  method: CRASHLYTICS_EVENT_TYPES.PRESCRIPTION,
  trace: PRESCRIPTION_TRACES[place],
  ofPatient: true,
});

/**
 * Method and trace are kept in pairs because both can differ by place: orders and messages of the
 * inbox have methods of their own, while its results share one with the document browser. An entry
 * is spread whole into the definition, so it must hold both.
 */
const PICTURES = {
  documents: {
    method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS,
    trace: DOCUMENTS_SECTION.DOCUMENTS_ATTACHMENT_LOAD,
  },
  inboxResults: {
    method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS,
    trace: INBOX.INBOX_ATTACHMENTS_LOAD,
  },
  inboxOrders: {
    method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS_ORDERS_RX_AUTH,
    trace: INBOX.INBOX_ORDERS_RX_AUTH_ATTACHMENTS_LOAD,
  },
  inboxMessages: {
    method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS_ADMIN_PHONE_MESSAGES,
    trace: INBOX.INBOX_ADMIN_PHONE_MESSAGES_ATTACHMENTS_LOAD,
  },
};

/**
 * What the pictures need to know of a document. Only its id is required; the other members are
 * handed to the builder as they are, even when null or undefined.
 */
interface ScannedDocument {
  documentClass?: string;
  documentId: Id;
  personId?: Id | null;
  locationId?: Id | null;
}

/** The scanned pages of a document, which its record lists. */
export const documentPictures = (
  place: keyof typeof PICTURES,
  { documentClass, documentId, personId, locationId }: ScannedDocument,
): PicturesDefinition<Attachment> => ({
  // Only the page changes from picture to picture. For pages 1 and 2 of document 5 the builder is
  // called twice with the same class, document, person and location.
  build: ({ pageId }) =>
    resultAttachmentAsPngPayload(documentClass, documentId, pageId, personId, locationId),
  ...PICTURES[place],
});
