import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { dispatchBannerAPIs, dispatchResetBannerAPIs } from './banner_requests';

const dispatch = jest.fn();
const traces = { startTrace: jest.fn(async () => undefined) };
const patient = (gender: string) => ({ reply: [{ gender: { value: gender } }] }) as never;

beforeEach(() => {
  jest.clearAllMocks();
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
});

test.each([
  ['Male', 6, 7],
  ['F', 7, 8],
])('the banner of a patient (%s) sends %i requests and starts %i traces', (gender, requests, started) => {
  dispatchBannerAPIs(dispatch, traces, patient(gender));
  expect(dispatch).toHaveBeenCalledTimes(requests);
  expect(dispatch).toHaveBeenCalledWith({
    type: 'lab/getPatientLabDetail',
    payload: expect.objectContaining({ method: 'GET' }),
  });
  expect(traces.startTrace).toHaveBeenCalledTimes(started);
  dispatch.mockClear();
  dispatchResetBannerAPIs(dispatch, patient(gender));
  expect(dispatch).toHaveBeenCalledTimes(requests);
});

test('without an open patient nothing is asked', () => {
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, null);
  dispatchBannerAPIs(dispatch, traces, patient('F'));
  expect(dispatch).not.toHaveBeenCalled();
});
