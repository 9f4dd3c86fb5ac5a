/** Starts the app as soon as its script has run. */
export const launch = (start: () => void): void => start();
