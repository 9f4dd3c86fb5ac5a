/*
 * Ties the document routes of the chart and of the inbox to the parameters they take and to the
 * screens that show them. Each area has its own route map and a table of screens typed by it, and
 * the joined type covers both. Order details, patient cases and encounter summaries are reached
 * from either area under different route names but with the same component, so such a screen has
 * to learn from its params where it was opened.
 */
import {
  CHART_FULL_ENCOUNTER_SUMMARY,
  CHART_ORDER_DETAILS,
  CHART_PATIENT_CASE_DETAILS,
  DOCUMENTS_DETAILS,
  DOCUMENTS_LIST,
  FULL_ENCOUNTER_SUMMARY,
  INBOX_ORDER_DETAILS,
  LETTER_ATTACHMENT_DETAILS,
  PATIENT_CASE_DETAILS,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import type { Scalar } from '../../foundation/session_store';
import type { InboxDetailsRouteParams, SectionParams } from '../patient/routes';
import { DocumentsDetailsScreen } from './DocumentsDetailsScreen/DocumentsDetailsScreen';
import { DocumentsListScreen } from './DocumentsListScreen/DocumentsListScreen';
import { FullEncounterSummaryScreen } from './FullEncounterSummaryScreen/FullEncounterSummaryScreen';
import { LetterAttachmentDetailsScreen } from './LetterAttachmentDetailsScreen/LetterAttachmentDetailsScreen';
import { InboxOrderDetailsScreen } from './InboxOrderDetailsScreen/InboxOrderDetailsScreen';
import { PatientCaseDetailsScreen } from './PatientCaseDetailsScreen/PatientCaseDetailsScreen';

export interface DocumentDetailsRouteParams {
  title: string;
  /** The document's class, or the empty text. */
  documentType: string;
  documentTypeId: Scalar;
  documentName: string;
}

/**
 * Either id may be left out, but whoever navigates here must state all three flags.
 */
export interface EncounterSummaryRouteParams {
  encounterId?: Scalar;
  personId?: Scalar;
  isInvokedFromPatientChart: boolean;
  isClosedEncounter: boolean;
  isOrderGroupSummary: boolean;
}

/**
 * The id has to be a string here, so a numeric one must be converted before navigating.
 */
export interface LetterAttachmentRouteParams {
  title?: string;
  documentType: string;
  documentTypeId: string;
}

/**
 * The keys are computed from route constants, which TypeScript accepts in a type only if the
 * constants have literal types.
 */
type ChartDocumentsRoutes = {
  [DOCUMENTS_LIST]: SectionParams;
  [DOCUMENTS_DETAILS]: DocumentDetailsRouteParams;
  [CHART_ORDER_DETAILS]: InboxDetailsRouteParams;
  [CHART_PATIENT_CASE_DETAILS]: InboxDetailsRouteParams;
  [CHART_FULL_ENCOUNTER_SUMMARY]: EncounterSummaryRouteParams;
  [LETTER_ATTACHMENT_DETAILS]: LetterAttachmentRouteParams;
};

type InboxDocumentsRoutes = {
  [INBOX_ORDER_DETAILS]: InboxDetailsRouteParams;
  [PATIENT_CASE_DETAILS]: InboxDetailsRouteParams;
  [FULL_ENCOUNTER_SUMMARY]: EncounterSummaryRouteParams;
};

/**
 * In an intersection, a route name present in both maps would have to satisfy both parameter types
 * at once.
 */
export type DocumentsRoutes = ChartDocumentsRoutes & InboxDocumentsRoutes;

/**
 * Each entry is a function that returns the component, so the imported binding is read when the
 * function is called and not while the modules are still loading.
 */
export const chartDocumentsScreens: ScreensOf<ChartDocumentsRoutes> = {
  [DOCUMENTS_LIST]: () => DocumentsListScreen,
  [DOCUMENTS_DETAILS]: () => DocumentsDetailsScreen,
  [CHART_ORDER_DETAILS]: () => InboxOrderDetailsScreen,
  [CHART_PATIENT_CASE_DETAILS]: () => PatientCaseDetailsScreen,
  [CHART_FULL_ENCOUNTER_SUMMARY]: () => FullEncounterSummaryScreen,
  [LETTER_ATTACHMENT_DETAILS]: () => LetterAttachmentDetailsScreen,
};

export const inboxDocumentsScreens: ScreensOf<InboxDocumentsRoutes> = {
  [INBOX_ORDER_DETAILS]: () => InboxOrderDetailsScreen,
  [PATIENT_CASE_DETAILS]: () => PatientCaseDetailsScreen,
  [FULL_ENCOUNTER_SUMMARY]: () => FullEncounterSummaryScreen,
};
