/*
 * Serves the app through sandbox/main.ts, which gets either the folder of a finished browser build
 * or, with --dev, the port of a running bundler. The port is checked before packages are installed
 * or anything is built, so a bad or busy one ends the command early. Afterwards this process lives
 * as long as the server and exits with its code.
 */
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { buildBrowserApp, ensurePackages, orStop, start, Stop } from './project.mjs';

const isDev = process.argv.includes('--dev');
/**
 * An empty PORT counts as unset and gives 8080; text that is no number becomes NaN, which main
 * refuses.
 */
const port = Number(process.env.PORT || 8080);

const isFree = (candidate) =>
  new Promise((resolve) => {
    // Answers true only once the trial server has closed, so the port is free again for the
    // caller.
    const server = createServer()
      .once('error', () => resolve(false))
      .listen(candidate, '127.0.0.1', () => server.close(() => resolve(true)));
  });

/** Starts the bundler that rebuilds the app after each change, and answers its port. */
const startBundler = async () => {
  let bundlerPort = port + 1;
  while (!(await isFree(bundlerPort))) bundlerPort++;
  const bundler = start('expo', ['start', '--port', String(bundlerPort), '--localhost'], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  // With 250 ms after each failed try, 240 tries make at least a minute. The loop ends sooner when
  // the bundler exits with a code, since exitCode is then no longer null.
  for (let tries = 0; tries < 240 && bundler.exitCode === null; tries++) {
    const reply = await fetch(`http://localhost:${bundlerPort}/status`).catch(() => undefined);
    if (reply?.ok) return bundlerPort;
    await wait(250);
  }
  throw new Stop('The bundler did not start.');
};

const main = async () => {
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    throw new Stop(`PORT must be a number from 1 to 65535, and is "${process.env.PORT}".`);
  if (!(await isFree(port))) {
    const command = isDev ? 'npm run dev' : 'npm start';
    throw new Stop(`Port ${port} is in use. Choose another one, as in: PORT=${port + 10} ${command}`);
  }
  await ensurePackages();
  const app = isDev
    ? { BUNDLER_PORT: String(await startBundler()) }
    : { APP_FOLDER: await buildBrowserApp() };
  start('node', ['--import', 'tsx', 'sandbox/main.ts'], { env: { ...app, PORT: String(port) } }).on(
    'exit',
    (code) => process.exit(code ?? 0),
  );
};

main().catch(orStop);
