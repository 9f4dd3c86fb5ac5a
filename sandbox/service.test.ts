/** @jest-environment node */
import { spawn } from 'node:child_process';
import type { ChildProcess } from 'node:child_process';
import axios from 'axios';
import * as patient from '../src/api/builders/patient';
import * as schedule from '../src/api/builders/schedule';
import * as session from '../src/api/builders/session';
import * as support from '../src/api/builders/support';
import type { ApiObject } from '../src/api/request';
import { apiManager } from '../src/api/transport';
import type { ReplyEnvelope } from '../src/api/types/envelope';
import type { InterfaceTokenReply } from '../src/api/types/session';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore as setValue,
} from '../src/foundation/session_store';
import { patients } from './data/patients';
import type { Fault } from './service/faults';

let sandbox: ChildProcess;
let origin = '';

const control = async (path: string, method: 'POST' | 'DELETE', data?: object) =>
  (await axios<unknown>({ url: `${origin}/sandbox/${path}`, method, data })).data;

const signIn = async () => {
  const { reply } = (await control('session', 'POST', {})) as ReplyEnvelope<Required<InterfaceTokenReply>>;
  setValue(KEYS.MWTOKEN, reply?.headers.mwToken ?? null);
  setValue(KEYS.IAMTOKEN, reply?.headers.iamToken ?? null);
  setValue(KEYS.ID_TOKEN, reply?.headers.idToken ?? null);
  setValue(KEYS.AUTHORIZATION, reply?.headers.Authorization ?? null);
  setValue(KEYS.USERID, reply?.headers.userName ?? null);
};

beforeAll(async () => {
  sandbox = spawn('node', ['--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  origin = await new Promise((resolve) => {
    let output = '';
    sandbox.stdout?.on('data', (text) => {
      output += text;
      const address = /http:\S+/.exec(output);
      if (address) resolve(address[0]);
    });
  });
  globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT: 'INTEGRATION', API_URL: origin };
  setValue(KEYS.APP_VERSION, '1.2.0.1');
  setValue(KEYS.PRACTICE_ID, '19501');
  setValue(KEYS.PATIENT_ID_KEY, patients[0]!.patientId);
  setValue(KEYS.MLOVID, '101');
  await signIn();
}, 60_000);

afterAll(() => void sandbox.kill());

const requests: [name: string, build: () => ApiObject][] = [
  ['the practices of a user', () => session.getPracticesPayload('drivera')],
  ['the practitioner record', session.practitionersPayload],
  ['the departments', session.getDepartmentsPayload],
  ['the providers', session.getProvidersPayload],
  ['users and roles', () => session.getUsersAndRolesPayload('101')],
  ['the inbox users', session.getInboxCategoriesedUsersPayload],
  ['the user configuration', session.getUserConfigPayload],
  ['the schedule', () => schedule.appointmentsRequestPayload(true)],
  ['a patient search', () => schedule.patientSearchPayload('a', 'searchTerm')],
  ['a patient', patient.patientPayload],
  ['the permission to open a patient', () => patient.userPermissionPayload(patients[0]!.patientId, '101')],
  ['the support account', support.getSalesforceAccountIdPayload],
];

test.each(requests)('answers the app’s request for %s', async (_name, build) => {
  const { data } = await apiManager<ReplyEnvelope>(build());
  expect(data).toMatchObject({ statusCode: 'SCS', statusMessage: 'Success' });
  if (Array.isArray(data.reply)) expect(data.reply).not.toHaveLength(0);
  else expect(data.reply).toBeTruthy();
});

test('keeps what a user saves', async () => {
  const department = { locationId: '102', locationName: 'Riverbend North Clinic' };
  await apiManager(
    session.getUserConfigPayload('POST', { OP: { GlobalDepartmentDefaultFilter: department } }),
  );
  const { data } = await apiManager<ReplyEnvelope>(session.getUserConfigPayload());
  expect(data.reply).toMatchObject({
    OP: { GlobalDepartmentDefaultFilter: department, EulaStatus: { isAccepted: true } },
  });
});

describe('faults', () => {
  afterEach(() => control('faults', 'DELETE'));

  const cases: [name: string, fault: Fault, failure: object][] = [
    ['a status', { status: 500 }, { statusCode: 500 }],
    ['a refusal by the load balancer', { refused: true }, { statusCode: 403, message: 'awselb' }],
    ['expired tokens', { expired: true }, { statusCode: 401 }],
    ['a broken connection', { dropped: true }, { code: 'ECONNRESET' }],
  ];

  test.each(cases)('%s', async (_name, fault, failure) => {
    await control('faults', 'POST', { ...fault, match: 'Practitioners', times: 1 });
    await expect(apiManager(session.getProvidersPayload())).rejects.toMatchObject(failure);
    await expect(apiManager(session.getProvidersPayload())).resolves.toMatchObject({ status: 200 });
  });
});

test('refuses tokens that have expired', async () => {
  await control('tokens', 'POST', { expire: true });
  await expect(apiManager(session.getProvidersPayload())).rejects.toMatchObject({ statusCode: 401 });
  await signIn();
  await expect(apiManager(session.getProvidersPayload())).resolves.toMatchObject({ status: 200 });
});
