import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

const quietly = (step: Promise<unknown>) => void step.catch(() => undefined);

/** To be called as the app loads: the splash screen then stays until the first screen is known. */
export const keepSplashScreen = (): void => quietly(preventAutoHideAsync());
export const hideSplashScreen = (): void => quietly(hideAsync());
