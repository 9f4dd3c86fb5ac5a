import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { nameOf, type Patient } from '../sandbox/data/patients';
import { EVENT_TYPES } from '../src/foundation/event_names';
import { browserTest } from './fixture';
import { middleOf, touch } from './finger';
import { book, openSchedule, someone } from './schedule';
import { signIn } from './sign_in';

const first = someone('open');

/** The patients whom the page has asked for, in turn. */
const followOpened = (page: Page) => {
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
    await telephones.first().click({ trial: true });
    await touch(page, place);
    await page.waitForTimeout(140);
    await touch(page, place);
    await page.waitForTimeout(500);
    assert.equal(calls, 0);
    await cross.click();
  }
});

browserTest('what a sheet uncovers is open to the next touch, not to a held one', async ({ page }) => {
  const opened = followOpened(page);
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
  await touch(page, row, () => page.waitForTimeout(400));
  await page.waitForTimeout(500);
  assert.deepEqual(opened, []);

  await closeSheet();
  for (let taps = 0; taps < 4; taps++) {
    await touch(page, row);
    await page.waitForTimeout(150);
  }
  await page.getByTestId('clickable_Allergies').filter({ visible: true }).waitFor();
});
