/*
 * Runs the project's checks, either all of them or those named on the command line, and adds them
 * up to one count. A step answers its exit code and output, and a step that runs tests can add how
 * many passed and failed. Lanes run at the same time, while the steps within a lane wait for each
 * other, so the browser build is over before the browser tests begin. Each step prints a line when
 * it ends; the output of the failed ones follows after all lanes are done.
 */
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildBrowserApp, ensurePackages, exportApp, orStop, root, run, Stop } from './project.mjs';

/** Runs a task in an empty folder that is gone afterwards. */
const inScratchFolder = async (task) => {
  const folder = mkdtempSync(join(tmpdir(), 'lumora-'));
  try {
    // The await is needed: returning the bare promise would let the finally block remove the
    // folder while the task still works in it.
    return await task(folder);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
};

const unitTests = () =>
  inScratchFolder(async (folder) => {
    const report = join(folder, 'report.json');
    const result = await run('jest', ['--maxWorkers=50%', '--json', `--outputFile=${report}`]);
    // Without a report there is nothing to count, so the exit code and output of jest stand alone
    // and main counts the step as one test.
    if (!existsSync(report)) return result;
    const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(readFileSync(report, 'utf8'));
    // A suite that fails to load has no failed tests of its own, so the larger number is taken: 0
    // failed tests in 2 failed suites give 2, and 5 failed tests in 2 failed suites give 5.
    return {
      ...result,
      tests: { passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites) },
    };
  });

const androidBundle = () =>
  inScratchFolder(async (folder) => {
    const result = await exportApp('android', folder);
    const bundles = existsSync(join(folder, '_expo'))
      ? readdirSync(join(folder, '_expo/static/js/android'))
      : [];
    // An exit code of 0 is not enough: at least one .hbc file must have been written. A missing
    // _expo folder gives an empty list and fails here too.
    if (result.code === 0 && !bundles.some((name) => name.endsWith('.hbc')))
      return { code: 1, output: 'No Hermes bytecode was made.' };
    return result;
  });

/** In a copy, since it writes the android folder and rewrites package.json; and with the settings as they ship. */
const nativeProject = () =>
  inScratchFolder(async (folder) => {
    for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'assets']) {
      if (existsSync(join(root, name))) cpSync(join(root, name), join(folder, name), { recursive: true });
    }
    cpSync(join(root, '.env.example'), join(folder, '.env'));
    // A link spares copying the packages, and removing the scratch folder later deletes the link
    // and not what it points to.
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
    const result = await run('expo', ['prebuild', '--platform', 'android', '--no-install'], {
      cwd: folder,
      env: { CI: '1' },
    });
    if (result.code !== 0) return result;
    const build = join(folder, 'android/app/build.gradle');
    if (!existsSync(build)) return { code: 1, output: `${result.output}\nNo Android project was written.` };
    // Looks for a whole line like: apply from: "$projectRoot/scripts/signing.gradle". The group
    // then holds scripts/signing.gradle, which must also exist in the project itself, since the
    // scripts folder is not copied.
    const applied = /^apply from: "\$projectRoot\/(scripts\/.*)"$/m.exec(readFileSync(build, 'utf8'))?.[1];
    if (!applied || !existsSync(join(root, applied)))
      return { code: 1, output: 'Release packages would be signed with the debug key that everybody has.' };
    return result;
  });

const browserBuild = async () => {
  // buildBrowserApp throws where other steps answer a code, so its error is turned into the same
  // kind of result.
  try {
    await buildBrowserApp();
    return { code: 0, output: '' };
  } catch (error) {
    return { code: 1, output: error.message };
  }
};

const browserTests = async () => {
  // Loaded at this late point because chromium.mjs needs playwright-core, and main installs the
  // packages only after this module has been loaded.
  const { ensureChromium } = await import('./chromium.mjs');
  const files = readdirSync(join(root, 'e2e')).filter((name) => name.endsWith('.test.ts'));
  const args = ['--import', 'tsx', '--test', '--test-reporter=spec', '--test-concurrency=3'];
  const result = await run('node', [...args, ...files.map((name) => `e2e/${name}`)], {
    env: { CHROMIUM: await ensureChromium() },
  });
  // Reads the totals from the end of the spec report, where a line such as "ℹ pass 12" gives 12; a
  // line that is not found counts as 0.
  const count = (word) => Number(new RegExp(`^ℹ ${word} (\\d+)$`, 'm').exec(result.output)?.[1] ?? 0);
  return { ...result, tests: { passed: count('pass'), failed: count('fail') + count('cancelled') } };
};

/** Steps of one lane run one after the other, and the lanes side by side. */
const lanes = [
  {
    types: () => run('tsc', ['--noEmit']),
    lint: () => run('eslint', ['.']),
    format: () => run('prettier', ['--check', '.']),
  },
  { unit: unitTests },
  { build: browserBuild, browser: browserTests },
  { android: androidBundle, native: nativeProject },
];

const titles = {
  types: 'Types',
  lint: 'Lint',
  format: 'Format',
  unit: 'Unit and screen tests',
  build: 'Browser build',
  browser: 'Browser tests',
  android: 'Android bundle',
  native: 'Native project',
};

/**
 * A step that rejects becomes a result with code 1. Otherwise the Promise.all in main would reject
 * at the first error, and the results of the other lanes would be lost.
 */
const runStep = async (name, step) => {
  const began = Date.now();
  const result = await step().catch((error) => ({
    code: 1,
    output: String(error instanceof Stop ? error.message : error.stack),
  }));
  const { code, output, tests } = result;
  const counts = tests ? `, ${tests.passed} passed, ${tests.failed} failed` : '';
  console.log(
    `${code === 0 ? '✓' : '✗'} ${titles[name]} (${Math.round((Date.now() - began) / 1000)} s${counts})`,
  );
  return { name, code, output, tests };
};

const main = async () => {
  const wanted = process.argv.slice(2);
  // Names are checked against the titles, so a new step needs an entry there as well as a place in
  // a lane.
  const unknown = wanted.find((name) => !(name in titles));
  if (unknown) throw new Stop(`There is no step "${unknown}". The steps: ${Object.keys(titles).join(', ')}.`);
  await ensurePackages();

  const results = (
    await Promise.all(
      lanes.map(async (lane) => {
        const done = [];
        // The steps run in the order in which the lane lists them, and a failed one does not keep
        // the next from running.
        for (const [name, step] of Object.entries(lane)) {
          if (!wanted.length || wanted.includes(name)) done.push(await runStep(name, step));
        }
        return done;
      }),
    )
  ).flat();

  for (const { name, output } of results.filter(({ code }) => code !== 0)) {
    console.log(`\n──── ${titles[name]} failed ────\n${output.trim()}`);
  }
  // A step counts as one test, or as all the tests that it ran.
  let passed = 0;
  let failed = 0;
  // A lint step without counts adds 1 to one side. A test step with 40 passed and 2 failed adds 40
  // and 2. One with 40 passed, none failed and a code other than 0 adds 40 and 1, so the failure
  // still shows.
  for (const { code, tests } of results) {
    passed += tests ? tests.passed : code === 0 ? 1 : 0;
    failed += tests && tests.failed ? tests.failed : code === 0 ? 0 : 1;
  }
  console.log(`\n${passed} passed, ${failed} failed`);
  // Sets the code without calling process.exit, so output that is still waiting gets written.
  process.exitCode = failed ? 1 : 0;
};

main().catch(orStop);
