/*
 * Keeps the documents list, the entries below opened classes, document details, search results and
 * letter attachments in one section, and fetches each on its own action type. The table given to
 * chartSection ties every field to its handlers and its loading mark; watchDocuments then ties the
 * same fields to action types and workers. A field must be in both to be fetched. One further type
 * empties everything at once.
 */
import type { DocumentRecord, DocumentSuggestion, LetterAttachmentRecord } from '../../api/types/documents';
import type { Stored } from '../../store/core/stored';
import { workflow } from '../../store/core/workflow';
import {
  GET_DOCUMENT_DETAILS,
  GET_DOCUMENT_LETTER_ATTACHMENT_DETAILS,
  GET_DOCUMENTS,
  GET_DOCUMENTS_SEARCH_RESULTS,
  GET_SUBCLASS_DOCUMENTS,
  GET_SUBCLASS_L3_DOCUMENTS,
  RESET_DOCUMENTS,
} from '../action_types';
import { onChartRequest, onChartReset } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

/** The entries below each class, or sub-class, that was opened; the request's `docType` names it. */
type ByClass = Record<string, Stored<DocumentSuggestion[]>>;
/**
 * Loading marks under the same `docType` keys as ByClass, so that one class can be loading while
 * another is already shown.
 */
type Marks = Record<string, boolean>;

/**
 * The class maps start without keys, so a class that was not opened has neither entries nor a
 * mark. Record<string, …> does not show this in its type; a reader has to allow for undefined.
 */
const initialState = {
  documents: nothing<DocumentSuggestion[]>(),
  documentSubClass: {} as ByClass,
  documentSubClassLoading: {} as Marks,
  documentSubClassL3: {} as ByClass,
  documentSubClassL3Loading: {} as Marks,
  documentDetails: nothing<DocumentRecord[]>(),
  documentDetailsLoading: false,
  loading: false,
  documentsSearchResults: nothing<DocumentSuggestion[]>(),
  documentsSearchResultsLoading: false,
  documentLetterAttachments: nothing<LetterAttachmentRecord>(),
  documentLetterAttachmentsLoading: false,
};

/**
 * A list without `flag` or `marks` uses the plain `loading` field, as documents does. The two
 * sub-class lists have separate maps, so a `docType` found at both levels does not overwrite
 * itself: 'A' can stand in documentSubClass and in documentSubClassL3 with different entries.
 */
export const documentsSlice = chartSection('documents', initialState, {
  documents: {
    request: 'getDocumentsDetails',
    success: 'getDocumentsSuccess',
    failure: 'getDocumentsFailure',
    reset: 'resetDocumentsDetails',
    wholeOnly: true,
  },
  documentSubClass: {
    request: 'getDocumentSubClassDetails',
    success: 'getDocumentSubClassSuccess',
    failure: 'getDocumentSubClassFailure',
    reset: 'resetDocumentSubClassDetails',
    byId: 'docType',
    marks: 'documentSubClassLoading',
  },
  documentSubClassL3: {
    request: 'getDocumentSubClassL3Details',
    success: 'getDocumentSubClassL3Success',
    failure: 'getDocumentSubClassL3Failure',
    reset: 'resetDocumentSubClassL3Details',
    byId: 'docType',
    marks: 'documentSubClassL3Loading',
  },
  documentDetails: {
    request: 'getDocumentDetails',
    reset: 'resetDocumentDetails',
    flag: 'documentDetailsLoading',
    wholeOnly: true,
  },
  documentsSearchResults: {
    request: 'getDocumentSearchResultsDetails',
    success: 'getDocumentSearchResultsSuccess',
    failure: 'getDocumentSearchResultsFailure',
    reset: 'resetDocumentSearchResults',
    flag: 'documentsSearchResultsLoading',
    wholeOnly: true,
  },
  documentLetterAttachments: {
    request: 'getDocumentLetterAttachmentDetails',
    success: 'getDocumentLetterAttachmentSuccess',
    failure: 'getDocumentLetterAttachmentFailure',
    reset: 'resetDocumentLetterAttachmentDetails',
    flag: 'documentLetterAttachmentsLoading',
    wholeOnly: true,
  },
});

/**
 * Gives every fetch of this section the same `takes: 'latest'`, so the lines below name only
 * field, type and worker.
 */
const onDocuments = (field: keyof typeof documentsSlice.lists, on: string, worker: string) =>
  onChartRequest(documentsSlice, field, { on, worker, takes: 'latest' });

/**
 * Each field here must be paired with the type meant for it, as the names are close. The reset
 * step lists the handlers one by one: a list added to the section stays filled after
 * RESET_DOCUMENTS until its reset is added here too.
 */
export const watchDocuments = workflow(
  'watchDocuments',
  onDocuments('documents', GET_DOCUMENTS, 'fetchDocumentsList'),
  onDocuments('documentSubClass', GET_SUBCLASS_DOCUMENTS, 'fetchDocumentSubClassList'),
  onDocuments('documentSubClassL3', GET_SUBCLASS_L3_DOCUMENTS, 'fetchDocumentSubClassL3List'),
  onDocuments('documentDetails', GET_DOCUMENT_DETAILS, 'fetchDocumentDetails'),
  onDocuments('documentsSearchResults', GET_DOCUMENTS_SEARCH_RESULTS, 'fetchDocumentSearchResultsList'),
  onDocuments(
    'documentLetterAttachments',
    GET_DOCUMENT_LETTER_ATTACHMENT_DETAILS,
    'fetchDocumentLetterAttachmentDetails',
  ),
  onChartReset(
    'resetDocumentsData',
    [
      [documentsSlice, 'resetDocumentDetails'],
      [documentsSlice, 'resetDocumentSearchResults'],
      [documentsSlice, 'resetDocumentSubClassDetails'],
      [documentsSlice, 'resetDocumentSubClassL3Details'],
      [documentsSlice, 'resetDocumentsDetails'],
      [documentsSlice, 'resetDocumentLetterAttachmentDetails'],
    ],
    RESET_DOCUMENTS,
  ),
);
