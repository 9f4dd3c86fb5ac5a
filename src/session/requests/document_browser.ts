/*
 * Describes the requests of the chart's document browser, one for each step down from the classes
 * and one for a search by text. The classes and the search results have a single slot each, while
 * the two lower levels are kept by the name of the class or sub-class they were asked for, so that
 * several can be held at once.
 */
import {
  getPatientDocumentsPayload,
  getPatientDocumentsSearchResultsPayload,
  getPatientDocumentSubClassL3Payload,
  getPatientDocumentSubClassPayload,
} from '../../api/builders/documents';
import type { DocumentSuggestion } from '../../api/types/documents';
import {
  GET_DOCUMENTS,
  GET_DOCUMENTS_SEARCH_RESULTS,
  GET_SUBCLASS_DOCUMENTS,
  GET_SUBCLASS_L3_DOCUMENTS,
} from '../../chart_store/action_types';
import { CRASHLYTICS_EVENT_TYPES } from '../../foundation/crash_log';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import { NOTHING } from './sections';

const TRACES = TraceNames.CHARTS_WORKFLOW.DOCUMENTS_SECTION;

// The chart's document browser: classes, what is below one, and what is below one of those

export const documentClasses: RequestDefinition<DocumentSuggestion[]> = {
  build: getPatientDocumentsPayload,
  action: GET_DOCUMENTS,
  select: (state) => state.documents.documents,
  method: CRASHLYTICS_EVENT_TYPES.PATIENT_DOCUMENTS_LIST,
  trace: TRACES.DOCUMENTS_SECTION_API_LOAD,
  ofPatient: true,
};

/** `documentClass` is the selected one, whose details the session store holds. */
export const belowClass = (documentClass: string): RequestDefinition<DocumentSuggestion[]> => ({
  // The class is set after the spread and so wins over a docType from the builder. It is also the
  // key that the selector uses: belowClass('LABRESULT') sends docType 'LABRESULT' and reads
  // documentSubClass['LABRESULT'], so the two must change together.
  build: () => ({ ...getPatientDocumentSubClassPayload(), docType: documentClass }),
  action: GET_SUBCLASS_DOCUMENTS,
  // A class that has no entry yet gives the shared NOTHING, the same object at each read, instead
  // of undefined.
  select: (state) => state.documents.documentSubClass[documentClass] ?? NOTHING,
  method: CRASHLYTICS_EVENT_TYPES.PATIENT_DOCUMENTS_SUBCLASS,
  trace: TRACES.DOCUMENT_SUBCLASS_API_LOAD,
  ofPatient: true,
});

/** The same for the selected sub-class. */
export const belowSubClass = (subClass: string): RequestDefinition<DocumentSuggestion[]> => ({
  build: () => ({ ...getPatientDocumentSubClassL3Payload(), docType: subClass }),
  action: GET_SUBCLASS_L3_DOCUMENTS,
  select: (state) => state.documents.documentSubClassL3[subClass] ?? NOTHING,
  method: CRASHLYTICS_EVENT_TYPES.PATIENT_DOCUMENTS_SUBCLASS_L3,
  trace: TRACES.DOCUMENT_SUBCLASS_L3_API_LOAD,
  ofPatient: true,
});

export const documentSearch = (text: string): RequestDefinition<DocumentSuggestion[]> => ({
  build: () => getPatientDocumentsSearchResultsPayload(text),
  action: GET_DOCUMENTS_SEARCH_RESULTS,
  // One slot serves any text, so the results held there do not say which search they answer.
  select: (state) => state.documents.documentsSearchResults,
  method: CRASHLYTICS_EVENT_TYPES.PATIENT_DOCUMENTS_SEARCH,
  trace: TRACES.DOCUMENTS_SEARCH_API_LOAD,
  ofPatient: true,
});
