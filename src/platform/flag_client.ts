import './platform_constants';

import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';

import { buildSetting } from './build_config';

/** Whom the flags are for; an anonymous one needs no `key`. */
export type FlagContext = { kind: string } & ({ key: string } | { anonymous: true }) &
  Record<string, unknown>;

export interface FlagClient {
  /** Fetches the flags of a context from the service; fails when it can't be reached. */
  identify: (context: FlagContext) => Promise<void>;
  allFlags: () => Record<string, unknown>;
  close: () => Promise<void>;
}

/** In seconds. The client goes on trying in between. */
const PATIENCE = 10;

const silent = { debug: () => {}, info: () => {}, warn: () => {}, error: () => {} };

const endpoints = () => {
  const [baseUri, streamUri, eventsUri] = [
    buildSetting('FLAGS_BASE_URI'),
    buildSetting('FLAGS_STREAM_URI'),
    buildSetting('FLAGS_EVENTS_URI'),
  ];
  // Unset, the client's own addresses hold.
  return { ...(baseUri && { baseUri }), ...(streamUri && { streamUri }), ...(eventsUri && { eventsUri }) };
};

export const createFlagClient = (mobileKey: string): FlagClient => {
  const client = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, {
    ...endpoints(),
    // It would log who signs in.
    logger: silent,
    // A logout leaves no flags on the device, and a practice's change of its flags holds from the next sign-in.
    disableCache: true,
  });
  return {
    identify: async (context) => {
      const result = await client.identifyResult(context, {
        timeout: PATIENCE,
        waitForNetworkResults: true,
      });
      if (result.status !== 'completed')
        throw new Error(`The flag service did not answer (${result.status})`);
    },
    allFlags: () => client.allFlags(),
    close: () => client.close(),
  };
};
