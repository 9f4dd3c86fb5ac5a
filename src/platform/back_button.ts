import { BackHandler } from 'react-native';

/** Consumes presses of the back button until the returned function is called. The last handler added wins. */
export const onBackButton = (handler: () => void): (() => void) =>
  BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  }).remove;

export const leaveApp = (): void => BackHandler.exitApp();

export interface Navigation {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** Lets presses that no handler consumes go back one screen. On a phone the navigation library sees to that itself. */
export const followBackButton =
  (_: Navigation): (() => void) =>
  () =>
    undefined;
