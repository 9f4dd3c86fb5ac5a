/*
 * Checks that touches in quick succession, or held while the page changes, do not act on something
 * that has just come under the finger. Places are measured once and then touched by coordinates,
 * so a touch lands on whatever lies there at that moment; a locator's own click would follow the
 * element instead. What the app did is read from its requests or from the rows still on show. The
 * fixed pauses set the rhythm of the fingers or leave time for an unwanted reaction to appear.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { allergiesReply } from '../sandbox/data/chart/allergies';
import { nameOf, type Patient } from '../sandbox/data/patients';
import { EVENT_TYPES } from '../src/foundation/event_names';
import { browserTest } from './fixture';
import { middleOf, touch } from './finger';
import { book, openSchedule, someone } from './schedule';
import { signIn } from './sign_in';

const first = someone('open');

/** The patients whom the page has asked for, in turn. */
const followOpened = (page: Page) => {
  // The list goes on filling after it is returned, so call this before the steps to be watched.
  // Repeats in a row count once: requests for A, A, B, A leave A, B, A.
  const opened: string[] = [];
  page.on('request', (request) => {
    const id = /\/Patients\/(\w+)/.exec(request.url())?.[1];
    if (id && id !== opened.at(-1)) opened.push(id);
  });
  return opened;
};
const cards = (page: Page, patient: Patient) =>
  page.getByTestId('APPOINTMENT_LIST_CONTAINER').getByText(nameOf(patient), { exact: true });

browserTest('a double tap on a telephone only opens the sheet that calls', async ({ page }) => {
  let calls = 0;
  page.on('request', (request) => {
    // The event's name is compared in its URL-encoded form, as it stands in the body of the
    // request.
    if (request.postData()?.includes(encodeURIComponent(EVENT_TYPES.CALL_PATIENT_EVENT))) calls++;
  });
  await signIn(page);
  await page.getByText('Find a patient').click();
  const field = page.getByPlaceholder('Enter at least 3 characters');
  await field.fill('gar');
  await field.press('Enter');
  const telephones = page.getByRole('button', { name: /^Contact Patient: / });
  await telephones.first().waitFor();
  const places = await Promise.all((await telephones.all()).map(middleOf));
  const inSight = places.filter(([, y]) => y < 810);

  // The sheet's own telephone comes up under the lowest one, and the dimmed page lies over the highest.
  const cross = page.getByRole('dialog').getByTestId('Action_Close');
  for (const place of [inSight.at(-1)!, inSight[0]!]) {
    // A trial click checks that the telephone is uncovered and at rest, but does not press it. In
    // the second round it thus waits until the closed sheet is out of the way.
    await telephones.first().click({ trial: true });
    await touch(page, place);
    // Short enough for a double tap, so the second touch falls while the sheet is coming up.
    await page.waitForTimeout(140);
    await touch(page, place);
    await page.waitForTimeout(500);
    assert.equal(calls, 0);
    await cross.click();
  }
});

browserTest('what a sheet uncovers is open to the next touch, not to a held one', async ({ page }) => {
  const opened = followOpened(page);
  // With one patient in all fourteen bookings, it does not matter which of the rows a touch hits.
  await book(page, ...Array<Patient>(14).fill(first));
  await signIn(page);
  await openSchedule(page);
  const row = await middleOf(cards(page, first).nth(2));
  const apply = page.getByText('Apply', { exact: true });
  const closeSheet = async () => {
    await page.getByTestId(/^Sort:/).click();
    await apply.click();
  };

  await closeSheet();
  // The finger goes down straight after Apply and stays for 400 ms. No patient may have been asked
  // for by the time it has lifted.
  await touch(page, row, () => page.waitForTimeout(400));
  await page.waitForTimeout(500);
  assert.deepEqual(opened, []);

  await closeSheet();
  // A single early touch may still be swallowed by the closing sheet; one of four, 150 ms apart,
  // has to open the chart.
  for (let taps = 0; taps < 4; taps++) {
    await touch(page, row);
    await page.waitForTimeout(150);
  }
  await page.getByTestId('clickable_Allergies').filter({ visible: true }).waitFor();
});

browserTest('a refreshed list opens no record that has moved under the finger', async ({ page }) => {
  const known = allergiesReply(first);
  const [one, other] = ['Latex', 'Peanut'].map((name) => ({
    ...known.objects!.find(({ reactionStatus }) => reactionStatus?.value === 'Active')!,
    allergyId: name,
    allergyName: name,
  }));
  // The route reads this variable when it answers, so reversing it turns Latex, Peanut into
  // Peanut, Latex from the next request on.
  let objects = [one, other];
  await page.route(/\/mwinterface.*Allergies/, (route) =>
    route.fulfill({
      json: { statusCode: 'SCS', statusMessage: 'Success', reply: { ...known, nkda: false, objects } },
    }),
  );
  const list = page.getByRole('button', { name: /^(Latex|Peanut)/ });
  /** The chart asks again when the connection returns. */
  const awaitRefresh = async () => {
    await page.context().setOffline(true);
    await page.waitForTimeout(300);
  };
  const refresh = async () => {
    // Reversed before the connection returns, because that is what sets off the request. The wait
    // for the new first name shows that the new order is on the screen.
    objects = [...objects].reverse();
    await page.context().setOffline(false);
    await list.first().filter({ hasText: objects[0]!.allergyName }).waitFor();
  };
  const refreshAndWait = async () => {
    await refresh();
    await page.waitForTimeout(400);
  };

  await book(page, first);
  await signIn(page);
  await openSchedule(page);
  await cards(page, first).click();
  await page.getByTestId('clickable_Allergies').filter({ visible: true }).click();
  await list.first().click({ trial: true });
  const place = await middleOf(list.first());

  // The same place is tried three ways: touched just after the rows swap, touched while they swap,
  // and pressed with the mouse while they swap.
  await awaitRefresh();
  await refresh();
  await touch(page, place);
  await awaitRefresh();
  await touch(page, place, refreshAndWait);
  await awaitRefresh();
  await page.mouse.move(...place);
  await page.mouse.down();
  await refreshAndWait();
  await page.mouse.up();
  await page.waitForTimeout(400);
  // An opened record would hide the list, as the Enter key does below.
  assert.equal(await list.filter({ visible: true }).count(), 2);

  // Keys are meant for the row that has the focus.
  await awaitRefresh();
  await refresh();
  await list.last().press('Enter');
  await list.first().waitFor({ state: 'hidden' });
});
