/*
 * Holds what the support pages need: the account, the contact, a single case and its status, and
 * the lists of cases and comments. Most of it is plain `record` pairs. The two lists also pass
 * through `withPosts`, which extends their section so that the outcome of a post is stored beside
 * the list. A post runs in its own saga, which turns the outcome into an action of the list's
 * section, and a handler added there writes it into `data`. Each list therefore needs two sagas
 * running: one to load and reset it, one to post.
 */
import type {
  SupportAccountReply,
  SupportCase,
  SupportCaseComment,
  SupportPostReply,
  SupportUserReply,
} from '../../api/types/support';
import {
  GET_SALESFORCE_ACCOUNT_DETAILS,
  GET_SALESFORCE_CASE,
  GET_SALESFORCE_CASE_COMMENTS,
  GET_SALESFORCE_CASE_DETAILS,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_SALESFORCE_ACCOUNT_DETAILS,
  RESET_SALESFORCE_CASE,
  RESET_SALESFORCE_CASE_COMMENTS,
  RESET_SALESFORCE_CASE_DETAILS,
  RESET_SALESFORCE_CASE_STATUS,
  RESET_USERS,
  SET_SALESFORCE_CASE,
  SET_SALESFORCE_CASE_COMMENTS,
  SET_SALESFORCE_CASE_STATUS,
  SET_USERS,
} from '../core/action_types';
import { record } from '../core/record';
import { onRequest } from '../core/request';
import type { RequestSection, RequestState } from '../core/request_section';
import { typeOf, type AppAction } from '../core/section';
import type { Stored } from '../core/stored';
import { workflow } from '../core/workflow';

/** The support account of the practice. */
export const [SalesforceAccountDetailsSlice, SalesforceAccountDetailsSaga] = record<SupportAccountReply>({
  name: 'salesforceAccountDetails',
  set: 'setSalesforceAccountDetails',
  reset: 'resetSalesforceAccountDetails',
  saga: 'SalesforceAccountDetailsSaga',
  on: GET_SALESFORCE_ACCOUNT_DETAILS,
  worker: 'fetchSalesforceAccountDetails',
  guard: 'none',
  resetWorker: 'resetSalesforceAccountDetailConfigs',
  resets: [LOGOUT, RESET_SALESFORCE_ACCOUNT_DETAILS, PARTIAL_LOGOUT],
});

/** The user's support contact. */
export const [UsersSlice, UsersSaga] = record<SupportUserReply>({
  name: 'usersDetails',
  set: 'setUsersDetails',
  reset: 'resetUsersDetails',
  resetTo: {},
  saga: 'UsersSaga',
  on: SET_USERS,
  worker: 'fetchUsers',
  guard: 'none',
  isPost: true,
  resetWorker: 'resetUsersConfig',
  resets: [LOGOUT, RESET_USERS, PARTIAL_LOGOUT],
});

/** Shares its name, but none of the actions in use, with the list of cases. */
export const [SalesforceCaseDetailsSlice, SalesforceCaseDetailsSaga] = record<SupportCase>({
  name: 'salesforceCaseDetails',
  set: 'setSalesforceCaseDetails',
  reset: 'resetSalesforceCaseDetails',
  resetTo: {},
  saga: 'SalesforceCaseDetailsSaga',
  on: GET_SALESFORCE_CASE_DETAILS,
  worker: 'fetchSalesforceCaseDetails',
  guard: 'none',
  resetWorker: 'resetSalesforceCaseDetailsConfig',
  resets: [LOGOUT, RESET_SALESFORCE_CASE_DETAILS, PARTIAL_LOGOUT],
});

/** The outcome of closing or reopening a case. */
export const [SalesforceCaseStatusSlice, SalesforceCaseStatusSaga] = record<unknown>({
  name: 'salesforceCaseStatusDetails',
  set: 'setSalesforceCaseStatus',
  reset: 'resetSalesforceCaseStatus',
  resetTo: {},
  saga: 'SalesforceCaseStatusSaga',
  on: SET_SALESFORCE_CASE_STATUS,
  worker: 'updateSalesforceCaseStatus',
  guard: 'none',
  isPost: true,
  resetWorker: 'resetSalesforceCaseStatusConfig',
  resets: [LOGOUT, RESET_SALESFORCE_CASE_STATUS, PARTIAL_LOGOUT],
});

/**
 * `set`, `error` and `reset` name handlers added to the section; `saga`, `on` and `worker` go to
 * the workflow.
 */
interface PostSpec<Member extends string> {
  /** Where the outcome is kept beside the list, until the list is stored anew or reset. */
  member: Member;
  set: string;
  error: string;
  /**
   * Without this name the section gets no handler that clears the outcome alone.
   */
  reset?: string;
  saga: string;
  on: string;
  worker: string;
}

