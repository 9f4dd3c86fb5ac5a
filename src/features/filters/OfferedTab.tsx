import { useMemo } from 'react';

import type { FilterListItem } from '../../api/types/schedule';
import { DataFrame } from '../../components/DataFrame/DataFrame';
import { LabelConstants } from '../../foundation/labels';
import type { RequestView } from '../../session/use_request';
import { Checklist } from './Checklist';

interface OfferedTabProps {
  offered: RequestView<FilterListItem[]>;
  selected?: FilterListItem[];
  onChange: (selected: FilterListItem[]) => void;
  /** The key of the text above the list. */
  annotation: string;
  hasSelectAll?: boolean;
}

/** A tab with all that `useOffered` brings, in one group. */
export const OfferedTab = ({ offered, ...list }: OfferedTabProps) => {
  const { reply: items } = offered;
  const groups = useMemo(() => [{ title: LabelConstants.SCHEDULE_FILTERS.ALL, items: items ?? [] }], [items]);
  return (
    <DataFrame request={offered}>{() => <Checklist groups={groups} idKey="mlovId" {...list} />}</DataFrame>
  );
};
