import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';

/** Digest of a text's UTF-8 form, as lower-case hexadecimal text. */
export const sha1 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA1, text);

export { randomUUID };
