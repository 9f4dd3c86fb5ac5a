import { useState } from 'react';

import type { ApiObject } from '../api/request';
import type { RequestDefinition } from './ask';
import type { Manners } from './use_asking';
import { useRequest } from './use_request';

export interface PagesDefinition<Item> extends Omit<RequestDefinition<Item[]>, 'build' | 'carry'> {
  build: (page: number) => ApiObject<Item[]>;
  /** `previous`: the items shown, after which the section puts the new page; none for the first page. */
  carry: (request: ApiObject, previous: Item[]) => object;
  /** A list of fewer items has no further page. 0 where the service may send shorter pages on the way. */
  pageSize?: number;
}

const FIRST = { page: 1, itemsBefore: 0 };

/**
 * A list that grows page by page as the user reaches its end. When a further page fails, the items stay, and "Try
 * Again" asks for that page. An applied filter begins the list anew.
 */
export function usePages<Item>(
  { pageSize = 30, ...definition }: PagesDefinition<Item>,
  manners: Omit<Manners, 'asksOnce' | 'onNewSubject'>,
) {
  const [{ page, itemsBefore }, setAsked] = useState(FIRST);
  const begin = () => setAsked(FIRST);

  const list = useRequest<Item[]>(
    {
      ...definition,
      build: () => definition.build(page),
      carry: (request, shown = []) => definition.carry(request, page > 1 ? shown : []),
    },
    { ...manners, asksOnce: true, followsOthers: true, onOtherRequest: begin, onNewSubject: begin },
  );
  const { reply: items = [], status, isLoading, isRefreshing, isOffline } = list;
  const isShown = status === 'ready';
  const hasFailedMore = isShown && list.error !== undefined;
  /** A page that added nothing was the last. */
  const isComplete = items.length < pageSize || (page > 1 && items.length === itemsBefore);

  const anew = (ask: () => void) => () => {
    begin();
    ask();
  };
  return {
    ...list,
    load: anew(list.load),
    refresh: anew(list.refresh),
    update: anew(list.update),
    isLoadingMore: isShown && page > 1 && isLoading && !isRefreshing,
    hasFailedMore,
    retry: hasFailedMore && !isOffline ? list.more : list.retry,
    loadMore: () => {
      if (isComplete || hasFailedMore || isLoading || isOffline || !isShown) return;
      setAsked({ page: page + 1, itemsBefore: items.length });
      list.more();
    },
  };
}
