/*
 * Turns the records held in the store into filter choices sorted by name, and returns them in the
 * view of their request. `useOffered` converts the held reply, then lets the outcome of that
 * conversion decide the status. `useOfferedDepartments` binds it to the departments.
 */
import { useMemo } from 'react';

import type { DepartmentRecord, FilterListItem } from '../../api/types/schedule';
import { logError } from '../../foundation/crash_log';
import { sortListOfObjectsAlphabetically } from '../../foundation/sorting';
import type { RequestDefinition } from '../../session/ask';
import { useAppSelector } from '../../session/dispatch';
import { offeredDepartments } from '../../session/requests/filters';
import { useRequest, type RequestView } from '../../session/use_request';
import { getFilterListItem } from '../../store/session/filter_item';
import { useEver } from './use_ever';

/**
 * What a filter offers, by name. The sign-in has loaded it for the whole session; where that failed, the filter asks
 * for it.
 */
export function useOffered<Item>(
  definition: RequestDefinition<Item[]>,
  toChoice: (item: Item) => FilterListItem,
  screen: string,
): RequestView<FilterListItem[]> {
  const { select, method } = definition;
  const held = useAppSelector((state) => select(state).reply);
  // Once a reply has been held, the request stays lazy even if a logout empties the store.
  const request = useRequest(definition, { screen, isLazy: useEver(Boolean(held)) });
  const choices = useMemo(() => {
    try {
      // `map` makes a new array, so sorting it in place leaves the store's reply as it was.
      const made = held?.map(toChoice);
      sortListOfObjectsAlphabetically(made, 'value');
      return made;
    } catch (error) {
      logError(error, screen, method);
      return undefined;
    }
  }, [held, toChoice, screen, method]);

  // Without a held reply, or while loading, the request's own status stands. After that, a
  // conversion that threw gives 'failed' even though the reply arrived.
  if (!held || request.status === 'loading') return { ...request, reply: choices };
  return { ...request, status: choices ? 'ready' : 'failed', reply: choices };
}

/**
 * Defined once at module level because it is a dependency of the memo; a new function on each
 * render would repeat the conversion. An id such as 'abc' becomes NaN and then 0.
 */
const toChoice = ({ locationName, locationId }: DepartmentRecord) =>
  getFilterListItem(locationName || '', Number(locationId) || 0, false);

export const useOfferedDepartments = (screen: string) => useOffered(offeredDepartments, toChoice, screen);
