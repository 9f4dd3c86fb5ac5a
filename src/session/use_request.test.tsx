/*
 * Runs the request hooks against the real store while the transport holds each request, so a test
 * decides when and how it ends. The usual path is to mount a hook, settle a request by its address
 * with `answers` or `refuses`, and then check the view, the alerts and the addresses still
 * waiting. Pictures take another way, through a mocked `getBase64String`. The store, `recorded`,
 * the alert mock and the set of download turns in `use_pictures` outlive a single test: the first
 * three are reset before each test, but a download left pending keeps its turn, so picture tests
 * have to bring theirs to an end.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { APIManager } from '../api/transport';
import type { InboxBucketItem } from '../api/types/inbox';
import type { ChartResultItem } from '../api/types/results';
import type { ApiObject } from '../api/request';
import type { AppointmentRecord } from '../api/types/schedule';
import { getAllergieslUrl } from '../api/urls';
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { recorded } from '../platform/recorder';
import { fakeDevice } from '../platform/testing/fake_device';
import { GET_LABS_AND_IMAGING, LOGOUT } from '../store/core/action_types';
import { answer, holdRequests, refuse, requestTo, success, waitingUrls } from '../store/testing/transport';
import appStore from '../store/whole_store';
import { registerAlertHost } from './alerts';
import { dispatchAction } from './dispatch';
import { load } from './ask';
import { labLocations } from './requests/banner';
import { allergies } from './requests/chart';
import { appointments } from './requests/schedule';
import { usePages, type PagesDefinition } from './use_pages';
import { usePictures } from './use_pictures';
import { together, useHeld, useLoadTrace, useRequest, type RequestManners } from './use_request';

// Jest lifts this call above the imports, so the hooks already receive the mocked transport when
// they load. The rest of the module stays real, because the picture test relies on the true
// `getDownloadError` to turn a status of 401 into a `statusCode`.
jest.mock('../api/transport', () => ({
  ...jest.requireActual('../api/transport'),
  apiManager: jest.fn(),
  APIManager: { getBase64String: jest.fn() },
}));

/**
 * The definition of the app with a plain address in place of its own, so that a test can name the
 * request when it answers.
 */
const schedule = { ...appointments(true), build: () => requestTo<AppointmentRecord[]>('appointments') };

const alert = jest.fn();
/**
 * Holds the same patient id, 7, that `beforeEach` puts into the session store. If the two differ,
 * `answers` and `refuses` look for an address that nobody has asked for.
 */
const URL = getAllergieslUrl(7, '');
const failure = { statusCode: 500, message: 'Broken', data: {} };
/**
 * One allergy in the envelope of a success. Its name tells the tests which of several replies is
 * on the screen.
 */
const reply = (allergyName: string) => success({ objects: [{ allergyName }] });

const useAllergies = (manners: Partial<RequestManners> = {}) =>
  useRequest(allergies, { screen: 'ALLERGIES', ...manners });
type Options = Parameters<typeof useAllergies>[0];

/**
 * The empty asynchronous `act` lets effects and promises started by mounting run before the first
 * assertion. Without it `waitingUrls()` could be read before the request has gone out.
 */
const open = async (options: Options = {}) => {
  const hook = renderHook(useAllergies, { initialProps: options });
  await act(async () => undefined);
  return hook;
};
/**
 * The body goes out as it is, not wrapped in a success, so that a test can also send a reply
 * without content.
 */
const answers = (body: unknown, url = URL) => act(() => answer(url, body));
const refuses = (error: unknown, url = URL) => act(() => refuse(url, error));
const connect = (connected: boolean) => act(async () => fakeDevice.setConnected(connected));
const shown = (view: ReturnType<typeof useAllergies>) => view.reply?.objects?.[0]?.allergyName;

// `recorded` is emptied in place, since the recorder goes on writing to that same array. The
// patient is set last, after the logout has gone through the store.
beforeEach(() => {
  holdRequests();
  alert.mockClear();
  registerAlertHost({ show: alert });
  recorded.length = 0;
  fakeDevice.setConnected(true);
  dispatchAction({ type: LOGOUT });
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
});

