/*
 * Checks the documents of a chart in a browser: that they open, that going back restores the
 * screen before, and that a letter's content stays confined to its frame. The sandbox's data
 * serves both to pick the patient and to know what the screens should show. The small helpers
 * build on each other, from the chart to its documents to a single letter. The last test replaces
 * the service's answer with a letter full of markup that tries to load, run or navigate something.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';

import { classContent, classDocuments, classList, filesOf } from '../sandbox/data/chart/documents';
import { encounterDocuments, isLost } from '../sandbox/data/chart/encounters';
import { visitsOf, type Visit } from '../sandbox/data/chart/visits';
import { nameOf, patients } from '../sandbox/data/patients';
import { browserTest } from './fixture';
import { book } from './schedule';
import { signIn } from './sign_in';
import type { DocumentSuggestion, EncounterDocument } from '../src/api/types/documents';

/**
 * More than ten different classes of documents, so that the walk through the list covers a wide
 * range.
 */
const patient = patients.find(
  (one) => one.access === 'open' && new Set(filesOf(one).map(({ documentClass }) => documentClass)).size > 10,
)!;

/**
 * Screens further down the stack can remain in the page, so only visible buttons count.
 */
const button = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const goBack = (page: Page) => page.getByTestId('Go Back').filter({ visible: true }).last().click();

const openChart = async (page: Page) => {
  await book(page, patient);
  await signIn(page);
  await page.getByRole('tab', { name: 'Schedule' }).click();
  await page.getByText(nameOf(patient), { exact: true }).click();
};

const openDocuments = async (page: Page) => {
  await openChart(page);
  await page.getByTestId('clickable_Documents').click();
  await button(page, /^Lab Results/).waitFor();
};

