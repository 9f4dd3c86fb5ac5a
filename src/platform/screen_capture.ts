import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/** Keeps the app out of screenshots, recordings and the list of recent apps, or lets it in again. */
export const forbidScreenCapture = async (): Promise<void> => {
  // The library forbids only once, but Android may have replaced the app's window since.
  await allowScreenCaptureAsync();
  await preventScreenCaptureAsync();
};
export const allowScreenCapture = (): Promise<void> => allowScreenCaptureAsync();
