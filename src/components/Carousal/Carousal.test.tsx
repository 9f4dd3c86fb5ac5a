/*
 * Drives a carousel of three pages through its arrows, scroll events, timer and ref, and checks
 * which page the callbacks are told. The list never really scrolls, since scrollToIndex is mocked;
 * a test sends scroll events itself, in fractions of a page width. Fake timers are in place before
 * a test renders, so automatic turns run on the test's own clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList } from 'react-native';

import { PAGE_WIDTH } from './carousal_item_data';
import { Carousal, type CarousalHandle, type CarousalProps } from './Carousal';

jest.mock('../hooks/use_back_button', () => ({ useBackButton: () => undefined }));

const data = [1, 2, 3].map((id) => ({ id, title: `Page ${id}` }));
const calls = { onPageChange: jest.fn(), onNextButtonClick: jest.fn(), onFinalNextButtonClick: jest.fn() };
const show = (props: Partial<CarousalProps> = {}) => render(<Carousal data={data} {...calls} {...props} />);
const next = () => fireEvent.press(screen.getByTestId('carousal next button'));
/**
 * The default 0.1 rounds to page 0: a movement that hasn't reached another page.
 */
const scroll = (page = 0.1) =>
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
    nativeEvent: { contentOffset: { x: page * PAGE_WIDTH, y: 0 } },
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => undefined);
});
afterEach(() => jest.useRealTimers());

test('the next arrow tells the page it leaves, moves on, and on the last page ends', () => {
  show();
  expect(screen.queryByTestId('carousal previous button')).toBeNull();
  for (let press = 0; press < 4; press++) next();
  // Presses three and four both leave from index 2, the last, so they run the final callback and
  // report no new page.
  expect(calls.onNextButtonClick.mock.calls).toEqual([[0], [1], [2], [2]]);
  expect(calls.onPageChange.mock.calls).toEqual([[1], [2]]);
  expect(calls.onFinalNextButtonClick).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByTestId('carousal previous button'));
  // Page 0 slides by while the arrow's choice, page 1, is still pending, so 1 is reported.
  scroll();
  expect(calls.onPageChange).toHaveBeenLastCalledWith(1);
});

test('presses while the pages still slide all count, and a swipe has the last word', () => {
  show();
  next();
  next();
  scroll(1);
  next();
  expect(calls.onNextButtonClick.mock.calls).toEqual([[0], [1], [2]]);
  // The touch drops the pending choice of page 2, so 0.8 rounds to 1 and counts.
  fireEvent(screen.UNSAFE_getByType(FlatList), 'touchStart');
  scroll(0.8);
  expect(calls.onPageChange).toHaveBeenLastCalledWith(1);
});

test('a page turns by itself one period after the last movement, until the last page', () => {
  show({ autoScrollOn: true });
  act(() => jest.advanceTimersByTime(4000));
  scroll();
  act(() => jest.advanceTimersByTime(4999));
  expect(calls.onPageChange.mock.calls).toEqual([[0]]);
  act(() => jest.advanceTimersByTime(1));
  expect(calls.onPageChange).toHaveBeenLastCalledWith(1);
  // Page 2 comes after 5 s; the next tick finds no page 3, reports 2 again and stops the timer, so
  // ten more periods stay silent.
  act(() => jest.advanceTimersByTime(60_000));
  expect(calls.onPageChange.mock.calls).toEqual([[0], [1], [2], [2]]);
});

test('nothing moves by itself after the carousel has gone, or where that is off', () => {
  show({ autoScrollOn: true }).unmount();
  show();
  act(() => jest.advanceTimersByTime(60_000));
  expect(calls.onPageChange).not.toHaveBeenCalled();
});

test('the parent can step back, though not before the first page', () => {
  const ref = createRef<CarousalHandle>();
  show({ ref });
  next();
  act(() => ref.current?.navigateBack());
  // A step to index -1 is refused, so the next arrow leaves from 0 again.
  act(() => ref.current?.navigateBack());
  next();
  expect(calls.onNextButtonClick.mock.calls).toEqual([[0], [0]]);
});
