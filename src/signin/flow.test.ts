/*
 * Walks a sign-in from its token request to the logged-in state and checks what each reply sets
 * off. Requests stay open until a test answers or refuses them by URL, which lets it put a logout,
 * a time-out or another attempt between two steps. The path is the token, then user config and
 * departments side by side, then the pages still due, and last the practitioner. The app store,
 * the session store, device storage and the drafts are shared by the tests.
 */
import { getDepartmentsUrl, getPractitionerUrl, getProvidersUrl, getUserConfigUrl } from '../api/urls';
import { CONTEXT_DEPARTMENT, EULA, ONBOARDING_SCREEN, PRACTICE } from '../foundation/routes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
  setValuesInCommonDataStore as write,
} from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { registerAlertHost } from '../session/alerts';
import { dispatchAction } from '../session/dispatch';
import { drafts } from '../session/drafts';
import { triggerPartialLogoutActions } from '../session/logout';
import * as renewal from '../session/token_renewal';
import appStore from '../store/app_store';
import { LOGOUT, SET_USER_CONFIG } from '../store/core/action_types';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../store/testing/transport';
import { abandonAttempt, beginAttempt, continueSignIn, signInWithTokens, type SignInHost } from './flow';

jest.mock('../api/transport', () => ({
  ...jest.requireActual('../api/transport'),
  apiManager: jest.fn(),
  APIManager: { callEventsAPI: jest.fn() },
}));

/**
 * Both spies call through, so the real renewal code runs and afterEach has to reset it.
 */
const keepTokens = jest.spyOn(renewal, 'keepInterfaceTokens');
const stopRenewal = jest.spyOn(renewal, 'resetTimeoutHandler');
const alert = jest.fn();

const tokens = (mwToken: string) =>
  success({
    headers: { mwToken, iamToken: 'i', idToken: 'd', Authorization: 'a', userName: 'pat' },
    data: { expiresIn: '600' },
  });
const departments = success([{ locationId: '42', locationName: 'North', timeZone: 'America/Chicago' }]);
/**
 * Leaves no page to show: the agreement is accepted, the default location 42 is among the
 * departments above, and the introduction isn't due. Tests replace sections to bring a page back.
 */
const settled = {
  EulaStatus: { isAccepted: true },
  GlobalDepartmentDefaultFilter: { locationId: '42', locationName: 'North' },
  OnboardingStatusAndroid: { isShow: false },
};
const config = (sections: object = settled) => success({ OP: sections });
const practitionerUrl = () => getPractitionerUrl('pat');
const isLoggedIn = () => appStore.getState().login.isLoggedIn;

/** A screen on which a sign-in runs; `at` is the route that is on top. */
const screen = (at: string = PRACTICE) => {
  const navigate = jest.fn();
  const setLoading = jest.fn();
  const navigation = { navigate, getState: () => ({ index: 0, routes: [{ name: at }] }) };
  const host = { navigation, screen: 'PRACTICE_SCREEN', setLoading } as unknown as SignInHost;
  return { host, navigate, setLoading };
};

const begin = (host: SignInHost, url = 'token') => {
  const attempt = beginAttempt(host);
  void signInWithTokens(attempt, requestTo(url));
  return attempt;
};

const answerUser = async (sections?: object) => {
  // Both requests are out together once the tokens are in, so either may be answered first; the
  // time-out rows at the end rely on that.
  await answer(getUserConfigUrl(), config(sections));
  await answer(getDepartmentsUrl(), departments);
};

beforeEach(() => {
  dispatchAction({ type: LOGOUT });
  for (const key of [KEYS.MWTOKEN, KEYS.USERID, KEYS.IS_ALERT_MODAL_VISIBLE]) write(key as never, null);
  write(KEYS.LD_CONFIGS, {
    ENABLE_ONBOARDING_SETUP: true,
    'ENABLE_ONBOARDING_SETUP.ONBOARDING_SCREENS': true,
  });
  holdRequests();
  jest.clearAllMocks();
  registerAlertHost({ show: alert });
});
afterEach(() => renewal.resetTimeoutHandler());

