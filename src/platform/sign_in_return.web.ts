/**
 * In the window in which the sign-in page has returned: hands its answer to the app's window, which then closes this
 * one. True: the app needn't start here.
 */
export const finishSignIn = (): boolean => {
  const query = new URLSearchParams(window.location.search);
  if (!query.has('state') || !(query.has('code') || query.has('error'))) return false;
  void import('expo-web-browser').then(({ maybeCompleteAuthSession }) => maybeCompleteAuthSession());
  return true;
};
