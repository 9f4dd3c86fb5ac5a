/** On a phone the sign-in page returns to the running app, which never starts for it. */
export const finishSignIn = (): boolean => false;
