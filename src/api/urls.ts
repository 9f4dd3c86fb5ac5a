/*
 * Turns ids, filters and page numbers into the request URLs of the app. Each exported builder,
 * directly or through a small factory, ends in one helper that looks up the endpoint, appends
 * encoded path segments and then the query. The factories fix what a family of requests shares and
 * leave the patient, location or page to the caller. Since the endpoint lookup depends on stored
 * flags and on the demo account, a URL should be built when it is needed and not kept across a
 * sign-in.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  type QueryPair,
} from '../foundation/session_store';
import { isPlayStoreTestUserCredentials } from './demo_account';
import { encodeValue } from './encoding';
import { type ApiUrlKey, getAPIURL } from './endpoints';

type Value = string | number | boolean | null | undefined;
type Query = Record<string, Value>;

/**
 * Null and undefined become an empty text, but 0 and false are kept: a null chartId gives
 * "chartId=", while false gives "=false".
 */
const encode = (value: Value) => encodeValue(value ?? '');

/** A parameter that is left out when it says nothing; all others are sent, if need be without a value. */
const given = (name: string, value: Value): Query => (value ? { [name]: value } : {});

/**
 * Query members come out in the order they are written, followed by the pairs. Pairs are a list
 * and not an object so that the caller's order holds and a name may occur twice. A path can only
 * be given for an endpoint that has no query of its own, because segments are added at the very
 * end of the endpoint's text.
 */
const url = (key: ApiUrlKey, path: Value[] = [], query: Query = {}, pairs: readonly QueryPair[] = []) => {
  // Segments are encoded one by one, so a slash or question mark inside an id cannot split the
  // path: "../x?y" becomes "..%2Fx%3Fy". An empty segment still adds its slash, which is how the
  // patient search gets "Patients/".
  const base = [getAPIURL(key), ...path.map(encode)].join('/');
  // Names are encoded as well as values, since the search field and the keys of the pairs come
  // from callers.
  const parameters = [...Object.entries(query), ...pairs.map((pair) => [pair.key, pair.value] as const)].map(
    ([name, value]) => `${encode(name)}=${encode(value)}`,
  );
  // Some endpoints already carry a query, such as GET_CHART_OPTIONS with its vendor; further
  // parameters must then be joined with "&" and not with a second "?".
  if (!parameters.length) return base;
  return `${base}${base.includes('?') ? '&' : '?'}${parameters.join('&')}`;
};

// Sign-in, user and filter lists

export const getPracticesUrl = (userName: Value, environment?: Value) =>
  url('GET_PRACTICES', [], { userName, ...given('environment', environment) });

/**
 * The demo account is reported as not internal whatever the store holds. Comparing with true makes
 * an unset mark go out as "false" and not as an empty value.
 */
export const getPractitionerUrl = (userName: Value) =>
  url('PRACTITIONER', [userName], {
    type: 'userName',
    isInternalUser:
      !isPlayStoreTestUserCredentials() && getValuesFromCommonDataStore(KEYS.IS_INTERNAL_USER) === true,
  });

export const getUserConfigUrl = () => url('USER_CONFIG', [], { careSettingType: 'OP' });
/**
 * The endpoint ends in users/me, so the request concerns the signed-in user and takes no id; the
 * next builder addresses the users collection instead.
 */
export const getDeleteUserUrl = () => url('USER');
export const getUpdateUsersUrl = () => url('USERS');
export const getCachedDummyUserTokenUrl = () => url('CACHED_DUMMY_USER_LOGIN');
export const getDepartmentsUrl = () => url('DEPARTMENTS');
/**
 * Same endpoint as for a single practitioner, but without the user name in the path.
 */
export const getProvidersUrl = () => url('PRACTITIONER');
export const getInboxCategoriesedUsersUrl = () => url('INBOX_CATEGORY');

// Patient search, banner and access

export const getPatientSearchUrl = (text: string, field: string) =>
  url('PATIENTS', [''], { [field]: text, excludeEncounterRelations: true, showBlockedPatients: true });

export const getPatientUrl = (patientId: Value) =>
  url('PATIENTS', [patientId], { showBlockedPatients: true });

/**
 * The photo id is sent even when it is missing, then as "patientPhotoId=".
 */
export const getPhotoUrl = (patientId: Value, patientPhotoId: Value) =>
  url('PATIENTS', [patientId, 'getPhoto'], { isThumbnail: true, isDadezaR: true, patientPhotoId });

export const getPatientInsurancesUrl = (patientId: Value) => url('PATIENTS', [patientId, 'Insurance']);
export const getPatientPortalStatusUrl = (personId: Value) => url('PATIENT_PORTAL', [], { personId });
export const getPatientPrivacyAPIUrl = () => url('PATIENT_PRIVACY_API');