// The misspelt action is the point of the test: no workflow listens for it, so no answer could
// ever end the request, and the hook has to fail by itself.
test('a request that no workflow takes fails, and says so', async () => {
  const { result } = renderHook(() => useRequest({ ...allergies, action: 'GET_ALERGIES' }, { screen: '' }));
  await waitFor(() => expect(result.current.status).toBe('failed'));
  expect(recorded).toContainEqual(
    expect.objectContaining({ error: new Error('No workflow of the store takes a request by GET_ALERGIES') }),
  );
});

test('what is shown already is asked for later, but a missing connection is told of at once', async () => {
  // With `givesWay` nothing is waiting right after mounting, and the request follows later, hence
  // `waitFor`. This screen is unmounted before the connection drops, so that the second one alone
  // is under test.
  const online = await open({ givesWay: true });
  expect(waitingUrls()).toEqual([]);
  await waitFor(() => expect(waitingUrls()).toEqual([URL]));
  online.unmount();

  await connect(false);
  const { result } = await open({ givesWay: true });
  expect(result.current).toMatchObject({ status: 'failed', isOffline: true });
});

// The first screen leaves its reply in the store's section. The second starts with `reply:
// undefined` all the same, and the two traces show that it made a request of its own.
test('a screen shows its own answer, never what the section held before', async () => {
  const earlier = await open();
  await answers(reply('Of an earlier patient'));
  earlier.unmount();

  const { result } = await open();
  expect(result.current).toMatchObject({ status: 'loading', reply: undefined });
  await answers(reply('Latex'));
  expect(result.current).toMatchObject({ status: 'ready', isLoading: false });
  expect(shown(result.current)).toBe('Latex');
  expect(recorded.filter(({ kind }) => kind === 'trace')).toHaveLength(2);
});

// Each row gives a way to fail and the message the view then carries. A reply with the code of a
// success but no content counts as a failure with an empty message, and the text of a thrown error
// gives way to "Network Error".
test.each<[string, () => Promise<void>, string]>([
  ['a refusal', () => refuses(failure), 'Broken'],
  ['a reply without content', () => answers({ statusCode: 'SCS' }), ''],
  ['a time-out', () => refuses(new Error('timeout')), 'Network Error'],
])('%s raises one alert and offers to try again', async (_, fail, message) => {
  const { result } = await open();
  await fail();
  expect(result.current).toMatchObject({ status: 'failed', error: { message } });
  expect(alert).toHaveBeenCalledTimes(1);

  // Nothing is on the screen after a failed first request, so another try goes back to `loading`,
  // not to `ready` with a request behind it.
  act(() => result.current.retry());
  expect(result.current.status).toBe('loading');
  await answers(reply('Latex'));
  expect(result.current).toMatchObject({ status: 'ready', error: undefined });
});

test('a pull keeps the list in place; so does a returning connection, which needs no hand', async () => {
  const { result } = await open();
  await answers(reply('Latex'));
  act(() => result.current.refresh());
  expect(result.current).toMatchObject({ status: 'ready', isRefreshing: true });
  await answers(reply('Pollen'));
  expect(result.current.isRefreshing).toBe(false);
  expect(shown(result.current)).toBe('Pollen');

  // Losing the connection leaves the list `ready`. Its return starts a request with `isLoading`
  // but without `isRefreshing`, which is kept for a pull by the user.
  await connect(false);
  expect(result.current).toMatchObject({ status: 'ready', isOffline: true });
  await connect(true);
  expect(result.current).toMatchObject({ status: 'ready', isLoading: true, isRefreshing: false });
  await answers(reply('Dust'));
  expect(shown(result.current)).toBe('Dust');
});

