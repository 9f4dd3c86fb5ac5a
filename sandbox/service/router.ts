import { randomUUID } from 'node:crypto';
import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';
import type { ReplyEnvelope } from '../../src/api/types/envelope';
import type { World } from '../world';
import type { Session } from './sessions';

export interface Call {
  world: World;
  method: string;
  path: string;
  /** The named parts of the route's path. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The parsed JSON body, or the text of any other. */
  body: unknown;
  /** The signed-in user; asking for it on a route that needs no token is a fault of the route. */
  session: Session;
}

/**
 * What a route answers with: a value travels in the service's envelope, a Content as it is. Paths start with
 * the context they belong to, and a part in colons is a parameter: 'GET interface/Patients/:patientId'.
 */
export type Handler = (call: Call) => unknown;
export type Routes = Record<string, Handler>;

/** A reply outside the envelope: a picture, a page, a document. */
export class Content {
  constructor(
    readonly type: string,
    readonly body: string | Buffer,
    readonly status = 200,
  ) {}
}

/** A JSON reply outside the envelope. */
export const bare = (value: unknown, status = 200) =>
  new Content('application/json', JSON.stringify(value), status);

/** Throw it to refuse a request; `shown` asks the app to show the message to the user. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly shown = false,
  ) {
    super(message);
  }
}

const contexts = {
  interface: 'mwinterface/v2',
  /** The back end that serves the stores' reviewers. */
  demo: 'mwinterface_release-cache/v2',
  platform: 'mwapi/v2',
  support: 'sfinterface',
  events: 'eventservice',
  sandbox: 'sandbox',
} as const;

interface Compiled {
  method: string;
  pattern: RegExp;
  handler: Handler;
}

const compile = (key: string, handler: Handler): Compiled[] => {
  const [method, path] = key.split(' ') as [string, string];
  const [context, ...rest] = path.split('/') as [keyof typeof contexts, ...string[]];
  const roots = context === 'interface' ? [contexts.interface, contexts.demo] : [contexts[context]];
  return roots.map((root) => ({
    method,
    pattern: new RegExp(`^/${[root, ...rest].join('/').replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`),
    handler,
  }));
};

/** Finds the handler of a request; a fixed path wins over one with parameters. */
export const createRouter = (tables: Routes[]) => {
  const routes = tables
    .flatMap((table) => Object.entries(table))
    .sort(([a], [b]) => a.split(':').length - b.split(':').length)
    .flatMap(([key, handler]) => compile(key, handler));
  return (method: string, path: string) => {
    for (const route of routes) {
      const match = route.method === method && route.pattern.exec(path);
      if (!match) continue;
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [
        name,
        decodeURIComponent(value),
      ]);
      return { handler: route.handler, params: Object.fromEntries(params) as Record<string, string> };
    }
    return undefined;
  };
};

const bodyLimit = 20 * 1024 * 1024;

export const readBody = async (request: IncomingMessage): Promise<unknown> => {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > bodyLimit) throw new Refusal(413, 'The request is too large.');
    parts.push(part);
  }
  const text = Buffer.concat(parts).toString('utf8');
  try {
    return text ? (JSON.parse(text) as unknown) : undefined;
  } catch {
    return text;
  }
};

export const send = (response: ServerResponse, { type, body, status }: Content) => {
  response.writeHead(status, {
    'content-type': type,
    'content-length': Buffer.byteLength(body),
    'x-request-id': randomUUID(),
    'cache-control': 'no-store',
  });
  response.end(body);
};

/** The service writes null for some of what it does not know and leaves out the rest. */
const withNulls = (_name: string, value: unknown) => value ?? null;

const envelope = (status: number, body: ReplyEnvelope) =>
  new Content('application/json', JSON.stringify(body, withNulls), status);

export const success = (reply: unknown) =>
  envelope(200, { statusCode: 'SCS', statusMessage: 'Success', reply });

export const failure = (error: unknown) => {
  const refusal = error instanceof Refusal ? error : new Refusal(500, 'The sandbox failed.');
  // A page that was closed while it sent something is no failure.
  const isAborted = (error as { code?: unknown } | undefined)?.code === 'ECONNRESET';
  if (refusal !== error && !isAborted) console.error(error);
  return envelope(refusal.status, {
    statusCode: 'ERR',
    statusMessage: 'Failure',
    errorDetails: { errorType: refusal.shown ? 'SHOW' : 'HIDE', message: refusal.message },
  });
};
