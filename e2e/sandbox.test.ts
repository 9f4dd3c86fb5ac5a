import assert from 'node:assert/strict';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import { startSandbox } from '../sandbox/server';

const freePort = () =>
  new Promise<number>((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

void test('a page that waits for the sandbox is answered as soon as it is up', async () => {
  const port = await freePort();
  const starting = startSandbox({ port });
  const signal = AbortSignal.timeout(20_000);
  let page: Response | undefined;
  while (!page) {
    page = await fetch(`http://127.0.0.1:${port}/`, { signal }).catch((error: unknown) => {
      signal.throwIfAborted();
      assert.match(String((error as Error).cause), /ECONNREFUSED/);
      return undefined;
    });
  }
  assert.equal(page.status, 200);
  await (await starting).close();
});
