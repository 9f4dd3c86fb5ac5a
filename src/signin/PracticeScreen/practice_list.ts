import type { TenantEntry } from '../../api/types/practices';
import { getFlagMap, LD_CONFIGS } from '../../foundation/config_flags';
import { ifEnvironmentIsSalesSandbox } from '../../foundation/environment';
import { LoginButtonsVariant } from '../../foundation/labels';

/** One row of the practice list. */
export interface PracticeListEntry extends TenantEntry {
  /** The practice may sign in on this app. */
  isEnabledForAndroid?: boolean;
  /** Someone asked on this device to take part in the beta. */
  isRegistrationRequestRaised?: boolean;
  /** Sales and sandbox builds tell practices of one name apart by their id. */
  supportTenantName?: string;
}

const { ENABLED_PRACTICES_FOR_ANDROID, DISABLED_PRACTICES_FOR_ANDROID } = LD_CONFIGS.LOGIN_CONFIGS;

/** The name that the user reads, and under which the practice last signed in to is remembered. */
export const getDisplayName = ({ supportTenantName, tenantName }: PracticeListEntry): string =>
  (ifEnvironmentIsSalesSandbox() && supportTenantName) || tenantName;

export const withSupportName = (practice: PracticeListEntry): PracticeListEntry =>
  ifEnvironmentIsSalesSandbox()
    ? { ...practice, supportTenantName: `${practice.practiceId}-${practice.tenantName}` }
    : practice;

/** "0" alone stands for no list. */
const isInForce = (ids: readonly string[]): boolean => !['', '0'].includes(ids.join());

const markFilteredPracticesAsEnabled = (
  practices: readonly TenantEntry[],
  enabledIds: readonly string[],
): PracticeListEntry[] => {
  const enabled = new Set(enabledIds);
  return practices.map((practice) => ({
    ...practice,
    isEnabledForAndroid: enabled.has(String(practice.practiceId)),
  }));
};

const markEveryPracticeAsEnabled = (
  practices: readonly TenantEntry[],
  disabledIds: readonly string[],
): PracticeListEntry[] =>
  practices.map((practice) => ({
    ...practice,
    isEnabledForAndroid: !disabledIds.includes(String(practice.practiceId)),
  }));

const readIds = (key: string): string[] =>
  String(getFlagMap(true)?.[key] ?? '')
    .split(',')
    .map((id) => id.trim());

/**
 * Marks which practices may sign in. The disabled list takes practices off the enabled one; when it leaves none, or
 * none is in force, every practice but the disabled ones is enabled, and nobody's request to take part counts.
 */
export function filterEnabledPracticesForAndroid(
  practices: readonly TenantEntry[],
  requestedIds: string,
): PracticeListEntry[] {
  const disabled = readIds(DISABLED_PRACTICES_FOR_ANDROID);
  let enabled = readIds(ENABLED_PRACTICES_FOR_ANDROID);
  if (isInForce(disabled)) enabled = enabled.filter((id) => !disabled.includes(id));
  if (!isInForce(enabled)) return markEveryPracticeAsEnabled(practices, disabled);

  const requested = requestedIds.split(',');
  return markFilteredPracticesAsEnabled(practices, enabled).map((practice) =>
    requested.includes(String(practice.practiceId))
      ? { ...practice, isRegistrationRequestRaised: true }
      : practice,
  );
}

/** By character code, whatever the language, and without regard to case. */
export const getSortedPracticesListByAlphabeticalOrder = (
  practices: readonly PracticeListEntry[],
): PracticeListEntry[] =>
  practices
    .map((practice) => ({ practice, key: getDisplayName(practice).toLowerCase() }))
    .sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key))
    .map(({ practice }) => practice);

/** The named practice first, the others in their order. */
export const sortPracticeList = (
  name: string,
  practices: readonly PracticeListEntry[],
): PracticeListEntry[] => {
  const sorted = getSortedPracticesListByAlphabeticalOrder(practices);
  const first = sorted.find((practice) => getDisplayName(practice) === name);
  return first ? [first, ...sorted.filter((practice) => practice !== first)] : sorted;
};

/** `lastPractice`: the one that the user has just left, if any. Its mark is a look and gives no right. */
export const getLoginButtonVariant = (practice: PracticeListEntry, lastPractice?: string) => {
  if (lastPractice && getDisplayName(practice) === lastPractice) return LoginButtonsVariant.EXISTING;
  if (practice.isEnabledForAndroid) return LoginButtonsVariant.ENABLED;
  return practice.isRegistrationRequestRaised ? LoginButtonsVariant.REQUESTED : LoginButtonsVariant.DISABLED;
};
