/*
 * Describes the requests that open and keep a session: tokens, version check, practices, staff
 * lists, the user's settings and events. The token exchange and the token refresh share
 * practiceHeaders, which reads the tenant and the practice from the common data store, so what the
 * store holds when they are built decides whom they are for. Requests with their own headers, a
 * body or a method other than GET go straight to getApiObject, while the plain reads use get with
 * the form of their reply.
 */
import { shouldFetchIntAndProdLDkeyInPracticesApi } from '../../foundation/build_switches';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../foundation/session_store';
import { getMajorVersionOfApp } from '../../foundation/utilities';
import { encodeValue } from '../encoding';
import { getAPIURL } from '../endpoints';
import { aList, aRecord } from '../reply_form';
import { getApiObject, getCachedDummyUserData, type HttpMethod } from '../request';
import type { PracticesReply } from '../types/practices';
import type { DepartmentRecord, ProviderRecord } from '../types/schedule';
import type {
  InboxUserCategoriesReply,
  PractitionerRecord,
  UserConfigPostBody,
  UserConfigReply,
} from '../types/session';
import {
  getCachedDummyUserTokenUrl,
  getDeleteUserUrl,
  getDepartmentsUrl,
  getInboxCategoriesedUsersUrl,
  getPracticesUrl,
  getPractitionerUrl,
  getProvidersUrl,
  getUserConfigUrl,
} from '../urls';
import { get } from './get';

/**
 * A function rather than a constant, so that a token request carries the tenant and practice
 * stored at that moment, also after a switch of practice.
 */
const practiceHeaders = () => ({
  accountId: getValuesFromCommonDataStore(KEYS.TENANT_CODE),
  'Content-Type': 'application/json',
  practiceid: getValuesFromCommonDataStore(KEYS.PRACTICE_ID),
  newAccountId: getValuesFromCommonDataStore(KEYS.NEW_TENANT_CODE),
});

/** Exchanges the identity provider's tokens for the interface token, at sign-in and at each renewal. */
export const tokenRequestPayload = (accessToken?: string | null, idToken?: string | null) =>
  getApiObject({
    method: 'POST',
    url: getAPIURL('GET_TOKEN'),
    headers: practiceHeaders(),
    data: { token_type: 'Bearer', access_token: accessToken, id_token: idToken },
  });

/**
 * The refresh token travels as a header beside those of the practice and there is no body, whereas
 * tokenRequestPayload puts its tokens in the body.
 */
export const refreshTokenApiPayload = (refreshToken: string) =>
  getApiObject({
    method: 'POST',
    url: getAPIURL('GET_REFRESH_TOKEN'),
    headers: { ...practiceHeaders(), refreshToken },
  });

export const getCachedDummyUserPayload = () =>
  getApiObject({ method: 'POST', url: getCachedDummyUserTokenUrl(), data: getCachedDummyUserData() });

/**
 * Both keys lead to the same path; the impersonation one adds isPracticeImpersonate=true to it.
 */
export const getVersionCheckPayload = () =>
  getApiObject({
    method: 'GET',
    url: getAPIURL(
      shouldFetchIntAndProdLDkeyInPracticesApi() ? 'GET_VERSION_CHECK_IMPERSONATION' : 'GET_VERSION_CHECK',
    ),
    headers: { 'X-DV-APP-Version': getMajorVersionOfApp() },
  });

/**
 * The user comes from the arguments and none of practiceHeaders is sent, so no stored practice is
 * needed for these headers.
 */
export const getPracticesPayload = (userName: string, environment?: string | null) =>
  getApiObject({
    method: 'GET',
    url: getPracticesUrl(userName, environment),
    form: aRecord<PracticesReply>('enterpriseList'),
    headers: {
      'Content-Type': 'application/json',
      'Access-Control-Allow-Origin': '*',
      accept: 'application/json',
      'accept-language': 'en-GB,en;q=0.9',
    },
  });

/**
 * The user id is read at the call, so USERID has to be stored before this request is built.
 */
export const practitionersPayload = () =>
  get(getPractitionerUrl(getValuesFromCommonDataStore(KEYS.USERID)), aRecord<PractitionerRecord>());

export const getDepartmentsPayload = () => get(getDepartmentsUrl(), aList<DepartmentRecord>());

export const getProvidersPayload = () => get(getProvidersUrl(), aList<ProviderRecord>());

/**
 * Asks the same URL as getProvidersPayload; the parameters alone tell the two requests apart.
 */
export const getUsersAndRolesPayload = (locationId?: string) =>
  get(getProvidersUrl(), aList<ProviderRecord>(), { isDadezaR: true, locationId });

export const getInboxCategoriesedUsersPayload = () =>
  get(getInboxCategoriesedUsersUrl(), aRecord<InboxUserCategoriesReply>('corviaUsers', 'practiceRoles'));

/**
 * Reads and writes share one URL. A GET names a form, so send refuses an answer of another shape;
 * any other method names none, and its answer is accepted as it comes.
 */
export const getUserConfigPayload = (method: HttpMethod = 'GET', data?: UserConfigPostBody) =>
  getApiObject({
    method,
    url: getUserConfigUrl(),
    data,
    form: method === 'GET' ? aRecord<UserConfigReply>() : undefined,
  });

export const getDeleteUserPayload = () => getApiObject({ method: 'DELETE', url: getDeleteUserUrl() });

/** The events endpoint takes a form with one field, which holds a list of one event. */
export const eventPayload = (event: object) =>
  getApiObject({
    method: 'POST',
    url: getAPIURL('GET_EVENTAPI_URL'),
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    data: `e=${encodeValue(JSON.stringify([event]))}`,
  });
