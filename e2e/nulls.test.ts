/*
 * Opens each section of a patient's chart, and one record in it, while about half the fields in
 * the service's replies are null. The chart is opened with whole replies first, and the losses
 * begin once its sections are on the screen. After each step the visible text is searched for
 * traces of a missing value.
 */
import assert from 'node:assert/strict';

import { nameOf, patients } from '../sandbox/data/patients';
import { random } from '../sandbox/data/random';
import { browserTest } from './fixture';
import { book, openSchedule } from './schedule';
import { signIn } from './sign_in';

const patient = patients[12]!;
/** With it a result lacks a whole list, not only texts. */
const seed = 's7';

/** A record has its ids, and a reply its list: without one it would not tell even that there is nothing. */
const isNeeded = (name: string) =>
  /id$/i.test(name) || ['objects', 'results', 'interpretations'].includes(name);

/** Writes null for half of what the records hold. */
const forget = (record: unknown, source: ReturnType<typeof random>): unknown => {
  if (Array.isArray(record)) return record.map((item) => forget(item, source));
  if (typeof record !== 'object' || !record) return record;
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      !isNeeded(name) && source.chance(0.5) ? null : forget(value, source),
    ]),
  );
};

browserTest('what the service knows nothing of breaks no section of a chart', async ({ page }) => {
  await book(page, patient);
  await signIn(page);
  await openSchedule(page);
  await page.getByText(nameOf(patient), { exact: true }).click();
  const sections = page.getByTestId(/^clickable_/);
  await sections.first().waitFor();
  await page.route(/\/mwinterface/, async (route) => {
    const response = await route.fetch();
    // Replies that aren't JSON pass unchanged.
    if (!response.headers()['content-type']?.includes('json')) return route.fulfill({ response });
    const body = (await response.json()) as { reply?: unknown };
    // The generator starts afresh from the path, so a repeated request loses the same fields.
    const reply = forget(body.reply, random(seed, new URL(route.request().url()).pathname));
    return route.fulfill({ response, json: { ...body, reply } });
  });

  const shown = async (place: string) => {
    // The text counts only once no line of it begins with "Loading".
    await page.waitForFunction('!/^Loading/m.test(document.body.innerText)');
    const text = await page.locator('body').innerText();
    assert.doesNotMatch(text, /\b(null|undefined|NaN)\b|\[object|Invalid Date|Try Again/i, place);
  };
  const goBack = () => page.getByTestId('Go Back').filter({ visible: true }).last().click();
  for (const section of await sections.all()) {
    const name = (await section.getAttribute('data-testid')) ?? '';
    await section.click();
    // Until the section list is hidden, the check could read the chart instead of the section.
    await section.waitFor({ state: 'hidden' });
    await shown(name);
    // The last row.
    await page.getByRole('button').filter({ visible: true }).last().click();
    await shown(`a record of ${name}`);
    // Sections differ in how many screens they open, so this goes back until the section's button
    // is in sight. The pause lets a screen change finish before another step back is taken.
    while (!(await section.isVisible())) {
      await goBack();
      await page.waitForTimeout(500);
    }
  }
});
