/*
 * Drives the sign-in from the user name through the identity provider's window to the settings, by
 * password and by finger, and along the ways it can fail. A failed attempt must lead back to the
 * list of practices, and most tests then sign in once more to show that nothing was left in the
 * way. The sandbox's faults, finger and events are shared state that the tests set just before the
 * step concerned.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { staffMember } from '../sandbox/data/staff';
import { messages } from '../sandbox/flags/messages';
import { clientId } from '../sandbox/service/identity';
import { browserTest } from './fixture';
import { enterUserName, openSignInPage, signIn, submitPassword, openSettings } from './sign_in';

const list = 'Select your practice';
const queryOf = (url: string) => new URL(url).searchParams;

browserTest('a sign-in asks the identity provider for this user, with PKCE', async ({ page }) => {
  const requests: string[] = [];
  // The sign-in opens in a window of its own, so the listener sits on the context, which sees the
  // requests of all its pages. It must be there before the sign-in starts.
  page.context().on('request', (request) => requests.push(request.url()));
  await signIn(page);
  await openSettings(page);

  const query = queryOf(requests.find((url) => url.includes('/authorize?'))!);
  assert.deepEqual(
    ['prompt', 'idp', 'login_hint', 'scope', 'code_challenge_method'].map((name) => query.get(name)),
    ['login', '', 'drivera', 'openid profile email offline_access', 'S256'],
  );
  assert.ok(query.get('nonce') && query.get('state'));
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  // The storage is searched as one JSON text, names included, so a key with "refresh" in it fails
  // too. The first part of the pattern finds a JWT, whose header and payload both begin with "ey"
  // in base64url.
  assert.doesNotMatch(stored, /ey[\w-]+\.ey|mw-|refresh/i, 'No token lies in the plain storage.');
});

browserTest('a wrong password, a refusal and a closed window lead back to the list', async ({ page }) => {
  await enterUserName(page);
  const window = await openSignInPage(page);
  await submitPassword(window, 'wrong');
  await window.getByText('Wrong username or password.').waitFor();
  // A wrong password leaves the window open, so the refusal is given in the same one.
  await window.getByRole('button', { name: 'allow' }).click();
  await page.getByText('You did not allow the sign-in.').waitFor();
  await page.getByText(/^ok$/i).click();
  await page.getByText(list).waitFor();

  // Closing the window counts as a change of mind: the list comes back without an error.
  await (await openSignInPage(page)).close();
  await page.getByText(list).waitFor();
  assert.equal(await page.getByText('Error', { exact: true }).count(), 0);

  await submitPassword(await openSignInPage(page));
  await openSettings(page);
});

browserTest('a forgotten window doesn’t hold up the next sign-in', async ({ page }) => {
  await enterUserName(page);
  const forgotten = await openSignInPage(page);
  // Going back leaves the list while its window is still open.
  await page.evaluate(() => history.back());
  await enterUserName(page);
  // The old window may close while the new one is opening. Both are awaited together, since a wait
  // begun afterwards could miss the close event.
  const [window] = await Promise.all([openSignInPage(page), forgotten.waitForEvent('close')]);
  await submitPassword(window);
  await openSettings(page);
});

browserTest('a sign-in that fails says so in words for the user', async ({ page }) => {
  const close = () => page.getByText(/^ok$/i).click();
  await enterUserName(page);
  // A browser that blocks a pop-up returns null from window.open. The script is a string, so
  // `sound` becomes a global of the page and is still there when the function is put back below.
  await page.evaluate('sound = window.open; window.open = () => null');
  await page.getByText('Riverbend Family Medicine').click();
  await page.getByText('Please allow pop-ups').waitFor();
  await close();
  await page.evaluate('window.open = sound');
  // The token request succeeds with status 200 but brings HTML, which can't be read as JSON.
  await page.route('**/oauth2/v1/token', (route) =>
    route.fulfill({ body: '<html>', contentType: 'text/html' }),
  );
  await submitPassword(await openSignInPage(page));
  await page.getByText(messages.API_ERROR).waitFor();
  await close();
  await page.getByText(list).waitFor();
});

browserTest('each sign-on option opens its own identity provider', async ({ page }) => {
  await enterUserName(page);
  await page.getByText('Lakeshore Internal Medicine').click();
  const own = await openSignInPage(page, 'Lakeshore Health ID');
  await own.getByRole('heading', { name: 'Lakeshore Health ID' }).waitFor();
  await own.close();
  // The choice between the two options must still be open after the first window was closed.
  const plain = await openSignInPage(page, 'Lumora account');
  await plain.getByRole('heading', { name: 'Sign in', exact: true }).waitFor();
  await submitPassword(plain);
  await openSettings(page);
});

