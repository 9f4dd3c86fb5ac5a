/*
 * Tests how a patient is opened, first through openPatient itself and then through a page wrapped
 * in withUserPermissions. Requests are held until a test answers them by their URL, so each test
 * sets the order in which replies arrive. The recurring check is that the session and the store
 * name the same patient, and that both stay with the one on the screen until the next has been
 * allowed and their record has come.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { apiManager, APIManager } from '../../../api/transport';
import { getPatientUrl, getUserPermissionUrl } from '../../../api/urls';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { registerAlertHost } from '../../../session/alerts';
import { dispatchAction } from '../../../session/dispatch';
import { resetSelectedPatientsInCurrentSession } from '../../../session/patient_access_cache';
import { LOGOUT } from '../../../store/core/action_types';
import { answer, holdRequests, refuse, success, waitingUrls } from '../../../store/testing/transport';
import appStore from '../../../store/whole_store';
import { openPatient, stopOpening } from './open_patient';
import { withUserPermissions, type UserPermissionProps } from './with_user_permissions';

// Only the two functions that send something are replaced; the rest of the module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
  APIManager: { getBase64String: jest.fn() },
}));

const alert = jest.fn();
const patient = (patientId: number) => ({ patientId, locationId: 1, patientName: `Patient ${patientId}` });
const permission = (id: number) => getUserPermissionUrl(id, 1);
/**
 * The session holds the id as it was tapped, a number, and the store holds the one from the
 * record, a string; hence pairs such as [1, '1'].
 */
const shownPatient = () => [
  getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY),
  appStore.getState().patientDetails.data.reply?.[0]?.patientId,
];
const allow = (id: number) => answer(permission(id), success({ isAccessible: true }));
const block = (id: number, permissionReason = 'BLOCKED_PATIENT_NO_ACCESS_WINDOW') =>
  answer(permission(id), success({ isAccessible: false, permissionReason }));
/**
 * With `of`, the record that arrives is that of another patient than the one asked for. It has no
 * isPhotoAvailable, so no photo is loaded.
 */
const bring = (id: number, of = id) => answer(getPatientUrl(id), success([{ patientId: String(of) }]));

/**
 * The order is fixed: the record is asked for only after access is allowed. It suits a patient
 * without a kept decision, since a kept one skips the permission request that is answered here.
 */
const openNow = async (id: number) => {
  const opening = openPatient(patient(id), '');
  await allow(id);
  await bring(id);
  return opening;
};

// Decisions, store and session outlive a single test, so they are reset here; a decision kept from
// an earlier test would change which requests are made.
beforeEach(() => {
  holdRequests();
  alert.mockClear();
  registerAlertHost({ show: alert });
  fakeDevice.setConnected(true);
  dispatchAction({ type: LOGOUT });
  resetSelectedPatientsInCurrentSession();
  // Without a masking text every name counts as masked.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { PATIENT_LASTNAME_MASKINGTEXT: '***' });
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, null);
});

test('a patient is named once their record has come, and the next one only then', async () => {
  await expect(openNow(1)).resolves.toMatchObject({ kind: 'opened', details: { patientId: '1' } });
  expect(shownPatient()).toEqual([1, '1']);

  const next = openPatient(patient(2), '');
  await allow(2);
  // By now the record request for patient 2 has been built in their name, and inNameOf has already
  // put patient 1 back.
  expect(shownPatient()).toEqual([1, '1']);
  await bring(2);
  await next;
  expect(shownPatient()).toEqual([2, '2']);
});

