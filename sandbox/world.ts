import { initialUserConfig } from './data/accounts';
import { createFaults } from './service/faults';
import { createFlagKeys } from './service/flag_keys';
import { createSessions } from './service/sessions';
import { createSupportDesk } from './service/support_desk';

export const fingers = ['recognised', 'declined', 'failing', 'none'] as const;
export type Finger = (typeof fingers)[number];

/** A setting that a user has saved, by section. */
type UserConfig = Record<string, unknown>;

/**
 * Everything that can change while the sandbox runs. Records that never change aren't kept here: data/ makes them
 * from the ids they belong to.
 */
export const createWorld = (origin: string) => {
  const configs = new Map<string, UserConfig>();
  return {
    origin,
    sessions: createSessions(),
    faults: createFaults(),
    flagKeys: createFlagKeys(),
    support: createSupportDesk(),
    /** What every practice has set otherwise than `flags/` does; an undefined setting is absent. */
    practiceFlags: {} as Record<string, unknown>,
    /** The analytics events received, latest last. */
    events: [] as unknown[],
    /** What comes of the next finger laid on the browser's stand-in for the sensor. */
    finger: 'recognised' as Finger,
    userConfig: (userName: string): UserConfig => configs.get(userName) ?? initialUserConfig(userName),
    saveUserConfig(userName: string, sections: UserConfig) {
      configs.set(userName, { ...this.userConfig(userName), ...sections });
    },
    /** Finds the user of an access token that the sign-in page gave out; set by the identity provider. */
    userOfAccessToken: async (_token: string): Promise<string | undefined> => undefined,
  };
};

export type World = ReturnType<typeof createWorld>;
