/*
 * Turns the groups, the selection and the search text of a checklist into one flat array of lines
 * to draw. `getEntries` works only from the state passed in and changes none of it. A search
 * replaces the normal layout, with its selected group on top, by the matches alone.
 */
import type { FilterListItem } from '../../api/types/schedule';
import { LabelConstants } from '../../foundation/labels';

type Items = readonly FilterListItem[];

export interface ChecklistGroup {
  title: string;
  items: Items;
}

/** One line of the list. All lines stand on one level, so that only those in sight are drawn. */
export type Entry = { key: string } & (
  | { kind: 'title'; title: string; count: number; isOpen: boolean }
  | { kind: 'selectAll'; isOn: boolean }
  | { kind: 'item'; item: FilterListItem; isSelected: boolean }
  | { kind: 'band' }
);

export interface ChecklistState {
  groups: readonly ChecklistGroup[];
  selected: Items;
  /** By which member an item is the same as a selected one. */
  idKey: 'mlovId' | 'code';
  hasSelectAll: boolean;
  /** The keys of the groups that the user has opened or closed. */
  turned: readonly string[];
  search: string;
}

export const { SELECTED } = LabelConstants.SCHEDULE_FILTERS;

export function getEntries(state: ChecklistState): Entry[] {
  const { groups, selected, idKey, hasSelectAll, turned, search } = state;
  const isSingle = groups.length === 1;
  const selectedIds = new Set(selected.map((item) => item[idKey]));
  const isSelected = (item: FilterListItem) => selectedIds.has(item[idKey]);

  // An item can stand under the selected group and under its own, so the group's key is put before
  // the position to keep the two lines apart.
  const rows = (key: string, items: Items) =>
    items.map((item, at): Entry => ({
      kind: 'item',
      key: `${key} ${at}`,
      item,
      isSelected: isSelected(item),
    }));

  const group = (key: string, { title, items }: ChecklistGroup, isOpenAtFirst: boolean): Entry[] => {
    // `turned` holds departures from the first state, not the open groups: with `isOpenAtFirst`
    // true, a key in `turned` gives true !== true, and the group is closed.
    const isOpen = turned.includes(key) !== isOpenAtFirst;
    const entries: Entry[] = [{ kind: 'title', key, title, count: items.length, isOpen }];
    // `every` is true for an empty list, hence the length check that keeps the switch off there.
    if (isOpen && hasSelectAll && title !== SELECTED)
      entries.push({
        kind: 'selectAll',
        key: `${key} switch`,
        isOn: items.length > 0 && items.every(isSelected),
      });
    if (isOpen) entries.push(...rows(key, items));
    if (!isSingle || title === SELECTED) entries.push({ kind: 'band', key: `${key} end` });
    return entries;
  };

  if (search) {
    const wanted = search.toLowerCase();
    const isFound = ({ value }: FilterListItem) => value.toLowerCase().includes(wanted);
    return groups.flatMap(({ title, items }) => {
      const found = items.filter(isFound);
      if (isSingle || !found.length) return rows(title, found);
      // The `found ` prefix gives search results keys of their own, so closing a group here leaves
      // its normal state alone.
      return group(`found ${title}`, { title, items: found }, true);
    });
  }
  // A single group starts open and shows even when empty; of several, the empty ones are left out
  // and the others start closed.
  return [
    ...(selected.length ? group(SELECTED, { title: SELECTED, items: selected }, false) : []),
    ...groups.flatMap((one) => (isSingle || one.items.length ? group(one.title, one, isSingle) : [])),
  ];
}