export const getPatientOBHistoryUrl = (personId: Value, locationId: Value) =>
  url('OBHISTORY', ['BannerInfo'], { personId, locationId });

/**
 * Callers pass the patient first, although the location stands first in the URL: (7, 8) gives
 * "locationId=8&personId=7".
 */
const ofPatientAtLocation = (key: ApiUrlKey) => (personId: Value, locationId: Value) =>
  url(key, [], { locationId, personId });

export const getUserPermissionUrl = ofPatientAtLocation('USER_PERMISSION');
export const getLabLocationsUrl = ofPatientAtLocation('LAB_LOCATIONS');
export const getPatientImagingUrl = ofPatientAtLocation('IMAGING');
export const getPatientPharmaciesUrl = ofPatientAtLocation('PHARMACIES');
export const getPatientCareTeamUrl = ofPatientAtLocation('CARE_TEAM');
export const getOtherPatientCasesUrl = ofPatientAtLocation('PATIENT_CASES');

// Chart records

/** The URL of a record list of one patient, whose own parameters stand before the patient. */
const chartList =
  (key: ApiUrlKey, query: Query = {}) =>
  (personId: Value, locationId: Value) =>
    url(key, [], { ...query, personId, locationId });

/**
 * The three medication lists differ only in medicationType; a change to the other parameters here
 * reaches all of them.
 */
const medications = (medicationType: 'ACTIVE' | 'HISTORICAL' | 'DENIED') =>
  chartList('MEDICATIONS', { isDetailed: true, showPending: true, medicationType });

export const getAllergieslUrl = chartList('ALLERGIES', {
  canceledAllergies: 1,
  isShowInactive: true,
  returnTokens: true,
});
export const getVaccinesUrl = chartList('VACCINES', { isDadezaR: true });
export const getActiveMedicationsUrl = medications('ACTIVE');
export const getHistoricalMedicationsUrl = medications('HISTORICAL');
export const getDeniedMedicationsUrl = medications('DENIED');
export const getDrugWarningsUrl = chartList('DRUG_WARNINGS', { sectionName: 'SummaryMed' });
export const getDrugLoadWarningsUrl = chartList('DRUG_LOAD_WARNINGS', { sectionName: 'SummaryMed' });
export const getDosageRangeWarningsUrl = chartList('DOSAGE_WARNINGS', { sectionName: 'SummaryMed' });

/** The service names the patient differently here than in the request for pregnancy problems. */
export const getProblemsUrl = (personIds: Value, locationId: Value) =>
  url('PROBLEMS', [], { returnTokens: true, personIds, locationId });

/**
 * Uses personId where the general problem list uses personIds, so the two cannot share one
 * parameter object.
 */
export const getPregnancyProblemsUrl = (personId: Value, locationId: Value) =>
  url('PROBLEMS', [], { returnTokens: true, personId, locationId, showPregnancyProblemsOnly: true });

/**
 * The medication id comes before the name id in the arguments but after it in the URL. Both have
 * the same type, so the compiler will not notice if a caller swaps them.
 */
export const getMedicationHistoryEventsUrl = (
  personId: Value,
  locationId: Value,
  fdbMedicationId: Value,
  fdbMedicationNameId: Value,
) => url('MEDICATION_HISTORY_EVENTS', [], { personId, locationId, fdbMedicationNameId, fdbMedicationId });

export const getOrderMetaDataUrl = () => url('ORDER_META_DATA', [], { allMetaData: true });

/**
 * The patient's id goes out twice, as mrn and as personId: for patient 7 the URL holds both
 * "mrn=7" and "personId=7". A list such as "VISIT,PATIENTCASE" travels as one value with its comma
 * encoded.
 */
export const getVisitsUrl = (personId: Value, locationId: Value, visitTypes: Value) =>
  url('VISITS', [], {
    mrn: personId,
    visitTypes,
    userId: -1,
    filterBy: 'PRACTICE',
    personId,
    locationId,
  });

/** The service answers with the vitals of all dates; it takes no window. */
export const getChartVitalsUrl = (_fromDate: Value, _toDate: Value, personId: Value, locationId: Value) =>
  url('CHART_VITALS', [], { useDadezarOrder: true, personId, locationId });

// Results

const results = (resultType: 'LABRESULT' | 'IMAGINGRESULT') => (personId: Value, locationId: Value) =>
  url('CHART_LAB_RESULTS', [], { personId, locationId, resultType });

/**
 * Same endpoint as the plain result lists, narrowed to one order type, which is sent even if it is
 * empty.
 */
