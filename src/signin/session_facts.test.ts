/*
 * Checks what session_facts writes to the session store and to Storage, and how the build decides
 * on support login and the flag key name. The tests share both stores, so a case reads what it or
 * an earlier step wrote. Build settings are placed on globalThis for a case and taken away after
 * it.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import type { BuildSettings } from '../platform/build_config';
import { resetCommonDataStore } from '../session/logout';
import {
  getLDEnvironmentKeyName,
  isSupportLoginToBeEnabled,
  setCommonData,
  setCommonDataToStore,
} from './session_facts';

/**
 * Replaces the whole settings object, so a setting the case doesn't name is absent.
 */
const build = (settings: Partial<BuildSettings>) => void (globalThis.__BUILD_SETTINGS__ = settings);
afterEach(() => void (globalThis.__BUILD_SETTINGS__ = undefined));

const ids = () => [KEYS.SESSION_ID, KEYS.PREV_SESSION_ID, KEYS.DEVICE_ID].map((key) => read(key));

test('an app session lasts until the session store is cleared; the device id outlives it', async () => {
  // Two times are enough for three calls: the first call writes SESSION_ID before it first waits,
  // so the second finds it and returns early. 2000 is left for the session after the reset, which
  // finds 1000 in Storage as the previous id.
  const now = jest.spyOn(Date, 'now').mockReturnValueOnce(1000).mockReturnValueOnce(2000);
  await Promise.all([setCommonDataToStore(), setCommonDataToStore()]);
  const deviceId = read(KEYS.DEVICE_ID);
  expect(deviceId).toMatch(/^[\da-f-]{36}$/);
  expect(await Storage.getData('deviceID')).toBe(deviceId);
  expect(ids()).toEqual(['1000', undefined, deviceId]);
  resetCommonDataStore();
  await setCommonDataToStore();
  expect(ids()).toEqual(['2000', '1000', deviceId]);
  now.mockRestore();
});

test.each([
  ['SALES', '12-Clinic', '12-Clinic'],
  ['SALES', undefined, 'Clinic'],
  ['PRODUCTION', '12-Clinic', 'Clinic'],
])('in %s a practice labelled %s is kept as %s', async (ENVIRONMENT, supportTenantName, kept) => {
  build({ ENVIRONMENT });
  await setCommonData({ practiceId: '12', tenantName: 'Clinic', tenantCode: 'c', supportTenantName });
  expect(await Storage.getData('tenantName')).toBe(kept);
  expect([read(KEYS.TENANT_NAME), read(KEYS.NEW_TENANT_CODE)]).toEqual(['Clinic', 'c']);
});

// Only the exact text TRUE switches support login on, and then only for PROD-SUPPORT; a
// PROD-SUPPORT build takes any environment that isn't empty.
test.each([
  [{ ENVIRONMENT: 'PROD-SUPPORT' }, 'PROD-MIRROR', true, 'integration'],
  [{ ENVIRONMENT: 'PROD-SUPPORT' }, '', false, 'integration'],
  [{ ENVIRONMENT: 'INTEGRATION', IS_SUPPORT_LOGIN: 'TRUE' }, 'PROD-SUPPORT', true, 'integration'],
  [{ ENVIRONMENT: 'INTEGRATION', IS_SUPPORT_LOGIN: 'TRUE' }, 'PROD-MIRROR', false, 'integration'],
  [{ ENVIRONMENT: 'INTEGRATION', IS_SUPPORT_LOGIN: 'true' }, 'PROD-SUPPORT', false, 'integration'],
  [{ ENVIRONMENT: 'PRODUCTION' }, 'PROD-SUPPORT', false, 'production'],
  [{}, 'PROD-SUPPORT', false, ''],
])('a build with %j and the support environment "%s"', (settings, environment, isSupport, keyName) => {
  build(settings);
  write(KEYS.CURRENT_SUPPORT_ENVIRONMENT, environment);
  expect([isSupportLoginToBeEnabled(), getLDEnvironmentKeyName()]).toEqual([isSupport, keyName]);
});
