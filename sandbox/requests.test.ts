/** @jest-environment node */
import * as chart from '../src/api/builders/chart';
import * as documents from '../src/api/builders/documents';
import * as inbox from '../src/api/builders/inbox';
import * as patient from '../src/api/builders/patient';
import * as schedule from '../src/api/builders/schedule';
import * as session from '../src/api/builders/session';
import * as support from '../src/api/builders/support';
import type { ApiObject } from '../src/api/request';
import { apiManager } from '../src/api/transport';
import type { ReplyEnvelope } from '../src/api/types/envelope';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as getValue,
  setValuesInCommonDataStore as setValue,
} from '../src/foundation/session_store';
import type { ChartFile } from './data/chart/chart_files';
import { filesOf } from './data/chart/documents';
import { encounterDocuments, jotterImages } from './data/chart/encounters';
import { medicationsOf } from './data/chart/medications';
import { pregnanciesOf } from './data/chart/pregnancies';
import { resultItems } from './data/chart/results';
import { visitsOf } from './data/chart/visits';
import { patients } from './data/patients';
import { startSandboxProcess, stopSandboxProcess } from './testing/sandbox_process';

/** Somebody whose chart has something in every section. */
const someone = patients.find(
  (one) =>
    one.access === 'open' &&
    one.hasPhoto &&
    pregnanciesOf(one)?.since &&
    medicationsOf(one).length > 2 &&
    resultItems(one, 'IMAGINGRESULT').length,
)!;
/**
 * Takes the first file of a class. Lab and imaging results must also have pages, because the
 * attachment rows below ask for their first page; for other classes a file without pages will do.
 * The ! means that the chosen patient must have a file of every class asked for here, or the table
 * of rows can't be built.
 */
const fileOf = (documentClass: string) =>
  filesOf(someone).find(
    (one) => one.documentClass === documentClass && (one.pages || !/RESULT/.test(documentClass)),
  )!;
/**
 * The rows for attachments form a page id from the file's id and "p1", which is why both results
 * need at least one page.
 */
const [labResult, imagingResult] = [fileOf('LABRESULT'), fileOf('IMAGINGRESULT')];
const patientCase = fileOf('PATIENTCASE');
/**
 * A result as the chart lists it, with the ids of the result and its order type, which the rows
 * about earlier results need. The search for the patient makes sure that there is an imaging
 * result.
 */
const scan = resultItems(someone, 'IMAGINGRESULT')[0]!;
/**
 * The search for the patient doesn't ask for a lab result, so this relies on the invented data
 * having one. If a change to the data breaks this file while it loads, look here first.
 */
const lab = resultItems(someone, 'LABRESULT')[0]!;
/**
 * The visit must have a drawing of the physical exam, since the full summary is expected to
 * contain the drawing's file path.
 */
const drawn = visitsOf(someone).find((visit) => jotterImages(visit).PhysicalExam?.length)!;
/**
 * One row expects PhysicalExam to equal [drawing], and arrays written out must match in length, so
 * this visit has to have exactly one such drawing.
 */
const drawing = jotterImages(drawn).PhysicalExam![0]!;
/**
 * Looked up apart from the visit with the drawing, as one visit need not have both. The rows about
 * encounter documents use this one and its first paper, which must have at least one page.
 */
const scanned = visitsOf(someone).find((visit) => encounterDocuments(someone, visit).length)!;
const paper = encounterDocuments(someone, scanned)[0]!;
/**
 * The rows that fetch a letter's pages name it by the letterId of its record and not by the id of
 * the file. The page id is made from the same value, with "p1" after it.
 */
const letterId = String(fileOf('LETTER').record.letterId);
/**
 * Has to equal the id that firstCases gives to the first row of the support desk's table:
 * contact-, the user name drivera, then the position counted from 1.
 */
const supportCase = 'contact-drivera-1';

/**
 * The request is built inside the test and not while the table is made, because builders may read
 * the session store, which is filled only once the sandbox runs. The reply is a value or matcher
 * for the envelope's reply, or one of two markers: picture for an image, undefined for the version
 * check.
 */
type Row = [build: () => ApiObject, reply: unknown];

