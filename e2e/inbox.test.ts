/*
 * Walks through one list of the inbox: its total, its further pages with one of them failing, a
 * wider filter, and an item opened and left again. The expected totals and names are computed from
 * the sandbox's own data for the same choice of users, so no figure is written down here.
 */
import assert from 'node:assert/strict';

import { inboxCounts, messagesOf } from '../sandbox/data/inbox';
import { patientOf } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { signIn } from './sign_in';

const choice = (...userNames: string[]) => ({ userNames, locationId: '' });
const own = choice('drivera');
const both = choice('drivera', 'sokafor');

browserTest('an inbox is counted, read page by page, widened and opened', async ({ page, sandbox }) => {
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  const rows = page.getByTestId('clickable_listItem').filter({ visible: true });
  const total = ({ result }: ReturnType<typeof inboxCounts>) => result!.totalCount!.toString();
  const scrollTo = async (text: string) => {
    // At most 60 turns of 600 pixels, 36,000 in all; if the text still isn't there, the wait after
    // the loop fails the test.
    for (let times = 0; times < 60 && !(await shown(text).count()); times++) {
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(50);
    }
    await shown(text).first().waitFor();
  };

  await signIn(page);
  await page.getByRole('tab', { name: 'Inbox' }).click();
  await shown(total(inboxCounts(own))).waitFor();
  await shown('Labs/Imaging').click();
  await rows.first().waitFor();

  // A page that fails leaves the items where they are.
  sandbox.world.faults.add({ match: 'pageNumber=2', status: 500, times: 1 });
  // The wheel scrolls what lies under the mouse, so the mouse must be over the list first.
  await rows.first().hover();
  await scrollTo('Ok');
  await shown('Ok').click();
  // The fault is used up after one request, so the second try brings the page and the last item
  // can be reached.
  await scrollTo('Try Again');
  await shown('Try Again').click();
  await scrollTo(messagesOf('RESULTS', own).at(-1)!.personName!);

  await page
    .getByText(/^Filters:/)
    .filter({ visible: true })
    .click();
  await page.getByTestId('Users and Roles').click();
  await shown('Users').click();
  await shown('Samuel Okafor, MD').click();
  await shown('Apply').click();
  await page
    .getByText(/To Samuel Okafor$/)
    .first()
    .waitFor();
  const items = messagesOf('RESULTS', both);
  // Looks from the 41st item on, so that the list has to be scrolled. The patient must have a
  // single item, or the name would match several rows.
  const below = items
    .slice(40)
    .find(
      ({ personId, assignedTo, status }) =>
        assignedTo === 'Samuel Okafor' &&
        status?.value === 'REVIEW' &&
        patientOf(String(personId))?.access === 'open' &&
        items.filter((item) => item.personId === personId).length === 1,
    )!;
  await rows.first().hover();
  await scrollTo(below.personName!);
  const row = rows.filter({ hasText: below.personName });
  await row.scrollIntoViewIfNeeded();
  const place = await row.boundingBox();
  await row.click();
  await shown(`#${below.personId}`).waitFor();

  await page.getByTestId('Go Back').filter({ visible: true }).last().click();
  await row.waitFor();
  // The row stands at the same spot as before the tap, so the list has kept its scroll position.
  assert.deepEqual(await row.boundingBox(), place);
  await page.getByTestId('Go Back').filter({ visible: true }).last().click();
  await shown(total(inboxCounts(both))).waitFor();
  // Were the two totals equal, the check above couldn't show that the filter had any effect.
  assert.notEqual(total(inboxCounts(own)), total(inboxCounts(both)));
});
