/*
 * Covers what the app needs around signing in: the version check, the practices of a username, the
 * sessions, and the staff and settings read afterwards. A session comes from an access token of
 * the identity provider, from a refresh token or from the demo account's password, and each way
 * ends in world.sessions.open with a username and a practice id.
 */
import { demoAccount } from '../data/accounts';
import { departments } from '../data/departments';
import { enterprises, practices } from '../data/practices';
import { providers, staff, staffMember } from '../data/staff';
import { bare, Refusal } from '../service/router';
import type { Routes } from '../service/router';

/**
 * Makes an unchecked body readable by field: null, text or a missing body becomes {}, whose fields
 * are undefined, instead of causing a TypeError.
 */
const record = (value: unknown) =>
  value && typeof value === 'object' ? (value as Record<string, unknown>) : {};

/** Releases older than this must be replaced before anyone signs in. */
const oldestVersion = [1, 0];

const isOutdated = (version: string) => {
  // '0.9.3' gives 0 and 9 and is outdated, '1' gives 1 and 0 and is not. A major part that is no
  // number becomes NaN, fails both comparisons and so does not count as outdated.
  const [major = 0, minor = 0] = version.split('.').map(Number);
  return major < oldestVersion[0]! || (major === oldestVersion[0] && minor < oldestVersion[1]!);
};

export const signIn: Routes = {
  'GET interface/public/versionCheck': ({ world, headers }) =>
    bare({
      isVersionUpgradeNeeded: isOutdated(String(headers['x-dv-app-version'])),
      metaData: { ldApiKeys: world.flagKeys.ldApiKeys },
    }),

  'GET interface/public/userPractices': ({ query }) => {
    if (!staffMember(query.get('userName') ?? '')) {
      throw new Refusal(404, 'We don’t know this username. Please check it and try again.', true);
    }
    return {
      enterpriseList: enterprises,
      userMessage: 'Practice missing? Ask your administrator for access.',
      ldApiKeys: null,
    };
  },

  'POST interface/private/mwtoken': async ({ world, headers, body }) => {
    // startIdentityProvider sets this lookup, so the token must be one its provider has issued.
    const userName = await world.userOfAccessToken(String(record(body).access_token));
    if (!userName) throw new Refusal(401, 'The access token is not valid.');
    // Node lower-cases header names, hence practiceid.
    const practice = practices.find(({ practiceId }) => practiceId === headers.practiceid);
    if (!practice) throw new Refusal(400, 'The request names no practice.');
    return world.sessions.open(userName, practice.practiceId);
  },

  'POST interface/public/refreshToken': ({ world, headers }) => {
    const session = world.sessions.find(String(headers.refreshtoken));
    if (!session) throw new Refusal(401, 'The token is not valid.');
    return world.sessions.open(session.userName, session.practiceId);
  },

  'POST interface/Login': ({ world, body }) => {
    const { username, password } = record(body);
    if (username !== demoAccount.id || password !== demoAccount.password)
      throw new Refusal(401, 'Wrong name or password.');
    // The request names no practice, so the first one is taken, the same that settingsFor in
    // server.ts gives the app as the demo practice.
    return world.sessions.open(demoAccount.id, practices[0]!.practiceId);
  },

  'GET interface/Practitioners/-1/LoginLocations': () => departments,

  'GET interface/Practitioners': ({ query }) => {
    const wanted = query.get('locationId')?.split(',').filter(Boolean) ?? [];
    // Without isDadezaR the locations play no part. With it, a member needs one location in common
    // with the wanted ones, and an empty list lets all staff through.
    if (!query.has('isDadezaR')) return providers;
    return staff.filter(({ locationIds }) => !wanted.length || locationIds.some((id) => wanted.includes(id)));
  },

  'GET interface/Practitioners/:userName': ({ params }) => {
    const { userName = '' } = params;
    const member = staffMember(userName);
    if (member) return member;
    if (userName === demoAccount.id)
      return { userId: 5999, userName, fullName: 'Test User', isPhysician: false, speciality: '' };
    throw new Refusal(404, 'No such practitioner.');
  },

  'GET interface/InboxUsers/Category': () => ({
    corviaUsers: ['jweiss'],
    practiceRoles: staff
      .filter(({ role }) => role.code === 'MA' || role.code === 'FD')
      .map(({ userName }) => userName),
  }),

  'GET platform/userConfigs': ({ world, session }) => ({ OP: world.userConfig(session.userName) }),

  'POST platform/userConfigs': ({ world, session, body }) => {
    world.saveUserConfig(session.userName, record(record(body).OP));
    // Read back from the world instead of echoing the body, so the reply also holds settings that
    // were not sent.
    return { OP: world.userConfig(session.userName) };
  },

  'DELETE platform/users/me': () => true,
};