test('without a connection the screen says so, and asks by itself when it returns', async () => {
  fakeDevice.setConnected(false);
  const { result } = await open();
  expect(result.current).toMatchObject({ status: 'failed', isOffline: true });
  expect(alert).not.toHaveBeenCalled();
  // Opening without a connection raised no alert, but asking by hand does. The screen opened next
  // has `alertsOffline`, so for that one opening is enough, which makes two.
  act(() => result.current.retry());
  expect(alert).toHaveBeenCalledTimes(1);
  await open({ alertsOffline: true });
  expect(alert).toHaveBeenCalledTimes(2);
  await connect(true);
  expect(result.current.status).toBe('loading');
  await answers(reply('Latex'));

  // The loss alone would leave the list in place, but a pull that can't be carried out turns the
  // view to `failed`.
  await connect(false);
  act(() => result.current.refresh());
  expect(result.current.status).toBe('failed');
});

test('a request that waits for another, or for a hand, goes out when it may', async () => {
  const { result, rerender } = await open({ isLazy: true });
  expect(result.current.status).toBe('waiting');
  expect(waitingUrls()).toEqual([]);
  rerender({ isLazy: false });
  await answers(reply('Latex'));

  // As a screen that is covered and comes back to the front.
  rerender({ isLazy: true });
  // `rerender` replaces all options, so each call states the full set. With `asksOnce` a screen
  // that already has its reply asks nothing on coming back; two lines on the option is gone again,
  // and the same return asks behind the list.
  rerender({ isLazy: false, asksOnce: true });
  expect(waitingUrls()).toEqual([]);
  rerender({ isLazy: true });
  rerender({ isLazy: false });
  expect(result.current).toMatchObject({ status: 'ready', isLoading: true });
  await answers(reply('Pollen'));
  // `asksOnce` holds for a returning connection as well, not just for a screen that comes back.
  rerender({ asksOnce: true });
  await connect(false);
  await connect(true);
  expect(waitingUrls()).toEqual([]);
});

test('what was asked for by hand and cut off is asked for again when the connection returns', async () => {
  const { result } = await open({ isLazy: true });
  await connect(false);
  await connect(true);
  expect(waitingUrls()).toEqual([]);
  // The connection that came back before this asked nothing, as nobody had asked for anything yet.
  // From here on there is a request that was cut off, and the next return repeats it. Once that
  // has been answered, a further return is quiet again.
  act(() => result.current.load());
  await connect(false);
  await refuses({ statusCode: 0 });
  expect(result.current.status).toBe('failed');
  await connect(true);
  await answers(reply('Latex'));
  expect(shown(result.current)).toBe('Latex');

  await connect(false);
  await connect(true);
  expect(waitingUrls()).toEqual([]);
});

test('without an open patient nothing is asked, and the screen does not wait for ever', async () => {
  // Without a patient no request goes out, so no answer will come to end a loader. The view
  // therefore has to be `failed` at once, and without an alert, since nothing was refused.
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, null);
  const { result } = await open();
  expect(waitingUrls()).toEqual([]);
  expect(result.current.status).toBe('failed');
  expect(alert).not.toHaveBeenCalled();
});

test('a covered screen fails silently, a closed one does nothing more', async () => {
  const covered = await open();
  // `silent` is set after the request has gone out: what counts is how the screen stands when the
  // failure arrives, not when it asked.
  covered.rerender({ silent: true });
  await refuses(failure);
  expect(covered.result.current.status).toBe('failed');

  const closed = await open();
  closed.unmount();
  await refuses(failure);
  expect(alert).not.toHaveBeenCalled();
});

test('requests of one screen are reloaded and timed as one', async () => {
  const { result } = renderHook(() => {
    // `together` makes one view of two requests, and `useLoadTrace` times that view. The entry
    // "Screen" therefore comes after the second answer, while each request still records its own
    // trace when it is answered.
    const all = together(useAllergies(), useRequest(schedule, { screen: '' }));
    useLoadTrace('Screen', all);
    return all;
  });
  await act(async () => undefined);
  const [API, SCHEDULE_API] = [allergies.trace, schedule.trace];
  const timed = () => recorded.flatMap((entry) => (entry.kind === 'trace' ? [entry.name] : []));
  await answers(reply('Latex'));
  expect(timed()).toEqual([API]);
  await answers(success([]), 'appointments');
  expect(timed()).toEqual([API, SCHEDULE_API, 'Screen']);

  // One pull on the joint view sends both requests out again, in the order in which they were
  // given to `together`.
  act(() => result.current.refresh());
  expect(result.current.isRefreshing).toBe(true);
  expect(waitingUrls()).toEqual([URL, 'appointments']);
});

