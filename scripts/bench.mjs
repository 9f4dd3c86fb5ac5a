/*
 * Exports the browser app and the small app in bench/empty_app, then runs bench/run.ts with both
 * folders and a Chromium path in its environment, and exits with that run's code.
 */
import { join } from 'node:path';
import { buildBrowserApp, ensurePackages, exportApp, orStop, root, start, Stop } from './project.mjs';

const main = async () => {
  await ensurePackages();
  // Imported only here, because chromium.mjs loads playwright-core, which may be absent until
  // ensurePackages is done.
  const { ensureChromium } = await import('./chromium.mjs');
  const app = await buildBrowserApp();
  const emptyApp = join(root, 'dist', 'empty_app');
  const { code, output } = await exportApp('web', emptyApp, { cwd: join(root, 'bench', 'empty_app') });
  if (code !== 0) throw new Stop(`The empty app could not be built:\n${output}`);
  const env = { CHROMIUM: await ensureChromium(), APP_FOLDER: app, EMPTY_APP_FOLDER: emptyApp };
  start('node', ['--import', 'tsx', 'bench/run.ts'], { env }).on('exit', (exitCode) =>
    process.exit(exitCode ?? 1),
  );
};

main().catch(orStop);
