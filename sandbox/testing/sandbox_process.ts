/*
 * Runs the sandbox as a child process for tests and steers it over HTTP. Starting it waits for the
 * address it prints, points the app's build settings at that address and fills the session store
 * with fresh tokens. The address and the process are kept in module variables, so the control
 * calls work only after the start has finished, and one sandbox is tracked at a time.
 */
import { spawn } from 'node:child_process';
import type { ChildProcess } from 'node:child_process';
import axios from 'axios';
import type { ReplyEnvelope } from '../../src/api/types/envelope';
import type { InterfaceTokenReply } from '../../src/api/types/session';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore as setValue,
} from '../../src/foundation/session_store';
import { demoAccount } from '../data/accounts';
import { practiceIds } from '../data/practices';
import type { Fault } from '../service/faults';

let running: ChildProcess | undefined;
let origin = '';

/**
 * Axios rejects on an error status, so a refused control call fails the test that made it.
 */
const control = async (path: string, method: 'POST' | 'DELETE', data?: object) =>
  (await axios<unknown>({ url: `${origin}/sandbox/${path}`, method, data })).data;

export const addFault = (fault: Fault) => control('faults', 'POST', fault);
export const clearFaults = () => control('faults', 'DELETE');
export const expireTokens = () => control('tokens', 'POST', { expire: true });

/** Gives the app's session store what a sign-in leaves in it. */
export const signIn = async () => {
  const { reply } = (await control('session', 'POST', {})) as ReplyEnvelope<Required<InterfaceTokenReply>>;
  // A missing reply stores null rather than undefined.
  setValue(KEYS.MWTOKEN, reply?.headers.mwToken ?? null);
  setValue(KEYS.IAMTOKEN, reply?.headers.iamToken ?? null);
  setValue(KEYS.ID_TOKEN, reply?.headers.idToken ?? null);
  setValue(KEYS.AUTHORIZATION, reply?.headers.Authorization ?? null);
  setValue(KEYS.USERID, reply?.headers.userName ?? null);
  setValue(KEYS.APP_VERSION, '1.2.0.1');
  setValue(KEYS.PRACTICE_ID, practiceIds.main);
  setValue(KEYS.MLOVID, '101');
};

/** Starts a sandbox on a free port, in a process of its own as its packages are no match for Jest, and signs in. */
export const startSandboxProcess = async () => {
  const child = spawn('node', ['--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Noted before the wait, so that the process can be stopped even if no address ever comes.
  running = child;
  origin = await new Promise((resolve, reject) => {
    let output = '';
    // Ends the wait if the process dies early. Once the address has resolved the promise, a later
    // exit changes nothing.
    child.once('exit', () => reject(new Error('The sandbox has stopped.')));
    child.stdout.on('data', (text) => {
      output += text;
      const address = /http:\S+/.exec(output);
      if (address) resolve(address[0]);
    });
  });
  globalThis.__BUILD_SETTINGS__ = {
    ENVIRONMENT: 'INTEGRATION',
    API_URL: origin,
    DEMO_API_URL: origin,
    DUMMY_TEST_USER_ID: demoAccount.id,
    DUMMY_TEST_USER_PASSWORD: demoAccount.password,
  };
  // Needs `origin`, so it comes last.
  await signIn();
};

/**
 * Sends the signal without waiting for the exit, and does nothing if no process was started.
 */
export const stopSandboxProcess = () => void running?.kill();
