import { randomBytes } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import { staffMember } from '../data/staff';
import { Refusal } from './router';

export interface Session {
  userName: string;
  practiceId: string;
  expires: number;
}

const token = (name: string) => `${name}-${randomBytes(18).toString('base64url')}`;

/** The interface tokens that the service has given out. */
export const createSessions = () => {
  const sessions = new Map<string, Session>();
  let lifetime = 3600;

  return {
    /** Seconds for which the next tokens are valid. */
    setLifetime: (seconds: number) => {
      lifetime = seconds;
    },

    /** Makes every token invalid, as after a restart of the real service. */
    expire: () => sessions.clear(),

    /** A new set of tokens, in the shape of the token reply. */
    open: (userName: string, practiceId: string) => {
      const mwToken = token('mw');
      sessions.set(mwToken, { userName, practiceId, expires: Date.now() + lifetime * 1000 });
      return {
        headers: {
          mwToken,
          iamToken: token('iam'),
          idToken: token('id'),
          Authorization: `Bearer ${mwToken}`,
          userName,
        },
        data: {
          expiresIn: lifetime,
          email: staffMember(userName)?.email ?? `${userName}@riverbend.example`,
          isInternalUser: false,
          userName,
        },
      };
    },

    /** Whose token this is, even when it has expired. */
    find: (mwToken: string) => sessions.get(mwToken),

    /** The session that a request belongs to; refuses one without a full set of valid tokens. */
    of: ({ mwtoken, iamtoken, idtoken, authorization }: IncomingHttpHeaders): Session => {
      const session = typeof mwtoken === 'string' ? sessions.get(mwtoken) : undefined;
      if (!session || !iamtoken || !idtoken || authorization !== `Bearer ${String(mwtoken)}`) {
        throw new Refusal(401, 'The request carries no valid tokens.');
      }
      if (session.expires < Date.now()) throw new Refusal(401, 'The tokens have expired.');
      return session;
    },
  };
};
