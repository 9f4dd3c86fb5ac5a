/*
 * Steps through a prepared list of results and checks that a document never stands under another
 * patient's banner. The first test takes a fixed path with a refused chart and detours into the
 * chart; the second taps at random while answers are late, missing or wrong. In both, the list is
 * filled before the sign-in and watchNames runs from before the first item is opened, collecting
 * findings that are read at the end.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { classContent } from '../sandbox/data/chart/documents';
import { patientOf } from '../sandbox/data/patients';
import { random } from '../sandbox/data/random';
import type { InboxBucketItem } from '../src/api/types/inbox';
import { browserTest } from './fixture';
import { fillInbox, items, watchNames } from './inbox_items';
import { signIn } from './sign_in';

const press = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true }).click();

const openList = async (page: Page) => {
  await fillInbox(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Inbox' }).click();
  await page.getByText('Labs/Imaging', { exact: true }).click();
};

const shown = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, typeof text === 'string' ? { exact: true } : {})
    .filter({ visible: true })
    .first();

/** The session then names another document of the same patient. */
const readOrderInChart = async (page: Page, { personId }: InboxBucketItem) => {
  const patient = patientOf(String(personId))!;
  const [below] = classContent(patient, 'ORDER');
  // An entry with a count is a group, and its documents are asked for with its suggestionValue.
  // Without a count the entry is the document itself.
  const [order] = below!.count ? classContent(patient, 'ORDER', below!.suggestionValue) : [below];
  await shown(page, 'Chart').click();
  await page.getByTestId('clickable_Documents').click();
  await shown(page, 'Orders').click();
  if (below!.count) await shown(page, below!.suggestion!).click();
  await shown(page, order!.suggestion!).click();
  await shown(page, new RegExp(`#${order!.id}$`)).waitFor();
  // Three steps lead back to the item whether or not a group was opened on the way.
  for (let pages = 0; pages < 3; pages++) await press(page, 'Go Back');
};

/** The item's patient and its document, or the first of its documents, can be read. */
const expectItem = async (page: Page, at: number) => {
  const { personId, eventId, documentCount, messageDescription = '' } = items[at]!;
  await page.getByText(`#${personId}`, { exact: true }).filter({ visible: true }).waitFor();
  const document = documentCount === 1 ? page.getByText(`#${eventId}`) : page.getByText(messageDescription);
  await document.filter({ visible: true }).first().waitFor();
};

browserTest('each step through the inbox shows the right patient above the result', async ({ page }) => {
  await openList(page);
  const findings = await watchNames(page);
  await page.getByText(String(items[0]!.personName)).click();
  await expectItem(page, 0);
  await page.getByText('Abnormal', { exact: true }).filter({ visible: true }).waitFor();

  // The item at 3 belongs to the blocked patient. Of the two left for the chart, 5 is a group and
  // 7 a single document.
  const refused = 3;
  const leftForChart = [5, 7];
  for (let at = 1; at < items.length; at++) {
    await press(page, 'Next');
    if (at === refused) {
      await page.getByText(`Patient name: ${items[at]!.personName}`).waitFor();
      await page.getByText('Cancel', { exact: true }).click();
      await expectItem(page, refused - 1);
      await press(page, 'Next');
      await page.getByText('Yes', { exact: true }).click();
      // Cancel stays at item 2. After Yes the way goes past item 3, so the count moves on to 4,
      // the item expected next.
      at++;
    }
    await expectItem(page, at);
    if (!leftForChart.includes(at)) continue;
    await readOrderInChart(page, items[at]!);
    await expectItem(page, at);
    if (items[at]!.documentCount === 1) continue;
    // The arrows lead on to the next item from within a group, too.
    await page.getByTestId('Chevron').filter({ visible: true }).first().click();
    // A document's id is the five digits of its patient and four more, so this shows that a
    // document of the group is open.
    await shown(page, new RegExp(`#${items[at]!.personId}\\d{4}$`)).waitFor();
  }
  await press(page, 'Previous');
  // The loop ends at item 11, so one step back gives item 10.
  await expectItem(page, items.length - 2);
  // One tap is enough to reach the list: the steps between items haven't piled up screens.
  await press(page, 'Go Back');
  await page.getByText(String(items[0]!.personName)).waitFor();
  assert.deepEqual(await findings(), []);
});

