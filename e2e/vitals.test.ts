/*
 * Checks that one weight reads the same in the recent vitals, the flowsheet and the graph, and
 * that a patient without readings gets a plain notice. The expected texts are built from the same
 * sandbox data that the service answers with, so no weight is written down here. The patients are
 * also picked by their data, and booked before sign-in so that the schedule lists them.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { vitalsReply } from '../sandbox/data/chart/vitals';
import { nameOf, patients, type Patient } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { book, openSchedule } from './schedule';
import { signIn } from './sign_in';

/**
 * Newest first: the test takes the first as the latest and reverses the list for the graph.
 */
const weightsOf = (patient: Patient) =>
  vitalsReply(patient)[0]!.results!.filter(({ eventCodeId }) => eventCodeId === 'VITALS.WEIGHT');
/**
 * Values of 14 and 3 give "14 lb 3 oz".
 */
const write = ({ displayValue, displayMinorValue }: ReturnType<typeof weightsOf>[number]) =>
  `${displayValue} lb ${displayMinorValue} oz`;

/** Weighed in pounds and ounces so far. */
const baby = patients.find(
  (patient) => patient.access === 'open' && weightsOf(patient)[0]?.displayMinorUnit && weightsOf(patient)[3],
)!;
const unmeasured = patients.find(({ access, isSparse }) => access === 'open' && isSparse)!;

const openVitals = async (page: Page, patient: Patient) => {
  await page.getByText(nameOf(patient), { exact: true }).click();
  await page.getByTestId('clickable_Vitals').click();
};

browserTest('a reading has the same value and unit wherever it stands', async ({ page }) => {
  const weights = weightsOf(baby).map(write);
  const latest = weights[0]!;
  const back = () => page.getByTestId('Go Back').last().click();
  await book(page, baby, unmeasured);
  await signIn(page);
  await openSchedule(page);
  await openVitals(page, baby);

  const recent = page.getByTestId('clickable_Weight');
  await recent.getByText(latest).waitFor();
  await page.getByRole('tab', { name: 'Flowsheet' }).click();
  await page.getByText(latest).filter({ visible: true }).waitFor();
  await page.getByRole('tab', { name: 'Recent' }).click();
  await recent.click();

  // The graph's points are buttons; a tap on one shows its reading in the list.
  const points = page.getByRole('button', { name: / lb \d+ oz/ });
  await points.last().waitFor();
  const names = await points.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label') ?? ''));
  // The reading is cut out of the longer label. A point without one yields undefined and fails the
  // comparison, as does a missing or misplaced point.
  assert.deepEqual(
    names.map((name) => /\d+ lb \d+ oz/.exec(name)?.[0]),
    [...weights].reverse(),
  );
  // The graph opens with whole readings only.
  const cut = await points.evaluateAll((all) => {
    // The third ancestor gives the graph's left edge. With the edge at 50, a point from 40 to 60
    // is cut, while one from 20 to 45 is wholly out of sight and allowed.
    const { left } = all[0]!.parentElement!.parentElement!.parentElement!.getBoundingClientRect();
    return all
      .map((one) => one.getBoundingClientRect())
      .filter((one) => one.left < left - 1 && one.right > left + 1);
  });
  assert.deepEqual(cut, []);
  // Points run oldest first and weights newest first, so point n - 3 is weights[2]: of five, index
  // 2; of six, index 3. The baby was chosen with at least four weights, which keeps the index in
  // range.
  await points.nth(weights.length - 3).click();
  await page.locator('[aria-selected=true]', { hasText: weights[2] }).last().waitFor();

  await back();
  await back();
  await back();
  await openVitals(page, unmeasured);
  await page.getByText('No vitals').waitFor();
});