test('a settled user is signed in once the practitioner is known', async () => {
  const { host, setLoading } = screen();
  begin(host);
  await answer('token', tokens('one'));
  await answerUser();
  expect([read(KEYS.MWTOKEN), read(KEYS.MLOVID), read(KEYS.TIMEZONE)]).toEqual([
    'one',
    '42',
    'America/Chicago',
  ]);
  // The providers are asked for but not answered here: the sign-in waits for the practitioner and
  // not for them.
  expect(waitingUrls()).toContain(getProvidersUrl());
  expect(isLoggedIn()).toBe(false);
  await answer(practitionerUrl(), success({ fullName: 'Pat Doe', userId: 7 }));
  expect(isLoggedIn()).toBe(true);
  expect(setLoading).not.toHaveBeenCalledWith(false);

  // Once the sign-in is finished, abandonAttempt must leave the renewal of the logged-in user
  // alone. The count starts afresh, because earlier steps may have called the reset.
  stopRenewal.mockClear();
  abandonAttempt();
  expect(stopRenewal).not.toHaveBeenCalled();
});

test('whoever signs in again finds the own unsent texts, and never another one’s', async () => {
  const signIn = async (userName: string) => {
    holdRequests();
    begin(screen().host);
    await answer('token', success({ headers: { mwToken: 'one', userName } }));
    await answerUser();
    await answer(getPractitionerUrl(userName), success({ fullName: userName }));
  };
  await signIn('pat');
  drafts.set('issue', {});
  await triggerPartialLogoutActions();
  // Case doesn't count: 'Pat' is the same user as 'pat' and the draft stays, while 'ann' is
  // another one and finds none.
  await signIn('Pat');
  expect(drafts.size).toBe(1);
  await triggerPartialLogoutActions();
  await signIn('ann');
  expect(drafts.size).toBe(0);
});

describe('on a phone whose known user has switched the fingerprint on', () => {
  const stored = () => Promise.all(['userId', 'isFingerPrintOn', 'isUserIDChanged'].map(Storage.getData));
  beforeEach(async () => {
    await Storage.storeData('userId', 'ann');
    await Storage.storeData('isFingerPrintOn', 'true');
    // The mark starts as 'true', so that a test shows whether the sign-in clears it.
    await Storage.storeData('isUserIDChanged', 'true');
  });
  const enter = async (userName: string, isFinger: boolean) => {
    const { host } = screen();
    void signInWithTokens(beginAttempt(host), requestTo('token'), isFinger);
    await answer('token', success({ headers: { mwToken: 'one', userName } }));
  };

  test('another one’s password takes the phone over, and no finger opens the new account', async () => {
    await enter('Pat', false);
    // 'pat' isn't the stored 'ann', so the fingerprint goes off, the id is stored in lower case
    // and the mark is cleared. The session store keeps the spelling of the reply, 'Pat'.
    expect(await stored()).toEqual(['pat', 'false', 'false']);
    expect(read(KEYS.USERID)).toBe('Pat');
    expect(waitingUrls()).toContain(getUserConfigUrl());
  });

  test('the user’s own password leaves it on', async () => {
    await enter('Ann', false);
    expect(await stored()).toEqual(['ann', 'true', 'false']);
  });

  test('a finger that would open another account is refused', async () => {
    await enter('pat', true);
    // The stored user and the mark stay, and only the fingerprint is switched off. The token of
    // the reply isn't kept, and no further request goes out.
    expect(await stored()).toEqual(['ann', 'false', 'true']);
    expect(read(KEYS.MWTOKEN)).toBeNull();
    expect(alert).toHaveBeenCalledTimes(1);
    expect(waitingUrls()).toEqual([]);
  });
});

