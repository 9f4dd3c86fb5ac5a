/*
 * Checks how long a toast stays, what a second one does to the first, and how far it stands from
 * the system's bars. The real animation code runs on fake timers, so a test moves through the
 * fades by advancing the clock. Toasts are shown through the static methods, which reach a mounted
 * component; each test therefore renders one first.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ToastMessage } from './ToastMessage';
import type { ToastOptions } from './toast_options';

// Under test the toolkit skips all moves; here their times are what is tested.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);
// Fades driven from JavaScript advance with the fake clock; the native driver would need a
// platform to run them.
jest.mock('../theme/motion', () => ({ useNativeDriver: false }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const show = (options: ToastOptions) => act(() => ToastMessage.show(options));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** The fades run frame by frame, so a timeline may end a frame or two late. */
const SLACK = 60;

// Each time is the hold plus two fades of 500: short is 2000 + 1000 = 3000. A `visibilityTime` of
// 1200 outranks the duration and gives 2200, while 0 counts as not given.
test.each<[ToastOptions, number]>([
  [{ duration: 'short' }, 3000],
  [{ duration: 'medium' }, 4500],
  [{ duration: 'long' }, 6000],
  [{}, 3000],
  [{ duration: 'long', visibilityTime: 1200 }, 2200],
  [{ duration: 'long', visibilityTime: 0 }, 6000],
])('%p stays for %i ms', (options, time) => {
  render(<ToastMessage />);
  show({ message: 'Saved', ...options });
  // Looks once on either side of the end: for 3000 ms, at 2940 and again at 3060.
  pass(time - SLACK);
  expect(screen.getByText('Saved')).toBeTruthy();
  pass(2 * SLACK);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('a second toast joins the timeline of the first', () => {
  render(<ToastMessage />);
  show({ message: 'First' });
  pass(1500);
  show({ message: 'Second', duration: 'long' });
  expect(screen.queryByText('First')).toBeNull();
  // This is 3060 after the first toast. A timeline of its own would have kept the long one until
  // 7500.
  pass(1500 + SLACK);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a toast shown right after a hide has its full time', () => {
  render(<ToastMessage />);
  show({ message: 'First' });
  pass(2500);
  // Both calls fall into one batch, with no drawing in between, yet the second toast must not
  // inherit the 500 ms the first has left.
  act(() => {
    ToastMessage.hide();
    ToastMessage.show({ message: 'Second' });
  });
  pass(2500);
  expect(screen.getByText('Second')).toBeTruthy();
  pass(1000);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a toast keeps its distance from the bars of the system, not from the edges of the window', () => {
  const placeOf = (insets: { top: number; bottom: number }, position: 'top' | 'bottom') => {
    const view = render(
      <SafeAreaInsetsContext.Provider value={{ left: 0, right: 0, ...insets }}>
        <ToastMessage parentViewHeight={700} />
      </SafeAreaInsetsContext.Provider>,
    );
    show({ message: 'Saved', position });
    // The number of steps up depends on how ToastUI nests its elements, and must change with it.
    const bar = screen.getByText('Saved').parent?.parent?.parent?.parent;
    const place = Number(StyleSheet.flatten(bar?.props.style)[position]);
    view.unmount();
    return place;
  };
  const [bare, barred] = [
    { top: 0, bottom: 0 },
    { top: 40, bottom: 24 },
  ];
  // Subtracting cancels the fixed margin and the parent's height, leaving the inset: at the
  // bottom, (24 + 50 - 700) - (50 - 700) = 24.
  expect(placeOf(barred, 'top') - placeOf(bare, 'top')).toBe(40);
  expect(placeOf(barred, 'bottom') - placeOf(bare, 'bottom')).toBe(24);
});
