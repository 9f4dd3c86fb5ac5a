import { PKCS1_KEM } from 'micro-rsa-dsa-dh/rsa.js';

const bytesOf = (base64: string) =>
  Uint8Array.from(atob(base64.replace(/\s/g, '')), (character) => character.charCodeAt(0));

const INTEGER = 0x02;

/** The whole numbers of a private key in PKCS#1 form: version, modulus, public and private exponent, and more. */
const readNumbers = (der: Uint8Array): bigint[] => {
  let at = 0;
  const next = (): number => {
    const byte = der[at++];
    if (byte === undefined) throw new Error('The private key ends too early');
    return byte;
  };
  const bytes = (count: number) => Array.from({ length: count }, next);
  const length = () => {
    const first = next();
    return first < 0x80 ? first : bytes(first & 0x7f).reduce((sum, byte) => sum * 256 + byte, 0);
  };

  next();
  length();
  const numbers: bigint[] = [];
  while (at < der.length) {
    if (next() !== INTEGER) throw new Error('The private key is in another form');
    const hex = bytes(length()).map((byte) => byte.toString(16).padStart(2, '0'));
    numbers.push(BigInt(`0x${hex.join('')}`));
  }
  return numbers;
};

/** Opens an ASCII text that was encrypted with PKCS#1 v1.5 padding. Both arguments are base64; the key is a PEM file's body. */
export const decryptWithPrivateKey = (keyBody: string, encrypted: string): string => {
  const [, n, , d] = readNumbers(bytesOf(keyBody));
  if (n === undefined || d === undefined) throw new Error('The private key is incomplete');
  return String.fromCharCode(...PKCS1_KEM.decrypt({ n, d }, bytesOf(encrypted)));
};
