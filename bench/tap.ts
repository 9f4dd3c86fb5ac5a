import { book, openSchedule, someone } from '../e2e/schedule';
import { signIn } from '../e2e/sign_in';
import { nameOf } from '../sandbox/data/patients';
import { median, visit } from './browser';
import type { Row } from './run';

const taps = 15;

/**
 * Runs in the page: milliseconds from the patient's record to the first frame that shows the chart. As text, since the
 * loader of this file adds helpers to functions that the page doesn't have.
 */
const untilChartIsPainted = `new Promise((resolve) => {
  const look = () => {
    const row = document.querySelector('[data-testid="clickable_Allergies"]');
    if (!row?.checkVisibility()) return requestAnimationFrame(look);
    // The frame that holds it is painted right after this; a task of this kind comes before all that the app does next.
    const end = () => {
      const painted = performance.now();
      const records = performance.getEntriesByType('resource').filter(({ name }) => /\\/Patients\\/\\d+\\?/.test(name));
      resolve(painted - records.at(-1).responseEnd);
    };
    void scheduler.postTask(end, { priority: 'user-blocking' });
  };
  look();
})`;

/** From a tap on an appointment to its patient's chart, without the time that the service takes. */
export const tapOnAppointment = async (app: string): Promise<Row> => {
  const patient = someone('open');
  const times = await visit(app, async ({ page, origin }) => {
    await book(page, patient);
    await page.goto(`${origin}/app`);
    await signIn(page);
    await openSchedule(page);
    // A phone has no pointer, whose place the browser would look up in every new frame.
    await page.mouse.move(-10, -10);
    const card = page.getByTestId('APPOINTMENT_LIST_CONTAINER').getByText(nameOf(patient), { exact: true });
    const measured: number[] = [];
    for (let tap = 0; tap < taps; tap++) {
      // A screen that has just appeared takes no touch.
      await page.waitForTimeout(1000);
      await page.evaluate(() => performance.clearResourceTimings());
      const painted = page.evaluate<number>(untilChartIsPainted);
      await card.tap();
      measured.push(await painted);
      await page.waitForTimeout(1000);
      await page.getByTestId('Go Back').last().tap();
      await page.getByTestId('clickable_Allergies').waitFor({ state: 'hidden' });
    }
    return measured;
  });
  const time = median(times);
  return {
    what: 'tap on an appointment to the painted chart, the answer there',
    figure: time,
    goal: 100,
    detail: `${times.map(Math.round).join(', ')} ms`,
  };
};