/** Asks for a row for every function of a module that builds a request. */
type Requests<Module> = {
  /**
   * Exports that don't build a request are mapped to never and drop out. A new builder without a
   * row is therefore a type error, which keeps the tests complete. The never[] input lets
   * functions with parameters of whatever type match.
   */
  [Name in keyof Module as Module[Name] extends (...input: never[]) => ApiObject ? Name : never]: Row;
};

/**
 * Also serves as the marker for rows that are answered with an image instead of an envelope.
 */
const picture = 'image/png';
/**
 * Passes when at least one element has the given fields, whatever else the list and that element
 * hold. An empty list fails, so a row that uses it also checks that the sandbox has such data.
 */
const some = (record: object) => expect.arrayContaining([expect.objectContaining(record)]) as unknown;
const text = expect.any(String) as unknown;
const number = expect.any(Number) as unknown;
/**
 * Accepts an empty list too. It is for replies where the chosen patient may have nothing, such as
 * denied medications, or where the entries don't matter.
 */
const list = expect.any(Array) as unknown;
const users = { userNames: 'drivera', locationId: '101' };
/**
 * Dana Rivera is the full name that the staff data gives to drivera, the user whom the inbox rows
 * ask for, so this also checks that the filter by user works.
 */
const inboxRow = some({ eventId: text, personId: text, createdDateTime: text, assignedTo: 'Dana Rivera' });
const document = some({ documentClass: text, additionalFields: list, createdDateTime: text });

/** Opens an item of the inbox, from which the next request takes its patient and document. */
const opened =
  ({ id, documentClass, status }: ChartFile, build: () => ApiObject) =>
  () => {
    // Runs when the test calls the row, not when the table is built, so each wrapped row puts its
    // own document in the store just before its request. The values stay there afterwards: a new
    // row that depends on an opened document must be wrapped as well and not rely on the row
    // before it.
    setValue(KEYS.PATIENT_COMMON_DETAILS, {
      documentTypeId: id,
      documentClass,
      status,
      personId: someone.patientId,
      personLocationId: someone.locationId,
    });
    return build();
  };

/**
 * Builders that need no input are passed as they are and are called without arguments. Those about
 * a patient find the id in the session store, where beforeAll puts it; the others are wrapped so
 * that they get their ids here.
 */
