import type { FilterListItem } from '../../api/types/schedule';

/** One choice of a filter; the service wants the members that say nothing, too. */
export const filterItem = (value: string, mlovId: number, code = value): FilterListItem => ({
  encoding: 0,
  value,
  code,
  mlovId,
  shouldAddAPIRequestIdInResponse: false,
  isDeletedData: false,
  isEmptyPostBody: false,
  showFailureAlertMessage: false,
  mlovTypeId: -100,
});

export const getFilterListItem = (label: string, mlovId: number, isSelected: boolean): FilterListItem => ({
  ...filterItem(label, mlovId),
  isSelected,
});
