/*
 * Puts the actions of a document in order and finds the pinned one that counts.
 */
import type { DocumentActionHistoryEntry } from '../../../api/types/documents';
import { sortObjectsByDateTimeAndKeyDescending } from '../../../foundation/sorting';

/** A copy, the newest first. */
export const sortHistory = (
  history: readonly DocumentActionHistoryEntry[] = [],
): DocumentActionHistoryEntry[] => {
  // The sort works in place, so without the copy it would reorder the caller's own reply.
  const sorted = [...history];
  sortObjectsByDateTimeAndKeyDescending(sorted, 'actionDateTime', 'actionId');
  return sorted;
};

/**
 * Searching after the sort makes the newest pinned entry win; without any, the result is
 * undefined.
 */
export const getPinnedEntry = (
  history?: readonly DocumentActionHistoryEntry[],
): DocumentActionHistoryEntry | undefined =>
  sortHistory(history).find(({ isPinnedToTop }) => isPinnedToTop === true);
