import { isRootedExperimentalAsync } from 'expo-device';

/**
 * Whether the device shows signs of a user with full rights over it. An intact one may show them too, and a tampered one
 * hide them, so this is a hint for reports and no reason to lock anybody out.
 */
export const hasRootAccess = (): Promise<boolean> => isRootedExperimentalAsync().catch(() => false);
