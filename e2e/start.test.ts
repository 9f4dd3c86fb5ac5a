/*
 * Drives the app in a browser against the sandbox service and checks its start, its size in a wide
 * window, the way back through its screens and a second attempt after a failed load. The tests
 * receive `page` with the app already open, so they begin on the landing screen. Waiting for an
 * element to appear or detach is itself a check, since a wait that runs out fails the test.
 */
import assert from 'node:assert/strict';
import { browserTest } from './fixture';
import { enterUserName, signIn, openSettings } from './sign_in';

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

browserTest('the browser’s back button and Escape go back inside the app', async ({ page }) => {
  const back = () => page.evaluate(() => history.back());
  const exact = (text: string) => page.getByText(text, { exact: true });
  await exact('Are you a patient?').click();
  await back();
  await exact('Patients').waitFor({ state: 'detached' });
  await enterUserName(page);
  await exact('Select your practice').waitFor();
  // Leads from the practice list to the landing screen again, where signIn expects to type the
  // user name.
  await back();
  await signIn(page);
  await openSettings(page);

  await exact('Application Settings').click();
  await exact('Application Timeout').waitFor();
  await page.keyboard.press('Escape');
  await exact('Logout').click();
  await exact('Log out').first().waitFor();
  await page.keyboard.press('Escape');
  await exact('Log out').first().waitFor({ state: 'detached' });
  // Escape may close only the logout question: the settings beneath it must still be there.
  await exact('Application Settings').waitFor();
  await back();
  await exact('Application Settings').waitFor({ state: 'detached' });
  await back();
  await exact('Yes').click();
  await page.waitForURL('about:blank');
});

browserTest('a start whose request client could not be fetched can be tried again', async ({ page }) => {
  const client = /http_client/;
  // Set before the reload, because the client is fetched during the start. The route has to go
  // before Try Again, or the second fetch would be aborted too.
  await page.route(client, (route) => route.abort());
  await page.reload();
  await page.getByText('Ok', { exact: true }).click();
  await page.unroute(client);
  await page.getByText('Try Again').click();
  await page.getByPlaceholder('Lumora username').waitFor();
});
