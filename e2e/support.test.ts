/*
 * Follows the support form through failures, slow answers and a lock of the app, and checks that
 * typed text and the state of a case survive them. The first test plants faults in the sandbox's
 * world just before the tap that sends the request, so that the fault meets that very request. The
 * second replaces the browser's clock and moves it by minutes, to reach the idle limit without
 * waiting.
 */
import assert from 'node:assert/strict';
import { browserTest } from './fixture';
import { openSettings, openSignInPage, signIn, submitPassword } from './sign_in';

browserTest('a case is raised, answered and closed without losing a text', async ({ page, sandbox }) => {
  const exact = (text: string) => page.getByText(text, { exact: true });
  const subject = () => page.getByLabel('Subject');
  // Makes one matching request fail with status 500. With `times: 1` the fault is used up by that
  // request, so a later attempt of the same kind gets through.
  const refuse = (method: string) =>
    sandbox.world.faults.add({
      match: 'Case',
      method,
      status: 500,
      body: { errorDetails: { errorType: 'HIDE', message: 'Broken' } },
      times: 1,
    });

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
  // The form was closed and opened anew, so the text must come from a kept draft and not from the
  // old field.
  assert.equal(await subject().inputValue(), 'The printer is gone');
  // Left while it is on its way, and found again: it must not be sent twice.
  sandbox.world.faults.add({ match: 'v1/Case', method: 'POST', delay: 1500, times: 1 });
  await exact('Submit').click();
  await page.keyboard.press('Escape');
  await exact('Submitting Issue').waitFor({ state: 'detached' });
  await exact('Create Case').click();
  // The delay of 1.5 seconds keeps the request under way while the form is closed and reopened. A
  // form that had forgotten it would offer Submit again, and this wait would fail.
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
  // Left before the case is closed: the list hears of it later.
  sandbox.world.faults.add({ match: 'Case', method: 'PUT', delay: 1500, times: 1 });
  await exact('Mark as Closed').click();
  await page.keyboard.press('Escape');
  await exact('The printer is gone').waitFor();
  // The case is first seen still listed, then seen to leave once the delayed answer arrives.
  // Without the delay it could be gone before the first look.
  await exact('The printer is gone').waitFor({ state: 'detached' });
  await exact('Closed Issues').click();
  await exact('The printer is gone').click();
  await exact('Mark as Open').waitFor();
});

browserTest('typing keeps the app open, and a lock costs no text', async ({ page }) => {
  const exact = (text: string) => page.getByText(text, { exact: true });
  const openForm = async () => {
    await openSettings(page);
    await exact('Report Issue').click();
    await exact('Create Case').click();
  };
  // Installed before the reload, so that the app starts its timers on the clock that the test
  // controls.
  await page.clock.install();
  await page.reload();
  await signIn(page);
  await openForm();
  const description = page.getByLabel('Description');
  await description.focus();
  // Two gaps of eight minutes make sixteen, longer than the eleven that lock the app below. The
  // form stays open only if typing the first word starts the idle count afresh.
  for (const word of ['Since ', 'noon.']) {
    await page.clock.fastForward('08:00');
    await page.keyboard.type(word);
  }
  assert.equal(await description.inputValue(), 'Since noon.');

  await page.clock.fastForward('11:00');
  // A locked app still knows the user name, so this begins at the choice of practice.
  await submitPassword(await openSignInPage(page));
  await openForm();
  assert.equal(await description.inputValue(), 'Since noon.');
});
