/*
 * Describes the requests for support cases and their comments, and for the account and user behind
 * them. The account is looked up by the stored practice id and the case list by the stored contact
 * id, so the contact has to be in the store before cases are listed. Reads go through get with a
 * form; writes use getApiObject, and of these getUpdateUsersPayload alone names a form.
 */
import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { aList, aRecord } from '../reply_form';
import { getApiObject } from '../request';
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
} from '../types/support';
import {
  getSalesforceAccountIdUrl,
  getSalesforceCaseCommentsUrl,
  getSalesforceCasesUrl,
  getUpdateSalesforceCaseStatusUrl,
  getUpdateUsersUrl,
} from '../urls';
import { get } from './get';

export const getSalesforceAccountIdPayload = () =>
  get(getSalesforceAccountIdUrl(), aList<SupportAccountReply[number]>(), {
    contextId: getValuesFromCommonDataStore(KEYS.PRACTICE_ID),
  });

export const getUpdateUsersPayload = (data?: SupportUserBody) =>
  getApiObject({
    method: 'POST',
    form: aRecord<SupportUserReply>(),
    url: getUpdateUsersUrl(),
    headers: { 'otr-context': LabelConstants.OTR_CONTEXT },
    data,
  });

export const getSalesforceCasesPayload = () =>
  get(getSalesforceCasesUrl(), aList<SupportCase>(), {
    contactId: getValuesFromCommonDataStore(KEYS.SALESFORCE_CONTACT_ID),
  });

/**
 * SupportPostReply informs the compiler alone: without a form, send does not compare the arriving
 * body with it.
 */
export const getPostSalesforceCasesPayload = (data: SupportCaseBody) =>
  getApiObject<SupportPostReply>({ method: 'POST', url: getSalesforceCasesUrl(), data });

/**
 * isPublished is fixed, so a caller cannot ask for unpublished comments here.
 */
export const getSalesforceCaseCommentsPayload = (caseId: string) =>
  get(getSalesforceCaseCommentsUrl(), aList<SupportCaseComment>(), { caseId, isPublished: true });

export const getPostSalesforceCaseCommentsPayload = (data: SupportCaseCommentBody) =>
  getApiObject<SupportPostReply>({ method: 'POST', url: getSalesforceCaseCommentsUrl(), data });

export const getUpdateSalesforceCaseStatusPayload = (caseId: string, data: SupportCaseStatusBody) =>
  getApiObject({ method: 'PUT', url: getUpdateSalesforceCaseStatusUrl(caseId), data });

/**
 * Reads from the URL to which getUpdateSalesforceCaseStatusPayload writes; the method tells them
 * apart.
 */
export const getSalesforceCaseDetailsPayload = (caseId: string) =>
  get(getUpdateSalesforceCaseStatusUrl(caseId), aRecord<SupportCase>());
