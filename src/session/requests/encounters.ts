/*
 * Describes the requests behind the full summary of an encounter: the summary itself, the drawings
 * its markup refers to, the encounter's documents and its audit history. Drawings and documents
 * take two steps, first a list of references and then a picture for each reference, which is why
 * they have both a request and a pictures definition. The lists have single slots that are not
 * keyed by encounter.
 */
import {
  encounterDocumentAsPngPayload,
  getAuditHistoryPayload,
  getEncounterDocumentsPayload,
  getFullEncounterSummaryPayload,
  getJotterImagesFullEncounterSummaryPayload,
  jotterImageAsPngPayload,
} from '../../api/builders/documents';
import type { Id } from '../../api/types/common';
import type {
  AuditHistoryReply,
  EncounterDocument,
  EncounterSummaryReply,
  JotterImageRef,
  JotterImagesReply,
} from '../../api/types/documents';
import { APIMETHODS } from '../../foundation/api_methods';
import { CRASHLYTICS_EVENT_TYPES } from '../../foundation/crash_log';
import {
  FETCH_FULL_ENCOUNTER_SUMMARY,
  GET_AUDIT_HISTORY,
  GET_ENCOUNTER_DOCUMENTS,
  GET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
} from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import type { PicturesDefinition } from '../use_pictures';

const TRACES = TraceNames.INBOX_WORKFLOW;

export const encounterSummary = (encounterId: Id): RequestDefinition<EncounterSummaryReply> => ({
  build: () => getFullEncounterSummaryPayload(encounterId),
  action: FETCH_FULL_ENCOUNTER_SUMMARY,
  // Another encounter's summary would be read from this same member, so the slot does not tell
  // whose summary it holds.
  select: (state) => state.fullEncounterSummaryDetails.summaryDetails,
  method: APIMETHODS.RECENT_ENCOUNTERS,
  trace: TRACES.ENCOUNTER_SUMMARY_API_LOAD,
  ofPatient: true,
});

/** The drawings that the summary's markup refers to. */
export const drawings = (encounterId: Id): RequestDefinition<JotterImagesReply> => ({
  build: () => getJotterImagesFullEncounterSummaryPayload(encounterId),
  action: GET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
  // The reply holds references and not the pictures; those are fetched one by one through
  // drawingPictures.
  select: (state) => state.jotterImagesFullEncounterSummaryDetails.jotterImagesDetails,
  method: APIMETHODS.RECENT_ENCOUNTERS,
  ofPatient: true,
});

export const drawingPictures: PicturesDefinition<JotterImageRef> = {
  // The reference alone is enough to ask for a drawing, so this is a constant and needs no
  // encounter id.
  build: ({ contentType, fileName }) => jotterImageAsPngPayload(contentType, 'fileStream', fileName),
  method: CRASHLYTICS_EVENT_TYPES.JOTTER_IMAGE_DETAIL,
  keepsOthers: true,
};

export const encounterDocuments = (
  ...encounter: Parameters<typeof getEncounterDocumentsPayload>
): RequestDefinition<EncounterDocument[]> => ({
  // The arguments are typed as the builder's own and passed on in the same order, so a change of
  // its signature shows up at the callers of this function.
  build: () => getEncounterDocumentsPayload(...encounter),
  action: GET_ENCOUNTER_DOCUMENTS,
  select: (state) => state.encounterDocumentsDetails.documentDetails,
  method: CRASHLYTICS_EVENT_TYPES.ENCOUNTER_DOCUMENTS,
  ofPatient: true,
});

/** The pages of all documents at once. */
export const encounterDocumentPictures: PicturesDefinition<EncounterDocument & { pageId: Id }> = {
  // The items are documents joined with one page id, so a document of three pages has to be given
  // as three items. The builder takes the five values by position.
  build: ({ personId, encounterId, pageId, locationId, encounterDocumentId }) =>
    encounterDocumentAsPngPayload(personId, encounterId, pageId, locationId, encounterDocumentId),
  method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS_FULL_ENCOUNTER_SUMMARY,
  keepsOthers: true,
};

export const auditHistory = (encounterId: Id): RequestDefinition<AuditHistoryReply> => ({
  build: () => getAuditHistoryPayload(encounterId),
  action: GET_AUDIT_HISTORY,
  // Summary, drawings and audit history share one method name; action and slot keep their answers
  // apart.
  select: (state) => state.AuditHistory.auditHistory,
  method: APIMETHODS.RECENT_ENCOUNTERS,
  trace: TRACES.AUDIT_HISTORY_LOAD,
  ofPatient: true,
});
