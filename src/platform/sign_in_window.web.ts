import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser';

import { ReadableFailure } from './oauth_failures';

export const openSignInWindow = async (url: string, redirectUrl: string) => {
  // One that was forgotten behind the app would be taken for the new one.
  dismissAuthSession();
  try {
    return await openAuthSessionAsync(url, redirectUrl);
  } catch (error) {
    if ((error as { code?: unknown }).code !== 'ERR_WEB_BROWSER_BLOCKED') throw error;
    throw new ReadableFailure(
      'Your browser has blocked the sign-in window. Please allow pop-ups for this page.',
    );
  }
};
