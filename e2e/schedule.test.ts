/*
 * Browser tests of the schedule and of the charts opened from it, mostly about timing: late
 * answers, double taps, charts drawn before they are needed, and lost connections. Most of them
 * fill the days with chosen patients through book, which must be in place before the schedule is
 * opened. Requests are recorded by listeners on the page, so that a test can check what was asked
 * as well as what is seen.
 */
import assert from 'node:assert/strict';
import type { Locator, Page, Route } from 'playwright-core';

import { nameOf, type Patient } from '../sandbox/data/patients';
import { EVENT_TYPES } from '../src/foundation/event_names';
import { middleOf } from './finger';
import { browserTest } from './fixture';
import { allergyOf, book, openSchedule, someone } from './schedule';
import { signIn } from './sign_in';

const [first, refused] = [someone('open'), someone('blocked')];
/**
 * Differs from the first in first name and in active allergies, so that a text of the one under
 * the other's name is surely a mix-up.
 */
const second = someone('open', first);

/**
 * Looks inside the list alone, since the name may also stand on a chart that is still in the page.
 */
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

    // The answer about the first patient takes 1500 ms. By then the test has gone back twice and
    // opened the second, whose own request is not held up.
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
    // Hidden screens may still hold the name, so only visible matches count here; the allergy
    // above must be gone altogether.
    assert.equal(await page.getByText(first.lastName).filter({ visible: true }).count(), 0);
  },
);

browserTest('a keyboard finds its place again after Back', async ({ page }) => {
  await book(page, first, second);
  await signIn(page);
  await openSchedule(page);
  const row = page.getByRole('button', { name: nameOf(second) });
  await row.press('Enter');
  const section = page.getByTestId('clickable_Allergies').filter({ visible: true });
  await section.press('Enter');
  await page.getByRole('heading', { name: 'Allergies', exact: true }).waitFor();
  const isFocused = (element: Locator) => element.evaluate((node) => node === document.activeElement);
  // The way back runs in reverse: from the allergies to their section, then from the chart to the
  // row. The focus is looked at once, as soon as the element is visible.
  for (const left of [section, row]) {
    await page.getByTestId('Go Back').filter({ visible: true }).press('Enter');
    await left.waitFor();
    assert.ok(await isFocused(left));
  }
});

/** Runs in the page: the names over the sections of a chart, one for each frame that shows another. */
const namesOverCharts = `new Promise((resolve) => {
  const names = [];
  const look = (time) => {
    const [rows, banners] = ['clickable_Allergies', 'Banner Container'].map((id) =>
      [...document.querySelectorAll('[data-testid="' + id + '"]')].filter((element) => element.checkVisibility()),
    );
    const name = rows.length ? banners.map((banner) => banner.innerText).join() : '';
    if (name && name !== names.at(-1)) names.push(name);
    if (time < end) requestAnimationFrame(look);
    else resolve(names);
  };
  const end = performance.now() + 1500;
  look(0);
})`;

browserTest(
  'a chart drawn ahead never shows the patient before, and counts once opened',
  async ({ page }) => {
    const visits: string[] = [];
    page.on('request', (request) => {
      // The name of the event is encoded the same way as in the body of the request; searched for
      // as it stands, it could be missed.
      if (request.postData()?.includes(encodeURIComponent(EVENT_TYPES.NAVIGATION_CHART_SCREEN)))
        visits.push(request.url());
    });
    await book(page, first, second);
    await signIn(page);
    await openSchedule(page);
    await open(page, first);
    await page.getByTestId('clickable_Allergies').filter({ visible: true }).waitFor();
    await page.getByTestId('Go Back').last().click();
    await page.getByTestId('Date Filter').waitFor();
    // Unseen, for the next tap.
    await page.getByTestId('clickable_Allergies').waitFor({ state: 'attached' });
    // Leaves time for a chart drawn unseen to report itself. The count must still be 1, from the
    // chart that was opened.
    await page.waitForTimeout(1000);
    assert.equal(visits.length, 1);

    // Not awaited here: the page has to be watching its frames before the tap, or a short flash of
    // the former name would go unseen.
    const names = page.evaluate<string[]>(namesOverCharts);
    await open(page, second);
    const shown = await names;
    // The length is checked as well, because every() is true for an empty list.
    assert.ok(shown.length && shown.every((name) => name.includes(second.lastName)), shown.join());
    assert.equal(visits.length, 2);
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
  // Hidden matches are left out, as a chart may be drawn ahead without being shown.
  assert.equal(await page.getByTestId('clickable_Allergies').filter({ visible: true }).count(), 0);
});