test('a section kept by ids answers each request with its own entry', async () => {
  const useHistory = (resultId: number) =>
    useRequest(
      {
        build: () => requestTo<ChartResultItem[]>(`history ${resultId}`, { resultId }),
        action: 'chartLabResults/getChartLabHistoricalResults',
        // An id may have no entry yet, so the path must not throw on a missing one, and the empty
        // object takes its place.
        select: (state) =>
          state.chartLabResults.labsHistoricalResultsData[resultId]?.historicalResultsData ?? {},
        method: '',
      },
      { screen: '' },
    );
  const { result } = renderHook(() => [useHistory(1), useHistory(2)]);
  await act(async () => undefined);
  // Answered in reverse on purpose: the reply for 2 must not make the view of 1 ready, although
  // both requests share one action and one section.
  await answers(success([{ clinicalResultId: 20 }]), 'history 2');
  expect(result.current.map(({ status }) => status)).toEqual(['loading', 'ready']);
  await answers(success([{ clinicalResultId: 10 }]), 'history 1');
  expect(result.current[0]?.reply).toEqual([{ clinicalResultId: 10 }]);
});

describe('a list of pages', () => {
  // Ids run on from `from`: `page(0, 30)` holds 0 to 29, and `page(30, 5)` goes on with 30 to 34.
  // The 30 matches the default `pageSize` of `usePages`, so a first page of that length leaves the
  // list open.
  const page = (from: number, count: number) =>
    success(Array.from({ length: count }, (_, index) => ({ id: from + index, createdDateTime: '' })));
  const labs: PagesDefinition<InboxBucketItem> = {
    // The number of the page is the whole address, so `waitingUrls()` shows which page the hook
    // has asked for.
    build: (number) => requestTo(`page ${number}`),
    action: GET_LABS_AND_IMAGING,
    carry: (payload, previous) => ({ combinedPayload: { payload, labsAndImaging: { previous } } }),
    select: (state) => state.labsAndImaging.labsAndImaging,
    method: '',
  };
  const openList = async () => {
    const hook = renderHook(() => usePages(labs, { screen: '' }));
    await act(async () => undefined);
    return hook;
  };

  test('grows at its end until a page adds nothing, and starts anew with a pull', async () => {
    const { result } = await openList();
    await answers(page(0, 30), 'page 1');
    // Both calls come from the same render, so both pass the guard and both set page 1 + 1 = 2.
    // One request for page 2 is all that may be waiting, and page 3 must not be skipped to.
    act(() => {
      result.current.loadMore();
      result.current.loadMore();
    });
    expect(waitingUrls()).toEqual(['page 2']);
    expect(result.current).toMatchObject({ status: 'ready', isLoadingMore: true });

    // The missing page is asked for again, and the items shown stay.
    await refuses(failure, 'page 2');
    expect(result.current).toMatchObject({ status: 'ready', error: { message: 'Broken' } });
    expect(result.current.reply).toHaveLength(30);
    // After a failed page, reaching the end again asks nothing; `retry` is the way on. Otherwise
    // every scroll to the end would repeat the failing request.
    act(() => result.current.loadMore());
    expect(waitingUrls()).toEqual([]);
    act(() => result.current.retry());
    await answers(page(30, 5), 'page 2');
    expect(result.current.reply).toHaveLength(35);
    // The last page brought 5 items, yet the list isn't complete: 35 is not below 30, and it
    // differs from the 30 there were before. Page 3 then adds nothing, 35 equals 35, and from
    // there on `loadMore` returns early.
    act(() => result.current.loadMore());
    await answers(page(0, 0), 'page 3');
    act(() => result.current.loadMore());
    expect(waitingUrls()).toEqual([]);

    // A pull goes back to page 1, for which `carry` receives no previous items. The 12 new ones
    // thus replace the 35, and as 12 is below 30 there is no further page.
    act(() => result.current.refresh());
    await answers(page(0, 12), 'page 1');
    expect(result.current.reply).toHaveLength(12);
    act(() => result.current.loadMore());
    expect(waitingUrls()).toEqual([]);
  });

  test('waits for what an applied filter brings, even over a request of its own', async () => {
    const { result } = await openList();
    await answers(page(0, 30), 'page 1');
    act(() => result.current.loadMore());
    // Dispatches the same action past the hook, as a filter elsewhere in the app would. The list
    // has to notice this foreign request and await its reply.
    const apply = (url: string) =>
      act(async () => dispatchAction({ type: GET_LABS_AND_IMAGING, ...labs.carry(requestTo(url), []) }));

    await apply('filtered');
    expect(result.current.status).toBe('loading');
    await answers(page(0, 30), 'filtered');
    expect(result.current).toMatchObject({ status: 'ready', isLoading: false });
    // The foreign request has set the list back to its first page, so the next one is page 2,
    // although page 2 had been asked for before the filter.
    act(() => result.current.loadMore());
    expect(waitingUrls()).toContain('page 2');

    // The rows of the old selection must not pass for the new one's.
    await apply('filtered again');
    await answers({ statusCode: 'SCS' }, 'filtered again');
    expect(result.current.status).toBe('failed');
    expect(alert).toHaveBeenCalledTimes(1);

    // Here the list's own request comes after the foreign one. Its 5 items are what is shown in
    // the end, not the 2 that were answered first.
    await apply('too late');
    act(() => result.current.load());
    await answers(page(0, 2), 'too late');
    await answers(page(0, 5), 'page 1');
    expect(result.current.reply).toHaveLength(5);
  });
});

