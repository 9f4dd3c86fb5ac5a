import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { getApiObject } from '../request';
import type {
  SupportCaseBody,
  SupportCaseCommentBody,
  SupportCaseStatusBody,
  SupportUserBody,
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
  get(getSalesforceAccountIdUrl(), { contextId: getValuesFromCommonDataStore(KEYS.PRACTICE_ID) });

export const getUpdateUsersPayload = (data?: SupportUserBody) =>
  getApiObject({
    method: 'POST',
    url: getUpdateUsersUrl(),
    headers: { 'otr-context': LabelConstants.OTR_CONTEXT },
    data,
  });

export const getSalesforceCasesPayload = () =>
  get(getSalesforceCasesUrl(), { contactId: getValuesFromCommonDataStore(KEYS.SALESFORCE_CONTACT_ID) });

export const getPostSalesforceCasesPayload = (data: SupportCaseBody) =>
  getApiObject({ method: 'POST', url: getSalesforceCasesUrl(), data });

export const getSalesforceCaseCommentsPayload = (caseId: string) =>
  get(getSalesforceCaseCommentsUrl(), { caseId, isPublished: true });

export const getPostSalesforceCaseCommentsPayload = (data: SupportCaseCommentBody) =>
  getApiObject({ method: 'POST', url: getSalesforceCaseCommentsUrl(), data });

export const getUpdateSalesforceCaseStatusPayload = (caseId: string, data: SupportCaseStatusBody) =>
  getApiObject({ method: 'PUT', url: getUpdateSalesforceCaseStatusUrl(caseId), data });

export const getSalesforceCaseDetailsPayload = (caseId: string) =>
  get(getUpdateSalesforceCaseStatusUrl(caseId));