browserTest(
  'the second half of a double tap opens nothing that the first has uncovered',
  async ({ page }) => {
    // Except for the refused patient, the rows all belong to the first, so a tap that falls
    // through to one of them shows up here.
    const opened: string[] = [];
    page.on('request', (request) => {
      if (request.url().includes(`/Patients/${first.patientId}`)) opened.push(request.url());
    });
    // The second tap falls on the same spot unless another element is given as the one beneath.
    const tapTwice = async (button: Locator, beneath = button) => {
      // A trial click waits until the button is at rest and can be hit, but does not press it.
      await button.click({ trial: true });
      // Both places are measured before the first tap, since the button is gone after it.
      const [start, end] = [await middleOf(button), await middleOf(beneath)];
      await page.touchscreen.tap(...start);
      await page.waitForTimeout(100);
      await page.touchscreen.tap(...end);
      await button.waitFor({ state: 'detached' });
      // Long enough for the tap to open the patient.
      await page.waitForTimeout(500);
      assert.deepEqual(opened, []);
    };
    // The dialogs write the word both as Ok and as OK.
    const ok = page.getByRole('dialog').getByText(/^ok$/i);

    // A row lies under every button.
    await book(page, refused, ...Array<Patient>(14).fill(first));
    await signIn(page);
    await openSchedule(page);

    // A day that is still awaited would tell of the missing connection by itself.
    await page.getByText(nameOf(refused), { exact: true }).waitFor();
    // Without a connection the row leads to a message, with one to the refusal; the button of each
    // is tapped twice.
    await page.context().setOffline(true);
    await open(page, refused);
    await ok.waitFor();
    await page.context().setOffline(false);
    await tapTwice(ok);

    await open(page, refused);
    await tapTwice(ok);

    await page.getByTestId(/^Sort:/).click();
    await tapTwice(page.getByText('Apply', { exact: true }));

    // The day fails while a sheet covers it.
    const cross = page.getByTestId('Action_Close');
    const fail = async (route: Route) => {
      await cross.waitFor();
      await route.fulfill({ status: 500 });
    };
    // Playwright asks the newest route first, so this one goes before that of book, and after one
    // use the days are answered by book again.
    await page.route(/\/Appointments\?/, fail, { times: 1 });
    await page.getByRole('radiogroup').getByRole('radio').nth(2).click();
    await page.getByTestId('Date Filter').click();
    // The second tap lands on the cross of the sheet under the message. The click that follows
    // works only if the sheet is still open.
    await tapTwice(ok, cross);
    await cross.click();

    // The list takes the place of this button, so the second tap could hit a row.
    await tapTwice(page.getByRole('button', { name: 'Try Again' }));
    await page.getByTestId('APPOINTMENT_LIST_CONTAINER').waitFor();
  },
);

browserTest(
  'day, search and filters hold together while answers are late, refused or lost',
  async ({ page, sandbox }) => {
    // Keeps the requests for appointments in order; askedLast reads a parameter from the latest.
    const asked: URL[] = [];
    page.on('request', (request) => {
      if (request.url().includes('/Appointments?')) asked.push(new URL(request.url()));
    });
    const askedLast = (name: string) => asked.at(-1)?.searchParams.get(name);

    const list = page.getByTestId('APPOINTMENT_LIST_CONTAINER');
    const summary = (text: string) => page.getByText(text, { exact: true });
    const tryAgain = page.getByRole('button', { name: 'Try Again' });

    await signIn(page);
    await openSchedule(page);
    await list.waitFor();
    const days = page.getByRole('radiogroup').getByRole('radio');
    const today = askedLast('fromDate');

    // The answer for the day before comes after the one for the day that is shown.
    sandbox.world.faults.add({ match: 'Appointments', delay: 1500, times: 1 });
    // The delay is spent on this day, so the next day's answer overtakes it.
    await days.nth(2).click();
    await days.nth(3).click();
    await list.waitFor();
    // The list goes on to draw rows further down.
    const firstRows = async () => (await list.innerText()).slice(0, 150);
    const shown = await firstRows();
    // Longer than the delay of 1500 ms, so the late answer has come and must have left the list as
    // it was.
    await page.waitForTimeout(1800);
    assert.equal(await firstRows(), shown);
    assert.notEqual(askedLast('fromDate'), today);
    const day = askedLast('fromDate');

    sandbox.world.faults.add({ match: 'Appointments', status: 500, times: 1 });
    await summary('1 Provider + 0 Departments + All Statuses').click();
    await page.getByText('Helen Lindqvist, NP').click();
    await page.getByText('Apply', { exact: true }).click();
    await page.getByText(/^ok$/i).click();
    // The request failed, yet the chosen filter must stay: the summary counts two providers and
    // the request named two users for the same day.
    await summary('2 Providers + 0 Departments + All Statuses').waitFor();
    assert.equal(askedLast('fromDate'), day);
    assert.equal(askedLast('userId')?.split(',').length, 2);
    await tryAgain.click();
    await list.getByText('Helen Lindqvist', { exact: true }).waitFor();
    // Trying again must repeat the filter, not fall back to one provider.
    assert.equal(askedLast('userId')?.split(',').length, 2);

    await page.context().setOffline(true);
    await days.nth(4).click();
    await page.getByText(/^ok$/i).click();
    await tryAgain.waitFor();
    // Nothing is tapped after this: the return of the connection alone has to bring the list.
    await page.context().setOffline(false);
    await list.waitFor();
    assert.notEqual(askedLast('fromDate'), day);
  },
);
