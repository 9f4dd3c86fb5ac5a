import { chromium } from 'playwright-core';
import type { Locator, Page } from 'playwright-core';
import { startSandbox } from '../sandbox/server';

const slowdown = 4;

export interface Visit {
  page: Page;
  origin: string;
}

const launch = () => {
  const { CHROMIUM } = process.env;
  return chromium.launch(CHROMIUM ? { executablePath: CHROMIUM } : {});
};

export const onBlankPage = async <T>(task: (page: Page) => Promise<T>): Promise<T> => {
  const browser = await launch();
  try {
    return await task(await browser.newPage());
  } finally {
    await browser.close();
  }
};

/** Opens a build of an app in a fresh browser whose processor is slowed, as a plain phone's would be. */
export const visit = async <T>(folder: string, task: (visit: Visit) => Promise<T>): Promise<T> => {
  const sandbox = await startSandbox({ folder });
  const browser = await launch();
  try {
    const page = await browser.newPage({ viewport: { width: 412, height: 870 }, hasTouch: true });
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return await task({ page, origin: sandbox.origin });
  } finally {
    await browser.close();
    await sandbox.close();
  }
};

/** Milliseconds from opening the app to the moment at which something is visible. */
export const startTime = (folder: string, usable: (page: Page) => Locator) =>
  visit(folder, async ({ page, origin }) => {
    const began = performance.now();
    await page.goto(`${origin}/app`, { waitUntil: 'commit' });
    await usable(page).waitFor({ timeout: 60_000 });
    return performance.now() - began;
  });

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
