import { APIMETHODS } from '../foundation/api_methods';
import { logError } from '../foundation/crash_log';
import { SCREENS } from '../foundation/screens';
import { buildSetting } from '../platform/build_config';
import { setLDMobileKey } from './flags';

/** The body of a PEM file, which the build setting spells as character codes. */
const readPrivateKey = (setting: string): string =>
  String.fromCharCode(...setting.split(',').map((code) => parseInt(code, 10)));

/**
 * Opens the flag service's mobile key, which the service sends encrypted, and hands it to the flag client. False when
 * that fails; the key held before then stays.
 */
export async function createLDCryptoKey(encryptedKey: string, isProduction = false): Promise<boolean> {
  const setting = buildSetting(isProduction ? 'PROD_RSA_PRIVATE_KEY_FOR_LD' : 'RSA_PRIVATE_KEY_FOR_LD');
  if (!setting) return false;
  try {
    // Needed once, after the first reply: the landing screen doesn't wait for it.
    const { decryptWithPrivateKey } = await import('../platform/rsa');
    setLDMobileKey(decryptWithPrivateKey(readPrivateKey(setting), encryptedKey));
    return true;
  } catch (error) {
    logError(error, SCREENS.LD_CONFIGS, APIMETHODS.FETCH_LD_CONFIGS);
    return false;
  }
}
