import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

/** Keeps the app out of screenshots, recordings and the list of recent apps, or lets it in again. */
export const forbidScreenCapture = (): Promise<void> => preventScreenCaptureAsync();
export const allowScreenCapture = (): Promise<void> => allowScreenCaptureAsync();
