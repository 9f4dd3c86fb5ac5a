/*
 * Declares four separate store sections about one encounter: its summary, the drawings, the
 * documents and the audit history. Each call of `record` yields a slice and the saga that fills
 * it, tied to one request type by `on` and emptied by the types in `resets`. The four don't share
 * state, and each names a reset type of its own beside the two logout types. Leaving an encounter
 * therefore takes one reset action for each section that was filled.
 */
import type {
  AuditHistoryReply,
  EncounterDocument,
  EncounterSummaryReply,
  JotterImagesReply,
} from '../../api/types/documents';
import {
  FETCH_FULL_ENCOUNTER_SUMMARY,
  GET_AUDIT_HISTORY,
  GET_ENCOUNTER_DOCUMENTS,
  GET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_AUDIT_HISTORY,
  RESET_ENCOUNTER_DOCUMENTS,
  RESET_FULL_ENCOUNTER_SUMMARY,
  RESET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
} from '../core/action_types';
import { record } from '../core/record';

/**
 * RESET_FULL_ENCOUNTER_SUMMARY has two effects: it empties this section, and the audit history
 * names it in `outdatedBy`. Dispatching it for another purpose would also discard a history
 * request that is still under way.
 */
export const [FullEncounterSummarySlice, FullEncounterSummarySaga] = record<
  EncounterSummaryReply,
  'summaryDetails'
>({
  name: 'fullEncounterSummaryDetails',
  field: 'summaryDetails',
  set: 'setFullEncounterSummaryDetails',
  error: 'setFullEncounterSummaryDetailsError',
  reset: 'resetFullEncounterSummaryDetails',
  saga: 'FullEncounterSummarySaga',
  on: FETCH_FULL_ENCOUNTER_SUMMARY,
  worker: 'fetchFullEncounterSummary',
  ofPatient: true,
  resetWorker: 'resetFullEncounterSummary',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_FULL_ENCOUNTER_SUMMARY],
});

/** The drawings that the summary refers to. */
export const [JotterImagesFullEncounterSummarySlice, JotterImagesFullEncounterSummarySaga] = record<
  JotterImagesReply,
  'jotterImagesDetails'
>({
  name: 'jotterImagesFullEncounterSummaryDetails',
  field: 'jotterImagesDetails',
  set: 'setJotterImagesFullEncounterSummaryDetails',
  error: 'setJotterImagesFullEncounterSummaryDetailsError',
  reset: 'resetJotterImagesFullEncounterSummaryDetails',
  saga: 'JotterImagesFullEncounterSummarySaga',
  on: GET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
  worker: 'fetchJotterImagesFullEncounterSummary',
  ofPatient: true,
  resetWorker: 'resetJotterImagesFullEncounterSummary',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY],
});

/**
 * Not tied to the reset of the summary: the documents stay until RESET_ENCOUNTER_DOCUMENTS or a
 * logout, so whoever requests them has to dispatch that type too.
 */
export const [EncounterDocumentsSlice, EncounterDocumentsSaga] = record<
  EncounterDocument[],
  'documentDetails'
>({
  name: 'encounterDocumentsDetails',
  field: 'documentDetails',
  set: 'setEncounterDocumentsDetails',
  error: 'setEncounterDocumentsDetailsError',
  reset: 'resetEncounterDocumentsDetails',
  saga: 'EncounterDocumentsSaga',
  on: GET_ENCOUNTER_DOCUMENTS,
  worker: 'fetchEncounterDocuments',
  ofPatient: true,
  resetWorker: 'resetEncounterDocuments',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_ENCOUNTER_DOCUMENTS],
});

/** Keeps the last history asked for, but drops one that arrives after its summary was left. */
export const [AuditHistorySlice, AuditHistorySaga] = record<AuditHistoryReply, 'auditHistory'>({
  name: 'auditHistoryDetails',
  field: 'auditHistory',
  set: 'setAuditHistoryDetails',
  error: 'setAuditHistoryError',
  reset: 'resetAuditHistory',
  saga: 'AuditHistorySaga',
  on: GET_AUDIT_HISTORY,
  worker: 'fetchAuditHistoryDetails',
  ofPatient: true,
  resetWorker: 'resetAuditHistoryDetails',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_AUDIT_HISTORY],
  outdatedBy: [RESET_FULL_ENCOUNTER_SUMMARY],
});
