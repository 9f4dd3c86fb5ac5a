import { Platform } from 'react-native';

/** For a list below a text field: the first tap on a row counts, and a drag uncovers the rows under the keyboard. */
export const underField = {
  keyboardShouldPersistTaps: 'handled',
  // In a browser any scroll would count as a drag, also the one that typing sets off.
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
} as const;
