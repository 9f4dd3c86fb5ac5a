import { useAppSelector } from '../../session/dispatch';
import { getInboxFilterParams } from '../filters/selection';
import { getFilterButtonLabel } from '../filters/summary';

/** The departments, users and roles whose items the inbox shows. */
export const useInboxFilter = () => {
  const { selectedDepartments, selectedUsersAndRoles } = useAppSelector(
    (state) => state.inboxFilterState.data,
  );
  return {
    params: getInboxFilterParams(selectedDepartments, selectedUsersAndRoles),
    label: getFilterButtonLabel(selectedDepartments, selectedUsersAndRoles),
    /** Without both there is nothing to count. */
    isComplete: Boolean(selectedDepartments?.length && selectedUsersAndRoles?.length),
  };
};
