/*
 * Measures how heavy the app's start is, in time and in script. Time is the median start to a
 * usable landing screen, divided by that of an empty app, which cancels out much of the machine's
 * own speed. Script is what the browser receives before that screen, divided by all script in the
 * build folder.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { median, startTime, visit } from './browser';
import type { Row } from './run';

const rounds = 15;
const landing = (page: Parameters<Parameters<typeof startTime>[1]>[0]) =>
  page.getByPlaceholder('Lumora username');

/** The two apps take turns, so that a busy moment of the machine meets both. */
export const startAgainstEmptyApp = async (app: string, emptyApp: string): Promise<Row> => {
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < rounds; round++) {
    times.empty.push(await startTime(emptyApp, (page) => page.getByTestId('ready')));
    times.app.push(await startTime(app, landing));
  }
  // Of 15 times the median is the eighth smallest. With 750 ms and 500 ms the figure is 1.5,
  // within the goal.
  const [own, empty] = [median(times.app), median(times.empty)];
  return {
    what: 'start to a usable landing screen, against an empty app',
    figure: own / empty,
    goal: 1.7,
    detail: `${Math.round(own)} ms and ${Math.round(empty)} ms`,
  };
};

const scriptsIn = (folder: string): number =>
  readdirSync(folder, { withFileTypes: true }).reduce((sum, entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return sum + scriptsIn(path);
    return entry.name.endsWith('.js') ? sum + statSync(path).size : sum;
  }, 0);

export const scriptBeforeFirstScreen = async (app: string): Promise<Row> => {
  const loaded = await visit(app, async ({ page, origin }) => {
    let size = 0;
    // Listening must begin before the page opens, or the first scripts would be missed. A response
    // without a content-length counts as 0.
    page.on('response', (response) => {
      if (response.url().endsWith('.js')) size += Number(response.headers()['content-length'] ?? 0);
    });
    await page.goto(`${origin}/app`);
    await landing(page).waitFor({ timeout: 60_000 });
    return size;
  });
  // These are sizes on disk, so the ratio holds only while the server sends scripts uncompressed.
  const whole = scriptsIn(app);
  return {
    what: 'script that loads before the first screen, against the whole',
    figure: loaded / whole,
    goal: 0.5,
    detail: `${Math.round(loaded / 1024)} KB of ${Math.round(whole / 1024)} KB`,
  };
};
