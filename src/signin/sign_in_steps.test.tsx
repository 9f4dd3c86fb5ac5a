/*
 * Runs the agreement, department and onboarding screens against the real app store, with the
 * transport and the PDF viewer replaced. Each test opens a screen over the one where the sign-in
 * or the settings began, presses its texts, and answers the waiting requests by hand. That makes
 * the moment between a request and its answer testable. Results are read from the current route,
 * the session store, the app store and the bodies posted. As both stores outlive a test,
 * beforeEach must put back what the tests change.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { apiManager } from '../api/transport';
import { getDepartmentsUrl, getPractitionerUrl, getUserConfigUrl } from '../api/urls';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import type { PdfViewerProps } from '../platform/pdf_viewer_types';
import { fakeDevice } from '../platform/testing/fake_device';
import appStore from '../store/app_store';
import { GET_DEPARTMENTS, RESET_DEPARTMENTS } from '../store/core/action_types';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../store/testing/transport';
import { EventService } from '../telemetry/event_service';
import { ContextDepartmentScreen } from './ContextDepartmentScreen/ContextDepartmentScreen';
import { EULAScreen } from './EULAScreen/EULAScreen';
import { OnboardingScreen } from './OnboardingScreen/OnboardingScreen';

// Only apiManager is replaced; the rest of the transport module stays real.
jest.mock('../api/transport', () => ({
  ...jest.requireActual('../api/transport'),
  apiManager: jest.fn(),
}));
// Jest lifts this call above the constants, so the factory wraps mockViewer in a function that
// reads it only when the viewer is drawn. The mock prefix is what lets a factory refer to an
// outside variable.
jest.mock('../platform/PdfViewer', () => ({ PdfViewer: (props: PdfViewerProps) => mockViewer(props) }));

let isDocumentThere = true;
const mockViewer = ({ url, onLoadComplete, onError }: PdfViewerProps) => {
  // eslint-disable-next-line react-hooks/rules-of-hooks -- the body of a component
  useEffect(() => {
    // The outcome comes a microtask after the effect, never during rendering. A document that is
    // there reports three pages.
    void Promise.resolve().then(() => (isDocumentThere ? onLoadComplete(3) : onError(new Error('404'))));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [url]);
  return null;
};

/**
 * Neither the ids nor the names are in order, and the capital B would put Beta Care before alpha
 * in a plain text sort, so the order on the screen shows that case is ignored.
 */
const departments = [
  { locationId: '12', locationName: 'gamma', timeZone: 'America/Denver', ehrSource: 'C' },
  { locationId: '10', locationName: 'Beta Care', timeZone: 'America/Chicago', ehrSource: 'C' },
  { locationId: '11', locationName: 'alpha', timeZone: 'America/Phoenix', ehrSource: 'C' },
];

/** A stack without its looks: only the screen on top is drawn. */
const TopOfStack = (props: { children: ReactNode }) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
};
const Stack = createNavigatorFactory(TopOfStack)();
const Nothing = () => null;
const navigation = createNavigationContainerRef<ParamListBase>();
/**
 * Waits, as the route may change only some promises after the answer.
 */
const isOn = (route: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));

