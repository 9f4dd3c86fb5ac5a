import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';

import type { ApiObject } from '../api/request';
import { useRequest, type RequestSpec } from './use_request';

interface PagesSpec<Item> extends Omit<RequestSpec<Item[]>, 'build' | 'action' | 'asksOnce'> {
  build: (page: number) => ApiObject;
  /** `previous`: the items shown, after which the section puts the new page; none for the first page. */
  action: (request: ApiObject, previous: Item[]) => UnknownAction;
  /** A list of fewer items has no further page. */
  pageSize?: number;
}

const FIRST = { page: 1, itemsBefore: 0 };

/** A list that grows page by page as the user reaches its end. "Try Again" asks for the page that is missing. */
export function usePages<Item>({ build, action, pageSize = 30, ...spec }: PagesSpec<Item>) {
  const [{ page, itemsBefore }, setAsked] = useState(FIRST);
  if (spec.isFilledElsewhere && page > 1) setAsked(FIRST);

  const list = useRequest<Item[]>({
    ...spec,
    asksOnce: true,
    build: () => build(page),
    action: (request, shown = []) => action(request, page > 1 ? shown : []),
  });
  const { reply: items = [], status, isLoading, isRefreshing, isOffline } = list;
  /** A page that added nothing was the last. */
  const isComplete = items.length < pageSize || (page > 1 && items.length === itemsBefore);

  const anew = (ask: () => void) => () => {
    setAsked(FIRST);
    ask();
  };
  return {
    ...list,
    load: anew(list.load),
    refresh: anew(list.refresh),
    update: anew(list.update),
    isLoadingMore: page > 1 && status === 'ready' && isLoading && !isRefreshing,
    loadMore: () => {
      if (isComplete || isLoading || isOffline || status !== 'ready') return;
      setAsked({ page: page + 1, itemsBefore: items.length });
      list.update();
    },
  };
}
