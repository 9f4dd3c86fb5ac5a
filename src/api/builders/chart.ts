import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { getValidLocationId } from '../request';
import type { AllergiesReply } from '../types/chart';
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
export const getPatientProblemsPayload = getForPatient(getProblemsUrl);
export const getPatientPregnancyProblemsPayload = getForPatient(getPregnancyProblemsUrl);
export const getPatientVaccinesPayload = getForPatient(getVaccinesUrl);
export const getPatientActiveMedicationsPayload = getForPatient(getActiveMedicationsUrl);
export const getPatientHistoricalMedicationsPayload = getForPatient(getHistoricalMedicationsUrl);
export const getPatientDeniedMedicationsPayload = getForPatient(getDeniedMedicationsUrl, department);
export const getPatientDrugWarningsPayload = getForPatient(getDrugWarningsUrl);
export const getPatientDrugLoadWarningsPayload = getForPatient(getDrugLoadWarningsUrl);
export const getPatientDosageRangeWarningsPayload = getForPatient(getDosageRangeWarningsUrl);

export const getPatientMedicationHistoryEventsPayload = () =>
  get(
    getMedicationHistoryEventsUrl(
      patient(),
      getValidLocationId(),
      getValuesFromCommonDataStore(KEYS.FDB_MEDICATION_ID),
      getValuesFromCommonDataStore(KEYS.FDB_MEDICATION_NAME_ID),
    ),
  );

/** The visit types come from a table of texts that are already encoded, and URLs are built from plain ones. */
export const getPatientVisitsPayload = (visitTypes: string) =>
  get(getVisitsUrl(patient(), department(), decodeURIComponent(visitTypes)));

export const getOrderMetaDataPayload = () => get(getOrderMetaDataUrl());

export const getChartVitalsPayload = (fromDate?: string, toDate?: string) =>
  get(getChartVitalsUrl(fromDate, toDate, patient(), department()));

// Results

export const getChartLabResultsPayload = getForPatient(getChartLabResultsUrl);
export const getChartImagingResultsPayload = getForPatient(getChartImagingResultsUrl);

const historicalResults = (urlOf: typeof getChartLabHistoricalResultsUrl) => (orderTypeId: Id) =>
  get(urlOf(patient(), getValidLocationId(), orderTypeId));

export const getChartLabHistoricalResultsPayload = historicalResults(getChartLabHistoricalResultsUrl);
export const getChartImagingHistoricalResultsPayload = historicalResults(getChartImagingHistoricalResultsUrl);

/** Without a page id the request asks for the list of pages, with one for that page's image. */
const resultAttachment =
  (urlOf: typeof getChartLabResultAttachmentUrl) => (resultId: Id, locationId: Id, pageId?: Id) =>
    get(urlOf(patient(), resultId, locationId, pageId));

export const getChartLabResultsAttachmentPayload = resultAttachment(getChartLabResultAttachmentUrl);
export const getChartLabResultAttachmentAsPngPayload = getChartLabResultsAttachmentPayload;
export const getChartImagingResultsAttachmentPayload = resultAttachment(getChartImagingResultAttachmentUrl);
export const getChartImagingResultAttachmentAsPngPayload = getChartImagingResultsAttachmentPayload;

export const getChartTabularViewPayload = (resultId: Id, orderTypeId: Id, locationId?: Id) =>
  get(
    getChartTabularViewUrl(
      resultId,
      orderTypeId,
      patient(),
      locationId || selectedDocument().personLocationId,
    ),
  );

export const getLabsAndImagingInterpretationsPayload = (documentId: Id, locationId?: Id) =>
  get(getResultInterpretationUrl(documentId, locationId || selectedDocument().personLocationId));
