/*
 * Two tests run the sandbox server itself, without a browser. One asks for a page over and over
 * while the server is starting; the other serves a temporary folder and asks for files inside and
 * outside it. Both close the server they started.
 */
import assert from 'node:assert/strict';
import { mkdir, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { createServer, get } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { startSandbox } from '../sandbox/server';

/**
 * Port 0 lets the system choose. The number is read before closing, as a closed server has no
 * address, and handed out once the port is free again.
 */
const freePort = () =>
  new Promise<number>((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

void test('a page that waits for the sandbox is answered as soon as it is up', async () => {
  const port = await freePort();
  // Not awaited, so that the requests below begin before the server listens.
  const starting = startSandbox({ port });
  // One signal for all tries: together they have twenty seconds.
  const signal = AbortSignal.timeout(20_000);
  let page: Response | undefined;
  while (!page) {
    // A refused connection gives undefined and the loop asks again. A timeout or other error ends
    // the test.
    page = await fetch(`http://127.0.0.1:${port}/`, { signal }).catch((error: unknown) => {
      signal.throwIfAborted();
      assert.match(String((error as Error).cause), /ECONNREFUSED/);
      return undefined;
    });
  }
  assert.equal(page.status, 200);
  await (await starting).close();
});

void test('only readable files of the build are served, however they are asked for', async () => {
  const top = await mkdtemp(join(tmpdir(), 'sandbox-'));
  const folder = join(top, 'web');
  await mkdir(folder);
  await writeFile(join(top, 'secret.js'), '1');
  await writeFile(join(folder, 'app.js'), '2');
  // Can be opened but not read, whoever runs this.
  await symlink('/proc/self/mem', join(folder, 'broken.js'));
  const { origin, close } = await startSandbox({ port: 0, folder });
  // The path is given as an option and sent as written; fetch would shorten "/../secret.js" to
  // "/secret.js" before sending.
  const statusOf = (path: string) =>
    new Promise((resolve, reject) => {
      get(origin, { path }, (response) => resolve(response.resume().statusCode)).on('error', reject);
    });
  try {
    const outside = [
      '/../secret.js',
      '/..%2fsecret.js',
      'http://x/../secret.js',
      'http://x/..%2f..%2fsecret.js',
    ];
    for (const path of [...outside, 'x://../../secret.js', '/broken.js', '/%', '//'])
      assert.equal(await statusOf(path), 404, path);
    // The query and the full address must not keep a real file from being served.
    for (const path of ['/app.js', `${origin}/app.js?x`]) assert.equal(await statusOf(path), 200, path);
  } finally {
    await close();
    await rm(top, { recursive: true });
  }
});