const historicalResults =
  (resultType: 'LABRESULT' | 'IMAGINGRESULT') =>
  (personId: Value, locationId: Value, clinicalOrderTypeId: Value) =>
    url('CHART_LAB_RESULTS', [], { personId, locationId, resultType, clinicalOrderTypeId });

/**
 * The result's id stands between patient and location, unlike in most builders here. Its parameter
 * name depends on the kind of result. A page id of 0, null or an empty text is left out, so (7, 9,
 * 8, 0) ends in "orderId=9" and (7, 9, 8, 3) adds "pageId=3".
 */
const resultAttachment =
  (key: ApiUrlKey, idName: 'orderId' | 'radiologyId') =>
  (personId: Value, id: Value, locationId: Value, pageId?: Value) =>
    url(key, [], { personId, locationId, [idName]: id, ...given('pageId', pageId) });

export const getChartLabResultsUrl = results('LABRESULT');
export const getChartImagingResultsUrl = results('IMAGINGRESULT');
export const getChartLabHistoricalResultsUrl = historicalResults('LABRESULT');
export const getChartImagingHistoricalResultsUrl = historicalResults('IMAGINGRESULT');
export const getChartLabResultAttachmentUrl = resultAttachment('CHART_LAB_RESULTS_ATTACHMENTS', 'orderId');
export const getChartImagingResultAttachmentUrl = resultAttachment(
  'CHART_IMAGING_RESULTS_ATTACHMENTS',
  'radiologyId',
);

/**
 * Result id first, order type second; the URL has them the other way round.
 */
export const getChartTabularViewUrl = (
  clinicalResultId: Value,
  clinicalOrderTypeId: Value,
  personId: Value,
  locationId: Value,
) => url('CHART_TABULAR_VIEW', [], { clinicalOrderTypeId, clinicalResultId, personId, locationId });

// Documents

export const getPatientDocumentSubClassUrl = (
  personId: Value,
  locationId: Value,
  pairs?: readonly QueryPair[] | null,
) => url('PATIENT_DOCUMENTS', ['search'], { personId, locationId }, pairs ?? []);

/**
 * The very same function under a second name, so a change to one is a change to both.
 */
export const getPatientDocumentSubClassL3Url = getPatientDocumentSubClassUrl;

/**
 * Without pairs the search is limited by patient and location alone.
 */
export const getPatientDocumentsUrl = (personId: Value, locationId: Value) =>
  getPatientDocumentSubClassUrl(personId, locationId);

export const getPatientDocumentsSearchResultsUrl = (
  personId: Value,
  locationId: Value,
  searchQuery: string,
) => url('PATIENT_DOCUMENTS', ['search'], { personId, locationId, searchQuery });

/**
 * Arguments are the id and then the type, while the URL names the type first. The id only has
 * meaning together with its type.
 */
const documentDetails =
  (key: ApiUrlKey) => (personId: Value, locationId: Value, documentTypeId: Value, documentType: Value) =>
    url(key, [], { documentType, documentTypeId, personId, locationId });

export const getPatientDocumentsDetailsUrl = documentDetails('PATIENT_DOCUMENT_DETAIL');
export const getLabsAndImagingsDetailsUrl = documentDetails('LABS_AND_IMAGING_DETAIL');

/**
 * A patient case is a document whose type is fixed, so callers pass just its id.
 */
export const getPatientCaseDetailsUrl = (personId: Value, locationId: Value, documentId: Value) =>
  documentDetails('PATIENT_CASE_DETAIL')(personId, locationId, documentId, 'PATIENTCASE');

export const getDocumentAttachmentDetailsUrl = (documentId: Value, documentClass: Value) =>
  url('PATIENT_DOCUMENT_DETAIL', [documentId], { type: 'summaryOfCare', documentClass });

/**
 * The content type is the first argument, yet the document's id is what goes into the path.
 */
export const getDocumentAttachmentAsPngUrl = (contentType: Value, documentId: Value, pageId: Value) =>
  url('PATIENT_DOCUMENT_DETAIL', [documentId], { type: 'fileStream', contentType, pageId });

/** What names one group of inbox documents. */
type DocumentGroup = [
  personId: Value,
  documentClass: Value,
  status: Value,
  clinicalOrderTypeGroupName: Value,
  chartId: Value,
  assignedTo: Value,
  locationId: Value,
];

/**
 * The group arrives as one tuple, whose order is that of the exported builders and not of the URL.
 * An empty group name is left out, whereas a missing chart or assignee is sent without a value.
 * Members of "more" are spread last, so one that repeats a name above would replace its value.
 */
const documentGroup = (
  [personId, documentClass, status, groupName, chartId, assignedTo, locationId]: DocumentGroup,
  more: Query = {},
) =>
  url('LABS_AND_IMAGING_DETAIL', [], {
    documentClass,
    status,
    personId,
    ...given('clinicalOrderTypeGroupName', groupName),
    chartId,
    assignedTo,
    getConsolidated: true,
    locationId,
    ...more,
  });

