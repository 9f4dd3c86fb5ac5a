import { byCode, isCode } from './service_codes';

test('letter case and blanks make no other code', () => {
  expect([' Active', 'ACTIVE', 'inactive', '', null].map((code) => isCode(code, 'Active'))).toEqual([
    ...[true, true, false, false, false],
  ]);
  expect(['low ', 2, undefined].map((code) => byCode({ LOW: 'Low', 2: 'Two' }, code))).toEqual([
    ...['Low', 'Two', undefined],
  ]);
});
