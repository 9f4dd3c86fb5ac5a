/*
 * Two tests let a token run out while the app is open and wait for its renewal. They shorten the
 * lifetime before signing in, so that the new session gets it, and restore 3600 in a finally
 * block, also when a step fails.
 */
import assert from 'node:assert/strict';
import type { Request } from 'playwright-core';
import { browserTest } from './fixture';
import { signIn, openSettings } from './sign_in';

browserTest('a session outlives its token, and a renewal that fails', async ({ page, sandbox }) => {
  const { sessions, faults, events } = sandbox.world;
  const statuses: number[] = [];
  sessions.setLifetime(8);
  try {
    await signIn(page);
    await openSettings(page);
    // Listens only after the sign-in, whose own requests would otherwise be among the statuses.
    page.on('response', (response) => {
      if (response.url().includes('mwtoken') && response.request().method() === 'POST')
        statuses.push(response.status());
    });
    faults.add({ match: 'mwtoken', method: 'POST', status: 503, times: 1 });
    await page.waitForResponse((response) => response.url().includes('mwtoken') && response.ok());
    // The app has to ask again by itself: nothing is tapped between the 503 and the 200.
    assert.deepEqual(statuses, [503, 200]);
  } finally {
    sessions.setLifetime(3600);
  }

  const eventTypes = events.map((event) => (event as { event_type: string }).event_type);
  assert.ok(eventTypes.includes('LoginSuccessfullogin:Tap'), eventTypes.join(', '));
  const kinds = await page.evaluate(() => [...new Set(globalThis.__RECORDED__?.map(({ kind }) => kind))]);
  // Another kind of record would make this fail too.
  assert.deepEqual(kinds.sort(), ['breadcrumb', 'trace']);
});

browserTest('a session outlives a signal that is lost when its token is due', async ({ page, sandbox }) => {
  const { sessions } = sandbox.world;
  const isRenewal = (request: Request) => request.url().includes('mwtoken') && request.method() === 'POST';
  sessions.setLifetime(12);
  try {
    await signIn(page);
    await openSettings(page);
    await page.context().setOffline(true);
    // Five renewals must fail before the connection returns, so a single retry would not pass.
    for (let failed = 0; failed < 5; failed++) await page.waitForEvent('requestfailed', isRenewal);
    await page.context().setOffline(false);
    await page.waitForResponse((response) => isRenewal(response.request()) && response.ok());
  } finally {
    sessions.setLifetime(3600);
  }
});
