import { LUMORA_ANDROID } from '../foundation/event_names';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../foundation/session_store';
import { buildSetting } from '../platform/build_config';
import { isPlayStoreTestUserCredentials } from './demo_account';
import type { ReplyForm } from './reply_form';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE';

export type QueryValue = string | number | boolean | null | undefined;

/** One request to the back end, ready to be sent. It knows the form of its reply; any other counts as a failure. */
export interface ApiObject<Reply = unknown> {
  form?: ReplyForm<Reply>;
  method: HttpMethod;
  url: string;
  data?: unknown;
  headers: Record<string, string>;
  params?: Record<string, QueryValue>;
}

type RequestDescription<Reply> = Omit<ApiObject<Reply>, 'headers'> & { headers?: Record<string, QueryValue> };

/** Headers without a value are not sent; the HTTP stacks refuse any but plain ASCII text in one. */
const withoutUnset = (headers: Record<string, unknown>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers)
      .filter(([, value]) => value !== undefined && value !== null && value !== '')
      .map(([name, value]) => [name, String(value).replace(/[^\x20-\x7e]/g, '?')]),
  );

/** The open patient's location, else the context department. */
export const getValidLocationId = () =>
  getValuesFromCommonDataStore(KEYS.PATIENT_LOCATION_ID) || getValuesFromCommonDataStore(KEYS.MLOVID);

export const getCommonApiHeaders = () =>
  withoutUnset({
    platform: LUMORA_ANDROID,
    'X-DV-APP-Version': getValuesFromCommonDataStore(KEYS.APP_VERSION),
    'X-DV-Device-Info': [KEYS.DEVICE_ID, KEYS.DEVICE_OS, KEYS.DEVICE_NAME]
      .map((key) => getValuesFromCommonDataStore(key) ?? '')
      .join(','),
    mwToken: getValuesFromCommonDataStore(KEYS.MWTOKEN),
    iamToken: getValuesFromCommonDataStore(KEYS.IAMTOKEN),
    locationId: getValidLocationId(),
    idToken: getValuesFromCommonDataStore(KEYS.ID_TOKEN),
    Authorization: getValuesFromCommonDataStore(KEYS.AUTHORIZATION),
    workflow: getValuesFromCommonDataStore(KEYS.CURRENT_ROUTE_NAME),
    sessionId: getValuesFromCommonDataStore(KEYS.SESSION_ID),
  });

export const getCachedTokenHeaders = () =>
  isPlayStoreTestUserCredentials()
    ? { accountId: 'dqavp_sansae_pldyf_txeeie', 'Content-Type': 'application/json' }
    : undefined;

/** The demo account's login body. */
export const getCachedDummyUserData = () =>
  isPlayStoreTestUserCredentials()
    ? { username: buildSetting('DUMMY_TEST_USER_ID'), password: buildSetting('DUMMY_TEST_USER_PASSWORD') }
    : undefined;

/** The headers are those of this moment: a retry builds its request anew, or it would carry expired tokens. */
export const getApiObject = <Reply = unknown>({
  method,
  url,
  data,
  headers,
  params,
  form,
}: RequestDescription<Reply>): ApiObject<Reply> => ({
  method,
  url,
  data,
  headers: { ...getCommonApiHeaders(), ...withoutUnset(headers ?? {}), ...getCachedTokenHeaders() },
  params,
  form,
});
