import { useEffect } from 'react';

import type { FilterListItem } from '../../api/types/schedule';
import { dispatchAction } from '../../session/dispatch';

/**
 * Writes what the user chooses into the store at once, by the action of the list, and marks the filter as changed until
 * its screen closes.
 */
export function useChanges(isModified: boolean | undefined, markAction: string) {
  useEffect(() => () => dispatchAction({ type: markAction, payload: false }), [markAction]);
  return (listAction: string) => (payload: FilterListItem[]) => {
    dispatchAction({ type: listAction, payload });
    if (!isModified) dispatchAction({ type: markAction, payload: true });
  };
}
