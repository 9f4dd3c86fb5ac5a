import type { InboxFilterParams } from '../../api/builders/inbox';
import type { ScheduleFilterParams } from '../../api/builders/schedule';
import type { DepartmentRecord, FilterListItem } from '../../api/types/schedule';
import { filterItem } from '../../store/session/filter_item';
import { defaultStatusFilterItem } from '../../store/session/user_config';

type Items = readonly FilterListItem[];

/** The statuses by which the schedule can be filtered; the first stands for no filter. */
export const appointmentStatusFilterItems = [
  defaultStatusFilterItem,
  filterItem('Checked in', 617800384, '2'),
  filterItem('Checked out', 617800385, '3'),
  filterItem('Charges entered', 617800386, '4'),
  filterItem('Filled appointments', 617800387, 'f'),
] as const;

/** The statuses to send: none for "All". */
export const dropDefaultValueFromSelectedStatusFilter = <List extends Items | undefined>(
  statuses: List,
): List | [] => (statuses?.[0]?.mlovId === defaultStatusFilterItem.mlovId ? [] : statuses);

const joinIds = (items: Items) => items.map(({ mlovId }) => mlovId).join(',');

/** What the schedule asks for; the statuses without the default one. */
export const getFilterParams = (
  departments?: Items,
  providers?: Items,
  statuses?: Items,
): ScheduleFilterParams => ({
  ...(departments?.length && { locationId: joinIds(departments) }),
  ...(providers?.length && { userId: joinIds(providers) }),
  ...(statuses?.[0] && { status: statuses[0].code }),
});

/** What the inbox asks for. The service counts the items of one department only. */
export const getInboxFilterParams = (departments?: Items, usersAndRoles?: Items): InboxFilterParams => ({
  locationId: String(departments?.[0]?.mlovId ?? ''),
  userNames: (usersAndRoles ?? []).map(({ code }) => code).join(','),
});

/** The selected departments in which the user may still work. */
export const filterDepartments = (
  selected: Items | undefined,
  offered: readonly DepartmentRecord[],
): FilterListItem[] => {
  const ids = new Set(offered.map(({ locationId }) => Number(locationId)));
  return (selected ?? []).filter(({ mlovId }) => ids.has(mlovId));
};

export const dropIsSelectedFieldFromObj = (item: FilterListItem): Omit<FilterListItem, 'isSelected'> => ({
  encoding: item.encoding,
  value: item.value,
  code: item.code,
  mlovId: item.mlovId,
  shouldAddAPIRequestIdInResponse: item.shouldAddAPIRequestIdInResponse,
  isDeletedData: item.isDeletedData,
  isEmptyPostBody: item.isEmptyPostBody,
  showFailureAlertMessage: item.showFailureAlertMessage,
  mlovTypeId: item.mlovTypeId,
});

/** A selection as the service saves it; in the inbox, the users and roles stand for the providers. */
export const getSectionDataWithCodes = (departments?: Items, providers?: Items, statuses?: Items) => ({
  departments: (departments ?? []).map(dropIsSelectedFieldFromObj),
  physicians: (providers ?? []).map(dropIsSelectedFieldFromObj),
  ...(statuses && { status: statuses.map(dropIsSelectedFieldFromObj) }),
});
