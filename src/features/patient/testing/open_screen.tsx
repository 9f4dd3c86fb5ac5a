import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import type { ApiObject } from '../../../api/request';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { dispatchAction } from '../../../session/dispatch';
import { patientDetailsSlice } from '../../../store/clinical/patient';
import { LOGOUT } from '../../../store/core/action_types';
import { answer, holdRequests, success } from '../../../store/testing/transport';
import appStore from '../../../store/whole_store';

/*
 * The chart's screens with the real store and a transport that waits for the test's answers. A test file mocks
 * `apiManager` of the transport.
 */

export const navigate = jest.fn();
const navigation = {
  navigate,
  getParent: () => undefined,
  isFocused: () => true,
  addListener: () => () => undefined,
};

const noFlags: Record<string, unknown> = {};

/** Opens a screen of a patient, before any answer has come. */
export async function openScreen(element: ReactElement, { sex = 'M', flags = noFlags } = {}) {
  // Lists draw further rows by and by, which would reach into the next test.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  await act(async () => cleanup());
  holdRequests();
  navigate.mockClear();
  fakeDevice.setConnected(true);
  dispatchAction({ type: LOGOUT });
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, flags);
  dispatchAction(patientDetailsSlice.set({ reply: [{ patientId: '7', gender: { value: sex } }] }));
  render(
    <Provider store={appStore}>
      <NavigationContext.Provider value={navigation as never}>{element}</NavigationContext.Provider>
    </Provider>,
  );
  await act(async () => undefined);
}

interface Request {
  build: () => ApiObject;
}
export const reply = ({ build }: Request, content: unknown) =>
  act(() => answer(build().url, success(content)));
