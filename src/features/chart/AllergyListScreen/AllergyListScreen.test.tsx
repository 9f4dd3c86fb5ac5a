/*
 * Runs the allergy list screen against prepared replies, with the transport's `apiManager` mocked.
 * `open` mounts the screen and then answers its `allergies` request, and `texts` tells which of
 * the wanted texts are on screen. The cases cover both tabs, a reply without an answer, and the
 * content and press of a row.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { AllergiesReply, AllergyRecord } from '../../../api/types/chart';
import { allergies } from '../../../session/requests/chart';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { AllergyListScreen } from './AllergyListScreen';

// `apiManager` alone is replaced; everything else in the module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

const open = async (content: AllergiesReply) => {
  await openScreen(<AllergyListScreen />);
  await reply(allergies, content);
};
/**
 * Keeps the order of `wanted`, so expected lists must follow that order too. A text that stands on
 * screen twice makes `queryByText` throw.
 */
const texts = (...wanted: string[]) => wanted.filter((text) => screen.queryByText(text));
/**
 * The name doubles as the id, so allergies of one reply need different names. `more` comes last
 * and can even take the status away with an explicit `undefined`.
 */
const allergy = (allergyName: string, more: Partial<AllergyRecord> = {}): AllergyRecord => ({
  allergyId: allergyName,
  allergyName,
  reactionStatus: { value: 'Active' },
  ...more,
});
const KNOWN_NONE = 'No Known Drug Allergies';

// Each case gives its name, the reply, then the texts expected on the active and on the historical
// tab.
test.each<[string, AllergiesReply, string[], string[]]>([
  ['no known allergies', { nkda: true }, [KNOWN_NONE], ['None recorded', 'Refresh']],
  ['nothing recorded', { objects: [] }, ['None recorded', 'Refresh'], ['None recorded', 'Refresh']],
  [
    'the placeholder beside a note',
    { objects: [allergy('NKDA')], sectionNote: 'Ask again' },
    ['None recorded'],
    ['None recorded'],
  ],
  [
    'a record without a known status',
    { objects: [allergy('Latex', { reactionStatus: undefined })] },
    ['Latex'],
    ['None recorded', 'Refresh'],
  ],
  [
    'a status in capitals',
    { objects: [allergy('Latex', { reactionStatus: { value: 'HISTORICAL' } })] },
    ['None recorded', 'Refresh'],
    ['Latex'],
  ],
])('%s reads as such on both tabs', async (_, content, active, historical) => {
  await open(content);
  const facts = [KNOWN_NONE, 'None recorded', 'Refresh', 'Latex'];
  expect(texts(...facts)).toEqual(active);
  fireEvent.press(screen.getByText('Historical'));
  expect(texts(...facts)).toEqual(historical);
});

test('a reply that does not say whether there are allergies denies none', async () => {
  // Silences a single logged error, as the list throws on this reply.
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  await open({});
  expect(texts('None recorded', 'Try Again')).toEqual(['Try Again']);
});

test('a row tells the worst of an allergy, and opens its details', async () => {
  const reactions = ['Hives', 'Wheeze', 'Fever', 'Nausea'].map((value) => ({ reactionClass: { value } }));
  // The empty reaction has no text and must not count: four texts remain, three are shown, and one
  // is left for the badge.
  const latex = allergy('Latex', { criticality: 'HIGH', reactions: [{}, ...reactions] });
  await open({ objects: [latex, allergy('Pollen', { criticality: 'low' })] });
  expect(texts('High criticality', 'Hives', 'Fever', '+ 1 more reactions', 'Low criticality')).toEqual([
    'High criticality',
    'Hives',
    'Fever',
    '+ 1 more reactions',
  ]);
  fireEvent.press(screen.getByText('Latex'));
  expect(navigate).toHaveBeenCalledWith('AllergyDetailsScreen', {
    title: '',
    item: latex,
    selectedValue: 0,
  });
});