describe('what another has loaded', () => {
  // Gives `useHeld` the very store into which `load` and the workflows write.
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
  const openHeld = () => renderHook(() => useHeld(labLocations, { screen: 'PATIENT_BANNER' }), { wrapper });

  test('shows as it stands in the store, and can be asked for again', async () => {
    const labUrl = labLocations.build().url;
    const { result } = openHeld();
    expect(result.current.status).toBe('loading');
    // Loads outside the hook, and the held view follows the outcome. `void` keeps the callback
    // from returning a promise, which would turn this `act` into one that must be awaited.
    act(() => void load(labLocations, 'PATIENT_BANNER'));
    await refuses(failure, labUrl);
    expect(result.current).toMatchObject({ status: 'failed', error: { message: 'Broken' } });

    act(() => result.current.retry());
    expect(result.current.status).toBe('loading');
    // For this request a reply without content is a result too: `ready` with no `reply`, where the
    // allergies above end as `failed`.
    await answers({ statusCode: 'SCS' }, labUrl);
    expect(result.current).toMatchObject({ status: 'ready', reply: undefined });

    act(() => void load(labLocations, 'PATIENT_BANNER'));
    await answers(success({ facilityName: 'Lab' }), labUrl);
    // The next page of the patient asks nothing.
    const next = openHeld();
    // Gives the newly opened view time to send a request, so that the empty list of addresses
    // below proves something.
    await act(async () => undefined);
    expect(next.result.current).toMatchObject({ status: 'ready', reply: { facilityName: 'Lab' } });
    expect(alert).not.toHaveBeenCalled();
    expect(waitingUrls()).toEqual([]);
  });
});

const download = APIManager.getBase64String as jest.Mock;
/**
 * The id of a page is its address, and `usePictures` keeps images by address, so pages with
 * different ids never share one.
 */
const picture = { build: ({ pageId }: { pageId: string }) => requestTo(pageId), method: '' };

