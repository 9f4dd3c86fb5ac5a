/*
 * Runs an OpenID Connect provider inside the sandbox and joins a login page to it. The provider
 * sends the browser to the login path with the id of an interaction; login shows the form, checks
 * what comes back and reports the outcome to the provider, which then returns the browser to the
 * app. The world receives a lookup from access token to username, which the token exchange in
 * sign_in.ts uses.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type Provider from 'oidc-provider';
import { password } from '../data/accounts';
import { identityProviders } from '../data/practices';
import { staffMember } from '../data/staff';
import type { World } from '../world';
import { loginPage } from './login_page';
import { Content, readBody, send } from './router';

export const clientId = 'lumora-mobile';

/** Where the sign-in page sends the browser afterwards: the app's own page, in the window that was opened for it. */
export const redirectUrl = (origin: string) => `${origin}/signed-in`;

/**
 * Passed to the library as its routes, so the keys must keep the library's names. The paths must
 * start with /oauth2/, or the handler at the end would not take them.
 */
const paths = {
  authorization: '/oauth2/v1/authorize',
  token: '/oauth2/v1/token',
  end_session: '/oauth2/v1/logout',
  jwks: '/oauth2/v1/keys',
  userinfo: '/oauth2/v1/userinfo',
  revocation: '/oauth2/v1/revoke',
};

export const endpoints = (origin: string) => ({
  authorization: origin + paths.authorization,
  token: origin + paths.token,
  endSession: origin + paths.end_session,
});

const loginPath = '/sign-in/';
/**
 * In seconds, the unit of the library's ttl settings.
 */
const day = 24 * 60 * 60;

/** The library warns of its in-memory storage and sample keys, which are just what a stand-in wants. */
const quietly = async <T>(task: () => T | Promise<T>) => {
  const { info, warn } = console;
  console.info = console.warn = () => undefined;
  try {
    // The await keeps the finally from restoring the console before the task has ended. The
    // console is global, so other messages in that time are lost too.
    return await task();
  } finally {
    Object.assign(console, { info, warn });
  }
};

const createProvider = async ({ origin }: World): Promise<Provider> => {
  // Imported inside the quiet task, so that messages printed on loading are held back too.
  const { Provider } = await import('oidc-provider');
  return new Provider(origin, {
    clients: [
      {
        client_id: clientId,
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token'],
        redirect_uris: [redirectUrl(origin)],
        post_logout_redirect_uris: [redirectUrl(origin)],
      },
    ],
    routes: paths,
    scopes: ['openid', 'offline_access'],
    claims: { openid: ['sub'], profile: ['name', 'preferred_username'], email: ['email'] },
    extraParams: ['idp'],
    interactions: { url: (_ctx, { uid }) => loginPath + uid },
    // An unknown id gives undefined, which the library takes as no such account.
    findAccount: (_ctx, id) => {
      const member = staffMember(id);
      return (
        member && {
          accountId: id,
          claims: () => ({ sub: id, name: member.fullName, preferred_username: id, email: member.email }),
        }
      );
    },
    clientBasedCORS: () => true,
    ttl: {
      AccessToken: day,
      IdToken: day,
      RefreshToken: 14 * day,
      Session: day,
      Grant: 14 * day,
      Interaction: 3600,
    },
    features: {
      devInteractions: { enabled: false },
      revocation: { enabled: true, allowedPolicy: () => true },
      rpInitiatedLogout: {
        // Ends the session at once, without asking.
        logoutSource: async (ctx) => {
          // Without an address to return to, the browser lands on the root, where app_files.ts
          // serves the frame.
          const { post_logout_redirect_uri: next } = ctx.oidc.params as Record<string, string | undefined>;
          await ctx.oidc.session?.destroy();
          ctx.redirect(next ?? `${origin}/`);
        },
      },
    },
  });
};

/** A real OpenID Connect provider with a sign-in page of its own; answers whether the request was for it. */
export const startIdentityProvider = async (world: World) => {
  const provider = await quietly(() => createProvider(world));
  const answer = provider.callback();
  // An unknown token gives undefined, which the mwtoken route turns into a 401.
  world.userOfAccessToken = async (token) => (await provider.AccessToken.find(token))?.accountId;

  const login = async (request: IncomingMessage, response: ServerResponse) => {
    // Rejects when the request belongs to no live interaction; the error then reaches the catch in
    // server.ts.
    const { params, uid } = await provider.interactionDetails(request, response);
    const page = (userName: string, problem = '') =>
      send(
        response,
        new Content(
          'text/html; charset=utf-8',
          loginPage({
            action: loginPath + uid,
            userName,
            problem,
            through: identityProviders[String(params.idp)],
          }),
        ),
      );
    if (request.method !== 'POST') return page(String(params.login_hint ?? ''));

    const form = new URLSearchParams(String(await readBody(request)));
    // Looked at before the name and password, so refusing needs neither.
    if (form.has('refused')) {
      const refusal = { error: 'access_denied', error_description: 'You did not allow the sign-in.' };
      return provider.interactionFinished(request, response, refusal);
    }
    // ' Demo ' becomes 'demo'; the password is compared exactly as typed.
    const userName = (form.get('username') ?? '').trim().toLowerCase();
    // The interaction stays unfinished after a wrong entry, so the user can try again on the same
    // address.
    if (!staffMember(userName) || form.get('password') !== password)
      return page(userName, 'Wrong username or password.');

    // Records the consent to the requested scopes without a page that asks for it. It must be
    // saved before the interaction is finished, which takes only its id.
    const grant = new provider.Grant({ accountId: userName, clientId });
    grant.addOIDCScope(String(params.scope));
    await provider.interactionFinished(request, response, {
      login: { accountId: userName },
      consent: { grantId: await grant.save() },
    });
  };

  return async (request: IncomingMessage, response: ServerResponse): Promise<boolean> => {
    const url = request.url ?? '';
    if (url.startsWith(loginPath)) {
      await login(request, response);
      return true;
    }
    if (!url.startsWith('/oauth2/') && !url.startsWith('/.well-known/')) return false;
    // The library gives a refresh token only to those who ask for consent; the real provider doesn't mind.
    request.url = url.replace(/([?&]prompt=login)(?=&|$)/, '$1%20consent');
    // The provider reads request.url, so the rewrite has to come first: '?prompt=login&a=1'
    // becomes '?prompt=login%20consent&a=1', while a prompt that already goes on after login is
    // left alone.
    await answer(request, response);
    return true;
  };
};
