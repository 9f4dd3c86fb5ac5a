/*
 * These tests work through the settings: timeout, fingerprint, the two logouts, the department and
 * the page about the app. Each signs in first, changes something on screen and then checks the
 * result there, in localStorage or in the events of the sandbox. Stored texts are JSON, hence the
 * inner quotes in the expected values.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { messages } from '../sandbox/flags/messages';
import { browserTest } from './fixture';
import { openSignInPage, signIn, submitPassword, openSettings } from './sign_in';

const exact = (page: Page, text: string) => page.getByText(text, { exact: true });
const list = 'Select your practice';
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

browserTest('the chosen timeout locks the app and is remembered', async ({ page }) => {
  // The clock is replaced before the reload, so that the app's timers run on it from the start.
  await page.clock.install();
  await page.reload();
  await signIn(page);
  await openSettings(page);
  await exact(page, 'Application Settings').click();
  // Two taps, at 10 and at 9, bring the stepper to 8.
  for (let minutes = 10; minutes > 8; minutes--) await page.getByTestId('Stepper Minus').click();
  await page.getByTestId('8').waitFor();

  await page.clock.fastForward('07:30');
  // Tapped after 7:30 of 8 minutes, this sets 9 and counts as use. Another 8:30 must not lock the
  // app, but 45 seconds more make 9:15 and do.
  await page.getByTestId('Stepper Plus').click();
  await page.clock.fastForward('08:30');
  assert.equal(await exact(page, list).count(), 0);
  await page.clock.fastForward('00:45');
  await exact(page, list).waitFor();
  assert.equal(await stored(page, 'CONFIGURED_APPLICATION_TIMEOUT'), '"9"');
});

browserTest('the fingerprint can be chosen where the device has a sensor', async ({ page, sandbox }) => {
  await signIn(page);
  await openSettings(page);
  await exact(page, 'Application Settings').click();
  const finger = page.getByRole('switch');
  const { finger: usual } = sandbox.world;
  try {
    sandbox.world.finger = 'none';
    await finger.click();
    await page.getByText(messages.FINGERPRINT_NOT_ENABLED).waitFor();
    await exact(page, 'Go To Settings').click();
    // Without a sensor the switch has to stay off, although it was tapped.
    assert.equal(await finger.getAttribute('aria-checked'), 'false');
  } finally {
    sandbox.world.finger = usual;
  }
  await finger.click();
  // Waits for the switch to turn before the stored value is read.
  await page.locator('[role=switch][aria-checked=true]').waitFor();
  assert.equal(await stored(page, 'isFingerPrintOn'), '"true"');
});

browserTest('both logouts ask first, and keep or forget the user', async ({ page, sandbox }) => {
  const confirm = (choice: string) => exact(page, choice).last().click();
  await signIn(page);
  await openSettings(page);
  // A finger may miss the small button by a little.
  const button = page.getByRole('button', { name: 'Logout', exact: true });
  // Waits until the button is at rest, so that its measured place holds for the tap.
  await button.click({ trial: true });
  const { x, y, height } = (await button.boundingBox())!;
  // Five pixels below the edge: a button at 100 with a height of 20 is tapped at 125.
  await page.touchscreen.tap(x + 20, y + height + 5);
  await page.getByText(messages.LOGOUT_MSG).waitFor();
  await confirm('Cancel');
  await exact(page, 'Logout to switch practice').click();
  await confirm('Log out');
  await exact(page, list).waitFor();
  // The logout for another practice keeps the user; the full one further down removes the entry,
  // which then reads as null.
  assert.equal(await stored(page, 'userId'), '"drivera"');

  await page.reload();
  await exact(page, list).waitFor();
  await submitPassword(await openSignInPage(page));
  await openSettings(page);
  await exact(page, 'Logout').click();
  await confirm('Log out');
  await page.getByPlaceholder('Lumora username').waitFor();
  assert.equal(await stored(page, 'userId'), null);
  const events = JSON.stringify(sandbox.world.events);
  // Splitting at one occurrence gives two parts, so the event was sent once although there were
  // two logouts.
  assert.equal(events.split('LoginApp:Logout').length, 2, 'Only the full logout is reported.');
});

browserTest('the settings lead to the department and the page about the app', async ({ page }) => {
  await signIn(page);
  await openSettings(page);
  await exact(page, 'Application Information').click();
  await page.frameLocator('iframe').getByText('About this app').waitFor();
  await page.getByTestId('Go Back').last().click();

  // The second tap of a double tap falls on a row of the next screen, and must not choose it.
  const { x, y } = (await exact(page, 'Department').boundingBox())!;
  await exact(page, 'Department').tap();
  await page.touchscreen.tap(x, y);
  // The department chosen before is still marked, so the second tap has changed nothing.
  await page.locator('[role=radio][aria-checked=true][aria-label="Riverbend Main Street"]').waitFor();
  await exact(page, 'Prairie Health Center').click();
  await exact(page, 'Apply').click();
  await openSettings(page);
  await exact(page, 'Prairie Health Center').waitFor();

  // Without a connection, Logout must tell so instead of asking.
  await page.context().setOffline(true);
  await exact(page, 'Logout').click();
  await page.getByText(messages.OFFLINE_TITLE).waitFor();
});