test('pictures come in the order of their pages or not at all, and never for another patient', async () => {
  const pages = [
    { pageId: 'back', sequence: 2 },
    { pageId: 'front', sequence: 1 },
  ];
  const openPages = async () => {
    const hook = renderHook(() => usePictures(picture, pages, { screen: '' }));
    await act(async () => undefined);
    return hook.result;
  };
  // Each image is the address it was asked by, which shows that it has landed on the right page.
  // The pages are given back first and come out by `sequence`.
  download.mockImplementation(async ({ url }: ApiObject) => ({ image: url }));
  expect((await openPages()).current.reply).toEqual([
    { pageId: 'front', sequence: 1, image: 'front' },
    { pageId: 'back', sequence: 2, image: 'back' },
  ]);

  // The limit for a silent download would take two minutes of real time. `setImmediate` and
  // `queueMicrotask` stay real so that awaiting `act` can still finish.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'] });
  // The first download never settles, while the other page gets its image from the mock above.
  // After 120,000 ms without data it is rejected, and the one missing page fails the whole
  // document.
  download.mockReturnValueOnce(new Promise(() => undefined));
  const endless = await openPages();
  await act(async () => jest.advanceTimersByTime(120_000));
  jest.useRealTimers();
  expect(endless.current.status).toBe('failed');
  alert.mockClear();

  download.mockRejectedValueOnce({ status: 401, headers: {}, data: '' });
  const { current: refused } = await openPages();
  expect(refused).toMatchObject({ status: 'failed', reply: undefined, error: { statusCode: 401 } });
  expect(alert).toHaveBeenCalledTimes(1);

  // The promise runs its callback at once, so `finish` is the real `resolve` as soon as the line
  // below has run. The function that does nothing is there so that the variable has a value from
  // the start.
  let finish = (_: unknown) => undefined as void;
  download.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  const late = await openPages();
  // The patient changes while the download is under way. The image that arrives afterwards is
  // dropped: no reply, and no error either, because nothing was refused.
  setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 8);
  await act(async () => finish({ image: 'of patient 7' }));
  expect(late.current).toMatchObject({ status: 'failed', reply: undefined, error: undefined });
});

const coverable = () => {
  let isFocused = true;
  const listeners: [event: string, listener: () => void][] = [];
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      listeners.push([event, listener]);
      return () => undefined;
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
  );
  const focus = (value: boolean) =>
    act(async () => {
      // Set before the listeners run, so that a hook which asks `isFocused()` from within its
      // listener gets the new answer.
      isFocused = value;
      listeners.forEach(([event, listener]) => event === (value ? 'focus' : 'blur') && listener());
    });
  return { wrapper, focus };
};

