import assert from 'node:assert/strict';
import { browserTest } from './fixture';
import { openSettings, signIn } from './sign_in';

browserTest('a case is raised, answered and closed without losing a text', async ({ page, sandbox }) => {
  const exact = (text: string) => page.getByText(text, { exact: true });
  const subject = () => page.getByLabel('Subject');
  const refuse = (method: string) =>
    sandbox.world.faults.add({ match: 'Case', method, status: 500, times: 1 });

  await signIn(page);
  await openSettings(page);
  await exact('Report Issue').click();
  await exact('Create Case').click();
  await subject().fill('The printer is gone');
  await page.getByLabel('Description').fill('Since noon.');
  refuse('POST');
  await exact('Submit').click();
  await exact('Ok').click();
  assert.equal(await subject().inputValue(), 'The printer is gone');
  await page.keyboard.press('Escape');
  await subject().waitFor({ state: 'detached' });

  await exact('Create Case').click();
  assert.equal(await subject().inputValue(), 'The printer is gone');
  // Left while it is on its way, and found again: it must not be sent twice.
  sandbox.world.faults.add({ match: 'v1/Case', method: 'POST', delay: 1500, times: 1 });
  await exact('Submit').click();
  await page.keyboard.press('Escape');
  await exact('Submitting Issue').waitFor({ state: 'detached' });
  await exact('Create Case').click();
  await exact('Submitting Issue').waitFor();
  await exact('Issue Submitted Successfully').waitFor();
  await exact('Open Issues').waitFor();
  await exact('The printer is gone').click();

  await exact('Send Message').click();
  await page.getByLabel('Reply').last().fill('It is back.');
  await exact('Done').click();
  await exact('Comment Submitted Successfully').waitFor();
  await exact('It is back.').waitFor();

  refuse('PUT');
  await exact('Mark as Closed').click();
  await exact('Ok').click();
  await exact('Submitted').last().waitFor();
  await exact('Mark as Closed').click();
  await exact('Mark as Open').waitFor();
  await page.keyboard.press('Escape');
  await exact('Closed Issues').click();
  await exact('The printer is gone').waitFor();
  assert.equal(await exact('The printer is gone').count(), 1);
});
