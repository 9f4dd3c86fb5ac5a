/*
 * Builds the GET requests behind a patient's chart, from allergies and medications to vitals and
 * results. Each builder takes what it needs from the session store or its arguments, turns it into
 * a URL and pairs that with the form of the reply. The store is read when a builder is called, so
 * the right patient has to be in it by then. Most requests are about the open patient; the last
 * two fall back on the selected inbox document for their location.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { aList, aRecord } from '../reply_form';
import { getApiObject, getValidLocationId } from '../request';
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

/**
 * One form for the general problem list and the pregnancy problems, so a change here reaches both.
 */
const problemList = aRecord<ProblemsReply>('objects');
/**
 * Shared by the active, historical and denied medications.
 */
const medicationList = aRecord<MedicationListReply>('objects');
const warnings = aList<MedicationWarning>('warnings');
/**
 * Shared by four requests: the current and the historical results, each for labs and for imaging.
 */
const results = aList<ChartResultItem>('clinicalResults', 'observations');

/**
 * getForPatient answers a function and not a request. These constants can therefore be made while
 * the module loads, and the patient and location are looked up anew at each call.
 */
export const getPatientAllergiesPayload = getForPatient(getAllergieslUrl, aRecord<AllergiesReply>('objects'));
export const getPatientProblemsPayload = getForPatient(getProblemsUrl, problemList);
export const getPatientPregnancyProblemsPayload = getForPatient(getPregnancyProblemsUrl, problemList);
export const getPatientVaccinesPayload = getForPatient(getVaccinesUrl, aRecord<VaccinesReply>('objects'));
export const getPatientActiveMedicationsPayload = getForPatient(getActiveMedicationsUrl, medicationList);
export const getPatientHistoricalMedicationsPayload = getForPatient(
  getHistoricalMedicationsUrl,
  medicationList,
);
/**
 * The third argument replaces the default location, getValidLocationId, with the context
 * department.
 */
export const getPatientDeniedMedicationsPayload = getForPatient(
  getDeniedMedicationsUrl,
  medicationList,
  department,
);
export const getPatientDrugWarningsPayload = getForPatient(getDrugWarningsUrl, warnings);
export const getPatientDrugLoadWarningsPayload = getForPatient(getDrugLoadWarningsUrl, warnings);
export const getPatientDosageRangeWarningsPayload = getForPatient(getDosageRangeWarningsUrl, warnings);

/**
 * The medication is not an argument: its two ids are read from the session store and must have
 * been put there before the call.
 */
export const getPatientMedicationHistoryEventsPayload = () =>
  get(
    getMedicationHistoryEventsUrl(
      patient(),
      getValidLocationId(),
      getValuesFromCommonDataStore(KEYS.FDB_MEDICATION_ID),
      getValuesFromCommonDataStore(KEYS.FDB_MEDICATION_NAME_ID),
    ),
    aList<MedicationHistoryEvent>(),
  );

/** The visit types come from a table of texts that are already encoded, and URLs are built from plain ones. */
export const getPatientVisitsPayload = (visitTypes: string) =>
  get(getVisitsUrl(patient(), department(), decodeURIComponent(visitTypes)), aList<VisitEncounter>());

/**
 * Names neither patient nor location, so it can be built with no chart open.
 */
export const getOrderMetaDataPayload = () =>
  get(getOrderMetaDataUrl(), aRecord<OrderMetaDataReply>('orderNotDoneReasons'));

/**
 * Either date may be left out and then reaches the URL builder as undefined. The location is the
 * context department, unlike the default of getForPatient, and the dates come before the patient
 * in the URL builder's arguments.
 */
export const getChartVitalsPayload = (fromDate?: string, toDate?: string) =>
  get(getChartVitalsUrl(fromDate, toDate, patient(), department()), aList<VitalsReply[number]>('results'));

// Results

export const getChartLabResultsPayload = getForPatient(getChartLabResultsUrl, results);
export const getChartImagingResultsPayload = getForPatient(getChartImagingResultsUrl, results);

/**
 * The first call picks labs or imaging, the second gives the order type. The parameter has the
 * type of the lab URL builder, so the imaging one has to accept the same arguments: patient,
 * location, order type.
 */
const historicalResults = (urlOf: typeof getChartLabHistoricalResultsUrl) => (orderTypeId: Id) =>
  get(urlOf(patient(), getValidLocationId(), orderTypeId), results);

export const getChartLabHistoricalResultsPayload = historicalResults(getChartLabHistoricalResultsUrl);
export const getChartImagingHistoricalResultsPayload = historicalResults(getChartImagingHistoricalResultsUrl);

/** Without a page id the request asks for the list of pages, with one for that page's image. */
const resultAttachment =
  (urlOf: typeof getChartLabResultAttachmentUrl) => (resultId: Id, locationId: Id, pageId?: Id) =>
    getApiObject({
      method: 'GET',
      url: urlOf(patient(), resultId, locationId, pageId),
      form: pageId ? undefined : aList<Attachment>(),
    });

export const getChartLabResultsAttachmentPayload = resultAttachment(getChartLabResultAttachmentUrl);
/**
 * The same function under a second name. What makes it a request for an image is the page id
 * alone, so a caller that leaves it out gets the request for the list of pages.
 */
export const getChartLabResultAttachmentAsPngPayload = getChartLabResultsAttachmentPayload;
export const getChartImagingResultsAttachmentPayload = resultAttachment(getChartImagingResultAttachmentUrl);
/**
 * As with the labs, the page id decides between list and image.
 */
export const getChartImagingResultAttachmentAsPngPayload = getChartImagingResultsAttachmentPayload;

/**
 * The patient is the one whose chart is open, but the location falls back on that of the selected
 * inbox document. Because of the || an empty text or 0 counts as no location, and with no document
 * selected the result is undefined.
 */
export const getChartTabularViewPayload = (resultId: Id, orderTypeId: Id, locationId?: Id) =>
  get(
    getChartTabularViewUrl(
      resultId,
      orderTypeId,
      patient(),
      locationId || selectedDocument().personLocationId,
    ),
    aList<FlowsheetTable>('dateList', 'analyteList', 'analyteModel'),
  );

/**
 * Falls back on the selected document's location in the same way, so callers outside the inbox
 * should pass one.
 */
export const getLabsAndImagingInterpretationsPayload = (documentId: Id, locationId?: Id) =>
  get(
    getResultInterpretationUrl(documentId, locationId || selectedDocument().personLocationId),
    aRecord<InterpretationReply>('interpretations'),
  );
