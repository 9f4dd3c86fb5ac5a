/*
 * Takes a first-time user through the two agreements, the choice of a department and the
 * introduction, in the order the app shows them, then checks what the sandbox has saved for that
 * user.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { browserTest } from './fixture';
import { enterUserName, openSignInPage, submitPassword, openSettings } from './sign_in';

const agreeTo = async (page: Page, title: string, next: string) => {
  await page.getByText(title, { exact: true }).waitFor();
  // The document has several pages, and agreeing must be possible from the first.
  await page.getByText(/^1 of [2-9]$/).waitFor();
  await page.getByText('I agree to terms & conditions').click();
  // The screens below stay drawn.
  await page.getByText(next, { exact: true }).last().click();
};

browserTest('a new user is led from the username to the main tabs', async ({ page, sandbox }) => {
  await enterUserName(page, 'nnewcomb');
  await submitPassword(await openSignInPage(page));

  await agreeTo(page, 'End User License Agreement', 'Next');
  await agreeTo(page, 'Privacy Policy', 'Submit');

  await page.getByPlaceholder('Search').fill('desert');
  await page.getByText('Desert View Clinic').click();
  await page.getByText('Apply', { exact: true }).click();

  await page.getByLabel('Next page').click();
  await page.getByText('Skip', { exact: true }).click();

  await openSettings(page);
  // Read after the main tabs are reached, when the steps before have been saved. The department
  // picked above is expected as the text '104', not a number.
  const saved = sandbox.world.userConfig('nnewcomb');
  assert.deepEqual(saved.OnboardingStatusAndroid, { isShow: false });
  assert.equal((saved.GlobalDepartmentDefaultFilter as { locationId: string }).locationId, '104');
});
