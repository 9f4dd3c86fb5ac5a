/*
 * Follows the count badges of the home screen through good answers, one failed count and a lost
 * connection, then opens the app for a practice whose settings are full of gaps. Both tests steer
 * the sandbox's world before the step that is to feel it. The practice flags are put back at the
 * end, because browserTest clears the faults but not the flags.
 */
import assert from 'node:assert/strict';
import { builtInMessages } from '../src/foundation/built_in_messages';
import { browserTest } from './fixture';
import { book, someone } from './schedule';
import { openSettings, signIn } from './sign_in';

browserTest('the home screen counts the day’s work, and leads to it', async ({ page, sandbox }) => {
  const tile = (title: string) => page.getByRole('button', { name: title }).filter({ visible: true });
  const countOn = (title: string) => tile(title).getByTestId('count badge');
  const comeBack = async () => {
    await page.getByRole('tab', { name: 'Settings' }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
  };

  // Two bookings made before the sign-in give the 2 expected on the badge; the blocked patient
  // counts as well.
  await book(page, someone('open'), someone('blocked'));
  await signIn(page);
  await countOn('Today’s Schedule').getByText('2', { exact: true }).waitFor();
  assert.match(await countOn('Inbox').innerText(), /^[1-9]\d*$/);

  // One count of messages fails. The schedule must keep its 2, while the inbox shows no badge.
  sandbox.world.faults.add({ match: 'Messages?action=count', status: 500, times: 1 });
  await comeBack();
  await page.getByRole('dialog').getByText('Ok', { exact: true }).click();
  await countOn('Today’s Schedule').getByText('2', { exact: true }).waitFor();
  assert.equal(await countOn('Inbox').count(), 0);

  await page.context().setOffline(true);
  await comeBack();
  await page.getByRole('button', { name: 'Try Again' }).waitFor();
  await page.context().setOffline(false);
  // Nobody taps Try Again: the badge has to return once the connection does.
  await countOn('Inbox').waitFor();

  await tile('Today’s Schedule').click();
  await page.getByTestId('Date Filter').waitFor();
});

browserTest('what a practice has left out of its settings leads nowhere wrong', async ({ page, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  sandbox.world.practiceFlags = {
    APPOINTMENTS: false,
    // A text opens the tab, but none of its categories.
    INBOX: 'true',
    ANDROID_HOME_SCREEN_CONFIGURATION: JSON.stringify({
      listSection: [
        null,
        { title: 'Day', itemCode: 'todaysSchedule' },
        { title: 'Inbox', itemCode: 'inboxUpdates' },
      ],
      gridSection: [],
      bottomListSection: [null, { title: 'Help Center', itemCode: 'help' }],
    }),
    HELP_CENTER_CONTENT_URL: undefined,
    MESSAGE_CONSTANTS: undefined,
  };
  try {
    await signIn(page);
    await button('Inbox').waitFor();
    // count() doesn't wait, so the check comes after Inbox is on the screen; before that, a count
    // of 0 would prove nothing.
    assert.equal(await button('Day').count(), 0);

    await button('Help Center').click();
    await button('Try Again').waitFor();
    await page.getByTestId('Go Back').last().click();
    await button('Inbox').waitFor();
    assert.equal(await page.getByTestId('count badge').count(), 0);
    await openSettings(page);
    await page.getByText('Logout', { exact: true }).click();
    // MESSAGE_CONSTANTS is undefined here, so the text must be the built-in one.
    await page.getByText(builtInMessages.LOGOUT_MSG).waitFor();
  } finally {
    sandbox.world.practiceFlags = {};
  }
});
