// Not fetched when needed: with live reload, this window can't fetch any further script.
import { maybeCompleteAuthSession } from 'expo-web-browser';

/**
 * In the window in which the sign-in page has returned: hands its answer to the app's window, which then closes this
 * one. True: the app needn't start here.
 */
export const finishSignIn = (): boolean => {
  const query = new URLSearchParams(window.location.search);
  if (!query.has('state') || !(query.has('code') || query.has('error'))) return false;
  maybeCompleteAuthSession();
  return true;
};
