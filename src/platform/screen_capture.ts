import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

// A sign-in goes on where the device can't do this.
const quietly = (step: Promise<void>) => void step.catch(() => undefined);

/** Keeps the app out of screenshots, recordings and the list of recent apps, until they are allowed again. */
export const forbidScreenshot = (): void => quietly(preventScreenCaptureAsync());
export const allowScreenshot = (): void => quietly(allowScreenCaptureAsync());
