/*
 * Checks that service codes match whatever their letter case and outer blanks, and that unknown or
 * absent codes find nothing.
 */
import { byCode, isCode } from './service_codes';

test('letter case and blanks make no other code', () => {
  const codes = [' Active', 'ACTIVE', 'inactive', '', null];
  expect(codes.filter((code) => isCode(code, 'Active'))).toEqual([' Active', 'ACTIVE']);
  const names = { LOW: 'Low', 2: 'Two' };
  expect(['low ', 2, undefined].map((code) => byCode(names, code))).toEqual(['Low', 'Two', undefined]);
});
