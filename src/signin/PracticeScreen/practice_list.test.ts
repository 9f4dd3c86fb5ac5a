/*
 * Checks how practices are marked, ordered and named. The table puts an enabled and a disabled
 * list into the common data store, where the filter looks for its flags, and reads the outcome
 * back as one letter per practice. The other tests cover the order by name and the names in sales
 * builds.
 */
import { LD_CONFIGS } from '../../foundation/config_flags';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import {
  filterEnabledPracticesForAndroid,
  getLoginButtonVariant,
  getSortedPracticesListByAlphabeticalOrder,
  sortPracticeList,
  withSupportName,
} from './practice_list';

const { ENABLED_PRACTICES_FOR_ANDROID, DISABLED_PRACTICES_FOR_ANDROID } = LD_CONFIGS.LOGIN_CONFIGS;
const practice = (practiceId: string, tenantName = practiceId) => ({ practiceId, tenantName });
const practices = [practice('1'), practice('2'), practice('3')];

// The sales test sets this global, and getDisplayName depends on it, so it must not last into
// another test.
afterEach(() => void (globalThis.__BUILD_SETTINGS__ = undefined));

// Each letter is the state of practice 1, 2 and 3: enabled, requested or disabled. 3 has been asked for.
test.each([
  ['0', '0', 'EEE'],
  [undefined, undefined, 'EEE'],
  ['1,2', '0', 'EER'],
  ['1,2', '2', 'EDR'],
  ['1,2', '1,2', 'DDE'],
  ['1, 2', '2', 'EDR'],
  ['', '1, 3', 'DED'],
  ['1', undefined, 'EDR'],
])('with the enabled list %p and the disabled list %p the practices are %s', (enabled, disabled, states) => {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.LD_CONFIGS_GLOBAL, {
    [ENABLED_PRACTICES_FOR_ANDROID]: enabled,
    [DISABLED_PRACTICES_FOR_ANDROID]: disabled,
  });
  // The 7 matches no practice and must change nothing. With '1,2' enabled and '2' disabled, only 1
  // stays enabled, 2 is disabled and 3 counts as requested: EDR.
  const marked = filterEnabledPracticesForAndroid(practices, '7,3');
  // 'Existing' begins with E as well, but can't occur here because no last practice is passed.
  expect(marked.map((entry) => getLoginButtonVariant(entry)[0]).join('')).toBe(states);
  // The marks go on copies; the entry passed in stays as it was.
  expect(practices[0]).toEqual(practice('1'));
});

test('practices are listed by name, after the last one signed in to', () => {
  const names = (list: { tenantName: string; practiceId: unknown }[]) =>
    list.map(({ tenantName, practiceId }) => `${tenantName}${practiceId as string}`).join(' ');
  // The index becomes the id, which tells 'beta' (0) from 'Beta' (2): their lower-case keys are
  // equal, so they keep the order they came in.
  const mixed = ['beta', 'Alpha', 'Beta', 'Émile'].map((name, index) => practice(String(index), name));
  expect(names(getSortedPracticesListByAlphabeticalOrder(mixed))).toBe('Alpha1 beta0 Beta2 Émile3');
  expect(names(sortPracticeList('Beta', mixed))).toBe('Beta2 Alpha1 beta0 Émile3');
  expect(names(sortPracticeList('Gone', mixed))).toBe('Alpha1 beta0 Beta2 Émile3');
});

test('sales builds remember a practice under its id and name', () => {
  globalThis.__BUILD_SETTINGS__ = { ENVIRONMENT: 'SALES' };
  const clinic = withSupportName(practice('12', 'Clinic'));
  expect(getLoginButtonVariant(clinic, 'Clinic')).toBe('Disabled');
  expect(getLoginButtonVariant(clinic, '12-Clinic')).toBe('Existing');
});
