/*
 * Checks the decryption against Node's own crypto: what a public key has encrypted must come back
 * through its private half and fail with any other.
 */
import { constants, generateKeyPairSync, publicEncrypt } from 'node:crypto';

import { decryptWithPrivateKey } from './rsa';

const makeKeys = () => generateKeyPairSync('rsa', { modulusLength: 1024 });

const bodyOf = ({ privateKey }: ReturnType<typeof makeKeys>) =>
  privateKey
    .export({ type: 'pkcs1', format: 'pem' })
    .toString()
    .replace(/-----.*-----/g, '');

test('only the private key opens what its public one has closed', () => {
  const [keys, others] = [makeKeys(), makeKeys()];
  const close = (text: string) =>
    publicEncrypt({ key: keys.publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString(
      'base64',
    );
  // The empty text and the longest one: a 1024-bit key makes blocks of 128 bytes, of which the
  // padding takes at least 11, leaving 117.
  for (const text of ['', 'mob-1234', 'x'.repeat(117)])
    expect(decryptWithPrivateKey(bodyOf(keys), close(text))).toBe(text);
  expect(() => decryptWithPrivateKey(bodyOf(others), close('mob-1234'))).toThrow('another key');
  // AAAA decodes to three zero bytes. Two are read as tag and length, and the third isn't the tag
  // of an integer.
  expect(() => decryptWithPrivateKey('AAAA', close('mob-1234'))).toThrow('private key');
});
