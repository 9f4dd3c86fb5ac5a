import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/** The library forbids once for each key, and would not reach a window that Android has put in the place of another. */
let keys = 0;

/** Keeps the app out of screenshots, recordings and the list of recent apps, or lets it in again. */
export const forbidScreenCapture = (): Promise<void> => preventScreenCaptureAsync(String(++keys));
export const allowScreenCapture = async (): Promise<void> => {
  while (keys > 0) await allowScreenCaptureAsync(String(keys--));
};