const openLetter = async (page: Page) => {
  await openDocuments(page);
  await button(page, /^Other/).click();
  await button(page, /^Letters/).click();
  // Several letters can bear this title, and a click on more than one match would fail.
  await button(page, /^Summary of your visit/)
    .first()
    .click();
  await button(page, /^#/).click();
};

const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

/** Opens a document and comes back: the list must not have moved. */
const visit = async (page: Page, { suggestion = '', id = '' }: DocumentSuggestion) => {
  const row = shown(page, suggestion);
  await row.scrollIntoViewIfNeeded();
  const place = await row.boundingBox();
  await row.click();
  await shown(page, 'Document History').waitFor();
  // Exactly one visible number shows that the right document opened, and that it isn't drawn
  // twice.
  assert.equal(await page.getByText(`#${id}`).filter({ visible: true }).count(), 1, suggestion);
  await goBack(page);
  await row.waitFor();
  // Compares position and size, so even a shift by a single row fails, and the message names the
  // document.
  assert.deepEqual(await row.boundingBox(), place, suggestion);
};

browserTest('a document of every class opens, and the list comes back where it was', async ({ page }) => {
  await openDocuments(page);
  for (const { suggestion = '', suggestionValue = '' } of classList(patient)) {
    await shown(page, suggestion).click();
    const below = classContent(patient, suggestionValue);
    // Under _OTHER every entry is tried; under any other class the first one stands for the rest.
    for (const entry of suggestionValue === '_OTHER' ? below : below.slice(0, 1)) {
      // An entry without a count is itself a document; one with a count is a group, which has to
      // be opened to reach its first document.
      if (!entry.count) {
        await visit(page, entry);
        continue;
      }
      const subClass = entry.suggestionValue ?? '';
      await shown(page, entry.suggestion ?? '').click();
      const [first] =
        suggestionValue === '_OTHER'
          ? classDocuments(patient, subClass)
          : classContent(patient, suggestionValue, subClass);
      await visit(page, first!);
    }
    await shown(page, suggestion).click();
  }
});

browserTest('a summary comes back as it was, also when the connection was gone', async ({ page }) => {
  const papersOf = (visit: Visit) => encounterDocuments(patient, visit);
  // A summary whose papers include a lost page could not show them in full, so such visits are
  // passed over.
  const isWhole = ({ encounterDocumentId, pages }: EncounterDocument) =>
    !pages?.some(({ pageId }) => isLost(`${encounterDocumentId}/${pageId}`));
  const visited = visitsOf(patient).find(
    (one) => one.isClosed && papersOf(one).length && papersOf(one).every(isWhole),
  )!;
  // Noon keeps the calendar day the same in time zones less than twelve hours from UTC. Midnight
  // would turn March 5 into March 4 anywhere in America.
  const date = new Date(`${visited.date}T12:00:00Z`);
  const day = date.toLocaleString('en-US', { month: 'short', day: '2-digit', year: 'numeric' });

  await openChart(page);
  await page.getByTestId(/^clickable_Visits/).click();
  await page.getByText(day).filter({ visible: true }).first().click();
  // A frame locator looks the frame up at each use, so it still works if the summary is drawn anew
  // after the way back.
  const summary = page.frameLocator('iframe[title="Encounter Summary"]');
  await summary.getByText(visited.reason, { exact: true }).first().waitFor();
  const paper = shown(page, `#${papersOf(visited)[0]!.encounterDocumentId}`);
  await paper.click();
  // Going offline and back at once lets the app notice a lost connection while the summary lies
  // beneath the paper.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await page
    .getByTestId(/^(Go Back|Back)/)
    .filter({ visible: true })
    .last()
    .click();
  await paper.waitFor();
  // The summary must show its content again, not just an empty frame.
  await summary.getByText(visited.reason, { exact: true }).first().waitFor();

  await page.getByText('View Audit History').click();
  await page.frameLocator('iframe[title="Audit History"]').getByText('Encounter closed').waitFor();
});

/**
 * The ending .test is reserved and belongs to no real site; the test also answers this address
 * itself and notes each request.
 */
const EVIL = 'http://evil.test';

/** Drawn, it has a hundred million parts. */
const endless = `<svg xmlns="http://www.w3.org/2000/svg"><g id="g0"><path d="M0 0h9v9"/></g>${Array.from(
  { length: 8 },
  (_, nth) => `<g id="g${nth + 1}">${`<use href="#g${nth}"/>`.repeat(10)}</g>`,
).join('')}</svg>`;

/** What a letter could hold that was written by somebody else. */
const hostile = `
<body hidden style="overflow: hidden; visibility: hidden">
<base href="${EVIL}/">
<script>document.title = top.document.title = 'stolen'</script>
<img src="broken" onerror="top.document.title = 'stolen'">
<svg onload="top.document.title = 'stolen'"></svg>
<meta http-equiv="refresh" content="0; url=${EVIL}/refresh">
<link rel="stylesheet" href="${EVIL}/style"><style>@import '${EVIL}/import'; a { pointer-events: auto !important }</style>
<img src="${EVIL}/picture"><p style="background: url(${EVIL}/background)">Dear patient</p>
<iframe src="${EVIL}/frame"></iframe><object data="${EVIL}/object"></object><video src="${EVIL}/video"></video>
<form action="${EVIL}/form"><button>Send</button></form>
${[
  `href="${EVIL}/link"`,
  `href="${EVIL}/top" target="_top"`,
  `href="${EVIL}/new" target="_blank"`,
  'href="tel:911"',
  'href="intent:x"',
  `href="javascript:top.document.title='stolen'"`,
]
  .map(
    (link, index) =>
      `<p><a ${link} ping="${EVIL}/ping" style="pointer-events: auto !important">Link ${index}</a></p>`,
  )
  .join('')}
<div><template shadowrootmode="closed"><a href="${EVIL}/shadow">Hidden link</a></template></div>
<p><a href="#below">Jump</a></p><div style="height: 3000px"></div><p id="below">The end</p>
${endless}<img src="data:image/&#115;vg+xml,${encodeURIComponent(endless)}">
${'<div style="columns: 2">'.repeat(25)}Columns${'</div>'.repeat(25)}
<details><div style="display: none"><!-- Never closed`;

browserTest('a letter can neither run anything nor lead away from itself', async ({ page, sandbox }) => {
  const asked: string[] = [];
  await page.context().route(`${EVIL}/**`, (route) => {
    asked.push(route.request().url());
    return route.fulfill({ body: 'A foreign page' });
  });
  // The browser reports no request for a connection that it only prepares.
  let connections = 0;
  // Counts bare connections, before any request is sent on them. They go to this machine because
  // the interception of requests would not see them.
  const listener = createServer((socket) => {
    connections++;
    socket.destroy();
  });
  // Port 0 lets the system choose a free one, which can be read only once the server listens. With
  // unref the server doesn't keep the process alive.
  listener.listen(0, '127.0.0.1').unref();
  await once(listener, 'listening');
  const { port } = listener.address() as AddressInfo;
  const reply = {
    letterText: `<iframe src="http://127.0.0.1:${port}"></iframe>${hostile}`,
    chartExportBody: '<p>From the chart</p>',
  };
  // Must be in place before the letter is opened, or the sandbox's own letter would be shown.
  await page.route(/type=summaryOfCare/, (route) =>
    route.fulfill({ json: { statusCode: 'SCS', statusMessage: 'Success', reply } }),
  );
  await openLetter(page);
  const letter = page.frameLocator('iframe[title="Letter"]');
  const title = await page.title();

  // Both parts of the answer must appear. This also shows that the letter was drawn, despite its
  // hidden body and its endless picture, so the empty results below mean something.
  await letter.getByText('Dear patient').waitFor();
  await letter.getByText('From the chart').waitFor();
  // Covers the six numbered links, the one in the shadow tree and the form's button. A middle
  // click is tried as well, since it normally opens a link in a new tab.
  for (const link of await letter.getByText(/^(Link|Hidden link|Send)/).all()) {
    await link.click();
    await link.click({ button: 'middle' });
  }
  // A jump within the letter must still work, although the letter's base address would turn #below
  // into a link to the foreign site.
  await letter.getByText('Jump').click();
  // Leaves time for the jump, and for requests that a click sets off with a delay.
  await page.waitForTimeout(500);

  assert.deepEqual(asked, []);
  assert.equal(connections, 0);
  assert.equal(await page.title(), title);
  // The app's own address is unchanged, so no link has replaced the whole page; the next line
  // shows that none opened a new one.
  assert.equal(page.url(), `${sandbox.origin}/app`);
  assert.equal(page.context().pages().length, 1);
  // The paragraph lies below a block 3000 pixels high, so it can be above 870 only after the
  // letter has scrolled. Without a box it isn't visible at all, which fails too.
  const end = await letter.getByText('The end').boundingBox();
  assert.ok(end && end.y < 870, 'The jump leads to the end of the letter.');
});
