/*
 * Finds a Chromium executable on this machine, and where there is none installs one and searches
 * again.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { run, Stop } from './project.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const find = () => {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)));
  // The order is the precedence: the CHROMIUM variable, then PATH folder by folder, then the place
  // where Playwright keeps its own download. A CHROMIUM that names a missing file is passed over,
  // not reported.
  return [process.env.CHROMIUM, ...onPath, chromium.executablePath()].find(
    (path) => path && existsSync(path),
  );
};

/** The path of a Chromium; installs one where there is none. */
export const ensureChromium = async () => {
  const found = find();
  if (found) return found;
  console.log('Installing Chromium …');
  let output = '';
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    output += (await run('apt-get', ['update'], { env })).output;
    output += (
      await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-liberation'], {
        env,
      })
    ).output;
  } else {
    output += (await run('playwright-core', ['install', 'chromium'])).output;
  }
  // The installers' exit codes are not looked at: what counts is whether a second search finds a
  // file, and their output is kept for the Stop if it does not.
  const installed = find();
  if (!installed)
    throw new Stop(`Chromium could not be installed; install it, or name one in CHROMIUM.\n${output}`);
  return installed;
};
