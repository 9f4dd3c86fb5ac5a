/*
 * Keeps the lists of the inbox, each in a section of its own. The action that asks for a page
 * carries both the API request and, under the name of the list, the items already shown;
 * `pageRequest` takes out the first and `withPage` joins the second with the reply. Most lists get
 * this from `inboxList`, which adds both functions to a `record`. The follow-up list is put
 * together by hand from a section and a workflow, because it also tracks its loading, but it uses
 * the same two functions.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import type { ApiObject } from '../../api/request';
import type { InboxBucketItem } from '../../api/types/inbox';
import {
  GET_ADMIN_PHONE_MESSAGES_LIST,
  GET_CLINICAL_DOCUMENTS_LIST,
  GET_LABS_AND_IMAGING,
  GET_NEED_FOLLOW_UP,
  GET_ORDER_RX_AUTH_LIST,
  GET_PATIENT_CASES,
  GET_PATIENT_ENCOUNTER_DETAILS,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_ADMIN_PHONE_MESSAGES_LIST,
  RESET_CLINICAL_DOCUMENTS_LIST,
  RESET_NEED_FOLLOW_UP,
  RESET_ORDER_RX_AUTH_LIST,
} from '../core/action_types';
import { record } from '../core/record';
import { onRequest, type Body } from '../core/request';
import { section } from '../core/section';
import type { Stored } from '../core/stored';
import { onReset, workflow } from '../core/workflow';
import { getSortedListData } from './sorting';

/*
 * Each category of the inbox is a list that grows page by page. A request brings along the items on the screen, none
 * for the first page, and the section then holds these with the new page after them.
 */

type InboxList = Stored<InboxBucketItem[]>;

/**
 * Gives undefined, and doesn't throw, when the action has no `combinedPayload` or that has no
 * `payload`.
 */
const pageRequest = (action: UnknownAction) =>
  (action as { combinedPayload?: { payload?: ApiObject } }).combinedPayload?.payload;

/**
 * Only the new page is sorted; the items shown keep their places, so the list doesn't jump while
 * the user scrolls. With A and B shown and a reply of C from 1 May and D from 3 May, the result is
 * A, B, D, C. An item that is in both parts appears twice.
 */
const withPage =
  (list: string) =>
  (body: Body, action: UnknownAction): InboxList => {
    // The items come from the action, not from the section, so the result depends on what was
    // shown when the page was requested.
    const shown = (action.combinedPayload as Record<string, { previous: InboxBucketItem[] }>)[list];
    // A first page must still send `{ previous: [] }` under the list's name. Leaving the member
    // out stops here with the name of the list, not with a vague error on the next line.
    if (!shown) throw new Error(`The page request doesn't say which ${list} are shown`);
    // The other members of the body are kept as they came. A reply that isn't an array counts as
    // an empty page, which leaves just the items shown.
    return { ...body, reply: [...shown.previous, ...getSortedListData<InboxBucketItem>(body.reply)] };
  };

/**
 * Derived from the parameter of `record`, so options added there are accepted here too. The two
 * left out are those that `inboxList` sets itself.
 */
type ListSpec<Field extends string> = Omit<
  Parameters<typeof record<InboxBucketItem[], Field>>[0],
  'request' | 'keeps'
>;

/** `list` names the member of the request that brings along the items shown. */
const inboxList = <Field extends string>(list: string, spec: ListSpec<Field>) =>
  record<InboxBucketItem[], Field>({ ...spec, request: pageRequest, keeps: withPage(list) });

/**
 * The request names this list `encounters` while the section stores it as `encounterDetails`; in
 * the other lists here the two names are the same.
 */
export const [EncountersSlice, EncountersSaga] = inboxList('encounters', {
  name: 'patientEncountersDetails',
  field: 'encounterDetails',
  set: 'setPatientEncounterDetails',
  error: 'setPatientEncounterDetailsError',
  reset: 'resetPatientEncounterDetails',
  resetTo: {},
  saga: 'EncountersSaga',
  on: GET_PATIENT_ENCOUNTER_DETAILS,
  worker: 'fetchPatientEncounters',
  resetWorker: 'resetPatientEncounters',
});

export const [patientCasesSlice, patientCasesSaga] = inboxList('patientCases', {
  name: 'PatientCases',
  field: 'patientCases',
  set: 'setPatientCases',
  error: 'setPatientCasesError',
  reset: 'resetPatientCases',
  saga: 'patientCasesSaga',
  on: GET_PATIENT_CASES,
  worker: 'fetchPatientCases',
  resetWorker: 'resetPatientCasesDetails',
});

export const [labsAndImagingSlice, labsAndImagingSaga] = inboxList('labsAndImaging', {
  name: 'LabsAndImaging',
  field: 'labsAndImaging',
  set: 'setLabsAndImaging',
  error: 'setLabsAndImagingError',
  reset: 'resetLabsAndImaging',
  resetTo: {},
  saga: 'labsAndImagingSaga',
  on: GET_LABS_AND_IMAGING,
  worker: 'fetchLabsAndImaging',
  resetWorker: 'resetLabsAndImagingListData',
});

