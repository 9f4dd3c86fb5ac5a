const counted = (items: readonly unknown[] | undefined, name: string) => {
  const count = items?.length ?? 0;
  return `${count} ${name}${count === 1 ? '' : 's'}`;
};

type List = readonly unknown[] | undefined;

/** On the filter button of the schedule; the statuses without the default one. */
export const getScheduleFilterLabel = (departments: List, providers: List, statuses: List): string => {
  const status = statuses?.length ? `${statuses.length} Status` : 'All Statuses';
  return `${counted(providers, 'Provider')} + ${counted(departments, 'Department')} + ${status}`;
};

/** On the filter button of the inbox and its lists. */
export const getFilterButtonLabel = (departments: List, usersAndRoles: List): string => {
  const roles = usersAndRoles?.length === 1 ? 'Role' : 'Roles';
  return `Filters: ${counted(departments, 'Department')} + ${counted(usersAndRoles, 'User')} & ${roles}`;
};
