/*
 * Checks in a browser that a patient's chart stays right when answers come late. The patients are
 * searched out of the sandbox's data by the traits that a test needs, not named, so the data can
 * change as long as somebody still fits. Each test books its patients, signs in and opens the
 * schedule, and only then makes the sandbox slow, so that the delay falls on the chart's own
 * requests.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { drugWarnings, medicationsOf } from '../sandbox/data/chart/medications';
import { problemsOf } from '../sandbox/data/chart/problems';
import { nameOf, patients, type Patient } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { book, openSchedule } from './schedule';
import { signIn } from './sign_in';

const activeOf = (patient: Patient) => medicationsOf(patient).filter(({ stopped }) => !stopped);
const endangered = patients.find(
  (patient) =>
    patient.access === 'open' &&
    activeOf(patient).length > 5 &&
    drugWarnings(patient).some(({ warnings }) => warnings?.some(({ severity }) => severity === 'SEVERE')),
)!;
/**
 * Gives the name of the first chronic problem that hasn't ended, or undefined if there is none.
 */
const chronic = (patient: Patient) =>
  problemsOf(patient).find(({ condition, ended }) => condition.course === 'CHRONIC' && !ended)?.condition
    .name;
/**
 * The chronic problem must be one that the first patient lacks, since its name is what tells the
 * two charts apart. This also rules out picking the same patient twice.
 */
const other = patients.find(
  (patient) =>
    patient.access === 'open' &&
    chronic(patient) &&
    !problemsOf(endangered).some(({ condition }) => condition.name === chronic(patient)),
)!;

const back = (page: Page) => page.getByTestId('Go Back').last().click();
const open = async (page: Page, patient: Patient, section: string) => {
  await page.getByText(nameOf(patient), { exact: true }).click();
  await page.getByTestId(`clickable_${section}`).click();
};

browserTest('severe warnings mark a medication, also when they come late', async ({ page, sandbox }) => {
  await book(page, endangered);
  await signIn(page);
  await openSchedule(page);
  sandbox.world.faults.add({ match: 'DrugWarnings', delay: 2500, times: 2 });
  await open(page, endangered, 'Medications');
  await page.getByText('Loading Alerts...').waitFor();
  // While the warnings are on their way, no medication may be marked yet.
  assert.equal(await page.getByText('Alert', { exact: true }).count(), 0);

  const alert = page.getByText('Alert', { exact: true }).last();
  await alert.scrollIntoViewIfNeeded();
  // The place is noted after scrolling, so that the comparison below shows whether the list kept
  // its position while the warning was open.
  const place = await alert.boundingBox();
  await alert.click();
  await page.getByText(/serious bleeding/).waitFor();
  await back(page);
  await alert.waitFor();
  assert.deepEqual(await alert.boundingBox(), place);

  // In another order the list begins at its top.
  await page.getByText('Sort: Name').click();
  await page.getByText('Date', { exact: true }).click();
  await page.getByText('Apply', { exact: true }).click();
  const top = await page.getByText(/^Medication history|disclaimer$/).boundingBox();
  const chip = await page.getByText('Sort: Date').boundingBox();
  // The list's first text lies below the sort button only if the list isn't scrolled; with the old
  // position kept it would be further up.
  assert.ok(top!.y > chip!.y);
});

browserTest(
  'of two patients opened on a slow network only the second one shows',
  async ({ page, sandbox }) => {
    await book(page, endangered, other);
    await signIn(page);
    await openSchedule(page);
    sandbox.world.faults.add({ match: `personIds=${endangered.patientId}`, delay: 1500 });
    await open(page, endangered, 'Problems');
    await page.getByText('Loading Problems...').waitFor();
    // Once from the problems to the chart and once to the schedule, while the first answer is
    // still outstanding.
    await back(page);
    await back(page);
    await open(page, other, 'Problems');
    await page.getByText(chronic(other)!, { exact: true }).waitFor();
    // Lasts as long as the delay, so the first patient's late answer has had time to arrive and do
    // its harm before the checks.
    await page.waitForTimeout(1500);
    assert.equal(await page.getByText(chronic(other)!, { exact: true }).count(), 1);
    for (const { condition } of problemsOf(endangered))
      assert.equal(await page.getByText(condition.name, { exact: true }).count(), 0);
  },
);
