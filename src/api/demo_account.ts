import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../foundation/session_store';
import { buildSetting } from '../platform/build_config';

/** A build without a demo account has empty settings, which must match nobody. */
const matches = (
  setting: 'DUMMY_TEST_USER_NAME' | 'DUMMY_TEST_USER_ID' | 'DUMMY_TEST_USER_PASSWORD',
  text?: string | null,
) => Boolean(text) && text === buildSetting(setting);

/** Whether a typed user name is the account with which the app stores' reviewers sign in. */
export const isPlayStoreTestUser = (userName?: string | null) => {
  const name = userName?.toLowerCase();
  return matches('DUMMY_TEST_USER_NAME', name) || matches('DUMMY_TEST_USER_ID', name);
};

/** Whether the demo account is signed in. */
export const isPlayStoreTestUserCredentials = () =>
  getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.IS_PLAY_STORE_APP_USER) === true;

export const isValidTestUsernameAndPassword = (userName?: string | null, password?: string | null) =>
  matches('DUMMY_TEST_USER_ID', userName?.trim()) && matches('DUMMY_TEST_USER_PASSWORD', password?.trim());

export const getMockedGreetings = () => 'Welcome';

export const getMockedUserInitials = () => ({ firstName: 'T', lastName: 'U' });
