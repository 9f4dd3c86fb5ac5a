import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
const inRoot = (...path) => join(root, ...path);

/** A failure that one sentence tells whole. */
export class Stop extends Error {}

/** Ends the process with the sentence of a Stop, or with all that is known of any other error. */
export const orStop = (error) => {
  console.error(error instanceof Stop ? `\n${error.message}` : error);
  process.exit(1);
};

/** The packages' own commands are found as npm scripts find them, without npx asking the registry. */
const environment = {
  ...process.env,
  PATH: [inRoot('node_modules', '.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

/** Runs a command to its end and answers its exit code and everything it wrote. */
export const run = (command, args, { env = {}, cwd = root } = {}) =>
  new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...environment, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });

/** Starts a command that goes on until it is stopped, and ends it together with this process. */
export const start = (command, args, { env = {}, stdio = 'inherit' } = {}) => {
  const child = spawn(command, args, { cwd: root, env: { ...environment, ...env }, stdio });
  process.on('exit', () => child.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
  return child;
};

const installedVersions = async (file) => {
  const { packages } = JSON.parse(await readFile(inRoot(file), 'utf8'));
  return Object.entries(packages).filter(([path, { optional }]) => path && !optional);
};

/** Whether node_modules holds what the lock file asks for. */
const arePackagesInstalled = async () => {
  if (!existsSync(inRoot('node_modules/.package-lock.json'))) return false;
  const installed = new Map(await installedVersions('node_modules/.package-lock.json'));
  const wanted = await installedVersions('package-lock.json');
  return wanted.every(([path, { version }]) => installed.get(path)?.version === version);
};

const isUnreachable = (output) =>
  /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENETUNREACH/.test(output);

export const ensurePackages = async () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    throw new Stop(`This needs Node.js 20.19 or newer; here runs ${process.versions.node}.`);
  }
  if (await arePackagesInstalled()) return;
  console.log('Installing packages …');
  // Without a network an installation goes on trying for minutes; a ping tells at once.
  const ping = await run('npm', ['ping', '--fetch-retries=0']);
  const { code, output } = isUnreachable(ping.output) ? ping : await run('npm', ['ci', '--no-progress']);
  if (code === 0) return;
  if (isUnreachable(output)) {
    throw new Stop('The packages could not be downloaded. Check the network connection and try again.');
  }
  throw new Stop(`The packages could not be installed:\n${output}`);
};

const sources = [
  'src',
  'assets',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** One text that changes with every change of the files that the app is built from. */
const fingerprint = async () => {
  const hash = createHash('sha1');
  const add = async (path) => {
    const found = await stat(inRoot(path)).catch(() => undefined);
    if (found?.isDirectory()) {
      for (const name of (await readdir(inRoot(path))).sort()) await add(join(path, name));
    } else if (found && !/\.test\.tsx?$/.test(path)) {
      hash.update(`${path}:${found.size}:${found.mtimeMs}\n`);
    }
  };
  for (const path of sources) await add(path);
  return hash.digest('hex');
};

export const exportApp = (platform, folder, options) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder], { ...options, env: { CI: '1' } });

/** The folder of the browser build, built anew when a source has changed. Throws what the bundler wrote. */
export const buildBrowserApp = async () => {
  const folder = inRoot('dist', 'web');
  const stamp = join(folder, '.sources');
  const current = await fingerprint();
  if (existsSync(stamp) && (await readFile(stamp, 'utf8')) === current) return folder;
  console.log('Building the app …');
  // Built aside, so that a page never loads half a build.
  const fresh = inRoot('dist', `web-${process.pid}`);
  const { code, output } = await exportApp('web', fresh);
  if (code !== 0) {
    await rm(fresh, { recursive: true, force: true });
    throw new Stop(`The app could not be built:\n${output}`);
  }
  await writeFile(join(fresh, '.sources'), current);
  await mkdir(inRoot('dist'), { recursive: true });
  await rm(folder, { recursive: true, force: true });
  await rename(fresh, folder);
  return folder;
};
