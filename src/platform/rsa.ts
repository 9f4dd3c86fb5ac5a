const bytesOf = (base64: string) =>
  Uint8Array.from(atob(base64.replace(/\s/g, '')), (character) => character.charCodeAt(0));

const numberOf = (bytes: Iterable<number>) =>
  BigInt(`0x${Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')}`);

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
    numbers.push(numberOf(bytes(length())));
  }
  return numbers;
};

/**
 * The power of a number modulo `n`. The phone's script engine takes seventy times as long to divide such numbers as to
 * multiply them, so one division, made beforehand, stands in for that of every step (Barrett's reduction).
 */
const powerModulo = (base: bigint, exponent: bigint, n: bigint): bigint => {
  const width = BigInt(n.toString(16).length * 8);
  const inverse = (1n << width) / n;
  const reduce = (value: bigint) => {
    const rest = value - ((value * inverse) >> width) * n;
    return rest < n ? rest : rest - n;
  };
  let power = 1n;
  for (let square = base, bits = exponent; bits > 0n; bits >>= 1n) {
    if (bits & 1n) power = reduce(power * square);
    square = reduce(square * square);
  }
  return power;
};

/** Opens an ASCII text that was encrypted with PKCS#1 v1.5 padding. Both arguments are base64; the key is a PEM file's body. */
export const decryptWithPrivateKey = (keyBody: string, encrypted: string): string => {
  const [, n, , d] = readNumbers(bytesOf(keyBody));
  if (!n || !d) throw new Error('The private key is incomplete');
  const sealed = numberOf(bytesOf(encrypted));
  if (sealed >= n) throw new Error('The text was encrypted with another key');

  const block: number[] = [];
  for (let rest = powerModulo(sealed, d, n); rest > 0n; rest >>= 8n) block.unshift(Number(rest & 0xffn));
  // The number 2, at least eight random bytes, a zero, the text
  const end = block.indexOf(0);
  if (block[0] !== 2 || end < 9) throw new Error('The text was encrypted with another key');
  return String.fromCharCode(...block.slice(end + 1));
};