describe('the pages of a long document', () => {
  // Without a `sequence` all pages compare as equal, and the stable sort leaves them in the order
  // given.
  const pages = ['1', '2', '3', '4'].map((pageId) => ({ pageId }));
  // One entry for each call of the download, in the order of the calls, so `asked[3]` is the
  // fourth download and not the fourth page. `onData` is the callback by which a download reports
  // that data has arrived.
  let asked: { url: string; come: () => void; fail: () => void; onData: () => void }[];
  const urls = () => asked.map(({ url }) => url);
  const open = async () => {
    const { wrapper, focus } = coverable();
    const hook = renderHook(() => usePictures(picture, pages, { screen: '' }), { wrapper });
    await act(async () => undefined);
    return { ...hook, focus };
  };
  beforeEach(() => {
    asked = [];
    download.mockImplementation(
      ({ url }: ApiObject, _: unknown, onData: () => void) =>
        new Promise((resolve, reject) => {
          asked.push({ url, onData, come: () => resolve({ image: url }), fail: () => reject(new Error()) });
        }),
    );
  });

  test('come two at a time; another try asks only for those that have not', async () => {
    const { result } = await open();
    expect(urls()).toEqual(['1', '2']);
    await act(async () => asked[0]!.come());
    expect(urls()).toEqual(['1', '2', '3']);
    await act(async () => asked[1]!.fail());
    expect(result.current.status).toBe('failed');
    expect(urls()).toEqual(['1', '2', '3']);
    // The second try takes page 1 from what was kept and joins the download of page 3 that is
    // still running. Page 2 was forgotten when it failed, so it is the one address added here.
    // Page 4 follows as `asked[4]` once page 3 has come.
    await act(async () => result.current.retry());
    expect(urls()).toEqual(['1', '2', '3', '2']);
    await act(async () => asked[2]!.come());
    await act(async () => asked[3]!.come());
    await act(async () => asked[4]!.come());
    expect(result.current.reply?.map(({ image }) => image)).toEqual(['1', '2', '3', '4']);
  });

  test('wait under the loader while another screen covers it', async () => {
    const { result, focus } = await open();
    await focus(false);
    // The finished page would make room for page 3, but nobody awaits the document while it is
    // covered, so the try ends there without a failure. On return a new try finds page 1 kept and
    // page 2 under way, and asks for page 3.
    await act(async () => asked[0]!.come());
    expect(urls()).toEqual(['1', '2']);
    expect(result.current.status).toBe('loading');
    await focus(true);
    expect(urls()).toEqual(['1', '2', '3']);
    // The first round settles pages 2 and 3, which lets page 4 be asked for; the second settles
    // that one. Settling a promise again has no effect, so the earlier entries may be called
    // twice.
    await act(async () => asked.forEach(({ come }) => come()));
    await act(async () => asked.forEach(({ come }) => come()));
    expect(result.current.reply).toHaveLength(4);
  });

  test('are no longer asked for once it is left', async () => {
    const { unmount } = await open();
    unmount();
    // Besides proving that page 3 isn't asked for, this ends both downloads and gives their turns
    // back to the tests that follow.
    await act(async () => asked.forEach(({ come }) => come()));
    expect(urls()).toEqual(['1', '2']);
  });

  test('of another patient are asked for anew, even under the same address', async () => {
    const { result } = await open();
    await act(async () => asked[0]!.come());
    await act(async () => asked[1]!.fail());
    setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 8);
    // What was kept belongs to patient 7, so all of it is given up, even page 1, which had come.
    // The old page 3 still holds one turn, and with the two new downloads that makes the three
    // allowed at most.
    await act(async () => result.current.retry());
    expect(urls()).toEqual(['1', '2', '3', '1', '2']);
    // Two rounds again: the first ends the downloads under way and starts pages 3 and 4, the
    // second ends those, so that no turn stays taken.
    await act(async () => asked.forEach(({ come }) => come()));
    await act(async () => asked.forEach(({ come }) => come()));
  });

  test('may take long while data arrives', async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'] });
    const { result } = await open();
    const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
    // 200,000 ms pass in all, but the data in the middle starts the count anew, so the silence has
    // lasted just 100,000. The last 20,000 complete the 120,000 at which the download is given up.
    await pass(100_000);
    asked.forEach(({ onData }) => onData());
    await pass(100_000);
    expect(result.current.status).toBe('loading');
    await pass(20_000);
    expect(result.current.status).toBe('failed');
    jest.useRealTimers();
  });

  test('make room for another document once it is left and they bring no data', async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'] });
    // The clock moves in one go, and promises run only afterwards. A page that waits for its turn
    // therefore looks once for each `pass`, with the time as it is at the end.
    const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
    (await open()).unmount();
    const second = await open();
    // Two downloads that were left and one of the new document make three. Its second page waits
    // however long it takes, as the extra place opens only when every running download has been
    // left and is silent, and the document's own first page is not.
    await pass(20_000);
    expect(urls()).toEqual(['1', '2', '1']);

    second.unmount();
    // Fresh data on all three puts off the extra place: after 4000 ms they still count as moving,
    // after 6000 they are past the 5000, and a fourth download may start.
    asked.forEach(({ onData }) => onData());
    const third = await open();
    await pass(4000);
    expect(urls()).toHaveLength(3);
    await pass(2000);
    expect(urls()).toEqual(['1', '2', '1', '1']);

    // One connection stays free for the rest of the app.
    third.unmount();
    // Four downloads are running, all left and silent, and four is the limit even with the extra
    // place. The fourth document gets its first page only when one of them ends.
    const fourth = await open();
    await pass(20_000);
    expect(urls()).toHaveLength(4);
    await act(async () => asked[0]!.come());
    await pass(1000);
    expect(urls()).toEqual(['1', '2', '1', '1', '1']);
    fourth.unmount();
    // Lets the remaining downloads run into their time limit, which frees the turns they hold,
    // before the real clock returns.
    await pass(120_000);
    jest.useRealTimers();
  });
});

