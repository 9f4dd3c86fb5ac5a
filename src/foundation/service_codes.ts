import type { Scalar } from './session_store';

type Code = Scalar | null | undefined;

const plain = (code: Code) =>
  String(code ?? '')
    .trim()
    .toLowerCase();

/** Whether a code of the service is one of these. Records of older systems differ in letter case and blanks. */
export const isCode = (code: Code, ...known: readonly string[]): boolean => {
  const given = plain(code);
  return known.some((one) => plain(one) === given);
};

/** What stands under a code of the service in a table of the known ones. */
export const byCode = <Value>(table: Readonly<Partial<Record<string, Value>>>, code: Code) =>
  Object.entries(table).find(([known]) => isCode(code, known))?.[1];
