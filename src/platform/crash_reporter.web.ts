import { localCrashReporter, type CrashReporter } from './local_crash_reporter';

// An uncaught error is what ends a run on a phone; here it leaves a mark for the next page load.
const MARK = 'lumora.crashed';

const takeMark = (): boolean => {
  try {
    const crashed = localStorage.getItem(MARK) !== null;
    localStorage.removeItem(MARK);
    return crashed;
  } catch {
    return false;
  }
};
const crashed = takeMark();

globalThis.addEventListener?.('error', ({ error }: ErrorEvent) => {
  if (!(error instanceof Error)) return;
  localCrashReporter.recordError(error);
  try {
    localStorage.setItem(MARK, '1');
  } catch {
    // A browser that refuses storage has no next run to tell.
  }
});

export const crashReporter: CrashReporter = {
  ...localCrashReporter,
  recordError: (error) => {
    localCrashReporter.recordError(error);
    // eslint-disable-next-line no-console -- where a developer looks first
    if (__DEV__) console.error(error);
  },
  didCrashOnPreviousRun: () => Promise.resolve(crashed),
};
