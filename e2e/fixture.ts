import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { chromium } from 'playwright-core';
import type { Browser, Page } from 'playwright-core';
import { startSandbox } from '../sandbox/server';
import type { Sandbox } from '../sandbox/server';

interface Scene {
  /** The app, freshly opened at a phone's size. */
  page: Page;
  sandbox: Sandbox;
}

const phone = { viewport: { width: 412, height: 870 }, hasTouch: true, isMobile: true };
const pictures = 'dist/browser-tests';

let browser: Browser | undefined;
let sandbox: Sandbox | undefined;

before(async () => {
  const { CHROMIUM, APP_FOLDER = 'dist/web' } = process.env;
  sandbox = await startSandbox({ folder: APP_FOLDER });
  browser = await chromium.launch({
    ...(CHROMIUM ? { executablePath: CHROMIUM } : {}),
    args: ['--disable-quic'],
  });
});

after(async () => {
  await browser?.close();
  await sandbox?.close();
});

/**
 * One test in a page and a browser profile of its own. It fails as well when the page throws an error that nobody
 * catches; a picture of the page is then left in dist/browser-tests.
 */
export const browserTest = (name: string, run: (scene: Scene) => Promise<void>) => {
  void test(name, { timeout: 120_000 }, async () => {
    assert.ok(browser && sandbox);
    sandbox.world.faults.clear();
    const context = await browser.newContext(phone);
    const page = await context.newPage();
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    try {
      await page.goto(`${sandbox.origin}/app`);
      await run({ page, sandbox });
      assert.deepEqual(errors, [], 'The page threw an error.');
    } catch (error) {
      mkdirSync(pictures, { recursive: true });
      await page.screenshot({ path: `${pictures}/${name.replace(/\W+/g, '_')}.png` }).catch(() => undefined);
      throw error;
    } finally {
      await context.close();
    }
  });
};