test('a new user is led through agreement, department and introduction, also after a save that failed', async () => {
  const { host, navigate } = screen();
  begin(host);
  await answer('token', tokens('one'));
  await answerUser({ EulaStatus: { isAccepted: false }, OnboardingStatusAndroid: { isShow: true } });
  expect(navigate).toHaveBeenLastCalledWith(EULA, { title: '' });

  const agreement = screen(EULA);
  // The save is refused, yet the sign-in must go on: the mark written to the session store below
  // is enough to pass the agreement.
  dispatchAction({ type: SET_USER_CONFIG, payload: requestTo('save') });
  await refuse('save', { statusCode: 500 });
  write(KEYS.EULA_SUBMITTED, 'submitted');
  await continueSignIn(agreement.host);
  expect(agreement.navigate).toHaveBeenLastCalledWith(CONTEXT_DEPARTMENT);

  const department = screen(CONTEXT_DEPARTMENT);
  write(KEYS.CONTEXT_DEPARTMENT_SUBMITTED, 'submitted');
  write(KEYS.MLOVID, '42');
  await continueSignIn(department.host);
  expect(department.navigate).toHaveBeenLastCalledWith(ONBOARDING_SCREEN);

  // Since the last call the test has changed nothing but the route on top, and that is enough to
  // count the introduction as passed. Not awaited, because it now waits for the practitioner, who
  // is answered next.
  void continueSignIn(screen(ONBOARDING_SCREEN).host);
  await answer(practitionerUrl(), success({ fullName: 'Pat Doe', userId: 7 }));
  expect(isLoggedIn()).toBe(true);
});

test.each([
  ['Back', () => abandonAttempt()],
  ['a logout', () => triggerPartialLogoutActions()],
  ['another attempt', () => void begin(screen().host, 'other')],
])('%s leaves the answers of the attempt before without effect', async (_, leave) => {
  const { host, navigate } = screen();
  const attempt = begin(host);
  await leave();
  expect(attempt.isCurrent()).toBe(false);
  await answer('token', tokens('late'));
  expect(read(KEYS.MWTOKEN)).toBeFalsy();
  expect(keepTokens).not.toHaveBeenCalled();
  expect(waitingUrls()).not.toContain(getUserConfigUrl());
  expect(navigate).not.toHaveBeenCalled();
});

test('the choices made for one practice are forgotten at the next', async () => {
  for (const key of [KEYS.EULA_SUBMITTED, KEYS.CONTEXT_DEPARTMENT_SUBMITTED, KEYS.MLOVID]) write(key, 'old');
  const { host, navigate } = screen();
  begin(host);
  await answer('token', tokens('one'));
  // Location 41 isn't among the departments answered, which hold 42 alone, so the user has to
  // choose again. The 'old' location must be gone by then, or it would pass for a choice made at
  // this practice.
  await answerUser({ ...settled, GlobalDepartmentDefaultFilter: { locationId: '41' } });
  expect(navigate).toHaveBeenLastCalledWith(CONTEXT_DEPARTMENT);
  expect(read(KEYS.MLOVID)).toBeNull();
});

test.each([
  ['token', async () => {}],
  [
    getUserConfigUrl(),
    () => answer('token', tokens('one')).then(() => answer(getDepartmentsUrl(), departments)),
  ],
  [
    getDepartmentsUrl(),
    () => answer('token', tokens('one')).then(() => answer(getUserConfigUrl(), config())),
  ],
  [practitionerUrl(), () => answer('token', tokens('one')).then(() => answerUser())],
])('a time-out of %s is told once, and ends the loader and the renewal', async (url, before) => {
  const { host, setLoading } = screen();
  begin(host);
  await before();
  // Cleared after the earlier steps, so that only a reset caused by the time-out counts.
  stopRenewal.mockClear();
  await refuse(url, new Error('timeout'));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(setLoading).toHaveBeenLastCalledWith(false);
  expect(stopRenewal).toHaveBeenCalled();
  expect(isLoggedIn()).toBe(false);
});
