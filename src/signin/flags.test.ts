/*
 * Drives the flag connection against a fake client whose replies each test releases by hand, so
 * that it can act while a connection is still waiting. The mobile key, the current client and the
 * turn counter live in the module under test and outlast a test; beforeEach clears only the fake
 * and the stored flags. The first test therefore has to run before the others: it sets the key,
 * without which a fetch fails at once.
 */
import { createFlagKeys } from '../../sandbox/service/flag_keys';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { createFlagClient, type FlagClient, type FlagContext } from '../platform/flag_client';
import { recorded } from '../platform/recorder';
import { createLDCryptoKey } from './flag_key';
import { closeExistingLDInstance, connectToLDAndGetAllConfigs } from './flags';

// The code under test loads this module by a dynamic import when it connects; the mock covers that
// as well as the import above.
jest.mock('../platform/flag_client', () => ({ createFlagClient: jest.fn() }));

const { ldApiKeys, privateKeySetting } = createFlagKeys();
const tenant = { practiceId: '19501', newTenantCode: 'river' };

/** Clients whose service answers when the test says so, in the order of their making. */
interface Connection {
  context?: FlagContext;
  answer: (flags: Record<string, unknown>) => void;
  refuse: () => void;
  close: jest.Mock;
}
const connections: Connection[] = [];

const connect = (): FlagClient => {
  let flags = {};
  // Until identify runs, answer and refuse do nothing. A test has to await settled() first, or its
  // reply is lost and the fetch never ends.
  const connection: Connection = { answer: () => {}, refuse: () => {}, close: jest.fn(async () => {}) };
  connections.push(connection);
  return {
    identify: (context) =>
      new Promise((resolve, reject) => {
        Object.assign(connection, { context, refuse: () => reject(new Error('down')) });
        connection.answer = (answered) => {
          flags = answered;
          resolve();
        };
      }),
    allFlags: () => flags,
    close: connection.close,
  };
};

const settled = () => new Promise((resolve) => setImmediate(resolve));
const fetchGlobal = () => connectToLDAndGetAllConfigs({ isGlobal: true });

beforeAll(async () => {
  // No key has been set yet, so this fails before a client is made.
  expect(await fetchGlobal()).toBe('failed');
  globalThis.__BUILD_SETTINGS__ = {
    RSA_PRIVATE_KEY_FOR_LD: privateKeySetting,
    PROD_RSA_PRIVATE_KEY_FOR_LD: '77,73',
  };
});
afterAll(() => void (globalThis.__BUILD_SETTINGS__ = undefined));

beforeEach(() => {
  // Emptied in place, since connect pushes to this same array. Index 0 is then the first
  // connection of the test at hand.
  connections.length = 0;
  jest.mocked(createFlagClient).mockReset().mockImplementation(connect);
  write(KEYS.LD_CONFIGS, null);
  write(KEYS.LD_CONFIGS_GLOBAL, null);
});

test('the key that the service sends encrypted opens the flag service; one that can’t be opened leaves its reason in the log', async () => {
  expect(await createLDCryptoKey(ldApiKeys.integration!)).toBe(true);
  expect(await createLDCryptoKey('bm9uc2Vuc2U=')).toBe(false);
  expect(await createLDCryptoKey(ldApiKeys.production!, true)).toBe(false);
  expect(recorded).toContainEqual(
    expect.objectContaining({ error: new Error('The private key ends too early') }),
  );
  // Its identify is never answered, so awaiting it would hang. The key that the client gets shows
  // that the two failed openings left the first one in place.
  void fetchGlobal();
  await settled();
  expect(createFlagClient).toHaveBeenCalledWith('mob-sandbox-integration');
});

test('each scope has its own context and its own flags', async () => {
  write(KEYS.USERID, 'pat');
  const global = fetchGlobal();
  await settled();
  connections[0]!.answer({ A: 1 });
  expect(await global).toBe('fetched');
  const practice = connectToLDAndGetAllConfigs({ isGlobal: false, tenant });
  await settled();
  expect(connections[0]!.close).toHaveBeenCalled();
  connections[1]!.answer({ B: 2 });
  expect(await practice).toBe('fetched');

  expect(connections[0]!.context).toMatchObject({ kind: 'context', anonymous: true });
  expect(connections[0]!.context).not.toHaveProperty('key');
  expect(connections[1]!.context).toMatchObject({ key: 'pat', contextCode: 'river', practiceId: '19501' });
  expect([read(KEYS.LD_CONFIGS_GLOBAL), read(KEYS.LD_CONFIGS)]).toEqual([{ A: 1 }, { B: 2 }]);
});

test.each([
  ['no flags', (connection: Connection) => connection.answer({})],
  ['no connection', (connection: Connection) => connection.refuse()],
])('%s is a failure, and the flags held before stay', async (_, end) => {
  write(KEYS.LD_CONFIGS_GLOBAL, { A: 1 });
  const fetching = fetchGlobal();
  await settled();
  end(connections[0]!);
  expect(await fetching).toBe('failed');
  expect(read(KEYS.LD_CONFIGS_GLOBAL)).toEqual({ A: 1 });
});

test('flags of a practice that was left, or that a logout overtook, are dropped', async () => {
  const practice = (practiceId: string) =>
    connectToLDAndGetAllConfigs({ isGlobal: false, tenant: { ...tenant, practiceId } });
  // With the turn counter at n, the first fetch holds n+1 and the second n+2, so the answer to the
  // first finds another turn and is dropped. Closing moves on to n+3, which drops the second.
  const first = practice('1');
  await settled();
  const second = practice('2');
  await settled();
  connections[0]!.answer({ OF: 1 });
  expect(await first).toBe('dropped');
  await closeExistingLDInstance();
  connections[1]!.answer({ OF: 2 });
  expect(await second).toBe('dropped');
  expect(read(KEYS.LD_CONFIGS)).toBeNull();
  // A client is forgotten before it is closed, so a later closing can't reach it again.
  expect(connections.every(({ close }) => close.mock.calls.length === 1)).toBe(true);
});
