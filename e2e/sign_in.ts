import type { Page } from 'playwright-core';
import { password } from '../sandbox/data/accounts';

/** From the landing screen to the practice list. */
export const enterUserName = async (page: Page, userName = 'drivera') => {
  await page.getByPlaceholder('Lumora username').fill(userName);
  await page.getByText('Next', { exact: true }).click();
};

/** Taps a practice or a sign-on option, and answers the window with the identity provider's page. */
export const openSignInPage = async (page: Page, choice = 'Riverbend Family Medicine'): Promise<Page> => {
  const [window] = await Promise.all([page.waitForEvent('popup'), page.getByText(choice).click()]);
  await window.getByLabel('Password').waitFor();
  return window;
};

export const submitPassword = async (window: Page, typed: string = password) => {
  await window.getByLabel('Password').fill(typed);
  await window.getByRole('button', { name: 'Sign in' }).click();
};

/** The main tabs have opened, and the settings show. */
export const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByText('Logout', { exact: true }).waitFor();
};

/** From the landing screen to the main tabs, for a user who has signed in before. */
export const signIn = async (page: Page, userName?: string) => {
  await enterUserName(page, userName);
  await submitPassword(await openSignInPage(page));
  await page.getByRole('tab', { name: 'Settings' }).waitFor();
};
