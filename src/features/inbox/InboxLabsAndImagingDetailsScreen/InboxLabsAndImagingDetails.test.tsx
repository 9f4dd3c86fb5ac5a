/*
 * Checks which facts about a result open the section of document details and which labels then
 * appear in it. Each case renders the whole component with requests that stay loading and no
 * observations, so the section is judged apart from the attachments, interpretations and analytes.
 */
import { act, render, screen } from '@testing-library/react-native';

import type { DocumentRecord } from '../../../api/types/documents';
import type { RequestView } from '../../../session/use_request';
import { InboxLabsAndImagingDetails } from './InboxLabsAndImagingDetails';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The component is rendered outside a navigator, where the real hook would throw.
  useNavigation: () => ({ navigate: jest.fn() }),
}));

/**
 * Typed with never so that the same value fits both the interpretations and the pages.
 */
const waiting = { status: 'loading' } as unknown as RequestView<never>;
/**
 * The label is part of the value; the component has to cut it off and show Harbor Lab alone.
 */
const laboratory = { value: 'Outside Provider/Lab/Pharmacy: Harbor Lab' };

test.each<[string, DocumentRecord, string[]]>([
  ['a description alone', { documentDescription: 'CBC' }, []],
  [
    'that of an interpretation',
    { documentDescription: 'Reading', documentClass: 'INTERPRETATION' },
    ['Document Details', 'Description:', 'Reading'],
  ],
  [
    'orders',
    { documentDescription: 'CBC', linkedOrderId: 7, tieToOrderId: 8 },
    ['Document Details', 'Tied to order:', '7', 'Description:', 'CBC'],
  ],
  ['a laboratory', { additionalFields: [laboratory] }, ['Document Details', 'Performing Lab:', 'Harbor Lab']],
  ['a number to call back', { callbackNumber: '555' }, ['Document Details']],
])('the details of a result with %s', async (_, result, texts) => {
  render(
    <InboxLabsAndImagingDetails
      result={{ messageDescription: 'Panel', ...result }}
      documentClass="LABRESULT"
      interpretations={waiting}
      pages={waiting}
    />,
  );
  // The device tells of its connection.
  await act(async () => undefined);
  const shown = ['Document Details', 'Tied to order:', 'Description:', 'Performing Lab:'];
  // Both sides filter the same list, so a label that is missing and one too many both fail,
  // whatever the order in the case.
  expect(shown.filter((text) => screen.queryByText(text))).toEqual(
    shown.filter((text) => texts.includes(text)),
  );
  // Covers the values too, such as 7 for the order, where the linked order wins over 8.
  texts.forEach((text) => screen.getByText(text));
  expect(screen.queryByText('Analytes')).toBeNull();
});
