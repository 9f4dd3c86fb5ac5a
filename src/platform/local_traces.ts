/*
 * Measures a named stretch of work: its start time and attributes stay in a closure, and nothing
 * reaches the recorder until `stop` is called.
 */
import { record } from './recorder';

export interface PlatformTrace {
  putAttribute(name: string, value: string): void;
  stop(): Promise<void>;
}

export const startLocalTrace = async (name: string): Promise<PlatformTrace> => {
  const at = Date.now();
  const attributes: Record<string, string> = {};
  return {
    putAttribute: (attribute, value) => {
      attributes[attribute] = value;
    },
    stop: async () => record({ kind: 'trace', at, name, duration: Date.now() - at, attributes }),
  };
};