describe('a covered screen', () => {
  const openCovered = async (options: Options = {}) => {
    const { wrapper, focus } = coverable();
    const { result, rerender } = renderHook(useAllergies, { initialProps: options, wrapper });
    await act(async () => undefined);
    return { result, rerender, focus };
  };

  test('fails without a dialog, and asks again when it comes back', async () => {
    const { result, focus } = await openCovered();
    await focus(false);
    await refuses(failure);
    expect(result.current.status).toBe('failed');
    expect(alert).not.toHaveBeenCalled();
    await focus(true);
    await answers(reply('Latex'));
    expect(shown(result.current)).toBe('Latex');

    // Now that there is a reply, being covered and coming back is no reason to ask again. It was
    // the failure that made the earlier return do so.
    await focus(false);
    await focus(true);
    expect(waitingUrls()).toEqual([]);
  });

  test('leaves a returning connection to the screen in front, and catches up later', async () => {
    const { result, focus } = await openCovered();
    await focus(false);
    // A reply that arrives while the screen is covered is still taken over. What waits for the
    // return is the new request that the restored connection calls for.
    await answers(reply('Latex'));
    expect(shown(result.current)).toBe('Latex');
    await connect(false);
    await connect(true);
    expect(waitingUrls()).toEqual([]);
    await focus(true);
    expect(result.current).toMatchObject({ status: 'ready', isLoading: true });
    await answers(reply('Pollen'));
    expect(shown(result.current)).toBe('Pollen');
  });

  test('catches up on what was asked for by hand, too', async () => {
    const { result, focus } = await openCovered({ isLazy: true });
    // A lazy screen wouldn't ask on its own. The failed load by hand is what it has to make up
    // for, and it does so when it is in front again, not when the connection returns.
    act(() => result.current.load());
    await refuses({ statusCode: 0 });
    await focus(false);
    await connect(false);
    await connect(true);
    expect(waitingUrls()).toEqual([]);
    await focus(true);
    await answers(reply('Latex'));
    expect(shown(result.current)).toBe('Latex');
  });

  test('asks only once it is opened, when it was drawn ahead', async () => {
    const navigationOf = (isFocused: boolean) => ({
      isFocused: () => isFocused,
      addListener: () => () => undefined,
    });
    // The wrapper reads this variable at every render. As `addListener` never calls anyone here,
    // the hook can learn of the opening only through the new navigation object of the next render.
    let navigation = navigationOf(false);
    const wrapper = ({ children }: { children: ReactNode }) => (
      <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
    );
    const { result, rerender } = renderHook(useAllergies, { initialProps: {}, wrapper });
    await act(async () => undefined);
    expect(waitingUrls()).toEqual([]);
    navigation = navigationOf(true);
    await act(async () => rerender({}));
    await answers(reply('Latex'));
    expect(shown(result.current)).toBe('Latex');
    expect(waitingUrls()).toEqual([]);
  });

  test('asks behind what it shows when it comes back, but awaits the reply about a new subject', async () => {
    const { result, rerender, focus } = await openCovered({ asksEachTime: true, subject: 'Rivera' });
    await answers(reply('Latex'));
    await focus(false);
    await focus(true);
    // For the same subject the old reply stays in view while the new one is fetched.
    expect(result.current).toMatchObject({ status: 'ready', isLoading: true });
    await answers(reply('Latex'));

    await focus(false);
    // The subject changes under cover, and nothing is asked until the screen is in front. The old
    // reply is about something else, so the view goes back to `loading`. Return and new subject
    // are two reasons to ask, yet a single answer leaves nothing waiting.
    rerender({ asksEachTime: true, subject: 'Okafor' });
    expect(waitingUrls()).toEqual([]);
    await focus(true);
    expect(result.current.status).toBe('loading');
    await answers(reply('Pollen'));
    expect(shown(result.current)).toBe('Pollen');
    expect(waitingUrls()).toEqual([]);
  });
});
