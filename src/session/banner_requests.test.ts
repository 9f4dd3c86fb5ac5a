/*
 * Checks that the banner's requests go out together, that the returned promise waits for the last
 * answer, and that a reset empties a filled section again.
 */
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { answer, holdRequests, success, waitingUrls } from '../store/testing/transport';
import appStore from '../store/whole_store';
import { dispatchBannerAPIs, dispatchResetBannerAPIs } from './banner_requests';

jest.mock('../api/transport', () => ({ ...jest.requireActual('../api/transport'), apiManager: jest.fn() }));

const patient = (gender: string) => ({ reply: [{ gender: { value: gender } }] });

beforeEach(() => {
  holdRequests();
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
});

// Only the OB history request depends on the gender: 'Male' gives 6 requests, 'F' gives 6 + 1 = 7.
test.each([
  ['Male', 6],
  ['F', 7],
])('the banner of a patient (%s) has %i requests, and ends with the last', async (gender, count) => {
  const ended = jest.fn();
  void dispatchBannerAPIs(patient(gender)).then(ended);
  const urls = waitingUrls();
  expect(urls).toHaveLength(count);
  // Answering one at a time proves that the promise is still open while even a single request
  // waits.
  for (const url of urls) {
    expect(ended).not.toHaveBeenCalled();
    await answer(url, success({ facilityName: 'Lab' }));
  }
  expect(ended).toHaveBeenCalled();

  expect(appStore.getState().lab.lab.reply).toBeDefined();
  dispatchResetBannerAPIs(patient(gender));
  expect(appStore.getState().lab.lab).toEqual({});
});

test('without an open patient nothing is asked', async () => {
  // Overrides the id set before each test.
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, null);
  await dispatchBannerAPIs(patient('F'));
  expect(waitingUrls()).toEqual([]);
});
