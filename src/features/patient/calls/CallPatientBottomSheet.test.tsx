/*
 * Renders the real sheet down to the mocked placeCall, so that the formatting of numbers, the lock
 * against double taps and the building of the dialled number run together. The first test steps
 * through the lock with fake timers, the second follows one hidden call to its dialled form and
 * its stored source.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { placeCall } from '../../../platform/phone_call';
import { getPersonalContactNumberList } from '../contact_details';
import { CallPatientBottomSheet } from './CallPatientBottomSheet';

jest.mock('../../../platform/phone_call', () => ({ placeCall: jest.fn() }));
jest.mock('../../../components/hooks/use_back_button', () => ({ useBackButton: () => {} }));
jest.mock('../../../components/hooks/use_layer', () => ({ useLayer: () => undefined }));

test('a double tap on a number places one call, and a later tap another', async () => {
  jest.useFakeTimers();
  // Without this toggle the cells are disabled and a press would place no call.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { ENABLE_PATIENT_CALL: true });
  render(
    <CallPatientBottomSheet
      contactsData={getPersonalContactNumberList({ cellPhoneNumber: '5552013344' })}
      callInvocationSource=""
      screenName=""
      parentSectionName=""
      parentScreenHeight={700}
      dismissBottomSheet={() => {}}
    />,
  );
  const tap = () => act(async () => void fireEvent.press(screen.getByText('M (555) 201-3344')));
  await tap();
  // The mocked call has already finished here, so it is the wait after it that swallows this tap.
  await tap();
  expect(placeCall).toHaveBeenCalledTimes(1);
  // Has to cover SHIELD_TIME; with a longer shield the third tap would be dropped too.
  await act(() => jest.advanceTimersByTimeAsync(300));
  await tap();
  expect(placeCall).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a sheet opened from a list offers all known numbers, hides the own one and tells where it was opened', async () => {
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { ENABLE_PATIENT_CALL: true });
  render(
    <CallPatientBottomSheet
      contactsData={getPersonalContactNumberList({
        cellPhoneNumber: '5552013344',
        homePhoneNumber: '',
        workPhoneNumber: '+1 555 201 33 55',
      })}
      callInvocationSource="Search"
      screenName="PATIENT_SEARCH"
      parentSectionName="Patient Banner"
      parentScreenHeight={700}
      dismissBottomSheet={() => {}}
    />,
  );
  // Three numbers go in, but the empty home number is left out, which leaves two cells.
  expect(screen.getAllByTestId('Call')).toHaveLength(2);
  expect(screen.getByText('M (555) 201-3344')).toBeVisible();
  await act(async () => void fireEvent.press(screen.getByText('W +1 555 201 33 55')));
  // The number starts hidden, hence the *67 in front; the plus sign and the spaces are gone.
  expect(placeCall).toHaveBeenCalledWith('*6715552013355');
  expect(getValuesFromCommonDataStore(KEYS.CALL_INVOCATION_SOURCE)).toBe('Search');
});