/** Adds to a list's section the outcome of posting to that list, and the workflow that posts. */
function withPosts<Item, Member extends string>(
  list: RequestSection<Stored<Item[]>>,
  { member, set, error, reset, ...spec }: PostSpec<Member>,
) {
  // The member is optional because the list's own handlers store `data` without it.
  type State = RequestState<Stored<Item[]> & { [member in Member]?: Stored<SupportPostReply> }>;
  // Copies `data` first, so the list stays and only the member changes: a body whose reply holds
  // two cases keeps both after a post. `isError` belongs to the whole section, so a failed post
  // sets it even if the list was loaded well, and the next successful post clears it.
  const kept =
    (isError: boolean) =>
    ({ data }: State, outcome: unknown): State => ({
      isLoading: false,
      data: { ...data, [member]: outcome },
      isError,
    });

  // The list's handlers are spread first, so a post handler of the same name would replace one of
  // them. If `reset` is undefined, spreading it adds nothing. The reset handler doesn't remove the
  // member but stores an empty object in it, and clears `isError` as well.
  const slice = {
    name: list.name,
    initialState: list.initialState as State,
    handlers: {
      ...list.handlers,
      [set]: kept(false),
      [error]: kept(true),
      ...(reset && { [reset]: (state: State) => kept(false)(state, {}) }),
    },
  };
  // This slice is a plain object without action creators, so they are built here. The type comes
  // from the list's section, whose name the slice shares; changing one name alone would leave the
  // outcomes without a handler.
  const stored =
    (handler: string) =>
    (payload: unknown): AppAction => ({ type: typeOf(list, handler), payload });
  // The list's own workflow resets the section, posts included. A post goes on beside a newer one: its sender waits.
  const saga = workflow(
    spec.saga,
    onRequest({
      ...spec,
      takes: 'every',
      guard: 'none',
      isPost: true,
      done: stored(set),
      failed: stored(error),
    }),
  );
  // The same order as the pair from `record`, so both are taken apart alike.
  return [slice, saga] as const;
}

/**
 * Kept private because this section lacks the post handlers. The store must get the extended
 * `SalesforceCaseSlice` instead, or the outcomes of posts would be lost.
 */
const [cases, casesSaga] = record<SupportCase[]>({
  name: 'salesforceCaseDetails',
  set: 'setSalesforceCase',
  error: 'setSalesforceCaseError',
  reset: 'resetSalesforceCase',
  resetTo: {},
  saga: 'SalesforceCaseSaga',
  on: GET_SALESFORCE_CASE,
  worker: 'fetchSalesforceCase',
  guard: 'none',
  resetWorker: 'resetSalesforceCaseConfig',
  resets: [LOGOUT, RESET_SALESFORCE_CASE, PARTIAL_LOGOUT],
});

/**
 * Still needed beside the posting saga, which neither loads the list nor resets the section.
 */
export const SalesforceCaseSaga = casesSaga;
/**
 * The outcome is read from `data.postSalesforceCase`. It has its own reset, so a page can clear
 * the last outcome and keep the list.
 */
export const [SalesforceCaseSlice, PostSalesforceCaseSaga] = withPosts(cases, {
  member: 'postSalesforceCase',
  set: 'setPostSalesforceCase',
  error: 'setPostSalesforceCaseError',
  reset: 'resetPostSalesforceCase',
  saga: 'PostSalesforceCaseSaga',
  on: SET_SALESFORCE_CASE,
  worker: 'postSalesforceCase',
});

/**
 * The one request in this module that doesn't set `guard` and so leaves it to the default of
 * `record`.
 */
const [comments, commentsSaga] = record<SupportCaseComment[]>({
  name: 'salesforceCaseCommentsDetails',
  set: 'setSalesforceCaseComments',
  error: 'setSalesforceCaseCommentsError',
  reset: 'resetSalesforceCaseComments',
  resetTo: {},
  saga: 'SalesforceCaseCommentsSaga',
  on: GET_SALESFORCE_CASE_COMMENTS,
  worker: 'fetchSalesforceCaseComments',
  resetWorker: 'resetSalesforceCaseCommentsConfig',
  resets: [LOGOUT, RESET_SALESFORCE_CASE_COMMENTS, PARTIAL_LOGOUT],
});

export const SalesforceCaseCommentsSaga = commentsSaga;
/**
 * Has no `reset`, so the outcome of a post stays until the next post replaces it or the comments
 * are stored anew or reset.
 */
export const [SalesforceCaseCommentsSlice, PostSalesforceCaseCommentsSaga] = withPosts(comments, {
  member: 'postSalesforceCaseComments',
  set: 'setPostSalesforceCaseComments',
  error: 'setPostSalesforceCaseCommentsError',
  saga: 'PostSalesforceCaseCommentsSaga',
  on: SET_SALESFORCE_CASE_COMMENTS,
  worker: 'postSalesforceCaseComments',
});
