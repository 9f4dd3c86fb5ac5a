import { readFile } from 'node:fs/promises';
import { request as forward } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import type { Duplex } from 'node:stream';
import { Content, send } from './router';

/** The app's own page stands in a frame, so that it measures a phone and not the window. */
const frame = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Lumora Mobile</title>
<style>
  body { margin: 0; background: #dcd8e4; }
  iframe { display: block; border: 0; width: 100vw; height: 100dvh; background: #fff; }
  @media (min-width: 600px) {
    body { display: grid; place-content: center; min-height: 100vh; }
    iframe { width: 412px; height: min(870px, calc(100vh - 48px)); border-radius: 28px; box-shadow: 0 0 0 10px #2b2b33, 0 16px 40px #0006; }
  }
</style>
<iframe src="/app" title="Lumora Mobile" allow="clipboard-write"></iframe>
</html>
`;

/** The addresses at which the app itself is served; the second is where the sign-in page returns to. */
const appPaths = ['/app', '/signed-in'];

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mjs': 'text/javascript',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

const withSettings = (page: string, settings: object) =>
  page.replace(
    '<head>',
    () =>
      `<head><script>globalThis.__BUILD_SETTINGS__ = ${JSON.stringify(settings).replace(/</g, '\\u003c')}</script>`,
  );

/** The path of a request, which may also name its server. */
const pathOf = ({ url = '/' }: IncomingMessage) =>
  URL.canParse(url, 'http://localhost') ? new URL(url, 'http://localhost').pathname : url;

/** The file of a path; none for a path that leads out of the folder. */
const fileAt = (folder: string, path: string): string | undefined => {
  const root = resolve(folder);
  try {
    const file = join(root, decodeURIComponent(path));
    return file.startsWith(root + sep) ? file : undefined;
  } catch {
    return undefined;
  }
};

export interface AppSource {
  /** The folder of a finished browser build. */
  folder?: string;
  /** The port of a bundler that builds the app anew after each change. */
  bundlerPort?: number;
}

/** Serves the browser build, or passes the requests on to the bundler. */
export const createAppFiles = ({ folder, bundlerPort }: AppSource, settings: object) => {
  const pass = (request: IncomingMessage, response: ServerResponse) => {
    const { method, url, headers } = request;
    const inner = forward({ port: bundlerPort, method, path: url, headers }, (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    });
    inner.on('error', () => send(response, new Content('text/plain', 'The bundler does not answer.', 502)));
    request.pipe(inner);
  };

  const readPage = async () => {
    if (!bundlerPort) return readFile(join(folder!, 'index.html'), 'utf8');
    const answer = await fetch(`http://localhost:${bundlerPort}/`, { headers: { accept: 'text/html' } });
    return answer.text();
  };

  const sendFile = async (path: string, response: ServerResponse) => {
    const file = fileAt(folder!, path);
    const body = file && (await readFile(file).catch(() => undefined));
    if (!body) return send(response, new Content('text/plain', 'Not found', 404));
    response.writeHead(200, {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      'content-length': body.length,
      // The names of the build's files change with their content.
      'cache-control': 'max-age=31536000, immutable',
    });
    response.end(body);
  };

  return {
    answer: async (request: IncomingMessage, response: ServerResponse) => {
      const path = pathOf(request);
      if (path === '/') return send(response, new Content('text/html; charset=utf-8', frame));
      if (!folder && !bundlerPort)
        return send(response, new Content('text/plain', 'No build of the app is served.', 404));
      if (appPaths.includes(path)) {
        return send(
          response,
          new Content('text/html; charset=utf-8', withSettings(await readPage(), settings)),
        );
      }
      return bundlerPort ? pass(request, response) : sendFile(path, response);
    },

    /** The bundler tells open pages of a change through a web socket. */
    upgrade: (request: IncomingMessage, socket: Duplex, head: Buffer) => {
      if (!bundlerPort) return socket.destroy();
      const inner = forward({ port: bundlerPort, path: request.url, headers: request.headers });
      inner.on('upgrade', (answer, innerSocket) => {
        const lines = answer.rawHeaders.flatMap((name, at) =>
          at % 2 ? [] : [`${name}: ${answer.rawHeaders[at + 1]}`],
        );
        socket.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('\r\n')}\r\n\r\n`);
        innerSocket.write(head);
        innerSocket.pipe(socket).pipe(innerSocket);
        for (const [one, other] of [
          [socket, innerSocket],
          [innerSocket, socket],
        ] as const)
          one.on('error', () => other.destroy());
      });
      inner.on('error', () => socket.destroy());
      inner.end();
    },
  };
};
