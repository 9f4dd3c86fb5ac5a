import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

/** Moves the window up over a focused field, instead of resizing it, until the returned function is called. */
export const panOverKeyboard = (): (() => void) => {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
  return () => KeyboardController.setDefaultMode();
};
