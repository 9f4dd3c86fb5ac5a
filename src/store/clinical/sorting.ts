import { sortListOfObjectsByDateTimeDescending } from '../../foundation/sorting';

/** A copy of the list, newest first. Items without a readable date come last, in the order they had. */
export function getSortedListData<Item extends { createdDateTime?: string }>(list: unknown): Item[] {
  const sorted: Item[] = Array.isArray(list) ? [...(list as Item[])] : [];
  sortListOfObjectsByDateTimeDescending(sorted, 'createdDateTime');
  return sorted;
}
