/*
 * Checks the history section, the pinned note and the medication card by the texts they show. The
 * document cases share one small history, whose entries are chosen so that order, time zone and
 * pinning each make a visible difference.
 */
import { render, screen } from '@testing-library/react-native';

import type { DocumentActionHistoryEntry } from '../../../api/types/documents';
import type { RequestView } from '../../../session/use_request';
import { DocumentPinnedNote } from '../notes/DocumentPinnedNote';
import { DocumentActionHistoryComponent } from './DocumentActionHistoryComponent';
import { TimeLineCard } from './TimeLineCard';

const entry = (actionId: number, hour: string, more: Partial<DocumentActionHistoryEntry> = {}) => ({
  actionId,
  action: `Action ${actionId}`,
  actionDateTime: `2024-03-06T${hour}:30:00Z`,
  timeZone: 'America/New_York',
  ...more,
});
/**
 * Entries 3 and 4 have the same time, so only the id can order them. Entry 5 is the newest but not
 * pinned, and entry 1 is pinned but older than entry 4.
 */
const history = [
  entry(1, '01', { actionNote: 'old', isPinnedToTop: true }),
  entry(3, '15'),
  entry(4, '15', { actionNote: 'new', actionBy: 'mchen', isPinnedToTop: true }),
  entry(5, '16', { actionNote: 'not pinned' }),
];
/**
 * Only the members needed here are filled in, hence the cast by way of unknown.
 */
const view = (status: RequestView['status'], reply?: DocumentActionHistoryEntry[]) =>
  ({ status, reply, retry: jest.fn() }) as unknown as RequestView<DocumentActionHistoryEntry[]>;

test('the newest action stands first, of equal times the later one, each in its own zone', () => {
  render(<DocumentActionHistoryComponent request={view('ready', history)} />);
  // Reads the second child of each match, so this depends on how CustomLabel nests its text.
  expect(screen.getAllByText(/^Action \d$/).map(({ props }) => props.children[1])).toEqual([
    'Action 5',
    'Action 4',
    'Action 3',
    'Action 1',
  ]);
  // Entry 1 is at 01:30Z on March 6, which in New York, five hours behind, is still the evening
  // before.
  screen.getByText('Mar 05, 2024 20:30');
});

test('after a failure no earlier actions pass for the whole history; without any there is no section', () => {
  // The reply is passed along with the failure on purpose: the old entries are at hand and must
  // still not be shown.
  const { rerender } = render(<DocumentActionHistoryComponent request={view('failed', history)} />);
  screen.getByText('Try Again');
  expect(screen.queryByText('Action 5')).toBeNull();
  rerender(<DocumentActionHistoryComponent request={view('ready', [])} />);
  expect(screen.toJSON()).toBeNull();
});

// The entry's own zone is New York, but the zone given to the note wins: 15:30Z reads 16:30 in
// Berlin.
test('the newest pinned note shows, in the zone of its page', () => {
  render(<DocumentPinnedNote history={history} timeZone="Europe/Berlin" />);
  screen.getByText('new');
  screen.getByText('mchen • Mar 06, 2024 16:30');
});

test('an event of a medication tells only what is known of it', () => {
  render(
    <TimeLineCard
      variant="Chart"
      isLastCardItem
      data={{
        type: 'Fill',
        date: '2024-03-06T15:00:00Z',
        quantityValue: 30,
        numberOfRefills: 0,
        durationValue: 10,
        durationUnit: 'Day',
        earliestFillDate: '03/01/2024',
      }}
    />,
  );
  screen.getByText('Mar 06, 2024 | Fill');
  // The "0" guards the refills, which a plain check for truth would drop.
  ['30', '0', '10 Day(s)', 'Mar 01, 2024'].forEach((text) => screen.getByText(text));
  expect(screen.queryByText('Sig:')).toBeNull();
});
