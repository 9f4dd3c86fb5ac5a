import assert from 'node:assert/strict';
import { browserTest } from './fixture';

browserTest('the app opens and knows its service', async ({ page, sandbox }) => {
  await page.locator('#root > *').first().waitFor({ state: 'attached' });
  assert.equal(await page.evaluate(() => globalThis.__BUILD_SETTINGS__?.API_URL), sandbox.origin);
});

browserTest('a wide window shows the app at the size of a phone', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1400, height: 1000 });
  await page.goto(sandbox.origin);
  const app = page.frameLocator('iframe').locator('body');
  await app.waitFor({ state: 'attached' });
  assert.equal(await app.evaluate(() => window.innerWidth), 412);
});
