import { BackHandler } from 'react-native';

/** Consumes presses of the back button until the returned function is called. The last handler added wins. */
export const onBackButton = (handler: () => void): (() => void) =>
  BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  }).remove;