/**
 * Names its own reset type, so that the list can be emptied without a logout.
 */
export const [OrderRXAuthSlice, OrderRXAuthSaga] = inboxList('orderRXAuth', {
  name: 'OrderRXAuth',
  field: 'orderRXAuth',
  set: 'setOrderRXAuth',
  error: 'setOrderRXAuthError',
  reset: 'resetOrderRXAuth',
  saga: 'OrderRXAuthSaga',
  on: GET_ORDER_RX_AUTH_LIST,
  worker: 'fetchOrderRXAuth',
  resetWorker: 'resetOrderRXAuthData',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_ORDER_RX_AUTH_LIST],
});

export const [AdminPhoneMessagesSlice, AdminPhoneMessagesSaga] = inboxList('adminPhoneMessages', {
  name: 'AdminPhoneMessages',
  field: 'adminPhoneMessages',
  set: 'setAdminPhoneMessages',
  error: 'setAdminPhoneMessagesError',
  reset: 'resetAdminPhoneMessages',
  saga: 'AdminPhoneMessagesSaga',
  on: GET_ADMIN_PHONE_MESSAGES_LIST,
  worker: 'fetchAdminPhoneMessages',
  resetWorker: 'resetAdminPhoneMessagesData',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_ADMIN_PHONE_MESSAGES_LIST],
});

/** No screen asks for these yet. */
export const [clinicalDocumentsSlice, ClinicalDocumentsSaga] = inboxList('clinicalDocuments', {
  name: 'ClinicalDocuments',
  field: 'clinicalDocuments',
  set: 'setClinicalDocuments',
  error: 'setClinicalDocumentsError',
  reset: 'resetClinicalDocuments',
  saga: 'ClinicalDocumentsSaga',
  on: GET_CLINICAL_DOCUMENTS_LIST,
  worker: 'fetchClinicalDocuments',
  resetWorker: 'resetClinicalDocumentsData',
  resets: [LOGOUT, PARTIAL_LOGOUT, RESET_CLINICAL_DOCUMENTS_LIST],
});

/**
 * Before a request both `isLoading` and `isApiComplete` are false, during one only the first is
 * true, and after it only the second, whether it succeeded or not. `isError` tells these two
 * outcomes apart.
 */
interface NeedFollowUpState {
  isLoading: boolean;
  isApiComplete: boolean;
  needFollowUp: InboxList;
  isError: boolean;
}

/**
 * Replaces the whole state. On failure the failure takes the place of the list, so the items held
 * before are gone from the section.
 */
const followUpSettled =
  (isError: boolean) =>
  (_: NeedFollowUpState, needFollowUp: InboxList): NeedFollowUpState => ({
    isLoading: false,
    isApiComplete: true,
    needFollowUp,
    isError,
  });

/**
 * Serves as the initial state, as the base for a loading state and as the reset handler.
 */
const noFollowUp = (): NeedFollowUpState => ({
  isLoading: false,
  isApiComplete: false,
  needFollowUp: {},
  isError: false,
});

/** The one list that marks itself as loading, by the type that also sends its request. */
export const needFollowUpSlice = section('needFollowUp', noFollowUp(), {
  // Keeps the present list while the next page loads, but clears the completion and error flags of
  // the previous request.
  getNeedFollowUp: ({ needFollowUp }) => ({ ...noFollowUp(), needFollowUp, isLoading: true }),
  setNeedFollowUpSuccess: followUpSettled(false),
  setNeedFollowUpFailure: followUpSettled(true),
  resetNeedFollowUp: noFollowUp,
});

const followUp = needFollowUpSlice.actions;
const withFollowUps = withPage('needFollowUp');

/**
 * RESET_NEED_FOLLOW_UP only outdates a request under way in this workflow; the reset worker below
 * answers to the two logout types alone.
 */
export const needFollowUpSaga = workflow(
  'needFollowUpSaga',
  onRequest({
    on: GET_NEED_FOLLOW_UP,
    worker: 'fetchNeedFollowUp',
    request: pageRequest,
    // The action is passed on along with the body because it holds the items shown.
    done: (body, action) => followUp.setNeedFollowUpSuccess(withFollowUps(body, action)),
    // The failure is stored as it is, without the items shown. The cast is there because it goes
    // into the member that otherwise holds the list.
    failed: (failure) => followUp.setNeedFollowUpFailure(failure as InboxList),
    settles: true,
    outdatedBy: [RESET_NEED_FOLLOW_UP],
  }),
  onReset('resetNeedFollowUpListData', [LOGOUT, PARTIAL_LOGOUT], followUp.resetNeedFollowUp),
);
