/*
 * One test follows a laboratory result from the list to its document and attachment, then goes
 * back step by step. The patient is searched for in the sandbox data, so that the list is short
 * and has an attachment to open. The number of chevrons, taken before the list is left, is
 * compared at the end to show that the opened rows are still open.
 */
import assert from 'node:assert/strict';

import { resultItems } from '../sandbox/data/chart/results';
import { nameOf, patients, type Patient } from '../sandbox/data/patients';
import type { ChartResultItem } from '../src/api/types/results';
import { browserTest } from './fixture';
import { book, openSchedule } from './schedule';
import { signIn } from './sign_in';

/** Two results with one earlier each fit on the screen together. */
const hasEarlierOne = ({ clinicalResults }: ChartResultItem) =>
  clinicalResults?.[0]?.clinicalOrderTypeCount === 2;
const labsOf = (patient: Patient) => resultItems(patient, 'LABRESULT');
/**
 * Wanted are exactly two results, each with a count of 2, at least one of them with an attachment.
 */
const patient = patients.find((one) => {
  const labs = labsOf(one);
  return (
    one.access === 'open' &&
    labs.length === 2 &&
    labs.every(hasEarlierOne) &&
    labs.some(({ hasAttachment }) => hasAttachment)
  );
})!;
const result = labsOf(patient).find(({ hasAttachment }) => hasAttachment)!;

browserTest('a laboratory result is read whole, and its list comes back as it was', async ({ page }) => {
  const name = result.displayName!;
  const back = () => page.getByTestId('Go Back').last().click();
  await book(page, patient);
  await signIn(page);
  await openSchedule(page);
  await page.getByText(nameOf(patient), { exact: true }).click();
  await page.getByTestId('clickable_Lab Results').click();

  // Two rows opened at once both get their earlier results.
  const buttons = page.getByText(/^\d+ Historical$/);
  // The second goes first: an opened row reads "Hide Historical" and no longer matches, so after
  // opening the first there would be one match left and nth(1) would wait in vain.
  await buttons.nth(1).click();
  await buttons.first().click();
  assert.equal(await page.getByText('Hide Historical').count(), 2);
  // The name stands a second time once the earlier result has come, so the chevrons are not
  // counted too soon.
  await page.getByText(name, { exact: true }).nth(1).waitFor();
  const shown = await page.getByTestId('Chevron').count();

  await page.getByText(name, { exact: true }).first().click();
  await page.getByText('(Latest)').waitFor();
  const [analyte] = result.observations!;
  await page.getByText(`${analyte!.value} ${analyte!.resultUnits!.value}`).first().waitFor();
  await page.getByRole('tab', { name: 'Document' }).click();
  for (const text of ['Interpretation', 'Notes', 'Analytes', 'Attachments', 'Document History'])
    await page.getByText(text, { exact: true }).first().waitFor();
  await page.getByTestId('Attachments thumbnail').click();
  // The thumbnail is hidden while the attachment is open; its return after the first step back
  // shows that the document is there again.
  await page.getByTestId('Attachments thumbnail').waitFor({ state: 'hidden' });

  await back();
  await page.getByTestId('Attachments thumbnail').waitFor();
  await back();
  await page.getByText('Hide Historical').first().waitFor();
  assert.equal(await page.getByTestId('Chevron').count(), shown);
});
