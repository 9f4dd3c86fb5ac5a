import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';

/** Digests of a text's UTF-8 form, as lower-case hexadecimal text. */
export const sha1 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA1, text);
export const sha256 = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

export { randomUUID };