/** Until it is over, answers come late, never or as an error: the same ones in each run. */
const makeTrouble = async (page: Page) => {
  const asked = new Map<string, number>();
  const trouble = { isOver: false };
  // Addresses with "Messages" in them are left out, so the list itself suffers no trouble.
  await page.route(/\/mwinterface\/(?!.*Messages)/, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    // The turn is part of the seed. A repeated request draws anew, so trying again can succeed,
    // and yet each run draws the same.
    const turn = (asked.get(pathname + search) ?? 0) + 1;
    asked.set(pathname + search, turn);
    if (trouble.isOver) return route.continue();
    const { int, chance } = random('trouble', pathname, search, turn);
    await page.waitForTimeout(int(0, 1200));
    if (chance(0.12)) return route.abort();
    // Drawn after the abort: 12% are cut off, 12% of the other 88%, about 10.6%, get status 500,
    // and the rest go through.
    return chance(0.12) ? route.fulfill({ status: 500, json: {} }) : route.continue();
  });
  return trouble;
};

browserTest('no trouble on the way puts a result under another name, or ends the way', async ({ page }) => {
  await openList(page);
  const trouble = await makeTrouble(page);
  const findings = await watchNames(page);
  const { pick, int, chance } = random('walk');

  const on = (target: Locator) => target.filter({ visible: true });
  const text = (content: string | RegExp) => on(page.getByText(content, { exact: true }));
  const button = (name: string) => on(page.getByTestId(name));
  const dialog = on(page.getByRole('dialog').getByRole('button'));
  // An id of nine digits marks a readable document, a chevron a group.
  const content = on(page.getByText(/#\d{9}$/).or(page.getByTestId('Chevron')));

  /** From wherever there is no item to read. */
  const places: [sign: Locator, wayOn: () => Locator][] = [
    [dialog, () => pick([dialog.first(), dialog.last()])],
    [text(/^Today/), () => text(String(pick(items).personName))],
    [button('clickable_Allergies'), () => button('Go Back')],
    [text('Encounters'), () => text('Labs/Imaging')],
  ];
  const wayOn = async () => {
    for (const [sign, way] of places) if (await sign.count()) return way();
    return undefined;
  };
  const ways = [
    ...['Next', 'Next', 'Next', 'Previous', 'Chart', 'Chevron', 'Go Back'].map(button),
    text('Try Again'),
  ];
  /** What is gone or covered by the time of the tap is left alone. */
  const tap = (target: Locator) =>
    target
      .first()
      .click({ timeout: 600 })
      .catch(() => undefined);
  const step = async () => {
    const target = (await wayOn()) ?? pick(ways);
    await tap(target);
    // One tap in five is doubled, and may land while the first is still taking effect.
    if (chance(0.2)) await tap(target);
  };

  for (let round = 0; round < 3; round++) {
    trouble.isOver = false;
    for (let steps = 0; steps < 15; steps++) {
      await page.context().setOffline(chance(0.1));
      await step();
      await page.waitForTimeout(int(0, 900));
    }
    trouble.isOver = true;
    await page.context().setOffline(false);
    const deadline = Date.now() + 15_000;
    // Requests that came in before the trouble was over may still be held for up to 1200 ms and
    // then fail, so this waits a little longer.
    await page.waitForTimeout(1300);
    // Goes on until no sign of a place without an item is left and content is shown. With neither,
    // Try Again is the one way left. Each tap gives up after 600 ms, so the deadline is looked at
    // again soon.
    for (let way = await wayOn(); way || !(await content.count()); way = await wayOn()) {
      assert.ok(Date.now() < deadline, 'There is no way on.');
      await tap(way ?? text('Try Again'));
    }
  }
  assert.deepEqual(await findings(), []);
});
