/*
 * Checks how the contact lookup, `sendCase` and `useForm` behave together while requests are held
 * back. The tests start a call, then answer or refuse the waiting request by its URL, which lets
 * them look at a form in mid-submission. They cover repeated submits, forms closed before the
 * answer, a missing connection and logouts.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getSalesforceAccountIdUrl, getSalesforceCasesUrl, getUpdateUsersUrl } from '../../api/urls';
import { ToastMessage } from '../../components/ToastMessage/ToastMessage';
import { APIMETHODS } from '../../foundation/api_methods';
import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { fakeDevice } from '../../platform/testing/fake_device';
import { registerAlertHost } from '../../session/alerts';
import { dispatchAction } from '../../session/dispatch';
import {
  resetCommonDataStore,
  triggerFullLogoutActions,
  triggerPartialLogoutActions,
} from '../../session/logout';
import { LOGOUT } from '../../store/core/action_types';
import { answer, holdRequests, refuse, success, waitingUrls } from '../../store/testing/transport';
import '../../store/whole_store';
import { findContact } from './contact';
import { sendCase } from './send_case';
import { useForm } from './use_form';

// Only `apiManager` is replaced; the rest of the module stays real. Jest lifts this call above the
// imports, so the modules imported above already get the mock.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

const { SUPPORT_CENTER } = LabelConstants;
const alert = jest.fn();
const taken = success({ success: true });
const failure = { statusCode: 500, message: 'Broken', data: {} };

// The store and the session values are both cleared, since a contact ID left by an earlier test
// would make `findContact` return without a request.
beforeEach(() => {
  holdRequests();
  alert.mockClear();
  registerAlertHost({ show: alert });
  fakeDevice.setConnected(true);
  dispatchAction({ type: LOGOUT });
  resetCommonDataStore();
});

describe('the contact of a user', () => {
  test.each<[string, unknown, unknown, string | null]>([
    ['is found through the account', [{ parentId: 'a' }, { parentId: 'b' }], { contactId: 'c' }, 'c'],
    ['is missing without an account', [], undefined, null],
    ['is missing with an empty account', [{ parentId: '' }], undefined, null],
    ['is missing when the desk names none', [{ parentId: 'a' }], {}, null],
  ])('%s', async (_, account, contact, id) => {
    // The promise isn't awaited yet, because it can't settle until the held requests are answered.
    const found = findContact('');
    await answer(getSalesforceAccountIdUrl(), success(account));
    // Rows without a contact reply expect the search to end at the account; the check for waiting
    // URLs below would catch a needless second call.
    if (contact) await answer(getUpdateUsersUrl(), success(contact));
    await expect(found).resolves.toMatchObject({ kind: 'reply', reply: id });
    expect(waitingUrls()).toEqual([]);
  });

  test('is asked for by the form that needs it, which names the call that failed', async () => {
    const sent = sendCase({ subject: 'Slow', caseDescription: 'Since noon' }, '');
    await answer(getSalesforceAccountIdUrl(), success([{ parentId: 'a' }]));
    // The account call has succeeded by now, so the failure stems from the second step of the
    // lookup.
    await refuse(getUpdateUsersUrl(), failure);
    await expect(sent).resolves.toMatchObject({ kind: 'failure', method: APIMETHODS.USERS });
  });
});

describe('a form', () => {
  const onSent = jest.fn();
  const open = async (name: string) => {
    const form = renderHook(() =>
      useForm({
        name,
        title: name,
        empty: { text: '' },
        screen: '',
        method: APIMETHODS.CASE,
        send: ({ text }) => sendCase({ subject: name, caseDescription: text }, ''),
        sentMessage: 'Sent',
        onSent: () => onSent(name),
      }),
    );
    // Lets work started by mounting settle before the test goes on.
    await act(async () => undefined);
    return form;
  };
  type Form = Awaited<ReturnType<typeof open>>;
  const write = (form: Form, text: string) => act(() => form.result.current.change({ text }));
  // Submits twice in a row, as a double tap would. The first test below submits two forms this way
  // and expects two requests, not four.
  const submit = (form: Form) =>
    act(async () => {
      form.result.current.submit();
      form.result.current.submit();
    });
  const answers = (body: unknown) => act(() => answer(getSalesforceCasesUrl(), body));

  beforeEach(() => {
    onSent.mockClear();
    // With a contact already known, `sendCase` goes straight to the case request.
    setValuesInCommonDataStore(KEYS.SALESFORCE_CONTACT_ID, 'c');
  });

  test('hears of its own submission alone', async () => {
    const [rating, feedback] = [await open('rating'), await open('feedback')];
    await write(rating, 'Good');
    await write(feedback, 'Bad');
    await submit(rating);
    await submit(feedback);
    expect(waitingUrls()).toHaveLength(2);

    // This answer reaches the form that was submitted first: the rating stops sending and keeps
    // its text, while the feedback still waits for its own answer.
    await answers(success({ success: false }));
    expect(alert).toHaveBeenCalledTimes(1);
    expect(rating.result.current).toMatchObject({ isSending: false, fields: { text: 'Good' } });
    expect(feedback.result.current.isSending).toBe(true);
    await answers(taken);
    expect(onSent.mock.calls).toEqual([['feedback']]);
  });

  test('keeps its text when it is closed, until the text has arrived', async () => {
    const first = await open('issue');
    await write(first, 'Since noon');
    await submit(first);
    // No form is mounted when the failure arrives, yet the alert has to appear and the text has to
    // be there on reopening.
    first.unmount();
    await act(() => refuse(getSalesforceCasesUrl(), failure));
    expect(alert).toHaveBeenCalledTimes(1);

    const second = await open('issue');
    expect(second.result.current.fields.text).toBe('Since noon');
    await submit(second);
    second.unmount();
    const third = await open('issue');
    // The submission outlives the form that began it, so a newly opened one of the same name shows
    // it as under way, and `onSent` still runs once.
    expect(third.result.current.isSending).toBe(true);
    await answers(taken);
    expect(onSent).toHaveBeenCalledTimes(1);
    expect((await open('issue')).result.current.fields.text).toBe('');
  });

  test('says once that a text may have arrived whose submission was under way at a logout', async () => {
    const toast = jest.spyOn(ToastMessage, 'show');
    const form = await open('issue');
    await write(form, 'Since noon');
    await submit(form);
    form.unmount();
    await triggerPartialLogoutActions();

    const again = await open('issue');
    expect(again.result.current.isSending).toBe(true);
    expect(toast).not.toHaveBeenCalled();
    await answers(taken);
    // The submission began before the logout, so its answer ends the sending but doesn't clear the
    // form: the text stays even though the case was taken.
    expect(again.result.current).toMatchObject({ isSending: false, fields: { text: 'Since noon' } });
    again.unmount();
    await open('issue');
    // This form is submitted without text, so its interrupted submission must add no toast; the
    // list at the end holds one message for both.
    const rating = await open('stars alone');
    setValuesInCommonDataStore(KEYS.SALESFORCE_CONTACT_ID, 'c');
    await submit(rating);
    await triggerPartialLogoutActions();
    await answers(taken);
    expect(rating.result.current.isSending).toBe(false);
    expect(toast.mock.calls.map(([{ message }]) => message)).toEqual([SUPPORT_CENTER.MAY_HAVE_ARRIVED]);
  });

  test('sends nothing without a connection, and keeps its text through a lock, but no full logout', async () => {
    fakeDevice.setConnected(false);
    const form = await open('issue');
    await write(form, 'Since noon');
    await submit(form);
    expect(waitingUrls()).toEqual([]);
    expect(alert).toHaveBeenCalled();
    expect(form.result.current.fields.text).toBe('Since noon');

    await triggerPartialLogoutActions();
    expect((await open('issue')).result.current.fields.text).toBe('Since noon');
    await triggerFullLogoutActions();
    expect((await open('issue')).result.current.fields.text).toBe('');
  });
});
