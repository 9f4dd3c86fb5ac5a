/*
 * Runs one HTTP server on the loopback address that plays the app's backend, the flag service and
 * the identity provider, and serves the app itself. Requests are tried in that order, and what
 * nobody else answers goes to the app's files. All parts share one world with its sessions, faults
 * and keys. They need the server's address to be built, so the server listens first and holds
 * early requests until the parts are ready.
 */
import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { demoAccount } from './data/accounts';
import { practices } from './data/practices';
import { routes } from './routes';
import { createAppFiles } from './service/app_files';
import type { AppSource } from './service/app_files';
import { answerFlagClient } from './service/flag_service';
import { startIdentityProvider } from './service/identity';
import { createRouter, failure, readBody, Refusal, send, success, Content } from './service/router';
import type { Session } from './service/sessions';
import { createWorld } from './world';
import type { World } from './world';

/** The build settings with which the app talks to this sandbox. */
const settingsFor = ({ origin, flagKeys }: World) => ({
  ENVIRONMENT: 'INTEGRATION',
  API_URL: origin,
  DEMO_API_URL: origin,
  DEMO_PRACTICE_NAME: practices[0]!.tenantName,
  CONTACT_SUPPORT_URL: `${origin}/sandbox/help/contact-support`,
  DUMMY_TEST_USER_ID: demoAccount.id,
  DUMMY_TEST_USER_NAME: demoAccount.name,
  DUMMY_TEST_USER_PASSWORD: demoAccount.password,
  RSA_PRIVATE_KEY_FOR_LD: flagKeys.privateKeySetting,
  PROD_RSA_PRIVATE_KEY_FOR_LD: flagKeys.privateKeySetting,
  FLAGS_BASE_URI: origin,
  FLAGS_STREAM_URI: origin,
  FLAGS_EVENTS_URI: origin,
});

const find = createRouter(routes);
/**
 * Tested at the start of the request's address. What matches ends in answerService, even when no
 * route fits, and never reaches the identity provider or the app's files.
 */
const servicePaths = /^\/(mwinterface|mwapi|sfinterface|eventservice|sandbox)/;

/** What can be asked for before the user has an interface token. */
const openPaths = /\/(public\/|private\/mwtoken$|Login$)|^\/(eventservice|sandbox)\//;

const checkCommonHeaders = ({ headers }: IncomingMessage) => {
  if (headers.platform !== 'lumora_android')
    throw new Refusal(400, 'The header "platform" is missing or wrong.');
  // Names the first missing header only; an empty value counts as missing.
  const missing = ['x-dv-app-version', 'x-dv-device-info'].find((name) => !headers[name]);
  if (missing) throw new Refusal(400, `The header "${missing}" is missing.`);
};

const answerService = async (world: World, request: IncomingMessage, response: ServerResponse) => {
  const { method = 'GET', headers } = request;
  const url = new URL(request.url ?? '/', world.origin);
  const isControl = url.pathname.startsWith('/sandbox/');
  // Faults come before routing and the header check, so they strike unknown paths too. Control
  // requests are exempt, as a fault without a match would otherwise hit them as well.
  if (!isControl && (await world.faults.strike(method, url.pathname + url.search, response))) return;
  try {
    const found = find(method, url.pathname);
    if (!found) throw new Refusal(404, `The sandbox knows no ${method} ${url.pathname}.`);
    if (!isControl) checkCommonHeaders(request);
    // Inside the try, so that an error thrown while the session is looked up becomes a failure
    // reply like one from the handler.
    const session = openPaths.test(url.pathname) ? undefined : world.sessions.of(headers);
    const reply = await found.handler({
      world,
      method,
      path: url.pathname,
      params: found.params,
      query: url.searchParams,
      headers,
      body: await readBody(request),
      // A getter, so that handlers of open paths run without a session and only reading it throws.
      // A handler that destructures session in its parameters already reads it.
      get session(): Session {
        if (!session) throw new Error(`${url.pathname} is open to everyone and has no session.`);
        return session;
      },
    });
    // Plain values are wrapped by success; a Content goes out as it is, which lets a handler
    // choose its own type and status.
    send(response, reply instanceof Content ? reply : success(reply));
  } catch (error) {
    send(response, failure(error));
  }
};

/** Lets pages of other addresses, as the bundler's own, talk to the sandbox. */
const allowOtherOrigins = ({ headers }: IncomingMessage, response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', headers.origin ?? '*');
  // Browsers hide most headers from scripts of another origin unless they are listed here. The
  // server header is the one by which faults.ts marks a refusal by the load balancer.
  response.setHeader('access-control-expose-headers', '*, server, x-request-id');
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE, REPORT');
  response.setHeader('access-control-allow-headers', headers['access-control-request-headers'] ?? '*');
  response.setHeader('access-control-max-age', '600');
};

export interface SandboxOptions extends AppSource {
  /** A free one when left out. */
  port?: number;
}

type Answer = (request: IncomingMessage, response: ServerResponse) => Promise<unknown>;

export const startSandbox = async ({ port = 0, ...app }: SandboxOptions = {}) => {
  // Its parts need the address first, so a page that is already waiting for it may ask before they are there.
  let open!: (answer: Answer) => void;
  // The executor runs at once, so open is assigned before it is used. Once resolved, the promise
  // serves both the waiting requests and all later ones.
  const opened = new Promise<Answer>((resolve) => (open = resolve));
  const server = createServer((request, response) => {
    opened
      .then((answer) => answer(request, response))
      .catch((error: unknown) => {
        // With the headers already out no failure reply can follow, so the connection is cut
        // instead.
        if (response.headersSent) response.destroy();
        else send(response, failure(error));
      });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  // With port 0 the system picks the port, so the address is known only after listening.
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  const world = createWorld(origin);
  const answerIdentity = await startIdentityProvider(world);
  const files = createAppFiles(app, settingsFor(world));

  open(async (request, response) => {
    if (servicePaths.test(request.url ?? '') || request.method === 'OPTIONS')
      allowOtherOrigins(request, response);
    // Preflights end here, before any fault can strike, so they do not use up a fault's times.
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    if (servicePaths.test(request.url ?? '')) return answerService(world, request, response);
    if (/^\/(msdk|meval|mobile)/.test(request.url ?? '')) {
      allowOtherOrigins(request, response);
      // A fault that only delays returns false after its wait, and the request is then answered as
      // usual.
      if (await world.faults.strike(request.method ?? 'GET', request.url ?? '', response)) return;
      if (answerFlagClient(world, request, response)) return;
    }
    if (await answerIdentity(request, response)) return;
    return files.answer(request, response);
  });
  server.on('upgrade', files.upgrade);

  return {
    origin,
    world,
    close: () => {
      // Closing waits for open connections, and the flag service's event streams do not end by
      // themselves, so they are cut first.
      server.closeAllConnections();
      return new Promise<void>((resolve) => void server.close(() => resolve()));
    },
  };
};

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
