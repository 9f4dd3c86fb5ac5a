/**
 * Starts the app once its script has run to the end. The first styles include some that only other browsers know, and
 * for every error raised while a script itself runs, even a caught one, the browser reads the whole of it again.
 */
export const launch = (start: () => void): void => queueMicrotask(start);