const chartRequests: Requests<typeof chart> = {
  getPatientAllergiesPayload: [chart.getPatientAllergiesPayload, { objects: list, timeZone: text }],
  getPatientProblemsPayload: [
    chart.getPatientProblemsPayload,
    { objects: some({ annotatedDisplay: text, lifeCycleStatus: { value: 'Active' }, diagnoses: list }) },
  ],
  getPatientPregnancyProblemsPayload: [
    chart.getPatientPregnancyProblemsPayload,
    { objects: some({ isHidden: false, resolution: text }) },
  ],
  getPatientVaccinesPayload: [
    chart.getPatientVaccinesPayload,
    { objects: some({ resultStatus: { code: 'ADMINISTERED' }, clinicalOrderClasses: list }) },
  ],
  getPatientActiveMedicationsPayload: [
    chart.getPatientActiveMedicationsPayload,
    { objects: some({ medicationName: text, organClass: text, orderEvents: list }) },
  ],
  getPatientHistoricalMedicationsPayload: [chart.getPatientHistoricalMedicationsPayload, { objects: list }],
  getPatientDeniedMedicationsPayload: [chart.getPatientDeniedMedicationsPayload, { objects: list }],
  getPatientDrugWarningsPayload: [chart.getPatientDrugWarningsPayload, list],
  getPatientDrugLoadWarningsPayload: [chart.getPatientDrugLoadWarningsPayload, list],
  getPatientDosageRangeWarningsPayload: [chart.getPatientDosageRangeWarningsPayload, list],
  getPatientMedicationHistoryEventsPayload: [
    () => {
      // The builder takes no argument and gets the medication from the store, so the number has to
      // be there first. The chosen patient has more than two medications, so the first one exists.
      setValue(KEYS.FDB_MEDICATION_ID, medicationsOf(someone)[0]!.drug.number);
      return chart.getPatientMedicationHistoryEventsPayload();
    },
    some({ type: 'START', medicationName: text }),
  ],
  getPatientVisitsPayload: [
    () => chart.getPatientVisitsPayload('VISIT%2CPATIENTCASE%2CORDERSONLY'),
    some({ encounterTypeString: 'PATIENTCASE' }),
  ],
  getOrderMetaDataPayload: [chart.getOrderMetaDataPayload, { orderNotDoneReasons: some({ id: text }) }],
  getChartVitalsPayload: [
    chart.getChartVitalsPayload,
    [{ results: some({ eventCodeId: 'VITALS.BLOODPRESSURE.SYSTOLIC', groupId: number }) }],
  ],
  getChartLabResultsPayload: [
    chart.getChartLabResultsPayload,
    some({ clinicalResultId: text, observations: some({ normalcyState: text }) }),
  ],
  getChartImagingResultsPayload: [chart.getChartImagingResultsPayload, some({ hasAttachment: true })],
  getChartLabHistoricalResultsPayload: [
    () => chart.getChartLabHistoricalResultsPayload(lab.clinicalOrderType?.clinicalOrderTypeId),
    some({ clinicalResultId: lab.clinicalResultId }),
  ],
  getChartImagingHistoricalResultsPayload: [
    () => chart.getChartImagingHistoricalResultsPayload(scan.clinicalOrderType?.clinicalOrderTypeId),
    some({ clinicalResultId: scan.clinicalResultId }),
  ],
  getChartLabResultsAttachmentPayload: [
    () => chart.getChartLabResultsAttachmentPayload(labResult.id, '101'),
    some({ sequence: 1 }),
  ],
  getChartLabResultAttachmentAsPngPayload: [
    () => chart.getChartLabResultAttachmentAsPngPayload(labResult.id, '101', `${labResult.id}p1`),
    picture,
  ],
  getChartImagingResultsAttachmentPayload: [
    () => chart.getChartImagingResultsAttachmentPayload(imagingResult.id, '101'),
    some({ sequence: 1 }),
  ],
  getChartImagingResultAttachmentAsPngPayload: [
    () => chart.getChartImagingResultAttachmentAsPngPayload(imagingResult.id, '101', `${imagingResult.id}p1`),
    picture,
  ],
  getChartTabularViewPayload: [
    () =>
      chart.getChartTabularViewPayload(
        lab.clinicalResultId,
        lab.clinicalOrderType?.clinicalOrderTypeId,
        '101',
      ),
    [{ dateList: list, analyteList: list, analyteModel: some({ analyteName: text }) }],
  ],
  getLabsAndImagingInterpretationsPayload: [
    () => chart.getLabsAndImagingInterpretationsPayload(imagingResult.id, '101'),
    { interpretations: some({ paragraphs: list }) },
  ],
};

/**
 * Some rows pass the document's id to the builder, and others go through opened because their
 * builder finds the document in the store. The two rows about subclasses walk down one branch of
 * the document tree, from the class to the subclass to its documents.
 */
