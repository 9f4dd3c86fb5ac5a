import { constants, generateKeyPairSync, publicEncrypt } from 'node:crypto';

/** The flag service's environments and the mobile keys that open them. */
export const mobileKeys = {
  integration: 'mob-sandbox-integration',
  production: 'mob-sandbox-production',
} as const;

/**
 * The service hands out each mobile key encrypted, and the app opens it with a private key from its build settings:
 * the body of a PEM file, written as character codes. The pair lives as long as the sandbox does.
 */
export const createFlagKeys = () => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const body = privateKey
    .export({ type: 'pkcs1', format: 'pem' })
    .toString()
    .split('\n')
    .filter((line) => line && !line.startsWith('-----'))
    .join('\n');
  const locked = (text: string) =>
    publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString(
      'base64',
    );
  return {
    ldApiKeys: Object.fromEntries(
      Object.entries(mobileKeys).map(([environment, key]) => [environment, locked(key)]),
    ),
    privateKeySetting: [...body].map((character) => character.charCodeAt(0)).join(','),
  };
};