/** Reopens the app as a known user who has switched the fingerprint on. */
const returnWithFinger = async (page: Page) => {
  // The inner quotes are stored as well: the value is the JSON text of a string.
  await page.evaluate(() => localStorage.setItem('isFingerPrintOn', '"true"'));
  await page.reload();
  await page.getByText(list).waitFor();
};

browserTest('a finger signs in, until the last sign-in has expired', async ({ page, sandbox }) => {
  let refreshToken = '';
  page.on('response', async (response) => {
    if (!response.url().endsWith('/token')) return;
    const body = (await response.json().catch(() => ({}))) as { refresh_token?: string };
    // Keeps the latest refresh token. An answer without one, or one that isn't JSON, leaves the
    // earlier token in place.
    refreshToken = body.refresh_token ?? refreshToken;
  });
  const practice = page.getByText('Riverbend Family Medicine');
  await signIn(page);
  await openSettings(page);
  await returnWithFinger(page);
  await practice.click();
  // The settings are reached without a password, so the tap on the practice was enough.
  await openSettings(page);

  // The token is revoked behind the app's back. The app finds out at its next attempt, and has to
  // ask for the password again.
  const revoked = await fetch(`${sandbox.origin}/oauth2/v1/revoke`, {
    method: 'POST',
    body: new URLSearchParams({ token: refreshToken, client_id: clientId }),
  });
  assert.equal(revoked.status, 200);
  await returnWithFinger(page);
  await practice.click();
  await page.getByText(messages.TOKEN_EXPIRY).waitFor();
  await page.getByText(/^ok$/i).click();
  await submitPassword(await openSignInPage(page));
  await openSettings(page);
});

browserTest('flags that can’t be fetched are told of, and fetched again', async ({ page, sandbox }) => {
  await enterUserName(page);
  await page.getByText(list).waitFor();
  sandbox.world.faults.add({ match: '/meval/', status: 401 });
  await page.getByText('Riverbend Family Medicine').click();
  await page.getByText("we're unable to fulfil your request").waitFor();
  await page.getByText(/^ok$/i).click();
  // The fault was added without a number of times, so it is removed by hand before the second
  // attempt.
  sandbox.world.faults.clear();
  await submitPassword(await openSignInPage(page));
  await openSettings(page);
});

browserTest(
  'a finger never opens the account of whoever signed in after its user',
  async ({ page, sandbox }) => {
    const exact = (text: string) => page.getByText(text, { exact: true });
    const lock = async () => {
      await exact('Logout to switch practice').click();
      await exact('Log out').last().click();
      await page.getByText(list).waitFor();
    };
    await signIn(page);
    await openSettings(page);
    await exact('Application Settings').click();
    await page.getByRole('switch').click();
    // Waits until the switch is really on before leaving the screen.
    await page.locator('[role=switch][aria-checked=true]').waitFor();
    await page.getByTestId('Go Back').last().click();
    await lock();

    const { finger } = sandbox.world;
    // A declined finger must leave the user at the list. The former answer is then put back, so
    // that from here on a finger would be accepted if the app asked for one.
    sandbox.world.finger = 'declined';
    await page.getByText('Riverbend Family Medicine').click();
    await page.getByText(list).waitFor();
    sandbox.world.finger = finger;
    const window = await openSignInPage(page);
    // Another user name is typed into the window than the one the app was given.
    await window.getByLabel('Username').fill('mchen');
    // Emptied in place, so the sandbox goes on writing to the same array and the earlier sign-ins
    // of the first user drop out of the check below.
    sandbox.world.events.length = 0;
    await submitPassword(window);
    await openSettings(page);
    await exact(staffMember('mchen')!.fullName).waitFor();
    const users = (sandbox.world.events as { event_type: string; user_id: string }[])
      .filter(({ event_type: type }) => type === 'LoginSuccessfullogin:Tap')
      .map(({ user_id: user }) => user);
    // Exactly one sign-in is reported, under the name of the user who typed the password.
    assert.deepEqual(users, ['mchen']);

    await lock();
    // The finger belonged to the first user, so a tap on the practice must now open the window for
    // a password.
    await openSignInPage(page);
  },
);
