import { Platform } from 'react-native';

/**
 * One id for automated tests and, on Android, for the screen reader too. A control whose id says nothing to a
 * listener passes its own `accessibilityLabel` after these properties.
 */
export const TestID = (id?: string): { testID?: string; accessibilityLabel?: string } =>
  id === undefined ? {} : Platform.OS === 'android' ? { testID: id, accessibilityLabel: id } : { testID: id };
