import { startActivityAsync } from 'expo-intent-launcher';
import * as LocalAuthentication from 'expo-local-authentication';

export interface FingerPrompt {
  promptMessage: string;
  fallbackLabel: string;
  cancelLabel: string;
}

/** True when the user has set up a sensor that the system itself calls strong. */
export const isBiometricReady = async (): Promise<boolean> =>
  (await LocalAuthentication.getEnrolledLevelAsync()) === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG;

const declined: readonly LocalAuthentication.LocalAuthenticationError[] = [
  'user_cancel',
  'user_fallback',
  'authentication_failed',
];

/** False when the user declines or isn't recognised; fails when the prompt can't be shown or is taken away. */
export const promptForFinger = async (texts: FingerPrompt): Promise<boolean> => {
  const answer = await LocalAuthentication.authenticateAsync({
    ...texts,
    // The device's PIN is not the finger that was asked for.
    disableDeviceFallback: true,
    biometricsSecurityLevel: 'strong',
  });
  if (answer.success) return true;
  if (declined.includes(answer.error)) return false;
  throw new Error(`The fingerprint prompt ended with ${answer.error}`);
};

/** Opens the system's page on which a finger is set up. */
export const openFingerEnrolment = async (): Promise<void> => {
  await startActivityAsync('android.settings.FINGERPRINT_ENROLL');
};
