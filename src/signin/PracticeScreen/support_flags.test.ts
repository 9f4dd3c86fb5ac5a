/*
 * Tests the exchange of integration flags for production ones in a support sign-in. Of the modules
 * used, only '../flags' is mocked: stored keys still go through the real key code, and the mock of
 * setLDMobileKey shows which key is in use at each point.
 */
import { createFlagKeys, mobileKeys } from '../../../sandbox/service/flag_keys';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../../foundation/session_store';
import appStore from '../../store/app_store';
import { appVersionCheckSlice } from '../../store/session/configuration';
import { connectToLDAndGetAllConfigs, setLDMobileKey } from '../flags';
import { overlayProductionFlags } from './support_flags';

jest.mock('../flags', () => ({ connectToLDAndGetAllConfigs: jest.fn(), setLDMobileKey: jest.fn() }));

const { ldApiKeys, privateKeySetting } = createFlagKeys();
const integration = { UIAM_IDP: 'int', OKTA_REDIRECT_URL: 'int', LIMIT: 1 };
/**
 * PKCE_CLIENT_ID is missing from the integration flags, so it must vanish from the result;
 * OKTA_REDIRECT_URL stands in both, and the production value must win.
 */
const production = { UIAM_IDP: 'prod', PKCE_CLIENT_ID: 'prod', OKTA_REDIRECT_URL: 'prod', LIMIT: 2 };
const clinic = { practiceId: '7', tenantName: 'Clinic' };

const keepKeys = (keys: Record<string, string>) =>
  appStore.dispatch(
    appVersionCheckSlice.actions.setAppVersionCheckResponse({ metaData: { ldApiKeys: keys } }),
  );

beforeEach(() => {
  globalThis.__BUILD_SETTINGS__ = {
    ENVIRONMENT: 'PROD-SUPPORT',
    RSA_PRIVATE_KEY_FOR_LD: privateKeySetting,
    PROD_RSA_PRIVATE_KEY_FOR_LD: privateKeySetting,
  };
  // Written anew each time, because the first test replaces the stored flags.
  write(KEYS.LD_CONFIGS, integration);
  // Clears the recorded calls only; a mock implementation would stay.
  jest.mocked(setLDMobileKey).mockClear();
});
afterAll(() => void (globalThis.__BUILD_SETTINGS__ = undefined));

test('a support sign-in takes the production flags, but its own sign-in settings', async () => {
  keepKeys(ldApiKeys);
  jest.mocked(connectToLDAndGetAllConfigs).mockImplementation(async () => {
    // Checked inside the mock, at the moment of connecting, because the key has been changed back
    // by the time the overlay returns.
    expect(setLDMobileKey).toHaveBeenLastCalledWith(mobileKeys.production);
    write(KEYS.LD_CONFIGS, production);
    return 'fetched';
  });
  expect(await overlayProductionFlags(clinic)).toBe('fetched');
  expect(read(KEYS.LD_CONFIGS)).toEqual({ UIAM_IDP: 'int', OKTA_REDIRECT_URL: 'prod', LIMIT: 2 });
  expect(setLDMobileKey).toHaveBeenLastCalledWith(mobileKeys.integration);
});

test('without production flags later connections use the integration key again', async () => {
  // The app store still holds both keys from the test above, as beforeEach doesn't reset it.
  jest.mocked(connectToLDAndGetAllConfigs).mockResolvedValue('failed');
  expect(await overlayProductionFlags(clinic)).toBe('failed');
  expect(setLDMobileKey).toHaveBeenLastCalledWith(mobileKeys.integration);

  // With no production key the overlay gives up before it connects, which the last expectation
  // confirms.
  keepKeys({ integration: ldApiKeys.integration! });
  jest.mocked(connectToLDAndGetAllConfigs).mockClear();
  expect(await overlayProductionFlags(clinic)).toBe('failed');
  expect(connectToLDAndGetAllConfigs).not.toHaveBeenCalled();
});