/** Opens the last of these routes over the others. */
const open = async (...names: string[]) => {
  render(
    <Provider store={appStore}>
      <NavigationContainer ref={navigation} initialState={{ routes: names.map((name) => ({ name })) }}>
        <Stack.Navigator>
          <Stack.Screen name="PracticeScreen" component={Nothing} />
          <Stack.Screen name="SettingsScreen" component={Nothing} />
          <Stack.Screen name="EulaScreen" component={EULAScreen} />
          <Stack.Screen name="ContextDepartmentScreen" component={ContextDepartmentScreen} />
          <Stack.Screen name="OnboardingScreen" component={OnboardingScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the effects and the viewer's microtask finish, so that a document has loaded or failed
  // before the test goes on.
  await act(async () => undefined);
};
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * The bodies sent since beforeEach, oldest first. Reading requests are left out, so an empty list
 * means that nothing was saved.
 */
const posted = () =>
  jest
    .mocked(apiManager)
    .mock.calls.map(([request]) => request)
    .filter(({ method }) => method === 'POST')
    .map(({ data }) => data);
const answerSave = (body: unknown = { statusCode: 'SCS' }) => act(() => answer(getUserConfigUrl(), body));

beforeEach(async () => {
  holdRequests();
  // Forgets the calls of earlier tests, which posted() would otherwise count.
  jest.mocked(apiManager).mockClear();
  isDocumentThere = true;
  fakeDevice.setConnected(true);
  for (const key of [KEYS.MLOVID, KEYS.EULA_SUBMITTED, KEYS.CONTEXT_DEPARTMENT_SUBMITTED]) write(key, null);
  write(KEYS.LD_CONFIGS_GLOBAL, {
    EULA_URLS: 'https://a/licence.pdf',
    PRIVACY_POLICY_URL: 'https://a/privacy.pdf',
  });
  write(KEYS.LD_CONFIGS, {
    ENABLE_ONBOARDING_SETUP: true,
    'ENABLE_ONBOARDING_SETUP.ONBOARDING_SCREENS': true,
  });
  // The departments are loaded through the store's own request, so the screens find all three
  // without asking.
  appStore.dispatch({ type: GET_DEPARTMENTS, payload: requestTo('departments') });
  await answer('departments', success(departments));
});

test('both documents are agreed to, one after the other, before the department is asked for', async () => {
  await open('PracticeScreen', 'EulaScreen');
  // Nothing is agreed to yet, so this press must leave the first document in place.
  await press('Next');
  expect(screen.getByText('End User License Agreement')).toBeTruthy();
  await press('I agree to terms & conditions');
  await press('Next');
  expect(screen.getByText('Privacy Policy')).toBeTruthy();
  // The second document isn't agreed to yet: the single body expected below shows that this press
  // sends nothing.
  await press('Submit');
  await press('Previous');
  await press('Next');
  await press('I agree to terms & conditions');
  await press('Submit');
  expect(posted()).toEqual([{ OP: { EulaStatus: { isAccepted: true, isShow: false } } }]);
  // The consent counts only once the service has confirmed it; until then the session store must
  // not say so.
  expect(read(KEYS.EULA_SUBMITTED)).toBeNull();
  await answerSave();
  await isOn('ContextDepartmentScreen');
  expect(read(KEYS.EULA_SUBMITTED)).toBe('submitted');
});

test('a document that can’t be shown can’t be agreed to', async () => {
  isDocumentThere = false;
  await open('PracticeScreen', 'EulaScreen');
  expect(screen.queryByText('I agree to terms & conditions')).toBeNull();
  await press('Try Again');
  await isOn('PracticeScreen');
});

test('who leaves while the consent is sent is not taken on by the answer', async () => {
  await open('PracticeScreen', 'EulaScreen');
  await press('I agree to terms & conditions');
  await press('Next');
  await press('I agree to terms & conditions');
  await press('Submit');
  // Leaves while the save is still waiting. The answer then finds the screen out of focus, so save
  // returns false and the sign-in doesn't go on.
  fireEvent.press(screen.getByTestId('Action_Close'));
  await answerSave();
  await isOn('PracticeScreen');
  expect(read(KEYS.EULA_SUBMITTED)).toBeNull();
  // Giving up the attempt also empties the departments, so that the next practice doesn't start
  // with these.
  expect(appStore.getState().departments.data).toEqual({});
});

test('the department takes effect once the service has saved it; a failure keeps the choice', async () => {
  await open('PracticeScreen', 'EulaScreen', 'ContextDepartmentScreen');
  const names = screen.getAllByText(/alpha|Beta|gamma/).map(({ props }) => props.children.flat().join(''));
  expect(names).toEqual(['alpha', 'Beta Care', 'gamma']);
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'CARE');
  expect(screen.queryByText('alpha')).toBeNull();
  await press('Beta Care');
  await press('Apply');
  await act(() => refuse(getUserConfigUrl(), { statusCode: 500 }));
  // A refused save must leave the session without a department.
  expect(read(KEYS.MLOVID)).toBeNull();
  // This only brings the list back. Beta Care is still chosen, so Apply sends it again without
  // another pick.
  await press('Try Again');
  await press('Apply');
  expect(posted()).toHaveLength(2);
  expect(posted()[1]).toMatchObject({
    OP: { GlobalDepartmentDefaultFilter: { locationId: '10', locationName: 'Beta Care', ehrSource: 'C' } },
  });
  await act(() => answer(getUserConfigUrl(), success({ OP: {} })));
  await answerSave();
  await isOn('OnboardingScreen');
  // The time zone isn't among the posted fields checked above; it comes from the department's own
  // record, here the one with id 10.
  expect([KEYS.CONTEXT_DEPARTMENT, KEYS.MLOVID, KEYS.TIMEZONE].map(read)).toEqual([
    'Beta Care',
    '10',
    'America/Chicago',
  ]);
});

test('Back from the department leads past the agreement', async () => {
  await open('PracticeScreen', 'EulaScreen', 'ContextDepartmentScreen');
  fireEvent.press(screen.getByTestId('Go Back'));
  // The way back ends at the last route that isn't a sign-in step. Of three routes that is index
  // 0, so 3 - 1 - 0 = 2 screens are popped and the agreement is skipped.
  await isOn('PracticeScreen');
  expect(appStore.getState().departments.data).toEqual({});
});

test('in the settings a department can be chosen for this session only', async () => {
  // Id 12 is gamma, so the session already works there when the screen opens.
  write(KEYS.MLOVID, '12');
  await open('SettingsScreen', 'ContextDepartmentScreen');
  await press('gamma');
  await press('Set as Default');
  await press('Apply');
  // Applying the current department changes nothing, so no confirmation is asked for.
  expect(screen.queryByText('Accept')).toBeNull();
  await press('alpha');
  await press('Apply');
  await press('Cancel');
  // Cancel must keep both the old department and the pick: the next Apply asks about alpha again.
  expect(read(KEYS.MLOVID)).toBe('12');
  await press('Apply');
  await press('Accept');
  await isOn('SettingsScreen');
  expect(read(KEYS.MLOVID)).toBe('11');
  expect(posted()).toEqual([]);
  // Unlike giving up a sign-in, leaving the settings keeps the departments loaded.
  expect(appStore.getState().departments.data.reply).toHaveLength(3);
});

test('a practice without departments shows none; departments not held yet are asked for', async () => {
  // Undoes the loading in beforeEach, so the screen has to ask by itself.
  appStore.dispatch({ type: RESET_DEPARTMENTS });
  await open('PracticeScreen', 'ContextDepartmentScreen');
  expect(screen.getByText('Loading Context Department...')).toBeTruthy();
  await act(() => answer(getDepartmentsUrl(), success([])));
  expect(screen.getByText('No Result Found')).toBeTruthy();
});

test('skipping the introduction is saved, tried again after a failure, and ends the sign-in', async () => {
  const event = jest.spyOn(EventService.getInstance(), 'triggerAmplitude');
  await open('PracticeScreen', 'OnboardingScreen');
  await press('Skip');
  expect(event.mock.calls.filter(([name]) => name === 'OnboardingSurvey:Tap')).toHaveLength(1);
  expect([read(KEYS.ONBOARDING_WORKFLOWNAME), read(KEYS.ONBOARDING_SELECTION)]).toEqual(['Schedules', '0']);
  // The request itself succeeds here; the status code in the body alone makes it a failure.
  await answerSave({ statusCode: 'ERR' });
  // Here the button sends the save again at once, hence two equal bodies below, while the
  // department screen waits for another Apply.
  await press('Try Again');
  await answerSave();
  const body = { OP: { OnboardingStatusAndroid: { isShow: false } } };
  expect(posted()).toEqual([body, body]);
  // A waiting request for the practitioner shows that the sign-in has moved on past its last step.
  expect(waitingUrls()).toContain(getPractitionerUrl(read(KEYS.USERID)));
});

test('without a connection nothing is marked as seen, and the pages come back with it', async () => {
  fakeDevice.setConnected(false);
  await open('PracticeScreen', 'OnboardingScreen');
  expect(screen.queryByText('Skip')).toBeNull();
  act(() => fakeDevice.setConnected(true));
  expect(screen.getByText('Skip')).toBeTruthy();
  expect(posted()).toEqual([]);
});