const documentRequests: Requests<typeof documents> = {
  getLabsAndImagingDetailsPayload: [
    opened(labResult, () => documents.getLabsAndImagingDetailsPayload(labResult.id)),
    document,
  ],
  getPatientCaseDetailsPayload: [opened(patientCase, documents.getPatientCaseDetailsPayload), document],
  getOtherPatientCasesPayload: [
    opened(patientCase, documents.getOtherPatientCasesPayload),
    some({ patientCaseId: patientCase.id }),
  ],
  getPatientDocumentActionHistoryPayload: [
    () => documents.getPatientDocumentActionHistoryPayload(labResult.id),
    some({ actionId: number, actionDateTime: text }),
  ],
  getPrescriptionPayload: [
    () => documents.getPrescriptionPayload(fileOf('PRESCRIPTION').id),
    { diagnosisOrders: some({ orders: some({ quantityValue: number }) }) },
  ],
  resultAttachmentAsPngPayload: [
    () =>
      documents.resultAttachmentAsPngPayload(
        'IMAGINGRESULT',
        imagingResult.id,
        `${imagingResult.id}p1`,
        someone.patientId,
        '101',
      ),
    picture,
  ],
  getDocumentsInterpretationsPayload: [
    () => documents.getDocumentsInterpretationsPayload(imagingResult.id),
    { interpretations: list },
  ],
  getPatientDocumentsPayload: [
    documents.getPatientDocumentsPayload,
    some({ suggestionType: 'documentclass', suggestionValue: 'LABRESULT', count: number }),
  ],
  getPatientDocumentSubClassPayload: [
    () => {
      // Stands for the user's choice of a class at the first level of the tree. The reply must
      // then offer Chemistry, which the next row chooses in turn.
      setValue(KEYS.SELECTED_DOCUMENT_CLASS_DETAILS, [{ key: 'documentclass', value: 'LABRESULT' }]);
      return documents.getPatientDocumentSubClassPayload();
    },
    some({ parentNum: 'one', suggestionValue: 'Chemistry' }),
  ],
  getPatientDocumentSubClassL3Payload: [
    () => {
      // The second level needs the whole path from the class down, not just the last choice.
      // Chemistry has to be a subclass that the row above finds, or the reply has nothing to
      // match.
      setValue(KEYS.SELECTED_DOCUMENT_SUB_CLASS_DETAILS, [
        { key: 'documentclass', value: 'LABRESULT' },
        { key: 'documentClassGroup', value: '' },
        { key: 'documentsubclass', value: 'Chemistry' },
      ]);
      return documents.getPatientDocumentSubClassL3Payload();
    },
    some({ parentNum: 'two', documentClass: 'LABRESULT' }),
  ],
  getPatientDocumentsSearchResultsPayload: [
    () => documents.getPatientDocumentsSearchResultsPayload('panel'),
    some({ parentNum: 'none', id: 'LABRESULT' }),
  ],
  getPatientDocumentDetailsPayload: [
    () => documents.getPatientDocumentDetailsPayload(labResult.id, 'LABRESULT'),
    document,
  ],
  getDocumentAttachmentDetailsPayload: [
    () => documents.getDocumentAttachmentDetailsPayload(letterId, 'LETTER'),
    { letterText: text, pages: list },
  ],
  getDocumentAttachmentAsPngPayload: [
    () => documents.getDocumentAttachmentAsPngPayload(picture, letterId, `${letterId}p1`),
    picture,
  ],
  getFullEncounterSummaryPayload: [
    () => documents.getFullEncounterSummaryPayload(drawn.id),
    { summary: expect.stringContaining(drawing.filePath!) as unknown },
  ],
  getJotterImagesFullEncounterSummaryPayload: [
    () => documents.getJotterImagesFullEncounterSummaryPayload(drawn.id),
    { PhysicalExam: [drawing] },
  ],
  jotterImageAsPngPayload: [
    () => documents.jotterImageAsPngPayload(drawing.contentType, 'fileStream', drawing.fileName),
    picture,
  ],
  getEncounterDocumentsPayload: [
    () => documents.getEncounterDocumentsPayload(scanned.id, '101', someone.patientId),
    some({ encounterDocumentId: paper.encounterDocumentId }),
  ],
  encounterDocumentAsPngPayload: [
    () =>
      documents.encounterDocumentAsPngPayload(
        someone.patientId,
        scanned.id,
        paper.pages![0]!.pageId,
        '101',
        paper.encounterDocumentId,
      ),
    picture,
  ],
  getAuditHistoryPayload: [() => documents.getAuditHistoryPayload(drawn.id), { auditHistory: text }],
};

/**
 * The six lists share one expectation, so drivera needs at least one item of every kind at
 * location 101. The two grouping rows open a document first and expect to find that same document
 * in its group.
 */
const inboxRequests: Requests<typeof inbox> = {
  getInboxListPayload: [() => inbox.getInboxListPayload(1, users, 'FOLLOWUP'), inboxRow],
  getPatientCasesPayload: [() => inbox.getPatientCasesPayload(1, users), inboxRow],
  getPatientEncountersPayload: [() => inbox.getPatientEncountersPayload(1, users), inboxRow],
  getPatientLabsAnsImagingPayload: [() => inbox.getPatientLabsAnsImagingPayload(1, users), inboxRow],
  getOrdersRxAuthPayload: [() => inbox.getOrdersRxAuthPayload(1, users), inboxRow],
  getAdminPhoneMessagesPayload: [() => inbox.getAdminPhoneMessagesPayload(1, users), inboxRow],
  getLabsAndImagingGroupingDetailsPayload: [
    opened(labResult, inbox.getLabsAndImagingGroupingDetailsPayload),
    { documentIds: expect.arrayContaining([labResult.id]) as unknown },
  ],
  getOrdersRxsAuthsGroupingDetailsPayload: [
    opened(fileOf('ORDER'), inbox.getOrdersRxsAuthsGroupingDetailsPayload),
    { documents: some({ documentId: fileOf('ORDER').id }) },
  ],
};

