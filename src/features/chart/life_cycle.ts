import type { Named } from '../../api/types/common';
import { isCode } from '../../foundation/service_codes';

/** Most lists of the chart show either what holds now or what was. */
export const lifeCycleTabs = [
  { id: '0', value: 'Active' },
  { id: '1', value: 'Historical' },
] as const;

export const lifeCycleOf = (tab: number): string => lifeCycleTabs[tab === 0 ? 0 : 1].value;

/** A record without a state may hold now: on neither tab it would pass for none. */
export const isOnTab = (state: Named | undefined, tab: number): boolean =>
  isCode(state?.value, lifeCycleOf(tab)) || (tab === 0 && isCode(state?.value, ''));
