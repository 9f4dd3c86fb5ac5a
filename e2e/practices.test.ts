/*
 * These tests cover the ways into the app: the user name, the choice of a practice, the password
 * or fingerprint, and the demo account. They steer the start by failures in the sandbox, by
 * intercepted requests and by values kept in localStorage. What the start should meet is set
 * before a reload, since the app reads it while loading.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { demoAccount } from '../sandbox/data/accounts';
import { browserTest } from './fixture';
import { enterUserName, openSignInPage, signIn, submitPassword, openSettings } from './sign_in';

const exact = (page: Page, text: string) => page.getByText(text, { exact: true });
const list = 'Select your practice';
/**
 * Runs in the page, which cannot see the test's variables, so the values go in as an argument.
 * They are stored as JSON: the text true becomes "true" with its quotes.
 */
const keep = (page: Page, values: Record<string, string>) =>
  page.evaluate((kept) => {
    for (const [key, value] of Object.entries(kept)) localStorage.setItem(key, JSON.stringify(value));
  }, values);

browserTest('a failing start tells so, and the next try goes on', async ({ page, sandbox }) => {
  // The failure counts for one request, so the reload meets it and Try Again gets through.
  sandbox.world.faults.add({ match: 'versionCheck', status: 500, times: 1 });
  await page.reload();
  await exact(page, 'Ok').click();
  await exact(page, 'Try Again').click();
  await enterUserName(page, 'nobody');
  await page.getByText('We don’t know this username.').waitFor();
  await exact(page, 'Ok').click();

  // The connection is cut after the page has loaded, so that Next fails and not the loading.
  await page.context().setOffline(true);
  await exact(page, 'Next').click();
  await exact(page, 'No network connection').waitFor();
  await page.context().setOffline(false);
  await enterUserName(page, 'DRivera');
  await exact(page, list).waitFor();
});

browserTest('an outdated app leads to the store', async ({ page }) => {
  await page.route('**/versionCheck*', async (route) => {
    const response = await route.fetch();
    const reply = (await response.json()) as object;
    // The real reply is kept but for one field. The flag comes after the spread, or the server's
    // own value would win.
    await route.fulfill({ response, json: { ...reply, isVersionUpgradeNeeded: true } });
  });
  await page.reload();
  await exact(page, 'Go To Play Store').waitFor();
  assert.equal(await exact(page, 'Next').count(), 0);
});

browserTest('a low window leads to every practice', async ({ page }) => {
  // Playwright scrolls to what it clicks, so the steps fail if the low window cuts off something
  // that cannot be scrolled to.
  await page.setViewportSize({ width: 640, height: 360 });
  await enterUserName(page);
  await submitPassword(await openSignInPage(page));
  await openSettings(page);
});

browserTest('a practice can ask to take part, once', async ({ page, sandbox }) => {
  await enterUserName(page);
  await exact(page, 'Lakeshore Urgent Care').click();
  await exact(page, 'Yes').click();
  await exact(page, 'Beta Registration Request - (Lakeshore Urgent Care)').waitFor();
  // Eight steps of Tab try to leave the sheet. The selector finds a focused element inside the
  // root but outside a dialog, so the count must stay 0 after each step.
  for (let step = 0; step < 8; step++) {
    await page.keyboard.press('Tab');
    assert.equal(
      await page.locator('#root :focus:not([role=dialog] *)').count(),
      0,
      'The focus left the sheet.',
    );
  }
  await exact(page, 'Submit').click();
  await exact(page, 'Requested').waitFor();
  // A second tap on the same practice must tell of the request and not offer the form again.
  await exact(page, 'Lakeshore Urgent Care').click();
  await exact(page, 'Access requested').waitFor();
  assert.match(JSON.stringify(sandbox.world.events), /alphaInterestRegistered/);
  assert.equal(await page.evaluate(() => localStorage.getItem('REQUESTED_PRACTICES_LIST')), '"19504"');
});

browserTest('a known user gets past a failing start and unlocks with a finger', async ({ page, sandbox }) => {
  await signIn(page);
  await openSettings(page);
  // Puts the app in the state of a user who has signed in before and uses the fingerprint. The
  // reload below makes it read these values.
  await keep(page, { isFingerPrintOn: 'true', SUCCESSFUL_LOGGEDIN_PRACTICE: 'Riverbend Family Medicine' });
  sandbox.world.faults.add({ match: 'versionCheck', refused: true, times: 1 });
  await page.reload();
  await exact(page, 'Ok').click();
  await exact(page, 'Switch User').waitFor();
  await exact(page, 'Try Again').click();

  // Kept so that the finally block can put it back even when a step fails.
  const { finger } = sandbox.world;
  try {
    // A declined finger leads to the list of practices and the password; a recognised one, further
    // down, goes straight in.
    sandbox.world.finger = 'declined';
    await page.getByTestId('Existing Login').click();
    await exact(page, list).waitFor();
    await submitPassword(await openSignInPage(page));
    await openSettings(page);

    sandbox.world.finger = 'recognised';
    await page.reload();
    await page.getByTestId('Existing Login').click();
    await openSettings(page);
  } finally {
    sandbox.world.finger = finger;
  }
});

browserTest('another user takes over, and nobody signs in while the last session ends', async ({ page }) => {
  await signIn(page);
  await openSettings(page);
  await page.reload();
  // Holds the logout for a second, so that the checks below run while the session is still ending.
  await page.route('**/oauth2/v1/logout*', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  // The wait is set up together with the click; begun after it, it could miss a request that had
  // already gone out.
  await Promise.all([page.waitForRequest('**/oauth2/v1/logout*'), exact(page, 'Switch User').click()]);
  assert.equal(await exact(page, list).count(), 0);
  assert.equal(await page.getByPlaceholder('Lumora username').inputValue(), '');
});

browserTest('a practice with ways in of its own lets the user choose', async ({ page }) => {
  await enterUserName(page);
  await exact(page, 'Lakeshore Internal Medicine').click();
  // This way in is opened and closed without signing in, after which the other one must still
  // work.
  const window = await openSignInPage(page, 'Lakeshore Health ID');
  await window.getByText('Lakeshore Health ID').waitFor();
  await window.close();
  await submitPassword(await openSignInPage(page, 'Lumora account'));
  await openSettings(page);
});

browserTest('the demo account signs in without the identity provider', async ({ page }) => {
  await enterUserName(page, demoAccount.name);
  // The space before the name is meant: the sign-in has to accept it.
  await page.getByPlaceholder('Username', { exact: true }).fill(` ${demoAccount.id}`);
  await page.getByPlaceholder('Password').fill('wrong');
  await exact(page, 'Log in').click();
  await exact(page, 'Enter valid username or password').waitFor();
  await exact(page, 'Ok').click();
  // Only the password is filled in again, so the user name must outlast the failed try.
  await page.getByPlaceholder('Password').fill(demoAccount.password);
  await exact(page, 'Log in').click();
  await exact(page, 'Settings').first().waitFor();
});
