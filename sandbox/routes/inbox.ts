/*
 * Answers the inbox with either the counts of all categories or one page of one category, both for
 * the same choice of users and location.
 */
import { inboxCounts, messagesOf } from '../data/inbox';
import { Refusal } from '../service/router';
import type { Routes } from '../service/router';

/**
 * Missing or empty text gives the default; '0', '-1', '2.5' and 'abc' are refused.
 */
const positive = (text: string | null, otherwise: number) => {
  const number = text ? Number(text) : otherwise;
  if (!Number.isInteger(number) || number < 1) throw new Refusal(400, 'Pages are counted from 1.');
  return number;
};

export const inbox: Routes = {
  // The number of items in each category, or one page of a category
  'GET interface/Messages': ({ query }) => {
    const choice = {
      userNames: query.get('userName')?.split(',').filter(Boolean) ?? [],
      locationId: query.get('locationId') ?? '',
    };
    if (query.get('action') === 'count') return inboxCounts(choice);
    const items = messagesOf(query.get('messageType') ?? '', choice);
    // Reverses in place and before the cut, so that page 1 starts at the other end of the whole
    // list.
    if (query.get('sortOrder') === 'ASC') items.reverse();
    const size = positive(query.get('pageSize'), 30);
    // Page 3 of size 30 starts at item 60 and ends before 90. A page past the end is empty.
    const from = (positive(query.get('pageNumber'), 1) - 1) * size;
    return items.slice(from, from + size);
  },
};
