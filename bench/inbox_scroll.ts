/*
 * Scrolls a long, made-up inbox in a slowed browser and yields two rows for the speed table: the
 * longest frame, and the growth of memory. Each round opens the app afresh, answers the inbox's
 * requests from a list built here, signs in, and flicks through the list while the browser traces
 * the page. Both rows draw on one shared set of rounds, so whichever is asked for first pays for
 * the measurement.
 */
import type { CDPSession, Page } from 'playwright-core';
import { signIn } from '../e2e/sign_in';
import { messagesOf } from '../sandbox/data/inbox';
import { staff } from '../sandbox/data/staff';
import { median, visit } from './browser';
import type { Row } from './run';

const rounds = 3;
const flicks = 10;
const count = 5000;
const pageSize = 30;

const results = messagesOf('RESULTS', { userNames: staff.map(({ userName }) => userName), locationId: '' });
/**
 * The sandbox's messages repeat until there are enough; the position as eventId keeps the copies
 * distinct.
 */
const items = Array.from({ length: count }, (_, at) => ({ ...results[at % results.length]!, eventId: at }));

/** The first page brings almost all items, so that the further ones join a long list. */
const fillInbox = (page: Page) =>
  page.route(/messageType=RESULTS/, (route) => {
    const number = Number(new URL(route.request().url()).searchParams.get('pageNumber'));
    // This is 4700, so page 1 brings items 0 to 4699, page 2 brings 4700 to 4729, page 11 the last
    // 30, and page 12 is empty.
    const from = count - flicks * pageSize;
    const reply =
      number === 1
        ? items.slice(0, from)
        : items
            .slice(from)
            .slice((number - 2) * pageSize)
            .slice(0, pageSize);
    return route.fulfill({ json: { statusCode: 'SCS', statusMessage: 'Success', reply } });
  });

const flick = async (devtools: CDPSession, page: Page, from: number, to: number) => {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] });
  await touch('touchStart', from);
  // From 700 to 200 the finger moves up by about 83 pixels a step, which scrolls the list down;
  // with the ends swapped it scrolls up.
  for (let step = 1; step <= 6; step++) await touch('touchMove', from + ((to - from) * step) / 6);
  await touch('touchEnd');
  await page.waitForTimeout(700);
};

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds of processor time: other programs on the machine don't count. */
  tdur?: number;
}

/** Milliseconds of the longest task on the page's own thread, which no frame can interrupt. */
const longestTask = async (page: Page, work: () => Promise<void>) => {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
  await work();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  // Animation frames fire on the page's main thread, so this event tells which process and thread
  // to look at. A trace without one makes this line throw.
  const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!;
  const tasks = traceEvents.filter(
    (event) => event.pid === pid && event.tid === tid && event.name.endsWith('RunTask'),
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
};

const usedMemory = async (devtools: CDPSession) => {
  // Garbage would otherwise count as memory in use, by an amount that depends on when the engine
  // last cleaned up.
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return usedSize / 1024 / 1024;
};

/** Through the first items, to the end, where pages go on arriving, and back up. */
const scrollThrough = (app: string) =>
  visit(app, async ({ page, origin }) => {
    await fillInbox(page);
    await page.goto(`${origin}/app`);
    await signIn(page);
    await page.getByRole('tab', { name: 'Inbox' }).click();
    await page.getByText('Labs/Imaging').click();
    const row = page.getByTestId('clickable_listItem').first();
    await row.waitFor();
    const devtools = await page.context().newCDPSession(page);
    const many = async (from: number, to: number) => {
      for (let times = 0; times < flicks; times++) await flick(devtools, page, from, to);
    };

    // These flicks come before the first reading, so what the first scrolling sets up isn't
    // counted as growth.
    await many(700, 200);
    const before = await usedMemory(devtools);
    const first = await longestTask(page, () => many(700, 200));
    await row.evaluate((element) => {
      let list = element.parentElement!;
      // Climbs from the row to the nearest ancestor that has more content than height and doesn't
      // simply let it spill over: the element that scrolls.
      while (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY === 'visible')
        list = list.parentElement!;
      list.scrollTop = list.scrollHeight;
    });
    const last = await longestTask(page, async () => {
      await many(700, 200);
      await many(200, 700);
    });
    return { frame: Math.max(first, last), before, after: await usedMemory(devtools) };
  });

let scrolled: Promise<Awaited<ReturnType<typeof scrollThrough>>[]> | undefined;
const measure = async (app: string) => {
  const all = [];
  for (let round = 0; round < rounds; round++) all.push(await scrollThrough(app));
  return all;
};
/**
 * Keeps the promise of the first call, whatever folder a later call names, so all callers must ask
 * about the same app.
 */
const measured = (app: string) => (scrolled ??= measure(app));

export const longestFrameOfInbox = async (app: string): Promise<Row> => {
  const frames = (await measured(app)).map(({ frame }) => frame);
  return {
    what: `longest frame while ${count} inbox items scroll, against 100 ms`,
    // Other work on the machine can only lengthen a frame.
    figure: Math.min(...frames) / 100,
    goal: 1,
    detail: `${frames.map(Math.round).join(', ')} ms`,
  };
};

export const memoryOfInbox = async (app: string): Promise<Row> => {
  const growth = (await measured(app)).map(({ before, after }) => after / before);
  // The figure is the median of the rounds, but the detail shows the first round, so the two need
  // not agree exactly.
  const { before, after } = (await measured(app))[0]!;
  return {
    what: `memory after scrolling through ${count} inbox items, against before`,
    figure: median(growth),
    goal: 1.1,
    detail: `${after.toFixed(1)} MB and ${before.toFixed(1)} MB`,
  };
};
