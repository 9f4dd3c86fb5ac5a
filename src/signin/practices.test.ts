/*
 * Follows a typed user name through keepUser and askForPractices to the query of the practices
 * request, with the transport mocked. The build settings and the device storage decide which
 * environment goes along, so both are cleared after each test.
 */
import { apiManager } from '../api/transport';
import { Storage } from '../foundation/storage';
import { isSupportLoginToBeEnabled } from './session_facts';
import { keepUser } from './LandingScreen/use_landing';
import { askForPractices } from './practices';

jest.mock('../api/transport', () => ({ apiManager: jest.fn(async () => ({ data: {} })), APIManager: {} }));

/**
 * With these settings a name is split at the colon; the test without them sees it kept whole.
 */
const colonBuild = { ENVIRONMENT: 'INTEGRATION', IS_SUPPORT_LOGIN: 'TRUE' };
afterEach(async () => {
  globalThis.__BUILD_SETTINGS__ = undefined;
  await Storage.clearAsyncStorage();
});

/** Types one name after the other, and answers the queries of their practices requests. */
const queriesOf = async (...typed: string[]) => {
  // Forgets the calls of an earlier round in the same test but keeps the mocked reply.
  jest.mocked(apiManager).mockClear();
  // One after the other, since each name is judged against what the one before left in storage.
  for (const name of typed) await askForPractices(await keepUser(name));
  return jest.mocked(apiManager).mock.calls.map(([request]) => request.url.split('?')[1]);
};

test('a support environment goes with its user, and with nobody else', async () => {
  globalThis.__BUILD_SETTINGS__ = colonBuild;
  expect(await queriesOf('User1:prod-support', 'user1')).toEqual(
    Array(2).fill('userName=user1&environment=PROD-SUPPORT'),
  );
  expect(isSupportLoginToBeEnabled()).toBe(true);
  expect(await queriesOf('user2')).toEqual(['userName=user2']);
  expect(isSupportLoginToBeEnabled()).toBe(false);
  // "staging" is no known environment, so the whole text counts as the user name and the colon is
  // sent encoded.
  expect(await queriesOf('user1:staging')).toEqual([`userName=${encodeURIComponent('user1:staging')}`]);
});

test('other builds know no environments, but that of production support', async () => {
  expect(await queriesOf('a:prod-mirror')).toEqual([`userName=${encodeURIComponent('a:prod-mirror')}`]);
  globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT: 'PROD-SUPPORT' };
  // Nothing was typed after the name: the environment comes from the build.
  expect(await queriesOf('a')).toEqual(['userName=a&environment=PROD-SUPPORT']);
  expect(isSupportLoginToBeEnabled()).toBe(true);
});

test('only another user than the last one counts as changed, and has no practice list yet', async () => {
  const changed = [];
  for (const name of ['user1', 'User1', 'user2']) {
    await keepUser(name);
    changed.push([await Storage.getData('isUserIDChanged'), await Storage.getData('Practices List Fetch')]);
    // Marks the list as fetched, so the next round shows whether the mark survives: it does for
    // "User1", the same user in other case, and not for "user2".
    await Storage.storeData('Practices List Fetch', 'true');
  }
  expect(changed).toEqual([
    ['false', 'false'],
    ['false', 'true'],
    ['true', 'false'],
  ]);
});
