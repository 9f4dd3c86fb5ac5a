/** @jest-environment node */
import * as session from '../src/api/builders/session';
import { apiManager } from '../src/api/transport';
import type { ReplyEnvelope } from '../src/api/types/envelope';
import type { Fault } from './service/faults';
import {
  addFault,
  clearFaults,
  expireTokens,
  signIn,
  startSandboxProcess,
  stopSandboxProcess,
} from './testing/sandbox_process';

// Gives the start a minute in place of Jest's default five seconds. The tests share this one
// process, so faults or expired tokens left by one would reach the next.
beforeAll(startSandboxProcess, 60_000);
afterAll(stopSandboxProcess);

test('keeps what a user saves', async () => {
  const department = { locationId: '102', locationName: 'Riverbend North Clinic' };
  await apiManager(
    session.getUserConfigPayload('POST', { OP: { GlobalDepartmentDefaultFilter: department } }),
  );
  const { data } = await apiManager<ReplyEnvelope>(session.getUserConfigPayload());
  // EulaStatus was not sent, so finding it shows that saving one setting keeps the others.
  expect(data.reply).toMatchObject({
    OP: { GlobalDepartmentDefaultFilter: department, EulaStatus: { isAccepted: true } },
  });
});

describe('faults', () => {
  afterEach(clearFaults);

  // Each row holds the title, the fault and the fields that the error must have at least.
  const cases: [name: string, fault: Fault, failure: object][] = [
    ['a status', { status: 500 }, { statusCode: 500 }],
    ['a refusal by the load balancer', { refused: true }, { statusCode: 403, message: 'awselb' }],
    ['expired tokens', { expired: true }, { statusCode: 401 }],
    ['a broken connection', { dropped: true }, { code: 'ECONNRESET' }],
  ];

  test.each(cases)('%s', async (_name, fault, failure) => {
    // With times: 1 the fault is gone after its first hit, so the second call must succeed. A
    // silent retry inside apiManager would use it up and fail the first expectation.
    await addFault({ ...fault, match: 'Practitioners', times: 1 });
    await expect(apiManager(session.getProvidersPayload())).rejects.toMatchObject(failure);
    await expect(apiManager(session.getProvidersPayload())).resolves.toMatchObject({ status: 200 });
  });
});

test('refuses tokens that have expired', async () => {
  await expireTokens();
  await expect(apiManager(session.getProvidersPayload())).rejects.toMatchObject({ statusCode: 401 });
  // Fetches working tokens again, as the old ones stay refused.
  await signIn();
  await expect(apiManager(session.getProvidersPayload())).resolves.toMatchObject({ status: 200 });
});
