/*
 * Chooses once, when the module loads, where crash reports go: to Firebase Crashlytics if the
 * build has Firebase, otherwise to the local reporter. Both have the same shape, so callers
 * needn't know which one they got.
 */
import type * as Crashlytics from '@react-native-firebase/crashlytics';

import { hasFirebase } from './firebase';
import { localCrashReporter, type CrashReporter } from './local_crash_reporter';

const firebaseReporter = (): CrashReporter => {
  // Loaded only here: without its native half the package does not start.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const vendor = require('@react-native-firebase/crashlytics') as typeof Crashlytics;
  const crashlytics = vendor.getCrashlytics();
  // Each function passes on the one instance fetched above.
  return {
    log: (line) => vendor.log(crashlytics, line),
    recordError: (error) => vendor.recordError(crashlytics, error),
    didCrashOnPreviousRun: () => vendor.didCrashOnPreviousExecution(crashlytics),
  };
};

export const crashReporter: CrashReporter = hasFirebase ? firebaseReporter() : localCrashReporter;
