/*
 * Pins down which options a typed text yields, order included, and which texts pass as a date of
 * birth.
 */
import { getSearchOptions, isSearchable } from './search_options';

// Number(' ') is 0 and Number('0x1F') is 31, so both count as numbers; 'infinity' in lower case
// gives NaN and is taken for a name.
test.each<[string, string[]]>([
  ['', []],
  ['ab', []],
  ['abc', ['Patient Name', 'Insurance Number']],
  ['infinity', ['Patient Name', 'Insurance Number']],
  ['123', ['Patient ID', 'Date of Birth', 'Phone Number', 'Insurance Number']],
  [' ', ['Patient ID', 'Date of Birth', 'Phone Number', 'Insurance Number']],
  ['0x1F', ['Patient ID', 'Date of Birth', 'Phone Number', 'Insurance Number']],
  ['12/', ['Date of Birth']],
  ['123/', ['Patient Name', 'Insurance Number']],
  ['(555', ['Phone Number']],
])('"%s" may be %j', (text, labels) => {
  expect(getSearchOptions(text).map(({ label }) => label)).toEqual(labels);
});

// '112/25/1990' ends in a valid date and fails only because the pattern is anchored at its start.
test.each([
  ['12/25/1990', true],
  ['1/5/1990', true],
  ['13/01/1990', false],
  ['12/32/1990', false],
  ['12/25/90', false],
  ['112/25/1990', false],
])('%s as a date of birth: %s', (text, isFit) => {
  expect(isSearchable(text, { label: '', field: 'dob' })).toBe(isFit);
});
