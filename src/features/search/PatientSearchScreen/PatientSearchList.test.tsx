/*
 * Checks the result list with its real rows: photos that arrive late, a patient listed twice, and
 * what a row shows and calls. Photo downloads are replaced by promises that the test settles
 * itself, so it decides when each one arrives.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { APIManager } from '../../../api/transport';
import type { PatientSearchResult } from '../../../api/types/patient';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { PatientSearchList } from './PatientSearchList';

const download = jest.spyOn(APIManager, 'getBase64String');

const onSubmit = jest.fn();
const onSubmitMore = jest.fn();
const listOf = (...searchResults: PatientSearchResult[]) => (
  <PatientSearchList searchResults={searchResults} onSubmit={onSubmit} onSubmitMore={onSubmitMore} />
);

// The list looks after its rows now and then.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The photo address of each avatar from top to bottom, undefined where there is none.
 */
const photos = () =>
  screen.getAllByTestId('Avatar').map((avatar) => (avatar.props.source as { uri: string } | undefined)?.uri);

// Patient 3 takes the first place from patient 1 while all the downloads are still open. When they
// arrive, photo 1 has no row left and must not appear on patient 3's.
test('a photo shows on its own patient alone, however late it comes', async () => {
  const arrivals = new Map<unknown, () => void>();
  download.mockImplementation(
    (_, id) =>
      new Promise((resolve) => arrivals.set(id, () => resolve({ id, image: `photo ${String(id)}` }))),
  );
  const [ann, bob, cy] = ['1', '2', '3'].map((patientId) => ({ patientId, isPhotoAvailable: true }));
  const { rerender } = render(listOf(ann!, bob!));
  rerender(listOf(cy!, bob!));
  await act(async () => arrivals.forEach((arrive) => arrive()));
  expect(photos()).toEqual(['photo 3', 'photo 2']);
  // Three downloads for three patients: the second render must not ask for patient 2's photo
  // again.
  expect(download).toHaveBeenCalledTimes(3);
});

test('a patient found twice has two rows, of which React loses none', () => {
  // React reports duplicate keys through `console.error`, so a silent console shows that the two
  // rows have keys of their own.
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  render(listOf({ patientId: '1' }, { patientId: '1' }));
  expect(complain).not.toHaveBeenCalled();
  complain.mockRestore();
});

test('a row tells who the patient is, and calls only whom it may', () => {
  // Without this toggle a row has no contacts, and so no call button to press.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { ENABLE_PATIENT_CALL: true });
  const named = { firstName: 'ROBERTA', alternateFirstName: 'bo', lastName: 'LEE', suffix: 'JR' };
  const bo: PatientSearchResult = {
    ...named,
    patientId: '1',
    dateOfBirth: '03/07/1980',
    workPhoneNumber: '5',
  };
  render(listOf(bo, { patientId: '2', gender: { value: 'F' } }));
  expect(screen.getByText('Bo Lee, Jr')).toBeVisible();
  expect(screen.getByText('Mar 07, 1980')).toBeVisible();
  expect(screen.getByText('RL')).toBeVisible();
  // `getByTestId` throws on more than one match, so this also shows that the second patient, who
  // has no number, has no call button.
  fireEvent.press(screen.getByTestId('Call'));
  expect(onSubmitMore).toHaveBeenCalledWith([expect.objectContaining({ contactString: '5' })]);
  // The call button lies over the row, and its press must not open the patient as well.
  expect(onSubmit).not.toHaveBeenCalled();
});
