import { record } from './recorder';

export interface CrashReporter {
  /** Adds one line to the log that travels with a report of this run. */
  log(line: string): void;
  /** Files an error that did not end the run. */
  recordError(error: Error): void;
  didCrashOnPreviousRun(): Promise<boolean>;
}

export const localCrashReporter: CrashReporter = {
  log: (text) => record({ kind: 'breadcrumb', at: Date.now(), text }),
  recordError: (error) => record({ kind: 'error', at: Date.now(), error }),
  didCrashOnPreviousRun: () => Promise.resolve(false),
};
