/*
 * Checks for a table of request definitions that their parts fit together: the action has to send
 * the very request that build describes, and the answer has to turn up where select looks. The
 * whole store is imported for its effects, so the real handling of the actions runs and only the
 * transport is replaced. A case asks, finds the waiting request, answers it and then awaits the
 * outcome. A new definition is covered once it is in the table, by a spread of its module or by an
 * entry with arguments.
 */
import type { ApiObject } from '../../api/request';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { LOGOUT } from '../../store/core/action_types';
import { answer, holdRequests, success, waitingUrls } from '../../store/testing/transport';
import '../../store/whole_store';
import { askFor, type RequestDefinition } from '../ask';
import { dispatchAction } from '../dispatch';
import * as banner from './banner';
import * as chart from './chart';
import * as browser from './document_browser';
import * as documents from './documents';
import * as encounters from './encounters';
import * as filters from './filters';
import * as inbox from './inbox';
import * as patient from './patient';
import * as results from './results';
import * as schedule from './schedule';
import * as session from './session';
import * as support from './support';

// Only apiManager is replaced; the other exports of the transport stay real. Jest lifts this call
// above the imports, so the store already gets the mock when it loads.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

/**
 * One result serves the lab and imaging histories, the scanned pages and the flowsheet.
 */
const result = { resultId: 3, clinicalResultId: 4, locationId: 1 };

const inboxFilter = { locationId: '1', userNames: 'asmith' };

/**
 * Gives a paged list the shape of a plain request, so that it can go through the same test: build
 * always asks for page 1, and carry adds an empty list of earlier items.
 */
const inboxPages = (category: inbox.InboxListCategory) => {
  const pages = inbox.inboxList(category, inboxFilter);
  return { ...pages, build: () => pages.build(1), carry: (request: ApiObject) => pages.carry(request, []) };
};

/** Those that take arguments stand here with some; one that doesn't would fail. */
const definitions = {
  ...banner,
  ...chart,
  visits: chart.visits('VISIT'),
  ...patient,
  userPermission: patient.userPermission(7, 1),
  privacyAccess: patient.privacyAccess({ patientId: 7 }),
  patientSearch: patient.patientSearch('Ann', 'searchTerm'),
  labResults: results.results.lab,
  labHistory: results.resultHistory('lab', result),
  imagingResults: results.results.imaging,
  imagingHistory: results.resultHistory('imaging', result),
  scannedPages: results.resultPages('lab', result),
  flowsheet: results.flowsheet(result),
  documentClasses: browser.documentClasses,
  belowClass: browser.belowClass('LABRESULT'),
  belowSubClass: browser.belowSubClass('BLOOD'),
  documentSearch: browser.documentSearch('blood'),
  documentDetails: documents.documentDetails(5, 'LABRESULT'),
  letter: documents.letter(5, 'LETTER'),
  patientCase: documents.patientCase,
  otherPatientCases: documents.otherPatientCases,
  actionHistory: documents.actionHistory('inbox', 5),
  interpretations: documents.interpretations('documents', 5),
  prescription: documents.prescription('inbox', 5),
  encounterSummary: encounters.encounterSummary(6),
  drawings: encounters.drawings(6),
  encounterDocuments: encounters.encounterDocuments(6, 1, 7),
  auditHistory: encounters.auditHistory(6),
  appointments: schedule.appointments(true, '2026-03-05'),
  ...session,
  userConfig: session.userConfig(),
  savedConfig: session.savedConfig({}),
  ...filters,
  offeredInboxUsers: filters.offeredInboxUsers({ categories: {} }),
  inboxCounts: inbox.inboxCounts(inboxFilter),
  encounterPages: inboxPages('encounter'),
  patientCasePages: inboxPages('patientCase'),
  resultPages: inboxPages('result'),
  orderPages: inboxPages('order'),
  generalPages: inboxPages('general'),
  followUpPages: inboxPages('followUp'),
  inboxResult: inbox.inboxDocument('result', 5),
  inboxOrder: inbox.inboxDocument('order', 5),
  resultGroup: inbox.inboxGroup.result,
  orderGroup: inbox.inboxGroup.order,
  inboxMessage: inbox.inboxMessage(5),
  ...support,
  supportContact: support.supportContact(),
  supportCase: support.supportCase('1'),
  supportComments: support.supportComments('1'),
  newSupportCase: support.newSupportCase({ subject: '', caseDescription: '', priority: '', origin: '' }),
  newSupportComment: support.newSupportComment({ isPublished: true, parentId: '1', commentBody: '' }),
  supportCaseStatus: support.supportCaseStatus('1', 'Closed'),
} as unknown as Record<string, RequestDefinition<unknown>>;

/** Replies that must hold something to be stored. */
const replies: Partial<Record<string, unknown>> = {
  chartOptions: { OP: [] },
  interpretations: { interpretations: [] },
  userConfig: { OP: {} },
  newSupportCase: { success: true },
  newSupportComment: { success: true },
};

// The key of an entry is both the title of its case and the name by which a special reply is
// looked up.
test.each(Object.entries(definitions))(
  '%s: the action sends the request, and its answer is where it is looked for',
  async (name, definition) => {
    holdRequests();
    // The cases share one store, so each starts from a logout and not straight from the answer
    // that the one before it left there.
    dispatchAction({ type: LOGOUT });
    // Set after the logout, so that nothing the logout does can take the id away before the
    // request is built.
    setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
    // Not awaited yet: the promise can settle only after the answer given further down.
    const asked = askFor(definition);
    // The request must be waiting as soon as askFor returns. If none is, the empty default makes
    // the comparison below fail.
    const [url = ''] = waitingUrls();
    expect(url).toBe(definition.build().url);
    // A definition without an entry in replies, such as allergies, is answered with a list of one
    // record; chartOptions gets { OP: [] } instead.
    await answer(url, success(replies[name] ?? [{ createdDateTime: '' }]));
    // Only the kind is compared. An answer stored where select does not look would not come back
    // as a reply.
    await expect(asked).resolves.toMatchObject({ kind: 'reply' });
  },
);
