/*
 * Times the app's Redux store in a real browser and turns the result into two rows of the speed
 * table. The timing code is bundled in memory and run on a blank page; only its type is imported
 * here, so the store never runs in this process. Both rows share that single run.
 */
import { join } from 'node:path';
import { build } from 'esbuild';
import { onBlankPage } from './browser';
import type { Row } from './run';
import type { timings as Timings } from './store_timings';

/** Bundles the store as the browser build does, without the checks of a development build, and times it there. */
const timeStore = async (): Promise<typeof Timings> => {
  const bundle = await build({
    entryPoints: [join(__dirname, 'store_timings.ts')],
    write: false,
    bundle: true,
    minify: true,
    format: 'iife',
    globalName: 'measured',
    mainFields: ['browser', 'module', 'main'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    loader: { '.js': 'jsx' },
    alias: { 'react-native': 'react-native-web' },
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      'process.env': '{}',
    },
  });
  return onBlankPage(async (page) => {
    // The timing runs while this script loads, and the bundle leaves its exports in the global
    // variable measured, from which the next line reads plain numbers.
    await page.addScriptTag({ content: bundle.outputFiles[0]!.text });
    return page.evaluate<typeof Timings>('measured.timings');
  });
};

/**
 * Holds the promise rather than its result, so even a call made during the run joins it.
 */
let timed: ReturnType<typeof timeStore> | undefined;
const timings = () => (timed ??= timeStore());

export const actionThroughStore = async (): Promise<Row> => {
  const { whole, bare } = await timings();
  return {
    what: 'one action through the whole store, against a bare Redux store with one section',
    figure: whole / bare,
    goal: 10,
    detail: `${whole.toFixed(2)} µs and ${bare.toFixed(2)} µs`,
  };
};

export const fullLogout = async (): Promise<Row> => {
  const { logout, plainLogout, logoutActions } = await timings();
  // Times arrive in microseconds: 1500 against 1000 gives 1.5, and the detail reads 1.50 ms and
  // 1.00 ms.
  return {
    what: 'a full logout through the whole store, against as many plain sagas on a store with one section',
    figure: logout / plainLogout,
    goal: 2,
    detail: `${(logout / 1000).toFixed(2)} ms and ${(plainLogout / 1000).toFixed(2)} ms for ${logoutActions} actions`,
  };
};
