/*
 * Renders the help sheet with navigation, network status, web page and traces replaced, then plays
 * the outside world by hand. The replacements write to one log in order of arrival, so a test can
 * compare whole sequences, while the captured page props and back handler let it fire load events
 * and back presses itself. Every test starts with an empty log, a working network and no captured
 * page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type * as ReactModule from 'react';

import type { WebPageProps } from '../../platform/web_page_types';
import { HelpCenterBottomSheet } from './HelpCenterBottomSheet';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only if
 * their names begin with "mock".
 */
const mockLog: string[] = [];
let mockBackButton: () => void;
let mockIsConnected: boolean | undefined;
let mockPage: WebPageProps | undefined;

jest.mock('@react-navigation/native', () => {
  // One object serves all renders, so an effect that depends on it doesn't rerun. A tab bar style
  // with an opacity key is logged as hidden, one without as shown.
  const navigation = {
    getParent: () => ({
      setOptions: ({ tabBarStyle }: { tabBarStyle: object }) =>
        mockLog.push('opacity' in tabBarStyle ? 'bar hidden' : 'bar shown'),
    }),
  };
  const { useEffect } = jest.requireActual<typeof ReactModule>('react');
  return {
    useNavigation: () => navigation,
    useRoute: () => ({ name: 'InboxScreen' }),
    // Focus is reduced to mounting: the effect runs after the first render, and the cleanup it
    // returns runs on unmount.
    useFocusEffect: (effect: () => void) => useEffect(effect, [effect]),
  };
});
jest.mock('../../platform/back_button', () => ({
  onBackButton: (handler: () => void) => {
    mockBackButton = handler;
  },
}));
jest.mock('../../platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    // Keeps the props of the latest render, whose callbacks close over the current state.
    mockPage = props;
    return null;
  },
}));
jest.mock('../../foundation/device', () => ({ useAppNetworkStatus: () => mockIsConnected }));
jest.mock('../../session/alerts', () => ({
  getOfflineErrorDetails: () => ({ title: 'No network', message: 'Check your connection' }),
  triggerOfflineAlert: () => mockLog.push('offline alert'),
}));
jest.mock('../../telemetry/traces', () => ({
  startTrace: (name: string) => mockLog.push(`start ${name}`),
  stopTrace: (name: string) => mockLog.push(`stop ${name}`),
}));

const sheet = (source = 'https://help/inbox') => (
  <HelpCenterBottomSheet source={source} parentViewHeight={700} onCancel={() => mockLog.push('cancelled')} />
);

beforeEach(() => {
  mockLog.length = 0;
  mockIsConnected = true;
  mockPage = undefined;
});

test('a page load is timed and shows the spinner until its end', () => {
  render(sheet());
  act(() => mockPage?.onLoadStart());
  expect(screen.getByTestId('genericLoader')).toBeOnTheScreen();
  act(() => mockPage?.onLoadEnd());
  expect(screen.queryByTestId('genericLoader')).toBeNull();
  const trace = 'HelpCenterInboxScreenLoadTime_android';
  expect(mockLog).toEqual(['bar hidden', `start ${trace}`, `stop ${trace}`]);
});

test('without a network the page gives way to a notice, and comes back with the network', () => {
  mockIsConnected = false;
  const { rerender } = render(sheet());
  fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByText('Check your connection')).toBeOnTheScreen();
  expect(mockLog).toContain('offline alert');
  mockIsConnected = true;
  // The first pass, drawn before the effect notes the missing network, may already have filled
  // this, so it is emptied to prove that the page is drawn anew.
  mockPage = undefined;
  rerender(sheet());
  expect(screen.queryByText('Check your connection')).toBeNull();
  expect(mockPage).toBeDefined();
});

test('a practice without a help page sees the error view, not an endless spinner', () => {
  // No load event comes for an empty address, so the spinner has to end without one.
  render(sheet(''));
  expect(screen.getByText('Try Again')).toBeOnTheScreen();
  expect(screen.queryByTestId('genericLoader')).toBeNull();
});

test.each([
  ['the close control', () => fireEvent.press(screen.getByTestId('Action_Close'))],
  ['the back button', () => act(() => mockBackButton())],
  ['a tap beside the sheet', () => fireEvent.press(screen.getAllByLabelText('Close')[0]!)],
])('%s closes the sheet', (_, close) => {
  render(sheet());
  // Drops what mounting logged, which leaves the closing entry alone to compare.
  mockLog.length = 0;
  close();
  expect(mockLog).toEqual(['cancelled']);
});

test('the tab bar comes back however the sheet goes', () => {
  const { unmount } = render(sheet());
  mockLog.length = 0;
  unmount();
  expect(mockLog).toEqual(['bar shown']);
});
