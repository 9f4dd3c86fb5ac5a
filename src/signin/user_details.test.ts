/*
 * Checks that names split at spaces, commas stay, third parts are dropped, and user-name letters
 * fill in.
 */
import { getUserName } from './user_details';

test.each([
  [{ fullName: 'Alpha Beta, MD' }, ['Alpha Beta, MD', 'Alpha', 'Beta,']],
  [{ fullName: 'Alpha B Gamma' }, ['Alpha B Gamma', 'Alpha', 'B']],
  [{ userName: 'abcd' }, ['abcd', 'a', 'b']],
  [undefined, ['', '', '']],
])('the name of %j', (practitioner, name) => {
  expect(Object.values(getUserName(practitioner))).toEqual(name);
});
