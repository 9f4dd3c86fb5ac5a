/*
 * Checks which screen findPrerequisite asks for, given a user configuration, the departments open
 * to the user and the onboarding flags. Each row runs with onboarding switched on, and those that
 * expect the introduction are asked again with changed flags.
 */
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { findPrerequisite, forgetPrerequisites } from './prerequisites';

const north = { locationId: '42', locationName: 'North', timeZone: 'America/Chicago' };
const saved = { GlobalDepartmentDefaultFilter: { locationId: '42' } };
const seen = { OnboardingStatusAndroid: { isShow: false } };

// A missing EulaStatus passes, while an empty department list leads to the agreement even if that
// was accepted. The saved id must match in type too: "42" doesn't find 42.
test.each([
  ['all settled', { ...saved, ...seen }, [north], undefined],
  [
    'an agreement expressly open',
    { ...saved, ...seen, EulaStatus: { isAccepted: false } },
    [north],
    'agreement',
  ],
  ['no departments', { ...saved, ...seen, EulaStatus: { isAccepted: true } }, [], 'agreement'],
  ['no saved department', seen, [north], 'department'],
  ['an empty saved department', { ...seen, GlobalDepartmentDefaultFilter: {} }, [north], 'department'],
  [
    'a department no longer open to the user',
    { ...saved, ...seen },
    [{ ...north, locationId: '7' }],
    'department',
  ],
  ['an id of another type', { ...saved, ...seen }, [{ ...north, locationId: 42 as never }], 'department'],
  ['an introduction never shown', saved, [north], 'onboarding'],
  [
    'an introduction to be shown',
    { ...saved, OnboardingStatusAndroid: { isShow: true } },
    [north],
    'onboarding',
  ],
])('with %s', (_, settings, departments, next) => {
  // A new sign-in attempt makes the same call, so each row starts as one does.
  forgetPrerequisites();
  write(KEYS.LD_CONFIGS, {
    ENABLE_ONBOARDING_SETUP: true,
    'ENABLE_ONBOARDING_SETUP.ONBOARDING_SCREENS': true,
  });
  const config = { reply: { UserConfigResponse: settings } };
  expect(findPrerequisite(config, { reply: departments })).toBe(next);
  // The flag is now text instead of a boolean and the screens entry is gone, so no introduction is
  // due.
  write(KEYS.LD_CONFIGS, { ENABLE_ONBOARDING_SETUP: 'true' });
  if (next === 'onboarding') expect(findPrerequisite(config, { reply: departments })).toBeUndefined();
});
