import type { Page } from 'playwright-core';

import { caseFiles } from '../sandbox/data/chart/correspondence';
import { orderFiles } from '../sandbox/data/chart/orders';
import { nameOf, patients, type Patient } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { book, openSchedule } from './schedule';
import { signIn } from './sign_in';

const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
const goBack = (page: Page) => page.getByTestId('Go Back').filter({ visible: true }).last().click();

/** Of one kind, so that they stand in the browser of documents without further headings. */
const labOrders = (patient: Patient) => {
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
    faults.add({ match: 'DocumentActionHistory', status: 500, times: 1 });
    await shown(page, labOrders(patient)[0]!.name).click();
    await shown(page, 'Ok').click();
    await shown(page, 'Fasting sample').waitFor();
    await shown(page, 'Try Again').click();
    await shown(page, 'Created').waitFor();
    await goBack(page);
    await goBack(page);

    await page.getByTestId('clickable_Visits').click();
    faults.add({ match: 'documentType=PATIENTCASE', status: 500, times: 1 });
    await shown(page, /Patient Case - /).click();
    await shown(page, 'Ok').click();
    await shown(page, 'Created').waitFor();
    await shown(page, 'Try Again').click();
    await shown(page, 'Case Description:').waitFor();
  },
);
