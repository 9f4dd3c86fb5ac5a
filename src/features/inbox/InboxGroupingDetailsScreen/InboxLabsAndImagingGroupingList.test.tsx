/*
 * Checks the order of the grouped documents, the dates on their rows and what a press hands back.
 * The sample times are chosen so that sorting by creation alone would give another order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { InboxLabsAndImagingGroupingList } from './InboxLabsAndImagingGroupingList';

const document = (documentId: number, observed?: string, created?: string) => ({
  documentId,
  documentDescription: `Result ${documentId}`,
  observationDateTime: observed && `2024-03-06T${observed}:00Z`,
  createdDateTime: created && `2024-03-06T${created}:00Z`,
  timeZone: 'America/New_York',
});

test('the newest document stands first, by its observation where that is known', () => {
  // The times that count are none, 09:00, 09:30 and 10:00, which gives 4, 3, 2, 1. By creation
  // alone, document 2 with 11:00 would lead.
  const documents = [
    document(1),
    document(2, '09:00', '11:00'),
    document(3, undefined, '09:30'),
    document(4, '10:00', '02:00'),
  ];
  const open = jest.fn();
  render(<InboxLabsAndImagingGroupingList labsGroupingData={{ documents }} onResultClick={open} />);
  expect(screen.getAllByText(/^Result/).map(({ props }) => props.testID)).toEqual([
    'Result 4',
    'Result 3',
    'Result 2',
    'Result 1',
  ]);
  // Still the day before where the document belongs.
  screen.getByText('Mar 05, 2024');
  // Document 1 has no creation time and so shows no date. Document 4, created at 02:00 UTC, falls
  // on the evening of 5 March in New York.
  expect(screen.getAllByText(/2024$/)).toHaveLength(3);
  fireEvent.press(screen.getByText('Result 2'));
  expect(open).toHaveBeenCalledWith(documents[1]);
});