/**
 * Where a list is written out in brackets, as for the patient's record, the reply must have
 * exactly that many entries, although each may have more fields. The {} for lab locations names no
 * field and so leaves the content open.
 */
const patientRequests: Requests<typeof patient> = {
  userPermissionPayload: [() => patient.userPermissionPayload(someone.patientId), { isAccessible: true }],
  getPatientPrivacyAPIPayload: [
    () => patient.getPatientPrivacyAPIPayload({ patientId: someone.patientId }),
    true,
  ],
  patientPayload: [patient.patientPayload, [{ patientId: someone.patientId, lastName: someone.lastName }]],
  photoPayload: [() => patient.photoPayload(someone.patientId, `photo-${someone.patientId}`), picture],
  chartOptionsPayload: [patient.chartOptionsPayload, { OP: [{ subSectionTabs: some({ code: 'VITALS' }) }] }],
  getLabLocationsPayload: [patient.getLabLocationsPayload, {}],
  getPatientImagingPayload: [patient.getPatientImagingPayload, list],
  getPatientOBHistoryPayload: [patient.getPatientOBHistoryPayload, { data: { streamlineTitle: text } }],
  getPatientPharmaciesPayload: [patient.getPatientPharmaciesPayload, some({ isDefaultPharmacy: true })],
  getPatientCareTeamPayload: [patient.getPatientCareTeamPayload, { careTeamMembers: list }],
  getPatientInsurancesPayload: [patient.getPatientInsurancesPayload, { objects: list }],
  getPatientPortalStatusPayload: [patient.getPatientPortalStatusPayload, { status: text }],
};

/**
 * Other patients may share the last name, so the search only has to include the chosen one. The
 * recent lists may be empty, which keeps these rows free of what was looked at before. The inbox
 * counts are expected as texts, not numbers.
 */
const scheduleRequests: Requests<typeof schedule> = {
  appointmentsRequestPayload: [
    () => schedule.appointmentsRequestPayload(true),
    some({ patientId: text, beginDateTime: text, userId: number }),
  ],
  getInboxCountPayload: [
    () => schedule.getInboxCountPayload(users),
    { result: { totalCount: text, critical: text, abnormal: text } },
  ],
  patientSearchPayload: [
    () => schedule.patientSearchPayload(someone.lastName, 'searchTerm'),
    some({ patientId: someone.patientId }),
  ],
  recentSuggestionsPayload: [schedule.recentSuggestionsPayload, list],
  recentEncounterPayload: [schedule.recentEncounterPayload, list],
  recentEncounterByPatientPayload: [schedule.recentEncounterByPatientPayload, list],
};

/** The exchange of the identity provider's tokens needs a real sign-in, which the browser tests go through. */
const sessionRequests: Requests<Omit<typeof session, 'tokenRequestPayload'>> = {
  refreshTokenApiPayload: [
    () => session.refreshTokenApiPayload(getValue(KEYS.MWTOKEN)!),
    { headers: { mwToken: text }, data: { expiresIn: number } },
  ],
  getCachedDummyUserPayload: [
    () => {
      // The switch is on only while the request is built and is set back before it is sent, so
      // that the rows after this one don't run as the store user.
      setValue(KEYS.IS_PLAY_STORE_APP_USER, true);
      const request = session.getCachedDummyUserPayload();
      setValue(KEYS.IS_PLAY_STORE_APP_USER, null);
      return request;
    },
    { headers: { mwToken: text } },
  ],
  getVersionCheckPayload: [session.getVersionCheckPayload, undefined],
  getPracticesPayload: [
    () => session.getPracticesPayload('drivera'),
    { enterpriseList: some({ tenantDetails: some({ practiceId: text }) }) },
  ],
  practitionersPayload: [session.practitionersPayload, { userName: 'drivera', isPhysician: true }],
  getDepartmentsPayload: [session.getDepartmentsPayload, some({ locationId: '101', timeZone: text })],
  getProvidersPayload: [session.getProvidersPayload, some({ userId: number, fullName: text })],
  getUsersAndRolesPayload: [() => session.getUsersAndRolesPayload('101'), some({ userName: 'mchen' })],
  getInboxCategoriesedUsersPayload: [session.getInboxCategoriesedUsersPayload, { practiceRoles: list }],
  getUserConfigPayload: [session.getUserConfigPayload, { OP: { EulaStatus: { isAccepted: true } } }],
  getDeleteUserPayload: [session.getDeleteUserPayload, true],
  eventPayload: [() => session.eventPayload({ event_type: 'Test:Tap' }), 'success'],
};

