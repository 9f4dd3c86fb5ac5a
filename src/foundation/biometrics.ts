import { isBiometricReady, promptForFinger } from '../platform/biometrics';

export const CheckIfBiometricAvailable = (): Promise<boolean> => isBiometricReady().catch(() => false);

/** False when the user declines; fails when the prompt can't be shown. */
export const startBiometricCheck = (): Promise<boolean> =>
  promptForFinger({
    promptMessage: 'Confirm fingerprint',
    fallbackLabel: 'Wrong touch id',
    cancelLabel: 'cancel',
  });
