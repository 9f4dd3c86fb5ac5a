/*
 * Plays the flag service for its client library: it works out the flags for the context encoded in
 * the path, sends them as JSON or as an event stream, and accepts posted events without reading
 * them. A false result leaves the response untouched for the next handler in server.ts.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { globalFlags, practiceFlags } from '../flags';
import type { World } from '../world';
import { mobileKeys } from './flag_keys';
import { Content, send } from './router';

interface FlagContext {
  anonymous?: boolean;
  practiceId?: string;
}

const evaluate = ({ origin, practiceFlags: changed }: World, encoded: string) => {
  const context = JSON.parse(Buffer.from(encoded, 'base64url').toString('utf8')) as FlagContext;
  // The world's changed flags are spread last and win over the practice's own. A context without a
  // practiceId gets the global flags alone.
  const flags = context.practiceId
    ? { ...practiceFlags(origin, context.practiceId), ...changed }
    : globalFlags(origin);
  return Object.fromEntries(
    Object.entries(flags).map(([key, value]) => [key, { value, version: 1, flagVersion: 1, variation: 0 }]),
  );
};

const keys = Object.values(mobileKeys) as string[];

/** Answers the flag service's own client; says whether the request was for it. */
export const answerFlagClient = (
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
): boolean => {
  const [path = ''] = (request.url ?? '').split('?');
  const context = /^\/(?:msdk\/evalx\/contexts|meval)\/([^/]+)$/.exec(path)?.[1];
  if (context) {
    // Either environment's key will do, and the flags do not depend on which it is.
    if (!keys.includes(request.headers.authorization ?? '')) {
      send(response, new Content('text/plain', 'Unknown mobile key', 401));
      return true;
    }
    const flags = JSON.stringify(evaluate(world, context));
    if (path.startsWith('/msdk/')) send(response, new Content('application/json', flags));
    // A stream sends the flags once, and stays open for changes, of which there are none.
    else
      response
        .writeHead(200, { 'content-type': 'text/event-stream' })
        .write(`event: put\ndata: ${flags}\n\n`);
    return true;
  }
  if (!path.startsWith('/mobile')) return false;
  // Drains the unread body so that the connection can be used again.
  request.resume();
  response.writeHead(202).end();
  return true;
};
