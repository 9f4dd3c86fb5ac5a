/*
 * One test searches three times: for nobody, for an open patient while the first request fails,
 * and for a refused one. It then opens the open patient's chart. The patients are the sandbox's,
 * and searching by number avoids others of the same name.
 */
import assert from 'node:assert/strict';
import { patientRow } from '../sandbox/data/patients';
import { getPatientName } from '../src/features/patient/patient_name';
import { changeNameCase } from '../src/foundation/formatting';
import { browserTest } from './fixture';
import { someone } from './schedule';
import { signIn } from './sign_in';

const [known, refused] = [someone('open'), someone('blocked')];

browserTest('a search finds patients, and opens only whom the user may see', async ({ page, sandbox }) => {
  const field = page.getByPlaceholder('Enter at least 3 characters');
  const findById = async (patientId: string) => {
    await field.fill(patientId);
    await page.getByText('Patient ID', { exact: true }).click();
  };
  // Builds the expected name with the app's own functions, so that its order and letter case match
  // the row.
  const nameOf = (patient: typeof known) =>
    page.getByText(changeNameCase(getPatientName(patientRow(patient))), { exact: true });

  await signIn(page);
  await page.getByText('Find a patient').click();
  await field.fill('nobody is called so');
  await field.press('Enter');
  await page.getByText('No Patient found.').waitFor();

  sandbox.world.faults.add({ match: 'searchTerm', status: 500, times: 1 });
  await findById(known.patientId);
  await page.getByRole('dialog').getByText('Ok', { exact: true }).click();
  // The failure was for one request, so the same search now succeeds without being typed again.
  await page.getByRole('button', { name: 'Try Again' }).click();
  await nameOf(known).waitFor();

  await findById(refused.patientId);
  await nameOf(refused).click();
  await page
    .getByRole('dialog')
    .getByText(/Patient name/)
    .waitFor();
  await page.getByText('OK', { exact: true }).click();
  // The refusal must leave no chart in sight.
  assert.equal(await page.getByTestId('clickable_Allergies').filter({ visible: true }).count(), 0);

  await findById(known.patientId);
  await nameOf(known).click();
  await page.getByTestId('clickable_Allergies').click();
  await page.getByText('Loading Allergies...').waitFor({ state: 'detached' });
  await page.getByText(`#${known.patientId}`).filter({ visible: true }).waitFor();
});
