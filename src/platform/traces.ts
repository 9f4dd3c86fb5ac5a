import type * as Perf from '@react-native-firebase/perf';

import { hasFirebase } from './firebase';
import { startLocalTrace, type PlatformTrace } from './local_traces';

export type { PlatformTrace };

const startFirebaseTrace = async (name: string): Promise<PlatformTrace> => {
  // Loaded only here: without its native half the package does not start.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const vendor = require('@react-native-firebase/perf') as typeof Perf;
  const trace = vendor.trace(vendor.getPerformance(), name);
  await trace.start();
  return {
    putAttribute: (attribute, value) => trace.putAttribute(attribute, value),
    stop: async () => {
      await trace.stop();
    },
  };
};

/** Starts a named timing; fulfils once it runs. */
export const startPlatformTrace: (name: string) => Promise<PlatformTrace> = hasFirebase
  ? startFirebaseTrace
  : startLocalTrace;
