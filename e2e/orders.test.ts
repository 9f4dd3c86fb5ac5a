/*
 * Two browser tests read orders and cases while chosen requests fail once. Their patients are
 * picked when the module loads, by searching the sandbox data for the access and documents that
 * the steps need. The first test goes in by the schedule and the chart, the second by an inbox
 * filled with its three patients. Data is placed before the app asks for it, and a failure just
 * before the tap that should meet it.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { caseFiles } from '../sandbox/data/chart/correspondence';
import { orderFiles } from '../sandbox/data/chart/orders';
import { nameOf, patients, type Patient } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { fillInbox, hasItem } from './inbox';
import { book, openSchedule } from './schedule';
import { signIn } from './sign_in';

/**
 * Passes over hidden matches and takes the last of the others, so that a text found twice does not
 * stop Playwright with a strict mode error.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
const goBack = (page: Page) => page.getByTestId('Go Back').filter({ visible: true }).last().click();

/** Of one kind, so that they stand in the browser of documents without further headings. */
const labOrders = (patient: Patient) => {
  // A patient with one order that is not of Lab gets an empty list, and so is not chosen below.
  const orders = orderFiles(patient).filter(({ documentClass }) => documentClass === 'ORDER');
  return orders.every(({ subClass }) => subClass === 'Lab') ? orders : [];
};
const patient = patients.find(
  (one) => one.access === 'open' && caseFiles(one).length && labOrders(one).length,
)!;

browserTest(
  'in the chart, an order and a case show what came, whatever is lost',
  async ({ page, sandbox }) => {
    const { faults } = sandbox.world;
    await book(page, patient);
    await signIn(page);
    await openSchedule(page);
    await shown(page, nameOf(patient)).click();

    await page.getByTestId('clickable_Documents').click();
    await shown(page, 'Orders').click();
    // One request for the history fails: the order must still show its sample, and Try Again
    // succeeds because the failure is used up.
    faults.add({ match: 'DocumentActionHistory', status: 500, times: 1 });
    await shown(page, labOrders(patient)[0]!.name).click();
    await shown(page, 'Ok').click();
    await shown(page, 'Fasting sample').waitFor();
    await shown(page, 'Try Again').click();
    await shown(page, 'Created').waitFor();
    await goBack(page);
    await goBack(page);

    await page.getByTestId('clickable_Visits').click();
    // Here the case itself is lost while its history comes, the reverse of the order above.
    faults.add({ match: 'documentType=PATIENTCASE', status: 500, times: 1 });
    await shown(page, /Patient Case - /).click();
    await shown(page, 'Ok').click();
    await shown(page, 'Created').waitFor();
    await shown(page, 'Try Again').click();
    await shown(page, 'Case Description:').waitFor();
  },
);

const ofAccess = (access: Patient['access']) =>
  patients.filter((one) => one.access === access && hasItem('ORDERS', one));
/**
 * The casts check nothing at run time. The data must hold two open patients and a blocked one with
 * an order for the inbox.
 */
const [first, second] = ofAccess('open') as [Patient, Patient];
const [refused] = ofAccess('blocked') as [Patient];

/** The numbers of documents begin with that of their patient. */
const showsOrderOf = async (page: Page, { patientId }: Patient) => {
  // At least one digit must follow the patient's number: for patient 501, "• #5017" matches and "•
  // #501" does not.
  await shown(page, new RegExp(`• #${patientId}\\d+$`)).waitFor();
  assert.ok(await shown(page, `#${patientId}`).isVisible(), 'The banner names the patient of the order.');
};

browserTest(
  'the arrows lead past a refused patient, and each order stands under its own patient',
  async ({ page, sandbox }) => {
    const step = (name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true }).click();
    // The refused patient stands between the two open ones, so that both arrows have to pass it.
    await fillInbox(page, 'ORDERS', first, refused, second);
    await signIn(page);
    await page.getByRole('tab', { name: 'Inbox' }).click();
    await shown(page, 'Orders/Rxs/Auths').click();
    await shown(page, nameOf(first)).click();
    await showsOrderOf(page, first);

    await step('Next');
    // Cancel stays with the first order, while Yes goes past the refused patient to the second.
    await shown(page, 'Cancel').click();
    await showsOrderOf(page, first);
    await step('Next');
    await shown(page, 'Yes').click();
    await showsOrderOf(page, second);

    await shown(page, 'Chart').click();
    await page.getByTestId('clickable_Allergies').click();
    await shown(page, 'Active').waitFor();
    // The connection goes and returns while the chart lies over the order, which must still be the
    // second patient's after two steps back.
    await page.context().setOffline(true);
    await page.context().setOffline(false);
    await goBack(page);
    await goBack(page);
    await showsOrderOf(page, second);

    // The way back fails at the first patient, so the second one's order must stay, under its own
    // banner.
    sandbox.world.faults.add({ match: `Patients/${first.patientId}`, status: 500, times: 1 });
    await step('Previous');
    await shown(page, 'Yes').click();
    await shown(page, 'Ok').click();
    await showsOrderOf(page, second);

    await goBack(page);
    await shown(page, nameOf(first)).waitFor();
  },
);
