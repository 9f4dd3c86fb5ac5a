import { Platform } from 'react-native';

/**
 * One id for automated tests and, on Android, for the screen reader too. A control without a text of its own sets
 * an `accessibilityLabel` before these properties, which then holds wherever the id isn't spoken.
 */
export const TestID = (id?: string): { testID?: string; accessibilityLabel?: string } =>
  id === undefined ? {} : Platform.OS === 'android' ? { testID: id, accessibilityLabel: id } : { testID: id };
