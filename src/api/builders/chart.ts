import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { getValidLocationId } from '../request';
import type {
  AllergiesReply,
  MedicationHistoryEvent,
  MedicationListReply,
  MedicationWarning,
  OrderMetaDataReply,
  ProblemsReply,
  VaccinesReply,
  VisitEncounter,
  VitalsReply,
} from '../types/chart';
import type { Attachment, ChartResultItem, FlowsheetTable, InterpretationReply } from '../types/results';
import {
  getActiveMedicationsUrl,
  getAllergieslUrl,
  getChartImagingHistoricalResultsUrl,
  getChartImagingResultAttachmentUrl,
  getChartImagingResultsUrl,
  getChartLabHistoricalResultsUrl,
  getChartLabResultAttachmentUrl,
  getChartLabResultsUrl,
  getChartTabularViewUrl,
  getChartVitalsUrl,
  getDeniedMedicationsUrl,
  getDosageRangeWarningsUrl,
  getDrugLoadWarningsUrl,
  getDrugWarningsUrl,
  getHistoricalMedicationsUrl,
  getMedicationHistoryEventsUrl,
  getOrderMetaDataUrl,
  getPregnancyProblemsUrl,
  getProblemsUrl,
  getResultInterpretationUrl,
  getVaccinesUrl,
  getVisitsUrl,
} from '../urls';
import { department, get, getForPatient, type Id, patient, selectedDocument } from './get';

export const getPatientAllergiesPayload = getForPatient<AllergiesReply>(getAllergieslUrl);
export const getPatientProblemsPayload = getForPatient<ProblemsReply>(getProblemsUrl);
export const getPatientPregnancyProblemsPayload = getForPatient<ProblemsReply>(getPregnancyProblemsUrl);
export const getPatientVaccinesPayload = getForPatient<VaccinesReply>(getVaccinesUrl);
export const getPatientActiveMedicationsPayload = getForPatient<MedicationListReply>(getActiveMedicationsUrl);
export const getPatientHistoricalMedicationsPayload =
  getForPatient<MedicationListReply>(getHistoricalMedicationsUrl);
export const getPatientDeniedMedicationsPayload = getForPatient<MedicationListReply>(
  getDeniedMedicationsUrl,
  department,
);
export const getPatientDrugWarningsPayload = getForPatient<MedicationWarning[]>(getDrugWarningsUrl);
export const getPatientDrugLoadWarningsPayload = getForPatient<MedicationWarning[]>(getDrugLoadWarningsUrl);
export const getPatientDosageRangeWarningsPayload =
  getForPatient<MedicationWarning[]>(getDosageRangeWarningsUrl);

export const getPatientMedicationHistoryEventsPayload = () =>
  get<MedicationHistoryEvent[]>(
    getMedicationHistoryEventsUrl(
      patient(),
      getValidLocationId(),
      getValuesFromCommonDataStore(KEYS.FDB_MEDICATION_ID),
      getValuesFromCommonDataStore(KEYS.FDB_MEDICATION_NAME_ID),
    ),
  );

/** The visit types come from a table of texts that are already encoded, and URLs are built from plain ones. */
export const getPatientVisitsPayload = (visitTypes: string) =>
  get<VisitEncounter[]>(getVisitsUrl(patient(), department(), decodeURIComponent(visitTypes)));

export const getOrderMetaDataPayload = () => get<OrderMetaDataReply>(getOrderMetaDataUrl());

export const getChartVitalsPayload = (fromDate?: string, toDate?: string) =>
  get<VitalsReply>(getChartVitalsUrl(fromDate, toDate, patient(), department()));

// Results

export const getChartLabResultsPayload = getForPatient<ChartResultItem[]>(getChartLabResultsUrl);
export const getChartImagingResultsPayload = getForPatient<ChartResultItem[]>(getChartImagingResultsUrl);

const historicalResults = (urlOf: typeof getChartLabHistoricalResultsUrl) => (orderTypeId: Id) =>
  get<ChartResultItem[]>(urlOf(patient(), getValidLocationId(), orderTypeId));

export const getChartLabHistoricalResultsPayload = historicalResults(getChartLabHistoricalResultsUrl);
export const getChartImagingHistoricalResultsPayload = historicalResults(getChartImagingHistoricalResultsUrl);

/** Without a page id the request asks for the list of pages, with one for that page's image. */
const resultAttachment =
  (urlOf: typeof getChartLabResultAttachmentUrl) => (resultId: Id, locationId: Id, pageId?: Id) =>
    get<Attachment[]>(urlOf(patient(), resultId, locationId, pageId));

export const getChartLabResultsAttachmentPayload = resultAttachment(getChartLabResultAttachmentUrl);
export const getChartLabResultAttachmentAsPngPayload = getChartLabResultsAttachmentPayload;
export const getChartImagingResultsAttachmentPayload = resultAttachment(getChartImagingResultAttachmentUrl);
export const getChartImagingResultAttachmentAsPngPayload = getChartImagingResultsAttachmentPayload;

export const getChartTabularViewPayload = (resultId: Id, orderTypeId: Id, locationId?: Id) =>
  get<FlowsheetTable[]>(
    getChartTabularViewUrl(
      resultId,
      orderTypeId,
      patient(),
      locationId || selectedDocument().personLocationId,
    ),
  );

export const getLabsAndImagingInterpretationsPayload = (documentId: Id, locationId?: Id) =>
  get<InterpretationReply>(
    getResultInterpretationUrl(documentId, locationId || selectedDocument().personLocationId),
  );
