/*
 * Walks through the app in one long session, as a clinician might: settings, schedule, chart,
 * inbox, patient search, support, a pause and the logout. The steps build on each other, since
 * each starts from the screen that the previous one left. The browser's clock is under the test's
 * control, so the long pause takes no real time.
 */
import assert from 'node:assert/strict';

import { nameOf, patients } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { fillInbox, hasItem } from './inbox';
import { allergyOf, book, openSchedule } from './schedule';
import { openSettings, signIn } from './sign_in';

/**
 * The walk needs all four traits: a chart that opens, an allergy to look for, a cell phone to call
 * and a result in the inbox.
 */
const patient = patients.find(
  (one) => one.access === 'open' && allergyOf(one) && one.phones.cell && hasItem('RESULTS', one),
)!;

browserTest('a clinician’s day, from the sign-in to the logout', async ({ page }) => {
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
  const back = () => page.getByTestId('Go Back').filter({ visible: true }).last().click();
  const openTab = (name: string) => page.getByRole('tab', { name, exact: true }).click();

  // The clock is replaced before the reload so that the app sets its timers by it from the start.
  await page.clock.install();
  await page.reload();
  await book(page, patient);
  await fillInbox(page, 'RESULTS', patient);
  await signIn(page);

  // The finger is to open the app after a pause.
  await openSettings(page);
  await shown('Application Settings').click();
  await page.getByRole('switch').click();
  // Leaving before the switch has really turned could lose the setting that the pause below
  // depends on.
  await page.locator('[role=switch][aria-checked=true]').waitFor();
  await back();

  await openTab('Home');
  await shown('Today’s Schedule').click();
  await shown(nameOf(patient)).click();
  await page.getByTestId('clickable_Allergies').click();
  await shown(allergyOf(patient)).waitFor();
  await back();
  await back();

  await openTab('Inbox');
  await shown('Labs/Imaging').click();
  await shown(nameOf(patient)).click();
  await shown('Document Details').waitFor();
  await shown('Chart').click();
  await page.getByTestId('clickable_Medications').waitFor();
  await back();
  await shown('Document Details').waitFor();

  await openTab('Home');
  await shown('Find a patient').click();
  await page.getByRole('textbox').fill(patient.patientId);
  await shown('Patient ID').click();
  await page.getByTestId('Call').click();
  await shown('Hide my number (*67)').waitFor();
  // Closes the choice of how to call, so no call is placed.
  await page.keyboard.press('Escape');
  await back();

  await openSettings(page);
  await shown('Report Issue').click();
  await shown('Create Case').waitFor();
  await page.keyboard.press('Escape');

  await openSchedule(page);
  // The name must be on the screen before the pause, or its absence afterwards would prove
  // nothing.
  await shown(nameOf(patient)).waitFor();
  // Eleven minutes, as the text is read as minutes and seconds. The app then asks for the practice
  // again, and the patient's name must be gone from the whole page, hidden parts included.
  await page.clock.fastForward('11:00');
  await shown('Select your practice').waitFor();
  assert.equal(await page.getByText(nameOf(patient)).count(), 0);
  await shown('Riverbend Family Medicine').click();
  await openSettings(page);
  await shown('Logout').click();
  await shown('Log out').click();
  await page.getByPlaceholder('Lumora username').waitFor();
});
