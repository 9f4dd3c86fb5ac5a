/** Most lists of the chart show either what holds now or what was. */
export const lifeCycleTabs = [
  { id: '0', value: 'Active' },
  { id: '1', value: 'Historical' },
] as const;

export const lifeCycleOf = (tab: number): string => lifeCycleTabs[tab === 0 ? 0 : 1].value;
