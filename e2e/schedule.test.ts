import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { nameOf, type Patient } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { allergyOf, book, openSchedule, someone } from './schedule';
import { signIn } from './sign_in';

const [first, refused] = [someone('open'), someone('blocked')];
const second = someone('open', first);

const open = (page: Page, patient: Patient) =>
  page.getByTestId('APPOINTMENT_LIST_CONTAINER').getByText(nameOf(patient), { exact: true }).click();
const openAllergies = (page: Page) => page.getByTestId('clickable_Allergies').click();

browserTest(
  'nothing of a patient who was left stands under the next one’s name',
  async ({ page, sandbox }) => {
    await book(page, first, second);
    await signIn(page);
    await openSchedule(page);
    await open(page, first);
    await openAllergies(page);
    await page.getByText(allergyOf(first), { exact: true }).waitFor();
    await page.getByTestId('Go Back').last().click();

    sandbox.world.faults.add({ match: 'Allergies', delay: 1500, times: 1 });
    await openAllergies(page);
    await page.getByText('Loading Allergies...').waitFor();
    await page.getByTestId('Go Back').last().click();
    await page.getByTestId('Go Back').last().click();
    await open(page, second);
    await openAllergies(page);
    await page.getByText(allergyOf(second), { exact: true }).waitFor();
    // Long enough for the answer about the first.
    await page.waitForTimeout(1800);
    assert.equal(await page.getByText(allergyOf(first), { exact: true }).count(), 0);
    assert.equal(await page.getByText(first.lastName).filter({ visible: true }).count(), 0);
  },
);

browserTest('a refused patient does not open', async ({ page }) => {
  await book(page, refused);
  await signIn(page);
  await openSchedule(page);
  await open(page, refused);
  await page
    .getByRole('dialog')
    .getByText(/Patient name/)
    .waitFor();
  await page.getByText('OK', { exact: true }).click();
  await page.getByTestId('Date Filter').waitFor();
  assert.equal(await page.getByTestId('clickable_Allergies').count(), 0);
});