/**
 * The case opened here is the first of the desk's table. One row closes it, which doesn't disturb
 * the list of cases: the status expected there, "Need client input", belongs to another case.
 */
const supportRequests: Requests<typeof support> = {
  getSalesforceAccountIdPayload: [support.getSalesforceAccountIdPayload, [{ parentId: text }]],
  getUpdateUsersPayload: [
    () => support.getUpdateUsersPayload({ username: 'drivera' }),
    { contactId: 'contact-drivera' },
  ],
  getSalesforceCasesPayload: [support.getSalesforceCasesPayload, some({ status: 'Need client input' })],
  getPostSalesforceCasesPayload: [
    () =>
      support.getPostSalesforceCasesPayload({
        subject: 'Question',
        caseDescription: 'How?',
        priority: 'Normal',
        origin: 'Test',
      }),
    { success: true },
  ],
  getSalesforceCaseCommentsPayload: [() => support.getSalesforceCaseCommentsPayload(supportCase), list],
  getPostSalesforceCaseCommentsPayload: [
    () =>
      support.getPostSalesforceCaseCommentsPayload({
        parentId: supportCase,
        commentBody: 'Thank you',
        isPublished: true,
      }),
    { success: true },
  ],
  getUpdateSalesforceCaseStatusPayload: [
    () => support.getUpdateSalesforceCaseStatusPayload(supportCase, { status: 'Closed' }),
    { status: 'Closed' },
  ],
  getSalesforceCaseDetailsPayload: [
    () => support.getSalesforceCaseDetailsPayload(supportCase),
    { id: supportCase, caseNumber: text },
  ],
};

// Starting a process can take longer than Jest's usual five seconds for a hook, hence the limit of
// a minute.
beforeAll(async () => {
  await startSandboxProcess();
  // Builders without a patient argument rely on this id through all the rows. It stays until the
  // last test replaces it.
  setValue(KEYS.PATIENT_ID_KEY, someone.patientId);
}, 60_000);
afterAll(stopSandboxProcess);

/**
 * The spread keeps one row for each name, so two modules that export a builder of the same name
 * would lose the earlier row without notice. The rows run in this order and share one session
 * store.
 */
const requests = Object.entries({
  ...chartRequests,
  ...documentRequests,
  ...inboxRequests,
  ...patientRequests,
  ...scheduleRequests,
  ...sessionRequests,
  ...supportRequests,
});

// Each entry is a name with its row: %s prints the name, and the row is taken apart into the
// builder and the expected reply.
test.each(requests)('the service answers %s', async (_name, [build, expected]) => {
  const { data, status, headers } = await apiManager<ReplyEnvelope>(build());
  expect(status).toBe(200);
  // Has to come before the checks of the envelope, which an image doesn't have. Only the content
  // type is compared, not the picture itself.
  if (expected === picture) return expect(headers['content-type']).toBe(picture);
  // The version check alone is answered before there is an envelope.
  if (expected === undefined) return expect(data).toMatchObject({ isVersionUpgradeNeeded: false });
  // A partial match: objects in the reply may have fields that the row doesn't mention, so new
  // fields don't break the tests, while a missing or different one does.
  expect(data).toMatchObject({ statusCode: 'SCS', statusMessage: 'Success', reply: expected });
});

test('nobody gets the records of a blocked patient', async () => {
  // Replaces the patient that the rows above rely on and isn't set back, so this test has to stay
  // after them.
  setValue(KEYS.PATIENT_ID_KEY, patients.find(({ access }) => access === 'blocked')!.patientId);
  // One builder asks for the patient's own record and the other for a part of the chart, so both
  // kinds of request must be refused with 403. Without the await the test could end before the
  // refusal is checked.
  for (const build of [patient.patientPayload, chart.getPatientAllergiesPayload])
    await expect(apiManager(build())).rejects.toMatchObject({ statusCode: 403 });
});
