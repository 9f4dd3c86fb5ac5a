import assert from 'node:assert/strict';
import { browserTest } from './fixture';
import { book, someone } from './schedule';
import { signIn } from './sign_in';

browserTest('the home screen counts the day’s work, and leads to it', async ({ page, sandbox }) => {
  const tile = (title: string) => page.getByRole('button', { name: title }).filter({ visible: true });
  const countOn = (title: string) => tile(title).getByTestId('count badge');
  const comeBack = async () => {
    await page.getByRole('tab', { name: 'Settings' }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
  };

  await book(page, someone('open'), someone('blocked'));
  await signIn(page);
  await countOn('Today’s Schedule').getByText('2', { exact: true }).waitFor();
  assert.match(await countOn('Inbox').innerText(), /^[1-9]\d*$/);

  sandbox.world.faults.add({ match: 'Messages?action=count', status: 500, times: 1 });
  await comeBack();
  await page.getByRole('dialog').getByText('Ok', { exact: true }).click();
  await countOn('Today’s Schedule').getByText('2', { exact: true }).waitFor();
  assert.equal(await countOn('Inbox').count(), 0);

  await page.context().setOffline(true);
  await comeBack();
  await page.getByRole('button', { name: 'Try Again' }).waitFor();
  await page.context().setOffline(false);
  await countOn('Inbox').waitFor();

  await tile('Today’s Schedule').click();
  await page.getByTestId('Date Filter').waitFor();
});