export const getGroupedLabsAndImagingsDetailsUrl = (...group: DocumentGroup) => documentGroup(group);

/**
 * The first seven arguments name the group exactly as in the builder above; the two extra ones
 * follow and are dropped when empty. With the sub-class "LAB" and a null encounter the URL ends in
 * "documentSubClass=LAB".
 */
export const getGroupedOrdersRxsAuthsDetailsUrl = (
  ...[personId, documentClass, status, groupName, chartId, assignedTo, locationId, subClass, encounterId]: [
    ...DocumentGroup,
    documentSubClass: Value,
    encounterId: Value,
  ]
) =>
  documentGroup([personId, documentClass, status, groupName, chartId, assignedTo, locationId], {
    ...given('documentSubClass', subClass),
    ...given('encounterId', encounterId),
  });

export const getResultInterpretationUrl = (documentId: Value, locationId: Value) =>
  url('DOCUMENTS', [documentId, 'DocumentFindings'], { locationId });

/**
 * The page is asked for by query alone; no document id goes into the path, unlike for the
 * interpretation above.
 */
export const getResultAttachmentAsPngUrl = (
  documentType: Value,
  documentTypeId: Value,
  pageId: Value,
  personId: Value,
  locationId: Value,
) => url('DOCUMENTS', [], { personId, documentType, pageId, locationId, documentTypeId });

export const getJotterImageAsPngUrl = (contentType: Value, type: Value, pageName: Value) =>
  url('JOTTER_IMAGE_DETAIL', [-1], { contentType, type, pageName });

export const getPatientDocumentActionHistoryUrl = (locationId: Value, documentId: Value) =>
  url('DOCUMENTS_HISTORY', [documentId], { locationId });

export const getPrescriptionUrl = (prescriptionId: Value) => url('PRESCRIPTIONS', [prescriptionId]);

// Encounters

export const getFullEncounterSummaryUrl = (encounterId: Value) => url('ENCOUNTERS', [encounterId]);

export const getJotterImagesFullEncounterSummaryUrl = (encounterId: Value) =>
  url('ENCOUNTERS', [encounterId, 'JotterImages']);

export const getAuditHistoryUrl = (encounterId: Value) => url('ENCOUNTERS', [encounterId, 'AuditHistory']);

export const getEncounterDocumentsUrl = () => url('ENCOUNTER_DOCUMENTS');

export const getEncounterDocumentAsPngUrl = (
  personId: Value,
  encounterId: Value,
  pageId: Value,
  locationId: Value,
  encounterDocumentId: Value,
) => url('ENCOUNTER_DOCUMENTS', [], { personId, encounterId, pageId, locationId, encounterDocumentId });

// Inbox

export const getInboxCountUrl = () => url('GET_MESSAGES', [], { action: 'count' });

/**
 * Pages hold 30 entries, so code that decides whether another page exists must count with the same
 * size. Several users go into the one userName parameter, as "u1,u2" with the comma encoded.
 */
export const getInboxListUrl = (
  locationId: Value,
  userName: Value,
  userId: Value,
  pageNumber: Value,
  messageType: string,
) =>
  url('GET_MESSAGES', [], {
    userId,
    sortOrder: 'DESC',
    pageSize: 30,
    pageNumber,
    userName,
    isDadezaR: true,
    getConsolidated: true,
    allowUserFilter: true,
    messageType,
    locationId,
  });

/**
 * Fixes the message type, which is the last argument of the general builder, so that the five
 * inbox tabs share one signature: location, user names, user id, page.
 */
const inboxList =
  (messageType: string) => (locationId: Value, userNames: Value, userId: Value, pageNumber: Value) =>
    getInboxListUrl(locationId, userNames, userId, pageNumber, messageType);

export const getPatientCasesUrl = inboxList('PATIENTCASE');
export const getPatientEncountersUrl = inboxList('ENCOUNTERS');
export const getPatientLabsAndImagingUrl = inboxList('RESULTS');
export const getOrdersRxAuthUrl = inboxList('ORDERS');
export const getAdminPhoneMessagesUrl = inboxList('GENERAL');

// Support cases

export const getSalesforceAccountIdUrl = () => url('SALESFORCE_ACCOUNT');
export const getSalesforceCasesUrl = () => url('SALESFORCE_CASES');
export const getSalesforceCaseCommentsUrl = () => url('SALESFORCE_CASE_COMMENTS');

/** Serves both to read one case and to change its status. */
export const getUpdateSalesforceCaseStatusUrl = (caseId: Value) => url('SALESFORCE_CASE_STATUS', [caseId]);
