/*
 * Checks the calendar and the week through what a user sees and presses, under a frozen clock. The
 * moment is chosen so that New York and UTC are on different days, which shows whether today
 * really follows the zone. The chosen day is read both from the calendar's handle and from the
 * radio that is marked as checked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Calendar, type CalendarHandle } from './Calendar';
import { WeekView } from './WeekView';

const NEW_YORK = 'America/New_York';

// Set before anything renders, because today is worked out during rendering. 03:30 in UTC is 22:30
// of the day before in New York.
beforeEach(() => {
  // The evening of February 29 in New York, and already March in UTC.
  jest.useFakeTimers({ now: Date.parse('2024-03-01T03:30:00Z') });
});
afterEach(() => jest.useRealTimers());

/**
 * The query throws unless exactly one radio matches, so each use also proves that just one day is
 * marked.
 */
const checkedDay = () => screen.getByRole('radio', { checked: true }).props.accessibilityLabel as string;

/**
 * Returns a function and not the day, so the handle is asked afresh after each press.
 */
const openCalendar = (selectedDate?: string, timezone = NEW_YORK) => {
  const ref = createRef<CalendarHandle>();
  render(<Calendar ref={ref} isShowTodayButton selectedDate={selectedDate} timezone={timezone} />);
  return () => ref.current?.doneClickHandler();
};

describe('the calendar', () => {
  test('answers with the day that it was opened on, the pressed one, or today', () => {
    const chosenDay = openCalendar('2024-01-31');
    expect([chosenDay(), checkedDay()]).toEqual(['2024-01-31', 'Wednesday, Jan 31, 2024']);
    fireEvent.press(screen.getByLabelText('Monday, Jan 01, 2024'));
    expect([chosenDay(), checkedDay()]).toEqual(['2024-01-01', 'Monday, Jan 01, 2024']);
    fireEvent.press(screen.getByText('Today'));
    expect(chosenDay()).toBe('2024-02-29');
  });

  // An unknown or empty zone is expected to give February 29, not the day that UTC already has.
  test.each([
    [NEW_YORK, '2024-02-29'],
    ['Asia/Tokyo', '2024-03-01'],
    ['Mars/Olympus', '2024-02-29'],
    ['', '2024-02-29'],
  ])('takes today from the zone %j', (timezone, today) => {
    expect(openCalendar(undefined, timezone)()).toBe(today);
  });

  test('opens at its nearest end for a day that lies out of reach', () => {
    // Thirteen months before February 2024 is January 2023, the first in the list. Only the scroll
    // position is limited; the chosen day comes back as it was given.
    expect(openCalendar('2019-05-05')()).toBe('2019-05-05');
    expect(screen.getByText('January 2023')).toBeOnTheScreen();
  });
});

describe('the week', () => {
  test('goes over the end of a month, and leaves the mark to its owner', () => {
    const onDaySelect = jest.fn();
    render(<WeekView selectedDate="2024-03-02" timezone={NEW_YORK} onDaySelect={onDaySelect} />);
    const days = screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel as string);
    expect(days).toEqual([
      'Sunday, Feb 25, 2024',
      'Monday, Feb 26, 2024',
      'Tuesday, Feb 27, 2024',
      'Wednesday, Feb 28, 2024',
      'Thursday, Feb 29, 2024, today',
      'Friday, Mar 01, 2024',
      'Saturday, Mar 02, 2024',
    ]);
    fireEvent.press(screen.getByText('25'));
    // Months count from 0 in a Date, so 1 is February, and the day is expected at local midnight.
    expect(onDaySelect).toHaveBeenCalledWith(new Date(2024, 1, 25));
    // The prop has not changed, so the mark must not have moved with the press.
    expect(checkedDay()).toBe('Saturday, Mar 02, 2024');
  });

  test('is that of today without a day', () => {
    render(<WeekView timezone={NEW_YORK} onDaySelect={jest.fn()} />);
    expect(checkedDay()).toBe('Thursday, Feb 29, 2024, today');
  });
});
