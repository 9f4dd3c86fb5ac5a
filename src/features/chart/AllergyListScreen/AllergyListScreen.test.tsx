import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { AllergiesReply, AllergyRecord } from '../../../api/types/chart';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { allergies } from '../../../session/requests/chart';
import { answer, holdRequests, success } from '../../../store/testing/transport';
import appStore from '../../../store/whole_store';
import { AllergyListScreen } from './AllergyListScreen';

jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('../../patient/ExpandedPatientBanner/ExpandedPatientBanner', () => ({
  ExpandedPatientBanner: () => null,
}));

const open = async (reply: AllergiesReply) => {
  holdRequests();
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
  render(
    <Provider store={appStore}>
      <AllergyListScreen />
    </Provider>,
  );
  await act(async () => undefined);
  await act(() => answer(allergies.build().url, success(reply)));
};
const texts = (...wanted: string[]) => wanted.filter((text) => screen.queryByText(text));
const allergy = (allergyName: string, more: Partial<AllergyRecord> = {}): AllergyRecord => ({
  allergyId: allergyName,
  allergyName,
  reactionStatus: { value: 'Active' },
  ...more,
});
const KNOWN_NONE = 'No Known Drug Allergies';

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
    ['None recorded', 'Refresh'],
    ['None recorded', 'Refresh'],
  ],
])('%s reads as such on both tabs', async (_, reply, active, historical) => {
  await open(reply);
  const facts = [KNOWN_NONE, 'None recorded', 'Refresh', 'Latex'];
  expect(texts(...facts)).toEqual(active);
  fireEvent.press(screen.getByText('Historical'));
  expect(texts(...facts)).toEqual(historical);
});

test('a row tells the worst of an allergy, and opens its details', async () => {
  const reactions = ['Hives', 'Wheeze', 'Fever', 'Nausea'].map((value) => ({ reactionClass: { value } }));
  const latex = allergy('Latex', { criticality: 'high', reactions: [{}, ...reactions] });
  await open({ objects: [latex, allergy('Pollen', { criticality: 'low' })] });
  expect(texts('High criticality', 'Hives', 'Fever', '+ 1 more reactions', 'Low criticality')).toEqual([
    'High criticality',
    'Hives',
    'Fever',
    '+ 1 more reactions',
  ]);
  fireEvent.press(screen.getByText('Latex'));
  expect(mockNavigate).toHaveBeenCalledWith('AllergyDetailsScreen', {
    title: '',
    item: latex,
    selectedValue: 0,
  });
});
