/*
 * Checks which inbox categories are offered for given flags and counts, and how a list row words
 * its subject, badges and status. The category test writes its flags to the shared session store
 * before it asks for labels; the row tests render a single item and read the screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { InboxBucketItem } from '../../api/types/inbox';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { getCountedCategories } from './categories';
import { InboxListItem } from './InboxList/InboxListItem';

/**
 * Counts are strings, and a count of '0' still offers its category: Orders is expected below.
 * Patient cases have a flag but no count here, so they are not offered.
 */
const counts = { result: { totalCount: '3' }, order: { totalCount: '0' }, urgent: { totalCount: '9' } };
const labelsWith = (flags: Record<string, unknown>) => {
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, flags);
  return getCountedCategories(counts).map(({ label }) => label);
};

test('a category is offered while the practice has it switched on and the service counts it', () => {
  const all = {
    INBOX: true,
    'INBOX.SHOW_LABS_IMAGING': true,
    'INBOX.SHOW_ORDERS': true,
    'INBOX.SHOW_URGENT': true,
    'INBOX.SHOW_PATIENT_CASE': true,
  };
  expect(labelsWith(all)).toEqual(['Labs/Imaging', 'Orders/Rxs/Auths']);
  expect(labelsWith({ ...all, 'INBOX.SHOW_ORDERS': false })).toEqual(['Labs/Imaging']);
  // The string 'true' does not count as switched on, and without INBOX the other flags offer
  // nothing.
  expect(labelsWith({ ...all, INBOX: 'true' })).toEqual([]);
});

const draw = (item: InboxBucketItem, variant: 'encounter' | 'result' = 'result') => {
  const open = jest.fn();
  render(<InboxListItem bucketData={item} itemIndex={4} variant={variant} onPress={open} />);
  return open;
};

test.each([
  ['02-14-2024 10:15 AM Follow up in 2 weeks', 'Feb 14, 2024 • 10:15AM • Follow up in 2 weeks'],
  ['9:30 AM Follow up', '9:30 AM Follow up'],
])('the subject "%s" of a visit reads "%s"', (subject, text) => {
  draw({ subject }, 'encounter');
  screen.getByText(text);
});

test.each([
  [{ priority: { value: 'CURRENT' }, resultCategory: 'ABNORMAL' }, ['Abnormal']],
  [{ priority: { value: 'STAT' }, resultCategory: 'UNKNOWN' }, ['Stat', 'Unknown']],
  [{ resultCategory: 'CRITICAL' }, []],
])('%j carries the badges %j', (item, badges) => {
  const open = draw({ ...item, personName: 'Ana Ruiz', status: { value: 'IN-PROGRESS' }, assignedTo: 'Lab' });
  // The result keeps the order of this candidate list, not that of the screen, so the expected
  // badges must follow it.
  const found = ['Current', 'Stat', 'Abnormal', 'Unknown', 'Critical'].filter((text) =>
    screen.queryByText(text),
  );
  expect(found).toEqual(badges);
  fireEvent.press(screen.getByText('In In progress • To Lab'));
  // The row hands back its item together with the itemIndex that draw gave it, 4.
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ personName: 'Ana Ruiz' }), 4);
});
