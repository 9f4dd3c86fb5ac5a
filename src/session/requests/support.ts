/*
 * Defines the requests of the support center: the account, the contact, cases and comments, and
 * the posts that add or change them. The lists and details are selected as they are stored,
 * whereas a new case, a new comment and a status change lose their reply when they were refused,
 * so that success shows in the reply alone. Replies to new cases and comments lie inside the
 * sections that the lists are read from, under keys of their own. The case id is no part of a
 * path, so the selectors give the same data whatever case a definition was made for.
 */
import {
  getPostSalesforceCaseCommentsPayload,
  getPostSalesforceCasesPayload,
  getSalesforceAccountIdPayload,
  getSalesforceCaseCommentsPayload,
  getSalesforceCaseDetailsPayload,
  getSalesforceCasesPayload,
  getUpdateSalesforceCaseStatusPayload,
  getUpdateUsersPayload,
} from '../../api/builders/support';
import type {
  SupportAccountReply,
  SupportCase,
  SupportCaseBody,
  SupportCaseComment,
  SupportCaseCommentBody,
  SupportCaseStatusBody,
  SupportPostReply,
  SupportUserBody,
  SupportUserReply,
} from '../../api/types/support';
import { APIMETHODS } from '../../foundation/api_methods';
import { LabelConstants } from '../../foundation/labels';
import {
  GET_SALESFORCE_ACCOUNT_DETAILS,
  GET_SALESFORCE_CASE,
  GET_SALESFORCE_CASE_COMMENTS,
  GET_SALESFORCE_CASE_DETAILS,
  SET_SALESFORCE_CASE,
  SET_SALESFORCE_CASE_COMMENTS,
  SET_SALESFORCE_CASE_STATUS,
  SET_USERS,
} from '../../store/core/action_types';
import type { Stored } from '../../store/core/stored';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';

const TRACES = TraceNames.PROFILE_WORKFLOW;

export const supportAccount: RequestDefinition<SupportAccountReply> = {
  build: getSalesforceAccountIdPayload,
  action: GET_SALESFORCE_ACCOUNT_DETAILS,
  select: (state) => state.salesforceAccountDetails.data,
  method: APIMETHODS.ACCOUNT,
  trace: TRACES.SUPPORT_CENTER_ACCOUNT_ID_FETCH,
};

export const supportContact = (user?: SupportUserBody): RequestDefinition<SupportUserReply> => ({
  // The user is bound when the definition is made; left out, it reaches the builder as undefined.
  build: () => getUpdateUsersPayload(user),
  action: SET_USERS,
  select: (state) => state.users.data,
  method: APIMETHODS.USERS,
  trace: TRACES.SUPPORT_CENTER_CONTACT_ID_FETCH,
});

export const supportCases: RequestDefinition<SupportCase[]> = {
  build: getSalesforceCasesPayload,
  action: GET_SALESFORCE_CASE,
  select: (state) => state.salesforceCase.data,
  method: APIMETHODS.CASE,
  trace: TRACES.SUPPORT_CENTER_LIST_LOAD,
};

export const supportCase = (caseId: string): RequestDefinition<SupportCase> => ({
  build: () => getSalesforceCaseDetailsPayload(caseId),
  action: GET_SALESFORCE_CASE_DETAILS,
  select: (state) => state.salesforceCaseDetails.data,
  method: APIMETHODS.CASE,
});

export const supportComments = (caseId: string): RequestDefinition<SupportCaseComment[]> => ({
  build: () => getSalesforceCaseCommentsPayload(caseId),
  action: GET_SALESFORCE_CASE_COMMENTS,
  select: (state) => state.salesforceCaseCommentsDetails.data,
  method: APIMETHODS.CASE_COMMENT,
  trace: TRACES.SUPPORT_CENTER_COMMENT_LIST_LOAD,
});

/** The service may answer a post without a failure and still not have taken it. */
const taken = (posted: Stored<SupportPostReply> = {}) =>
  posted.reply?.success ? posted : { ...posted, reply: undefined };

export const newSupportCase = (body: SupportCaseBody): RequestDefinition<SupportPostReply> => ({
  build: () => getPostSalesforceCasesPayload(body),
  action: SET_SALESFORCE_CASE,
  // If nothing lies under postSalesforceCase, taken starts from an empty object and the result has
  // no reply. A stored reply with success false comes out as undefined, with the fields beside it
  // kept.
  select: (state) => taken(state.salesforceCase.data.postSalesforceCase),
  method: APIMETHODS.CASE,
});

export const newSupportComment = (body: SupportCaseCommentBody): RequestDefinition<SupportPostReply> => ({
  build: () => getPostSalesforceCaseCommentsPayload(body),
  action: SET_SALESFORCE_CASE_COMMENTS,
  select: (state) => taken(state.salesforceCaseCommentsDetails.data.postSalesforceCaseComments),
  method: APIMETHODS.CASE_COMMENT,
});

/** Accepted by its status; the answer need not bring anything back. */
export const supportCaseStatus = (
  caseId: string,
  status: SupportCaseStatusBody['status'],
): RequestDefinition<unknown> => ({
  build: () => getUpdateSalesforceCaseStatusPayload(caseId, { status }),
  action: SET_SALESFORCE_CASE_STATUS,
  // A matching statusCode gives the reply true, and any other gives undefined rather than false,
  // because false would still count as a reply where the test is for undefined, as in useAsking.
  // The other fields are kept, and with them what the service said of a failure.
  select: ({ salesforceCaseStatus: { data } }) => ({
    ...data,
    reply: data.statusCode === LabelConstants.SUPPORT_CENTER.SUCCESS || undefined,
  }),
  method: APIMETHODS.CASE,
});