// The last column counts alerts. A refusal has none because openPatient returns 'blocked' and
// leaves the telling to its caller; the other three end inside openPatient, which tells the user
// itself.
test.each<[string, () => Promise<void>, number]>([
  ['refused', () => block(2), 0],
  ['not answered whether they may be seen', () => refuse(permission(2), new Error('timeout')), 1],
  ['without a record', async () => (await allow(2), refuse(getPatientUrl(2), { statusCode: 500 })), 1],
  ['answered with the record of another', async () => (await allow(2), bring(2, 3)), 1],
])('a patient %s leaves the one on the screen in place', async (_, end, alerts) => {
  await openNow(1);
  const next = openPatient(patient(2), '');
  await end();
  expect((await next).kind).not.toBe('opened');
  expect(shownPatient()).toEqual([1, '1']);
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test('of two patients tapped in quick succession only the second opens', async () => {
  const first = openPatient(patient(1), '');
  await allow(1);
  // The first opening is now waiting for its record. Starting the second raises `newest`, so the
  // first finds itself over when its reply comes, even though that reply is a good one.
  const second = openPatient(patient(2), '');
  await allow(2);
  await bring(2);
  await bring(1);
  expect([(await first).kind, (await second).kind]).toEqual(['ended', 'opened']);
  expect(shownPatient()).toEqual([2, '2']);
});

test("a late photo of the patient before leaves the present one's in place", async () => {
  const arrivals: (() => void)[] = [];
  jest
    .mocked(APIManager.getBase64String)
    .mockImplementation((_, id) => new Promise((done) => arrivals.push(() => done({ id, image: '' }))));
  for (const id of [1, 2]) {
    const opening = openPatient(patient(id), '');
    await allow(id);
    await answer(getPatientUrl(id), success([{ patientId: String(id), isPhotoAvailable: true }]));
    await opening;
    // The photo is asked for only after the next paint, later than openPatient resolves, so the
    // test has to wait for it. Ids 1 and 2 double as the number of photo requests so far.
    await waitFor(() => expect(arrivals).toHaveLength(id));
  }
  // Patient 2's photo arrives first and patient 1's last; without the ticket taken in loadPhoto
  // the last one would win.
  arrivals.reverse().forEach((arrive) => arrive());
  await act(async () => undefined);
  expect(appStore.getState().photo.photoDetails.id).toBe('2');
});

test('a patient given up on does not come later', async () => {
  await openNow(1);
  const next = openPatient(patient(2), '');
  await allow(2);
  // Access is already granted and the record is under way, so this is the latest wait at which an
  // opening can be given up.
  stopOpening();
  await bring(2);
  expect((await next).kind).toBe('ended');
  expect(shownPatient()).toEqual([1, '1']);
});

test('a decision is kept: access for the session, a refusal for the time that the practice sets', async () => {
  // The faked clock includes Date, so advancing it also ages the time kept with a decision.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  await openNow(1);
  const blocked = openPatient(patient(2), '');
  await block(2);
  await blocked;

  // These are exactly the 300 seconds for which a refusal is kept by default; it still holds at
  // 300 and has lapsed a second later.
  jest.advanceTimersByTime(300_000);
  const posts = () => (apiManager as jest.Mock).mock.calls.filter(([{ method }]) => method === 'POST').length;
  const before = posts();
  // This resolves though nobody answers a permission request, which shows that the kept refusal
  // was used.
  await expect(openPatient(patient(2), '')).resolves.toMatchObject({ kind: 'blocked' });
  // Each try is recorded, also one that asks nothing.
  expect(posts()).toBe(before + 1);

  jest.advanceTimersByTime(1000);
  // Neither opening is answered; what counts is which requests they leave waiting. Patient 2 is
  // asked about again, while patient 1 goes straight to the record.
  void openPatient(patient(2), '');
  void openPatient(patient(1), '');
  expect(waitingUrls()).toEqual(expect.arrayContaining([permission(2), getPatientUrl(1)]));
  expect(waitingUrls()).not.toContain(permission(1));
  jest.useRealTimers();
});

describe('a page of the inbox', () => {
  const items = [1, 2, 3, 4].map((personId) => ({
    personId,
    locationId: 1,
    personName: `Patient ${personId}`,
  }));
  const stepped = jest.fn();
  let access: UserPermissionProps;
  const Page = withUserPermissions((props: UserPermissionProps) => {
    // Keeps the props of the latest render, so a test must read `access` anew after each act.
    access = props;
    return null;
  });
  const Stack = createNativeStackNavigator();
  const openPage = async (itemIndex: number) => {
    stepped.mockClear();
    render(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page} initialParams={{ itemIndex, inboxListItems: items }} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(async () => undefined);
  };
  // The promise is deliberately not returned to act, which would otherwise wait for a step that
  // needs answers the test has yet to give. `stepped` receives the new index, or undefined when
  // the page stays.
  const step = (direction: 'forward' | 'backward') =>
    act(async () => void access.validatePatient(direction).then(stepped));

  test('steps past a patient whom the user may not see, if asked to', async () => {
    await openNow(1);
    await openPage(0);
    expect([access.isBackwardButtonEnabled, access.isForwardButtonEnabled]).toEqual([false, true]);
    await step('forward');
    expect(access.isLoadingUserPerm).toBe(true);
    await act(() => block(2));
    expect(access.isLoadingUserPerm).toBe(false);
    expect(screen.getByText(/Patient name: Patient 2/)).toBeTruthy();
    expect(shownPatient()).toEqual([1, '1']);

    // Agreeing goes on from the refused patient 2 to patient 3, who stands at index 2.
    await act(async () => fireEvent.press(screen.getByText('Yes')));
    await act(() => allow(3));
    await act(() => bring(3));
    expect(stepped).toHaveBeenCalledWith(2);
    expect(shownPatient()).toEqual([3, '3']);
  });

  test('stays covered on a double tap, until the second has its answer', async () => {
    await openNow(1);
    await openPage(0);
    await step('forward');
    await step('forward');
    // Both taps asked before any decision was kept, so two permission requests wait. The first
    // answer ends the superseded opening and the second lets the newer one go on to the record, so
    // the page stays covered until that has come too.
    await act(() => allow(2));
    await act(() => allow(2));
    expect(access.isLoadingUserPerm).toBe(true);
    await act(() => bring(2));
    expect(stepped.mock.calls).toEqual([[undefined], [1]]);
  });

  test('stays when the last patient is refused: there is no way past', async () => {
    // Index 2 is patient 3, so a step forward leads to patient 4, the last in the list, and the
    // alert has only "OK" to offer.
    await openPage(2);
    await step('forward');
    await act(() => block(4));
    expect(screen.queryByText('Yes')).toBeNull();
    await act(async () => fireEvent.press(screen.getByText('OK')));
    expect(stepped).toHaveBeenCalledWith(undefined);
  });
});
